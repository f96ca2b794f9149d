/*
 * Checks that the app finds out the truth when a reply is lost, instead of repeating an action or
 * claiming a wrong result. A table describes actions by how to reach, perform and recognise them,
 * and two shared tests run through it: one loses the reply, the other has the server refuse. The
 * later tests cover the screens that show the changed data. planNext arranges the fate of the
 * coming requests to a path, so it has to be called before the press that sends them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Image } from 'react-native';

import type { Path } from '@/api';
import { navigationRef, push } from '@/core/navigation';
import { cartOf } from '@/sandbox/books/goods/cart';
import { balanceOf, yuan } from '@/sandbox/books/money';
import { ordersOfCustomer } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { codesOf, planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, dragKnob, gone, opened, press, see, type } from '@/tests/person';

// A fixed position, so that screens which ask for one don't depend on a device.
jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

beforeEach(() => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, told: (w: number, h: number) => void) =>
      told(4, 3)) as typeof Image.getSize);
});

const noLine = '网络连接错误，请稍后重试';
const inFront = (name: string) => waitFor(() => expect(routeInFront()).toBe(name));
/**
 * Waits in real time, inside act so that state changes which happen meanwhile are applied.
 */
const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/**
 * Takes the promise of a findAllBy query. Such a query rejects when nothing matches, so the list
 * has a first element by the time it is pressed.
 */
async function pressFirst(found: Promise<Parameters<typeof fireEvent.press>[0][]>) {
  const [first] = await found;
  fireEvent.press(first!);
}

type Case = {
  /**
   * The request that changes something; the tests lose or refuse this one.
   */
  path: Path;
  /** What tells the truth. */
  look: Path;
  /** What makes something new looks before it sends, too. */
  creates?: true;
  /**
   * Has to return what openRoute returns, since the tests plan replies on its town.
   */
  open: () => ReturnType<typeof openRoute>;
  /**
   * Steps that bring the button into view. They run before the plans are made, so their own
   * requests are answered normally.
   */
  before?: () => Promise<unknown>;
  /**
   * Is run twice by the shared tests, so it must be possible to repeat it from where the first try
   * ended.
   */
  act: () => Promise<unknown>;
  /**
   * Waits for the sign that the action took effect.
   */
  done: () => Promise<unknown>;
};

const lake = () => openRoute('InformationDetailsPage', { newsId: '3002' });
const shop = () =>
  openRouteAs('wu.siyuan@example.cn', 'ServiceStationShop', { serviceStationId: '7006' });

