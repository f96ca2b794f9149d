import { axisMarks, labelStep, ringSlices, spread } from './chartLayout';

test.each([
  [[], [0, 1, 2, 3, 4]],
  [
    [0, 0],
    [0, 1, 2, 3, 4],
  ],
  [
    [1, 2],
    [0, 1, 2],
  ],
  [
    [3, 87],
    [0, 20, 40, 60, 80, 100],
  ],
  [[0.28], [0, 0.1, 0.2, 0.3]],
  [
    [-12, 30],
    [-20, -10, 0, 10, 20, 30],
  ],
])('the axis for %j', (values, marks) => expect(axisMarks(values)).toEqual(marks));

test('a week keeps all its labels and a month every few', () => {
  expect(labelStep(Array(7).fill('03-05'), 310, 11)).toBe(1);
  expect(labelStep(Array(31).fill('03-05'), 310, 11)).toBe(4);
});

test('slices share the ring, those at 0 keep their colour for the legend', () => {
  const slices = ['1,000.00', '0', 2000, null, 1000].map((value) => ({ name: '', value }));
  const drawn = ringSlices({ type: 'ring', slices, colors: [...'abcd'], label: 'percent' });
  expect(drawn.map(({ text, color }) => `${color} ${text}`)).toEqual(['a 25%', 'c 50%', 'b 25%']);
  expect(drawn.at(-1)?.endAngle).toBeCloseTo(2 * Math.PI);
});

test.each([
  [[0, 7], [[0, 2 * Math.PI]]],
  [[0, 0], []],
])('a ring of %j has the arcs %j', (values, arcs) => {
  const slices = values.map((value) => ({ name: '', value }));
  const drawn = ringSlices({ type: 'ring', slices, colors: [...'ab'] });
  expect(drawn.map(({ startAngle, endAngle }) => [startAngle, endAngle])).toEqual(arcs);
});

test('labels of thin slices move apart and stay in the chart', () => {
  expect(spread([2, 50, 95, 96, 97], 10, 5, 100)).toEqual([5, 50, 80, 90, 100]);
});
