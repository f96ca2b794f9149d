/**
 * Tells whether a bill's payment state is zero, be it a number or a numeric string.
 */
export const isUnpaid = ({ paymentStatus }: { paymentStatus: number | string }) =>
  Number(paymentStatus) === 0;