const cases: Case[] = [
  {
    path: 'cloudStoreCommon/likeNews',
    look: 'cloudStore/newsDetail',
    open: lake,
    act: () => press('点赞'),
    done: () => screen.findByLabelText('取消点赞'),
  },
  {
    path: 'cloudStoreCommon/followUser',
    look: 'cloudStore/getCloudStoreUserCenterInit',
    open: lake,
    act: () => press('+ 关注'),
    done: () => see('已关注'),
  },
  ...([undefined, 'life'] as const).map((entrance): Case => ({
    path: entrance ? 'station/delLifeCircleNews' : 'cloudStore/deleteNews',
    look: entrance ? 'station/browseMyLifeCircleNews' : 'cloudStore/othersCenter',
    // Covers two kinds of post with the same steps: without an entrance it is one of posts, with
    // 'life' one of lifePosts, and the paths change accordingly.
    open: async () => {
      const opened = await openRoute(neutral);
      const posts = entrance ? opened.town.lifePosts : opened.town.posts;
      // Picks a post by the customer's own id. If the town had none, reading id would throw and
      // fail the case at once.
      const newsId = posts.find(({ userId }) => userId === ids.customer)!.id;
      act(() => push('InformationDetailsPage', { newsId, entrance }));
      return opened;
    },
    before: () => press('更多'),
    act: () => press('删除'),
    done: () => see('删除成功').then(() => inFront(neutral)),
  })),
  {
    path: 'cloudStore/commentNews',
    look: 'cloudStore/newsManage/cloudStoreNewsCommentDetail',
    creates: true,
    open: lake,
    before: async () => {
      await press('壮士请留言');
      await type('壮士请留言', '真好看');
    },
    act: () => press('发布'),
    // The comment alone isn't enough: the send button must be gone too, which shows that the input
    // has closed.
    done: () => see('真好看').then(() => gone('发布')),
  },
  {
    path: 'cloudStoreCommon/followTopic',
    look: 'cloudStoreCommon/detailTopic',
    open: () => openRoute('TopicDetailsPage', { topicId: '401' }),
    before: () => see('+ 关注话题'),
    act: () => press('+ 关注话题'),
    // The number matters here, since a follow that was counted twice or taken back would show
    // another one.
    done: () => see('41人关注'),
  },
  {
    path: 'cloudStore/addShelfProduct',
    look: 'cloudStore/cloudShelf',
    open: () => openRouteAs('13800000003', 'AddGoodsPage'),
    act: () => pressFirst(screen.findAllByText('添加')),
    done: () => see('添加成功'),
  },
  {
    path: 'cloudStore/shieldCloudStore',
    look: 'chatMessage/contactCloudStoreInit',
    open: () =>
      openRouteAs('wu.siyuan@example.cn', 'CloudChatPage', { cloudStoreId: ids.cloudStore }),
    before: () => see('屏蔽用户'),
    act: () => press('屏蔽用户'),
    done: () => see('取消屏蔽'),
  },
  {
    path: 'product/productAttentionOrCancel',
    look: 'userPersonalCenter/getPersonalCollect',
    open: () => openRoute('MyCollectPage'),
    before: () => screen.findAllByLabelText('删除'),
    act: () => pressFirst(screen.findAllByLabelText('删除')),
    // Nothing on the screen is named as a sign of success, so this gives a second request time to
    // appear before the test counts them.
    done: () => pause(300),
  },
  {
    path: 'station/serviceStationFocusOrNot',
    look: 'stationProduct/serviceStationShopInit',
    open: shop,
    before: () => see('收藏'),
    act: () => press('收藏'),
    done: () => see('已收藏'),
  },
  {
    path: 'stationProduct/ignorePush',
    look: 'order/detail/getCooperativeSuppliers',
    open: () => openRouteAs('13800000004', 'MySupplierPage'),
    before: () => pressFirst(screen.findAllByLabelText(/^更多 /)),
    act: () => press('屏蔽挑货状态'),
    done: () => see('已屏蔽'),
  },
  {
    path: 'vehicle/info/enableOrDisableVehicle/:id',
    look: 'vehicle/info/editVehicleInfoInit',
    open: () => openRouteAs('13800000005', 'VehicleManagePage'),
    before: () => press('绿色厢货').then(() => see('禁用车辆')),
    act: () => press('禁用车辆'),
    done: () => see('禁用成功'),
  },
  {
    path: 'userPersonalCenter/bindPhone',
    look: 'userPersonalCenter/getPersonalInfo',
    open: async () => {
      const opened = await openRouteAs('13800000003', 'BindAccount', { source: 'phone' });
      await type('请输入需要绑定的邮箱号码', 'wang@mail.cn');
      await press('获取验证码');
      // The countdown shows that the request for a code has gone through. Only then is there a
      // code to read from the town.
      await see('60s');
      await type('请输入邮箱验证码', codesOf(opened.town, 'wang@mail.cn')[0]!.code);
      return opened;
    },
    act: () => press('确定绑定'),
    done: () => see('绑定成功').then(() => inFront(neutral)),
  },
  {
    path: 'userPersonalCenter/getSign',
    look: 'userPersonalCenter/getPersonalCenter',
    open: () => openRoute('Main', { tab: 'My' }),
    before: () => see('V3 白银会员').then(() => press(/^签到$/)),
    act: () => press('立即领取'),
    done: () => see('已连续签到6天'),
  },
  {
    path: 'pay/prePay',
    look: 'pay/paymentSchedule',
    open: async () => {
      const opened = await openRoute(neutral);
      // Looks for a payment that this customer still has open, whose order number the checkout
      // page needs.
      const { orderNum } = [...opened.town.payables.values()].find(
        ({ payerId, state }) => payerId === ids.customer && state === 'open',
      )!;
      act(() => push('CheckstandPage', { orderNum }));
      return opened;
    },
    before: () => press('余额'),
    act: () => press(/^确认支付/),
    done: () => inFront('PaySuccessPage'),
  },
  {
    path: 'order/status/confirmReceipt',
    look: 'order/detail/deliveryOrderDetailSimpleInfo',
    open: () => openRoute('FastSendOrderList_c', { source: 'f_c' }),
    before: async () => {
      await press('进行中');
      await press('待确认收货');
      await see('订单评价');
    },
    act: () => press('确认收货'),
    done: () => see('已确认，订单完成').then(() => inFront('FastSendOrderList_c')),
  },
  {
    path: 'user/account/userWithdrawal',
    look: 'userPersonalCenter/getMyWalletDetail',
    creates: true,
    open: () => openRouteAs('13800000002', 'WithdrawDeposit'),
    before: async () => {
      // Waits for a balance that begins with a digit from 1 to 9, so ￥0.00 doesn't count as
      // loaded.
      await see(/余额：￥[1-9]/);
      await type('请输入提现金额', '10.10');
      await type('请输入支付宝账号', 'chen@example.cn');
      await type('请输入6位数字交易密码', '123456');
    },
    act: () => press('提交申请'),
    done: () => inFront(neutral),
  },
];

