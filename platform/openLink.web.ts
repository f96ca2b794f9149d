import { isWebAddress } from './webAddress';

/** In a new tab. False also where the browser blocks it, as some do unless a tap has just asked. */
export async function openLink(address: string) {
  // With "noopener" a blocked tab can't be told from an opened one.
  const tab = isWebAddress(address) ? window.open(address, '_blank') : null;
  if (tab) tab.opener = null;
  return tab !== null;
}
