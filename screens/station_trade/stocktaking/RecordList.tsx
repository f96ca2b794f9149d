/*
 * Lists past stocktakings page by page and opens the products of the one pressed. Each card takes
 * its two totals from the record itself and uses them to choose which side of the details shows
 * first.
 */
import { StyleSheet, View } from 'react-native';

import type { StocktakingRecord } from '@/api/station/stocktaking';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';

/** The station's stocktakings, the newest first. */
export function RecordList() {
  const list = usePagedList({
    endLineFrom: 5,
    // Only the page is asked for: the search text of the goods list plays no part here.
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('productStock/serviceStationInventoryRecord', { pageSize, pageNum }),
    rows: (data) => data.inventoryRecordList,
    // The number is the row's identity in the list, and the card hands the same number on as
    // inventoryProductId.
    keyOf: ({ inventoryNum }: StocktakingRecord) => inventoryNum,
  });
  return (
    <PagedList
      list={list}
      gap={space.gap}
      edge={space.edge}
      empty={{ img: 'img_no_result', content: '暂无记录...' }}
    >
      {(record) => <RecordCard record={record} />}
    </PagedList>
  );
}

/**
 * Five em spaces keep the two totals apart inside a single Text, without a row of separate views.
 */
const wideGap = '\u2003'.repeat(5);

function RecordCard({ record }: { record: StocktakingRecord }) {
  const { open } = useNav();
  const { inventoryNum, quantityMatches, wrongQuantity } = record;
  // Both totals go through Number, so numeric strings compare like numbers. With 3 matching and 0
  // wrong the details open at the matches (checkOne 0); with 0 and 1 they open at the mistakes
  // (checkOne 1). A record with 0 and 0 also gets 1, because at least one match is required.
  const allMatch = Number(quantityMatches) > 0 && Number(wrongQuantity) === 0;
  return (
    <DebouncedTouchable
      style={styles.card}
      Click={() =>
        open('StocktakingDetils', { inventoryProductId: inventoryNum, checkOne: allMatch ? 0 : 1 })
      }
    >
      <View style={styles.head}>
        <IconFont name="icon_fw_pandian" size={scaleSize(15)} color={accents.station.main} />
        <Text variant="label" bold>
          盘库编号：{inventoryNum}
        </Text>
      </View>
      <View style={styles.box}>
        <Text variant="body">{`账实相符：${quantityMatches}${wideGap}数量有误：${wrongQuantity}`}</Text>
      </View>
      <Text variant="small">盘库时间：{record.inventoryTime}</Text>
      <Text variant="small">盘库备注：{record.inventoryRemark}</Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: { marginVertical: 4, padding: space.gap, borderRadius: 6, backgroundColor: colors.page },
});
