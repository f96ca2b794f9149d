import { fireEvent, screen } from '@testing-library/react-native';

import { findPosition } from '@/platform/position';
import { openRoute } from '@/tests/openRoute';
import { press, see, type } from '@/tests/person';

jest.mock('@/platform/position');

const hint = '请输入小区名称、区域';

test('the places are dimmed under the empty field, until a tap on them or on the cross', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  await openRoute('ChoiceLocationAddr', { source: 'shoppingmall', refresh: () => undefined });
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
