import type { ProviderDto } from '@/api/delivery/delivery';
import type { ErrandDetails, ErrandOrder } from '@/api/delivery/errands';
import type { FastSendOrder, FreightDetails, FreightOnMap } from '@/api/delivery/freightOrders';
import { arbitrationStepOf } from '@/sandbox/books/delivery/arbitration';
import { latestOffers } from '@/sandbox/books/delivery/bargaining';
import { extraServices, vehicleTypeOf } from '@/sandbox/books/delivery/catalogue';
import { errandStatus, type Errand } from '@/sandbox/books/delivery/errands';
import { freightStatus, type FreightOrder } from '@/sandbox/books/delivery/freightOrders';
import { distanceText, roadKm } from '@/sandbox/books/delivery/pricing';
import { phoneOf, startLevelOf, type Provider } from '@/sandbox/books/delivery/providers';
import { findItemType } from '@/sandbox/books/itemTypes';
import { sumOf, yuan } from '@/sandbox/books/money';
import { personOf } from '@/sandbox/books/people';
import type { Position } from '@/sandbox/books/places/places';
import { dayOf, minute, timeText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';

// The replies about an order. `reader` is the driver or rider who asks; else its holder counts.

const optionalTime = (at?: number) => (at === undefined ? undefined : timeText(at));

/** "03月05日 09:30" */
const dayAndClock = (at: number) =>
  timeText(at).replace(/^\d+-(\d+)-(\d+) (.{5}).*/, '$1月$2日 $3');

/** Today the clock alone. */
const shortTime = (town: Town, at: number) =>
  dayAndClock(at).slice(dayOf(at) === dayOf(town.now()) ? 7 : 0);

const wayTo = (place: Position, provider?: Provider) =>
  provider?.position ? distanceText(roadKm(provider.position, place)) : '--';

export function faceOf(town: Town, userId: string) {
  const { userAvatarUrl, userNickName } = personOf(town, userId);
  return { userAvatarUrl, userNickName };
}

/** Any driver or rider may look at an order; only its holder learns how to reach those in it. */
const looksOn = (reader: Provider | undefined, holderId: string | undefined) =>
  !!reader && reader.userId !== holderId;

const stopsFor = (onlooker: boolean, { start, end }: Errand | FreightOrder) => {
  const nobody = onlooker && { contactUser: '', contactPhone: '' };
  return { start: { ...start, ...nobody }, end: { ...end, ...nobody } };
};

const providerRecord = (town: Town, provider: Provider, onlooker: boolean): ProviderDto => ({
  ...faceOf(town, provider.userId),
  userPhone: onlooker ? '' : phoneOf(town, provider),
  startLevel: startLevelOf(provider),
});

export const holderOfFreight = (town: Town, { carrier }: FreightOrder) =>
  carrier && town.drivers.get(carrier.driverId);

export const holderOfErrand = (town: Town, { riderId = '' }: Errand) => town.riders.get(riderId);

export function freightRecord(town: Town, order: FreightOrder, reader?: Provider): FastSendOrder {
  const { carrier } = order;
  const onlooker = looksOn(reader, carrier?.driverId);
  const { start, end } = stopsFor(onlooker, order);
  const driver = holderOfFreight(town, order);
  const range = order.status < freightStatus.taken ? order.range : undefined;
  const phone = personOf(town, order.ownerId).phone || order.start.contactPhone;
  return {
    orderNum: order.orderNum,
    orderStatus: order.status,
    orderType: order.booked ? 1 : 0,
    vehicleTypeName: vehicleTypeOf(order.vehicleTypeId).typeName,
    enableBargaining: order.range ? 1 : 0,
    singlePriceDisplay: yuan(sumOf(order.priceRows, ({ cents }) => cents)),
    orderDisplayPriceDisplay: yuan(order.cents),
    bargainingMinimumDisplay: range && yuan(range.least),
    bargainingMaximumDisplay: range && yuan(range.most),
    currentDistanceDisplay: wayTo(start, reader ?? driver),
    totalDistanceDisplay: distanceText(roadKm(start, end)),
    startTime: dayAndClock(order.startsAt),
    startAddress: start,
    endAddress: end,
    startOrderAddressDetail: start,
    endOrderAddressDetail: end,
    orderLabelList: extraServices
      .filter(({ id }) => order.extraIds.includes(id))
      .map(({ serviceName }) => serviceName),
    deliveryOrderUserDto: {
      ...faceOf(town, order.ownerId),
      phoneNumber: onlooker ? '' : phone,
      phoneTailNumber: phone.slice(-4),
    },
    deliveryOrderDriverDto: carrier &&
      driver && {
        ...providerRecord(town, driver, onlooker),
        driverId: carrier.driverId,
        licensePlateNumber: carrier.plate,
        vehicleTypeName: vehicleTypeOf(carrier.vehicleTypeId).typeName,
      },
  };
}

export const freightOnMap = (town: Town, order: FreightOrder, reader?: Provider): FreightOnMap => ({
  ...freightRecord(town, order, reader),
  bookTime: shortTime(town, order.startsAt),
  orderCreateTime: timeText(order.createdAt),
  cancelDelayTime: optionalTime(town.payables.get(order.orderNum)?.deadline),
  // Where a driver goes after the trip is nobody's business.
  driverAddress:
    order.status <= freightStatus.arrived && !looksOn(reader, order.carrier?.driverId)
      ? holderOfFreight(town, order)?.position
      : undefined,
  bargainingUserNum: latestOffers(order).length,
  arbitrationStep: arbitrationStepOf(order),
});

export function freightDetails(town: Town, order: FreightOrder, reader?: Provider): FreightDetails {
  const { cargo, cancellation, receipts } = order;
  const onlooker = looksOn(reader, order.carrier?.driverId);
  const { end } = stopsFor(onlooker, order);
  return {
    ...freightRecord(town, order, reader),
    endTime: dayAndClock(order.endsAt),
    orderTime: optionalTime(order.carrier?.takenAt),
    [cancellation ? 'cancelTime' : 'orderCompleteTime']: optionalTime(order.endedAt),
    cancelReason: cancellation,
    orderRemark: order.remark,
    receiptPictureList: receipts.length && !onlooker ? receipts : undefined,
    receiverName: end.contactUser,
    receiverPhoneNumber: end.contactPhone,
    deliveryOrderGoodsInfoDto: {
      itemTypeName: findItemType(cargo.itemTypeId).codeValue,
      goodsLength: cargo.length,
      goodsWidth: cargo.width,
      goodsHeight: cargo.height,
      predictWeightMin: cargo.weightMin,
      predictWeightMax: cargo.weightMax,
      goodsPictureUrlList: cargo.pictures,
    },
    deliveryOrderProductInfoDtoList: [],
  };
}

const ridingMinutes = (from: Position, to: Position) => Math.ceil(roadKm(from, to) * 4);

/** What the customer was promised: a quarter of an hour to fetch it, and the ride. */
export const promisedAt = ({ pickupAt, start, end }: Errand) =>
  pickupAt + (15 + ridingMinutes(start, end)) * minute;

function errandFacts(town: Town, errand: Errand, reader?: Provider) {
  const { start, end, status, cents } = errand;
  const rider = holderOfErrand(town, errand);
  const totalMinutes =
    status === errandStatus.underWay
      ? Math.max(1, ridingMinutes(rider?.position ?? start, end))
      : 15 + ridingMinutes(start, end);
  const expected = Math.max(
    promisedAt(errand),
    errand.endedAt ? 0 : town.now() + totalMinutes * minute,
  );
  return {
    orderNum: errand.orderNum,
    orderStatus: status,
    itemTypeName: findItemType(errand.itemTypeId).codeValue,
    orderTime: timeText(errand.history[0]!),
    orderRealPayAmountDisplay: yuan(cents),
    orderTotalPriceDisplay: yuan(cents),
    startDistance: wayTo(start, reader ?? rider),
    endDistance: wayTo(end, reader ?? rider),
    totalMinutes,
    expectTime: shortTime(town, expected),
    errandOrderDriverDto: rider && providerRecord(town, rider, looksOn(reader, errand.riderId)),
  };
}

export function errandRecord(town: Town, errand: Errand, reader?: Provider): ErrandOrder {
  const { start, end } = stopsFor(looksOn(reader, errand.riderId), errand);
  return { ...errandFacts(town, errand, reader), startAddress: start, endAddress: end };
}

const pointOf = ({ latitude, longitude, detailAddress }: Errand['start']) => ({
  latitude,
  longitude,
  detailAddress,
});

/** Only the customer and the holder read the contacts and the pickup code. */
export function errandDetails(town: Town, errand: Errand, reader?: Provider): ErrandDetails {
  const concerned = !looksOn(reader, errand.riderId);
  const { start, end } = stopsFor(!concerned, errand);
  const facts = errandFacts(town, errand, reader);
  const waiting = errand.status === errandStatus.open;
  return {
    ...facts,
    ...(waiting && { startAddressSimpleInfo: pointOf(start), endAddressSimpleInfo: pointOf(end) }),
    ...((concerned || !waiting) && {
      startOrderAddressDetail: start,
      endOrderAddressDetail: end,
    }),
    pickupCode: concerned ? errand.pickupCode : undefined,
    orderRemark: errand.remark,
    errandOrderGoodsInfoDto: {
      itemTypeName: facts.itemTypeName,
      estimatedWeight: errand.weight,
      itemPictureUrlList: errand.pictures,
    },
    orderStatusHistoryDtoList: errand.history.map((at) => ({ updateTime: timeText(at) })),
  };
}
