import type { VehiclePictures } from '@/api/vehicles';
import { DeviceStorage } from './DeviceStorage';

/** The vehicle form reads its pictures from storage: write them before opening it. */
export const saveVehiclePictures = ({
  vehicleLicensePositivePictureUrl,
  vehicleLicenseAuxiliaryPictureUrl,
  carPedestrianPhotoUrl,
}: VehiclePictures) =>
  Promise.all([
    DeviceStorage.save('vehicleLicenseUrl', {
      vehicleLicensePositivePictureUrl,
      vehicleLicenseAuxiliaryPictureUrl,
    }),
    DeviceStorage.save('carPedestrianPhotoUrl', { carPedestrianPhotoUrl }),
  ]);
