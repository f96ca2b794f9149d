import { useState } from 'react';

import { allTicked, toggled, type Ticks } from '@/widgets/product/ticking/ticks';

/** Which of the listed ids are ticked. Every mark is computed, so it stays true when a page comes. */
export function useTicks(listed: readonly string[]) {
  const [chosen, setChosen] = useState<Ticks>([]);
  const ticks = chosen.filter((id) => listed.includes(id));
  return {
    ticks,
    /** The tick that stands for these ids. */
    tickOf: (ids: readonly string[]) => ({
      on: allTicked(ticks, ids),
      press: () => setChosen(toggled(ticks, ids)),
    }),
    clear: () => setChosen([]),
  };
}
