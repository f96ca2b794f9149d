/*
 * Asks areaColumns for places in a tree of two provinces and checks that a name missing at its
 * level gives way to the first one there, and that each shown name stands in its own column.
 */
import { areaColumns, type AreaSelection } from './areaColumns';

const tree = [
  {
    name: '吉林省',
    city: [
      { name: '吉林市', area: ['昌邑区', '龙潭区'] },
      { name: '长春市', area: ['朝阳区', '宽城区'] },
    ],
  },
  { name: '北京市', city: [{ name: '北京市', area: ['东城区', '朝阳区'] }] },
];

// 朝阳区 lies in 长春市 and in 北京市, so it survives the second case although the city is replaced.
test.each<[AreaSelection, AreaSelection]>([
  [
    ['吉林省', '长春市', '宽城区'],
    ['吉林省', '长春市', '宽城区'],
  ],
  [
    ['北京市', '长春市', '朝阳区'],
    ['北京市', '北京市', '朝阳区'],
  ],
  [
    ['吉林省', '北京市', '东城区'],
    ['吉林省', '吉林市', '昌邑区'],
  ],
  [
    ['香港', '香港', '中西區'],
    ['吉林省', '吉林市', '昌邑区'],
  ],
])('%j is shown as %j', (wanted, shown) => {
  const { selection, columns } = areaColumns(tree, wanted);
  expect(selection).toEqual(shown);
  expect(columns.every((list, part) => list.includes(shown[part] ?? ''))).toBe(true);
});
