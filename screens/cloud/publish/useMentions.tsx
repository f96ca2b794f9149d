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
  /** The sheet opens with the reply to the tap, and with no other. */
  const opening = useRef(false);
  const list = usePagedList({
    query: count,
    enabled: count > 0,
    load: (page) => HttpClient.get('cloudStore/getUserFollowInfo', { keyWord, ...page }),
    rows: (data) => data.cloudStoreUserFansAndFollowDtoList,
    keyOf: ({ userId }) => userId,
    keepRows: true,
    endLineFrom: 11,
    onPage: (data) => {
      if (!opening.current) return;
      opening.current = false;
      if (data.cloudStoreUserFansAndFollowDtoList?.length) setShown(true);
      else ToastComponent.show('你还没有好友哦～');
    },
  });

  const choose = () => {
    opening.current = true;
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
