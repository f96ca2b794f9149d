/*
 * Shows the products of one finished stocktaking, either those that matched or those that were
 * wrong, and opens a sheet with the figures of the row pressed. The two pills switch a single flag
 * that steers the list request and the lines of the sheet. Details are fetched on press, so a ref
 * remembers which row was asked for last and replies for others are dropped.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type {
  StocktakingRecordProduct,
  StocktakingRecordProductDetail,
} from '@/api/station/stocktaking';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { StockRow } from './StockRow';
import { StockSheet } from './StockSheet';

const red = accents.station.main;
const paleRed = '#FFD6D6';

/** What one stocktaking found: the products that matched the books, and those that didn't. */
export default function StocktakingDetils({ params }: ScreenProps<'StocktakingDetils'>) {
  const { inventoryProductId, checkOne } = params;
  // Read from the route only once, as the starting side; from then on the pills decide. A checkOne
  // of 1 starts at the mistakes, 0 at the matches.
  const [wrong, setWrong] = useState(checkOne === 1);
  const [held, setHeld] = useState<StocktakingRecordProductDetail>();
  const list = usePagedList({
    query: wrong,
    endLineFrom: 5,
    // The flag travels as a number: 1 asks for the wrong products, 0 for the matching ones.
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('productStock/serviceStationInventoryRecordDetail', {
        inventoryType: Number(wrong),
        inventoryProductId,
        pageSize,
        pageNum,
      }),
    rows: (data) => data.inventoryProductDetailDtoList,
    keyOf: ({ inventoryDetailId }: StocktakingRecordProduct) => inventoryDetailId,
  });

  // A ref and not state, because a request still waiting must see the newest value after its
  // await, not the one from the render it began in.
  const wanted = useRef<string>(undefined);
  // Pressing row A and then row B leaves B in the ref, so A's reply fails the comparison even when
  // it comes last. A reply with a state other than 200 opens nothing.
  const openCount = async (inventoryDetailId: string) => {
    wanted.current = inventoryDetailId;
    const path = 'productStock/getServiceStationInventoryRecordDetail';
    const reply = await HttpClient.get(path, { inventoryDetailId });
    if (reply.state === 200 && wanted.current === inventoryDetailId) setHeld(reply.data);
  };
  // Forgets the row asked for before switching. Otherwise a late reply for a wrong product would
  // open its sheet on the matching side, where the 变更库存 line is left out because that line follows
  // the flag and not the row.
  const choose = (next: boolean) => {
    wanted.current = undefined;
    setWrong(next);
  };

  return (
    <Screen>
      <View style={styles.bar}>
        <Text variant="body" bold numberOfLines={1} style={styles.number}>
          编号：{inventoryProductId}
        </Text>
        <Pill title="相符" on={!wrong} press={() => choose(false)} />
        <Pill title="有误" on={wrong} press={() => choose(true)} />
      </View>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        empty={{ img: 'img_no_result', content: '暂无数据...' }}
      >
        {(row) => <StockRow goods={row} counted onPress={() => openCount(row.inventoryDetailId)} />}
      </PagedList>
      {held && (
        <StockSheet
          goods={held}
          figures={[
            { label: '应有库存', value: held.productStockNumber },
            { label: '实际库存', value: held.physicalInventory },
            ...(wrong ? [{ label: '变更库存', value: held.changeQuantity, color: red }] : []),
          ]}
          onClose={() => setHeld(undefined)}
        />
      )}
    </Screen>
  );
}

/**
 * One of the two choices. The hitSlop widens the touch area above and below only, so neighbouring
 * pills don't reach into each other.
 */
function Pill({ title, on, press }: { title: string; on: boolean; press: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={on}
      activeOpacity={0.7}
      hitSlop={{ top: 8, bottom: 8 }}
      style={[styles.pill, on && styles.chosen]}
      onPress={press}
    >
      <Text variant="small" color={on ? red : 'faint'}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The pill's radius of 13 is half its height of 26, both scaled alike, which keeps the ends round
 * on every screen size.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: scaleSize(44),
    paddingHorizontal: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  number: { flex: 1 },
  pill: {
    justifyContent: 'center',
    height: scaleSize(26),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(13),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: paleRed },
});
