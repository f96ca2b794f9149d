import type { Purchase, PurchasedProduct } from '@/api/station/purchases';
import { SupplyLine } from '@/widgets/order/SupplyLine';

type Props = { order: Purchase; onPress?: (product: PurchasedProduct) => void };

export function PurchasedGoods({ order, onPress }: Props) {
  return order.serviceStationOrderProductDtoList?.map((product, index) => (
    <SupplyLine
      key={index}
      picture={product.productStockPictureUrl}
      title={product.productTitle}
      guarantees={product.serviceGuaranteeDetailSimpleDtoList}
      specifications={product.serviceStationPurchaseOrderProductAttributeDtoList}
      onPress={onPress && (() => onPress(product))}
    />
  ));
}
