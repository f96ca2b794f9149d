import { open } from '@/core/navigation';

export const isUnpaid = ({ paymentStatus }: { paymentStatus: number | string }) =>
  Number(paymentStatus) === 0;

/** `paid` runs when the page that tells of the payment is left. */
export const payBill = (orderNum: string, paid: () => void) =>
  open('CheckstandPage', { orderNum, source: 'orderList', refresh: paid });
