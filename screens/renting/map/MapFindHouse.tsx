/*
 * Lets someone look for houses on a map: buildings are markers, and the chosen one's houses appear
 * in a strip below. Three things start a building search: the stored centre, a place filter and a
 * tap on the map, and all go through searchAround. The remaining filters never search buildings;
 * they reach the strip as criteria. useBuildings owns the found buildings and the choice, and
 * moves the camera through the callback it is given.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { notLocated, type Position } from '@/core/position';
import { showSystemToast } from '@/core/systemToast';
import { Screen } from '@/widgets/kit/page/Screen';
import { MapMarker, MapView, type MapHandle } from '@/widgets/map/MapView';
import { FilterBar, filterBarHeight } from '../filters/FilterBar';
import { FilterPanels } from '../filters/FilterPanels';
import { criteriaOf, placeText, type Place } from '../filters/filters';
import { slide, useFilters, usePhonePosition } from '../filters/useFilters';
import { useFilterTabs } from '../filters/useFilterTabs';
import { cityOf, defaultCentre, useCentre } from '../home/centre';
import { HouseStrip } from './HouseStrip';
import { positionOf, useBuildings } from './useBuildings';

/** The place filters and a tap search buildings; the other filters narrow the chosen one's houses. */
export default function MapFindHouse({ params }: ScreenProps<'MapFindHouse'>) {
  const [centre] = useCentre();
  const { cityId, cityName } = cityOf(centre);
  const phone = usePhonePosition();
  const { filters, settled, change } = useFilters();
  const tabs = useFilterTabs(cityId);

  // Filled once the map is mounted, hence the optional call when a search wants to move the
  // camera.
  const map = useRef<MapHandle>(null);
  const { buildings, chosenId, search, searchAround, choose } = useBuildings((target, zoom) =>
    map.current?.moveCamera(target, zoom, 200),
  );
  // Nothing is searched while the centre is unknown or is the defaultCentre object itself; the
  // comparison is by identity, not by coordinates. The effect also runs again if searchAround
  // changes, so that function has to keep its identity between renders.
  useEffect(() => {
    if (centre && centre !== defaultCentre) searchAround(centre);
  }, [centre, searchAround]);

  // A place with a district is searched by its address text, one without by the phone's position.
  // If that position is missing, the toast comes before `change`, so the filters and their labels
  // stay as they were.
  const goToPlace = (place: Place) => {
    const around = place.district ? placeText(cityName, place.district) : phone;
    if (!around) return showSystemToast(notLocated);
    change(place);
    searchAround(around, place.nearby, slide);
  };
  // A tapped point takes the place of the district, which is therefore cleared, while the distance
  // chosen earlier still bounds the search.
  const goToPoint = (point: Position) => {
    change({ district: undefined });
    searchAround(point, filters.nearby);
  };

  // Only where the camera begins; each coordinate falls back on its own. Searches move the camera
  // later through the handle.
  const start = {
    latitude: params.latitude ?? defaultCentre.latitude,
    longitude: params.longitude ?? defaultCentre.longitude,
  };
  // Later markers lie on top.
  const markers = [...buildings].sort(
    (a, b) => Number(a.id === chosenId) - Number(b.id === chosenId),
  );
  // The strip is keyed by the number of the search, so a new search mounts a fresh strip even if
  // it chooses the same building again. Pressing another marker keeps that number, and the mounted
  // strip just gets another buildingId.
  return (
    <Screen>
      <FilterBar
        filters={filters}
        current={tabs.current}
        onPress={(tab) => tabs.press(tab, filters.addrIndex)}
      />
      <MapView ref={map} center={start} zoom={13} onPress={goToPoint}>
        {markers.map((building) => (
          <MapMarker
            key={building.id}
            position={positionOf(building)}
            anchor="center"
            onPress={() => choose(building.id)}
          >
            <View style={[styles.pill, building.id === chosenId && styles.chosen]}>
              <Text
                variant="note"
                color={building.id === chosenId ? 'white' : accents.renting.main}
                numberOfLines={1}
              >
                {building.buildingName}
              </Text>
            </View>
          </MapMarker>
        ))}
      </MapView>
      {!!chosenId && (
        <HouseStrip key={search} buildingId={chosenId} criteria={criteriaOf(settled)} />
      )}
      <FilterPanels
        tabs={tabs}
        filters={filters}
        top={filterBarHeight}
        onPlace={goToPlace}
        change={change}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    height: scaleSize(24),
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(11),
    backgroundColor: colors.surface,
    boxShadow: '0 1px 4px rgba(0,0,0,0.25)',
  },
  chosen: { backgroundColor: colors.price },
});
