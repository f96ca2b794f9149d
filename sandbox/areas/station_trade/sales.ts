/*
 * Serves the selling side of a station: its customers' orders, the steps the keeper takes on them,
 * remarks, and replies to reviews. Requests start from ownSales or the station's own goods, so
 * other stations' orders and reviews stay out of reach. Steps on an order share the wrapper
 * `moving`, which finds the order, runs the move, logs it and tells the keeper. saleView holds the
 * fields that the list and the detail page have in common.
 */
import { orderStates } from '@/api/shopping/orders';
import type { Sale, SaleReview, sales } from '@/api/station/sales';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { gramsOf } from '@/sandbox/books/goods/cart';
import { findProduct, findStock, goodsOf, type Review } from '@/sandbox/books/goods/goods';
import { answerReview } from '@/sandbox/books/goods/reviews';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { sumOf } from '@/sandbox/books/money';
import {
  cancelOrder,
  confirmPickup,
  expectState,
  remind,
  shipOrder,
} from '@/sandbox/books/orders/moves';
import {
  findOrder,
  mayRemind,
  piecesOf,
  salesOf,
  type OrderLine,
  type ProductOrder,
} from '@/sandbox/books/orders/order';
import { detailsView, goodsView, salePricesView, sumsView } from '@/sandbox/books/orders/views';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { required } from '@/sandbox/server/fields';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { callRunnerFor } from './runners';

/**
 * The base for finding orders here: a number that belongs to another station is looked for in
 * vain.
 */
const ownSales = (town: Town, call: Call) => salesOf(town, callersStation(town, call).id);

/**
 * isCall turns 1 once an errand is linked, adoptionMode only once the runner's phone is known.
 * From then on the contact phone is the runner's; before that it is the one in the buyer's
 * address.
 */
const saleView = (town: Town, order: ProductOrder): Sale => ({
  orderStatus: order.status,
  distributionMode: order.handOver?.mode ?? 0,
  adoptionMode: Number(order.runner?.phone !== undefined),
  isCall: Number(!!order.runner),
  orderRemind: Number(mayRemind(town, order, 'seller')),
  autoCancelEndTime: detailsView(town, order).autoCancelEndTime,
  contactPhoneNum: order.runner?.phone ?? order.address.contactPhone,
});

/**
 * Replies are shown in the reverse of their stored order; toReversed works on a copy and leaves
 * the review as it was. A store's reply goes under a fixed label instead of its nickname.
 */
const reviewView = (review: Review): SaleReview => ({
  id: review.id,
  userSimpleInfoDto: { userAvatarUrl: review.avatar || undefined, userNickName: review.nickName },
  createTimeStr: timeText(review.at),
  starLevel: review.level,
  commentDetail: review.text,
  commentPictureUrlList: review.pictures,
  commentReplyList: review.replies.toReversed().map(({ fromStore, nickName, text }) => ({
    userName: fromStore ? '店家回复' : nickName,
    commentContent: text,
  })),
});

function itemView(town: Town, line: OrderLine) {
  // A line without a review finds none, and productOrderCommentDto is then undefined.
  const review = findProduct(town, line.productId).reviews.find(({ id }) => id === line.reviewId);
  return { ...goodsView(line), productOrderCommentDto: review && reviewView(review) };
}

/**
 * Adds up grams first and divides once: two pieces of 500 g and one of 250 g give 1250 g, shown as
 * 1.25kg.
 */
export const weightOf = (town: Town, { lines }: ProductOrder) =>
  `${sumOf(lines, ({ stockId, count }) => gramsOf(findStock(town, stockId)) * count) / 1000}kg`;

/**
 * Requests name the order in one of two ways; `moving` takes orderNum first and falls back on
 * orderNumber.
 */
type Naming = { orderNum?: string; orderNumber?: string };

/**
 * The move's result is ignored, which is why callRunnerFor fits here although it returns an
 * errand.
 */
const moving =
  (said: string, logged: string, move: (town: Town, order: ProductOrder) => unknown) =>
  (town: Town, call: Call<Naming>) => {
    const order = findOrder(ownSales(town, call), call.params.orderNum ?? call.params.orderNumber);
    // Passes town and order and nothing more, so callRunnerFor runs without a pay method and
    // shipOrder without a rider's phone. A refusal here stops the log and the message too.
    move(town, order);
    logChange(town, call, `${logged} ${order.orderNum}`);
    call.say(said);
    return {};
  };

