import { useEffect, useState } from 'react';

import type { Reply } from '@/api';
import { useNewest } from '@/core/hooks/useNewest';

/**
 * An amount that the server works out from a form. `requote` forgets it at once, and runs `ask`
 * when the form has taken the changes made with it; `ask` gives nothing while there is too little
 * to ask with. Only the newest request is heard. The third value tells that none is under way.
 */
export function useQuote<Quote>(ask: () => Promise<Reply<Quote> | undefined>, first?: Quote) {
  const [round, setRound] = useState(0);
  const [answer, setAnswer] = useState({ round, quote: first });
  const askNow = useNewest(ask);
  useEffect(() => {
    if (round === 0) return;
    let newest = true;
    void askNow().then((reply) => {
      if (newest) setAnswer({ round, quote: reply?.data });
    });
    return () => {
      newest = false;
    };
  }, [round, askNow]);
  const requote = () => setRound((before) => before + 1);
  const answered = answer.round === round;
  return [answered ? answer.quote : undefined, requote, answered] as const;
}
