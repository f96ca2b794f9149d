import { useRef } from 'react';

/**
 * Hands every typed code of four digits to `check` at once. One that is being checked isn't checked
 * again; another one is.
 */
export function useWholeCode(check: (code: string) => Promise<unknown>) {
  const checking = useRef('');
  return (code: string) => {
    if (code.length !== 4 || code === checking.current) return;
    checking.current = code;
    void check(code).finally(() => {
      if (checking.current === code) checking.current = '';
    });
  };
}
