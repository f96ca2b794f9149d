import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { UserAddress } from '@/api/personal/addressBook';
import { useNewest } from '@/core/hooks/useNewest';
import { useRowGuard } from '@/core/input/useRowGuard';
import { useSubmit } from '@/core/input/useSubmit';
import { space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import {
  dropAddressRecords,
  saveAddressRecord,
  type ChosenAddress,
} from '@/core/storage/addressRecords';
import { PullScroll } from '@/widgets/kit/lists/PullScroll';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AddressCard, StationBlock } from './AddressCards';
import {
  deleteAddress,
  loadBook,
  offerOf,
  openBook,
  selectorOf,
  storeChoice,
  type Book,
  type Offer,
} from './book';
import { bookColor, businessOf, wordingOf } from './sources';

/** The address book, which also chooses an address or a station near one for its opener. */
export default function AddressAdministrationPage({
  params,
  back,
}: ScreenProps<'AddressAdministrationPage'>) {
  const { open } = useNav();
  const { source } = params;
  const edit = (item?: UserAddress) => open('NewConstructionAddressPage', { source, item });
  useHeaderActions({ switch: () => edit() });
  const selector = selectorOf(params);
  const look = { wording: wordingOf(source), color: bookColor(source) };

  const opened = useRef(false);
  const loaded = useLoaded<Book>(() => {
    const first = !opened.current;
    opened.current = true;
    return first ? openBook(params) : loadBook();
  });
  const { rows = [], offer } = loaded.data ?? {};
  const [refreshing, setRefreshing] = useState(false);
  const pull = async () => {
    setRefreshing(true);
    await loaded.reload();
    setRefreshing(false);
  };

  const [choose] = useSubmit(async (chosen: ChosenAddress, among?: Offer) => {
    await (among
      ? saveAddressRecord('selectStationData', among)
      : dropAddressRecords('selectStationData'));
    if (!(await storeChoice(params, rows, chosen))) return;
    params.refresh?.();
    back();
  });

  // Replies come when the rows may have changed.
  const change = useNewest((next: (shown: Book) => Book) => loaded.setData(next({ rows, offer })));
  const newestOffer = useRef(0);
  const offerStations = async (row: UserAddress) => {
    const asked = ++newestOffer.current;
    const { latitude, longitude } = row;
    const reply = await HttpClient.get(
      'station/nearbyServiceStation',
      { latitude, longitude },
      { signed: false },
    );
    if (reply.state !== 200 || asked !== newestOffer.current) return;
    change((shown) => {
      const index = shown.rows.findIndex(({ id }) => id === row.id);
      return index < 0 ? shown : { ...shown, offer: offerOf(row, index, reply.data) };
    });
  };

  const guarded = useRowGuard();
  const remove = async (row: UserAddress, index: number) => {
    if (!(await deleteAddress(row, index))) return;
    // Gone at once: until the reload, or if that fails, it could still be chosen.
    change((shown) => ({ rows: shown.rows.filter(({ id }) => id !== row.id) }));
    ToastComponent.show('已删除');
    void loaded.reload();
  };

  const station = selector && offer?.selectStation;
  return (
    <Screen loaded={loaded}>
      {offer && station && (
        <StationBlock
          {...look}
          station={station}
          onChoose={() => choose(station, offer)}
          onOthers={() =>
            open('NearbyStorePage', {
              title: '附近服务站',
              data: offer.nearbyServiceStation,
              index: offer.index,
              stationIndex: offer.stationIndex,
              source: businessOf(source),
              refresh: loaded.reload,
            })
          }
        />
      )}
      <PullScroll
        refreshing={refreshing}
        onRefresh={pull}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {rows.length === 0 && (
          <EmptyStateView content="还没有添加收货地址哦" style={styles.empty} />
        )}
        {rows.map((row, index) => (
          <SwipeRow
            key={row.id}
            closesAfter={4000}
            style={styles.row}
            onAction={() => guarded([row.id], () => remove(row, index))}
          >
            <AddressCard
              {...look}
              address={row}
              selector={selector}
              selected={selector === '选择' ? !!row.select_ex : offer?.index === index}
              onPress={selector && (() => choose(row))}
              onSelect={() => (selector === '选择' ? choose(row) : offerStations(row))}
              onEdit={() => edit(row)}
            />
          </SwipeRow>
        ))}
      </PullScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: space.gap, paddingHorizontal: space.edge, paddingVertical: space.gap },
  row: { borderRadius: 8 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
});
