import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

export const reportModules = {
  post: 0,
  /** Also a reply to one. */
  review: 1,
  postComment: 2,
  house: 3,
  chatUser: 4,
  station: 6,
  lifeCircle: 7,
  lifePost: 8,
  lifeComment: 9,
} as const;

type ReportModule = (typeof reportModules)[keyof typeof reportModules];

type Report = {
  reportModule: ReportModule;
  /** The item; for a chat, the other party's `userId`. */
  sourceId: string;
  senderId: string;
  senderRole: number;
  receiverId: string;
  receiverRole: number;
  reportTypeId: string;
  reportReason: string;
  pictures: string[];
  at: number;
};

export const emptyReports = () => ({
  reports: [] as Report[],
  /** Whose account is looked into because of a report. */
  reportedAccounts: new Set<string>(),
});

const finders = new Map<number, (town: Town, sourceId: string) => unknown>();

/** Says, at the top level of an area's file, how a module's items are found. */
export const defineReportable = (
  module: ReportModule,
  find: (town: Town, sourceId: string) => unknown,
) => void finders.set(module, find);

export const checkReportable = (town: Town, module: number, sourceId: string) =>
  finders.get(module)?.(town, sourceId)
    ? (module as ReportModule)
    : refuse(400, '举报的内容不存在');

/** Keeps a report whose type and item the handler has checked. */
export function fileReport(town: Town, report: Omit<Report, 'at'>) {
  town.reports.push({ ...report, at: town.now() });
  town.reportedAccounts.add(report.receiverId);
}

const reportsOn = (town: Town, module: ReportModule, sourceId: string) =>
  town.reports.filter((report) => report.reportModule === module && report.sourceId === sourceId);

/** An item's mark for a viewer: 0 for the one who reported it. */
export const operationTypeOf = (
  town: Town,
  viewer: { userId: string } | undefined,
  module: ReportModule,
  sourceId: string,
) =>
  reportsOn(town, module, sourceId).some(({ senderId }) => senderId === viewer?.userId) ? 0 : 1;

/** Whether anybody has reported this user from a chat. */
export const isReportedInChat = (town: Town, userId: string) =>
  reportsOn(town, reportModules.chatUser, userId).length > 0;
