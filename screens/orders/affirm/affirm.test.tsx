/*
 * Drives the order form as a person would, against a sandbox town whose books show what was really
 * ordered, paid or deleted. `confirm` signs a customer in, fills the cart and opens the form;
 * tests for stations open it themselves. `planNext` spoils or delays a coming request, so it has
 * to be called before the step that sends it. Many tests then compare the screen with the books,
 * above all to show that a lost, late or refused reply neither doubles an order nor loses one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push, type RootParamList } from '@/core/navigation';
import { saveAddressRecord, stationChoice } from '@/core/storage/addressRecords';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { addToCart, cartOf } from '@/sandbox/books/goods/cart';
import { goodsOf, type Product } from '@/sandbox/books/goods/goods';
import { shippingOf } from '@/sandbox/books/goods/shipping';
import { balanceOf, pointsOf, sumOf, yuan } from '@/sandbox/books/money';
import { cancelOrder } from '@/sandbox/books/orders/moves';
import { dueCentsOf } from '@/sandbox/books/orders/order';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  beside,
  gone,
  opened,
  press,
  pressMeanwhile,
  reads,
  see,
  sent,
  turnTo,
  type,
} from '@/tests/person';

const init = 'shoppingCard/storeProductOrderConfirmInit';
const create = 'order/create/storeProductOrderCreate';
const unpaid = 'order/detail/userProductOrderSearch';
const buyer = ids.customer;

/**
 * Finds goods whose freight costs something and whose first stock is ample for the two pieces that
 * `addRow` takes.
 */
const costsFreight = ({ onShelf, stocks, freightCents, parentCategory, limit }: Product) =>
  onShelf &&
  !limit &&
  stocks[0]!.number > 20 &&
  freightCents > 0 &&
  !['seafood', 'appliance'].includes(parentCategory);

/**
 * Puts two pieces of the product's first stock into the cart and returns the first row id, the
 * form's input.
 */
function addRow(town: Town, product: Product, buyNow = true) {
  const wanted = [{ product, stock: product.stocks[0]!, count: 2 }];
  return addToCart(town, buyer, wanted, { buyNow })[0]!;
}

/** With one row of each seller. */
async function confirm(
  sellerIds: string[],
  source: 'buy' | 'shoppingCart' = 'buy',
  fits = costsFreight,
  prepare?: (town: Town) => void,
) {
  // `prepare` runs before the form is pushed, so that faults planned in it can hit the requests
  // the form sends on opening.
  const { town } = await openRouteAs('13800000001', neutral);
  prepare?.(town);
  const products = sellerIds.map((id) => goodsOf(town, id).find(fits)!);
  const shoppingCartIdList = products.map((product) => addRow(town, product, source === 'buy'));
  act(() => push('OrderAffirmPage', { source, source2: 'shoppingMall', shoppingCartIdList }));
  await see('提交订单');
  // Counted once the form is up, so `made` returns what was ordered after this point and leaves
  // out the town's older orders.
  const ordersBefore = town.productOrders.length;
  return {
    town,
    products,
    // Both are functions because the books change during a test; each call reads them afresh.
    made: () => town.productOrders.slice(ordersBefore),
    rowsLeft: () => town.cartEntries.filter(({ id }) => shoppingCartIdList.includes(id)).length,
  };
}

const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));
/**
 * Waits in real time, inside `act` so that state updates from replies landing meanwhile are
 * applied.
 */
const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

async function pickUpAtStation() {
  await press('选择配送方式及时间');
  await press('门店自提');
  await press('确定');
  await see(/:00 门店自提$/);
}

/**
 * Waits for the picker to go before looking for the name, which could otherwise be found on the
 * wheel instead of in the form's row.
 */
async function pickCompany(name: string) {
  await press(/^配送方式/);
  await turnTo(name);
  await press('确定');
  await gone('快递公司');
  await see(name);
}

test('an order whose number is not told counts as placed, and its form goes', async () => {
  const { town, made } = await confirm(['5004']);
  // The order is made all the same, as the count of one at the end shows; the reply just doesn't
  // tell its number.
  planNext(town, { path: create, bare: true });
  await press('提交订单');
  await see('下单成功，请到订单中支付');
  await inFront(neutral);
  expect(made()).toHaveLength(1);
});

