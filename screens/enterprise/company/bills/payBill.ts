import type { Bill } from '@/api/enterprise/companyBills';
import type { Nav } from '@/core/navigation/useNav';

export const isUnpaid = ({ paymentStatus }: { paymentStatus: number | string }) =>
  Number(paymentStatus) === 0;

type Outcomes = {
  /** Runs when the page that tells of the payment is left. */
  paid: () => void;
  /** Rides have joined or left the bill since it was shown. */
  changed: (amount: string) => void;
};

export const payBill = (
  nav: Nav,
  bill: Pick<Bill, 'enterpriseBillNum' | 'billAmountStr'>,
  { paid, changed }: Outcomes,
) =>
  nav.open('CheckstandPage', {
    orderNum: bill.enterpriseBillNum,
    source: 'orderList',
    refresh: paid,
    onAmount: (amount) => {
      if (Number(amount) !== Number(bill.billAmountStr)) changed(amount);
    },
  });
