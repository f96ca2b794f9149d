import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { DataOf } from '@/api';
import { ExpressOrderStatus, parcelRoles, type ExpressOrderRow } from '@/api/station/parcels';
import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { stationBlue } from '../orders/look';
import { statusOf } from '../orders/orderRules';
import { SearchPill } from '../orders/SearchPill';
import { useStationActions, type Moved } from '../orders/useStationActions';
import { DeskBar } from './DeskBar';
import { DeskFilter } from './DeskFilter';
import {
  deskQuery,
  kinds,
  lists,
  rememberSubTab,
  showsToday,
  unfilteredView,
  type DeskView,
} from './deskQuery';
import { noOrders, StationCard, useStationOrders } from './stationOrders';

const sendTitle = (row: ExpressOrderRow) =>
  statusOf(row) === ExpressOrderStatus.unconfirmed ? '代发详情' : '揽件详情';

/** A station's open orders: parcels on its shelf, and parcels that it is to send. */
export default function ExpressPage({ back }: ScreenProps<'ExpressPage'>) {
  const { open, isInFront } = useNav();
  // Counted, because choosing again what is shown loads it again.
  const [{ view, choices }, setShown] = useState({ view: unfilteredView(0), choices: 0 });
  const show = (next: DeskView) => {
    rememberSubTab(next);
    setShown({ view: next, choices: choices + 1 });
  };
  const { kind, filter } = view;
  const isToday = showsToday(view);

  const firstPageAt = useRef(0);
  const list = useStationOrders(
    choices,
    ({ pageSize, pageNum }) => {
      if (pageNum === 1) firstPageAt.current = now();
      const query = deskQuery(view, firstPageAt.current);
      return { expressOrderType: kind, checkHistory: 0, pageSize, pageNum, ...query };
    },
    (row) => !lists(view, statusOf(row)),
  );
  useReturned(list.reread);
  // An order that left the list would bring the next one's button under an insisting finger.
  const settle = (moved?: Moved) => {
    if (!moved) return list.reload();
    const { orderNums, orderStatus } = moved;
    return list.change((rows) =>
      rows.map((row) => (orderNums.includes(row.orderNum) ? { ...row, orderStatus } : row)),
    );
  };
  const { run, dialogs } = useStationActions(settle, ToastComponent.show);

  const [conditions, setConditions] = useState<DataOf<'station/express/searchCondition'>>();
  const readConditions = useNewest(async () => {
    const { data } = await HttpClient.get('station/express/searchCondition', {});
    setConditions(data);
    return data;
  });
  useEffect(() => void readConditions(), [readConditions]);
  const drawer = useRef<DrawerHandle>(null);
  const [openFilter] = useSubmit(async () => {
    if ((conditions ?? (await readConditions())) && isInFront()) drawer.current?.show();
  });
  const filtered =
    filter.itemTypeIdSet.length + filter.expressIdSet.length > 0 || (!isToday && !!filter.days);
  const filterColor = filtered ? stationBlue : colors.textSoft;

  return (
    <Screen
      bar={<DeskBar kind={kind} back={back} choose={(chosen) => show(unfilteredView(chosen))} />}
    >
      <StatusTabs
        tabs={kinds[kind].subTabs}
        chosen={view.subTab}
        accent={accents.errand}
        choose={(subTab) => show({ ...view, subTab })}
      />
      <View style={styles.tools}>
        <View style={styles.fill}>
          <SearchPill
            onScan={
              kind === 0 ? () => open('ScanScreen', { userRole: parcelRoles.station }) : undefined
            }
          >
            <TouchableOpacity
              accessibilityRole="button"
              style={[styles.fill, styles.tool, styles.search]}
              onPress={() => open('SearchResultPage', { expressOrderType: kind, checkHistory: 0 })}
            >
              <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
              <Text variant="body" color="faint">
                {kinds[kind].placeholder}
              </Text>
            </TouchableOpacity>
          </SearchPill>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={10}
          style={styles.tool}
          onPress={openFilter}
        >
          <Text variant="body" color={filterColor}>
            筛选
          </Text>
          <IconFont name="shaixuan" size={scaleSize(13)} color={filterColor} />
        </TouchableOpacity>
      </View>
      <PagedList list={list} gap={space.gap} firstRows={5} empty={noOrders}>
        {(row) => (
          <StationCard
            row={row}
            kind={kind}
            run={run}
            title={kind === 0 ? '快递详情' : sendTitle(row)}
            isToday={isToday}
          />
        )}
      </PagedList>
      <PopRightView ref={drawer} bare>
        {conditions && (
          <DeskFilter
            conditions={conditions}
            view={view}
            change={(changed) => show({ ...view, filter: changed })}
            close={() => drawer.current?.hide()}
          />
        )}
      </PopRightView>
      {dialogs}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tools: {
    flexDirection: 'row',
    gap: space.edge,
    paddingHorizontal: space.edge,
    paddingVertical: space.gap,
    backgroundColor: colors.surface,
  },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  search: { paddingLeft: space.edge },
});