// The second value says which look at the unpaid orders is dropped: none, the one on opening, or
// the one that follows the lost create.
test.each([
  ['at once', undefined],
  ['also when the look at the older orders failed', 'before'],
  ['at the next press, with other points and another company', 'after'],
])('an order whose reply was lost is found %s, and goes on to be paid', async (_, lostLook) => {
  const { town, made, products } = await confirm(['5004'], 'shoppingCart', costsFreight, (town) => {
    if (lostLook === 'before') planNext(town, { path: unpaid, drop: true });
  });
  // The create must not start before a look at the older orders has succeeded. In the `before`
  // case that takes another request after the dropped one.
  await waitFor(() => expect(asked(town, unpaid).at(-1)?.state).toBe(200));
  planNext(town, { path: create, lose: true });
  if (lostLook === 'after') planNext(town, { path: unpaid, drop: true });
  await press('提交订单');
  if (lostLook === 'after') {
    await see(/^网络连接错误/);
    // Points and company are changed between the two presses, so the order has to be recognised
    // although the form no longer matches it.
    await press('积分抵扣');
    await pickCompany(shippingOf(town, products[0]!).companies[0]!.name);
    await press('提交订单');
    await see('之前已提交成功，本次修改未生效');
  }
  await inFront('CheckstandPage');
  await see(`订单编号：${made()[0]!.orderNum}`);
  // One create request and one order in each case: the second press of the `after` case must find
  // the order, not send it again.
  expect([asked(town, create).length, made().length]).toEqual([1, 1]);
});

test('a station’s purchase whose reply was lost is told from a colleague’s', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const shoppingCartIdList = [cartOf(town, '7006')[0]!.id];
  act(() =>
    push('OrderAffirmPage', {
      source: 'shoppingCart',
      source2: 'serviceStation',
      shoppingCartIdList,
    }),
  );
  await see('提交订单');
  const path = 'order/create/cashierProductOrderCreateInfo';
  // The colleague's order enters the books while the create is under way. It ends up last there,
  // so the purchase made here is the one before it, hence `at(-2)`.
  await pressMeanwhile('提交订单', town, { path, lose: true }, () =>
    seedOrder(town, { buyer: findStation(town, '7006'), sellerId: '8005', daysAgo: 0, status: 0 }),
  );
  await see(`订单编号：${town.productOrders.at(-2)!.orderNum}`);
});

// Two orders were made but no reply names them, so the form closes with a notice and returns to
// its opener instead of going on to the checkstand.
test('two orders whose reply was lost are left to the list of orders', async () => {
  const { town, made } = await confirm(['5004', '5009']);
  planNext(town, { path: create, lose: true });
  await press('提交订单');
  await see('下单成功，请到订单中支付');
  await inFront(neutral);
  expect(made()).toHaveLength(2);
});

test('an order that never arrived is not taken for an earlier one just like it', async () => {
  const { town, products } = await confirm(['5004']);
  await press('提交订单');
  await inFront('CheckstandPage');
  // A second row of the same product and count makes an order just like the first, which still
  // waits for payment.
  const shoppingCartIdList = [addRow(town, products[0]!)];
  act(() =>
    push('OrderAffirmPage', { source: 'buy', source2: 'shoppingMall', shoppingCartIdList }),
  );
  await see('提交订单');
  // `drop` means the create never arrives, whereas `lose` lets it take effect and loses the reply.
  // The earlier order must not be mistaken for this one, so the form stays open.
  planNext(town, { path: create, drop: true });
  await press('提交订单');
  await see(/^网络连接错误/);
  expect(routeInFront()).toBe('OrderAffirmPage');
  await press('提交订单');
  await inFront('CheckstandPage');
  await see(`订单编号：${town.productOrders.at(-1)!.orderNum}`);
});

test('an order that never arrived is not taken for one of its price that came after its form was left', async () => {
  const { town, products } = await confirm(['5004'], 'shoppingCart');
  planNext(town, { path: create, drop: true });
  await press('提交订单');
  await see(/^网络连接错误/);
  // The parameters are read while the form is in front, since the loop below opens the same form
  // again after it was left.
  const form = await opened('OrderAffirmPage');
  await act(async () => navigationRef.goBack());
  const shoppingCartIdList = [addRow(town, products[0]!)];
  // The first round places an order of the same price from a new row; the second reopens the old
  // form, which must still send its own create.
  for (const params of [{ ...form, shoppingCartIdList }, form]) {
    act(() => push('OrderAffirmPage', params as RootParamList['OrderAffirmPage']));
    await see('提交订单');
    await press('提交订单');
    await inFront('CheckstandPage');
  }
  // The dropped create and one for each round of the loop.
  expect(asked(town, create)).toHaveLength(3);
});

