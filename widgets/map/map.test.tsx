import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking, ScrollView, StyleSheet, View } from 'react-native';

import { AppFrame } from '@/app/AppFrame';
import type { Position } from '@/core/position';
import * as receiver from '@/platform/watchPosition';
import { gone, press } from '@/tests/person';
import { Screen } from '@/widgets/kit/page/Screen';
import { cameraAt, carry, coverOf, offsetOf, positionAt } from './camera';
import { MapAppLinking } from './MapAppLinking';
import { MapPin } from './MapPin';
import { MapView, type MapHandle } from './MapView';
import { feedPositions } from './positionFeed';

const { movePhone } = receiver as unknown as typeof import('@/platform/__mocks__/watchPosition');
const square = { latitude: 30.2741, longitude: 120.1551 };
const north = (metres: number) => ({ ...square, latitude: square.latitude + metres / 111_195 });

afterEach(() => jest.useRealTimers());

test('a pinch keeps the ground between the fingers, also where the zoom ends', () => {
  const camera = cameraAt(square, 17);
  const ground = positionAt({ x: 80, y: -50 }, camera);
  const pinched = carry(camera, { x: 80, y: -50 }, { x: 20, y: 30 }, 5);
  expect(pinched.zoom).toBe(18);
  expect(offsetOf(ground, pinched)).toEqual({ x: expect.closeTo(20), y: expect.closeTo(30) });
});

test('the tiles cover the view between two levels', () => {
  const { columns, rows, scale } = coverOf(cameraAt(square, 13.2), { width: 375, height: 700 }, 13);
  expect([columns.first, rows.first]).toEqual([6829, 3371]);
  expect(Math.max(columns.at, rows.at)).toBeLessThanOrEqual(0);
  expect(columns.at + columns.count * 256 * scale).toBeGreaterThanOrEqual(375);
  expect(rows.at + rows.count * 256 * scale).toBeGreaterThanOrEqual(700);
});

test('a changed label leaves the camera where it was moved', async () => {
  const map = createRef<MapHandle>();
  const drawn = (label: string) => (
    <MapView ref={map} center={{ ...square }} zoom={14}>
      <MapPin position={square} picture="icon_start" label={label} />
    </MapView>
  );
  const place = () => StyleSheet.flatten(screen.getByTestId('icon_start').props.style).transform;
  jest.useFakeTimers();
  await render(drawn('1s'));
  const before = place();
  await act(() => map.current?.moveCamera(north(500), 15));
  const moved = place();
  await screen.rerender(drawn('2s'));
  await act(() => jest.advanceTimersByTime(1000));
  expect(moved).not.toEqual(before);
  expect(place()).toEqual(moved);
});

test.each(['responderRelease', 'responderTerminate'])(
  'a page stands still from a finger on its map until %s',
  (end) => {
    render(
      <Screen scroll>
        <MapView center={square} zoom={14} />
      </Screen>,
    );
    const scrolls = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;
    const finger = {
      nativeEvent: { touches: [{ pageX: 10, pageY: 10 }] },
      touchHistory: { touchBank: [] },
    };
    fireEvent(screen.getByTestId('map'), 'responderGrant', finger);
    expect(scrolls()).toBe(false);
    fireEvent(screen.getByTestId('map'), end, finger);
    expect(scrolls()).toBe(true);
  },
);

test('a tap tells what lies under the finger, wherever the map stands on the page', () => {
  const told = jest.fn();
  render(<MapView center={square} zoom={14} onPress={told} />);
  Object.assign(screen.UNSAFE_getAllByType(View)[0]!.instance, {
    measure: (tell: (...place: number[]) => void) => tell(0, 0, 300, 200, 10, 400),
  });
  const finger = {
    nativeEvent: { touches: [{ pageX: 210, pageY: 420 }] },
    touchHistory: { touchBank: [] },
  };
  for (const step of ['responderGrant', 'responderRelease']) {
    fireEvent(screen.getByTestId('map'), step, finger);
  }
  expect(told.mock.calls).toEqual([[positionAt({ x: 50, y: -80 }, cameraAt(square, 14))]]);
});

test('the feed keeps its interval and distance', () => {
  jest.useFakeTimers();
  const fixes: Position[] = [];
  const stop = feedPositions((fix) => fixes.push(fix), { interval: 60_000, distance: 100 });
  movePhone({ latitude: 0, longitude: 0 });
  movePhone(square);
  movePhone(north(300));
  movePhone(north(400));
  jest.advanceTimersByTime(59_000);
  expect(fixes).toEqual([square]);
  jest.advanceTimersByTime(1000);
  movePhone(north(490));
  jest.advanceTimersByTime(120_000);
  expect(fixes.slice(1)).toEqual([north(400)]);
  movePhone(north(510));
  movePhone(north(900));
  stop();
  jest.advanceTimersByTime(120_000);
  expect(fixes.slice(2)).toEqual([north(510)]);
});

test.each([
  [
    '高德地图',
    { slat: '30.2741', slon: '120.1551', dlat: '30.5', dlon: '120.25', dname: '文一路1号' },
  ],
  [
    '百度地图',
    {
      origin: 'name:您目前所在位置|latlng:30.2741,120.1551',
      destination: 'name:文一路1号|latlng:30.5,120.25',
      coord_type: 'gcj02',
    },
  ],
  ['苹果地图', { saddr: '30.2741,120.1551', daddr: '30.5,120.25' }],
])('%s, once chosen, shows the way from here to the address', async (app, way) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  render(<AppFrame>{null}</AppFrame>);
  const goal = { latitude: 30.5, longitude: 120.25, detailAddress: '文一路1号' };
  await act(() => MapAppLinking.driveTo(square, goal));
  await press(app);
  const [, query] = openURL.mock.calls[0]![0].split('?');
  expect(Object.fromEntries(new URLSearchParams(query))).toMatchObject(way);
  await gone(app);
});

test('only installed map apps are offered', async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL');
  canOpen.mockImplementation(async (url) => url.startsWith('baidumap:'));
  render(<AppFrame>{null}</AppFrame>);
  const goal = { latitude: 30.5, longitude: 120.25, detailAddress: '文一路1号' };
  await act(() => MapAppLinking.driveTo(square, goal));
  expect(screen.getByText('百度地图')).toBeOnTheScreen();
  expect(screen.queryByText(/高德|苹果/)).toBeNull();
  await press('取消');
  canOpen.mockResolvedValue(false);
  await act(() => MapAppLinking.driveTo(square, goal));
  expect(screen.getByText('请先安装高德地图或百度地图')).toBeOnTheScreen();
});
