/*
 * Lists page by page what each company brought a broker in one month, with its repayment state and
 * a way to the wallet. `usePagedList` loads and keeps the rows, and `Company` draws one of them
 * and opens its details for the same month. The month belongs to `IncomeFrame`, so a pull has to
 * go back through `period`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { CompanyIncome } from '@/api/enterprise/incomes';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Avatar } from '@/widgets/post/Avatar';
import type { TabProps } from './IncomeFrame';
import { pageSize } from './monthChain';
import { BlockTitle, ColumnHeads, edge, Figures, noIncome } from './parts';
import { repaymentText } from './repayment';

/** One month of a broker's income, by company. */
export function CompanyStatistics({ period }: TabProps) {
  const searchMonth = period.month;
  // `query` carries the month, so a changed month makes this a different list. The paging fields
  // are spread into the request beside it.
  const list = usePagedList({
    query: searchMonth,
    pageSize,
    load: (page) =>
      HttpClient.get('user/account/logisticsBrokerIncomingStatistics', { searchMonth, ...page }),
    rows: (data) => data.pageData,
    // Rows are told apart by company, so one company may appear just once within a month's list.
    keyOf: (company) => company.deliveryEnterpriseId,
  });
  // `searchMonth` is the value from the render that made this function, so it still names the old
  // month after `reset`. With 2026-10 current and 2026-08 shown, the reset alone changes the
  // query; with 2026-10 shown the query stays equal, and the reload has to be asked for.
  const pull = async () => {
    period.reset();
    // From another month the list starts anew by itself.
    if (searchMonth === period.currentMonth) await list.reload();
  };
  return (
    <>
      <BlockTitle title="分类收入数据" period={period} />
      <ColumnHeads counted="用车次数" />
      <PagedList list={list} empty={noIncome} edge={edge} onRefresh={pull}>
        {(company) => <Company company={company} searchMonth={searchMonth} />}
      </PagedList>
    </>
  );
}

function Company({ company, searchMonth }: { company: CompanyIncome; searchMonth: string }) {
  const { open } = useNav();
  const { deliveryEnterpriseId } = company;
  // Settlement outweighs lateness: a company that paid late but has settled is drawn faint, in
  // line with the text from `repaymentText`.
  const isLate = company.settlementLate && !company.settlementComplete;
  // The wallet button stands outside the `Pressable`, so pressing it does not open the company's
  // details as well.
  return (
    <View style={styles.company}>
      <Pressable
        role="button"
        onPress={() => open('StatisticalDetail', { deliveryEnterpriseId, searchMonth })}
      >
        <Figures
          icon={<Avatar uri={company.enterpriseAvatarUrl} size={32} />}
          name={company.enterpriseName}
          until={company.deadLineStr}
          count={`${company.useCarTimes}次`}
          amount={company.totalIncomingStr}
        />
      </Pressable>
      <View style={styles.lower}>
        <Text
          variant="note"
          color={isLate ? 'price' : 'faint'}
          numberOfLines={1}
          style={styles.repayment}
        >
          {repaymentText(company)}
        </Text>
        <GradientButton
          click={() => open('MyWalletPage')}
          gradientColor1={accents.broker.from}
          gradientColor2={accents.broker.to}
          formbtnStyle={styles.face}
          fontStyle={styles.label}
        >
          去提现
        </GradientButton>
      </View>
    </View>
  );
}

/**
 * `repayment` takes the width the button leaves, and its text is cut to one line there.
 */
const styles = StyleSheet.create({
  company: { paddingBottom: scaleSize(10), borderBottomWidth: hairline, borderColor: colors.line },
  lower: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(40) },
  repayment: { flex: 1 },
  face: { width: scaleSize(56), height: scaleSize(22) },
  label: { fontSize: type.note },
});
