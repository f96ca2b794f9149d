/*
 * Brings purchases from two sources into one shape for the application page. Data from the
 * after-sale list is first renamed to match a purchase's details, and `productsOf` then flattens
 * either into products with their lines. Line ids pass through unchanged, since they tie the drawn
 * rows to the selection and to what is sent.
 */
import type { OpenPurchase, ServedPurchase } from '@/api/shopping/afterSale';
import type { OpenLine } from '@/widgets/order/afterSale/selection';

/** The after-sale list names the same things otherwise than a purchase's details do. */
export const servedFromList = (listed: OpenPurchase): ServedPurchase => ({
  shopName: listed.supplierName,
  subOrderNumber: listed.subOrderNum,
  serviceStationOrderProductDtoList: listed.serviceStationPurchaseOrderProductDtoList?.map(
    ({ productMainPictureUrl, serviceStationOrderProductDtoList: lines, ...product }) => ({
      ...product,
      productStockPictureUrl: productMainPictureUrl,
      serviceStationPurchaseOrderProductAttributeDtoList: lines?.map((line) => ({
        ...line,
        id: line.productDetailId,
      })),
    }),
  ),
});

type ShownProduct = {
  picture: string;
  title: string;
  guarantees?: { serviceGuaranteeName: string }[];
  gift: boolean;
  lines: (OpenLine & { attribute: string })[];
};

/**
 * Order and length are kept, gifts included, because the page looks up a line by its position in
 * the list. Missing arrays become empty ones.
 */
export const productsOf = (purchase: ServedPurchase): ShownProduct[] =>
  (purchase.serviceStationOrderProductDtoList ?? []).map((product) => ({
    picture: product.productStockPictureUrl,
    title: product.productTitle,
    guarantees: product.serviceGuaranteeDetailSimpleDtoList,
    gift: product.giveaway === 1,
    lines: (product.serviceStationPurchaseOrderProductAttributeDtoList ?? []).map((line) => ({
      id: line.id,
      most: line.maxAfterSaleAmount,
      gift: line.giveaway === 1,
      attribute: line.productAttribute,
    })),
  }));
