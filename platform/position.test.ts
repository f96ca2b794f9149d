import * as receiver from 'expo-location';

import { findPosition, type Position } from './position';
import { watchPosition } from './watchPosition';

jest.unmock('./watchPosition');
jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['on the map’s coordinates', [30.2741, 120.1551], [30.2718, 120.1598]],
  ['on a receiver without a fix', [0, 0], [0, 0]],
])('a single fix and a watch agree %s', async (_, [latitude, longitude], [north, east]) => {
  const fix = { coords: { latitude, longitude } } as receiver.LocationObject;
  jest.mocked(receiver.getCurrentPositionAsync).mockResolvedValue(fix);
  jest.mocked(receiver.watchPositionAsync).mockImplementation(async (_options, tell) => {
    tell(fix);
    return { remove() {} };
  });
  const watched = await new Promise<Position>((tell) => watchPosition(tell));
  const onMap = { latitude: expect.closeTo(north!, 3), longitude: expect.closeTo(east!, 3) };
  expect([await findPosition(), watched]).toEqual([onMap, onMap]);
});
