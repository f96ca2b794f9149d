import { useRef, useState } from 'react';

import { useAfter } from '@/core/hooks/timers';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { noteChangedPost } from '@/widgets/post/CloudNewsHelper';

type Props = Pick<ScreenProps<'InformationDetailsPage'>, 'params' | 'back'>;

/** Tells the opener, by whichever way the details are left, what became of the post. */
export function useLeavingPost({ params: { newsId, refresh, refreshPage }, back }: Props) {
  const [gone, setGone] = useState(false);
  const changed = useRef(false);
  const left = useRef(false);

  const tellOpener = () => {
    if (gone) refreshPage?.();
    else if (changed.current) void noteChangedPost(newsId).then(() => refresh?.());
  };
  useLeave(() => {
    left.current = true;
    tellOpener();
  });
  useAfter(gone ? 1000 : undefined, back);

  return {
    noteChange: () => {
      changed.current = true;
      if (left.current) tellOpener();
    },
    /** Deleted or hidden; the answer may come after the screen was left. */
    noteGone: (message: string) => {
      ToastComponent.show(message);
      if (left.current) refreshPage?.();
      setGone(true);
    },
  };
}
