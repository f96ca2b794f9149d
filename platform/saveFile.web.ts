import type { Saving } from './saveFile';
import { isWebAddress } from './webAddress';

/** Hands the file to the browser's downloads; only as a blob does it keep the name that we give. */
export async function saveFile(address: string, name: string): Promise<Saving> {
  try {
    const url = new URL(address, location.href).href;
    const reply = address && isWebAddress(url) ? await fetch(url) : undefined;
    if (!reply?.ok) return 'unreachable';
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await reply.blob());
    link.download = name;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return 'saved';
  } catch {
    return 'unreachable';
  }
}

export const savePicture = saveFile;
