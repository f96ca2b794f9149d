/*
 * Shows what is due under an order number and takes the payment, from the balance at once or
 * through an outside app in two steps. The amount shown by pay/cashierInit is remembered, and
 * pay/prePay refuses if it has changed since. An outside payment waits in prepayments until
 * payOutside settles it, after comparing the amount once more. Both ways end in pay.
 */
import { randomUUID } from 'node:crypto';

import type { payments } from '@/api/shopping/payments';
import { settingsOf } from '@/sandbox/areas/accounts/settings';
import { balanceOf, yuan } from '@/sandbox/books/money';
import { orderPrefix } from '@/sandbox/books/numbers';
import { dueUnder, pay, payablesUnder, payMethods, type PayMethod } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { stationOf } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

/**
 * The amount is kept with the payment so that settling can tell whether the sum due has changed
 * since it was handed over.
 */
type Prepayment = { payerId: string; orderNum: string; method: PayMethod; cents: number };

export const emptyCheckstand = () => ({
  /** Payments handed to WeChat or Alipay, by the id that the paying app names when it is done. */
  prepayments: new Map<string, Prepayment>(),
  /** What each person last read at the checkstand of a number: a payment names no amount. */
  shownCents: new Map<string, number>(),
});

/**
 * The key uses the caller and not the payer, so a clerk and the keeper each have their own last
 * shown amount for the same number.
 */
const visitOf = (call: Call<{ orderNum: string }>) =>
  `${signedIn(call).userId} ${call.params.orderNum}`;

/** A clerk pays the station's purchases and top-ups as its keeper, with the keeper's password. */
function payerOf(town: Town, call: Call<{ orderNum: string }>) {
  const caller = signedIn(call);
  const station = stationOf(town, caller.userId);
  const { purchase, smsTopUp } = orderPrefix;
  const isStations = [purchase, smsTopUp].some((prefix) => call.params.orderNum.startsWith(prefix));
  // Both conditions are needed: station staff still pay for their private orders themselves, and
  // someone without a station pays as themselves whatever the number's prefix.
  return station && isStations ? personOf(town, station.keeperId) : caller;
}

type Operations = Pick<typeof payments, Extract<keyof typeof payments, `pay/${string}`>>;

export const checkstandHandlers: Handlers<Operations> = {
  'pay/cashierInit'(town, call) {
    const { userId } = payerOf(town, call);
    const { cents, deadline, methods } = dueUnder(town, userId, call.params.orderNum);
    town.shownCents.set(visitOf(call), cents);
    return {
      orderRealPayAmount: cents / 100,
      orderRealPayAmountStr: yuan(cents),
      userAccount: balanceOf(town, userId) / 100,
      payEndTime: deadline === undefined ? undefined : timeText(deadline),
      supportPayMethodDto: { supportPayMethodList: methods.map((payMethod) => ({ payMethod })) },
    };
  },

  'pay/supportPayMethod': () => ({
    supportPayMethodList: Object.values(payMethods).map((payMethod) => ({ payMethod })),
  }),

  'pay/prePay'(town, call) {
    const payer = payerOf(town, call);
    const { orderNum, payMethod, password } = call.params;
    const { cents, methods } = dueUnder(town, payer.userId, orderNum);
    // Without an earlier visit to the checkstand there is nothing to compare, so the current
    // amount stands in and the check passes.
    const shown = town.shownCents.get(visitOf(call)) ?? cents;
    if (shown !== cents) refuse(400, '订单金额已变化，请确认后再支付');
    if (payMethod === undefined) refuse(400, '请选择支付方式');
    const method = methods.find((each) => each === payMethod);
    if (method === undefined) refuse(400, '该订单不支持此支付方式');
    if (method === payMethods.balance) {
      const { usesPayPassword, payPassword } = settingsOf(town, payer);
      // Settings are the payer's, so a clerk needs the keeper's password. If a password is
      // required but none has been set, the payment is refused as well.
      if (usesPayPassword && (!payPassword || password !== payPassword)) refuse(37, '支付密码错误');
      pay(town, payer.userId, orderNum, method);
      return { payMethod };
    }
    const prepayId = randomUUID();
    // Nothing is paid yet: the random id is what the outside app hands back once the user has paid
    // there.
    town.prepayments.set(prepayId, { payerId: payer.userId, orderNum, method, cents });
    const request = { prepayId, amount: yuan(cents) };
    return method === payMethods.weChat
      ? { payMethod, wxPayDto: { appId: 'wx-sandbox', wxRespBody: request } }
      : { payMethod, aliPayDto: { aliRespBody: String(new URLSearchParams(request)) } };
  },

  'pay/paymentSchedule'(town, call) {
    const { userId } = payerOf(town, call);
    // A number can cover several payables, so only the payer's own are judged. The schedule is 2
    // when all of them are paid and 1 as long as one is not.
    const own = payablesUnder(town, call.params.orderNum).filter(
      ({ payerId }) => payerId === userId,
    );
    if (!own.length) refuse(400, '订单不存在');
    return { paymentSchedule: own.every(({ state }) => state === 'paid') ? 2 : 1 };
  },
};

/** What WeChat or Alipay tells the server once the user has paid there. */
function settlePrepayment(town: Town, prepayId: string) {
  const { payerId, orderNum, method, cents } =
    town.prepayments.get(prepayId) ?? refuse(400, '支付单不存在');
  if (dueUnder(town, payerId, orderNum).cents !== cents) refuse(400, '订单金额已变化');
  pay(town, payerId, orderNum, method);
  // Removed only after pay has gone through, so a failed payment can be tried again with the same
  // id. Once settled, the id is unknown and a repeat is refused.
  town.prepayments.delete(prepayId);
}

export const checkstandActs: Acts = {
  payOutside: (town, { prepayId }) => settlePrepayment(town, String(prepayId)),
};
