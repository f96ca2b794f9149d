import type { JoinCode } from '@/api/companyStaff';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { nextNumber } from './numbers';
import { ids } from './residents';

export const staffStates = { asking: 0, accepted: 1, refused: 2, stopped: 3 } as const;

export type Staff = {
  id: string;
  userId: string;
  name: string;
  state: (typeof staffStates)[keyof typeof staffStates];
  /** Whose code was scanned. */
  sharerId: string;
  askedAt: number;
};

export type Company = {
  id: string;
  name: string;
  ownerId: string;
  staff: Staff[];
  /** The user who looks after it as its logistics broker. */
  brokerId?: string;
};

export const emptyCompanies = () => ({ companies: [] as Company[] });

export function foundCompany(town: Town, ownerId: string, name: string) {
  const id = String(nextNumber(town, 'company', 3001));
  const company: Company = { id, name, ownerId, staff: [] };
  town.companies.push(company);
  return company;
}

export const findCompany = (town: Town, id: string | number) =>
  town.companies.find((company) => company.id === String(id)) ?? refuse(400, '企业不存在');

/** Where this person is owner or staff, or waits to be accepted. */
export const companyOf = (town: Town, userId: string) =>
  town.companies.find(
    ({ ownerId, staff }) =>
      ownerId === userId ||
      staff.some((member) => member.userId === userId && member.state !== staffStates.refused),
  );

/** The text of the company's QR code. */
export const joinCodeOf = ({ id, ownerId }: Company) =>
  JSON.stringify({ deliveryEnterpriseId: id, sharerId: ownerId } satisfies JoinCode);

/** Someone who was refused may ask again. */
export function askToJoin(
  town: Town,
  company: Company,
  asking: Pick<Staff, 'userId' | 'name' | 'sharerId'>,
) {
  const present = companyOf(town, asking.userId);
  if (present) refuse(400, present === company ? '您已加入该企业' : '您已加入其他企业');
  if (companyOf(town, asking.sharerId) !== company) refuse(400, '企业二维码已失效');
  const id = String(nextNumber(town, 'companyStaff', 4001));
  const member: Staff = { ...asking, id, state: staffStates.asking, askedAt: town.now() };
  company.staff = [...company.staff.filter(({ userId }) => userId !== asking.userId), member];
  return member;
}

export function seedCompanies(town: Town) {
  const company = foundCompany(town, ids.companyOwner, '杭州建明建材有限公司');
  const asking = { userId: ids.companyStaff, name: '许文静', sharerId: company.ownerId };
  askToJoin(town, company, asking).state = staffStates.accepted;
  foundCompany(town, ids.overdueOwner, '杭州志强五金贸易有限公司').brokerId = ids.broker;
}
