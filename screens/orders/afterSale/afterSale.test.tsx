import { act, screen, waitFor } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { yuan } from '@/sandbox/books/money';
import { afterSalesOfCustomer, refuseAfterSale } from '@/sandbox/books/orders/afterSales';
import { dueCentsOf, ordersOfCustomer } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  opened,
  press,
  pressRefused,
  pressUnseen,
  see,
  sent,
  turnTo,
  type,
} from '@/tests/person';

jest.mock('@/widgets/kit/pictures/pickPictures', () => ({
  pickPictures: async () => ['data:image/png;base64,AAAA'],
}));

const ceilingPath = 'order/detail/userProductOrderMaxRefundAmount';
const details = 'order/detail/userProductOrderDetail';
const applyPath = 'order/detail/userProductOrderApplyAfterSale';

async function fillInRefund() {
  const { town } = await openRoute(neutral);
  const order = ordersOfCustomer(town, ids.customer).find(
    ({ status, lines }) => status === 3 && lines[0]!.count === 3 && !lines[0]!.inAfterSale,
  )!;
  act(() => push('OrderDetailsPage', { orderNum: order.orderNum }));
  await press('申请售后');
  await press('我要退款（无需退货）');
  await type('请输入您的联系方式', '13800000001');
  await type('请输入您申请售后说明（选填）', '少了一件');
  await press('提交申请');
  await see('请上传证据图片');
  await press('添加图片');
  await screen.findByLabelText('图片1');
  return { town, order };
}

test('an application goes once, closes both screens, and the item leads to its progress', async () => {
  const { town, order } = await fillInRefund();
  const tick = () => screen.getByLabelText('全选');
  await press('全选');
  expect(tick()).not.toBeChecked();
  await press('全选');
  expect(tick()).toBeChecked();
  await type('退款金额', '5');
  planNext(town, { path: applyPath, delay: 500 });
  await press('提交申请');
  await press('提交申请');
  await see('退款中');
  expect(asked(town, applyPath)).toHaveLength(1);
  expect(routeInFront()).toBe('OrderDetailsPage');
  expect(await sent(town, applyPath)).toMatchObject({
    afterSaleType: 2,
    refundAmount: 5,
    productOrderAfterSaleProductVoList: [{ afterSaleAmount: 3, id: order.lines[0]!.id }],
  });
  await press('退款中');
  await see('【退款金额】￥5.00');
});

test('kind and reason are turned to, and the reason joins what was typed', async () => {
  const { town } = await fillInRefund();
  for (const [row, entry] of [
    ['申请类型', '退货'],
    ['申请原因', '未收到商品'],
    ['申请类型', '换货'],
  ]) {
    await press(row!);
    await turnTo(entry!);
    await press('确定');
  }
  await gone('退款金额');
  await pressRefused('提交申请', town, applyPath);
  await press('提交申请');
  expect(await sent(town, applyPath)).toMatchObject({
    afterSaleType: 0,
    applyReason: '少了一件，未收到商品',
    refundAmount: 0,
  });
});

test('an application that has arrived isn’t sent again, even when it was changed since', async () => {
  const { town, order } = await fillInRefund();
  await press('减少');
  await press('减少');
  planNext(town, { path: details });
  await pressUnseen('提交申请', town, applyPath, details);
  await press('增加');
  await press('提交申请');
  await see('之前已提交成功，本次修改未生效');
  await opened('OrderDetailsPage');
  expect(asked(town, applyPath)).toHaveLength(1);
  expect(order.lines[0]!.inAfterSale).toBe(1);
});

test('after a failed ceiling nothing is sent until that of the chosen goods has come', async () => {
  const { town, order } = await fillInRefund();
  planNext(town, { path: ceilingPath, drop: true });
  await press('减少');
  expect(await sent(town, ceilingPath)).toMatchObject({
    productOrderAfterSaleProductVoList: [{ id: order.lines[0]!.id, afterSaleAmount: '2' }],
  });
  planNext(town, { path: ceilingPath, state: 400, message: '稍后再试' });
  await press('提交申请');
  await see('稍后再试');
  expect(asked(town, applyPath)).toEqual([]);

  await press('提交申请');
  expect(await sent(town, applyPath)).toMatchObject({
    refundAmount: Math.round((dueCentsOf(order) * 2) / 3) / 100,
  });
  await see('商品合计');
});

test('a record goes once the server has deleted it, and the dialog stays until then', async () => {
  const { town } = await openRoute(neutral);
  const all = afterSalesOfCustomer(town, ids.customer);
  const settled = all.find(({ kind, state }) => kind === 2 && state === 'settled')!;
  refuseAfterSale(town, all[0]!, '已拆封');
  town.afterSales = [all[0]!, settled];
  act(() => push('AfterSaleOrderList'));
  await see(new RegExp(`退款成功：￥${yuan(settled.cents)}$`));
  const path = 'order/status/userDelAfterSaleApply';
  const before = afterSalesOfCustomer(town, ids.customer).length;
  planNext(town, { path, state: 400, message: '稍后再试' });
  await press('删除记录');
  await press('确定');
  await see('稍后再试');
  await press('确定');
  await see('删除成功');
  expect(afterSalesOfCustomer(town, ids.customer)).toHaveLength(before - 1);
  await waitFor(() =>
    expect(asked(town, 'order/detail/userProductOrderAfterSale')).toHaveLength(2),
  );
});
