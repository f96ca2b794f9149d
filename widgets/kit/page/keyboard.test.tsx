/*
 * Checks the room that `KeyboardRoom` leaves and how far `Screen` scrolls to a focused field.
 * Keyboard events are emitted by hand with a fixed top edge of 516, and views get a made-up place,
 * since nothing is laid out here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { KeyboardRoom } from './KeyboardRoom';
import { Screen } from './Screen';

const keyboard = (step: 'WillShow' | 'DidShow' | 'WillHide' | 'DidHide') =>
  act(async () => {
    DeviceEventEmitter.emit(`keyboard${step}`, { endCoordinates: { screenY: 516, height: 336 } });
  });

const lyingAt = (top: number, height: number) => ({
  measureInWindow: (tell: (...place: number[]) => void) => tell(0, top, 393, height),
});

// It listens only from its first use on.
beforeAll(() => void Keyboard.isVisible());
// `Keyboard` remembers its last place between tests, and a new `KeyboardRoom` starts from it.
afterEach(() => keyboard('DidHide'));

// A sinking keyboard still counts as open at first, leaving 852 - 516 = 336 until `DidHide` clears
// it. A rising one is unknown until `DidShow`.
test.each([
  ['sinks', ['DidShow', 'WillHide'], 'DidHide', 0],
  ['rises', ['WillShow'], 'DidShow', 336],
] as const)('a page that appears while the keyboard %s', async (_, before, after, blank) => {
  for (const step of before) await keyboard(step);
  render(<KeyboardRoom>{null}</KeyboardRoom>);
  Object.assign(screen.UNSAFE_getByType(View).instance, lyingAt(0, 852));
  fireEvent(screen.root, 'layout');
  await keyboard(after);
  expect(StyleSheet.flatten(screen.root.props.style).paddingBottom).toBe(blank);
});

// The page's view reaches from 100 down to the keyboard at 516, and is scrolled by 50.
test.each([
  ['under the keyboard comes above it', 600, 90, [[{ y: 256 }]]],
  ['higher than the room keeps its beginning in sight', 300, 600, [[{ y: 250 }]]],
  ['in sight stays where it is', 200, 90, []],
])('a focused field %s', async (_, top, height, scrolls) => {
  render(
    <Screen scroll>
      <CountedInput placeholder="备注" maxLength={100} />
    </Screen>,
  );
  const page = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.fn();
  Object.assign(page.instance, { scrollTo, getNativeScrollRef: () => lyingAt(100, 416) });
  page.props.innerViewRef.current = lyingAt(50, 1200);
  // The keyboard is still hidden, so focus only notes the field and `DidShow` scrolls. For the
  // first case, 690 + 32 - 516 = 206 is hidden, and 100 - 50 + 206 = 256.
  fireEvent(screen.getByPlaceholderText('备注'), 'focus', { target: lyingAt(top, height) });
  await keyboard('DidShow');
  expect(scrollTo.mock.calls).toEqual(scrolls);
});
