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
  price: '#FA4B4B',
  link: '#0091EE',
  backdrop: 'rgba(0,0,0,0.5)',
} as const;

/** Each business has its colour: `main` for marks and texts, `from` and `to` for button faces. */
export type Accent = { main: string; from: string; to: string };

export const accents = {
  customer: { main: '#FA4B4B', from: '#FF6D4C', to: '#FA4B4B' },
  station: { main: '#FE5A55', from: '#FF7A5C', to: '#FE5A55' },
  freight: { main: '#0091EE', from: '#2FACFA', to: '#0091EE' },
  errand: { main: '#4A8DFF', from: '#6EA5FF', to: '#4A8DFF' },
  renting: { main: '#36B77F', from: '#4FCB95', to: '#36B77F' },
  agent: { main: '#F5A623', from: '#FFBE4F', to: '#F5A623' },
} as const satisfies Record<string, Accent>;

export const type = {
  header: setSpText(18),
  title: setSpText(15),
  body: setSpText(13),
  note: setSpText(11),
} as const;

export const space = {
  /** From a screen's edge to its content. */
  edge: scaleSize(12),
  /** Between cards and sections. */
  gap: scaleSize(10),
} as const;
