/*
 * Draws one purchased product of an after-sale application, with a row for each specification and
 * its applied quantity.
 */
import type { AppliedSupply } from '@/api/shopping/afterSale';
import { Text } from '@/core/look/Text';
import { SpecificationRow, SupplyLine } from '@/widgets/order/SupplyLine';

/** A purchased product, with the pieces of each specification that were applied for. */
export function AppliedSupplyLine({ product }: { product: AppliedSupply }) {
  // A product without specification lines still shows its picture and title. Rows are keyed by
  // position, which suits a list that is displayed and never reordered here.
  return (
    <SupplyLine
      picture={product.productMainPictureUrl}
      title={product.productTitle}
      guarantees={product.serviceGuaranteeDetailSimpleDtoList}
    >
      {product.serviceStationOrderProductDtoList?.map((line, index) => (
        <SpecificationRow key={index} name={line.productAttribute}>
          <Text variant="small" color="text">
            售后数量：{line.afterSaleAmount}
          </Text>
        </SpecificationRow>
      ))}
    </SupplyLine>
  );
}
