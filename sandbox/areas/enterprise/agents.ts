import type { agents, ApplyProgress } from '@/api/agents';
import { applicationOf, type Application } from '@/sandbox/books/applications';
import { signedIn, type Handlers } from '@/sandbox/server/call';

const progress = {
  first: { draft: 0, pending: 1, approved: 2, refused: 3 },
  last: { draft: 2, pending: 4, approved: 5, refused: 6 },
} as const;

export const progressOf = (application?: Pick<Application, 'state' | 'round'>): ApplyProgress =>
  application ? progress[application.round > 1 ? 'last' : 'first'][application.state] : 0;

export const agentHandlers: Handlers<typeof agents> = {
  'apply/areaAgentApplyProgress': (town, call) => ({
    applyProgress: progressOf(applicationOf(town, signedIn(call).userId, 'agent')),
  }),
  'apply/logisticsBrokerApplyProgress': (town, call) => ({
    applyProgress: progressOf(applicationOf(town, signedIn(call).userId, 'broker')),
  }),
};