test('two stores give two orders that are paid as one, and the way back ends on the opener', async () => {
  const { town, made, rowsLeft } = await confirm(['5004', '7006'], 'shoppingCart');
  const [money, points] = [balanceOf(town, buyer), pointsOf(town, buyer)];
  await press('提交订单');
  await see('请选择送货时间或门店自提时间');
  await type('客户留言', 'a&b=c #1');
  await pickUpAtStation();
  // The hand-over choice asks for a new quote. The short pause then gives the form time to show
  // the amounts of that reply before they are read.
  await waitFor(() => expect(asked(town, init)).toHaveLength(2));
  await pause(50);
  // The store without a choice sends an empty pick-up time. The remark has characters with a
  // meaning in URLs and form bodies, and must arrive unchanged.
  expect(await sent(town, init)).toMatchObject({
    storeProductOrderConfirmVoList: [{ pickupTime: '' }, { orderRemark: 'a&b=c #1' }],
  });
  // Takes the second last price on screen as the amount due; the payment button and the wallet
  // below confirm it.
  const due = String(screen.getAllByText(/^￥[\d.]+$/).at(-2)?.props.children);
  const told = [await beside('包装费'), await beside('运费')];

  planNext(town, { path: create, delay: 500 });
  // The create is held for 500 ms, so the second press falls while the first is still running and
  // must not send another.
  await press('提交订单');
  await press('提交订单');
  await inFront('CheckstandPage');
  expect(asked(town, create)).toHaveLength(1);
  await press('余额');
  await press(`确认支付 ${due.slice(1)}元`);
  await inFront('PaySuccessPage');
  expect(made()).toMatchObject([
    { status: 1, sellerId: '5004', expressName: '中通快递' },
    { status: 1, message: 'a&b=c #1', handOver: { mode: 1 }, cents: { freight: 0 } },
  ]);
  // What left the wallet equals the amount shown on the form, and the points gone equal those used
  // by both orders together.
  expect(`￥${yuan(money - balanceOf(town, buyer))}`).toBe(due);
  expect(points - pointsOf(town, buyer)).toBe(sumOf(made(), (order) => order.pointsUsed));
  expect(rowsLeft()).toBe(0);
  const [packing, freight] = (['packing', 'freight'] as const).map((part) =>
    yuan(sumOf(made(), ({ cents }) => cents[part])),
  );
  expect(told).toEqual([`￥${packing}`, `￥${freight}`]);

  await press('返回');
  await inFront(neutral);
});

test.each(['shoppingMall', 'serviceStation'] as const)(
  'nothing is ordered (%s) before the server has named what is due',
  async (source2) => {
    const { town } = await openRouteAs(
      source2 === 'shoppingMall' ? '13800000001' : '13800000004',
      neutral,
    );
    const shoppingCartIdList =
      source2 === 'shoppingMall'
        ? [addRow(town, goodsOf(town, '5004').find(costsFreight)!)]
        : cartOf(town, '7006').map(({ id }) => id);
    // A reply that succeeds but names no amount leaves the amount due undefined for either kind of
    // buyer, and the form must then offer no submit button.
    const unpriced = JSON.stringify({ state: 200, data: { usePointsDiscount: 0 } });
    // Replaces a single fetch, so the retry below gets the sandbox's own answer.
    jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response(unpriced));
    act(() => push('OrderAffirmPage', { source: 'shoppingCart', source2, shoppingCartIdList }));
    await see('加载失败，请检查网络');
    expect(screen.queryByText('提交订单')).toBeNull();
    await press('重试');
    await see('提交订单');
  },
);

test('points stay off, and a message stays as typed, when an answer comes', async () => {
  const { town, made } = await confirm(['7006']);
  await press('积分抵扣');
  // Held for 200 ms so that the message is typed while the quote is on its way; the pause of 300
  // ms then outlasts it.
  planNext(town, { path: init, delay: 200 });
  await pickUpAtStation();
  await type('客户留言', '少放冰袋');
  await pause(300);
  const due = screen.getAllByText(/^￥[\d.]+$/).at(-2)?.props.children;
  await press('提交订单');
  await inFront('CheckstandPage');
  expect(made()).toMatchObject([{ pointsUsed: 0, message: '少放冰袋' }]);
  expect(due).toBe(`￥${yuan(dueCentsOf(made()[0]!))}`);
});

test('a late answer doesn’t bring back the former address', async () => {
  const { town, made } = await confirm(['7006']);
  const other = town.addressBook.get(buyer)![2]!;
  // The quote for the old address is held for 900 ms. The other address is chosen meanwhile, and
  // the pause of 1000 ms lets the old answer land before the order is sent.
  planNext(town, { path: init, delay: 900 });
  await pickUpAtStation();
  await press('收货不便，可选择暂存服务');
  await press(new RegExp(other.detailAddress));
  await inFront('OrderAffirmPage');
  await pause(1000);
  await press('提交订单');
  await inFront('CheckstandPage');
  expect(made()[0]?.address.detailAddress).toBe(other.detailAddress);
});

