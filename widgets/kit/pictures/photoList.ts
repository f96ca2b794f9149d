/** The held photos and a pick; of too many, the one picked last takes the last place. */
export function withLastKept(held: readonly string[], picked: readonly string[], most: number) {
  const all = [...held, ...picked];
  return all.length <= most ? all : [...all.slice(0, most - 1), ...all.slice(-1)];
}

/** The held photos and a pick; too many are cut off. */
export const withFirstKept = (held: readonly string[], picked: readonly string[], most: number) =>
  [...held, ...picked].slice(0, most);

export const withoutPhoto = <Photo>(held: readonly Photo[], index: number) =>
  held.filter((_photo, at) => at !== index);
