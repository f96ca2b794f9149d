/*
 * Tests single searches and shared watches for a position under fake timers. The library's script
 * runs over a mocked native module; `phoneWith` sets how GPS and the network behave there and what
 * the user permits. The tests then move the clock on and check what the listeners heard and what
 * the native service was asked to do.
 */
import { requestForegroundPermissionsAsync } from 'expo-location';
import { DeviceEventEmitter, NativeModules } from 'react-native';

import { findPosition, watchPosition } from './androidLocation';

jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn() }));
// The library's own script runs; only its native half is played.
jest.mock('@react-native-community/geolocation', () => {
  // Jest lifts this factory above the imports, so it fetches `NativeModules` itself. The native
  // half is put in place before the library's script is loaded on top of it.
  const { NativeModules: modules } = jest.requireActual('react-native');
  const methods = ['setConfiguration', 'getCurrentPosition', 'startObserving', 'stopObserving'];
  modules.RNCGeolocation = Object.fromEntries(
    [...methods, 'addListener', 'removeListeners'].map((name) => [name, jest.fn()]),
  );
  return jest.requireActual('@react-native-community/geolocation');
});

const service = NativeModules.RNCGeolocation as Record<string, jest.Mock>;
const fix = { coords: { latitude: 30.2741, longitude: 120.1551 } };
/**
 * The fix as the map shows it, moved about 0.0023 degrees south and 0.0047 east; three digits
 * allow a difference of 0.0005.
 */
const onMap = { latitude: expect.closeTo(30.2718, 3), longitude: expect.closeTo(120.1598, 3) };

type Provider = 'answers' | 'off' | 'silent';

function phoneWith(gps: Provider, network: Provider, accuracy = 'fine') {
  jest
    .mocked(requestForegroundPermissionsAsync)
    .mockResolvedValue({ granted: accuracy !== 'none', android: { accuracy } } as never);
  // A silent provider matches neither branch, so no callback runs and only the searcher's own time
  // limit can end the search. One that is off fails at once.
  service.getCurrentPosition!.mockImplementation(({ enableHighAccuracy }, found, failed) => {
    const provider = enableHighAccuracy ? gps : network;
    if (provider === 'answers') setTimeout(() => found(fix), 500);
    if (provider === 'off') failed({ code: 2 });
  });
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// `takes` is the fake time until the search ends: 500 for a provider's answer, 15,000 when
// patience runs out, 0 when both providers or the permission fail at once.
test.each([
  ['indoors', 'silent', 'answers', 'fine', 500, onMap],
  ['without a network that locates', 'answers', 'off', 'fine', 500, onMap],
  ['with locating switched off', 'off', 'off', 'fine', 0, undefined],
  ['where nothing answers', 'silent', 'silent', 'fine', 15_000, undefined],
  ['without the permission', 'answers', 'answers', 'none', 0, undefined],
] as const)('a search %s', async (_where, gps, network, accuracy, takes, position) => {
  phoneWith(gps, network, accuracy);
  const ended = jest.fn();
  void findPosition().then(ended);
  await jest.advanceTimersByTimeAsync(takes);
  expect(ended.mock.calls).toEqual([[position]]);
});

test('a watch begins with the network’s position, and asks no more than it is allowed', async () => {
  phoneWith('off', 'answers', 'coarse');
  const tell = jest.fn();
  const stop = watchPosition(tell);
  await jest.advanceTimersByTimeAsync(500);
  stop();
  expect(tell.mock.calls).toEqual([[onMap]]);
  expect(service.startObserving!.mock.calls).toMatchObject([[{ enableHighAccuracy: false }]]);
});

test('watches that come and go leave each other running, and the last one stops GPS', async () => {
  phoneWith('silent', 'silent');
  const [hall, trip, next] = [jest.fn(), jest.fn(), jest.fn()];
  const [stopHall, stopTrip] = [watchPosition(hall), watchPosition(trip)];
  await jest.advanceTimersByTimeAsync(0);
  stopHall();
  const stopNext = watchPosition(next);
  await jest.advanceTimersByTimeAsync(0);
  stopTrip();
  // By now hall and trip have stopped, and next joined while trip's watch was still running, so
  // next alone hears the fix.
  DeviceEventEmitter.emit('geolocationDidChange', fix);
  expect([hall, trip, next].map(({ mock }) => mock.calls)).toEqual([[], [], [[onMap]]]);
  expect(service.stopObserving).not.toHaveBeenCalled();
  stopNext();
  // One that ends while the permission is asked for starts nothing.
  watchPosition(hall)();
  await jest.advanceTimersByTimeAsync(0);
  // Four calls of `watchPosition` led to one native start and one stop.
  expect(service.startObserving).toHaveBeenCalledTimes(1);
  expect(service.stopObserving).toHaveBeenCalledTimes(1);
});
