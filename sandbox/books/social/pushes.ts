import type { Town } from '@/sandbox/town';

type Extras = { orderNum: unknown; eventType: unknown };
type Phone = { userId: string | null; tell: (extras: Extras) => void };

/** The phones that wait for notifications; they stay through a reset of the town. */
const waiting = new WeakMap<Town, Set<Phone>>();

/** Returns what ends the waiting. */
export function waitForPushes(town: Town, phone: Phone) {
  const phones = waiting.get(town) ?? new Set();
  waiting.set(town, phones.add(phone));
  return () => void phones.delete(phone);
}

/** Tells how many phones it reached. */
export function pushTo(town: Town, userId: string, extras: Extras) {
  const phones = [...(waiting.get(town) ?? [])].filter((phone) => phone.userId === userId);
  for (const { tell } of phones) tell(extras);
  return phones.length;
}
