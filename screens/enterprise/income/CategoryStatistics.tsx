/*
 * Loads an agent's income by category for one month and shows it twice, as a ring chart of shares
 * and as rows of figures. `CategoryStatistics` owns the request and its loading and failed states,
 * while `Categories` draws from the finished array. A newly picked month arrives through a fresh
 * mount, since `IncomeFrame` changes the tab's key.
 */
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';

import type { CategoryIncome } from '@/api/enterprise/incomes';
import { pictures, type PictureName } from '@/core/look/pictures';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ChartWebView } from '@/widgets/chart/ChartWebView';
import { LoadFailed } from '@/widgets/kit/page/LoadFailed';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import type { TabProps } from './IncomeFrame';
import { BlockTitle, ColumnHeads, edge, Figures } from './parts';

const sliceColors = ['#ED4D36', '#25DE89', '#6B5CF6', accents.agent.main];

/**
 * Keyed by `tradingChannel`. Channel 6 gives 'icon_fanli'; a channel without an entry, such as 2,
 * falls back to 'home_icon_zufang' where the row is drawn.
 */
const icons: Record<number, PictureName> = {
  1: 'home_icon_peisong',
  6: 'icon_fanli',
  7: 'icon_shouhou',
};

/** One month of an agent's income, by category. */
export function CategoryStatistics({ period }: TabProps) {
  const { data, state, refusal, reload } = useLoaded(() =>
    HttpClient.get('user/account/areaAgentAccountStatistics', { searchMonth: period.month }),
  );
  // The title stays in place whatever the request does, and the parts beneath it depend on the
  // state. `retry` runs the same request for the same month.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.fill}>
      <BlockTitle title="收入占比" period={period} />
      {state === 'loading' && (
        <ActivityIndicator
          size="large"
          color={colors.textFaint}
          accessibilityLabel="正在加载"
          style={styles.fill}
        />
      )}
      {state === 'failed' && <LoadFailed refusal={refusal} retry={reload} />}
      {data && <Categories categories={data} />}
    </ScrollView>
  );
}

function Categories({ categories }: { categories: CategoryIncome[] }) {
  // Renames the fields to the chart's slice shape and keeps the server's order, so slices and the
  // rows below run in the same sequence.
  const slices = categories.map((each) => ({
    name: each.categoryName,
    value: each.categoryIncome,
  }));
  // The dividing line belongs to the top of a row and is left out at index 0, so four rows get
  // three lines between them and none at the edges.
  return (
    <>
      <ChartWebView
        height={scaleSize(230)}
        option={{
          type: 'ring',
          slices,
          colors: sliceColors,
          radius: [30, 68],
          label: 'percent',
          legend: true,
        }}
      />
      <View style={styles.gap} />
      <BlockTitle title="分类收入数据" />
      <ColumnHeads counted="单量" />
      {categories.map((category, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.divided]}>
          <Figures
            icon={
              <Image
                source={pictures[icons[category.tradingChannel] ?? 'home_icon_zufang']}
                style={styles.icon}
              />
            }
            name={category.categoryName}
            until={category.deadLineStr}
            count={`${category.orderAmount}单`}
            amount={category.categoryIncome}
          />
        </View>
      ))}
    </>
  );
}

/**
 * `fill` serves two places: it lets the scroll content grow to at least the height of the view,
 * and lets the spinner take the room left under the title, where it centres itself.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  gap: { height: scaleSize(12), marginTop: scaleSize(12), backgroundColor: colors.page },
  row: { marginHorizontal: edge },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  icon: { width: scaleSize(32), height: scaleSize(32) },
});
