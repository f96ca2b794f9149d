/*
 * Sends a rider with a shop order from the station's counter to the buyer, by default in the name
 * of the station's keeper. `callRunner` fills in an errand form, makes its checks, and only then
 * issues the errand and pays for it.
 */
import type { OrderAddress } from '@/api/delivery/delivery';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { balanceOf } from '../money';
import { pay, payMethods, type PayMethod } from '../payables';
import type { Station } from '../places/stations';
import { issueErrand, type ErrandForm } from './errands';
import { priceErrand } from './pricing';

/** Where a rider fetches a station's goods. */
export const counterOf = ({
  address,
  name,
  phone,
  latitude,
  longitude,
}: Station): OrderAddress => ({
  provinceId: address.provinceId,
  cityId: address.cityId,
  areaId: address.areaId,
  townId: address.townId,
  detailAddress: address.detailAddress,
  contactUser: name,
  contactPhone: phone,
  latitude,
  longitude,
});

/** The errand that carries a shop order, unless it was cancelled. */
export const runnerFor = (town: Town, suborderNumber: string) =>
  town.errands.find((errand) => errand.suborderNumber === suborderNumber && !errand.cancellation);

type Load = { suborderNumber: string; end: OrderAddress } & Partial<ErrandForm>;

/** Puts a shop order into the riders' hall, paid by the station's keeper. */
export function callRunner(
  town: Town,
  station: Station,
  load: Load,
  method: PayMethod = payMethods.balance,
) {
  // `load` is spread last, so what it carries, such as a weight, replaces these defaults.
  const form: ErrandForm = {
    customerId: station.keeperId,
    start: counterOf(station),
    pickupAt: town.now(),
    itemTypeId: '1',
    weight: 1,
    pictures: [],
    insuredCents: 0,
    remark: `${station.name}的订单`,
    ...load,
  };
  // A cancelled errand doesn't count, so a runner can be called again after a cancellation.
  if (runnerFor(town, load.suborderNumber)) refuse(400, '已呼叫过跑腿');
  // Checked before issuing, so that a refusal here leaves no unpaid errand behind. Other methods
  // skip the balance.
  if (method === payMethods.balance && balanceOf(town, form.customerId) < priceErrand(form).cents) {
    refuse(400, '余额不足，无法呼叫跑腿');
  }
  const errand = issueErrand(town, form);
  pay(town, form.customerId, errand.orderNum, method);
  return errand;
}
