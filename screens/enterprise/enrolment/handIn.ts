/*
 * Sends an application form through `makeSure` and supplies the question that tells whether it has
 * taken effect: the partner's progress is read from the server and compared with the one the form
 * should bring.
 */
import type { ApplyProgress } from '@/api/enterprise/agents';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import type { Partner } from '../recruitment/progress';

const progressPaths = {
  areaAgent: 'apply/areaAgentApplyProgress',
  logistics: 'apply/logisticsBrokerApplyProgress',
} as const;

/** Hands in a form that brings the application to this progress. */
export const handIn = <Answer extends { state: number; message: string }>(
  source: Partner,
  progress: ApplyProgress,
  form: object,
  send: (how: Quietly) => Promise<Answer>,
) =>
  makeSure({
    key: `application ${source} ${progress}`,
    form,
    send,
    isDone: async () => {
      // `Number` lets a progress sent as text match, so '2' equals 2. A reply without data counts
      // as not done.
      const { data } = await HttpClient.get(progressPaths[source], {});
      return data && Number(data.applyProgress) === progress;
    },
    message: '提交成功',
  });
