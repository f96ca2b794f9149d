import { useInsertionEffect, useRef, useState } from 'react';

/** A function that never changes and always runs the newest `run`: for timers and other screens. */
export function useNewest<Arguments extends unknown[], Result>(
  run: (...values: Arguments) => Result,
) {
  const newest = useRef(run);
  useInsertionEffect(() => {
    newest.current = run;
  });
  const [stable] = useState(
    () =>
      (...values: Arguments) =>
        newest.current(...values),
  );
  return stable;
}
