/*
 * Lets a customer follow, confirm, rate and dispute what was ordered. Each request on one order
 * first looks it up for the signed-in caller, which is where a wrong order number or a stranger is
 * turned away, and then either builds a view from the shared freight views or passes the change to
 * the order books. Free text is checked before the change is made, so a refused text leaves the
 * order as it was.
 */
import type { deliveryTracking } from '@/api/delivery/deliveryTracking';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { inStatuses } from '@/sandbox/areas/freight/lists';
import { freightOfCaller } from '@/sandbox/areas/freight/providers';
import {
  errandDetails,
  errandRecord,
  faceOf,
  freightRecord,
  holderOfErrand,
  holderOfFreight,
} from '@/sandbox/areas/freight/views';
import { arbitrationStepOf, raiseObjection } from '@/sandbox/books/delivery/arbitration';
import { errandStatus, ownErrand, rateErrand, type Errand } from '@/sandbox/books/delivery/errands';
import {
  confirmReceipt,
  ownFreight,
  type FreightOrder,
} from '@/sandbox/books/delivery/freightOrders';
import { distanceText, priceDetails, roadKm } from '@/sandbox/books/delivery/pricing';
import { yuan } from '@/sandbox/books/money';
import { keepPicture } from '@/sandbox/books/pictures';
import { numbered } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/**
 * The least a call must carry for the two lookups below; handlers with more parameters fit it as
 * well.
 */
type About = Call<{ orderNum: string }>;

const freightOf = (town: Town, call: About) =>
  ownFreight(town, signedIn(call).userId, call.params.orderNum);

const errandOf = (town: Town, call: About) =>
  ownErrand(town, signedIn(call).userId, call.params.orderNum);

/**
 * There is no result until the order has ended. The amount is given both as a number and as text,
 * so 1250 cents become 12.5 in userRealPayAmount.
 */
const verdictOf = ({ verdict, cents, endedAt }: FreightOrder) =>
  endedAt === undefined
    ? undefined
    : {
        userNickName: 'Tavimo客服',
        userAvatarUrl: numbered('avatar', 28),
        submitTime: timeText(endedAt),
        arbitrationResult: verdict,
        userRealPayAmount: cents / 100,
        userRealPayAmountDisplay: yuan(cents),
      };

/**
 * Adds both full addresses to the shared details. It does no check of its own: callers must have
 * fetched the errand through errandOf, so that it belongs to the caller.
 */
const ownDetails = (town: Town, errand: Errand) => ({
  ...errandDetails(town, errand),
  startOrderAddressDetail: errand.start,
  endOrderAddressDetail: errand.end,
});

export const deliveryTrackingHandlers: Handlers<typeof deliveryTracking> = {
  'order/detail/deliveryOrderConfirmReceiptInit'(town, call) {
    const order = freightOf(town, call);
    // The driver part is taken out of the full freight record, and the payment codes come from
    // whoever holds the order; without a holder they are undefined.
    return {
      deliveryOrderDriverDto: freightRecord(town, order).deliveryOrderDriverDto,
      orderTotalPriceDisplay: yuan(order.cents),
      receiptPictureUrlList: order.receipts,
      driverPaymentInfoInitDto: holderOfFreight(town, order)?.payCodes,
    };
  },

  'order/status/confirmReceipt'(town, call) {
    const { orderStar, orderEvaluation = '' } = call.params;
    // Has to come before confirmReceipt, or an evaluation with refused words would still complete
    // the order.
    refuseSensitive(orderEvaluation);
    confirmReceipt(town, freightOf(town, call), orderStar, orderEvaluation);
    return {};
  },

  'order/status/deliveryOrderArbitration'(town, call) {
    // Uses freightOfCaller and not freightOf, which finds orders by their owner alone; the
    // objections of one order can come from different users.
    const order = freightOfCaller(town, call);
    const { arbitrationReason = '', arbitrationPictureCodeList = [] } = call.params;
    refuseSensitive(arbitrationReason);
    // Pictures are kept after the order was found and the reason passed, so neither refusal leaves
    // pictures behind.
    const pictures = arbitrationPictureCodeList.map((picture) => keepPicture(town, picture));
    raiseObjection(town, order, signedIn(call).userId, arbitrationReason, pictures);
    return {};
  },

  'order/detail/deliveryOrderArbitrationDetail'(town, call) {
    const order = freightOfCaller(town, call);
    // An order without an arbitration step is refused, so this view exists just for disputed
    // orders. The objections are shown last one first, and toReversed makes a copy, which leaves
    // the order's own list in its sequence.
    return {
      ...freightRecord(town, order),
      arbitrationStep: arbitrationStepOf(order) ?? refuse(400, '该订单没有仲裁记录'),
      orderArbitrationResultDto: verdictOf(order),
      deliveryOrderArbitrationDtoList: order.objections.toReversed().map((objection) => ({
        ...faceOf(town, objection.userId),
        submitTime: timeText(objection.at),
        arbitrationReason: objection.reason,
        arbitrationPictureList: objection.pictures,
      })),
    };
  },

  'order/detail/userErrandOrderBriefInfo'(town, call) {
    const { userId } = signedIn(call);
    const own = town.errands.filter(({ customerId }) => customerId === userId);
    const listed = inStatuses(own, userId, call.params.orderStatusList);
    // What readPage returns besides the entries goes into the answer unchanged. Records are built
    // for the entries of this page alone, not for the whole list.
    const { entries, ...counts } = readPage(listed, call.params);
    return {
      ...counts,
      errandOrderBriefInfoDtoList: entries.map((errand) => errandRecord(town, errand)),
    };
  },

  'order/detail/userErrandOrderMapInfo'(town, call) {
    const errand = errandOf(town, call);
    const { start, end, status, deadline, endedAt } = errand;
    // The time for cancelling is given while the status is at or below open, which relies on the
    // statuses being numbered in the order an errand goes through them.
    return {
      ...ownDetails(town, errand),
      // Where a rider goes after the errand is nobody's business.
      errandOrderDriverAddressDto: endedAt ? undefined : holderOfErrand(town, errand)?.position,
      totalDistanceDisplay: distanceText(roadKm(start, end)),
      cancelDelayTime: status <= errandStatus.open ? timeText(deadline) : undefined,
    };
  },

  'order/detail/userErrandOrderDetail'(town, call) {
    const errand = errandOf(town, call);
    // The same text is sent under two keys, price and priceDisplay.
    return {
      ...ownDetails(town, errand),
      orderPriceDetailDtoList: priceDetails(errand.priceRows).map((row) => ({
        ...row,
        price: row.priceDisplay,
      })),
    };
  },

  'order/status/errandOrderSubmitEvaluation'(town, call) {
    const { orderStar, orderEvaluation = '' } = call.params;
    refuseSensitive(orderEvaluation);
    rateErrand(town, errandOf(town, call), orderStar, orderEvaluation);
    return {};
  },
};
