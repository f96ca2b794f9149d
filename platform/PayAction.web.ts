/*
 * Plays an Alipay payment, with the order text parsed into its fields.
 */
import { playPayment } from './playedApps.web';

export const PayAction = {
  pay: (orderText: string) =>
    playPayment('支付宝', '#1677ff', Object.fromEntries(new URLSearchParams(orderText))),
};
