import { useEffect, useState } from 'react';

import type { VehiclePictures } from '@/api/delivery/vehicles';
import { readVehiclePictures } from '@/core/storage/vehiclePictures';
import { isDataUri, useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';

/** The form's three pictures, which its photo pages leave in storage. */
export function useVehiclePictures(record: VehiclePictures) {
  const [read, setRead] = useState<VehiclePictures>();
  useEffect(() => void readVehiclePictures().then(setRead), []);
  const all = [
    read?.carPedestrianPhotoUrl,
    read?.vehicleLicenseAuxiliaryPictureUrl,
    read?.vehicleLicensePositivePictureUrl,
  ];
  const stored = useStoredPictures(all);

  /** One that can't be fetched is left out, and the server keeps its own. */
  async function collect() {
    const fetched = await Promise.all(all.map((picture) => stored.awaitData(picture ?? '')));
    const [photo, second, front] = fetched.map((each) => (isDataUri(each) ? each : undefined));
    return {
      carPedestrianPhotoCode: photo,
      vehicleLicenseAuxiliaryPictureCode: second,
      vehicleLicensePositivePictureCode: front,
    };
  }

  return { held: read ?? record, collect, refresh: () => void readVehiclePictures().then(setRead) };
}
