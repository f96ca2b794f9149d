import { screen } from '@testing-library/react-native/pure';

type Part = ReturnType<typeof screen.getByText> | string;

/** Without icons, which are letters of their font. */
export const textOf = (part: Part): string =>
  typeof part === 'string'
    ? part.replace(/[\ue000-\uf8ff]/g, '').replace(/\s/g, ' ')
    : part.children.map(textOf).join('');

/** A missing field, an address for a text, a word for an amount (but a column is titled ￥单价). */
const misread = /undefined|null|NaN|\[object|^(https?|data):|[￥¥]\s?(?!单价)\p{L}/u;

/** Fails if a screen, also one that lies under others, shows what nobody should ever read. */
export function expectReadable() {
  const texts = screen.queryAllByText(/./, { includeHiddenElements: true }).map(textOf);
  expect(texts.filter((text) => misread.test(text))).toEqual([]);
}
