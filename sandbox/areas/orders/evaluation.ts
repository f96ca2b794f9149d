/*
 * Takes evaluations of received orders, from customers and from stations alike. An init request
 * lists the goods to rate, and the later submission is checked record by record in
 * `takeEvaluations`, which then stores a first evaluation or a follow-up. The two kinds of buyer
 * share these functions and differ in how the order is found and in the field names of the answer.
 */
import {
  noComment,
  type evaluation,
  type Evaluation,
  type GoodsToRate,
} from '@/api/shopping/evaluation';
import { orderStates } from '@/api/shopping/orders';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { evaluateOrder, expectState, followUpOrder } from '@/sandbox/books/orders/moves';
import type { ProductOrder } from '@/sandbox/books/orders/order';
import { takePicture } from '@/sandbox/books/pictures';
import { logChange } from '@/sandbox/books/places/stations';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { ownOrder, ownPurchase } from './customerOrders';

function goodsToRate(order: ProductOrder): (GoodsToRate & { id: string })[] {
  // Goods are listed in two states: received, for a first evaluation, and done, for a follow-up.
  expectState(order, orderStates.received, orderStates.done);
  return order.lines
    .filter(({ gift }) => !gift)
    .map(({ id, picture, title, attribute }) => ({
      id,
      productStockPictureUrl: picture,
      productTitle: title,
      productAttribute: attribute,
    }));
}

/**
 * `refuse` doesn't return, so the result is a valid score: 8 comes back as 8, while 7 or 0 ends
 * the request.
 */
const score = (sent: number) =>
  [2, 4, 6, 8, 10].includes(sent) ? sent : refuse(400, '评分不正确');

function takeEvaluations(town: Town, order: ProductOrder, records: Evaluation[]) {
  const [first] = records;
  if (!first) refuse(400, '请填写评价');
  // The whole list is checked before the order is changed, so one bad score or unknown line keeps
  // the other records from being stored as well.
  const verdicts = records.map((record) => {
    refuseSensitive(record.commentDetail);
    return {
      line: order.lines.find(({ id }) => id === record.id) ?? refuse(400, '订单中没有该商品'),
      level: score(record.productDescriptionScore),
      packagingLevel: score(record.productPackagingScore),
      deliveryLevel: score(record.deliveryScore),
      text: record.commentDetail.trim() || noComment,
      pictures: record.productCommentPictureCodeList.map((each) => takePicture(town, each)),
      anonymous: record.anonymousEvaluation === 1,
    };
  });
  // The first record's `commentType` decides for the whole list; the others' types aren't read.
  if (first.commentType !== 1) return evaluateOrder(town, order, verdicts);
  if (first.commentId !== order.evaluation?.id) refuse(400, '评价不存在');
  // A follow-up may leave goods out. Blank text has already become `noComment` above, so a record
  // with neither words nor pictures is dropped here, while one with just a picture stays.
  const filled = verdicts.filter(({ text, pictures }) => text !== noComment || pictures.length > 0);
  followUpOrder(town, order, filled);
}

export const evaluationHandlers: Handlers<typeof evaluation> = {
  'order/detail/userEvaluateOrderInit': (town, call) => ({
    userProductOrderProductDtoList: goodsToRate(ownOrder(town, call)),
  }),

  'order/status/userEvaluateOrder'(town, call) {
    takeEvaluations(town, ownOrder(town, call), call.params.userEvaluateOrderVoList);
    return {};
  },

  'order/status/purchaseOrderEvaluateInit': (town, call) => ({
    serviceStationPurchaseProductSimpleList: goodsToRate(ownPurchase(town, call)).map(
      ({ id, ...goods }) => ({ ...goods, productRecordId: id }),
    ),
  }),

  'order/status/serviceStationEvaluateOrder'(town, call) {
    takeEvaluations(town, ownPurchase(town, call), call.params.evaluateOrderVoList);
    // Logged after the evaluations are taken, so a refused request leaves no entry.
    logChange(town, call, `评价了采购订单${call.params.orderNum}`);
    return {};
  },
};
