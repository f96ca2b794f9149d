export type AreaTree = readonly {
  name: string;
  city: readonly { name: string; area: readonly string[] }[];
}[];

export type AreaSelection = readonly [province: string, city: string, area: string];

/** The columns for a selection, and the selection as they show it: the first of what isn't there. */
export function areaColumns(tree: AreaTree, [province, city, area]: AreaSelection) {
  const inProvince = tree.find(({ name }) => name === province) ?? tree[0];
  const cities = inProvince?.city ?? [];
  const inCity = cities.find(({ name }) => name === city) ?? cities[0];
  const areas = inCity?.area ?? [];
  const selection: AreaSelection = [
    inProvince?.name ?? '',
    inCity?.name ?? '',
    areas.includes(area) ? area : (areas[0] ?? ''),
  ];
  return {
    selection,
    columns: [tree.map(({ name }) => name), cities.map(({ name }) => name), areas] as const,
  };
}
