import { roles } from '@/api/common/roles';
import type { Provider } from '@/sandbox/books/delivery/providers';
import { minute } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { promisedAt } from './views';

/** A driver who takes an order late in its window still has this long to come. */
const approach = 20 * minute;

const isDone = (order: { endedAt?: number; cancellation?: string }) =>
  !!order.endedAt && !order.cancellation;

/** When each of a provider's orders was finished, and whether its time was kept. */
export const deliveriesOf = (town: Town, { userId, role }: Provider) =>
  role === roles.rider
    ? town.errands
        .filter((errand) => errand.riderId === userId && isDone(errand))
        .map((errand) => ({ at: errand.endedAt!, punctual: errand.endedAt! <= promisedAt(errand) }))
    : town.freightOrders
        .filter((order) => order.carrier?.driverId === userId && isDone(order))
        .map(({ endedAt, reachedAt, endsAt, carrier }) => ({
          at: endedAt!,
          punctual: reachedAt! <= Math.max(endsAt, carrier!.takenAt + approach),
        }));