// The first press is carried out by the server, but neither its reply nor the look that follows
// arrives, so the user sees the connection error. The second press must look again, find the
// action done and report success without sending it anew.
test.each(cases)(
  '$path, whose reply and first look are lost, isn’t sent again by a second press',
  async ({ path, look, creates, open, before, act: pressIt, done }) => {
    const { town } = await open();
    await before?.();
    // lose lets the server do the work and withholds the reply, while drop keeps the request from
    // having any effect.
    planNext(town, { path, lose: true });
    // A plan without changes: it is used up by the look before sending, so that the dropped one
    // below hits the look after the lost reply.
    if (creates) planNext(town, { path: look });
    planNext(town, { path: look, drop: true });
    await pressIt();
    await see(noLine);
    await pressIt();
    await done();
    // Matching arrays must have the same length, so this also proves that the request was made
    // exactly once.
    expect(asked(town, path)).toMatchObject([{ state: 200 }]);
  },
);

// A menu that was refused closes.
const staying = cases.filter(({ path }) => path !== 'stationProduct/ignorePush');

// A refusal is a clear answer, unlike a lost reply, so here the second press has to send again.
test.each(staying)(
  '$path, refused once, claims no success and can be tried again',
  async ({ path, open, before, act: pressIt, done }) => {
    const { town } = await open();
    await before?.();
    planNext(town, { path, state: 400, message: '稍后再试' });
    await pressIt();
    await see('稍后再试');
    await pressIt();
    await done();
    // Both requests count, in this order: the refused one and then the accepted one.
    expect(asked(town, path)).toMatchObject([{ state: 400 }, { state: 200 }]);
  },
);

test('a withdrawal that never arrived keeps the form, and one whose reply is lost ends it', async () => {
  // Takes the last entry of cases, so the withdrawal must stay at the end of that table.
  const { path, open, before } = cases.at(-1)!;
  const { town } = await open();
  const balance = balanceOf(town, ids.secondCustomer);
  await before!();
  // Nothing reached the server, so the form has to stay open with its entries for another try.
  planNext(town, { path, drop: true });
  await press('提交申请');
  await see(noLine);
  expect(routeInFront()).toBe('WithdrawDeposit');
  // This time the money is taken without a reply. The look afterwards isn't disturbed, so success
  // can be told at once.
  planNext(town, { path, lose: true });
  await press('提交申请');
  await see('提现申请已提交');
  await inFront(neutral);
  // In cents: 10.10 is 1010. Two presses must have taken it once.
  expect(balanceOf(town, ids.secondCustomer)).toBe(balance - 1010);
});

test('a product taken off the shelf without a reply has left the list', async () => {
  const { town } = await openRouteAs('13800000004', 'GoodsAdministrationPage');
  // Counts in the town itself, so the check below doesn't rely on what the screen claims.
  const onSale = () => town.products.filter(({ onShelf }) => onShelf).length;
  const before = onSale();
  await pressFirst(screen.findAllByText('更多'));
  planNext(town, { path: 'product/serverStationProductShelfOffOrUp', lose: true });
  await press('下架商品');
  await see('下架成功');
  expect(onSale()).toBe(before - 1);
  expect(screen.queryByText(noLine)).toBeNull();
});

