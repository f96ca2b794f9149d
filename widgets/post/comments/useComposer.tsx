import { useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useNav } from '@/core/navigation/useNav';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ReplyBar } from './ReplyBar';
import { sayOnce } from './sayOnce';
import type { Thread } from './thread';

type Options<Entry> = {
  onSent: () => void;
  onReport: (entry: Entry) => void;
  /** The bar stays open under the warning about a refused text. */
  staysOnRefusal?: boolean;
  /** An entry stays the one that is answered however its menu is closed, not only by "取消". */
  keepsAnswered?: boolean;
};

export const commentPrompt = '壮士请留言';

/** Writing into a thread: the bar, whom it answers, an entry's menu. The host draws `overlays`. */
export function useComposer<Entry, Data extends { total?: number }>(
  thread: Thread<Entry, Data>,
  { onSent, onReport, staysOnRefusal = false, keepsAnswered = false }: Options<Entry>,
) {
  const { isInFront } = useNav();
  const [draft, setDraft] = useState('');
  const [writing, setWriting] = useState(false);
  const [answered, setAnswered] = useState<Entry>();
  const [menuOf, setMenuOf] = useState<Entry>();
  const [refused, setRefused] = useState(false);
  const drafts = useRef(0);

  /** A new draft, to an entry or to what they all stand under. */
  const begin = useNewest((entry?: Entry) => {
    drafts.current++;
    setDraft('');
    setAnswered(thread.nested ? entry : undefined);
    setMenuOf(undefined);
    setWriting(true);
  });
  const openMenu = useNewest((entry: Entry) => {
    setMenuOf(entry);
    if (thread.nested) setAnswered(entry);
  });
  const close = () => {
    drafts.current++;
    setDraft('');
    setAnswered(undefined);
    setWriting(false);
  };
  const send = async (text: string) => {
    const sentDraft = drafts.current;
    const { state } = await sayOnce(thread, text, answered);
    if (state === 200) onSent();
    if (state === 200 && !isInFront()) ToastComponent.show('评论成功');
    if (state === 819) setRefused(true);
    if (sentDraft !== drafts.current) return;
    if (state === 200) setDraft('');
    if (state === 200 || (state === 819 && !staysOnRefusal)) setWriting(false);
  };

  const placeholder = answered === undefined ? commentPrompt : `@${thread.said(answered).name}`;
  const overlays = (
    <>
      {menuOf !== undefined && (
        <ActionMenu
          actions={[
            { icon: 'icon_yundian_news', label: '评论', press: () => begin(menuOf) },
            {
              icon: 'jubao',
              label: '举报',
              press: () => {
                setMenuOf(undefined);
                onReport(menuOf);
              },
            },
          ]}
          onCancel={() => setMenuOf(undefined)}
          onClose={() => {
            setMenuOf(undefined);
            if (thread.nested && !keepsAnswered) close();
          }}
        />
      )}
      {writing && (
        <ReplyBar
          text={draft}
          placeholder={placeholder}
          send={send}
          onChangeText={setDraft}
          onClose={close}
        />
      )}
      {refused && <SensitiveContentWarning closesAround onClose={() => setRefused(false)} />}
    </>
  );
  return { draft, placeholder, begin, resume: () => setWriting(true), openMenu, overlays };
}
