import { render, screen } from '@testing-library/react-native';

import { PriceRows } from './PriceRows';

test('what costs nothing has no row, and what is taken off has its sign', () => {
  const rows = [
    { title: '商品合计', amount: 20 },
    { title: '包装费', amount: undefined },
    { title: '运费', amount: '0.00' },
    { title: '积分抵扣', amount: '0.50', deduction: true },
  ];
  render(<PriceRows rows={rows} />);
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(['商品合计', '￥20', '积分抵扣', '—￥0.50']);
});