describe('after a step without a reply', () => {
  const step = 'shoppingCard/changeShoppingCartProductNum';

  test('the cart shows the server’s count and total, or nothing that could be ordered', async () => {
    const { town } = await openRoute('ShoppingCartPage', { source: 'shoppingMall' });
    const line = cartOf(town, ids.customer).find(({ product }) => product.sellerId === '7006')!;
    // Searches within the row of this line, because other rows have a button with the same label.
    const more = async () =>
      pressFirst(within(await screen.findByTestId(`row ${line.id}`)).findAllByLabelText('增加'));
    await press(`选择 ${line.product.title}`);
    planNext(town, { path: step, lose: true });
    await more();
    // The total for one piece more than line.count, computed in cents: 3 pieces at 1250 make 3750,
    // which yuan turns into text.
    await see(`合计：￥${yuan((line.count + 1) * line.stock.priceCents)}`);

    planNext(town, { path: step, lose: true });
    // Now the cart can't be loaded again either, so its count is unknown. It must offer a retry
    // and no checkout, for otherwise a stale total could be ordered.
    planNext(town, { path: 'shoppingCard/mallShoppingCartInit', drop: true });
    await more();
    await see('重试');
    expect(screen.queryByText('去结算')).toBeNull();
  });

  test('the question closes and its list loads again, but not the one that it covers', async () => {
    const { town } = await openRoute('MyCollectPage');
    // Lets the first list finish loading, so that its single request is made before another screen
    // covers it.
    await screen.findAllByLabelText('删除');
    act(() => push('OrderListPage'));
    await press('待收货');
    await waitFor(() => expect(screen.getAllByText('待签收')).toHaveLength(3));
    planNext(town, { path: 'order/status/userConfirmReceipt', lose: true });
    await press('确认签收');
    await press('确定签收');
    // One row fewer than the three before, although the reply was lost: the list has been loaded
    // again.
    await waitFor(() => expect(screen.getAllByText('待签收')).toHaveLength(2));
    expect(screen.queryByText('确定签收')).toBeNull();
    // Still the one request from the start, so the covered list wasn't loaded a second time.
    expect(asked(town, 'userPersonalCenter/getPersonalCollect')).toHaveLength(1);
  });

  test('an order that was deleted isn’t shown any more', async () => {
    const { town } = await openRoute(neutral);
    const { orderNum } = ordersOfCustomer(town, ids.customer).find(({ status }) => status === 4)!;
    act(() => push('OrderDetailsPage', { orderNum }));
    await press('删除订单');
    planNext(town, { path: 'order/status/userDelOrder', lose: true });
    await press('确定');
    // The order is asked for again after the lost reply, and its absence on the server is what the
    // page then reports.
    await see('订单不存在');
    await gone('删除订单');
  });

  test('a trip offers its next slider', async () => {
    const { town } = await openRouteAs('13800000005', neutral);
    const { orderNum } = town.freightOrders.find(({ status }) => status === 6)!;
    act(() => push('FastSendOrderMap_d', { orderNum }));
    await see('到达发货点');
    planNext(town, { path: 'order/status/reachStartPoint', lose: true });
    dragKnob();
    // The next slider must appear and the former one go, so that the driver can't report the same
    // arrival twice.
    await see('装货完成');
    await gone('到达发货点');
  });
});

describe('a form whose reply was lost leaves nothing stale beneath', () => {
  test('the cart, once its goods were ordered', async () => {
    const { town } = await openRoute('ShoppingCartPage', { source: 'shoppingMall' });
    const { id, product } = cartOf(town, ids.customer).find(
      ({ product: { onShelf }, sellerId }) => onShelf && sellerId !== '7006',
    )!;
    await press(`选择 ${product.title}`);
    await press('去结算');
    await see('提交订单');
    planNext(town, { path: 'order/create/storeProductOrderCreate', lose: true });
    // The look is dropped too, so the form can't know that the order exists and stays open with
    // the error. The cart beneath must find out for itself.
    planNext(town, { path: 'order/detail/userProductOrderSearch', drop: true });
    await press('提交订单');
    await see(noLine);
    act(() => navigationRef.goBack());
    await inFront('ShoppingCartPage');
    // Going back is enough: the ordered line has to vanish without a manual reload.
    await gone(() => screen.queryByTestId(`row ${id}`));
  });

  test('the list of what is to be evaluated', async () => {
    const { town } = await openRoute('OrderListPage', {});
    await press('待评价');
    await press('立即评价');
    // The test doesn't choose the order; it reads from the opened route which one the first button
    // belongs to.
    const { orderNum } = (await opened('EvaluatePage')) as { orderNum: string };
    // Read from the server's own orders, to have a title whose disappearance can be checked at the
    // end.
    const [line] = ordersOfCustomer(town, ids.customer).find((o) => o.orderNum === orderNum)!.lines;
    planNext(town, { path: 'order/status/userEvaluateOrder', lose: true });
    // As with the cart, the review is stored but can't be confirmed, so the list has to drop the
    // order when the user returns to it.
    planNext(town, { path: 'order/detail/userProductOrderDetail', drop: true });
    await press('发布评论');
    await see(noLine);
    act(() => navigationRef.goBack());
    await inFront('OrderListPage');
    await gone(line!.title);
  });
});
