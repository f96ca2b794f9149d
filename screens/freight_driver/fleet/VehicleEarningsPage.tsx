import { View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { boxes } from '@/widgets/freight/OrderBox';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Figures } from '../report/Figures';
import { IncomeRow, IncomeTitle } from '../report/IncomeRow';
import { VehicleRow } from '../vehicles/VehicleRow';
import { endMembership } from './endMembership';
import { asCaptain } from './fleetSides';

/** What a captain may read of a member. */
export default function VehicleEarningsPage({ params, back }: ScreenProps<'VehicleEarningsPage'>) {
  const { id, item } = params;
  const figures = useLoaded(() =>
    HttpClient.get('order/status/deliveryManageMemberStatisticalReport', { id }),
  );
  const list = usePagedList({
    enabled: figures.state === 'ready',
    endLineFrom: 4,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('user/account/deliveryManageMemberAccountHistory', { id, pageSize, pageNum }),
    rows: (data) => data.userAccountHistoryDtoList,
  });
  const count = useListed(list, ({ rows }) => rows.length);

  const [jumpToSubmit, busy] = useSubmit(async () => {
    if (await endMembership(asCaptain, id)) back();
  });

  return (
    <Screen
      loaded={figures}
      foot={
        <FootButton color={accents.freight.main} onPress={jumpToSubmit} busy={busy}>
          移除成员
        </FootButton>
      }
    >
      {(data) => (
        <PagedList
          list={list}
          edge={space.edge}
          empty={{ img: 'img_no_order', content: '暂无记录...' }}
          header={
            <>
              <View style={boxes.placed}>
                <VehicleRow {...asCaptain.row(item)} />
              </View>
              <Figures
                figures={data}
                rating={String(Number((data.startLevel / 2).toFixed(1)))}
                color={accents.freight.main}
              />
              <IncomeTitle />
            </>
          }
        >
          {(income, index) => <IncomeRow income={income} index={index} count={count} />}
        </PagedList>
      )}
    </Screen>
  );
}
