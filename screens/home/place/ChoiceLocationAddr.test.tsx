import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { addressesOf } from '@/sandbox/books/addresses';
import { ids } from '@/sandbox/books/residents';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { press, see, sent, type } from '@/tests/person';

jest.mock('@/platform/position');

const hint = '请输入小区名称、区域';

const chosen = async () => {
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  return (await readLocation('adcodeService'))?.serviceAddressName;
};

test('one of the own addresses, or a place found in the city, is looked around', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  const refresh = jest.fn();
  const around = { source: 'service', latitude: 30.28, longitude: 120.15, refresh } as const;
  const { town } = await openRoute('ChoiceLocationAddr', around);
  const { provinceName, cityName, areaName, townName, detailAddress } = addressesOf(
    town,
    ids.customer,
  )[1]!;
  const name = areaName + townName + detailAddress;
  await press(provinceName + cityName + name);
  expect(await chosen()).toBe(name);
  expect(await sent(town, 'map/addressLocation')).toMatchObject({
    exactAddress: provinceName + cityName + name,
  });
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('the places are dimmed under the empty field, until a tap on them or on the cross', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  await openRoute('ChoiceLocationAddr', { source: 'shoppingmall' });
  await see('收货地址');
  const isDimmed = () => !!screen.queryByLabelText('关闭');
  expect(isDimmed()).toBe(false);
  fireEvent(screen.getByPlaceholderText(hint), 'focus');
  await press('关闭');
  expect(isDimmed()).toBe(false);

  await type(hint, '桂');
  await type(hint, '');
  expect(isDimmed()).toBe(true);
  await type(hint, '桂');
  await press('清除');
  await see('收货地址');
  expect(isDimmed()).toBe(false);
});
