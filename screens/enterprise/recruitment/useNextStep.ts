import { useState } from 'react';

import { applyProgresses } from '@/api/enterprise/agents';
import { useNav } from '@/core/navigation/useNav';
import { auditAt, type Partner } from './progress';

const formTitles = { areaAgent: '成为区县代理', logistics: '成为物流经纪人' };

/** Enrolling, or for whoever has, a look at the progress. */
export function useNextStep(source: Partner, openedAt?: number) {
  const { open } = useNav();
  // The audit page comes back without parameters.
  const [applyProgress] = useState(openedAt);
  const mayEnrol = applyProgress === applyProgresses.notEnrolled;
  const takeStep = () =>
    mayEnrol
      ? open('ApplyAreaAgentPage', { title: formTitles[source], source })
      : open('AuditingPage', auditAt(source, applyProgress));
  return { mayEnrol, takeStep };
}
