/*
 * Shows the landlord's own houses under tabs by status, with a floating button to add one. The
 * chosen tab supplies the statuses to load, and each row offers editing and relisting while its
 * house is idle. After a successful relisting the row calls back to the page, which corrects the
 * loaded rows in place instead of fetching them again. Leaving the page leads to the main tabs.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { houseStatus, type ManagedHouse } from '@/api/renting/houses';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import { useHoldBack } from '@/core/navigation/useHoldBack';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { bar, changeTags, factsOf, noHouses } from '../house/houseFacts';
import { HouseSummary } from '../house/HouseSummary';
import { dropReceipt } from '../house/receipt';
import { landlordTag } from '../house/statusWords';
import { useHouseList } from '../house/useHouseList';

const { pending, refused, onOffer, depositPaid, occupied, idle } = houseStatus;
const green = accents.renting.main;

/**
 * The chosen tab is kept as an index into this list and starts at 0, so the first entry is what
 * the page opens with. One tab may gather several statuses, as the last does with pending and
 * refused.
 */
const tabs: { title: string; statusList: number[] }[] = [
  { title: '全部', statusList: Object.values(houseStatus) },
  { title: '代租中', statusList: [onOffer] },
  { title: '待处理', statusList: [depositPaid] },
  { title: '入住中', statusList: [occupied] },
  { title: '空闲', statusList: [idle] },
  { title: '认证', statusList: [pending, refused] },
];

const goHome = (nav: Nav) => nav.open('Main');

/** The houses that the user has listed. */
export default function HousingResourcePage() {
  const nav = useNav();
  const [tab, setTab] = useState(0);
  const { statusList } = tabs[tab]!;
  // The tab goes along as `query` because `load` depends on it through `statusList`; the two must
  // change together.
  const { list, days } = useHouseList({
    query: tab,
    endLineFrom: 5,
    load: (page) =>
      HttpClient.get('houseLandlord/getHouseBaseInfoByStatus', { statusList, ...page }),
    rows: (data) => data.houseBaseInfoDtoList,
  });
  // Both ways back, the held one here and the header's left action below, go to the same place.
  useHoldBack(true, () => goHome(nav));
  useHeaderActions({
    switchLeft: () => goHome(nav),
    switchRight: () => nav.open('HousingHistoryPage'),
  });

  // Marks the house as pending first, then drops it if this tab doesn't hold pending houses. Under
  // "空闲" the list is [idle], so the row goes; under "全部" it stays and shows its new status. Other
  // rows pass the filter untouched.
  const relisted = useNewest((houseId: string) =>
    list.change((rows) =>
      rows
        .map((row) => (row.houseId === houseId ? { ...row, houseStatus: pending } : row))
        .filter((row) => row.houseId !== houseId || statusList.includes(pending)),
    ),
  );

  return (
    <Screen>
      <StatusTabs tabs={tabs} chosen={tab} choose={setTab} accent={accents.renting} />
      <PagedList list={list} gap={hairline} empty={noHouses}>
        {(house) => <OwnHouse house={house} days={days} relisted={relisted} />}
      </PagedList>
      <DebouncedTouchable
        accessibilityLabel="新增房源"
        style={styles.add}
        Click={() => nav.push('AddHousingResourcePage')}
      >
        <IconFont name="icon_fabu" size={scaleSize(24)} color={green} />
      </DebouncedTouchable>
    </Screen>
  );
}

/**
 * Pending and refused houses have a review to show; the others go to their details. A refusal
 * carries its reason along, or an empty text when the house has none.
 */
function openHouse(nav: Nav, { houseId, houseStatus: status, refuseReason }: ManagedHouse) {
  const audit = { title: '房屋认证', houseId };
  if (status === pending) return nav.push('AuditingPage', { ...audit, status: '审核中' });
  if (status === refused) {
    const approvalRecommend = refuseReason ?? '';
    return nav.push('AuditingPage', { ...audit, status: '认证失败', approvalRecommend });
  }
  // The stored receipt has one key for all houses, so it is emptied before another house's details
  // open.
  dropReceipt();
  nav.push('HRDetails', { role: 1, houseId });
}

type RowProps = { house: ManagedHouse; days: number; relisted: (houseId: string) => void };

function OwnHouse({ house, days, relisted }: RowProps) {
  const nav = useNav();
  const { houseId, houseStatus: status, beforeStatus } = house;
  // Sends the current status along with the one before it. The row is changed only after the
  // server has agreed; on another reply it stays idle and its buttons remain.
  const [relist] = useSubmit(async () => {
    const reply = await HttpClient.post('houseLandlord/upHouseBaseInfo', {
      beforeStatus,
      houseId,
      houseStatus: status,
    });
    if (reply.state !== 200) return;
    ToastComponent.show('上架成功');
    relisted(houseId);
  });
  // The word of the status is used twice, as a tag and at the end of the facts. Status 0 is left
  // out of the facts by the truth test, so its word "认证中" appears once on the card.
  const tag = landlordTag(status);
  const edit = () => nav.open('AddHousingResourcePage', { houseId });
  // Only an idle house has buttons. For the others `corner` is `false`, which the card treats as
  // no corner at all.
  return (
    <HouseSummary
      house={house}
      facts={factsOf(house) + (status ? bar + tag.text : '')}
      tags={[...changeTags(house, days), tag]}
      onPress={() => openHouse(nav, house)}
      corner={
        status === idle && (
          <>
            <PillButton small look="outlined" color={green} style={styles.edit} onPress={edit}>
              编辑
            </PillButton>
            <PillButton small look="outlined" color={green} onPress={relist}>
              代租
            </PillButton>
          </>
        )
      }
    />
  );
}

/**
 * Half of it is the radius, which makes the button a circle.
 */
const disc = scaleSize(52);

/**
 * The add button floats over the list at the lower right, so it stays in reach while the rows
 * scroll.
 */
const styles = StyleSheet.create({
  edit: { borderColor: accents.renting.pale, backgroundColor: accents.renting.pale },
  add: {
    position: 'absolute',
    right: scaleSize(16),
    bottom: scaleSize(80),
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(0,0,0,0.18)',
  },
});
