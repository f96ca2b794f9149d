import type { PreferentialStock } from '@/api/shopping/product';
import {
  automaticEntries,
  limitMessage,
  preferentialColumns,
  stillOffered,
  type Columns,
} from './choice';

test.each([
  [2, true, { productPurchasingNumBuyNow: 3, restrictionQuantity: 0 }, undefined],
  [3, true, { productPurchasingNumBuyNow: 3 }, '此商品限购3哦～'],
  [1, true, { productPurchasingNumBuyNow: 0 }, '此商品限购0，无法购买哦～'],
  [1, false, { productPurchasingNumBuyNow: 3, restrictionQuantity: 1 }, '此商品限购1哦～'],
  [1, false, { restrictionQuantity: 0 }, '此商品限购，请检查购物车'],
  [99, false, { productPurchasingNumBuyNow: 3, restrictionQuantity: null }, undefined],
])('at %i, buying now %s, within %j: %s', (count, isBuy, limits, message) => {
  expect(limitMessage(count, isBuy, limits)).toBe(message);
});

test.each([
  [0, '7'],
  ['0', '7'],
  [1, ''],
  [-1, ''],
  ['自定义', ''],
])(
  'a lone option whose customOptions is %j is chosen with the id %j',
  (customOptions, spuOptionId) => {
    const column = {
      id: '3',
      colName: '颜色',
      productOptionColValueDtoList: [{ id: '7', optionName: '红', customOptions }],
    };
    const columns = { productOptionalColInitDtoList: [column] } as Columns;
    expect(automaticEntries(columns)).toMatchObject([{ spuOptionId }]);
  },
);

test('the lone stock of a preferential product is chosen by its id; of several, the first is shown', () => {
  const stock = { id: '7', productStockName: '一箱', suggestedPrice: '9.90' } as PreferentialStock;
  const other = { id: '8', productStockName: '两箱', suggestedPrice: '18.90' } as PreferentialStock;
  expect(automaticEntries(preferentialColumns([stock]))).toMatchObject([{ spuOptionId: '7' }]);
  const both = preferentialColumns([stock, other]);
  expect(automaticEntries(both)).toEqual([]);
  expect(both).toMatchObject({ productTitle: '一箱', productPriceStr: '9.90' });
});

test('a choice keeps what is still offered in its column; a custom option goes by its name', () => {
  const column = (id: string, ...names: string[]) => ({
    id,
    productOptionColValueDtoList: names.map((optionName, at) => ({ id: `${at}`, optionName })),
  });
  const columns = {
    productOptionalColInitDtoList: [column('颜色', '红', '绿'), column('尺寸', '大')],
  } as Columns;
  const entry = (spuColId: string, spuOptionId: string, optionName = '') => ({
    ...{ spuColId, spuOptionId, optionName, customOptions: '' },
  });
  const [green, large] = [entry('颜色', '1'), entry('尺寸', '', '大')];
  const gone = [entry('尺寸', '1'), entry('颜色', '', '大')];
  expect(stillOffered([green, ...gone, large], columns)).toEqual([green, large]);
});
