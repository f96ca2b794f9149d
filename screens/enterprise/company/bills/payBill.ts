import type { Nav } from '@/core/navigation/useNav';

export const isUnpaid = ({ paymentStatus }: { paymentStatus: number | string }) =>
  Number(paymentStatus) === 0;

/** `paid` runs when the page that tells of the payment is left. */
export const payBill = (nav: Nav, orderNum: string, paid: () => void) =>
  nav.open('CheckstandPage', { orderNum, source: 'orderList', refresh: paid });
