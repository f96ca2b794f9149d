/*
 * Runs a payment from the press of the button to its outcome and supplies the prompts it may need
 * on the way. A payment from the balance first passes local checks of money and password; the
 * others go straight to the server. The state asking decides which prompt is shown, and a full
 * password in the sheet submits again by itself. A refusal clears the prompts and calls onRefused,
 * while onPaid runs only after the balance was charged, the payment was found done, or the outside
 * app reported success.
 */
import { useState } from 'react';

import type { CashierRecord } from '@/api/shopping/payments';
import { useSubmit } from '@/core/input/useSubmit';
import { isSigningIn } from '@/core/navigation';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isRefused } from '@/core/net/refusalOf';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { payOutside } from '@/widgets/pay/payOutside';
import { PasswordSheet } from './PasswordSheet';

type Options = {
  orderNum: string;
  payMethod?: number;
  cashier?: CashierRecord;
  onPaid: () => void;
  /** What is due may have changed, or have been paid elsewhere. */
  onRefused: () => unknown;
};

const readPasswordRecord = () => HttpClient.get('userPersonalCenter/getUserPayPasswordInfo', {});

/** Asks the server how far the payment is, until it has answered once. */
function askSchedule(orderNum: string) {
  // Any reply ends the interval, whatever progress it tells. While signing in, a tick is skipped
  // but the timer goes on, so asking resumes afterwards.
  const stop = () => clearInterval(timer);
  const timer = setInterval(() => {
    if (!isSigningIn()) void HttpClient.get('pay/paymentSchedule', { orderNum }).then(stop);
  }, 5000);
  return stop;
}

/** One payment at a time, from the press to the answer of the balance, WeChat or Alipay. */
export function usePayment({ orderNum, payMethod, cashier, onPaid, onRefused }: Options) {
  const { open } = useNav();
  const record = useLoaded(readPasswordRecord);
  const [password, setPassword] = useState('');
  const [asking, setAsking] = useState<'password' | 'wrong' | 'notSet'>();

  // Typed digits never outlive a change made here: without an argument the prompt closes, with
  // 'password' an empty sheet opens.
  const askAnew = (next?: 'password') => {
    setPassword('');
    setAsking(next);
  };

  const mayUseBalance = async (digits: string) => {
    // Comes before the password, so nobody types one for a payment that can't succeed.
    if (cashier && cashier.userAccount < cashier.orderRealPayAmount) {
      ToastComponent.show('您的余额不足，请选择其他的支付方式支付哦～');
      return false;
    }
    // If the record failed to load with the page it is read once more here; a second failure ends
    // the attempt before anything is sent.
    const known = record.data ?? (await readPasswordRecord()).data;
    if (!known) return false;
    record.setData(known);
    // Only 0 demands a password. Then six digits pass, while '' opens the sheet, or the notSet
    // dialog if none was ever set.
    if (known.usePassword !== 0) return true;
    if (known.setPassword === 0) setAsking('notSet');
    else if (digits.length < 6) setAsking('password');
    else return true;
    return false;
  };

  const [submit, paying] = useSubmit(async (digits: string) => {
    if (payMethod === undefined) return ToastComponent.show('请选择一种支付方式支付');
    if (payMethod === 0 && !(await mayUseBalance(digits))) return;
    const reply = await makeSure({
      key: `payment ${orderNum}`,
      // A clerk's own record doesn't tell that the station's wallet has a password: only 37 does.
      send: ({ silent }) =>
        HttpClient.post(
          'pay/prePay',
          { orderNum, payMethod, password: digits },
          { silent: digits ? silent : [...silent, 37] },
        ),
      // Lets an attempt whose reply was lost be recognised as paid, which is the case at schedule
      // 2.
      isDone: async () => {
        const { data } = await HttpClient.get('pay/paymentSchedule', { orderNum });
        return data && data.paymentSchedule === 2;
      },
    });
    // Without digits, 37 means one is needed; with digits, that they were wrong.
    if (reply.state === 37) return setAsking(digits ? 'wrong' : 'password');
    if (isRefused(reply)) {
      askAnew();
      return onRefused();
    }
    // The sheet has no button: it asks for the digits again.
    if (reply.state !== 200) return setPassword('');
    // The sheet closes before the outside app opens.
    setAsking(undefined);
    // A balance payment is complete with the reply, and one that was found done must not be
    // started outside a second time.
    const paid =
      payMethod === 0 ||
      reply.found ||
      (await payOutside(
        { ...reply.data, payMethod },
        {
          notInstalled: '找不到微信应用，请安装最新版微信',
          meanwhile: () => askSchedule(orderNum),
        },
      ));
    if (paid) onPaid();
  });

  const toPayPwd = (source: 'set' | 'edit') => {
    askAnew();
    open('SetPayPwdPage', { source });
  };
  // The dialog closes after its action, which may have asked for the sheet already.
  const closeDialog = () => setAsking((shown) => (shown === 'password' ? shown : undefined));

  const prompts = (
    <>
      {asking === 'password' && (
        <PasswordSheet
          password={password}
          busy={paying}
          onChange={(digits) => {
            setPassword(digits);
            // The digits are passed on directly, because password still holds the previous five in
            // this render.
            if (digits.length === 6) submit(digits);
          }}
          onClose={() => askAnew()}
        />
      )}
      {asking === 'wrong' && (
        <ConfirmDialog
          plain
          content="支付密码错误，请重试"
          boldContent
          leftBtnText="忘记密码"
          rightBtnText="重试"
          onLeft={() => toPayPwd('edit')}
          action={() => askAnew('password')}
          onClose={closeDialog}
        />
      )}
      {asking === 'notSet' && (
        <ConfirmDialog
          plain
          title="支付密码"
          content="您还未设置支付密码哦～"
          boldContent
          rightBtnText="去设置"
          action={() => toPayPwd('set')}
          onClose={closeDialog}
        />
      )}
    </>
  );
  return { pay: () => submit(password), paying, prompts };
}
