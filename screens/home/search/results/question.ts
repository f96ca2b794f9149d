import { useRef, useState } from 'react';

import type { Reply } from '@/api';
import { locate, type Position } from '@/core/position';
import { readLocation } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { firstSorting, type Sorting, type SortScheme } from '@/widgets/product/sorting/sorting';
import { noKeyword } from '@/widgets/search/texts';

/** What each of the result lists asks with. */
export type Question = {
  /** What is in the box: it goes with the next first page, but asks nothing by itself. */
  keywords: string;
  /** Rises with each search, order or filter, also where it is the same as before. */
  submits: number;
  submit: () => void;
  /** Resolves with nothing, and has said so, where no place is known. */
  findPosition: () => Promise<Position | undefined>;
};

/** The reply to what can't be asked. */
export const emptyPage = {
  state: 200,
  message: '',
  data: { total: 0, hasNextPage: false },
} satisfies Reply<object>;

export function lacksKeyword({ keywords }: Question) {
  if (keywords.trim()) return false;
  ToastComponent.show(noKeyword);
  return true;
}

/** A list's order; choosing one asks the question anew. */
export function useSorting<Order>(scheme: SortScheme<Order>, { submit }: Question) {
  const [sorting, setSorting] = useState(firstSorting(scheme));
  const sort = (next: Sorting<Order>) => {
    setSorting(next);
    submit();
  };
  return [sorting, sort] as const;
}

async function storedPosition(nearServices: boolean) {
  if (nearServices) {
    const place = await readLocation('adcodeService');
    return (
      place && { latitude: place.serviceLatitude ?? 0, longitude: place.serviceLongitude ?? 0 }
    );
  }
  const place = await readLocation('adcodeShoppingMall');
  return (
    place && {
      latitude: place.shoppingMallhomeLatitude ?? 0,
      longitude: place.shoppingMallhomeLongitude ?? 0,
    }
  );
}

export function usePosition(nearServices: boolean): Question['findPosition'] {
  const known = useRef<Position>(undefined);
  return async () => {
    const position = known.current ?? (await storedPosition(nearServices)) ?? (await locate());
    if (!position) showSystemToast('定位失败，请先开启您的手机定位哦～');
    known.current = position;
    return position;
  };
}
