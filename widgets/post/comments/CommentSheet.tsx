import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { CommentField } from './CommentField';
import { CommentRow } from './CommentRow';
import type { Thread } from './thread';
import { useComposer } from './useComposer';

type Props<Entry, Data extends { total?: number }> = {
  thread: Thread<Entry, Data>;
  /** Receives the number of entries with every page that comes. */
  getLength?: (total: number) => void;
  onFirstPage?: (entries: Entry[], total: number) => void;
  /** See `useComposer`. */
  keepsAnswered?: boolean;
  /** The sheet has been closed by then. */
  onReport: (entry: Entry) => void;
  onClose: () => void;
};

/** Comments over the dimmed screen, to be read, answered and reported: `{open && <CommentSheet>}`. */
export function CommentSheet<Entry, Data extends { total?: number }>({
  thread,
  getLength,
  onFirstPage,
  keepsAnswered,
  onReport,
  onClose,
}: Props<Entry, Data>) {
  const { said, nested } = thread;
  const list = usePagedList({
    ...thread,
    endLineFrom: 3,
    onPage: (data, pageNum) => {
      const total = Number(data.total ?? 0);
      getLength?.(total);
      if (pageNum === 1) onFirstPage?.([...(thread.rows(data) ?? [])], total);
    },
  });
  const scroller = useRef<PagedListHandle>(null);
  const total = useListed(list, (listed) => listed.total);
  const { draft, placeholder, begin, resume, openMenu, overlays } = useComposer(thread, {
    keepsAnswered,
    onSent: () => {
      // The newest stands first.
      scroller.current?.scrollTo(0, false);
      void list.reload();
    },
    onReport: (entry) => {
      onClose();
      onReport(entry);
    },
  });

  return (
    <>
      <BottomSheet title={`评论（${total}）`} style={styles.sheet} onClose={onClose}>
        <PagedList ref={scroller} list={list} empty={{ img: 'img_no_news', content: '还没有评论' }}>
          {(entry) => (
            <CommentRow
              said={said(entry)}
              onAnswer={nested ? () => begin(entry) : undefined}
              onClickMore={() => openMenu(entry)}
            />
          )}
        </PagedList>
        <CommentField draft={draft} placeholder={placeholder} onPress={resume} />
      </BottomSheet>
      {overlays}
    </>
  );
}

const styles = StyleSheet.create({ sheet: { height: scaleSize(520) } });
