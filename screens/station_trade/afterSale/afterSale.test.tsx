/*
 * Plays the after-sale screens from both sides of a deal against a sandbox server, whose books
 * (`town`) a test can read and change. The seller's tests decide applications in the list and on
 * the details page; the buyer's tests apply for a line, a piece or just money. Most set up the
 * books first, then open a page, press what a person would press, and compare the texts shown with
 * the requests the server got. Several plan a delay, a refusal or a lost message for the next
 * request to a path, so the plan must be made before the press that sends it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { yuan } from '@/sandbox/books/money';
import {
  afterSalesOfSeller,
  applyForAfterSale,
  mayApply,
  piecesLeft,
  refuseAfterSale,
  type AfterSale,
} from '@/sandbox/books/orders/afterSales';
import { dueCentsOf, goodsCentsOf, piecesOf, purchasesOf } from '@/sandbox/books/orders/order';
import { timeText } from '@/sandbox/books/time';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  press,
  pressMeanwhile,
  pressRefused,
  reads,
  see,
  sent,
  type,
} from '@/tests/person';
import { sellerStateOf } from './sellerStates';

// Answers at once with one picture, so no picker of the device is opened. `fillIn` relies on there
// being one.
jest.mock('@/widgets/kit/pictures/pickPictures', () => ({
  pickPictures: async () => ['data:image/png;base64,AAAA'],
}));

const keeper = '13800000004';
const decision = 'order/status/serviceStationAfterSaleHandle';
const reasons = 'code/serviceStationRefuseAfterSale';
const ceiling = 'order/detail/serviceStationPurchaseApplyAfterSaleMaxAmountGet';
/**
 * Reads the books afresh on each call, so applications decided in the meantime are no longer
 * included.
 */
const undecidedIn = (town: Town) =>
  afterSalesOfSeller(town, '7006').filter(({ state }) => state === 'waiting');

// The same number means different things per kind: state 1 is settled for kind 2, but has no word
// for kind 1. Kind 7 is unknown and gives undefined whatever the state.
test.each([
  [2, 1, 'settled'],
  [2, 2, 'refused'],
  [1, 1, undefined],
  [0, 2, 'settled'],
  [1, 4, 'refused'],
  [7, 0, undefined],
])('the seller reads kind %s in state %s', (kind, applyState, state) => {
  expect(sellerStateOf(kind, applyState)).toBe(state);
});

test('cards are decided in place, and an agreement carries no earlier reason', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const listed = undecidedIn(town).slice(0, 3);
  // A copy, so that `listed` keeps its own order and length for the comparison at the end.
  town.afterSales = [...listed];
  act(() => push('AfterSaleOrderListPage', {}));
  await press('拒绝售后');
  await press('确定');
  await see('已拒绝售后申请');
  // A changed row is drawn later than the toast.
  await see('已拒绝');
  await gone('申请原因');
  await press('同意售后');
  await press('确定');
  await see('已同意售后申请');
  await see('已同意');
  // The agreement comes second and must carry an empty reason, though one was picked for the
  // refusal just before.
  expect(asked(town, decision).map(({ params }) => params)).toMatchObject([
    { applyNumber: listed[2]!.applyNumber, handleType: 0, refuseReason: '凭证不足，无法核实' },
    { applyNumber: listed[1]!.applyNumber, handleType: 1, refuseReason: '' },
  ]);
  // Three cards less two decided ones leaves one with its buttons.
  expect(screen.getAllByText('拒绝售后')).toHaveLength(1);
  // One request for the list in the whole test shows that the cards changed in place, without a
  // reload.
  expect(asked(town, 'order/detail/seriveStationOrderAfterSale')).toHaveLength(1);
});

test.each(['同意售后', '拒绝售后'])('%s counts once the server has taken it', async (decide) => {
  const { town } = await openRouteAs(keeper, neutral);
  town.afterSales = undecidedIn(town).slice(0, 1);
  act(() => push('AfterSaleOrderListPage', {}));
  await press(decide);
  await pressRefused('确定', town, decision);
});

// The decision's reply is held back until a refresh has replaced the card it was meant for. Its
// outcome must be matched by `applyNumber`, not by the row's position.
test('a late decision leaves the card alone that a reload has put in its place', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const [decided, other] = undecidedIn(town);
  town.afterSales = [decided!];
  act(() => push('AfterSaleOrderListPage', {}));
  await press('拒绝售后');
  planNext(town, { path: decision, delay: 800 });
  await press('确定');
  // Waits until the request has gone out. Changing the books earlier could take away the
  // application that is being decided.
  await sent(town, decision);
  town.afterSales = [other!];
  fireEvent(screen.getByText(`服务单号:${decided!.applyNumber}`), 'refresh');
  await see(`服务单号:${other!.applyNumber}`);
  await see('已拒绝售后申请');
  // The button to agree is still there, so the other application has not been marked as refused.
  expect(screen.getByText('同意售后')).toBeOnTheScreen();
});

