import type { Paging } from '@/api/paging';
import {
  parcelRoles,
  type ExpressOrderRow,
  type ExpressOrderType,
  type StationQuery,
} from '@/api/station/parcels';
import type { RootParamList } from '@/core/navigation';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ExpressOrderCard } from '../orders/ExpressOrderCard';
import type { CardButton } from '../orders/orderRules';

export const noOrders = { img: 'img_no_order', content: '暂无订单...' } as const;
export const nothingFound = { img: 'img_no_order', content: '无结果...' } as const;

type Rows = {
  stationCollectionExpressListSingleDtoList?: ExpressOrderRow[];
  expressDeliveryDtoList?: ExpressOrderRow[];
};

/** The pages of a station's orders; a new `query` starts them anew. */
export const useStationOrders = (
  query: number,
  ask: (page: Paging) => StationQuery,
  lingers?: (row: ExpressOrderRow) => boolean,
) =>
  usePagedList<ExpressOrderRow, Rows>({
    query,
    lingers,
    endLineFrom: 4,
    load: (page) => {
      const asked = ask(page);
      return asked.expressOrderType === 0
        ? HttpClient.get('order/detail/stationCollectionExpressList', asked)
        : HttpClient.get('order/detail/stationCollectionAndSubstituteExpressList', asked);
    },
    rows: (data) => data.stationCollectionExpressListSingleDtoList ?? data.expressDeliveryDtoList,
    keyOf: ({ id }) => id,
  });

type CardProps = Pick<RootParamList['ExpressDetails2'], 'title' | 'isToday' | 'refresh'> & {
  row: ExpressOrderRow;
  kind: ExpressOrderType;
  run?: (action: CardButton, orderNum: string) => void;
};

/** An order in one of a station's lists; `title`, `isToday` and `refresh` are for its details. */
export function StationCard({ row, kind, run, ...details }: CardProps) {
  const { push } = useNav();
  const { orderNum, orderStatus } = row;
  return (
    <ExpressOrderCard
      rowData={row}
      source={kind === 0 ? 'receive' : 'send'}
      userRole={parcelRoles.station}
      onClickBtn={run}
      onSelect={() =>
        push('ExpressDetails2', {
          ...details,
          orderNum,
          orderStatus,
          userRole: parcelRoles.station,
          index: kind,
        })
      }
    />
  );
}
