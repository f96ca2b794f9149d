/*
 * Draws one paged category of messages for the notice pages, which supply how a page is fetched,
 * where its rows lie and how one message looks. usePagedList holds the list and gets markRead as
 * its onPage, so reading is reported for the category as a whole.
 */
import type { ReactNode } from 'react';

import { space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { PagedSource } from '@/widgets/kit/lists/paging';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import type { MessageSide } from '../../params';
import { sideOf } from '../sides';

type Props<Message, Data extends object> = Pick<
  PagedSource<Message, Data>,
  'load' | 'rows' | 'endLineFrom'
> & {
  params: MessageSide;
  /** The category that is marked read after every page. */
  marks?: number;
  children: (message: Message) => ReactNode;
};

/** The screen of one category of messages. */
export function MessageList<Message extends { id?: string }, Data extends object>({
  params,
  marks,
  load,
  rows,
  endLineFrom = 4,
  children,
}: Props<Message, Data>) {
  const markRead = () => {
    // Without marks nothing is posted here, which leaves a page free to report its messages one by
    // one.
    if (marks === undefined) return;
    const chatRoleList = sideOf(params.source).roles;
    void HttpClient.post('commonMessage/readMessage', { chatRoleList, messageTypeSet: [marks] });
  };
  const list = usePagedList({
    load: ({ pageSize, pageNum }) => load({ pageSize, pageNum }),
    rows,
    // A message without an id is keyed by its whole content, so two such messages with equal
    // fields would share a key.
    keyOf: (message) => message.id ?? JSON.stringify(message),
    endLineFrom,
    onPage: markRead,
  });
  return (
    <Screen>
      <PagedList
        list={list}
        edge={space.edge}
        nextPageAt="rest"
        empty={{ img: 'img_no_result', content: '暂无消息' }}
      >
        {children}
      </PagedList>
    </Screen>
  );
}
