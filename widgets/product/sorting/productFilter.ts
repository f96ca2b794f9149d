/** What a product list is narrowed to, in the fields that its query sends. */
export type ProductFilter = {
  /** In the order in which they were chosen. */
  productBrandList: readonly string[];
  serviceGuaranteeList: readonly string[];
  /** Bounds of the price, as typed. */
  textMin: string;
  textMax: string;
  freeShipping: 0 | 1 | '';
  /** The smallest batch a supplier must sell. */
  num: string;
};

export const noFilter: ProductFilter = {
  productBrandList: [],
  serviceGuaranteeList: [],
  textMin: '',
  textMax: '',
  freeShipping: '',
  num: '',
};

export const isFiltered = (filter: ProductFilter) =>
  Object.values(filter).some((value) => String(value) !== '');

/** As the customer's product search spells it. */
export const filterFields = (filter: ProductFilter) => ({
  productBrandList: filter.productBrandList,
  serviceGuaranteeList: filter.serviceGuaranteeList,
  freeShipping: filter.freeShipping,
  lowestPrice: filter.textMin,
  highestPrice: filter.textMax,
});
