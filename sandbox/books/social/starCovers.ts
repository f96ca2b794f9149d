import type { Town } from '@/sandbox/town';
import { nextNumber } from '../numbers';

export const emptyStarCovers = () => ({
  /** The oldest first; a replaced one still answers to its key. */
  starCovers: [] as { key: string; userId: string; address: string }[],
});

export const starCoverOf = (town: Town, userId: string) =>
  town.starCovers.findLast((cover) => cover.userId === userId);

/** Tells its key. */
export function keepStarCover(town: Town, userId: string, address: string) {
  const key = String(nextNumber(town, 'starCover', 88_001));
  town.starCovers.push({ key, userId, address });
  return key;
}
