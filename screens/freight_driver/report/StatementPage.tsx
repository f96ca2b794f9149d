/*
 * Loads the statistics of a driver or a rider and lays them out as figures, a week chart and a
 * list of incomes. The `source` route parameter picks both the endpoint and the accent colour.
 * Screen receives the loading state and hands the report to its render function, which passes it
 * on to Report.
 */
import { StyleSheet, View } from 'react-native';

import type { ProviderReport } from '@/api/delivery/providerReports';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { sides } from '../sides';
import { Figures } from './Figures';
import { IncomeRow, IncomeTitle } from './IncomeRow';
import { WeekChart } from './WeekChart';

/**
 * The keys must match those of `sides`, because both are indexed with the same `source`.
 */
const paths = {
  f_d: 'order/status/deliveryDriverStatisticalReport',
  e_d: 'order/status/errandRiderStatisticalReport',
} as const;

/** A driver's or rider's orders and takings. */
export default function StatementPage({ params: { source } }: ScreenProps<'StatementPage'>) {
  const loaded = useLoaded(() => HttpClient.get(paths[source], {}));
  return (
    <Screen scroll loaded={loaded}>
      {(report) => <Report report={report} color={sides[source].color} />}
    </Screen>
  );
}

/**
 * Without income entries, whether the list is missing or empty, the empty state replaces the whole
 * report, figures and chart included.
 */
function Report({ report, color }: { report: ProviderReport; color: string }) {
  const incomes = report.userAccountHistoryDtoList;
  if (!incomes?.length) return <EmptyStateView img="img_no_order" content="暂无数据" />;
  // The level is halved and shown with one decimal, so 9 becomes "4.5" and 10 becomes "5.0".
  return (
    <>
      <Figures figures={report} rating={(report.startLevel / 2).toFixed(1)} color={color} />
      <WeekChart counts={report.recentWeekOrderNum} color={color} />
      <IncomeTitle />
      <View style={styles.incomes}>
        {incomes.map((income, index) => (
          <IncomeRow key={index} income={income} index={index} count={incomes.length} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  incomes: { margin: space.edge, marginTop: 0 },
});
