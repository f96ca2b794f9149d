import type { SupplyStock, WantedStock } from '@/api/shopping/cart';
import type {
  ReplenishedLine as Line,
  ReplenishedProduct as Product,
} from '@/api/station/purchases';
import { fromCents, toCents } from '@/core/format/money';
import type { Ticks } from '@/widgets/product/ticking/ticks';

/** The products with the quantities wanted now, and the stocks of the ticked lines. */
export type Selection = { products: readonly Product[]; ticks: Ticks };

export const linesOf = (...products: readonly Product[]) =>
  products.flatMap((product) => product.purchaseOrderProductQuickAttributeDtoList);

export const idsOf = (...products: readonly Product[]) =>
  linesOf(...products).map(({ productStockId }) => productStockId);

const withLines = (product: Product, lines: Line[]): Product => ({
  ...product,
  purchaseOrderProductQuickAttributeDtoList: lines,
});

const changing = (products: readonly Product[], change: (line: Line) => Line) =>
  products.map((product) => withLines(product, linesOf(product).map(change)));

const ticking = (products: readonly Product[], ticked: (id: string) => boolean): Selection => ({
  products,
  ticks: idsOf(...products).filter(ticked),
});

/** All that was bought then, as far as the stock goes. */
export const firstSelection = (bought: readonly Product[]) =>
  ticking(
    changing(bought, (line) => ({
      ...line,
      buyAmount: Math.min(line.buyAmount, line.productStockNumber),
    })),
    () => true,
  );

/** A step ticks its line, unless it has come down to none. */
export function stepped({ products, ticks }: Selection, line: Line, by: 1 | -1) {
  const buyAmount = line.buyAmount + by;
  return ticking(
    changing(products, (each) => (each === line ? { ...line, buyAmount } : each)),
    (id) => (id === line.productStockId ? buyAmount > 0 : ticks.includes(id)),
  );
}

type Chosen = SupplyStock & WantedStock;

function withChosen(lines: Line[], chosen: Chosen): Line[] {
  const { productStockId, productNum } = chosen;
  const held = lines.find((line) => line.productStockId === productStockId);
  if (held) {
    const buyAmount = Math.min(held.productStockNumber, held.buyAmount + productNum);
    return lines.map((line) => (line === held ? { ...held, buyAmount, historyAgio: 0 } : line));
  }
  const added = {
    productStockId,
    productAttribute: chosen.productSku,
    itemPriceStr: chosen.platformPrice,
    productStockNumber: Number(chosen.productStockNumber),
    buyAmount: productNum,
    historyAgio: 0,
  };
  return [...lines, added];
}

/** What was chosen in the sheet joins the product's lines, ticked. */
export function merged({ products, ticks }: Selection, productId: string, stocks: Chosen[]) {
  const chosen = stocks.filter(({ productNum }) => productNum > 0);
  return ticking(
    products.map((product) =>
      product.productId === productId
        ? withLines(product, chosen.reduce(withChosen, linesOf(product)))
        : product,
    ),
    (id) => ticks.includes(id) || chosen.some(({ productStockId }) => productStockId === id),
  );
}

const tickedLines = ({ products, ticks }: Selection) =>
  ticks.flatMap((id) => linesOf(...products).filter((line) => line.productStockId === id));

export const wantedOf = (selection: Selection): WantedStock[] =>
  tickedLines(selection).map(({ buyAmount, productStockId }) => ({
    productNum: buyAmount,
    productStockId,
  }));

export function countLabel(selection: Selection) {
  const { products, ticks } = selection;
  const kinds = products.filter((product) => idsOf(product).some((id) => ticks.includes(id)));
  const pieces = tickedLines(selection).reduce((sum, { buyAmount }) => sum + buyAmount, 0);
  return `${kinds.length}种${pieces}件`;
}

/** Stands until the first change; from then on the server prices. */
export const listedTotal = (selection: Selection) =>
  fromCents(
    tickedLines(selection).reduce(
      (cents, { buyAmount, itemPriceStr }) => cents + buyAmount * toCents(itemPriceStr),
      0,
    ),
  );

export const comparisonOf = ({ historyAgio }: Line) =>
  historyAgio ? `比历史采购${historyAgio > 0 ? '高' : '低'}${Math.abs(historyAgio)}元` : '';
