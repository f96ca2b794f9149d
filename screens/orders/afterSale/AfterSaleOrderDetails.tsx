import { afterSaleKinds } from '@/api/shopping/afterSale';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AfterSaleProgress } from '@/widgets/order/afterSale/AfterSaleProgress';
import { GoodsLine } from '@/widgets/order/GoodsLine';

export default function AfterSaleOrderDetails({ params }: ScreenProps<'AfterSaleOrderDetails'>) {
  const kind = Number(params.afterSaleType);
  const loaded = useLoaded(() =>
    HttpClient.get(
      kind === afterSaleKinds.refund
        ? 'order/detail/refundProgress'
        : 'order/detail/returnExchangeProgress',
      { applyNumber: params.applyNumber },
    ),
  );
  return (
    <Screen scroll loaded={loaded} onRefresh={loaded.reload}>
      {(progress) => (
        <AfterSaleProgress
          records={progress}
          kind={kind}
          goods={progress.userProductOrderAfterSaleProductDtoList?.map((goods, index) => (
            <GoodsLine
              key={index}
              goods={{
                productStockPictureUrl: goods.productStockPictureUrl,
                productTitle: goods.productTitle,
                productAttribute: `购买规格：${goods.productAttribute}`,
              }}
              note={`售后数量：${goods.afterSaleItemNum}`}
            />
          ))}
        />
      )}
    </Screen>
  );
}
