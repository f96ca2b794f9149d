/*
 * Offers acts that play the other side of the parcel business: a courier bringing or collecting a
 * parcel, a neighbour sending one, or a station or customer moving an order on. Each act turns
 * loose input into the arguments of a function in `parcels` or `samples` and answers with the
 * parcel's numbers. The status rules stay in those functions, so an act out of order is refused
 * there.
 */
import { findPerson, personOfAccount } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import {
  cancelOrder,
  confirmOrder,
  findParcel,
  handOut,
  refuseOrder,
  type Parcel,
} from './parcels';
import { arrive, courierCollects, sendSomething } from './samples';

const numbersOf = ({ orderNum, markingCode, expressNumber }: Parcel) => ({
  orderNum,
  markingCode,
  expressNumber,
});

/** An act on the order `orderNum`. */
const move =
  (run: (town: Town, parcel: Parcel, expressNumber?: string) => void): Acts[string] =>
  (town, { orderNum, expressNumber }) => {
    // No caller is involved here, so any parcel in town may be found.
    const parcel = findParcel(town, orderNum, () => true);
    // An absent number stays undefined, which makes `courierCollects` draw a waybill; `String`
    // would turn it into the text "undefined".
    run(town, parcel, expressNumber === undefined ? undefined : String(expressNumber));
    return numbersOf(parcel);
  };

export const parcelActs: Acts = {
  parcelArrives(town, { phone, stationId = '7006' }) {
    const contactPhone = String(phone);
    const contactUser = findPerson(town, contactPhone)?.userNickName ?? '王先生';
    const station = findStation(town, String(stationId));
    return numbersOf(arrive(town, station, { contactUser, contactPhone }));
  },
  sendParcel(town, { account = '13800000002', stationId = '7006' }) {
    const { userId, userNickName, phone } = personOfAccount(town, account);
    const sender = { userId, contactUser: userNickName, contactPhone: phone };
    return numbersOf(sendSomething(town, findStation(town, String(stationId)), sender));
  },
  handOutParcel: move((town, parcel) => handOut(town, [parcel])),
  confirmParcel: move(confirmOrder),
  refuseParcel: move(refuseOrder),
  cancelParcel: move(cancelOrder),
  handOverParcel: move(courierCollects),
};
