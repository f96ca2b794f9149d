import type { Consumer } from '@/api/delivery/deliveryIssuing';

type Standing = Partial<
  Record<keyof Pick<Consumer, 'applyState' | 'staffState'>, number | string | null>
>;

/** Where "认证企业" leads someone of this standing; with some, nowhere. */
export function entryFor({ applyState, staffState }: Standing) {
  if (applyState === undefined || applyState === null) return 'form';
  switch (Number(applyState)) {
    case 1:
      return 'underReview';
    case 4:
      return 'refused';
    case 3:
      return (['waitingStaff', 'acceptedStaff'] as const)[Number(staffState ?? NaN)] ?? 'form';
    default:
      return undefined;
  }
}
