/*
 * Shows two maps, one with pins that change and one with fifty fixed markers. The first follows
 * the position feed, marks the last place pressed and can be flown to the house, whose coordinates
 * are also the goal for navigation.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { usePoll } from '@/core/hooks/usePoll';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import type { Position } from '@/core/position';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { MapAppLinking } from '@/widgets/map/MapAppLinking';
import { MapPin } from '@/widgets/map/MapPin';
import { MapMarker, MapView, type MapHandle } from '@/widgets/map/MapView';
import { usePositionFeed } from '@/widgets/map/positionFeed';

/**
 * Centre of both maps, and the origin for navigation while no position has arrived.
 */
const start = { latitude: 30.2741, longitude: 120.1551 };
const pickup = { latitude: 30.279, longitude: 120.147 };
const house = { latitude: 30.2655, longitude: 120.146, detailAddress: '宝石山下四弄' };
/** Fifty, on a spiral around the start. */
const buildings = Array.from({ length: 50 }, (_, index) => ({
  latitude: start.latitude + 0.007 * Math.sqrt(index) * Math.sin(index * 2.4),
  longitude: start.longitude + 0.008 * Math.sqrt(index) * Math.cos(index * 2.4),
}));

/**
 * Keeps the ticking state inside the label, so each second renders this text again and not the
 * whole page with its maps.
 */
function Seconds() {
  const [seconds, setSeconds] = useState(0);
  // Counts on the poll calling the callback of the latest render; one kept from the first render
  // would set 1 over and over.
  usePoll(() => setSeconds(seconds + 1), 1000);
  return `${seconds}s`;
}

export default function Maps() {
  const map = useRef<MapHandle>(null);
  // Undefined until the feed first reports, so its pin is left out until then.
  const [here, setHere] = useState<Position>();
  // Holds one place, so another press moves the pin instead of adding one.
  const [tapped, setTapped] = useState<Position>();
  usePositionFeed(setHere, { interval: 3000, distance: 1 });
  // The fifty markers can use their index as key because that list never changes. Index 0 lies
  // exactly on the start, and index 49 at most 0.049 degrees of latitude away, as the root of 49
  // is 7.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <MapView ref={map} center={start} zoom={14} style={styles.map} onPress={setTapped}>
        <MapPin position={pickup} picture="icon_start" label={<Seconds />} />
        {here && <MapPin position={here} picture="icon_che" label="我在这里" dark />}
        {tapped && <MapPin position={tapped} picture="icon_zhong" />}
        <MapMarker position={house} anchor="center" onPress={() => ToastComponent.show('点了楼盘')}>
          <Text style={styles.house}>{house.detailAddress}</Text>
        </MapMarker>
      </MapView>
      <GradientButton click={() => map.current?.moveCamera(house, 16, 600)}>
        飞到楼盘
      </GradientButton>
      <GradientButton click={() => MapAppLinking.driveTo(here ?? start, house)}>
        导航
      </GradientButton>
      <MapView center={start} zoom={12} style={styles.map}>
        {buildings.map((position, index) => (
          <MapMarker key={index} position={position} anchor="center">
            <Text style={styles.house}>{index + 1}号楼</Text>
          </MapMarker>
        ))}
      </MapView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  map: { height: 400 },
  house: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
    color: accents.renting.main,
    backgroundColor: colors.surface,
  },
});
