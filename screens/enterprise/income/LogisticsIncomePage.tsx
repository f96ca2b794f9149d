/*
 * Fills `IncomeFrame` for a logistics broker, with shares of single rides under months and
 * statistics by company. Loading and paging are left to `IncomeMonthList`; `Records` supplies the
 * request, two options for the chain and the look of a row.
 */
import { clip } from '@/core/format/clip';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { CompanyStatistics } from './CompanyStatistics';
import { IncomeFrame, type TabProps } from './IncomeFrame';
import { IncomeMonthList } from './IncomeMonthList';
import { ShareRow } from './parts';

/** What a broker earns from the rides of the companies in their care. */
export default function LogisticsIncomePage({ back }: ScreenProps<'LogisticsIncomePage'>) {
  const { open } = useNav();
  return (
    <IncomeFrame
      Records={Records}
      Statistics={CompanyStatistics}
      back={back}
      openMaterials={() => open('LogisticsApplicationMaterialsPage')}
    />
  );
}

function Records({ period }: TabProps) {
  // `shortPull` ends the spinner of a pull with the first reply, even if earlier months are still
  // being fetched. `earlyEnd` lets the end be marked while a further month is on its way.
  return (
    <IncomeMonthList
      period={period}
      source={{
        load: (query) => HttpClient.get('user/account/logisticsBrokerIncomingHistory', query),
        entries: (data) => data.logisticsBrokerIncomingHistoryDetailDtoList,
        shortPull: true,
        earlyEnd: true,
      }}
    >
      {(share) => (
        <ShareRow
          name={clip(share.enterpriseName, 10)}
          facts={[share.driverName, share.vehicleTypeName, share.totalDistance].join('；')}
          amount={share.changAmount}
          time={share.createTimeStr}
        />
      )}
    </IncomeMonthList>
  );
}
