/*
 * Lists suppliers' invitations in two tabs, pending and handled, and lets the pending ones be
 * ignored. The tab is the list's query and picks the message type to ask for. Rows are marked
 * `pending` as they arrive, and a card's button depends on that mark, not on the tab. Ignoring
 * posts to the server first and then drops the row locally.
 */
import { useState } from 'react';

import { invitationStates, supplierOperations, type Invitation } from '@/api/station/buyerCenter';
import { accents, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { InvitationCard } from './InvitationCard';

const tabs = [{ title: '待处理' }, { title: '已处理' }];

/** What suppliers have offered the station. */
export default function InvitationPage() {
  const [tab, setTab] = useState(0);
  const pending = tab === 0;
  const list = usePagedList({
    query: tab,
    keepRows: true,
    load: (page) =>
      HttpClient.get('stationProduct/getStationInvitation', {
        ...page,
        messageType: pending ? invitationStates.pending : invitationStates.handled,
      }),
    // One tab's cards stay until the other's have come, so each knows its own.
    rows: (data) => data.stationInvitationProductDtoList?.map((each) => ({ ...each, pending })),
    keyOf: ({ stationInvitationId }) => stationInvitationId,
    endLineFrom: 6,
  });

  // On any state but 200 the card stays and nothing is shown from here.
  const ignore = async ({ stationInvitationId: id, supplierContactDto }: Invitation) => {
    const reply = await HttpClient.post('stationProduct/ignorePush', {
      supplierId: supplierContactDto?.supplierId ?? '',
      stationInvitationInfoId: id,
      operationType: supplierOperations.ignoreInvitation,
    });
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    // The tab may have changed while the request ran. Checking `pending` spares a card with the
    // same id that has come in under the handled tab.
    list.drop((each) => each.pending && each.stationInvitationId === id);
  };

  return (
    <Screen>
      <StatusTabs tabs={tabs} chosen={tab} choose={setTab} accent={accents.station} />
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={4}
        empty={{ img: 'img_no_result', content: '暂无邀约记录' }}
      >
        {(invitation) => (
          <InvitationCard
            invitation={invitation}
            onIgnore={invitation.pending ? () => ignore(invitation) : undefined}
          />
        )}
      </PagedList>
    </Screen>
  );
}
