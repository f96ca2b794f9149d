/*
 * Lists the houses the leaser has collected, with buttons to let one go, ring its contact number
 * or book a viewing. Each button carries a closure over its own house as its action, so the card's
 * onButton has only to run what it is handed. Rows come from useHouseList, and uncollecting takes
 * one out of that same list.
 */
import type { CollectedHouse } from '@/api/renting/houses';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useHouseList } from '../house/useHouseList';
import { LeaserHouseCard } from './LeaserHouseCard';
import { dial, goBrowsing } from './lists';

const empty = { img: 'img_no_collect', content: '收藏空空如也...' } as const;

export default function HouseCollection() {
  const nav = useNav();
  const { list, days } = useHouseList({
    endLineFrom: 3,
    load: (page) => HttpClient.get('houseLeaser/getHouseLeaserCollectInfoByGet', page),
    rows: (data) => data.houseLeaserCollectVos,
  });

  const uncollect = async (houseId: string) => {
    const reply = await HttpClient.post('houseLeaser/deleteLeaserCollectHouse', { houseId });
    // A refused removal ends here, so the row stays and no success is announced.
    if (reply.state !== 200) return;
    ToastComponent.show('取消成功');
    // Matched by house id rather than position, which may have shifted while the reply was
    // awaited.
    list.drop((row) => row.houseId === houseId);
  };
  const buttonsOf = ({ houseId, contactPhone, isInvalid }: CollectedHouse) => [
    { label: '取消收藏', action: () => uncollect(houseId) },
    { label: '电话联系', action: () => dial(contactPhone) },
    {
      label: '立即预约',
      // isInvalid 0 gives this button the filled look; any other value leaves it plain.
      action: () => nav.open('AppointmentHouse', { houseId }),
      green: isInvalid === 0,
    },
  ];

  return (
    <Screen>
      <PagedList list={list} gap={space.gap} empty={{ ...empty, ...goBrowsing(nav) }}>
        {(house) => (
          <LeaserHouseCard
            itemObj={house}
            saveOrUpdateDay={days}
            showImg
            buttons={buttonsOf(house)}
            onButton={(run) => run()}
            onPress={() =>
              nav.open('HRDetails', { role: 2, houseId: house.houseId, type: 'collect' })
            }
          />
        )}
      </PagedList>
    </Screen>
  );
}
