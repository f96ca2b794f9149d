import { useEffect, useState } from 'react';

import type { DataOf } from '@/api';
import { usePoll } from '@/core/hooks/usePoll';
import { useSubmit } from '@/core/input/useSubmit';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ChatView } from '@/widgets/chat/ChatView';
import { reportedWarning, useConversation } from '@/widgets/chat/useConversation';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { noting, turn } from '@/widgets/post/knownStates';
import { RelationBar } from './RelationBar';

type Contact = DataOf<'chatMessage/contactCloudStoreInit'>;

/** The private chat of two users of the cloud show. */
export default function CloudChatPage({ params }: ScreenProps<'CloudChatPage'>) {
  const { cloudStoreId } = params;
  const contact = useLoaded(() =>
    noting(HttpClient.get('chatMessage/contactCloudStoreInit', { cloudStoreId }), (data) => [
      ['follow', cloudStoreId, !!data.focusCloudStore],
    ]),
  );
  const [nowFollowed, setNowFollowed] = useState(false);
  const followed = nowFollowed || !!contact.data?.focusCloudStore;
  const follow = async () => {
    if (!followed && (await turn('follow', cloudStoreId, true, true))) setNowFollowed(true);
  };

  if (!contact.data) return <Screen loaded={contact} />;
  return (
    <Talk record={contact.data} cloudStoreId={cloudStoreId} followed={followed} follow={follow} />
  );
}

type TalkProps = { record: Contact; cloudStoreId: string; followed: boolean; follow: () => void };

function Talk({ record, cloudStoreId, followed, follow }: TalkProps) {
  const { push } = useNav();
  const { currentUserInfoDto: me, otherPartyUserInfoDto: other, reported } = record;
  const talk = useConversation(record);
  const [blocked, setBlocked] = useState(!!record.shieldCloudStore);
  const [menu, setMenu] = useState(false);
  usePoll(() => talk.poll('all'), 50_000);
  useHeaderActions({ switchRigh: () => setMenu(true) });
  useEffect(() => {
    if (reported === 0) ToastComponent.show(reportedWarning);
  }, [reported]);

  const send = async (messageType: number, messageContent: string) =>
    (await talk.post({ messageContent, messageType })).state === 200;
  const [block] = useSubmit(async () => {
    setMenu(false);
    const reply = await makeSure({
      key: `blocked ${cloudStoreId}`,
      send: (how) => HttpClient.post('cloudStore/shieldCloudStore', { cloudStoreId }, how),
      isDone: async () => {
        const { data } = await HttpClient.get('chatMessage/contactCloudStoreInit', {
          cloudStoreId,
        });
        return data && !!data.shieldCloudStore !== blocked;
      },
      message: blocked ? '已取消屏蔽' : '屏蔽成功',
    });
    if (reply.state !== 200) return;
    setBlocked(!blocked);
    ToastComponent.show(reply.message);
  });
  const report = () => {
    setMenu(false);
    push('ConversationReportPage', {
      source: 'report',
      otherPartyUserId: other.userId,
      otherPartyUserRole: other.role,
      userId: me.userId,
      userRole: me.role,
    });
  };

  return (
    <>
      <Screen
        loaded={talk.loaded}
        bar={<RelationBar blocked={blocked} followed={followed} block={block} follow={follow} />}
      >
        <ChatView rows={talk.rows} parties={record} send={send} />
      </Screen>
      {menu && (
        <ActionMenu
          actions={[
            { icon: 'pingbi1', label: blocked ? '取消屏蔽' : '屏蔽此人', press: block },
            { icon: 'jubao', label: '举报用户', press: report },
          ]}
          onClose={() => setMenu(false)}
        />
      )}
    </>
  );
}
