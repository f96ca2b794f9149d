import { StyleSheet } from 'react-native';

import type { FleetEntry } from '@/api/delivery/fleets';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { VehicleList } from '../vehicles/VehicleList';
import { VehicleRow } from '../vehicles/VehicleRow';
import { endMembership } from './endMembership';
import type { FleetSide } from './fleetSides';

/** The tabs "管理" and "车队": the same memberships, from either end. */
export function FleetTab({ side }: { side: FleetSide }) {
  const { open } = useNav();
  const entries = useLoaded(() => HttpClient.get(side.listPath, {}), []);
  const requests = useLoaded(() => HttpClient.get(side.requests.path, {}), []);
  const data = requests.data ?? [];
  const refresh = () => Promise.all([entries.reload(), requests.reload()]);
  // The other side answers requests meanwhile.
  useReturned(refresh);

  const [end] = useSubmit(async (id: string) => {
    if (!(await endMembership(side, id))) return;
    // Closed while it's still listed, it would take the next tap and open what has gone.
    await refresh();
    closeSwipeRow();
  });

  const openEntry = (item: FleetEntry) =>
    side.opensEarnings && open('VehicleEarningsPage', { id: item.id, item });

  return (
    <VehicleList
      loaded={entries}
      onRefresh={refresh}
      emptyText={side.emptyText}
      banner={
        data.length > 0 && (
          <DebouncedTouchable
            style={styles.banner}
            hitSlop={8}
            Click={() => open('VehicleManageRequestPage', { title: side.requests.title, data })}
          >
            <Text
              variant="note"
              color="soft"
            >{`您有 ${data.length} 条待处理加入车队请求，请及时处理`}</Text>
            <Text variant="note" color="soft">
              查看
            </Text>
          </DebouncedTouchable>
        )
      }
      button={{
        label: side.add.label,
        onPress: () => open('AddManageVehiclePage', { title: side.add.title }),
      }}
    >
      {(entry) => (
        <SwipeRow
          label={side.end.label}
          closesAfter={4000}
          style={styles.row}
          onAction={() => end(entry.id)}
        >
          <DebouncedTouchable
            opacity={side.opensEarnings ? 1 : undefined}
            Click={() => openEntry(entry)}
          >
            <VehicleRow {...side.row(entry)} />
          </DebouncedTouchable>
        </SwipeRow>
      )}
    </VehicleList>
  );
}

const bannerColor = '#B1DDF8';

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(24),
    paddingHorizontal: space.edge,
    borderRadius: 4,
    backgroundColor: bannerColor,
  },
  row: { borderRadius: 8 },
});
