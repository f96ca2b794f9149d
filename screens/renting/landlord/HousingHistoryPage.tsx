/*
 * Lists the events of the landlord's houses page by page, each drawn as a house card with the
 * actor and the move as tags and the time in the corner. A press goes through `openEvent`, which
 * picks the review page or the house's details by the status the event recorded.
 */
import { houseStatus, type ListedHouse } from '@/api/renting/houses';
import { hairline } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { factsOf, noHouses, timeText } from '../house/houseFacts';
import { HouseSummary } from '../house/HouseSummary';
import { dropReceipt } from '../house/receipt';
import { eventTags } from '../house/statusWords';

/**
 * The status is that of the event, not of the house today, so an old application still leads to
 * the review page.
 */
function openEvent(nav: Nav, { houseStatus: event, houseId }: ListedHouse) {
  if (event === houseStatus.pending) {
    nav.open('AuditingPage', { title: '房源认证', status: '审核中' });
    return;
  }
  // Clears a receipt that an earlier house may have left in storage before the details of this one
  // open.
  dropReceipt();
  nav.open('HRDetails', { role: 1, houseId });
}

/** Every move of the user's houses, with who made it. */
export default function HousingHistoryPage() {
  const nav = useNav();
  const list = usePagedList({
    endLineFrom: 5,
    needsData: true,
    load: (page) => HttpClient.post('houseLandlord/getHouseHistory', page),
    rows: (data) => data.houseBaseInfoDtoList,
    // One house can appear once per move, so its id alone would repeat; status and time tell its
    // events apart.
    keyOf: (event: ListedHouse) => `${event.houseId} ${event.houseStatus} ${event.updateTime}`,
  });
  return (
    <Screen>
      <PagedList list={list} gap={hairline} empty={noHouses}>
        {(event) => (
          <HouseSummary
            house={event}
            facts={factsOf(event)}
            tags={eventTags(event)}
            corner={<Text variant="tiny">{timeText(event.updateTime)}</Text>}
            onPress={() => openEvent(nav, event)}
          />
        )}
      </PagedList>
    </Screen>
  );
}
