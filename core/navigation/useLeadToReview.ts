import { updateParams } from '.';
import { useLeadOn } from './useLeadOn';
import { useNav } from './useNav';

/** For an application that was sent. A refusal that it was opened from doesn't go on saying so. */
export function useLeadToReview(title: string) {
  const { open } = useNav();
  const leadOn = useLeadOn('提交成功');
  const review = { title, status: '审核中' } as const;
  return () =>
    leadOn(
      () => open('AuditingPage', review),
      () => updateParams('AuditingPage', review),
    );
}
