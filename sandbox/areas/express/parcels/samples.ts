/*
 * Makes up plausible parcels for a station: one that arrives for somebody, one that a neighbour
 * sends, and the courier's collection of a sent one. Counters kept in the town drive the choice of
 * courier, item type, shelf and receiver, so the same series of calls gives the same samples. The
 * results go through `deposit`, `send` and `handOver` like real forms, so they must meet the same
 * checks.
 */
import type { SentAddress } from '@/api/station/parcels';
import { itemTypes } from '@/sandbox/books/itemTypes';
import { nextNumber } from '@/sandbox/books/numbers';
import { couriersOf, type Station } from '@/sandbox/books/places/stations';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { deposit, handOver, send, type Parcel } from './parcels';

type Contact = { contactUser: string; contactPhone: string };

// Receiver, province, city, area, street, position.
const receivers = `
林秀英 320000 320500 320508 平江路88号2幢301室 31.31 120.63
张浩然 310000 - 310104 漕溪北路398号1206室 31.19 121.44
李婉婷 440000 440300 440305 科技园南路16号A座 22.54 113.95
王德发 510000 510100 510104 东大街芷泉段6号 30.65 104.09
赵一凡 110000 - 110108 学院路30号12号楼 39.99 116.35
陈慧 330000 330200 330203 中山西路138号 29.87 121.54
刘子轩 420000 420100 420111 珞喻路152号东区5栋 30.52 114.36`
  .trim()
  .split('\n')
  .map((row, index): SentAddress => {
    // Columns are split at single spaces, so an address may not contain one. The dash holds the
    // place of an absent city id and becomes empty text below.
    const [contactUser = '', provinceId = '', city = '', areaId = '', ...rest] = row.split(' ');
    const [detailAddress = '', latitude, longitude] = rest;
    // The phone grows with the row's index and stays at eleven digits for these seven rows.
    return {
      contactUser,
      contactPhone: String(13_586_204_417 + index * 57_310_293),
      provinceId,
      cityId: city.replace('-', ''),
      areaId,
      townId: '',
      detailAddress,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
  });

/** In the order of `couriers`. */
const waybillPrefixes = ['SF', '75', 'YT', '77', '43', '98', 'JD', 'JT', 'DPK', '55', 'TT', 'ZJS'];

/**
 * Wraps around at the end of the list. An empty list gives undefined in spite of the `!`, and
 * `nextSample` relies on that to refuse a station without couriers.
 */
const inTurn = <Entry>(entries: readonly Entry[], turn: number) => entries[turn % entries.length]!;

/**
 * Courier ids count from 1, so id 1 takes the first prefix, and an id beyond the list gets none.
 * With the counter at 1, courier 1 gets SF1410756948280.
 */
const newWaybill = (town: Town, courierId: string) =>
  (waybillPrefixes[Number(courierId) - 1] ?? '') +
  String(1_402_837_465_019 + nextNumber(town, 'parcelWaybill') * 7_919_483_261);

function nextSample(town: Town, station: Station) {
  const turn = nextNumber(town, 'parcelSample');
  // Couriers move on by 5 and item types by 3 a turn, so that the two do not simply advance in
  // step.
  const courier = inTurn(couriersOf(station), turn * 5) ?? refuse(400, '该服务站暂无合作快递');
  return { turn, expressId: courier.id, itemTypeId: inTurn(itemTypes, turn * 3).id };
}

/** A courier leaves some parcel for this person. */
export function arrive(town: Town, station: Station, addressee: Contact) {
  const { turn, expressId, itemTypeId } = nextSample(town, station);
  // Area and clip number are built to fit the shelf pattern in `deposit`: turn 7 gives B and
  // 20,010,000 + 5117, so the shelf is B20015117. The clip number stays at eight digits, as at
  // most 8999 is added.
  return deposit(town, station, {
    collectionExpressOrderAddressVo: addressee,
    collectionExpressOrderExpressVo: { expressId, expressNumber: newWaybill(town, expressId) },
    collectionExpressOrderGoodsInfoVo: { itemTypeId },
    placementArea: inTurn([...'ABCDEF'], turn),
    indicatingClipNo: String(20_010_000 + ((turn * 731) % 9000)),
    orderNum: '',
  });
}

/** A neighbour of the station sends something to somebody. */
export function sendSomething(
  town: Town,
  station: Station,
  sender: Contact & { userId?: string },
  goods: { remark?: string; photos?: string[]; itemTypeId?: string } = {},
) {
  const { turn, expressId, itemTypeId } = nextSample(town, station);
  const { address, latitude, longitude } = station;
  // Cuts the station's address at its east or south gate or its first digit and adds a flat, so
  // 学院路30号 becomes 学院路8幢502室.
  const detailAddress = `${address.detailAddress.replace(/[东南]门.*|\d.*/, '')}8幢502室`;
  // The sender's contact fields and the new detail address come after the station's address and so
  // win over it. The weight runs from 1 to 4, whole numbers as `send` demands.
  return send(town, station, sender.userId, {
    startAddress: { ...address, ...sender, detailAddress, latitude, longitude },
    endAddress: inTurn(receivers, turn),
    expressId,
    expressOrderGoodsInfoVo: {
      estimatedWeight: 1 + (turn % 4),
      goodsPictureCodeList: goods.photos ?? [],
      itemTypeId: goods.itemTypeId ?? itemTypeId,
    },
    orderRemark: goods.remark ?? '',
  });
}

/**
 * Works only on an order that awaits the courier, as `handOver` refuses the rest. The courier's
 * name and phone follow from the courier id, so one company always sends the same person.
 */
export const courierCollects = (town: Town, parcel: Parcel, expressNumber?: string) =>
  handOver(town, [parcel], {
    expressNumber: expressNumber ?? newWaybill(town, parcel.courier.id),
    expressManName: inTurn(['吴俊杰', '黄志明', '徐海波'], Number(parcel.courier.id)),
    expressManContact: String(15_868_120_300 + Number(parcel.courier.id) * 1371),
    orderTotalPrice: '12',
    orderRealPayAmount: '8.5',
  });
