import { change, type None, read, contested } from '../operation';
import type { VehicleFace } from './vehicles';

/**
 * A vehicle in a fleet, or on its way into one. The person is the one on the other side: for a
 * captain the vehicle's driver, for a driver the captain.
 */
export type FleetEntry = VehicleFace & {
  id: string;
  userName: string;
  userAvatar: string;
  phoneNumber: string;
};

/** As the reader sees it; any other value has expired too. */
export const RequestState = { toAnswer: 0, awaited: 1, refused: 2, expired: 3 } as const;

export type FleetRequest = FleetEntry & { applyState: number; updateTime: string };

const entries = read.get<None, FleetEntry[]>({ signed: false, absent: [] });
const requests = read.get<None, FleetRequest[]>({ signed: false, absent: [] });

export const fleets = {
  /** The captain's side. */
  'vehicle/motorcade/vehicleManageList': entries,
  'vehicle/motorcade/vehicleManageApply': requests,
  'vehicle/motorcade/addManageVehicle': change.post<{ licensePlateNumber: string }, None>({
    signed: false,
  }),
  /** The member's side. */
  'vehicle/motorcade/motorcadeManageList': entries,
  'vehicle/motorcade/motorcadeManageApply': requests,
  'vehicle/motorcade/joinMotorcade': change.post<{ phoneNumber: string; vehicleId: string }, None>({
    signed: false,
  }),
  /** 0 confirms, 1 refuses. */
  'vehicle/motorcade/confirmOrRefuseApply': change.post<
    { id: string; confirmOrRefuse: 0 | 1 },
    None
  >({
    signed: false,
  }),
  /** 0 the captain removes the vehicle, 1 its driver leaves. */
  'vehicle/motorcade/removeOrOut': contested.post<{ id: string; removeOrOut: 0 | 1 }, None>({
    signed: false,
  }),
};
