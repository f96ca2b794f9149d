/*
 * Lets the user choose a place in columns: first the kind of place, then either a distance or a
 * district with its streets. Which side and which district are being looked at is local state; the
 * caller hears of a place when a distance, a street or the whole city is pressed. Distances and
 * districts are loaded through the caller, but the streets of a district are asked for here.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import type { Area } from '@/api/common/area';
import type { Rung } from '@/api/renting/houseSeeking';
import { useAfter } from '@/core/hooks/timers';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ChoiceRow, rowHeight } from './ChoiceRow';
import {
  anywhere,
  byDistance,
  byDistrict,
  distanceText,
  type District,
  type Place,
} from './filters';

type Props = {
  place: Place;
  distances?: readonly Rung[];
  areas?: readonly Area[];
  /** Asks for the distances or the districts, and tells whether they have come. */
  load: (addrIndex: Place['addrIndex']) => Promise<boolean>;
  choose: (place: Place) => void;
};

/**
 * The numbers are the values of addrIndex, so they are also what load is asked for.
 */
const sides = [
  [0, '附近'],
  [1, '区域'],
] as const;

/** A distance around the phone, or a district and a street. Looking changes nothing. */
export function PlacePanel({ place, distances, areas, load, choose }: Props) {
  // Opens on the side of the place in force and from then on goes its own way.
  const [side, setSide] = useState(place.addrIndex);
  const turnTo = async (wanted: Place['addrIndex']) => {
    if (wanted === side) return;
    // Turns before loading, so the spinner shows during the wait. If nothing comes, it returns to
    // the side that was in view at the press instead of spinning on.
    setSide(wanted);
    if (!(await load(wanted))) setSide(side);
  };
  return (
    <View style={styles.columns}>
      <View style={styles.sides}>
        {sides.map(([index, name]) => (
          <ChoiceRow
            key={name}
            chosen={index === side}
            style={[styles.centred, index === side && styles.white]}
            onPress={() => turnTo(index)}
          >
            {name}
          </ChoiceRow>
        ))}
      </View>
      {side === 0 && distances ? (
        <ScrollView>
          {distances.map(({ id, ladderLower: km }) => (
            <ChoiceRow key={id} chosen={km === place.nearby} onPress={() => choose(byDistance(km))}>
              {distanceText(km)}
            </ChoiceRow>
          ))}
        </ScrollView>
      ) : side === 1 && areas ? (
        <Districts areas={areas} held={place.district} choose={(one) => choose(byDistrict(one))} />
      ) : (
        <ActivityIndicator color={colors.textFaint} style={styles.fill} />
      )}
    </View>
  );
}

type DistrictsProps = {
  areas: readonly Area[];
  held?: District;
  choose: (district: District) => void;
};

function Districts({ areas, held, choose }: DistrictsProps) {
  // A held district brings its streets along, so they are there at once without a request. With
  // nothing held, only the districts are shown.
  const [{ areaName, townList }, setLooking] = useState<Partial<District>>(held ?? {});
  // A street is marked only in its own district: with street X of district A held, looking at B
  // marks none, and coming back to A marks X again.
  const townName = areaName === held?.areaName ? held?.townName : undefined;

  const lookAt = async (area: Area) => {
    // Serves as a token too: the answer below is recognised by this very object, so it must not be
    // rebuilt in between.
    const looking = { areaName: area.areaName };
    setLooking(looking);
    const { data } = await HttpClient.get('area/getTownSimpleInfo', { areaId: area.id });
    // A failed request gives an empty list and so ends the spinner, which stands for a townList
    // that is still undefined.
    const streets = data ? [anywhere, ...data.map((town) => town.townName)] : [];
    // Drops a late answer. If A and then B are pressed, the state holds B's object when A's
    // streets arrive, and they would otherwise appear under B.
    setLooking((now) => (now === looking ? { ...looking, townList: streets } : now));
  };
  const chooseAll = () => {
    // The empty townList counts as loaded, so no spinner appears beside the whole city.
    const wholeCity = { areaName: anywhere, townName: null, townList: [] };
    setLooking(wholeCity);
    choose(wholeCity);
  };

  const areaColumn = useRef<ScrollView>(null);
  const townColumn = useRef<ScrollView>(null);
  useAfter(500, () => {
    // Without a marked street there is nothing to bring into view, as with the whole city.
    if (!townName) return;
    // One more than the index, because the row for the whole city comes first: the third district
    // has index 2 and lies 3 rows down. A district that isn't found gives -1 + 1 = 0, the top.
    const area = areas.findIndex((each) => each.areaName === areaName) + 1;
    areaColumn.current?.scrollTo({ y: area * rowHeight });
    // No such step here, as the list of streets already holds its first row for the whole
    // district.
    townColumn.current?.scrollTo({ y: (townList?.indexOf(townName) ?? 0) * rowHeight });
  });

  return (
    <>
      <View style={styles.areas}>
        <ScrollView ref={areaColumn} showsVerticalScrollIndicator={false}>
          <ChoiceRow chosen={areaName === anywhere} style={styles.centred} onPress={chooseAll}>
            {anywhere}
          </ChoiceRow>
          {areas.map((area) => (
            <ChoiceRow
              key={area.id}
              chosen={area.areaName === areaName}
              style={styles.centred}
              onPress={() => lookAt(area)}
            >
              {area.areaName}
            </ChoiceRow>
          ))}
        </ScrollView>
      </View>
      {!!areaName &&
        (townList ? (
          <ScrollView ref={townColumn} showsVerticalScrollIndicator={false}>
            {townList.map((street) => (
              <ChoiceRow
                key={street}
                chosen={street === townName}
                onPress={() => choose({ areaName, townName: street, townList })}
              >
                {street}
              </ChoiceRow>
            ))}
          </ScrollView>
        ) : (
          <ActivityIndicator color={colors.textFaint} style={styles.fill} />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  columns: { flex: 1, flexDirection: 'row' },
  sides: { width: scaleSize(92), backgroundColor: colors.page },
  areas: { width: scaleSize(95.5), borderRightWidth: hairline, borderColor: colors.line },
  centred: { alignItems: 'center', paddingHorizontal: 4 },
  white: { backgroundColor: colors.surface },
});
