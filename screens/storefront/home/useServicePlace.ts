/*
 * Settles which place the storefront searches around and opens the chooser for another one. On
 * mount it reads the stored choice and the last general location, and looks for the phone where
 * either is missing. The place to search around lives in state, while the phone's names sit in a
 * ref that is read when the chooser opens.
 */
import { useEffect, useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useNav } from '@/core/navigation/useNav';
import { readLocation } from '@/core/storage/locationRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { findPhonePlace, readChosenPlace, type ServicePlace } from '../servicePlace';

const unknown = '定位';

type Named = Omit<ServicePlace, 'latitude' | 'longitude'>;

/** The place that was chosen, else the phone's; `searches` counts how often that was settled. */
export function useServicePlace() {
  const { open } = useNav();
  const [found, setFound] = useState<{ place?: ServicePlace; searches: number }>({ searches: 0 });
  const phone = useRef<Named>({});

  const settle = (place: ServicePlace | undefined) =>
    setFound(({ searches }) => ({ place, searches: searches + 1 }));

  const begin = useNewest(async () => {
    const [chosen, last] = await Promise.all([readChosenPlace(), readLocation('adcode')]);
    // Settled before the phone is looked for, so a slow position can't hold up the chosen place.
    if (chosen) settle(chosen);
    const here = chosen && last ? undefined : await findPhonePlace();
    // Province and city prefer the fresh finding; the address prefers the last record.
    phone.current = {
      provinceName: here?.provinceName ?? last?.locationProvince,
      cityName: here?.cityName ?? last?.locationCity,
      addressName: last?.locationAddressName ?? here?.addressName,
    };
    // Settles even an undefined place: `searches` goes from 0 to 1, which tells "none found" from
    // "still looking".
    if (!chosen) settle(here);
  });
  useEffect(() => void begin(), [begin]);

  const { place } = found;
  const choose = () => {
    // A coordinate of 0 counts as missing; `readChosenPlace` fills gaps with 0.
    if (!place?.latitude || !place.longitude) {
      ToastComponent.show('请先返回首页选择你当前的位置哦～');
      return;
    }
    open('ChoiceLocationAddr', {
      source: 'service',
      latitude: place.latitude,
      longitude: place.longitude,
      provinceName: place.provinceName ?? unknown,
      cityName: place.cityName ?? unknown,
      addressName: place.addressName ?? '地址',
      locationProvince: phone.current.provinceName ?? unknown,
      locationCity: phone.current.cityName ?? unknown,
      locationAddressName: phone.current.addressName ?? unknown,
      // If no choice is stored, the place from when the chooser was opened is settled again, and
      // the count still rises.
      refresh: () => void readChosenPlace().then((chosen) => settle(chosen ?? place)),
    });
  };
  return { ...found, choose };
}
