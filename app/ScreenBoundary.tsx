import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/widgets/kit/page/ErrorBoundary';
import { SystemErrorView } from './SystemErrorView';

type Props = { children: ReactNode; button: string; afterwards?: () => void };

/** An error thrown by one screen costs only that screen. */
export function ScreenBoundary({ children, button, afterwards }: Props) {
  return (
    <ErrorBoundary
      instead={(retry) => (
        <SystemErrorView
          btnText={button}
          onClickBtn={() => {
            retry();
            afterwards?.();
          }}
        />
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
