import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { hotUpdate } from '@/platform/hotUpdate';

const numbersOf = (version: unknown) =>
  /^\d+(\.\d+)*$/.test(String(version)) ? String(version).split('.').map(Number) : undefined;

/** Part by part; a text that is no version is never the greater. */
export function isGreater(version: unknown, than: string) {
  const [ours, theirs = []] = [numbersOf(version), numbersOf(than)];
  const at = ours?.findIndex((part, place) => part !== (theirs[place] ?? 0)) ?? -1;
  return at >= 0 && ours![at]! > (theirs[at] ?? 0);
}

export const saveVersion = (name: string) => DeviceStorage.save('hotUpdateVersion', name);

/** The name of what runs: the last update's, unless a newer package was installed since. */
export async function settleVersion() {
  const { packageVersion } = hotUpdate;
  const stored = await DeviceStorage.get<string>('hotUpdateVersion');
  const version = stored && isGreater(stored, packageVersion) ? stored : packageVersion;
  await saveVersion(version);
  return version;
}