test('no reasons, no picker; and what the clerk has just decided stays decided', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const afterSale = undecidedIn(town)[0]!;
  const { applyNumber, kind: afterSaleType } = afterSale;
  // The reasons are asked for when the page opens, and this first request is lost. The press on
  // refuse then has to ask again, and that one is answered with state 400.
  planNext(town, { path: reasons, drop: true });
  act(() => push('AfterSaleDetailsPage', { applyNumber, afterSaleType }));
  await see('拒绝售后');
  planNext(town, { path: reasons, state: 400, message: '稍后再试' });
  await press('拒绝售后');
  await see('稍后再试');
  expect(screen.queryByText('确定')).toBeNull();

  // Decided in the books behind the page's back, so the page still offers a choice the server will
  // no longer accept.
  refuseAfterSale(town, afterSale, '已拆封');
  await press('同意售后');
  await press('确定');
  await see('该售后申请已处理，请刷新后查看');
  expect(screen.queryByText('商家同意售后申请')).toBeNull();
  expect(afterSale.state).toBe('refused');
});

test('an application tells what it is about, and a refusal at once why', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const afterSale = undecidedIn(town).find(({ kind }) => kind === 2)!;
  const { applyNumber, kind: afterSaleType, order } = afterSale;
  // Set before the page opens, so that it loads these figures. The total shown is goods + 100 for
  // packing; the amount due is goods + 100 + 700 - 50 = goods + 750.
  Object.assign(order.cents, { packing: 100, freight: 700, points: 50 });
  const goods = goodsCentsOf(order.lines);
  act(() => push('AfterSaleDetailsPage', { applyNumber, afterSaleType }));
  await reads({
    商品数量: String(piecesOf(order)),
    商品总价: `￥${yuan(goods + 100)}`,
    运费: '￥7.00',
    活动优惠: '-￥0.50',
    应付金额: `￥${yuan(goods + 750)}`,
    付款时间: timeText(order.paidAt!),
    申请时间: timeText(afterSale.appliedAt),
    申请原因: afterSale.reason,
    退款金额: `￥${yuan(afterSale.cents)}`,
    售后凭证: `共${afterSale.pictures.length}张`,
  });
  // The reason appears right after the refusal, on the page that is already open.
  await press('拒绝售后');
  await press('确定');
  await see('拒绝说明');
  await see('凭证不足，无法核实');
});

async function fillIn() {
  await type('请输入您的联系方式', '13800000004');
  await type('请输入您申请售后说明（选填）', '受潮了');
  await press('添加图片');
  await screen.findByLabelText('图片1');
}

async function submit(town: Town) {
  await fillIn();
  await press('提交申请');
  // The page closes itself after a reply with state 200, so a change of route shows that the
  // application was taken.
  await waitFor(() => expect(routeInFront()).not.toBe('PurchaseApplyRefundPage'));
  return sent(town, 'order/detail/serviceStationPurchaseOrderApplyAfterSale');
}

test('one line of a purchase is applied for, with the others and the gift at 0', async () => {
  const { town } = await openRouteAs(keeper, 'PurchaseAfterSaleOrderList');
  const order = purchasesOf(town, '7006').find(({ sellerId }) => sellerId === '8014')!;
  await see(/^￥.* x8$/);
  // The second button belongs to the second line, whose pieces are then lowered from 8 to 7.
  fireEvent.press(screen.getAllByRole('button', { name: '申请售后' })[1]!);
  fireEvent.press((await screen.findAllByLabelText('减少'))[1]!);
  // The query carries the amount as the text '7', whereas the application below is posted with the
  // number 7.
  expect(await sent(town, ceiling)).toMatchObject({
    orderNum: order.orderNum,
    productOrderAfterSaleProductVoList: expect.arrayContaining([
      { id: order.lines[1]!.id, afterSaleAmount: '7' },
    ]),
  });
  // All lines of the order are posted, the gift included, and those not applied for have the
  // amount 0.
  expect(await submit(town)).toMatchObject({
    afterSaleType: 1,
    productOrderAfterSaleProductVoList: order.lines.map(({ id }, index) => ({
      id,
      afterSaleAmount: index === 1 ? 7 : 0,
    })),
  });
  await gone(/^￥.* x8$/);
});

