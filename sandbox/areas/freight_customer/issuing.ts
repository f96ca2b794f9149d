/*
 * Answers the requests with which a customer prices and places freight orders and errands.
 * Incoming text is first turned into numbers, moments and cents by the small helpers at the top,
 * then handed to the pricing book for an estimate or to the order books for a new order. Both ways
 * of creating an errand share one form reader and differ in where the two addresses come from.
 * Checks that can refuse run before anything is issued.
 */
import type { OrderAddress } from '@/api/delivery/delivery';
import type { deliveryIssuing, NewErrand, Trip } from '@/api/delivery/deliveryIssuing';
import { orderStates } from '@/api/shopping/orders';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { isOverdue, settlementDay } from '@/sandbox/books/delivery/bills';
import { extraServices } from '@/sandbox/books/delivery/catalogue';
import { issueErrand, ownErrand } from '@/sandbox/books/delivery/errands';
import { issueFreight } from '@/sandbox/books/delivery/freightOrders';
import {
  errandStandard,
  premiumOf,
  priceDetails,
  priceErrand,
  priceFreight,
  type Price,
} from '@/sandbox/books/delivery/pricing';
import { payingCompanyOf } from '@/sandbox/books/delivery/rides';
import { counterOf, runnerFor } from '@/sandbox/books/delivery/runners';
import { centsOf, yuan } from '@/sandbox/books/money';
import { findOrder, salesOf } from '@/sandbox/books/orders/order';
import { personOf } from '@/sandbox/books/people';
import { keepPicture } from '@/sandbox/books/pictures';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { momentOf } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { consumerOf } from './consumer';
import { errandCharges, freightStandards } from './standards';

/**
 * Coordinates arrive as text, and the freight and the errand estimate both price from the numbers
 * made here.
 */
const endsOf = (trip: Record<keyof Trip, string>) => ({
  start: { latitude: Number(trip.startLatitude), longitude: Number(trip.startLongitude) },
  end: { latitude: Number(trip.endLatitude), longitude: Number(trip.endLongitude) },
});

/**
 * Puts a zero before each digit that stands alone, because momentOf is handed two-digit parts:
 * "9:5" becomes "09:05", while "10:30" has no lone digit and stays as it is. A missing text is
 * passed on as an empty one.
 */
const paddedMoment = (text = '') => momentOf(text.replace(/\b\d\b/g, '0$&'));

const estimateOf = ({ rows, cents }: Price) => ({
  realPayAmountDisplay: yuan(cents),
  priceDetailDtoList: priceDetails(rows),
});

/**
 * Gives back the address itself when it has both a detail line and a phone; a missing address, or
 * an empty text in either field, is refused.
 */
const checked = (address: OrderAddress | undefined) =>
  address?.detailAddress && address.contactPhone ? address : refuse(400, '地址信息不完整');

/**
 * The count is checked before the first picture is kept, so a list that is too long leaves nothing
 * behind in the town. No list at all gives an empty one.
 */
const keepPictures = (town: Town, sent: string[] = [], most: number) =>
  sent.length > most
    ? refuse(400, `最多上传${most}张图片`)
    : sent.map((picture) => keepPicture(town, picture));

/**
 * Reads what both errand handlers have in common; each of them adds start and end itself. The
 * remark is checked before the pictures are kept, so a refused remark stores none.
 */
function errandForm(town: Town, call: Call<NewErrand>) {
  const { errandOrderGoodsInfoVo: goods, pickupTime, insuredPrice, orderRemark = '' } = call.params;
  const customerId = signedIn(call).userId;
  refuseSensitive(orderRemark);
  return {
    customerId,
    pickupAt: paddedMoment(pickupTime),
    itemTypeId: goods.itemTypeId,
    weight: goods.estimatedWeight,
    pictures: keepPictures(town, goods.goodsPictureCodeList, 1),
    insuredCents: centsOf(insuredPrice),
    remark: orderRemark,
  };
}

