import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { balanceOf, credit, spend, sumOf, type Channel } from './money';
import type { OrderPrefix } from './numbers';
import { asOf, onClock } from './time';

export const payMethods = { balance: 0, weChat: 1, alipay: 2 } as const;
export type PayMethod = (typeof payMethods)[keyof typeof payMethods];

type Payable = {
  orderNum: string;
  payerId: string;
  cents: number;
  channel: Channel;
  /** The line in the wallet, such as "同城快送运费"; a refund adds "退款". */
  description: string;
  /** None: it stays open. */
  deadline?: number;
  methods: PayMethod[];
  state: 'open' | 'paid' | 'closed' | 'late';
  payment?: { method: PayMethod; at: number };
  refundedCents: number;
};

/** What the area of a prefix says about its numbers. */
type PayableRules = {
  /** Why it can't be paid any more, if so: the payer reads this. */
  obstacle?: (town: Town, payable: Payable) => string | undefined;
  paid: (town: Town, payable: Payable) => void;
  /** Its deadline has passed unpaid; the clock stands at the deadline meanwhile. */
  late?: (town: Town, payable: Payable) => void;
};

export const emptyPayables = () => ({
  payables: new Map<string, Payable>(),
  /** Numbers that stand for several payables at once. */
  payableBundles: new Map<string, string[]>(),
});

const rulesByPrefix = new Map<string, PayableRules>();

/** Called at the top level of the file that opens the prefix's payables. */
export const definePayable = (prefix: OrderPrefix, rules: PayableRules) =>
  void rulesByPrefix.set(prefix, rules);

function rulesOf({ orderNum }: Pick<Payable, 'orderNum'>) {
  const rules = rulesByPrefix.get(orderNum.slice(0, 2));
  if (!rules) throw new Error(`definePayable wasn't called for the prefix of ${orderNum}`);
  return rules;
}

type Terms = Pick<Payable, 'orderNum' | 'payerId' | 'cents' | 'channel' | 'description'> &
  Partial<Pick<Payable, 'deadline' | 'methods'>>;

/** Makes a number payable, by all three methods unless told. An unpaid one gets the new terms. */
export function openPayable(town: Town, terms: Terms) {
  if (town.payables.get(terms.orderNum)?.state === 'paid') refuse(400, '订单已支付');
  const payable: Payable = { methods: [0, 1, 2], ...terms, state: 'open', refundedCents: 0 };
  town.payables.set(terms.orderNum, payable);
  return payable;
}

/** Paying this number pays those of the parts that are still open. */
export const bundlePayables = (town: Town, orderNum: string, parts: string[]) =>
  void town.payableBundles.set(orderNum, parts);

export const payablesUnder = (town: Town, orderNum: string) =>
  (town.payableBundles.get(orderNum) ?? [orderNum]).flatMap(
    (part) => town.payables.get(part) ?? [],
  );

const ended = { paid: '订单已支付，请勿重复支付', closed: '订单已关闭', late: '订单已超时关闭' };

/** What this person has to pay under a number; refuses what can't be paid now. */
export function dueUnder(town: Town, payerId: string, orderNum: string) {
  const own = payablesUnder(town, orderNum).filter((payable) => payable.payerId === payerId);
  const parts = own.filter(({ state }) => state === 'open');
  const [first = own[0]] = parts;
  if (!first) refuse(400, '订单不存在');
  if (first.state !== 'open') refuse(400, ended[first.state]);
  for (const part of parts) {
    const obstacle = rulesOf(part).obstacle?.(town, part);
    if (obstacle) refuse(400, obstacle);
  }
  const deadlines = parts.flatMap(({ deadline }) => deadline ?? []);
  return {
    parts,
    cents: sumOf(parts, ({ cents }) => cents),
    deadline: deadlines.length ? Math.min(...deadlines) : undefined,
    methods: first.methods.filter((method) => parts.every((part) => part.methods.includes(method))),
  };
}

/** Pays a number, once. Only the balance touches the wallet, so seeds pay by WeChat to need no money. */
export function pay(town: Town, payerId: string, orderNum: string, method: PayMethod) {
  const { parts, cents, methods } = dueUnder(town, payerId, orderNum);
  if (!methods.includes(method)) refuse(400, '该订单不支持此支付方式');
  const fromWallet = method === payMethods.balance;
  if (fromWallet && balanceOf(town, payerId) < cents) refuse(400, '余额不足');
  for (const part of parts) {
    const { cents, channel, description, orderNum } = part;
    if (fromWallet) spend(town, { userId: payerId, cents, channel, description, orderNum });
    part.state = 'paid';
    part.payment = { method, at: town.now() };
    rulesOf(part).paid(town, part);
  }
}

/** Gives back into the payer's wallet, at most what is left of the payment; tells how much. */
export function refund(town: Town, orderNum: string, cents = Infinity) {
  const payable = town.payables.get(orderNum);
  if (payable?.state !== 'paid') return 0;
  const back = Math.min(cents, payable.cents - payable.refundedCents);
  const { payerId: userId, channel, description } = payable;
  credit(town, { userId, cents: back, channel, description: `${description}退款`, orderNum });
  payable.refundedCents += back;
  return back;
}

/** For a cancelled order: an open number can't be paid any more, a paid one is refunded whole. */
export function closePayable(town: Town, orderNum: string) {
  const payable = town.payables.get(orderNum);
  if (payable?.state === 'open') payable.state = 'closed';
  refund(town, orderNum);
}

export const hasOpenPayables = (town: Town, userId: string) =>
  [...town.payables.values()].some(({ payerId, state }) => payerId === userId && state === 'open');

onClock((town) => {
  for (const payable of town.payables.values()) {
    const { state, deadline = Infinity } = payable;
    if (state !== 'open' || deadline > town.now()) continue;
    payable.state = 'late';
    asOf(town, deadline, () => rulesOf(payable).late?.(town, payable));
  }
});
