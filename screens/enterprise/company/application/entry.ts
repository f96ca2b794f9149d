/*
 * Turns the states of a person's application and staff membership into the name of the next step.
 * Either state may be a number or a numeric string, so both pass through Number before they are
 * compared.
 */
import { applyStates } from '@/api/common/applications';
import type { Consumer } from '@/api/delivery/deliveryIssuing';

type Standing = Partial<
  Record<keyof Pick<Consumer, 'applyState' | 'staffState'>, number | string | null>
>;

/** Where "认证企业" leads someone of this standing; with some, nowhere. */
export function entryFor({ applyState, staffState }: Standing) {
  // This has to come first, because Number(null) is 0 and would be taken for a state.
  if (applyState === undefined || applyState === null) return 'form';
  switch (Number(applyState)) {
    case applyStates.pending:
      return 'underReview';
    case applyStates.refused:
      return 'refused';
    case applyStates.approved:
      // The staff state is an index into the two names: '1' gives acceptedStaff, 0 gives
      // waitingStaff. A 3 lies past the end and falls to the form. Null becomes NaN first, as it
      // would otherwise turn into 0 and read as waiting.
      return (['waitingStaff', 'acceptedStaff'] as const)[Number(staffState ?? NaN)] ?? 'form';
    default:
      return undefined;
  }
}