test('the address on screen follows an edit in the book', async () => {
  await confirm(['5004']);
  await press('收货不便，可选择暂存服务');
  expect(await opened('AddressAdministrationPage')).toMatchObject({ source: 2, source2: 'P_D' });
  fireEvent.press((await screen.findAllByText('编辑'))[0]!);
  await type('请输入联系方式', '13900001111');
  await press('保存');
  await inFront('AddressAdministrationPage');
  await press('返回');
  await inFront('OrderAffirmPage');
  await see(/13900001111/);
});

test('the station that receives is remembered for the create, which doesn’t name it', async () => {
  const { town } = await openRouteAs('13800000001', neutral);
  const shoppingCartIdList = [addRow(town, goodsOf(town, '5004').find(costsFreight)!)];
  // Names the station by id and leaves the text fields blank, so the address on screen can't come
  // from these parameters.
  const address = {
    address: '',
    contactUser: '',
    contactPhone: '',
    userAddressId: '301',
    serviceStationId: '7008',
  };
  act(() =>
    push('OrderAffirmPage', {
      source: 'buy',
      source2: 'shoppingMall',
      shoppingCartIdList,
      address,
    }),
  );
  const { detailAddress } = findStation(town, '7008').address;
  await see(new RegExp(detailAddress));
  await see('已选择代收货服务，凭取件码取货');
  await press('提交订单');
  await inFront('CheckstandPage');
  expect(town.productOrders.at(-1)).toMatchObject({
    receivingStationId: '7008',
    address: { detailAddress, contactPhone: '13800000001' },
  });
});

test('an order goes to the station on screen, also when choosing it never reached the server', async () => {
  const { town, made } = await confirm(['5004']);
  await press('收货不便，可选择暂存服务');
  fireEvent.press((await screen.findAllByText('选择服务站'))[0]!);
  const { detailAddress } = findStation(town, '7006').address;
  // Refuses two quotes in a row: the one sent on choosing the station and the one sent on the
  // first press of submit. That press makes no order; the next one goes through with the station
  // still chosen.
  for (const message of ['第一次', '第二次']) planNext(town, { path: init, state: 400, message });
  await press(new RegExp(detailAddress));
  await see('第一次');
  await gone('默认');
  await press('提交订单');
  await see('第二次');
  expect(made()).toEqual([]);

  await press('提交订单');
  await inFront('CheckstandPage');
  expect(made()).toMatchObject([{ receivingStationId: '7006' }]);
});

test('a station that the parcel hub has stored doesn’t make a home delivery read as a pick-up', async () => {
  const { town } = await openRouteAs('13800000001', neutral);
  // Stored before the form opens, as another screen would leave it. The form must not read it as
  // this order's station.
  await saveAddressRecord('selectStationData', stationChoice([]));
  const shoppingCartIdList = [addRow(town, goodsOf(town, '5004').find(costsFreight)!)];
  act(() =>
    push('OrderAffirmPage', { source: 'buy', source2: 'shoppingMall', shoppingCartIdList }),
  );
  await see('提交订单');
  expect(screen.queryByText(/已选择代收货服务/)).toBeNull();
});

test('goods sold out meanwhile make no order of any store', async () => {
  const { town, made, products, rowsLeft } = await confirm(['5004', '5009']);
  const points = pointsOf(town, buyer);
  // The stock runs out after the form has its quote. Only the second store's goods are gone, yet
  // the first store's order, the cart rows and the points must stay untouched too.
  products[1]!.stocks[0]!.number = 0;
  await press('提交订单');
  await see(`“${products[1]!.title}”此规格已抢光`);
  expect([made().length, rowsLeft(), pointsOf(town, buyer)]).toEqual([0, 2, points]);
});

test('the express company that is picked carries the order, at its price', async () => {
  const { town, made, products } = await confirm(['5004']);
  const dearest = shippingOf(town, products[0]!).companies[0]!;
  await pickCompany(dearest.name);
  await press('提交订单');
  await inFront('CheckstandPage');
  expect(made()).toMatchObject([{ expressName: dearest.name, cents: { freight: dearest.cents } }]);
});

// Needs a filter of its own, since the default one demands a freight price.
test('freight that is still to be agreed isn’t called free', async () => {
  await confirm(['5001'], 'buy', ({ onShelf, stocks }) => onShelf && stocks[0]!.number > 2);
  await see('请与卖家联系');
  expect(screen.queryByText('包邮')).toBeNull();
});