export const deliveryIssuingHandlers: Handlers<typeof deliveryIssuing> = {
  'delivery/common/deliveryConsumerInit': (town, call) =>
    consumerOf(town, signedIn(call).userId, call.params.deliveryConsumerRole),

  'vehicle/charge/estimatePriceDetail'(_town, { params }) {
    const price = priceFreight({
      ...endsOf(params),
      vehicleTypeId: params.vehicleTypeId,
      startsAt: paddedMoment(params.startTime),
      insuredCents: centsOf(params.insuredPrice),
    });
    // The limits for bargaining come out of the same price as the estimate, so the two always
    // belong to the same trip, vehicle and time.
    return {
      ...estimateOf(price),
      bargainingMinimumDisplay: yuan(price.range.least),
      bargainingMaximumDisplay: yuan(price.range.most),
    };
  },

  'vehicle/charge/chargingStandard': freightStandards,
  'vehicle/extra/service/allVehicleExtraService': () => extraServices,

  'order/create/delivery'(town, call) {
    const { userId } = signedIn(call);
    const { deliveryOrderGoodsInfoVo: goods, orderRemark = '', ...sent } = call.params;
    // A role other than 0 asks for a ride on the company's account. If no paying company is found
    // the order is refused, not quietly turned into a personal one; without a role the company
    // stays undefined.
    const company = sent.deliveryConsumerRole
      ? (payingCompanyOf(town, userId) ?? refuse(400, '您的企业用车权限已停用'))
      : undefined;
    // An overdue company gets no order: the answer has no orderNum but the settlement day and the
    // broker's phone, and the handler ends before anything is checked or stored.
    if (company && isOverdue(town, company)) {
      const { brokerId } = company;
      return { settlementDay, brokerContactPhone: brokerId && personOf(town, brokerId).phone };
    }
    refuseSensitive(orderRemark);
    // The argument is built from top to bottom before issueFreight runs, so an incomplete address
    // is refused before any picture is kept. Every orderType except 0 counts as booked, and a
    // range is passed on just when bargaining is enabled.
    const { orderNum } = issueFreight(town, {
      ownerId: userId,
      companyId: company?.id,
      booked: sent.orderType !== 0,
      vehicleTypeId: sent.vehicleTypeId,
      start: checked(sent.startAddress),
      end: checked(sent.endAddress),
      startsAt: paddedMoment(sent.startTime),
      endsAt: paddedMoment(sent.endTime),
      cargo: {
        itemTypeId: goods.itemTypeId,
        length: goods.goodsLength,
        width: goods.goodsWidth,
        height: goods.goodsHeight,
        weightMin: goods.predictWeightMin,
        weightMax: goods.predictWeightMax,
        pictures: keepPictures(town, goods.goodsPictureCodeList, 4),
      },
      extraIds: sent.deliveryOrderExtraServiceList ?? [],
      insuredCents: centsOf(sent.insuredPrice),
      remark: orderRemark,
      range: sent.enableBargaining
        ? { least: centsOf(sent.bargainingMinimum), most: centsOf(sent.bargainingMaximum) }
        : undefined,
    });
    return { orderNum };
  },

  'errand/errandPremiumRate': () => ({
    errandPremiumRateStr: errandStandard.premiumPercent.toFixed(2),
    maxCompensationAmountStr: String(errandStandard.mostCompensationCents / 100),
  }),

  'errand/errandPremiumFeeCal'(_town, { params }) {
    const cents = centsOf(params.insuredPrice);
    // Written as a negated comparison so that NaN is refused too: NaN >= 0 is false, whereas a
    // test for cents < 0 would let it pass. An amount of 0 is accepted.
    if (!(cents >= 0)) refuse(400, '保价金额不正确');
    return { errandPremiumFeeStr: yuan(premiumOf(cents)) };
  },

  'errand/errandPriceDetail': (_town, { params }) =>
    estimateOf(
      priceErrand({
        ...endsOf(params),
        pickupAt: paddedMoment(params.pickupTime),
        weight: Number(params.estimatedWeight),
        insuredCents: centsOf(params.insuredPrice),
      }),
    ),

  'errand/errandChargeStandard': errandCharges,

  'order/create/errand'(town, call) {
    // Both addresses are checked before errandForm keeps the picture, so an incomplete address
    // leaves nothing stored.
    const ends = { start: checked(call.params.startAddress), end: checked(call.params.endAddress) };
    return { orderNum: issueErrand(town, { ...errandForm(town, call), ...ends }).orderNum };
  },

  'order/create/cashierProductOrderCreate'(town, call) {
    const { suborderNumber } = call.params;
    const station = callersStation(town, call);
    // The search covers the sales of the caller's own station, so a suborder number from another
    // station does not lead to its sale.
    const sale = findOrder(salesOf(town, station.id), suborderNumber);
    // A suborder gets one runner at a time; without this check a second call would issue another
    // errand and overwrite the number kept on the sale.
    if (runnerFor(town, suborderNumber)) refuse(400, '已呼叫过跑腿');
    if (sale.status !== orderStates.paid || sale.handOver?.mode === 1) {
      refuse(400, '该订单无需配送');
    }
    const start = counterOf(station);
    const { contactUser, contactPhone, detailAddress, latitude, longitude } = sale.address;
    // Starts as a copy of the counter and replaces contact, detail line and position with the
    // buyer's, so the remaining fields of the address keep the values of the station.
    const end = { ...start, contactUser, contactPhone, detailAddress, latitude, longitude };
    const { orderNum } = issueErrand(town, {
      ...errandForm(town, call),
      start,
      end,
      suborderNumber,
    });
    // Set once the errand exists, because its number is needed here; if errandForm refuses, the
    // sale is left without a runner.
    sale.runner = { errandNum: orderNum };
    logChange(town, call, `呼叫跑腿 ${suborderNumber}`);
    return { orderNum };
  },

  'order/detail/errandOrderBuyAgain'(town, call) {
    // Creates nothing: it answers with the fields of an earlier errand of the caller, to be sent
    // again as a new order.
    const errand = ownErrand(town, signedIn(call).userId, call.params.orderNum);
    const { start, insuredCents, itemTypeId, weight } = errand;
    // An uninsured errand, with 0 cents, gives empty texts and not a zero amount. The premium is
    // worked out again from the insured value, so it follows the present rate.
    return {
      startAddress: start,
      endAddress: errand.end,
      errandOrderGoodsInfoSimpleDto: { itemTypeId, estimatedWeight: weight },
      insuredPriceStr: insuredCents ? yuan(insuredCents) : '',
      errandPremiumFeeStr: insuredCents ? yuan(premiumOf(insuredCents)) : '',
      orderRemark: errand.remark,
      areaId: start.areaId,
    };
  },
};
