import { staffStates } from '@/api/enterprise/companyStaff';
import type { Town } from '@/sandbox/town';
import { applicationOf } from '../applications';
import { companyOf, findCompany, nameIn, type Company } from '../companies';
import { channels, credit } from '../money';
import { personOf } from '../people';
import { day } from '../time';
import { dueAt, unpaidBillsOf } from './bills';
import { vehicleTypeOf } from './catalogue';
import { onFreightFinished, type FreightOrder } from './freightOrders';
import { distanceText, roadKm } from './pricing';

const brokersPercent = 5;

/** The company on whose bill this person may order: as its owner, or as accepted staff. */
export function payingCompanyOf(town: Town, userId: string) {
  const company = companyOf(town, userId);
  const member = company?.staff.find((each) => each.userId === userId);
  return !member || member.state === staffStates.accepted ? company : undefined;
}

/** The `deliveryConsumerRole` that someone gets who asks for this one. */
export function grantedRole(town: Town, userId: string, asked: unknown) {
  const company = Number(asked) ? payingCompanyOf(town, userId) : undefined;
  if (!company) return 0;
  return company.ownerId === userId ? 1 : 2;
}

const driversName = (town: Town, userId: string) =>
  applicationOf(town, userId, 'driver')?.form.driverName ?? personOf(town, userId).userNickName;

/** What bills and a broker's income tell of a ride. */
export function rideFacts(town: Town, ride: FreightOrder) {
  const company = findCompany(town, ride.companyId ?? '');
  return {
    enterpriseName: company.name,
    createUserName: nameIn(town, company, ride.ownerId),
    driverName: ride.carrier ? driversName(town, ride.carrier.driverId) : '待接单',
    vehicleTypeName: vehicleTypeOf(ride.vehicleTypeId).typeName,
    totalDistance: distanceText(roadKm(ride.start, ride.end)),
  };
}

type SharedRide = FreightOrder & Required<Pick<FreightOrder, 'companyId' | 'share' | 'endedAt'>>;

/** The rides that paid this broker, the latest finished first. */
export const sharedRidesOf = (town: Town, brokerId: string) =>
  town.freightOrders
    .filter((order): order is SharedRide => order.share?.brokerId === brokerId)
    .sort((a, b) => b.endedAt - a.endedAt);

/** Whether the bills up to a month are paid; `days` that the oldest is overdue, or has left. */
export function repaymentOf(town: Town, company: Company, month: string) {
  const oldest = unpaidBillsOf(town, company).findLast((bill) => bill.month <= month);
  const left = oldest ? dueAt(oldest.month) - town.now() : 0;
  return {
    settlementComplete: !oldest,
    settlementLate: !!oldest && left <= 0,
    // Counted from the settlement day, which ends when the bill is due.
    days: oldest ? Math.abs(Math.ceil(left / day) - 1) : 0,
  };
}

onFreightFinished((town, ride) => {
  const brokerId = ride.companyId && findCompany(town, ride.companyId).brokerId;
  if (!brokerId) return;
  const cents = Math.round((ride.cents * brokersPercent) / 100);
  ride.share = { brokerId, cents };
  credit(town, {
    userId: brokerId,
    cents,
    channel: channels.freight,
    description: '企业用车分成',
    orderNum: ride.orderNum,
  });
});
