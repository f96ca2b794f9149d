import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { Path } from '@/api';
import { orderStates } from '@/api/shopping/orders';
import { navigationRef, push } from '@/core/navigation';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { driverOffers } from '@/sandbox/books/delivery/bargaining';
import { cancelErrand, findErrand, grabErrand } from '@/sandbox/books/delivery/errands';
import { cancelFreight } from '@/sandbox/books/delivery/freightOrders';
import { afterSalesOfSeller, refuseAfterSale } from '@/sandbox/books/orders/afterSales';
import { shipOrder } from '@/sandbox/books/orders/moves';
import {
  ordersOfCustomer,
  purchasesOf,
  salesOf,
  type ProductOrder,
} from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import { notify } from '@/sandbox/books/social/notices';
import { addComment, publishLifePost, publishPost } from '@/sandbox/books/social/posts';
import { act as offApp, planNext } from '@/sandbox/server/door';
import { createTown, type Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { asked, press, see, type } from '@/tests/person';

jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

const goBack = () => act(async () => navigationRef.goBack());
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

type Case = {
  account: string;
  open: (town: Town) => void;
  before?: () => Promise<unknown>;
  path: Path;
  /** What there is before; of several orders a test would see the others' buttons. */
  arrange?: (town: Town) => unknown;
  /** What others do meanwhile, and how it shows. */
  others: (town: Town) => () => Promise<unknown>;
};

const [keeper, customer] = ['13800000004', '13800000001'];
const only = (town: Town, orders: ProductOrder[]) => {
  const isSent = ({ status, handOver }: ProductOrder) =>
    status === orderStates.paid && handOver?.mode !== 1;
  town.productOrders = orders.filter(isSent).slice(0, 1);
};
const ships = (town: Town, button: string) => {
  shipOrder(town, town.productOrders[0]!);
  return () => see(button);
};
const toSend = (town: Town) => {
  town.parcels = town.parcels.filter(({ status }) => status === 12).slice(0, 1);
};
const cancels = (town: Town, shown: string | RegExp) => {
  offApp(town, { do: 'cancelParcel', orderNum: town.parcels[0]!.orderNum });
  return () => see(shown);
};
const read = (town: Town) => town.notices.forEach((notice) => notice.readBy.push(ids.newcomer));
const likes = (town: Town) =>
  notify(town, asUser(ids.newcomer), {
    kind: 'interaction',
    interactionType: 2,
    fromUserId: ids.rider,
  });

const bargained = createTown().freightOrders.find(
  ({ status, ownerId }) => status === 4 && ownerId === ids.customer,
)!.orderNum;

const cases: Record<string, Case> = {
  "the dashboard's counts": {
    account: keeper,
    open: () => push('ServiceStationEnter'),
    path: 'order/status/getStationAppInformation',
    others: (town) => {
      seedOrder(town, { buyer: ids.customer, sellerId: '7006', daysAgo: 0, status: 1 });
      const paid = salesOf(town, '7006').filter(({ status }) => status === orderStates.paid);
      return () => within(screen.getByTestId('consignment')).findByText(String(paid.length));
    },
  },
  "the dashboard's dot": {
    account: '13800000009',
    open: () => push('ServiceStationEnter'),
    path: 'commonMessage/serviceStationMessagePrompt',
    others: (town) => {
      offApp(town, { do: 'announce' });
      return () => screen.findByTestId('unread');
    },
  },
  'a sale whose runner gave it up': {
    account: keeper,
    open: () => push('SaleOrderListPage', {}),
    path: 'order/detail/serviceStationSalesOrders',
    arrange: (town) =>
      only(
        town,
        salesOf(town, '7006').filter(({ runner }) => runner),
      ),
    others: (town) => {
      const errand = findErrand(town, town.productOrders[0]!.runner!.errandNum);
      grabErrand(town, errand, ids.rider);
      cancelErrand(town, errand, ids.rider, '车坏了');
      return () => press('自己配送').then(() => see('确认自己配送订单吗'));
    },
  },
  'an after-sale that a colleague has decided': {
    account: keeper,
    open: () => push('AfterSaleOrderListPage'),
    path: 'order/detail/seriveStationOrderAfterSale',
    arrange: (town) => {
      const waiting = afterSalesOfSeller(town, '7006').filter(({ state }) => state === 'waiting');
      town.afterSales = waiting.slice(0, 1);
    },
    others: (town) => {
      refuseAfterSale(town, town.afterSales[0]!, '不符合退换条件');
      return () => see('已拒绝');
    },
  },
  'a purchase on its way': {
    account: keeper,
    open: () => push('PurchaseOrderListPage', {}),
    path: 'order/detail/seriveStationPurchaseOrder',
    arrange: (town) => only(town, purchasesOf(town, '7006')),
    others: (town) => ships(town, '确认收货'),
  },
  'a withdrawn parcel at the desk': {
    account: keeper,
    open: () => push('ExpressPage'),
    before: () => press('快递代收').then(() => press('快递代发')),
    path: 'order/detail/stationCollectionAndSubstituteExpressList',
    arrange: toSend,
    others: (town) => cancels(town, '暂无订单...'),
  },
  'a withdrawn parcel in the history': {
    account: keeper,
    open: () => push('HistoryOrders', { index: 1 }),
    path: 'order/detail/stationCollectionAndSubstituteExpressList',
    arrange: toSend,
    others: (town) => cancels(town, /已取消/),
  },
  'the purchase list that a clerk has ordered': {
    account: keeper,
    open: () => push('ShoppingCartPage'),
    path: 'shoppingCard/getShoppingCart',
    others: (town) => {
      town.cartEntries = [];
      return () => see('还没有添加商品哦');
    },
  },
  "a customer's order on its way": {
    account: customer,
    open: () => push('OrderListPage'),
    path: 'order/detail/userProductOrderSearch',
    arrange: (town) => only(town, ordersOfCustomer(town, ids.customer)),
    others: (town) => ships(town, '确认签收'),
  },
  "an order's details": {
    account: customer,
    open: (town) => push('OrderDetailsPage', { orderNum: town.productOrders[0]!.orderNum }),
    path: 'order/detail/userProductOrderDetail',
    arrange: (town) => only(town, ordersOfCustomer(town, ids.customer)),
    others: (town) => ships(town, '确认签收'),
  },
  "a sale's details": {
    account: keeper,
    open: (town) => {
      const { orderNum } = town.productOrders[0]!;
      push('SaleOrderDetailsPage', { orderNum, orderStatus: 1, title: '待发货' });
    },
    path: 'order/detail/serviceStationOrderDetail',
    arrange: (town) =>
      only(
        town,
        salesOf(town, '7006').filter(({ runner }) => !runner),
      ),
    others: (town) => ships(town, '订单跟踪'),
  },
  "a purchase's details": {
    account: keeper,
    open: (town) => {
      const { orderNum } = town.productOrders[0]!;
      push('PurchaseOrderDetailsPage', { orderNum, orderStatus: 1 });
    },
    path: 'order/detail/seriveStationPurchaseOrderDetail',
    arrange: (town) => only(town, purchasesOf(town, '7006')),
    others: (town) => ships(town, '确认收货'),
  },
  'a trip that its owner has cancelled': {
    account: '13800000005',
    open: () => push('FastSendOrderMap_d', { orderNum: bargained }),
    path: 'order/detail/deliveryOrderDetailSimpleInfo',
    others: (town) => {
      const order = town.freightOrders.find(({ orderNum }) => orderNum === bargained)!;
      cancelFreight(town, order, ids.customer, '不需要了');
      return () => see('订单已取消');
    },
  },
  "a driver's new offer": {
    account: customer,
    open: () => push('BargainListPage', { orderNum: bargained }),
    path: 'order/bargain/ownerBargainingInit',
    others: (town) => {
      const order = town.freightOrders.find(({ orderNum }) => orderNum === bargained)!;
      driverOffers(town, order, order.offers.at(-1)!.driverId, { cents: 12345, note: '' });
      return () => see('￥123.45');
    },
  },
  'the dot of 我的消息': {
    account: 'wu.siyuan@example.cn',
    open: () => push('Main', { tab: 'My' }),
    path: 'userPersonalCenter/getPersonalCenter',
    arrange: read,
    others: (town) => {
      likes(town);
      return () => screen.findByLabelText('有未读消息');
    },
  },
  'the badges of the message centre': {
    account: 'wu.siyuan@example.cn',
    open: () => push('MyMsgHomePage', { source: 'my' }),
    path: 'commonMessage/userUnreadMessageDetail',
    arrange: read,
    others: (town) => {
      likes(town);
      return () => screen.findByLabelText('1条未读');
    },
  },
};

describe('what others have done shows on return, asked for once and in silence', () => {
  test.each(Object.entries(cases))('%s', async (_, each) => {
    const { town } = await openRouteAs(each.account, neutral);
    each.arrange?.(town);
    await act(async () => each.open(town));
    await each.before?.();
    await settle();
    const readings = () => asked(town, each.path).length;
    const before = readings();
    const leaveAndReturn = async () => {
      act(() => push(neutral));
      await settle();
      await goBack();
      await settle();
    };
    planNext(town, { path: each.path, drop: true });
    await leaveAndReturn();
    expect(readings()).toBe(before + 1);
    expect(screen.queryByText('网络连接错误，请稍后重试')).toBeNull();

    const shows = each.others(town);
    await leaveAndReturn();
    expect(readings()).toBe(before + 2);
    await shows();
  });
});

describe('a feed stays where it is read', () => {
  /** The first two posts that can be seen. */
  const shown = (town: Town) =>
    screen
      .getAllByTestId(/post$/)
      .slice(0, 2)
      .map((card) =>
        [...town.posts, ...town.lifePosts].find(({ text }) => within(card).queryByText(text)),
      );

  /** Somebody whom the customer follows writes what everybody reads. */
  function stir(town: Town) {
    const draft = { text: '今晚的烟花太好看了，大家都来', pictures: [] };
    const life = { ...draft, stationId: '7006', type: '生活分享' };
    const posts = [
      publishPost(town, ids.cloudStore, draft),
      publishLifePost(town, ids.cloudStore, life),
    ];
    for (const post of posts) {
      post.likes = 99_999;
      for (let said = 0; said < 40; said++) addComment(town, post, ids.driver, '好看');
    }
  }

  const cloud = () => push('Main', { tab: 'CloudPage' });
  const circle = () => push('ACertainCircleOfLife', { serviceStationId: '7006' });

  test.each<[string, string, () => void, string | undefined, Path]>([
    [
      '首页 热门',
      ids.customer,
      () => push('Main'),
      undefined,
      'cloudStoreCommon/getCloudStoreRecommendNews',
    ],
    [
      '首页 热议',
      ids.customer,
      () => push('Main'),
      '热议',
      'cloudStoreCommon/getCloudStoreHotNews',
    ],
    ['云秀 发现', ids.customer, cloud, undefined, 'cloudStoreCommon/recommendNews'],
    ['云秀 关注', ids.customer, cloud, '关注', 'cloudStore/followUserNews'],
    ['云秀 关注, for who follows nobody', ids.newcomer, cloud, '关注', 'cloudStore/followUserNews'],
    ['生活圈 最热', ids.customer, circle, undefined, 'station/browseLifeCircleNews'],
  ])('%s', async (_, reader, open, tab, path) => {
    const account = reader === ids.newcomer ? 'wu.siyuan@example.cn' : '13800000001';
    const { town } = await openRouteAs(account, neutral);
    planNext(town, { path, drop: true });
    await act(async () => open());
    if (tab) await press(tab);
    // The toast of it may be gone before a busy machine looks.
    await waitFor(() => expect(town.planned).toEqual([]));
    await settle();
    act(() => push(neutral));
    await goBack();
    await screen.findAllByTestId(/post$/);

    const before = shown(town);
    const read = before.at(-1);
    const comments = read!.comments.length;
    fireEvent.press(screen.getAllByText(read!.text)[0]!);
    await see(`${comments}条评论`);
    await press('壮士请留言');
    await type('壮士请留言', '真不错');
    await press('发布');
    await see(`${comments + 1}条评论`);
    stir(town);
    await goBack();
    await within(screen.getAllByTestId(/post$/)[before.length - 1]!).findByText(
      new RegExp(`^(查看)?${comments + 1}(条评论)?$`),
    );
    await settle();
    expect(shown(town)).toEqual(before);
  });

  test.each([
    ['首页', () => push('Main')],
    ['云秀', cloud],
  ])('%s, but its cards know what was done on other screens', async (_, open) => {
    const { town } = await openRouteAs('13800000001', neutral);
    await act(async () => open());
    const card = async () => within((await screen.findAllByTestId(/post$/))[0]!);
    (await card()).getByText('+ 关注');

    act(() => push('InformationDetailsPage', { newsId: shown(town)[0]!.id }));
    await see('3条评论');
    await press('收藏');
    await screen.findByLabelText('取消收藏');
    await goBack();
    await (await card()).findByLabelText('取消收藏');
    (await card()).getByText('+ 关注');

    // What a lost reply has done is known only after the return.
    act(() => push('InformationDetailsPage', { newsId: shown(town)[0]!.id }));
    await see('3条评论');
    await press('+ 关注');
    await see('已关注');
    planNext(town, { path: 'cloudStoreCommon/likeNews', lose: true });
    planNext(town, { path: 'cloudStore/newsDetail', delay: 50 });
    await press('点赞');
    await goBack();
    await (await card()).findByLabelText('取消点赞');
    (await card()).getByText('已关注');
  });
});
