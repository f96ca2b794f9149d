/*
 * Fills `IncomeFrame` for an area agent, with account records under months and statistics by
 * category. The frame owns tab and month; `Records` just tells the month list how to load a page,
 * where the records lie in the reply, and how to draw one.
 */
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { RecordRow } from '@/widgets/kit/lists/RecordRow';
import { CategoryStatistics } from './CategoryStatistics';
import { IncomeFrame, type TabProps } from './IncomeFrame';
import { IncomeMonthList } from './IncomeMonthList';
import { edge } from './parts';

/** What a county's agent earns. */
export default function IncomeInformationPage({ back }: ScreenProps<'IncomeInformationPage'>) {
  const { open } = useNav();
  return (
    <IncomeFrame
      Records={Records}
      Statistics={CategoryStatistics}
      back={back}
      openMaterials={() => open('ApplicationMaterialsPage')}
    />
  );
}

/**
 * Stands outside the page component so that its identity stays the same. Defined inside, it would
 * remount on each render and lose the months already loaded.
 */
function Records({ period }: TabProps) {
  return (
    <IncomeMonthList
      period={period}
      source={{
        // `IncomeMonthList` keeps the source from its first render, so this function must not rely
        // on values that change later.
        load: (query) => HttpClient.get('user/account/areaAgentAccountHistory', query),
        entries: (data) => data.userAccountHistoryDtoList,
      }}
    >
      {({ changeDescription, createTime, changAmount }) => (
        <RecordRow
          leftText={changeDescription}
          time={createTime}
          rightText={changAmount}
          viewStyle={styles.record}
        />
      )}
    </IncomeMonthList>
  );
}

const styles = StyleSheet.create({ record: { width: 'auto', marginHorizontal: edge } });