export const saleHandlers: Handlers<typeof sales> = {
  'order/detail/serviceStationSalesOrders'(town, call) {
    // The number is the status itself, not shifted as in the purchase tabs. The text '0' is truthy
    // and selects status 0, whereas a missing value lists everything.
    const { orderStatus } = call.params;
    const listed = ownSales(town, call).filter(
      ({ status }) => !orderStatus || status === Number(orderStatus),
    );
    const { entries, ...counts } = readPage(listed, call.params);
    // The slice cuts year and seconds from the time: `yyyy-mm-dd hh:mm:ss` becomes `mm-dd hh:mm`.
    const serviceStationSalesOrderSearchDtoList = entries.map((order) => ({
      ...saleView(town, order),
      ...sumsView(order),
      suborderNumber: order.orderNum,
      deliveryTime: order.handOver?.time.slice(5, 16),
      serviceStationOrderProductDtoList: order.lines.map(goodsView),
    }));
    return { serviceStationSalesOrderSearchDtoList, ...counts };
  },

  'order/detail/serviceStationOrderDetail'(town, call) {
    const order = findOrder(ownSales(town, call), call.params.orderNum);
    const details = detailsView(town, order);
    // details is spread first, so saleView and the fields written out here win where names meet.
    return {
      ...details,
      // At the counter goods leave the shop as they are received.
      deliveryTime: details.deliveryTime ?? details.receivingTime,
      productOrderPriceDetailDto: salePricesView(order),
      ...saleView(town, order),
      subOrderNumber: order.orderNum,
      userProductOrderProductDtoList: order.lines.map((line) => itemView(town, line)),
      orderProductBuyAmount: piecesOf(order),
      totalProductWeight: weightOf(town, order),
      orderRemark: order.message,
      orderRemarkList: order.remarks,
    };
  },

  'order/detail/serviceOrderLogisticsProgress': (town, call) => ({
    productOrderChangeHis: findOrder(ownSales(town, call), call.params.orderNum)
      .steps.toReversed()
      .map(({ step, text, at }) => ({ deliveryStatus: step, orderRemark: text, updateTime: at })),
  }),

  'order/status/serviceStationCancelOrder': moving('订单已取消', '取消订单', (town, order) => {
    // cancelOrder also serves the buyer's side, so the seller's limit to unpaid orders is set
    // here, before anything changes.
    expectState(order, orderStates.unpaid);
    cancelOrder(town, order, 'seller');
  }),
  'order/status/serviceStationRemindPayment': moving('已提醒买家付款', '提醒付款', (town, order) =>
    remind(town, order, 'seller'),
  ),
  'order/status/serviceStationDelivery': moving('已呼叫跑腿', '呼叫跑腿', callRunnerFor),
  'order/status/serviceStationConfirmDelivery': moving('已开始配送', '配送订单', shipOrder),
  'order/status/serviceStationConfirmUser': moving('已确认自提', '确认自提', confirmPickup),

  'order/comment/reply/serviceStationRemarkOrder'(town, call) {
    const order = findOrder(ownSales(town, call), call.params.subOrderNum);
    // Checked before the list is touched, so a missing text leaves the remarks as they were.
    const text = required(call.params.serviceStationCommentContent, '请输入备注内容');
    // The latest remark goes to the front, and the detail page shows them in that order.
    order.remarks.unshift(text);
    logChange(town, call, `备注订单 ${order.orderNum}`);
    call.say('备注成功');
    return {};
  },

  'order/comment/reply/serviceStationOrderComment'(town, call) {
    const { commentId, serviceStationCommentContent } = call.params;
    const store = sellerOf(town, callersStation(town, call).id);
    // Looks through the reviews of this station's goods alone, so a review of another store's
    // product is refused as not existing.
    const review =
      goodsOf(town, store.id)
        .flatMap(({ reviews }) => reviews)
        .find(({ id }) => id === commentId) ?? refuse(400, '评论不存在');
    const text = required(serviceStationCommentContent, '请输入回复内容');
    // Both checks on the text come before answerReview, so a refused reply is neither stored nor
    // logged.
    refuseSensitive(text);
    answerReview(town, review, signedIn(call).userId, text, store);
    logChange(town, call, `回复了${review.nickName}的评价`);
    call.say('回复成功');
    return {};
  },
};
