import type { FastSendOrder } from '@/api/delivery/freightOrders';
import { cardButtons, cardPrice } from './cardRules';

test.each([
  ['f_d', 2, false, '抢单:grab'],
  ['f_d', 3, true, '议价:bargain'],
  ['f_d', 5, true, '议价中:bargain'],
  ['f_d', 7, true, '取消:cancel 去取货:details'],
  ['f_d', 8, false, '已送达:details'],
  ['f_c', 1, false, '去支付:pay'],
  ['f_c', 6, false, ''],
  ['e_c', 1, false, '取消订单:cancel 去支付:pay'],
  ['e_c', 3, false, '取消订单:cancel'],
  ['e_c', 4, false, ''],
  ['e_c', 7, false, '再来一单:buyAgain'],
  ['e_d', 3, false, '取消:cancel 取货:pickUp'],
  ['e_d', 4, false, '送达:deliver'],
] as const)('the card of %s at %i', (source, status, bargained, buttons) => {
  const shown = cardButtons(source, status, bargained).map(
    ([label, action]) => `${label}:${action}`,
  );
  expect(shown.join(' ')).toBe(buttons);
});

const range = { bargainingMinimumDisplay: '1.00', bargainingMaximumDisplay: '2.00' };

test.each([
  ['f_d', { orderStatus: 5 }, 'offered'],
  ['f_d', { orderStatus: 6 }, 'agreed'],
  ['f_c', { orderStatus: 2 }, 'agreed'],
  ['f_d', { orderStatus: 3, enableBargaining: 1, ...range }, ['1.00', '2.00']],
  ['f_d', { orderStatus: 3, enableBargaining: 1, bargainingMinimumDisplay: '1.00' }, 'offered'],
  ['f_c', { orderStatus: 2, ...range }, 'agreed'],
] as const)('the price for %s of %j', (source, fields, price) => {
  const prices = {
    enableBargaining: 0,
    singlePriceDisplay: 'offered',
    orderDisplayPriceDisplay: 'agreed',
  };
  expect(cardPrice(source, { ...prices, ...fields } as FastSendOrder)).toEqual(price);
});
