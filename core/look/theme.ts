import { scaleSize, setSpText } from './ScreenScale';

export const colors = {
  /** Titles and what a person typed. */
  text: '#262626',
  /** Second lines and secondary actions. */
  textSoft: '#666',
  /** Notes, placeholders, values beside a title. */
  textFaint: '#888',
  textOnAccent: '#fff',
  surface: '#fff',
  /** Ground of lists and forms. */
  page: '#f5f5f5',
  /** Ground of a route before its screen has drawn. */
  route: '#f3f3f3',
  line: '#ededed',
  disabled: '#888',
  price: '#FB4D4B',
  /** Stars, and what stands out in freight and its bills. */
  coral: '#FF645F',
  link: '#0091EE',
  backdrop: 'rgba(0,0,0,0.5)',
} as const;

/** Each business has its colour: `main` for marks and texts, `from` and `to` for button faces. */
export type Accent = {
  main: string;
  from: string;
  to: string;
  /** Ground of a coloured header. */
  bar?: string;
  /** Ground of a tag, where `tint` is too faint. */
  pale?: string;
};

export const accents = {
  customer: { main: '#FB4D4B', from: '#FF6D4C', to: '#FB4D4B' },
  station: { main: '#FE5A55', from: '#FF7A5C', to: '#FE5A55' },
  freight: { main: '#0091EE', from: '#2FACFA', to: '#0091EE' },
  /** Errands, and the station's desk. */
  errand: { main: '#2C63FD', from: '#5585FF', to: '#2C63FD' },
  parcel: { main: '#FF645F', from: '#FF8570', to: '#FF645F' },
  renting: { main: '#36B77F', from: '#4FCB95', to: '#36B77F', bar: '#3DCE8F', pale: '#D0EFE1' },
  agent: { main: '#E38509', from: '#F5A623', to: '#E38509' },
  broker: { main: '#2464FF', from: '#5287FF', to: '#2464FF' },
} as const satisfies Record<string, Accent>;

/** The pale ground of a tag or a chosen chip in a "#rrggbb" colour. */
export const tint = (color: string) => `${color}1A`;

/** A "#rrggbb" colour that lets through what lies under it. */
export function translucent(color: string, opacity: number) {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  return `rgba(${red},${green},${blue},${opacity})`;
}

export const type = {
  header: setSpText(18),
  large: setSpText(16),
  title: setSpText(15),
  label: setSpText(14),
  body: setSpText(13),
  small: setSpText(12),
  note: setSpText(11),
  tiny: setSpText(10),
} as const;

export const space = {
  /** From a screen's edge to its content. */
  edge: scaleSize(12),
  /** Between cards and sections. */
  gap: scaleSize(10),
} as const;