// Source, plan for the create, expected deletions, expected orders. Leaving a `buy` form removes
// its cart row unless the order was made; rows from the cart stay. The pause of 350 ms outlasts
// the create's 200 ms.
test.each([
  ['buy', undefined, 1, 0],
  ['shoppingCart', undefined, 0, 0],
  ['buy', {}, 0, 1],
  ['buy', { state: 400, message: '库存不足' }, 1, 0],
] as const)(
  'leaving %s during the create %j: %i deletions, %i orders',
  async (source, plan, deletions, orders) => {
    const { town, made } = await confirm(['5004'], source);
    if (plan) {
      planNext(town, { path: create, delay: 200, ...plan });
      await press('提交订单');
    }
    await press('返回');
    await pause(350);
    expect(routeInFront()).toBe(neutral);
    expect([asked(town, 'shoppingCard/delShoppingCartProduct').length, made().length]).toEqual([
      deletions,
      orders,
    ]);
  },
);

test('a clerk confirms the station’s purchase list and pays it from the keeper’s wallet', async () => {
  const { town } = await openRouteAs('13800000008', neutral);
  const shoppingCartIdList = cartOf(town, '7006').map(({ id }) => id);
  // Gives the supplies a freight that isn't 0, for otherwise the form would show no company row
  // and the freight row couldn't be pressed.
  for (const supply of town.supplies) supply.freightCents = 800;
  // The clerk is signed in, but the balance watched is the keeper's, from which the payment must
  // come.
  const [ordersBefore, money] = [town.productOrders.length, balanceOf(town, ids.keeper)];
  act(() =>
    push('OrderAffirmPage', {
      source: 'shoppingCart',
      source2: 'serviceStation',
      shoppingCartIdList,
    }),
  );
  await type('客户留言', '上午送到');
  await pickCompany('顺丰速运');
  fireEvent.press(screen.getAllByText('运费')[0]!);
  await see(/^货品总量/);
  await press('关闭');
  await press('提交订单');
  await inFront('CheckstandPage');
  await press('余额');
  await press(/^确认支付/);
  await inFront('PaySuccessPage');
  const made = town.productOrders.slice(ordersBefore);
  expect(made.flatMap(({ lines }) => lines)).toHaveLength(shoppingCartIdList.length);
  expect(made.at(-1)).toMatchObject({
    buyingStationId: '7006',
    status: 1,
    message: '上午送到',
    expressName: '顺丰速运',
  });
  expect(money - balanceOf(town, ids.keeper)).toBe(sumOf(made, dueCentsOf));
});

test('a coupon comes off one purchase, and is past unless that is cancelled', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const product = goodsOf(town, '8010').find(costsFreight)!;
  const [stock] = product.stocks as [(typeof product.stocks)[0]];
  // Three pieces at 100.00 make 300.00 and just reach the threshold: 20.00 off by the reduction
  // and 15.00 by the coupon leave 265.00, to which freight is added.
  const terms = { ladder: [], reductions: [{ fromCents: 300_00, offCents: 20_00 }] };
  Object.assign(product, { activity: undefined, terms });
  Object.assign(stock, { priceCents: 100_00, number: 50 });
  const confirmThree = async () => {
    const wanted = [{ product, stock, count: 3 }];
    const shoppingCartIdList = addToCart(town, '7006', wanted, { buyNow: true });
    act(() =>
      push('OrderAffirmPage', { source: 'buy', source2: 'serviceStation', shoppingCartIdList }),
    );
    await see('提交订单');
  };
  await confirmThree();
  await see('满减20.00元，优惠券减15.00元');
  await press('提交订单');
  await inFront('CheckstandPage');
  const order = town.productOrders.at(-1)!;
  act(() => push('PurchaseOrderDetailsPage', { orderNum: order.orderNum }));
  await reads({
    商品总价: '￥300.00',
    活动优惠: '—￥20.00',
    优惠卷优惠: '—￥15.00',
    总金额: `￥${yuan(265_00 + order.cents.freight)}`,
  });

  // The same purchase again now shows the reduction alone, because the coupon went into the first
  // order.
  await confirmThree();
  await see('满减20.00元');
  act(() => push('DiscountsPage'));
  await see('可用');
  await gone('规则：满300元减15元');
  await press('历史');
  await see('规则：满300元减15元');
  // Cancelling the first order gives the coupon back, so it moves from the history to the usable
  // ones.
  cancelOrder(town, order, 'buyer');
  await press('可用');
  await see('规则：满300元减15元');
});
