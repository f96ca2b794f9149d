/** The same numbers for the same text: a new town is always the same town. */
export function dice(seed: string) {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const below = (limit: number) => Math.floor(roll() * limit);
  return {
    below,
    pick: <One>(all: readonly One[]) => all[below(all.length)]!,
    /** So many different ones. */
    draw<One>(all: readonly One[], count: number) {
      const left = [...all];
      return Array.from({ length: count }).flatMap(() => left.splice(below(left.length), 1));
    },
  };
}

export type Dice = ReturnType<typeof dice>;
