/*
 * Takes a share code from the server's reply to the clipboard, then to the dialog and an optional
 * toast. The `code` state is what shows the dialog, and leaving the dialog clears it.
 */
import { useState } from 'react';

import type { Reply } from '@/api';
import { useSubmit } from '@/core/input/useSubmit';
import { writeClipboard } from '@/platform/clipboard';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ShareCodeCopyDialog } from './ShareCodeCopyDialog';

/** `share(ask)` has the server make a code for a friend, and copies it; the screen draws `dialog`. */
export function useShareCode(copiedToast?: string) {
  const [code, setCode] = useState<{ text: string; copied: boolean }>();
  const [share] = useSubmit(async (ask: () => Promise<Reply<string>>) => {
    const reply = await ask();
    // Any other state ends here, with clipboard and dialog left as they were.
    if (reply.state !== 200) return;
    const copied = await writeClipboard(reply.data);
    // Set after a failed copy too, so that the code can still be copied by hand.
    setCode({ text: reply.data, copied });
    if (copied && copiedToast) ToastComponent.show(copiedToast);
  });
  const dialog = code !== undefined && (
    <ShareCodeCopyDialog
      shareCode={code.text}
      copied={code.copied}
      clickExit={() => setCode(undefined)}
    />
  );
  return { share, dialog };
}
