import { limitMessage } from './choice';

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
