import { get, type None } from './operation';

/**
 * 0 not enrolled; of the first review 1 waiting, 2 passed, 3 failed; of the last 4 waiting, 5 passed,
 * 6 failed.
 */
export type ApplyProgress = 0 | 1 | 2 | 3 | 4 | 5 | 6;

export const agents = {
  'apply/areaAgentApplyProgress': get<None, { applyProgress: ApplyProgress }>({ signed: 'either' }),
  'apply/logisticsBrokerApplyProgress': get<None, { applyProgress: ApplyProgress }>({
    signed: 'either',
  }),
};
