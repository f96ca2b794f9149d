import {
  manageTypes,
  staffStates,
  type JoinCode,
  type ManageType,
} from '@/api/enterprise/companyStaff';
import { refuse, signedIn, type Call } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { nextNumber } from './numbers';
import { personOf } from './people';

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
  /** Drawn when it is first asked for. */
  qrCodeUrl?: string;
};

export const emptyCompanies = () => ({ companies: [] as Company[] });

/** The founder is nobody's staff any more. */
export function foundCompany(town: Town, ownerId: string, name: string) {
  for (const other of town.companies) {
    other.staff = other.staff.filter(({ userId }) => userId !== ownerId);
  }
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

/** The company that the caller owns; staff and strangers are refused. */
export function callersCompany(town: Town, call: Call) {
  const { userId } = signedIn(call);
  return (
    town.companies.find(({ ownerId }) => ownerId === userId) ?? refuse(400, '您不是企业管理员')
  );
}

/** Staff go by the name that they gave on joining. */
export const nameIn = (town: Town, { staff }: Company, userId: string) =>
  staff.find((member) => member.userId === userId)?.name ?? personOf(town, userId).userNickName;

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

const moves = {
  [manageTypes.agree]: [staffStates.asking, staffStates.accepted],
  [manageTypes.refuse]: [staffStates.asking, staffStates.refused],
  [manageTypes.enable]: [staffStates.stopped, staffStates.accepted],
  [manageTypes.stop]: [staffStates.accepted, staffStates.stopped],
} as const;

export function manageStaff(member: Staff, manageType: ManageType) {
  const [from, to] = moves[manageType] ?? refuse(400, '操作类型不正确');
  if (member.state !== from) refuse(400, '员工状态已变化，请刷新');
  member.state = to;
}
