/*
 * Checks which screen an order notice leads to and which number it is told by, without drawing
 * anything. Each case names only the fields that matter, and targetOf fills in the rest. Rows of
 * the first table spell out a last undefined, because jest passes its done callback in place of a
 * parameter that a row leaves out.
 */
import type { OrderMessage } from '@/api/personal/messages';
import { numberLine, orderTarget } from './orderTarget';

/**
 * Later spreads win, so a field in more replaces its default, such as orderStatus 1 or userDelete
 * 0.
 */
const targetOf = (orderType: string, audienceRole: number, more: Partial<OrderMessage>) =>
  orderTarget({
    ...{ createTimeStr: '', changeDescription: '', messageCover: '', messageTitle: '' },
    ...{ orderNum: 'N', userDelete: 0, orderStatus: 1, isCall: 1 },
    ...{ orderType, audienceRole, ...more },
  });

const orderNum = 'N';
const refund = { serviceNumber: '2077' };
/**
 * The type is the first character of the service number: '2077' gives '2'.
 */
const afterSale = { applyNumber: '2077', afterSaleType: '2' };
const parcel = { orderNum, title: '快递详情' };
/**
 * What a station gets for a parcel of business '04'; the '05' row overrides index and isToday.
 */
const desk = { ...parcel, userRole: 1, index: 1, isToday: false };

// prettier-ignore
test.each<[string, number, Partial<OrderMessage>, string, object, true?]>([
  ['01', 0, {}, 'OrderDetailsPage', { orderNum }, undefined],
  ['02', 0, refund, 'AfterSaleOrderDetails', afterSale, undefined],
  ['01', 5, refund, 'SaleOrderDetailsPage', { orderNum, title: '待发货', orderStatus: 1 }, undefined],
  ['02', 5, { orderStatus: 6 }, 'SaleOrderDetailsPage', { orderNum, title: '交易关闭', orderStatus: 6 }, undefined],
  ['00', 5, {}, 'PurchaseOrderDetailsPage', { orderNum, orderStatus: 1 }, undefined],
  ['00', 0, refund, 'PurchaseAfterSaleOrderDetails', afterSale, undefined],
  ['03', 0, {}, 'FastSendOrderDetails', { orderNum, userRole: 0 }, undefined],
  ['03', 3, {}, 'FastSendOrderDetails', { orderNum, userRole: 1 }, true],
  ['06', 0, {}, 'ErrandOrderDetails_c', { orderNum, userRole: 0 }, undefined],
  ['06', 4, {}, 'ErrandOrderDetails', { orderNum, userRole: 1 }, true],
  ['04', 0, {}, 'ExpressDetails2', { ...parcel, userRole: 0, index: 1 }, undefined],
  ['05', 0, {}, 'ExpressDetails2', { ...parcel, userRole: 0, index: 0 }, undefined],
  ['04', 5, { orderStatus: 11 }, 'ExpressDetails2', { ...desk, title: '代发详情', orderStatus: 11 }, undefined],
  ['04', 5, { orderStatus: 12 }, 'ExpressDetails2', { ...desk, title: '揽件详情', orderStatus: 12 }, undefined],
  ['05', 5, {}, 'ExpressDetails2', { ...desk, index: 0, isToday: true, orderStatus: 1 }, undefined],
])('a notice of business %s for role %d with %j opens %s', (type, role, more, route, params, located) =>
  expect(targetOf(type, role, more)).toEqual({ route, params, located }),
);

// The rows add one number at a time, which shows that an express number outranks a service number,
// and a service number the order number.
test.each([
  [{}, '订单编号：N'],
  [refund, '服务单号：2077'],
  [{ ...refund, expressNumber: 'SF1' }, '快递单号：SF1'],
])('a notice with %j is told by %s', (more, line) =>
  expect(numberLine({ orderNum: 'N', ...more } as OrderMessage)).toBe(line),
);

// '07' gives undefined although the order is deleted, while the unlisted '08' gives 'deleted'.
// These rows pin down the order of the first two checks in orderTarget.
test.each([
  ['01', 1, 'deleted'],
  ['07', 1, undefined],
  ['08', 1, 'deleted'],
  ['08', 0, undefined],
])('business %s with userDelete %d gives %s', (type, userDelete, target) =>
  expect(targetOf(type, 0, { userDelete })).toBe(target),
);
