/*
 * Shows a customer's parcels under three tabs that share one paged list. The two parcel tabs load
 * their rows from different paths, while the third turns loading off and puts the sending form in
 * the place of the rows. Scrolling past a small distance swaps the banner's look for a fixed title
 * bar. Cancelling a sent parcel goes through a dialog and then corrects the loaded row without
 * loading the list again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ExpressOrderStatus, type ExpressOrderRow } from '@/api/station/parcels';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { useScrolled } from '@/core/hooks/useScrolled';
import { scaleSize } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { CustomerRow } from './CustomerRow';
import { HubBanner, HubPanel, type HubTab } from './HubTop';
import { SendFoot, SendForm } from './SendForm';
import { useSendForm } from './useSendForm';

/**
 * The two paths name their lists differently. `rows` takes whichever is there, so the rest of the
 * page needn't know which tab was loaded.
 */
type Rows = {
  userCollectionExpressListSingleDtoList?: ExpressOrderRow[];
  collectionAndSubstituteExpressDtoList?: ExpressOrderRow[];
};

const noParcels = { img: 'img_no_order', content: '暂无快递订单哦' } as const;
const barFrom = scaleSize(40);

/** A customer's parcels: those that wait, those that were sent, and the form to send one. */
export default function ExpressagePage({ back }: ScreenProps<'ExpressagePage'>) {
  const [tab, setTab] = useState<HubTab>('我收的');
  // One flag switches the status bar, the width of the panel and the title bar, so the three
  // change together.
  const { past: scrolled, onScroll } = useScrolled(barFrom);
  // The order number waiting for a yes or no. It also keeps the dialog open, and clearing it
  // closes the dialog.
  const [cancelling, setCancelling] = useState<string>();
  const sent = tab === '我寄的';
  const sending = tab === '寄快递';
  // Kept here and not inside `SendForm`, because the foot needs its `issue` as well, and because
  // entries then outlast a change of tab. The callback lets the form lead on to the sent parcels.
  const form = useSendForm(() => setTab('我寄的'));
  const list = usePagedList<ExpressOrderRow, Rows>({
    query: tab,
    enabled: !sending,
    load: (page) =>
      sent
        ? HttpClient.get('order/detail/userCollectionAndSubstituteExpressList', {
            ...page,
            expressOrderType: 1,
          })
        : HttpClient.get('order/detail/userCollectionExpressList', page),
    rows: (data) =>
      data.userCollectionExpressListSingleDtoList ?? data.collectionAndSubstituteExpressDtoList,
    keyOf: ({ orderNum }) => orderNum,
  });

  const cancel = async (orderNum: string) => {
    const reply = await HttpClient.post('order/status/cancelSubstituteOrder', { orderNum });
    if (reply.state === 200) {
      // The reply tells no time, and the card would show an empty one.
      const pieceTime = format(now(), 'yyyy-MM-dd hh:mm:ss');
      const cancelled = { orderStatus: ExpressOrderStatus.cancelled, pieceTime };
      // Only the row with this order number is replaced, so the other rows and the loaded pages
      // stay as they are. Any state but 200 leaves the list untouched.
      list.change((rows) =>
        rows.map((row) => (row.orderNum === orderNum ? { ...row, ...cancelled } : row)),
      );
      ToastComponent.show('取消成功');
    }
    return true;
  };

  return (
    <>
      <Screen
        statusBar={scrolled ? undefined : 'light'}
        foot={sending && <SendFoot issue={form.issue} />}
      >
        <PagedList
          list={list}
          header={<HubBanner back={back} />}
          pinned={<HubPanel tab={tab} choose={setTab} wide={scrolled} />}
          pinnedBelow={headerHeight}
          instead={sending && <SendForm form={form} />}
          gap={space.gap}
          edge={space.edge}
          firstRows={5}
          nextPageAt="rest"
          empty={noParcels}
          onScroll={onScroll}
        >
          {(row) => <CustomerRow row={row} sent={sent} cancel={setCancelling} />}
        </PagedList>
      </Screen>
      {form.busy && <BusyCover />}
      {scrolled && <ScreenBar title="快递收发" back={back} style={styles.bar} />}
      {cancelling && (
        <ConfirmDialog
          title="取消订单"
          content="确定取消此订单吗？"
          action={() => cancel(cancelling)}
          onClose={() => setCancelling(undefined)}
        />
      )}
    </>
  );
}

/**
 * Laid over the page, so the bar's coming and going doesn't push the list.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0 },
});
