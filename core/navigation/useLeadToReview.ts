import { updateParams } from '.';
import { useLeadOn } from './useLeadOn';
import { useNav } from './useNav';

/**
 * For an application that was sent. A refusal that it was opened from doesn't go on saying so, and
 * for someone who has left, the form's first step closes with it.
 */
export function useLeadToReview(title: string, closeFirstStep?: () => void) {
  const { open } = useNav();
  const leadOn = useLeadOn('提交成功');
  const review = { title, status: '审核中' } as const;
  return () =>
    leadOn(
      () => open('AuditingPage', review),
      () => {
        updateParams('AuditingPage', review);
        closeFirstStep?.();
      },
    );
}
