/*
 * Tests which texts and which picture a product card shows for each kind of list, and how a score
 * becomes stars. The card's cases are rows of a table, each with its props, its record, and the
 * texts that must and must not appear.
 */
import { render, screen } from '@testing-library/react-native';

import { Picture } from '@/widgets/kit/pictures/Picture';
import { ProductCard, type ProductRecord } from './ProductCard';
import { starsOf } from './StarRatingView';

/**
 * Five, one more than a card draws, so that the last one must be missing.
 */
const guarantees = ['七天退换', '正品保障', '坏单包赔', '极速退款', '两日发货'].map(
  (serviceGuaranteeName) => ({ serviceGuaranteeName }),
);

type Look = Omit<React.ComponentProps<typeof ProductCard>, 'item'>;

// Texts are matched as parts of a longer one, since a card joins price, blanks and sales in one
// line. The turnover of 0 is there on purpose: it is a value to show and must still win over
// `salesMoney`.
test.each<[string, Look, ProductRecord, string[], string[]]>([
  [
    'mall',
    {},
    { productPriceStr: '12.50', totalOrderNum: 3, arriveTime: '次日达' },
    ['￥12.50', '3人消费', '到货时间：次日达'],
    [],
  ],
  ['mall without sales', {}, { productPriceStr: '9.00', totalOrderNum: 0 }, [], ['人消费']],
  [
    'guarantees beyond four',
    {},
    { serviceGuaranteeDetailSimpleDtoList: guarantees },
    ['极速退款'],
    ['两日发货'],
  ],
  ['purchase', { source: 'purchase' }, { productPrice: 8.5, productSales: 7 }, ['已售7件'], []],
  [
    'turnover before all else',
    { source: 'purchase2', source2: 'order' },
    { price: '12.50', turnover: 0, salesMoney: '5', returnRate: '80%' },
    ['￥12.50', '成交额:0元', '回头率：80%'],
    ['销售额'],
  ],
  ['order', { source: 'purchase2', source2: 'order' }, { salesMoney: '5' }, ['销售额:5'], []],
])('the card of %s', (_, look, item, shown, hidden) => {
  render(<ProductCard {...look} item={item} />);
  for (const text of shown) expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text, { exact: false })).toBeNull();
});

// An empty main picture counts as none, so the second address is used.
test.each([
  [{ productMainPicture: 'main', productPictureUrl: 'other' }, 'main'],
  [{ productMainPicture: '', productPictureUrl: 'other' }, 'other'],
])('the card of %j shows the picture %s', (item, shown) => {
  render(<ProductCard item={item} />);
  expect(screen.UNSAFE_getByType(Picture).props.uri).toBe(shown);
});

// A level counts half stars: 7 is three and a half, so four are drawn and the last is a half one.
// 4.5 comes out as four halves, thus two whole stars.
test.each([
  [7, 4, true],
  [10, 5, false],
  ['8', 4, false],
  [4.5, 2, false],
  [12, 5, true],
  [0, 0, false],
  [undefined, 0, false],
])('level %s has %d stars, the last a half one: %s', (level, count, half) =>
  expect(starsOf(level)).toEqual({ count, half }),
);
