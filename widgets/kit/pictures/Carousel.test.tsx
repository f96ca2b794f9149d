/*
 * Turns a carousel of three pages by its arrows and by its timer, and reads the page from the
 * number that it shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/core/look/Text';
import { Carousel } from './Carousel';

const pages = ['春', '夏', '秋'].map((season) => <Text key={season}>{season}</Text>);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [true, '上一页 上一页 下一页 下一页', ['3/3', '2/3', '3/3', '1/3']],
  [false, '下一页 下一页 上一页', ['2/3', '3/3', '2/3']],
])('pages that go round (%s) are turned by their arrows', (loop, arrows, places) => {
  const told = jest.fn();
  render(<Carousel {...{ pages, loop }} width={300} height={200} numbered arrows onPage={told} />);
  // On the first page, the arrow back exists only if the pages go round.
  expect(!!screen.queryByLabelText('上一页')).toBe(loop);
  const read = arrows.split(' ').map((arrow) => {
    fireEvent.press(screen.getByLabelText(arrow));
    return screen.getByText(/^\d\/3$/).children.join('');
  });
  expect(read).toEqual(places);
  // onPage gets an index from 0, and is told of each turn once.
  expect(told.mock.calls.map(([index]) => `${index + 1}/3`)).toEqual(places);
});

test('pages turn by themselves at their interval', () => {
  render(<Carousel pages={pages} width={300} height={200} numbered interval={2000} />);
  // The waits add up: 1900 is before the first turn, 2100 after it, and 6100 is past the turns at
  // 4000 and 6000, which lead over page 3 back to 1.
  for (const [wait, place] of [
    [1900, '1/3'],
    [200, '2/3'],
    [4000, '1/3'],
  ] as const) {
    act(() => jest.advanceTimersByTime(wait));
    expect(screen.getByText(place)).toBeOnTheScreen();
  }
});
