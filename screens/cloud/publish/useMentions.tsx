/*
 * Lets the writer of a post pick friends from a searchable, paged sheet, and returns the confirmed
 * picks, a function that starts the picking and the sheet to render. A tap first asks for the
 * unfiltered list; the sheet appears once that reply holds rows, while a reply without rows brings
 * a toast instead. Each search raises count, which is the list's query number, and the opening ref
 * remembers which of those numbers belongs to the tap.
 */
import { useRef, useState } from 'react';

import type { Friend } from '@/api/cloud/publishing';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { useChoice, type ChoiceRule } from '../useChoice';
import { FriendSheet } from './FriendSheet';

const friendsOfPost: ChoiceRule<Friend> = {
  idOf: ({ userId }) => userId,
  limit: { most: 10, refusal: '只能选择10个好友！' },
};

/** Whom a post is shown to. Ticks outlast the sheet, but count only once they were confirmed. */
export function useMentions() {
  const [mentioned, setMentioned] = useState<readonly Friend[]>([]);
  const ticks = useChoice(friendsOfPost);
  const [shown, setShown] = useState(false);
  const [{ keyWord, count }, setAsked] = useState({ keyWord: '', count: 0 });
  const search = (words: string) => setAsked({ keyWord: words, count: count + 1 });
  /** The query of the tap: the sheet opens with its reply, and once that has failed with none. */
  const opening = useRef(0);
  const list = usePagedList({
    query: count,
    enabled: count > 0,
    load: async (page) => {
      const reply = await HttpClient.get('cloudStore/getUserFollowInfo', { keyWord, ...page });
      // A failed opening query gives up its claim, so a later success under the same number can't
      // make the sheet pop up.
      if (reply.state !== 200 && opening.current === count) opening.current = 0;
      return reply;
    },
    rows: (data) => data.cloudStoreUserFansAndFollowDtoList,
    keyOf: ({ userId }) => userId,
    keepRows: true,
    endLineFrom: 11,
    onPage: (data) => {
      // Replies to searches typed in the sheet stop here, as their number is not the one of the
      // tap.
      if (opening.current !== count) return;
      opening.current = 0;
      if (data.cloudStoreUserFansAndFollowDtoList?.length) setShown(true);
      else ToastComponent.show('你还没有好友哦～');
    },
  });

  const choose = () => {
    // With count at 2 this marks 3, the number that search('') is about to set, so onPage
    // recognises the reply.
    opening.current = count + 1;
    search('');
  };
  const sheet = shown && (
    <FriendSheet
      list={list}
      ticks={ticks}
      onSearch={search}
      onClose={() => setShown(false)}
      onDone={() => {
        setMentioned(ticks.chosen);
        setShown(false);
      }}
    />
  );
  return { mentioned, choose, sheet };
}
