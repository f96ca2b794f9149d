/*
 * Opens several choosers from the settings page and taps an entry of each twice. The first tap
 * comes too soon and must leave the chooser in front; the second must choose and lead back, which
 * also readies the next round.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { openRoute, routeInFront } from '@/tests/openRoute';
import { pass } from '@/tests/person';

afterEach(() => jest.useRealTimers());

test('the second of two quick taps chooses nothing from the list that the first opened', async () => {
  await openRoute('SettingPage');
  jest.useFakeTimers();
  const choices = [
    [() => push('ChoiceCity', { source: 'home', refresh: () => undefined }), '天津市'],
    [() => push('AddressAdministrationPage', { source: 1 }), /^发货地址：四川省/],
    [() => push('AddressAdministrationPage', { source: 1 }), '选择'],
    [() => push('ChoiceAddress', { latitude: 30.27, longitude: 120.16 }), '湖滨公园'],
    [() => push('SelectAdtopicPage', {}), '家有萌宠'],
  ] as const;
  for (const [open, choice] of choices) {
    // The first tap's touch, told to the frame before the chooser opens.
    fireEvent(screen.root, 'startShouldSetResponderCapture');
    act(open);
    await pass(200);
    const chooser = routeInFront();
    // The taps fall 200 and 700 ms after the opening.
    for (const inFront of [chooser, 'SettingPage']) {
      fireEvent.press(screen.getAllByText(choice)[0]!);
      await pass(500);
      expect(routeInFront()).toBe(inFront);
    }
  }
});
