/*
 * Fetches how often a company used its vehicle types in one month and draws the result as a ring
 * chart with a list below it. The hook is separate from the card so that the page can call it,
 * pass the loaded part to the card and give the month setter to its picker. The requested month is
 * stored beside the list it produced, so label and figures come from one object. The card holds no
 * state of its own and goes by the load state and data it receives.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import type { VehicleUse } from '@/api/enterprise/companyBills';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ChartWebView } from '@/widgets/chart/ChartWebView';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Retry } from '@/widgets/kit/page/Retry';
import { useLoadedMonth } from '@/widgets/kit/page/useLoadedMonth';
import { Card } from './Card';

const palette = [colors.coral, '#B536FE', '#25DE89', '#FF9A67', accents.freight.main];

/**
 * Gives a value such as '2024-05', which serves both as the searchMonth parameter and as the
 * source of the card's label. The clock is read on each call, so a screen left open past the end
 * of a month gets the new month at the next call.
 */
export const thisMonth = () => format(now(), 'yyyy-MM');

type Analysis = { of: string; uses: VehicleUse[] };

export const useAnalysis = () =>
  useLoadedMonth<Analysis>(async (month) => {
    // An empty or absent month becomes the current one, and that resolved value is what gets
    // stored with the reply.
    const searchMonth = month || thisMonth();
    const path = 'order/status/deliveryEnterpriseUseCarAnalysis';
    const reply = await HttpClient.get(path, { searchMonth });
    // Only a 200 reply has its list wrapped with the month. Other replies pass through unchanged,
    // so the hook still sees their state.
    return reply.state === 200 ? { ...reply, data: { of: searchMonth, uses: reply.data } } : reply;
  });

export function AnalysisCard({
  analysis,
  pickMonth,
}: {
  analysis: ReturnType<typeof useAnalysis>[0];
  pickMonth: () => void;
}) {
  // Without data the label falls back to the current month and uses stays undefined, which draws
  // neither rows nor the empty view. An empty list is different: it does draw the empty view. A
  // month of '2024-05' is shown as 2024年05月.
  const { of: month = thisMonth(), uses } = analysis.data ?? {};
  const monthButton = (
    <DebouncedTouchable hitSlop={12} style={styles.month} Click={pickMonth}>
      <Text variant="small">{month.replace('-', '年')}月</Text>
      <IconFont name="down" size={scaleSize(9)} color={colors.textFaint} />
    </DebouncedTouchable>
  );
  return (
    <Card title="用车数据分析" right={monthButton}>
      {analysis.state === 'loading' && (
        <ActivityIndicator color={colors.textFaint} style={styles.nothing} />
      )}
      {analysis.state === 'failed' && <Retry style={styles.nothing} onPress={analysis.reload} />}
      {uses &&
        (uses.length ? (
          <Uses uses={uses} />
        ) : (
          <EmptyStateView img="img_no_order" content="暂无数据..." style={styles.nothing} />
        ))}
    </Card>
  );
}

/**
 * Ring and rows are built from the same list in the same order. The rows use vehicleTypeName as
 * their key, so a name must not occur twice in one reply.
 */
function Uses({ uses }: { uses: VehicleUse[] }) {
  const slices = uses.map((use) => ({ name: use.vehicleTypeName, value: use.useCarTimes }));
  return (
    <>
      <ChartWebView
        width={SCREEN_WIDTH - 4 * space.edge}
        height={200}
        option={{
          type: 'ring',
          slices,
          colors: palette,
          radius: [40, 72],
          label: 'name',
          legend: false,
        }}
      />
      <View style={styles.head}>
        <Text variant="note">分类/截止时间</Text>
        <Text variant="note">累计用车(次)</Text>
      </View>
      {uses.map((use) => (
        <View key={use.vehicleTypeName} style={styles.row}>
          <View style={styles.disc}>
            {!!use.vehicleTypePictureUrl && (
              <Image
                source={{ uri: use.vehicleTypePictureUrl }}
                resizeMode="contain"
                style={styles.vehicle}
              />
            )}
          </View>
          <View style={styles.kind}>
            <Text variant="body">{use.vehicleTypeName}</Text>
            <Text variant="note">{use.deadLineStr}</Text>
          </View>
          <Text variant="large" bold>
            {use.useCarTimes}
          </Text>
        </View>
      ))}
    </>
  );
}

const disc = scaleSize(44);

/**
 * Spinner, retry and empty view share one fixed-height style, so the card does not jump when one
 * replaces another.
 */
const styles = StyleSheet.create({
  month: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nothing: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(200),
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(58),
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  disc: {
    width: disc,
    height: disc,
    padding: 2,
    borderRadius: disc / 2,
    backgroundColor: colors.line,
  },
  vehicle: { flex: 1 },
  kind: { flex: 1, gap: 3 },
});
