import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { FleetSide } from './fleetSides';

/** The captain removes the vehicle, or its driver leaves; tells whether that was done. */
export async function endMembership({ end: { removeOrOut, toast } }: FleetSide, id: string) {
  const reply = await HttpClient.post('vehicle/motorcade/removeOrOut', { id, removeOrOut });
  if (reply.state === 200 && toast) ToastComponent.show(toast);
  return reply.state === 200;
}
