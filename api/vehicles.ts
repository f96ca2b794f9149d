import { get } from './operation';

export type VehiclePictures = {
  vehicleLicensePositivePictureUrl?: string;
  vehicleLicenseAuxiliaryPictureUrl?: string;
  carPedestrianPhotoUrl?: string;
};

/** What the vehicle form starts from. */
export type VehicleRecord = VehiclePictures & { id?: string; applyState?: number };

export const vehicles = {
  /** Without an id, for a new vehicle. */
  'vehicle/info/editVehicleInfoInit': get<{ id?: string }, VehicleRecord>({ signed: false }),
};
