/*
 * Ends one membership through `makeSure`, handing it the post together with a check that reads the
 * side's list again to see whether the entry is gone.
 */
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { FleetSide } from './fleetSides';

/** The captain removes the vehicle, or its driver leaves; tells whether that was done. */
export async function endMembership({ end, listPath }: FleetSide, id: string) {
  const { removeOrOut, toast } = end;
  const reply = await makeSure({
    key: `membership ${id}`,
    send: (how) => HttpClient.post('vehicle/motorcade/removeOrOut', { id, removeOrOut }, how),
    isDone: async () => {
      const { data: left } = await HttpClient.get(listPath, {});
      // An empty list counts as done; a reply without a list gives undefined, neither yes nor no.
      return left?.every((each) => each.id !== id);
    },
  });
  if (reply.state === 200 && toast) ToastComponent.show(toast);
  return reply.state === 200;
}
