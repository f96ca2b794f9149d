/*
 * Keeps a vehicle's pictures on the phone as two records, both sides of the licence under one key
 * and the photo under another, so that either can be saved without touching the other. Reading
 * merges the two into one object, and dropping deletes both.
 */
import type { VehiclePictures } from '@/api/delivery/vehicles';
import { DeviceStorage } from './DeviceStorage';

const keys = ['vehicleLicenseUrl', 'carPedestrianPhotoUrl'] as const;

export const saveVehicleLicence = ({
  vehicleLicensePositivePictureUrl,
  vehicleLicenseAuxiliaryPictureUrl,
}: VehiclePictures) =>
  DeviceStorage.save('vehicleLicenseUrl', {
    vehicleLicensePositivePictureUrl,
    vehicleLicenseAuxiliaryPictureUrl,
  });

export const saveVehiclePhoto = ({ carPedestrianPhotoUrl }: VehiclePictures) =>
  DeviceStorage.save('carPedestrianPhotoUrl', { carPedestrianPhotoUrl });

/** The vehicle form reads its pictures from storage: write them before opening it. */
export const saveVehiclePictures = (pictures: VehiclePictures) =>
  Promise.all([saveVehicleLicence(pictures), saveVehiclePhoto(pictures)]);

export const dropVehiclePictures = () => Promise.all(keys.map(DeviceStorage.delete));

/** A record that can't be read counts as absent. */
export const readVehicleRecord = (key: (typeof keys)[number]) =>
  DeviceStorage.get<VehiclePictures>(key).catch(() => null);

export async function readVehiclePictures(): Promise<VehiclePictures> {
  const [licence, photo] = await Promise.all(keys.map(readVehicleRecord));
  // Spreading null adds nothing: with the photo alone stored, the result holds no licence fields.
  return { ...licence, ...photo };
}
