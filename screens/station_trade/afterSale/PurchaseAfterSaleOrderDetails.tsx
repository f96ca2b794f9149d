/*
 * Shows how an after-sale application for the station's own purchase is progressing. The page
 * loads the answer by number and kind, picks the part that fits the kind, and gives it to
 * `AfterSaleProgress` together with the goods.
 */
import { afterSaleKinds } from '@/api/shopping/afterSale';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AfterSaleProgress } from '@/widgets/order/afterSale/AfterSaleProgress';
import { AppliedSupplyLine } from './AppliedSupplyLine';

export default function PurchaseAfterSaleOrderDetails({
  params: { applyNumber, afterSaleType },
}: ScreenProps<'PurchaseAfterSaleOrderDetails'>) {
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/serviceStationPurchaseOrderAfterSaleProgress', {
      applyNumber,
      afterSaleType,
    }),
  );
  // Converted once, because the strict comparison below and `AfterSaleProgress` work with a
  // number.
  const kind = Number(afterSaleType);
  // Refunds have a record of their own; any other kind reads the one for returns and exchanges. It
  // is undefined until loaded.
  const progress =
    loaded.data?.[
      kind === afterSaleKinds.refund ? 'refundProgressDto' : 'returnExchangeProgressDto'
    ];
  return (
    <Screen scroll loaded={loaded} onRefresh={loaded.reload}>
      <AfterSaleProgress
        records={progress}
        kind={kind}
        goods={progress?.stationPurchaseOrderAfterSaleProductDtoList?.map((product, index) => (
          <AppliedSupplyLine key={index} product={product} />
        ))}
      />
    </Screen>
  );
}
