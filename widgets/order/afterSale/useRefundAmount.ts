import { useEffect, useRef, useState } from 'react';

import type { RefundCeiling } from '@/api/shopping/afterSale';
import { useNewest } from '@/core/hooks/useNewest';
import { capped } from './formRules';

/** Nothing where the server didn't answer. */
export type CeilingAnswer = Promise<RefundCeiling | undefined>;

const unknown = { maxRefundAmount: 0, maxRefundAmountStr: '' };

/** The typed amount under the server's ceiling. Only the answer for the goods chosen now counts. */
export function useRefundAmount(first?: RefundCeiling) {
  /** While `outdated`, the ceiling is that of other goods. */
  const [field, setField] = useState({ text: '', ceiling: first ?? unknown, outdated: false });
  const newest = useRef<CeilingAnswer>(Promise.resolve(first));
  const left = useRef(false);
  useEffect(() => {
    left.current = false;
    return () => {
      left.current = true;
    };
  }, []);

  const type = (typed: string) =>
    setField((held) => ({
      ...held,
      text: held.outdated ? typed : capped(typed, held.ceiling),
    }));

  const expectCeiling = useNewest((answer: CeilingAnswer) => {
    newest.current = answer;
    setField((held) => ({ ...held, outdated: true }));
    void answer.then((arrived) => {
      if (!arrived || newest.current !== answer) return;
      setField(({ text }) => ({
        text: capped(text, arrived),
        ceiling: arrived,
        outdated: false,
      }));
    });
  });

  /** What was typed was meant for the goods before. */
  const startAnew = useNewest((answer: CeilingAnswer) => {
    type('');
    expectCeiling(answer);
  });

  /** For submitting; nothing if it can't be had, or the goods were changed or the form left meanwhile. */
  const currentCeiling = useNewest(async (askAgain: () => CeilingAnswer) => {
    const answer = newest.current;
    const stillCounts = (one: CeilingAnswer) => newest.current === one && !left.current;
    const arrived = await answer;
    if (!stillCounts(answer)) return undefined;
    if (arrived) return arrived;
    const again = askAgain();
    expectCeiling(again);
    const second = await again;
    return stillCounts(again) ? second : undefined;
  });

  return { ...field, type, expectCeiling, startAnew, currentCeiling };
}

export type RefundAmount = ReturnType<typeof useRefundAmount>;
