import { useEffect, useRef, useState } from 'react';

import type { UserChatDto } from '@/api/personal/chat';
import { sendEvent, useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import {
  addressOf,
  mergeRows,
  messageKinds,
  newestMessageId,
  rowsOf,
  withHistoryNote,
  type ChatRow,
} from './chatRows';

export const reportedWarning = '对方已被举报，\n请注意自我防护！';

type Outgoing = { messageType: number; messageContent: string; cloudStoreId?: string };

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
  const loaded = useLoaded((shown) => load(shown ? 'newer' : 'first'));

  /** Ids of the messages sent from here: the same words said twice are two messages. */
  const arrivedIds = useRef(new Set<string>());
  const newestRows = useNewest(() => rows);
  const hasArrived = async (sent: Outgoing, before: readonly ChatRow[]) => {
    const { data } = await load('newer');
    if (!data) return undefined;
    const [message] = [...newestRows(), ...rowsOf(data.userConversationDetailDtoList ?? [])]
      .filter((row) => !before.some(({ key }) => key === row.key))
      .flatMap((row) => (row.kind === 'message' ? row.message : []))
      .filter(({ selfSend }) => selfSend === 1)
      // A picture comes back as an address, which can't be compared.
      .filter(({ messageType, messageContent }) =>
        sent.messageType === messageKinds.picture
          ? messageType === messageKinds.picture
          : messageContent === sent.messageContent,
      )
      .filter(({ id }) => !arrivedIds.current.has(String(id)));
    if (message) arrivedIds.current.add(String(message.id));
    return !!message;
  };

  /** What got no reply is looked for in the talk, or it would be offered to be sent again. */
  const post = async (message: Outgoing, silent: readonly number[] = []) => {
    const send = (how: Quietly) =>
      HttpClient.post(
        'chatMessage/sendChatMessage',
        { ...message, ...address },
        { silent: [...silent, ...how.silent] },
      );
    const before = newestRows();
    const reply = await makeSure({
      key: `message to ${address.otherPartySubjectId} ${message.messageContent}`,
      send,
      isDone: () => hasArrived(message, before),
    });
    if (reply.data) arrivedIds.current.add(String(reply.data.messageId));
    if (reply.state === 200) sendEvent('messageSent');
    return reply;
  };

  /** For a poll, which also makes up for a first load that failed. */
  const poll = (part: 'all' | 'newer') => (loaded.state === 'ready' ? load(part) : loaded.reload());
  useEvent('messageSent', () => void poll('newer'));

  const markRead = useNewest(() => void HttpClient.post('chatMessage/readChatMessage', address));
  useEffect(markRead, [markRead]);

  return {
    rows,
    setRows,
    loaded,
    load,
    post,
    poll,
  };
}
