/*
 * Searches suppliers' goods by a product name and shows the product it started from above the
 * results. A tap on an order and a confirmed price range both end in raising `searches`, which is
 * the list's query, and `load` then sends name, prices and order together. The helpers in
 * `lowPriceQuery` work out the next order and check the prices, so this page just holds the state
 * and decides when to ask.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { DropDownMaskView } from '@/widgets/kit/overlays/DropDownMaskView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { SortBar } from '@/widgets/product/sorting/SortBar';
import { boundsFailure, lowerFirst, noBounds, orderAfter, orders } from './lowPriceQuery';
import { PricePanel } from './PricePanel';
import { SupplyProductRow } from './SupplyProductRow';

const scheme = {
  overall: [{ name: '综合', title: '综合', order: 0 }],
  titles: [
    { title: '销量', order: 1 },
    { title: '库存', order: 2 },
    { title: '价格', order: 3, rising: 3 },
  ],
};

/** Other suppliers' products like a collected one. */
export default function LowPricePage({ params }: ScreenProps<'LowPricePage'>) {
  const { goodsInfo, productName = '' } = params;
  const [order, setOrder] = useState({ orderType: 0, desc: 0 });
  const [bounds, setBounds] = useState(noBounds);
  const [filtering, setFiltering] = useState(false);
  const [panelOpen, setPanelOpen] = useState(false);
  // Typing asks nothing; each tap on an order and each "确定" does.
  const [searches, setSearches] = useState(0);
  /** The search that the panel asked for: it closes with that one's reply, and with no other. */
  const confirmed = useRef<number>(undefined);

  const list = usePagedList({
    query: searches,
    keepRows: true,
    // `Number('')` is 0, so both prices go out as 0 as long as none are set.
    load: async (page) => {
      const reply = await HttpClient.get('stationProduct/serviceStationCollectLowPrice', {
        productName,
        highPrice: Number(bounds.high),
        lowPrice: Number(bounds.low),
        ...order,
        ...page,
      });
      if (confirmed.current === searches) {
        // Cleared at the first reply, so that further pages of the same search don't close a panel
        // that has been opened again. State 0 leaves the panel open with what was typed.
        confirmed.current = undefined;
        if (reply.state !== 0) setPanelOpen(false);
      }
      return reply;
    },
    rows: (data) => data.serviceStationFootprintProductDtoList,
    keyOf: ({ productId }) => productId,
    endLineFrom: 5,
  });

  // Turns the filter's mark and its panel on or off together. A tap on the mask closes the panel
  // alone, and the mark stays.
  const filter = (on: boolean) => {
    setFiltering(on);
    setPanelOpen(on);
  };
  // Starts the new order without price limits. From the first state a tap on 销量 gives `orderType`
  // 1 and `desc` 1, and a second tap gives `desc` 0. React applies these setters together, so the
  // new search is rendered with its own order and bounds.
  const sort = (title: string) => {
    filter(false);
    setOrder(orderAfter(order, title));
    setBounds(noBounds);
    setSearches(searches + 1);
  };
  // Stops with a toast if a price is empty or both are equal. Prices typed the wrong way round are
  // swapped: 50 and 20 become low 20 and high 50, in the fields too.
  const confirm = () => {
    const failure = boundsFailure(bounds);
    if (failure) return ToastComponent.show(failure);
    Keyboard.dismiss();
    setBounds(lowerFirst(bounds));
    confirmed.current = searches + 1;
    setSearches(searches + 1);
  };

  // The overall order is marked through its own entry, so no title is named for it.
  const sorted = order.orderType === 0 ? undefined : orders[order.orderType];
  return (
    <Screen>
      {goodsInfo && <SupplyProductRow item={goodsInfo} />}
      <SortBar
        scheme={scheme}
        sorting={{
          order: order.orderType,
          title: filtering ? '筛选' : sorted,
          overall: 0,
          rises: order.desc === 1,
        }}
        open={false}
        filtered={filtering}
        style={styles.bar}
        onOverall={() => sort('综合')}
        onTitle={sort}
        onFilter={() => filter(true)}
      />
      <View style={styles.results}>
        <PagedList list={list} empty={{ img: 'img_no_result', content: '暂无商品' }}>
          {(item) => <SupplyProductRow testID="result" item={item} />}
        </PagedList>
        <DropDownMaskView
          isRaidus
          shown={panelOpen}
          topHeight={0}
          popupHeight={160}
          closeMask={() => setPanelOpen(false)}
        >
          <PricePanel bounds={bounds} onChange={setBounds} onConfirm={confirm} />
        </DropDownMaskView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: space.gap, justifyContent: 'space-around', backgroundColor: colors.surface },
  results: { flex: 1 },
});
