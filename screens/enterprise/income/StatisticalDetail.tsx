/*
 * Lists the single rides behind one company's figure in the monthly statistics, page by page.
 * Company and month come from the route, and `usePagedList` adds the paging fields to each
 * request.
 */
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { pageSize } from './monthChain';
import { noIncome, ShareRow } from './parts';

/** What a broker earned from one company in one month. */
export default function StatisticalDetail({ params }: ScreenProps<'StatisticalDetail'>) {
  // The defaults turn missing params into strings, so the request's fields are never undefined.
  const { deliveryEnterpriseId = '', searchMonth = '' } = params;
  // No `query` is given here, unlike in the list by company: nothing on this screen changes the
  // company or the month.
  const list = usePagedList({
    pageSize,
    endLineFrom: 5,
    load: (page) =>
      HttpClient.get('user/account/logisticsBrokerIncomingStatisticsDetail', {
        deliveryEnterpriseId,
        searchMonth,
        ...page,
      }),
    rows: (data) => data.pageData,
  });
  return (
    <Screen background={colors.surface}>
      <PagedList list={list} empty={noIncome} firstRows={pageSize}>
        {(share) => (
          <ShareRow
            name={share.enterpriseName}
            facts={`发件人：${share.createUserName}`}
            amount={share.changAmount}
            time={share.createTimeStr}
          />
        )}
      </PagedList>
    </Screen>
  );
}
