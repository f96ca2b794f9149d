import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { ReplenishedProduct } from '@/api/station/purchases';
import { push } from '@/core/navigation';
import { cartOf, removeEntries } from '@/sandbox/books/goods/cart';
import { findProduct, findStock } from '@/sandbox/books/goods/goods';
import { purchasesOf } from '@/sandbox/books/orders/order';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, press, pressMeanwhile, pressRefused, see } from '@/tests/person';
import { countLabel, firstSelection, linesOf, merged, stepped, wantedOf } from './selection';

const line = (productStockId: string, buyAmount: number, productStockNumber: number) => ({
  productStockId,
  productAttribute: productStockId,
  itemPriceStr: '1.10',
  historyAgio: 0.5,
  buyAmount,
  productStockNumber,
});

const apples: ReplenishedProduct = {
  productId: 'apples',
  productMainPicture: '',
  productTittle: '苹果',
  purchaseOrderProductQuickAttributeDtoList: [line('small', 4, 6), line('large', 9, 1)],
};

const chosen = (id: string, productNum: number) => ({
  id,
  productStockId: id,
  productSku: id,
  platformPrice: '2.00',
  productStockNumber: 50,
  productNum,
});

test('a line starts within its stock, and is ticked while it has pieces', () => {
  const first = firstSelection([apples]);
  expect(countLabel(first)).toBe('1种5件');
  const none = stepped(first, linesOf(...first.products)[1]!, -1);
  expect(none.ticks).toEqual(['small']);
  expect(stepped(none, linesOf(...none.products)[1]!, 1)).toEqual(first);
});

test('the sheet’s choice raises a line up to its stock, or becomes a new one', () => {
  const unticked = { ...firstSelection([apples]), ticks: [] };
  const next = merged(unticked, 'apples', [
    chosen('small', 5),
    chosen('large', 0),
    chosen('boxed', 2),
  ]);
  expect(wantedOf(next)).toEqual([
    { productStockId: 'small', productNum: 6 },
    { productStockId: 'boxed', productNum: 2 },
  ]);
  expect(linesOf(...next.products).map(({ historyAgio }) => historyAgio)).toEqual([0, 0.5, 0]);
});

test('only the newest total counts, and the list gets exactly the ticked quantities', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  town.cartEntries = [];
  const order = purchasesOf(town, '7006').find(({ lines }) =>
    lines.some(({ stockId, gift }) => !gift && findStock(town, stockId).stock.number === 0),
  )!;
  const [risen, soldOut, fallen] = order.lines.map(({ stockId }) => stockId);
  act(() => push('RapidReplenishmentPage', { orderNum: order.orderNum }));
  await see('比历史采购高0.5元');
  await see('比历史采购低1.2元');
  await see('2种18件');
  const row = (stockId?: string) => within(screen.getByTestId(`line ${stockId}`));
  expect(row(soldOut).getByLabelText('增加')).toBeDisabled();

  const total = 'shoppingCard/serviceStationPurchaseOrderProductAmount';
  planNext(town, { path: total, delay: 300 });
  fireEvent.press(row(risen).getByLabelText('增加'));
  await waitFor(() => expect(town.planned).toEqual([]));
  fireEvent.press(row(fallen).getByRole('checkbox'));
  await see('1种11件');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(asked(town, total)).toHaveLength(2);
  expect(screen.getByText('1种11件')).toBeOnTheScreen();
  expect(screen.getByLabelText('全选')).not.toBeChecked();

  planNext(town, { path: 'shoppingCard/addShoppingCart', lose: true });
  await press('加入进货单');
  await waitFor(() => expect(routeInFront()).toBe('ShoppingCartPage'));
  expect(cartOf(town, '7006')).toMatchObject([{ stockId: risen, count: 11 }]);
});

test('goods that arrived without a reply aren’t added again, though a colleague emptied the list', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const order = purchasesOf(town, '7006').find(({ lines }) =>
    lines.every(({ productId, stockId }) => {
      const { onShelf, limit } = findProduct(town, productId);
      return onShelf && !limit && findStock(town, stockId).stock.number > 50;
    }),
  )!;
  const before = cartOf(town, '7006');
  act(() => push('RapidReplenishmentPage', { orderNum: order.orderNum }));
  await see(/^\d+种\d+件$/);
  const path = 'shoppingCard/addShoppingCart';
  await pressMeanwhile('加入进货单', town, { path, lose: true }, () => removeEntries(town, before));
  await waitFor(() => expect(routeInFront()).toBe('ShoppingCartPage'));
  expect(asked(town, path)).toHaveLength(1);
});

test('a specification that is added joins the list unless its sheet was closed, and goes into the cart', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  town.cartEntries = [];
  const order = purchasesOf(town, '7006').find(({ lines }) => {
    const { onShelf, stocks } = findProduct(town, lines[0]!.productId);
    return lines.length === 1 && onShelf && stocks[1] && stocks.every(({ number }) => number > 20);
  })!;
  const { productId, stockId } = order.lines[0]!;
  const { id } = findProduct(town, productId).stocks.findLast((stock) => stock.id !== stockId)!;
  act(() => push('RapidReplenishmentPage', { orderNum: order.orderNum }));
  const raise = async () => {
    await press('添加更多规格');
    fireEvent.press(within(await screen.findByTestId(`stock ${id}`)).getByLabelText('增加'));
  };
  planNext(town, { path: 'shoppingCard/shoppingCartAmountCalculation', delay: 1000 });
  await raise();
  await press('确定');
  await press('关闭');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(screen.queryByTestId(`line ${id}`)).toBeNull();
  await raise();
  await press('确定');
  await screen.findByTestId(`line ${id}`);
  await pressRefused('加入进货单', town, 'shoppingCard/addShoppingCart');
  await press('加入进货单');
  await waitFor(() => expect(routeInFront()).toBe('ShoppingCartPage'));
  expect(
    cartOf(town, '7006')
      .map((entry) => entry.stockId)
      .sort(),
  ).toEqual([id, stockId].sort());
});
