import type { ChosenOption, SpecColumn, SpecOption, Specifications } from '@/api/shopping/cart';
import type { PreferentialStock } from '@/api/shopping/product';

/** What a choice comes to. The id is empty unless it names exactly one stock that isn't sold out. */
export type Stock = { id: string; number: number; price: string; picture?: string };

/** A product's columns. A preferential product's options are its `stocks`: nothing is looked up. */
export type Columns = Specifications & { stocks?: readonly Stock[] };

export const entryOf = (column: SpecColumn, option: SpecOption): ChosenOption => ({
  customOptions: option.customOptions,
  spuColId: column.id,
  optionName: option.optionName,
  spuOptionId: option.id,
});

/** One entry a column, in the order in which the columns were first chosen. */
export const withEntry = (entries: readonly ChosenOption[], entry: ChosenOption) =>
  entries.some(({ spuColId }) => spuColId === entry.spuColId)
    ? entries.map((each) => (each.spuColId === entry.spuColId ? entry : each))
    : [...entries, entry];

const names = (entry: ChosenOption, column: SpecColumn, option: SpecOption) =>
  entry.spuColId === column.id &&
  (entry.spuOptionId ? entry.spuOptionId === option.id : entry.optionName === option.optionName);

export const isChosen = (
  entries: readonly ChosenOption[],
  column: SpecColumn,
  option: SpecOption,
) => entries.some((entry) => names(entry, column, option));

/** Without the entries whose options are no longer offered. */
export const stillOffered = (entries: readonly ChosenOption[], columns: Columns) =>
  entries.filter((entry) =>
    columns.productOptionalColInitDtoList?.some((column) =>
      column.productOptionColValueDtoList.some((option) => names(entry, column, option)),
    ),
  );

export const isAllChosen = (entries: readonly ChosenOption[], columns: Columns) =>
  (columns.productOptionalColInitDtoList ?? []).every(({ id }) =>
    entries.some(({ spuColId }) => spuColId === id),
  );

export const chosenText = (entries: readonly ChosenOption[]) =>
  entries.map(({ optionName }) => optionName).join('/');

/** The leading columns that leave nothing to choose. */
export function automaticEntries({ productOptionalColInitDtoList: columns = [], stocks }: Columns) {
  const entries: ChosenOption[] = [];
  for (const column of columns) {
    const [only, another] = column.productOptionColValueDtoList;
    if (!only || another) break;
    const custom = !stocks && Number(only.customOptions) !== 0;
    entries.push({ ...entryOf(column, only), spuOptionId: custom ? '' : only.id });
  }
  return entries;
}

export const preferentialColumns = (stocks: readonly PreferentialStock[]): Columns => ({
  productOptionalColInitDtoList: [
    {
      id: '',
      colName: '规格',
      productOptionColValueDtoList: stocks.map(({ id, productStockName }) => ({
        id,
        optionName: productStockName,
        customOptions: '规格',
      })),
    },
  ],
  productPictureUrl: stocks[0]?.productPictureUrl ?? '',
  productPriceStr: stocks[0]?.suggestedPrice ?? '',
  productTitle: stocks[0]?.productStockName ?? '',
  stocks: stocks.map(({ id, productStockNumber, suggestedPrice }) => ({
    id,
    number: productStockNumber,
    price: suggestedPrice,
  })),
});

export type Limits = {
  productPurchasingNumBuyNow?: number | null;
  /** What the cart may still take. */
  restrictionQuantity?: number | null;
};

/** Why the count can't rise, if a limit stands in its way. */
export function limitMessage(count: number, isBuy: boolean, limits: Limits) {
  const limit =
    (isBuy ? limits.productPurchasingNumBuyNow : limits.restrictionQuantity) ?? Infinity;
  if (limit === 0) return isBuy ? '此商品限购0，无法购买哦～' : '此商品限购，请检查购物车';
  return count >= limit ? `此商品限购${limit}哦～` : undefined;
}
