import { useState } from 'react';

import { toggled } from '@/core/input/toggled';

const nothing = { keys: [] as readonly string[], all: false };

/** Which of the listed rows are ticked. "全选" stays ticked when a later page adds rows. */
export function useSelection(listed: readonly string[]) {
  const [{ keys, all }, set] = useState(nothing);
  const tick = (next: readonly string[]) =>
    set({ keys: next, all: next.length > 0 && next.length === listed.length });
  const stillListed = keys.filter((key) => listed.includes(key));
  if (stillListed.length < keys.length) tick(stillListed);
  return {
    keys,
    all,
    toggle: (key: string) => tick(toggled(keys, key)),
    toggleAll: () => tick(all ? [] : listed),
    clear: () => set(nothing),
  };
}
