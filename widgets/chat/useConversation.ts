import { useEffect, useState } from 'react';

import type { UserChatDto } from '@/api/personal/chat';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import {
  addressOf,
  mergeRows,
  newestMessageId,
  rowsOf,
  withHistoryNote,
  type ChatRow,
} from './chatRows';

export const reportedWarning = '对方已被举报，\n请注意自我防护！';

type Options = {
  /** Rows of the screen's own that follow the first load's. */
  follow?: (first: readonly ChatRow[]) => ChatRow[];
  /** False: the separators among newer entries are left out. */
  laterTimes?: boolean;
};

/** The rows of one talk, oldest first. It is loaded, and marked read, when the screen opens. */
export function useConversation(record: UserChatDto, { follow, laterTimes = true }: Options = {}) {
  const [rows, setRows] = useState<readonly ChatRow[]>([]);
  const address = addressOf(record);

  const load = useNewest(async (part: 'first' | 'all' | 'newer') => {
    const known = record.latestUserChatDetailDto?.id ?? record.latestChatMessageId;
    const anchor = part === 'first' ? known : newestMessageId(rows);
    const reply = await HttpClient.get('chatMessage/userConversation', {
      conversationSearchType: part === 'newer' ? 1 : 0,
      latestMessageId: anchor || '001',
      ...address,
      pageSize: 500,
      pageNum: 1,
    });
    if (reply.state !== 200) return reply;
    const arrived = rowsOf(reply.data.userConversationDetailDtoList ?? []);
    const onlyMessages = part === 'newer' && !laterTimes && anchor;
    const taken = onlyMessages ? arrived.filter(({ kind }) => kind === 'message') : arrived;
    const following = part === 'first' && follow ? follow(arrived) : [];
    setRows((held) => {
      const merged = mergeRows(held, [...taken, ...following]);
      return part !== 'newer' && arrived.length > 15 ? withHistoryNote(merged) : merged;
    });
    return reply;
  });
  const loaded = useLoaded(() => load('first'));

  const markRead = useNewest(() => void HttpClient.post('chatMessage/readChatMessage', address));
  useEffect(markRead, [markRead]);

  return {
    rows,
    setRows,
    loaded,
    address,
    load,
    /** For a poll, which also makes up for a first load that failed. */
    poll: (part: 'all' | 'newer') => (loaded.state === 'ready' ? load(part) : loaded.reload()),
  };
}
