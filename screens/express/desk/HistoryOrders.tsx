import { ExpressOrderStatus } from '@/api/station/parcels';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useReturned } from '@/core/navigation/useReturned';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { statusOf } from '../orders/orderRules';
import { noOrders, StationCard, useStationOrders } from './stationOrders';

const { pickedUp, handedOver, refused, cancelled } = ExpressOrderStatus;

/** A station's finished orders of one kind. */
export default function HistoryOrders({ params }: ScreenProps<'HistoryOrders'>) {
  const kind = params.index === 0 ? 0 : 1;
  const list = useStationOrders(kind, (page) => ({
    expressOrderType: kind,
    checkHistory: 1,
    ...page,
    orderStatus: kind === 0 ? [pickedUp] : [handedOver, refused, cancelled],
  }));
  useReturned(list.reread);
  return (
    <Screen>
      <PagedList list={list} gap={space.gap} firstRows={5} empty={noOrders}>
        {(row) => (
          <StationCard
            row={row}
            kind={kind}
            title={statusOf(row) === handedOver ? '揽件详情' : '快递详情'}
          />
        )}
      </PagedList>
    </Screen>
  );
}
