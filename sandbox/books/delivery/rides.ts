import type { Town } from '@/sandbox/town';
import { companyOf, staffStates, type Company } from '../companies';
import { day, momentOf, monthOf } from '../time';
import type { FreightOrder } from './freightOrders';

/** A month's rides must be paid by this day of the next. */
export const settlementDay = 15;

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

/** Its freight orders that weren't cancelled. */
export const ridesOf = (town: Town, { id }: Company) =>
  town.freightOrders.filter((order) => order.companyId === id && !order.cancellation);

/** The first moment at which a ride is overdue. */
export const dueAt = ({ createdAt }: FreightOrder) =>
  momentOf(monthOf(momentOf(monthOf(createdAt)) + 31 * day)) + settlementDay * day;

export const isOverdue = (town: Town, company: Company) =>
  ridesOf(town, company).some((ride) => !ride.billPaid && dueAt(ride) <= town.now());
