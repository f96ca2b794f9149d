const levels = ['province', 'city', 'area', 'town'] as const;
export type Level = (typeof levels)[number];

export type Region = { code: string; name: string };

/** A chosen place, as a form keeps it. Levels without a choice are empty. */
export type RegionSelection = Record<Level | `${Level}Id`, string> & {
  /** False once an area without towns was chosen. */
  isTown: boolean;
  /** The chosen names in a row. */
  site: string;
};

export const noRegion: RegionSelection = {
  province: '',
  city: '',
  area: '',
  town: '',
  provinceId: '',
  cityId: '',
  areaId: '',
  townId: '',
  isTown: true,
  site: '',
};

/** Provinces that are one city: a choice holds them as the city, without a province. */
const citiesByThemselves = [
  '北京市',
  '天津市',
  '上海市',
  '重庆市',
  '香港特别行政区',
  '澳门特别行政区',
];

const withSite = (choice: RegionSelection) => ({
  ...choice,
  site: levels.map((level) => choice[level]).join(''),
});

/** The choice without `level` and what lies below it. */
export function clearedFrom(choice: RegionSelection, level: Level): RegionSelection {
  const gone = levels.slice(levels.indexOf(level));
  const cleared = { ...choice, isTown: true };
  for (const each of gone) Object.assign(cleared, { [each]: '', [`${each}Id`]: '' });
  return withSite(cleared);
}

export function withRegion(choice: RegionSelection, level: Level, { code, name }: Region) {
  const held = level === 'province' && citiesByThemselves.includes(name) ? 'city' : level;
  return withSite({ ...clearedFrom(choice, level), [held]: name, [`${held}Id`]: code });
}

/** The level whose list follows a choice. */
export function nextLevel({ province, city, area }: RegionSelection): Level {
  if (area) return 'town';
  if (city) return 'area';
  return province ? 'city' : 'province';
}

/** The code to mark in the list of a level; a city by itself stands among the provinces. */
export const codeAt = (choice: RegionSelection, level: Level) =>
  level === 'province' ? choice.provinceId || choice.cityId : choice[`${level}Id`];

/** Where a saved choice is taken up again: at the list in which it ended. */
export const openingLevel = (choice: RegionSelection, endsAtArea: boolean): Level =>
  choice.area && (endsAtArea || !choice.isTown) ? 'area' : nextLevel(choice);

const prompts = {
  province: '请选择省份',
  city: '请选择城市',
  area: '请选择区',
  town: '请选择街道',
};

/** The chosen levels from the top, then what to choose next. */
export function steps(choice: RegionSelection, endsAtArea: boolean) {
  const chosen = levels
    .filter((level) => choice[level])
    .map((level) => ({ level, text: choice[level], isChosen: true }));
  const next = nextLevel(choice);
  const isDone = choice.town !== '' || (next === 'town' && (endsAtArea || !choice.isTown));
  return isDone ? chosen : [...chosen, { level: next, text: prompts[next], isChosen: false }];
}

/** A place as the server keeps it: a city by itself is a province there, with an empty city. */
type ServerRegion = Partial<Record<`${Level}Name` | `${Level}Id`, string | null>>;

export function regionFromServer(place: ServerRegion | null | undefined): RegionSelection {
  const choice = { ...noRegion };
  for (const level of levels) {
    const held = level === 'city' && !place?.cityId && !place?.cityName ? 'province' : level;
    choice[level] = place?.[`${held}Name`] ?? '';
    choice[`${level}Id`] = place?.[`${held}Id`] ?? '';
    if (held !== level) Object.assign(choice, { province: '', provinceId: '' });
  }
  return withSite(choice);
}

export const regionToServer = ({ provinceId, cityId, areaId, townId }: RegionSelection) => ({
  provinceId: provinceId || cityId,
  cityId: provinceId ? cityId : '',
  areaId,
  townId,
});

/** The names that go with those ids. */
export const regionNames = ({ province, city, area, town }: RegionSelection) => ({
  provinceName: province || city,
  cityName: province ? city : '',
  areaName: area,
  townName: town,
});
