/*
 * Tests the two steps that give a waterfall its shape: placing cards in columns and finding a box
 * for each picture. The second runs on fake timers and a fake `Image.getSize`, so slow, failing
 * and silent pictures can be played without a network.
 */
import { Image } from 'react-native';

import { getImgSize } from '../CloudNewsHelper';
import { placeCards } from './placeCards';

test('a card goes under the shorter column, gaps counted, and a new page moves none', () => {
  const place = (heights: number[]) =>
    placeCards(heights, (height) => height, 12).placed.map(({ column, top }) => [column, top]);
  // Without its two gaps the right column would be the shorter one for the last card.
  const first = [205, 100, 100, 50];
  // After two cards the columns end at 217 and 112, so the third goes right, at 124, and ends at
  // 224. Now 217 is the shorter, and the last card goes left at 229.
  expect(place(first)).toEqual([
    [0, 12],
    [1, 12],
    [1, 124],
    [0, 229],
  ]);
  expect(place([...first, 300, 20]).slice(0, 4)).toEqual(place(first));
});

test('every post gets a box, in the order of the page, whatever its picture does', async () => {
  jest.useFakeTimers();
  const sizes: Record<string, [number, number]> = { wide: [1200, 800], square: [800, 800] };
  const measure = jest.spyOn(Image, 'getSize').mockImplementation(((
    address: string,
    success: (width: number, height: number) => void,
    failure: () => void,
  ) => {
    // An address that is neither in `sizes` nor 'broken' gets no callback at all, so the box for
    // 'silent' must come without an answer.
    const size = sizes[address];
    if (size) setTimeout(() => success(...size), 50);
    else if (address === 'broken') failure();
  }) as typeof Image.getSize);
  const boxes = async (...addresses: (string | undefined)[]) => {
    const posts = addresses.map((newsMainPictureUrl, id) => ({
      ...{ id, userId: 1, newsContent: '', newsUserNickName: '', isLike: 0 },
      newsMainPictureUrl,
    }));
    const sizing = getImgSize(posts, 170);
    await jest.advanceTimersByTimeAsync(5000);
    return (await sizing).map(({ img }) => img.height);
  };

  // In a column of 170 the wide picture gets the low box; the square one gets the same 226 as
  // those without a known size.
  expect(await boxes('silent', 'wide', 'square', 'broken', undefined)).toEqual([
    226, 127, 226, 226, 226,
  ]);
  // Forgets the calls so far but keeps the fake: the second run must find the height without
  // measuring again.
  measure.mockClear();
  expect(await boxes('wide')).toEqual([127]);
  expect(measure).not.toHaveBeenCalled();
  jest.useRealTimers();
});
