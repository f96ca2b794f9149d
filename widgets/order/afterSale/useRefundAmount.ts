import { useEffect, useRef, useState } from 'react';

import type { RefundCeiling } from '@/api/shopping/afterSale';
import { useNewest } from '@/core/hooks/useNewest';
import { capped } from './formRules';

/** Nothing where the server didn't answer. */
export type CeilingAnswer = Promise<RefundCeiling | undefined>;

type Awaited = { answer: CeilingAnswer; typedIs: 'cleared' | 'capped' };

const unknown = { maxRefundAmount: 0, maxRefundAmountStr: '' };

/** The typed amount under the server's ceiling. Only the answer for the goods chosen now counts. */
export function useRefundAmount(first?: RefundCeiling) {
  const [ceiling, setCeiling] = useState(first ?? unknown);
  const [text, setText] = useState('');
  const newest = useRef<Awaited>({ answer: Promise.resolve(first), typedIs: 'capped' });
  const left = useRef(false);
  useEffect(() => {
    left.current = false;
    return () => {
      left.current = true;
    };
  }, []);

  const expectCeiling = useNewest((answer: CeilingAnswer, typedIs: Awaited['typedIs']) => {
    const mine = { answer, typedIs };
    newest.current = mine;
    void answer.then((arrived) => {
      if (!arrived || newest.current !== mine) return;
      setCeiling(arrived);
      setText((typed) => (mine.typedIs === 'cleared' ? '' : capped(typed, arrived)));
    });
  });

  /** For submitting; nothing if it can't be had, or the goods were changed or the form left meanwhile. */
  const currentCeiling = useNewest(async (askAgain: () => CeilingAnswer) => {
    const { answer } = newest.current;
    const stillCounts = (one: CeilingAnswer) => newest.current.answer === one && !left.current;
    // What stood in the field at the press is what the person means.
    newest.current.typedIs = 'capped';
    const arrived = await answer;
    if (!stillCounts(answer)) return undefined;
    if (arrived) return arrived;
    const again = askAgain();
    expectCeiling(again, 'capped');
    const second = await again;
    return stillCounts(again) ? second : undefined;
  });

  const type = (typed: string) => setText(capped(typed, ceiling));
  return { text, type, ceiling, expectCeiling, currentCeiling };
}

export type RefundAmount = ReturnType<typeof useRefundAmount>;
