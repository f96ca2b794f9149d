import { ExpressOrderStatus } from '@/api/station/parcels';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { FoundByCode } from './FoundByCode';

/** The parcels of the pickup code that the scanner has read. */
export default function ScanResultPage({ params, back }: ScreenProps<'ScanResultPage'>) {
  const found = useLoaded(
    () =>
      HttpClient.get('order/detail/markingCodeSearchCollectionExpress', {
        expressOrderType: 0,
        checkHistory: 0,
        markingCode: params.markingCode,
        orderStatus: [ExpressOrderStatus.onShelf, ExpressOrderStatus.pickedUp],
      }),
    [],
  );
  return (
    <Screen loaded={found}>
      {(rows) => <FoundByCode rows={rows} kind={0} title="快递详情" finish={back} />}
    </Screen>
  );
}
