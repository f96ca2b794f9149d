import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';

import { IntervalTimer } from './IntervalTimer';

export type ResendCountdownHandle = {
  /** A code was sent: counts from 60 again, unless a countdown is still running. */
  againTime: () => void;
};

type Props = {
  /** Seconds left when the screen opens. */
  count?: number;
  /** Whether the first code sent starts the countdown. */
  isFinish?: boolean;
  /** Hides the button and stops the count where it is. */
  paused?: boolean;
  /** Draws the button; 0 seconds left: a new code may be asked for. */
  children: (count: number) => ReactNode;
  ref?: Ref<ResendCountdownHandle>;
};

/** The seconds until a person may ask for another code. A tick draws nothing but the button. */
export function ResendCountdown({
  count: first = 0,
  isFinish = true,
  paused = false,
  children,
  ref,
}: Props) {
  const [countdown, setCountdown] = useState({ count: first, isFinish });
  useImperativeHandle(ref, () => ({
    againTime: () =>
      setCountdown((current) => (current.isFinish ? { count: 60, isFinish: false } : current)),
  }));
  if (paused) return null;
  return (
    <IntervalTimer
      interval={1000}
      onTimer={(passed) =>
        setCountdown(({ count, isFinish: finished }) => ({
          count: Math.max(0, count - passed),
          isFinish: finished || count === 0,
        }))
      }
    >
      {children(countdown.count)}
    </IntervalTimer>
  );
}
