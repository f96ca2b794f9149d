import { useEffect, useState } from 'react';

import { roles } from '@/api/common/roles';
import { usePoll } from '@/core/hooks/usePoll';
import { useSubmit } from '@/core/input/useSubmit';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { messageKinds, type ChatRow } from '@/widgets/chat/chatRows';
import { ChatView } from '@/widgets/chat/ChatView';
import { reportedWarning, useConversation } from '@/widgets/chat/useConversation';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ProductPrompt, promptRow, wantsPrompt } from './ProductPrompt';

/** The chat between two parties of a deal, whose record the opener has asked for. */
export default function ChatPage({ params }: ScreenProps<'ChatPage'>) {
  const { push } = useNav();
  const { item, productId = '', cloudStoreId = '', userRole } = params;
  const { currentUserInfoDto: me, otherPartyUserInfoDto: other, productSimpleDto } = item;
  const [shown, setShown] = useState<'menu' | 'warning'>();
  const talk = useConversation(item, {
    laterTimes: false,
    follow: (first) => (productSimpleDto && wantsPrompt(first, productId) ? [promptRow] : []),
  });
  usePoll(() => talk.poll('newer'), 40_000);
  useHeaderActions({ switchRight: () => setShown('menu') });

  const warns = talk.loaded.state === 'ready' && item.reported === 0;
  useEffect(() => {
    if (warns) ToastComponent.show(reportedWarning);
  }, [warns]);

  const post = async (messageType: number, messageContent: string) => {
    const reply = await talk.post({ messageContent, messageType, cloudStoreId }, [819]);
    if (reply.state === 819) setShown('warning');
    return reply.state === 200;
  };
  const send = async (messageType: number, messageContent: string) =>
    (await talk.load('newer')).state === 200 && post(messageType, messageContent);

  const [sendCard] = useSubmit(async () => {
    talk.setRows((rows) => rows.filter((row) => row !== promptRow));
    if (await post(messageKinds.product, productId)) return;
    talk.setRows((rows): ChatRow[] => [...rows, promptRow]);
  });
  const openProduct = () =>
    push('ProductDetails', {
      productId,
      cloudStoreId,
      source: userRole === roles.station ? 'purchase' : '',
    });

  const close = () => setShown(undefined);
  const report = () => {
    close();
    push('ConversationReportPage', {
      source: 'report',
      otherPartyUserId: other.userId,
      otherPartyUserRole: other.role,
      userId: me.subjectId,
      userRole: me.role,
    });
  };

  return (
    <>
      <Screen loaded={talk.loaded}>
        <ChatView
          rows={talk.rows}
          parties={item}
          maxUnits={140}
          send={send}
          prompt={
            productSimpleDto && (
              <ProductPrompt product={productSimpleDto} onOpen={openProduct} onSend={sendCard} />
            )
          }
        />
      </Screen>
      {shown === 'menu' && (
        <ActionMenu
          actions={[{ icon: 'jubao', label: '举报用户', press: report }]}
          onClose={close}
        />
      )}
      {shown === 'warning' && <SensitiveContentWarning closesAround onClose={close} />}
    </>
  );
}
