import { render, screen } from '@testing-library/react-native';

import { AppFrame } from '@/app/AppFrame';
import { HttpClient } from '@/core/net/HttpClient';
import { planNext } from '@/sandbox/server/door';
import { townFetch } from '@/sandbox/server/townFetch';
import { createTown } from '@/sandbox/town';
import { gone, press } from '@/tests/person';
import { StationSpecChooser } from './SpecChooserDialog';

test("a station's chooser hands back the stock and count, and starts blank for another product", async () => {
  const town = createTown();
  global.fetch = townFetch(town);
  const [one, other] = town.products.filter(({ sellerId }) => sellerId === '7006');
  const stock = Object.assign(one!.stocks[1]!, { number: 2, priceCents: 1234 });
  const added = jest.fn();
  const chooserOf = async (productId: string) => {
    const { data } = await HttpClient.get('product/productSpecificationsInit', { productId });
    return (
      <AppFrame>
        <StationSpecChooser
          productId={productId}
          productSpecificationsData={data!}
          onClickAddCart={added}
          clickExit={jest.fn()}
        />
      </AppFrame>
    );
  };
  render(await chooserOf(one!.id));
  // What is counted meanwhile stays, within the stock.
  planNext(town, { path: 'product/productStockChoose', delay: 300 });
  await press(stock.values[0]!);
  for (let times = 0; times < 2; times++) await press('增加');
  await screen.findByLabelText('数量 2');
  await press('确定');
  expect(added.mock.calls).toEqual([[stock.id, 2]]);
  await press(one!.stocks[0]!.values[0]!);
  expect(screen.getByLabelText('数量 1')).toBeTruthy();

  screen.rerender(await chooserOf(other!.id));
  await gone(/已选/);
  expect(screen.getByLabelText('数量 1')).toBeTruthy();
});
