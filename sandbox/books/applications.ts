import { applyStates } from '@/api/common/applications';
import { refuse } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { nextNumber } from './numbers';
import { personOfAccount } from './people';

const kinds = [
  'station',
  'shelf',
  'rider',
  'driver',
  'vehicle',
  'company',
  'agent',
  'broker',
] as const;

type ApplicationKind = (typeof kinds)[number];

/**
 * Each area says what its form holds:
 * `declare module '@/sandbox/books/applications' { interface Forms { rider: RiderForm } }`
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Forms {}

type FormOf<Kind> = Kind extends keyof Forms ? Forms[Kind] : unknown;

export type Application<Kind extends ApplicationKind = ApplicationKind> = {
  id: string;
  kind: Kind;
  userId: string;
  /** Which one, where a person may have several of a kind: the vehicle. Else empty. */
  subjectId: string;
  form: FormOf<Kind>;
  state: 'draft' | 'pending' | 'approved' | 'refused';
  /** Agents and brokers are reviewed twice. */
  round: number;
  /** The reviewer's. */
  remark: string;
  changedAt: number;
};

export const emptyApplications = () => ({ applications: [] as Application[] });

export const applicationOf = <Kind extends ApplicationKind>(
  town: Town,
  userId: string,
  kind: Kind,
  subjectId = '',
) =>
  town.applications.find(
    (each) => each.userId === userId && each.kind === kind && each.subjectId === subjectId,
  ) as Application<Kind> | undefined;

/** As most replies number it; 0 also for someone who never applied. */
export const applyStateOf = (application?: Pick<Application, 'state'>) =>
  applyStates[application?.state ?? 'draft'];

export const hasOpenApplication = (town: Town, userId: string) =>
  town.applications.some((each) => each.userId === userId && each.state === 'pending');

type Handing = {
  subjectId?: string;
  /** 2 after the first approval of an agent or a broker. */
  round?: number;
  /** Keeps the form without handing it to the reviewer. */
  draft?: boolean;
  /** What was approved may be changed and reviewed anew: a vehicle. */
  again?: boolean;
};

/** Hands a form in. Refused while it is under review, and once it is approved. */
export function apply<Kind extends ApplicationKind>(
  town: Town,
  userId: string,
  kind: Kind,
  form: FormOf<Kind>,
  { subjectId = '', round = 1, draft = false, again = false }: Handing = {},
): Application<Kind> {
  const earlier = applicationOf(town, userId, kind, subjectId);
  if (earlier?.state === 'pending') refuse(400, '申请正在审核中，请耐心等待');
  if (earlier?.state === 'approved' && round <= earlier.round && !again) {
    refuse(400, '申请已通过，无需重复提交');
  }
  const application: Application<Kind> = {
    id: earlier?.id ?? String(nextNumber(town, 'application', 60_001)),
    kind,
    userId,
    subjectId,
    form,
    state: draft ? 'draft' : 'pending',
    round,
    remark: '',
    changedAt: town.now(),
  };
  if (earlier) return Object.assign(earlier, application);
  town.applications.push(application as Application);
  return application;
}

export function withdrawApplication(town: Town, id: string) {
  town.applications = town.applications.filter((each) => each.id !== id);
}

type Consequence<Kind extends ApplicationKind> = (
  town: Town,
  application: Application<Kind>,
) => void;

const consequences = new Map<ApplicationKind, Consequence<never>>();

/** An area says once, at the top of its file, what approval brings. */
export function onApproval<Kind extends ApplicationKind>(kind: Kind, run: Consequence<Kind>) {
  consequences.set(kind, run);
}

export function approve<Kind extends ApplicationKind>(town: Town, application: Application<Kind>) {
  Object.assign(application, { state: 'approved', remark: '', changedAt: town.now() });
  (consequences.get(application.kind) as Consequence<Kind> | undefined)?.(town, application);
}

export function reject<Kind extends ApplicationKind>(
  town: Town,
  application: Application<Kind>,
  remark: string,
) {
  Object.assign(application, { state: 'refused', remark, changedAt: town.now() });
}

export const applicationActs: Acts = {
  /**
   * {"do": "review", "account": "13800000016", "kind": "station"} approves; with
   * `"approve": false, "remark": "…"` it refuses. `subjectId` names one vehicle among several.
   */
  review(town, { account, kind, subjectId, approve: passes = true, remark }) {
    if (!kinds.some((each) => each === kind)) throw new Error(`kind: one of ${kinds.join(', ')}`);
    const { userId } = personOfAccount(town, account);
    const application = town.applications.find(
      (each) =>
        each.userId === userId &&
        each.kind === kind &&
        each.state === 'pending' &&
        (subjectId === undefined || each.subjectId === String(subjectId)),
    );
    if (!application) throw new Error('this account has no such application under review');
    if (passes) approve(town, application);
    else reject(town, application, String(remark ?? '资料不清晰，请重新上传'));
  },
};
