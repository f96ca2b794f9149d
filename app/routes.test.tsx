import { fireEvent, screen } from '@testing-library/react-native';

import { openRoute, routeInFront } from '../tests/openRoute';

test('an unbuilt route opens under its own header and has a way back', async () => {
  await openRoute('HistoryOrders', { index: 0 });
  expect(screen.getByText('取件历史')).toBeTruthy();
  fireEvent.press(screen.getByText('返回'));
  expect(routeInFront()).toBe('CommonErrorPage');
});