// In the first case the application is in the books but its reply is lost, so one sending must do.
// In the second it never reached them, so a second press has to send it again.
test.each([
  ['is lost after the supplier has it', { lose: true }, 1],
  ['never arrives', { drop: true }, 2],
])('an application for one of eight pieces that %s counts once', async (_, fate, sendings) => {
  const { town } = await openRouteAs(keeper, 'PurchaseAfterSaleOrderList');
  await see(/^￥.* x8$/);
  fireEvent.press(screen.getAllByRole('button', { name: '申请售后' })[1]!);
  await fillIn();
  // Seven presses bring the count from 8 down to 1.
  for (let count = 8; count > 1; count--) {
    fireEvent.press((await screen.findAllByLabelText('减少'))[1]!);
  }
  const path = 'order/detail/serviceStationPurchaseOrderApplyAfterSale';
  const before = town.afterSales.length;
  // While the request is under way, the order changes for another reason: one piece of its first
  // line is applied for. The page must not take that for its own application, or the case that
  // never arrives would end after one sending.
  await pressMeanwhile('提交申请', town, { path, ...fate }, () => {
    // A colleague asks for other goods of the order.
    const { orderNum } = asked(town, path)[0]!.params as { orderNum: string };
    const order = purchasesOf(town, '7006').find((each) => each.orderNum === orderNum)!;
    const pieces = [{ line: order.lines[0]!, count: 1 }];
    applyForAfterSale(town, order, { ...town.afterSales[0]!, pieces, cents: 1 });
  });
  if (sendings > 1) {
    await see('网络连接错误，请稍后重试');
    await press('提交申请');
  }
  await see(/^￥.* x7$/);
  // One application is the colleague's and one the clerk's; a third would mean that the clerk's
  // was counted twice.
  expect(town.afterSales).toHaveLength(before + 2);
  expect(asked(town, path)).toHaveLength(sendings);
});

test('with no pieces left only a refund can be asked for, even after a failed start', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const order = purchasesOf(town, '7006').find(({ sellerId }) => sellerId === '8009')!;
  const { orderNum, lines } = order;
  // The shape of a purchase's details, which goes with `source: 1` and is used unconverted. With
  // `maxAfterSaleAmount` at 0 on all lines, the page allows a refund only.
  const data = {
    shopName: '供应商',
    subOrderNumber: orderNum,
    serviceStationOrderProductDtoList: lines.map(({ id, title }) => ({
      productTitle: title,
      productStockPictureUrl: '',
      serviceStationPurchaseOrderProductAttributeDtoList: [
        { id, productAttribute: '整箱', maxAfterSaleAmount: 0 },
      ],
    })),
  };
  // The first request for reasons is lost, so the form has to get them later by itself.
  planNext(town, { path: 'order/detail/serviceStationPurchaseOrderAfterSaleInitGet', drop: true });
  act(() => push('PurchaseApplyRefundPage', { orderNum, data, source: 1 }));
  await press('我要退款(无需退货)');
  // Nothing to confirm has opened, because the form gets no `onKind` when only a refund is left.
  expect(screen.queryByText('确定')).toBeNull();
  // The books count in cents and the application in yuan, hence the division by 100.
  expect(await submit(town)).toMatchObject({
    afterSaleType: 2,
    refundAmount: dueCentsOf(order) / 100,
  });
});

test('a purchase whose pieces have all gone back names the rest of its money', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  // Keeps the orders that may still be applied for although no line has a piece left.
  town.productOrders = purchasesOf(town, '7006').filter(
    (order) => mayApply(town, order) && order.lines.every((line) => !piecesLeft(order, line)),
  );
  act(() => push('PurchaseAfterSaleOrderList'));
  await press('申请售后');
  await screen.findByPlaceholderText(/^最多￥\d/);
});

test('a card leads to its own application, on either side of the deal', async () => {
  const { town } = await openRouteAs(keeper, 'AfterSaleOrderListPage', {});
  // Takes the second application, so a card that opened some other one would be noticed.
  const { applyNumber, kind: afterSaleType } = afterSalesOfSeller(town, '7006')[1]!;
  const card = `服务单号:${applyNumber}`;
  await see(card);
  await leadsTo([[card, 'AfterSaleDetailsPage', { applyNumber, afterSaleType }]]);

  town.afterSales = town.afterSales.filter(({ order }) => order.buyingStationId).slice(0, 2);
  const [oldest] = town.afterSales as [AfterSale];
  act(() => push('PurchaseAfterSaleOrderList'));
  await press('申请记录');
  // Waits for both records, so that the press lands on a finished list.
  await waitFor(() => expect(screen.getAllByText('查看详情')).toHaveLength(2));
  const progress = { applyNumber: oldest.applyNumber, afterSaleType: oldest.kind };
  await leadsTo([['查看详情', 'PurchaseAfterSaleOrderDetails', progress]]);
});
