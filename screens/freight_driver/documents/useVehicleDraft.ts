import { useEffect, useState } from 'react';

import type { VehiclePictures } from '@/api/delivery/vehicles';
import { readVehicleRecord } from '@/core/storage/vehiclePictures';

/** What the vehicle form has stored under a key, else its record's; nothing until that was read. */
export function useVehicleDraft(
  key: Parameters<typeof readVehicleRecord>[0],
  record: VehiclePictures | undefined,
) {
  const [stored, setStored] = useState<VehiclePictures | null>();
  useEffect(() => void readVehicleRecord(key).then(setStored), [key]);
  return stored === null ? (record ?? {}) : stored;
}
