/*
 * Shows a chat on rows made up in memory, with tabs that switch between a talk of 3 messages and
 * one of 500. Talk holds the rows, and both a poll and the send handler append to them.
 */
import { useState } from 'react';

import { roles } from '@/api/common/roles';
import type { ChatParty } from '@/api/personal/chat';
import { usePoll } from '@/core/hooks/usePoll';
import { messageKinds, type ChatRow } from '@/widgets/chat/chatRows';
import { ChatView } from '@/widgets/chat/ChatView';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';

const party = (userNickName: string): ChatParty => ({
  userId: userNickName,
  subjectId: userNickName,
  role: roles.customer,
  userNickName,
  userAvatarUrl: '',
});
const parties = { currentUserInfoDto: party('我'), otherPartyUserInfoDto: party('店家') };
const lengths = [3, 500];

/**
 * The number becomes both the message id and the row key, so a caller must pass one not yet in the
 * list. For a picture the content doubles as the resource URL.
 */
function said(number: number, selfSend: number, text = `第${number}条`, type = 0): ChatRow {
  const id = String(number);
  const message = { id, selfSend, messageType: type, messageContent: text };
  const resourceUrl = type === messageKinds.picture ? text : undefined;
  return { kind: 'message', key: id, message: { ...message, resourceUrl } };
}

/** A short talk and a long one, in which the other side goes on writing. */
export default function Chat() {
  // Also the key of Talk, so a switch of tabs remounts it and drops the appended rows.
  const [chosen, setChosen] = useState(0);
  const tabs = lengths.map((length) => ({ title: `${length}条` }));
  return (
    <Screen>
      <StatusTabs tabs={tabs} chosen={chosen} choose={setChosen} />
      <Talk key={chosen} length={lengths[chosen]!} />
    </Screen>
  );
}

function Talk({ length }: { length: number }) {
  // Sides alternate from the index: message 1 gets selfSend 0, message 2 gets 1.
  const [rows, setRows] = useState(() =>
    Array.from({ length }, (_, index) => said(index + 1, index % 2)),
  );
  // Rows are only ever appended, so length plus one is a free number. The functional update keeps
  // a row that was sent since the last render.
  usePoll(() => setRows((held) => [...held, said(held.length + 1, 0)]), 5000);
  const send = async (type: number, content: string) => {
    setRows((held) => [...held, said(held.length + 1, 1, content, type)]);
    return true;
  };
  return <ChatView rows={rows} parties={parties} maxUnits={140} send={send} />;
}
