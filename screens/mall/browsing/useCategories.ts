/*
 * Keeps the mall's categories and the one that is chosen, and loads them from the server. The
 * first level and the hot ones come in one reply when the hook is mounted; what lies below another
 * category is fetched when that one is chosen and kept by its id.
 */
import { startTransition, useEffect, useState } from 'react';

import type { Category, CategoryInit } from '@/api/shopping/mall';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';

/** The mall's categories; "" is 热门, the first one. */
export function useCategories() {
  const [chosen, setChosen] = useState('');
  const [all, setAll] = useState<CategoryInit>({});
  const [children, setChildren] = useState<Record<string, Category[]>>({});

  // A refused reply changes nothing, so what was loaded before stays on the screen.
  const load = useNewest(async (id: string) => {
    if (id === '') {
      const reply = await HttpClient.get('productCategory/storeProductCategoryInit', {});
      if (reply.state === 200) setAll(reply.data);
      return;
    }
    const reply = await HttpClient.get('productCategory/productCategorySimpleInfo', {
      parentCategoryId: id,
    });
    // The same answer again is dropped, since a new object would draw the categories anew for
    // nothing.
    if (reply.state !== 200 || JSON.stringify(reply.data) === JSON.stringify(children[id])) return;
    // The goods come first.
    startTransition(() => setChildren((known) => ({ ...known, [id]: reply.data })));
  });
  useEffect(() => void load(''), [load]);

  const firstLevel = [{ id: '', categoryName: '热门' }, ...(all.firstLevelCategory ?? [])];
  return {
    /** As the category page takes it. */
    data: { ...all, firstLevelCategory: firstLevel },
    firstLevel,
    chosen,
    below: (chosen === '' ? all.hotCategory : children[chosen]) ?? [],
    // The choice counts at once. Categories known from an earlier visit are shown while the server
    // is asked again; otherwise the list below is empty until the reply.
    choose: (id: string) => {
      setChosen(id);
      void load(id);
    },
    // Returns the promise of the load, so a refresh can wait for it.
    reload: () => load(chosen),
  };
}
