import { countText } from '@/core/format/countText';
import { infoRows, priceOf, sectionInView } from './goods';

const home = {
  provinceName: '浙江省',
  cityName: '杭州市',
  areaName: '西湖区',
  detailAddress: '文三路1号',
};
const [one, two] = [
  { expressName: '顺丰速运', logisticsCompanyId: '1', productFreightStr: '12.00' },
  { expressName: '中通快递', logisticsCompanyId: '2', productFreightStr: '8.00' },
];
const shipped = {
  purchase: false,
  productSource: 0,
  userDefaultAddress: home,
  chooseLogisticsCompany: '2',
  productFreight: 8,
  productFreightStr: '8.00',
  supplierLogisticsCompanyFreightDetailDtoList: [one, two],
  arriveTime: '次日达',
};
const free = { ...shipped, productFreight: 0, productFreightStr: '0.00' };
const toBeAgreed = { ...shipped, chooseLogisticsCompany: '请与卖家联系' };

test.each([
  ['freight to pay', shipped, '已选> 参数> 送至> 运费:8.00元 快递公司:中通快递> 到货时间:次日达'],
  [
    'a single company',
    { ...shipped, supplierLogisticsCompanyFreightDetailDtoList: [two] },
    '已选> 参数> 送至> 运费:8.00元 快递公司:中通快递 到货时间:次日达',
  ],
  ['free', free, '已选> 参数> 送至> 运费:包邮 到货时间:次日达'],
  ['freight to be agreed', toBeAgreed, '已选> 参数> 送至> 运费:请与卖家联系 到货时间:次日达'],
  [
    'to nobody knows where',
    { ...free, userDefaultAddress: undefined },
    '已选> 参数> 送至> 到货时间:次日达',
  ],
  ['from a service station', { ...shipped, productSource: 1 }, '已选> 参数> 送至>'],
  [
    'for a station that buys',
    { ...free, purchase: true },
    '已选> 参数> 送至 运费:包邮 到货时间:次日达',
  ],
])('information rows: %s', (_name, goods, expected) => {
  const rows = infoRows(goods).map(({ title, content, opens }, index) =>
    [title, index > 2 && `:${content}`, opens && '>'].filter(Boolean).join(''),
  );
  expect(rows.join(' ')).toBe(expected);
});

const supplied = { purchase: true, floorPrice: '8.00', ceilingPrice: '8.00' } as const;
const ladder = [{ productPrice: '7.50', startNumber: 1, endNumber: 9 }];

test.each([
  [
    { purchase: false, productPriceStr: '9.90', activityName: '限时特惠' } as const,
    { kind: 'activity', amount: '9.90', name: '限时特惠' },
  ],
  [{ purchase: false, productPriceStr: '9.90' } as const, { kind: 'plain', amount: '9.90' }],
  [
    {
      ...supplied,
      productPromoteSalesDetailDto: { promotionalPrice: '6.00' },
      productLadderPriceDetailDtoList: ladder,
    },
    { kind: 'activity', amount: '6.00' },
  ],
  [
    { ...supplied, productLadderPriceDetailDtoList: ladder },
    { kind: 'ladder', steps: [{ amount: '7.50', from: 1, to: 9 }] },
  ],
  [
    { ...supplied, productLadderPriceDetailDtoList: [], ceilingPrice: '12.00' },
    { kind: 'plain', amount: '8.00', upTo: '12.00' },
  ],
  [supplied, { kind: 'plain', amount: '8.00' }],
])('price of %j', (goods, expected) => {
  expect(priceOf(goods)).toEqual(expected);
});

test.each([
  ['0', '0'],
  [9999, '9999'],
  [10000, '1.0万'],
  ['12990', '1.2万'],
  [129900, '12.9万'],
])('%s people are shown as %s', (count, shown) => {
  expect(countText(count)).toBe(shown);
});

test('the section in view is the last whose top has been reached', () => {
  const tops = [900, 1400, 3000];
  expect([0, 899, 900, 2999, 3000, 9000].map((offset) => sectionInView(offset, tops))).toEqual([
    0, 0, 1, 2, 3, 3,
  ]);
});
