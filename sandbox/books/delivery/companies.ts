import type { Town } from '@/sandbox/town';
import { nextNumber } from '../numbers';
import { day, momentOf, monthOf } from '../time';
import type { FreightOrder } from './freightOrders';

export const staffStates = { asking: 0, accepted: 1, refused: 2, stopped: 3 } as const;

export type Company = {
  id: string;
  name: string;
  ownerId: string;
  staff: { userId: string; state: number }[];
  brokerId?: string;
};

/** A month's rides must be paid by this day of the next. */
export const settlementDay = 15;

export const emptyCompanies = () => ({ companies: [] as Company[] });

export function foundCompany(town: Town, fields: Omit<Company, 'id' | 'staff'>) {
  const company: Company = { id: String(nextNumber(town, 'company', 8001)), staff: [], ...fields };
  town.companies.push(company);
  return company;
}

/** The company on whose bill this person may order: as its owner, or as accepted staff. */
export const companyOf = (town: Town, userId: string) =>
  town.companies.find(
    ({ ownerId, staff }) =>
      ownerId === userId ||
      staff.some((each) => each.userId === userId && each.state === staffStates.accepted),
  );

/** The `deliveryConsumerRole` that someone gets who asks for this one. */
export function grantedRole(town: Town, userId: string, asked: unknown) {
  const company = Number(asked) ? companyOf(town, userId) : undefined;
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
