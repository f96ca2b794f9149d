/*
 * Shows the station's operation log as cards, loaded page by page. `usePagedList` fetches and
 * holds the rows, and `PagedList` hands each of them to `LogCard`. Nothing is sorted here, so the
 * order on the screen is the one the server sends.
 */
import { StyleSheet, View } from 'react-native';

import type { OperationRecord } from '@/api/station/stationAdmin';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';

/** What the station's members did, the newest first. */
export default function OperationLogPage() {
  const list = usePagedList({
    endLineFrom: 3,
    // Only the paging values are sent. No station is named, so the server has to find it from the
    // signed-in user.
    load: (page) => HttpClient.get('station/serviceStationUserRecord', page),
    rows: (data) => data.operationRecordList,
    // The id has to be unique over all pages, not just within one. A position wouldn't do, since
    // new records at the top shift the ones below.
    keyOf: ({ id }: OperationRecord) => id,
  });
  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        empty={{ img: 'img_no_attention', content: '暂无记录' }}
      >
        {(record) => <LogCard record={record} />}
      </PagedList>
    </Screen>
  );
}

/**
 * The name takes the width left beside the log number and is cut to one line, so a long nickname
 * can't make the head taller.
 */
const LogCard = ({ record }: { record: OperationRecord }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <IconFont name="icon_fw_pandian" size={scaleSize(15)} color={accents.station.main} />
      <Text variant="body" bold>
        日志编号：{record.id}
      </Text>
      <Text variant="small" numberOfLines={1} style={styles.who}>
        {record.userNickName}
      </Text>
    </View>
    <View style={styles.facts}>
      <Text variant="small">IP地址：{record.customerIp}</Text>
      <Text variant="small">操作时间：{record.createTime}</Text>
      <Text variant="small">操作记录：{record.operatingDescription}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: space.gap, padding: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  who: { flex: 1, textAlign: 'right' },
  facts: { gap: 6, padding: space.gap, borderRadius: 6, backgroundColor: colors.page },
});
