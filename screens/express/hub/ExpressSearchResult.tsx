/*
 * Looks up one waybill number among the parcels the user has sent or those they receive, and lists
 * the matches. The route's `type` picks the side once, and both the request and the look of the
 * rows follow from it.
 */
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { FoundOrders } from '../orders/FoundOrders';
import { CustomerRow } from './CustomerRow';

const nothingFound = { img: 'icon_quesheng_kong', content: '暂无查询结果哦～' } as const;

/** The user's parcels of one waybill number. */
export default function ExpressSearchResult({ params }: ScreenProps<'ExpressSearchResult'>) {
  // Any type other than 1 searches the received parcels.
  const sent = params.type === 1;
  const path = sent
    ? 'order/detail/expressNumberSearch'
    : 'order/detail/expressNumberSearchCollectionOrder';
  const found = useLoaded(() => HttpClient.get(path, { expressNumber: params.expressNumber }), []);
  return (
    <Screen loaded={found}>
      {(rows) => (
        <FoundOrders rows={rows} empty={nothingFound} edge={space.edge}>
          {(row) => <CustomerRow row={row} sent={sent} />}
        </FoundOrders>
      )}
    </Screen>
  );
}
