/*
 * Walks through choosing couriers as a station's user would, including a failed load of one list.
 * It then checks that the saved set shows up on the page before.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { findStation } from '@/sandbox/books/places/stations';
import { planNext } from '@/sandbox/server/door';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, press, pressRefused, see } from '@/tests/person';

test('couriers are ticked and saved only once both lists have come', async () => {
  const { town } = await openRouteAs('13800000004', 'CourierHomePage');
  await see('更多');
  // One match means the lower list alone: among the station's own, this courier is still folded
  // away.
  await waitFor(() => expect(screen.getAllByText('宅急送')).toHaveLength(1));
  await press('更多');
  await waitFor(() => expect(screen.getAllByText('宅急送')).toHaveLength(2));

  planNext(town, { path: 'station/express/allSupportExpress', state: 500 });
  await press(/管理/);
  await see('重试');
  await press('保存');
  await press('重试');
  await screen.findByRole('checkbox', { name: '宅急送', checked: true });
  // The press on save while the load had failed must not have reached the server, or the station
  // would have lost its couriers.
  expect(asked(town, 'station/express/manageCooperativeExpress')).toEqual([]);

  for (const name of ['顺丰速运', '中通快递', '天天快递', '宅急送', '全一快递']) await press(name);
  await press('保存');
  await see('保存成功');
  expect(routeInFront()).toBe('CourierHomePage');
  expect(findStation(town, '7006').courierIds.join()).toBe('3,4,5,6,7,8,9,10,30');
  await waitFor(() => expect(screen.getAllByText('全一快递')).toHaveLength(2));
  // Nine couriers are left, exactly as many as are shown at first, so there is nothing to unfold.
  expect(screen.queryByText(/更多|收起/)).toBeNull();

  await press(/管理/);
  await screen.findByRole('checkbox', { name: '宅急送', checked: false });
  await pressRefused('保存', town, 'station/express/manageCooperativeExpress');
});
