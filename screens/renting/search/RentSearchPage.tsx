/*
 * Proposes places while someone types and opens the house list around the one picked. Each change
 * of the text sends a search near the current centre, and only the newest answer is shown. Picking
 * a place looks up its coordinates, stores them as the renting centre and then opens the list, in
 * that order, because the list reads the centre from storage. A word from the history skips the
 * lookup and keeps the centre.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Poi } from '@/api/common/map';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { chooseLocation } from '@/core/storage/locationRecords';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useSearchHistory } from '@/widgets/search/useSearchHistory';
import { SearchHistory } from '@/widgets/search/Words';
import { defaultCentre, useCentre } from '../home/centre';
import { CityButton, placeHint } from '../home/CityButton';

/** Proposes places for what is typed; the one picked becomes the centre and the keyword. */
export default function RentSearchPage({ back }: ScreenProps<'RentSearchPage'>) {
  const { isInFront, push } = useNav();
  // The default centre stands in while no centre is available, so a search has coordinates to send
  // from the start.
  const [centre = defaultCentre, readCentre] = useCentre({ locates: false });
  const { history, remember, forget } = useSearchHistory('houseSearchData');
  const [text, setText] = useState('');
  // Asks for the backdrop over the history; it is drawn only while the field is empty.
  const [dimmed, setDimmed] = useState(false);
  // Undefined means that no answer has come yet and shows nothing, whereas an empty array shows
  // the "no address" picture.
  const [places, setPlaces] = useState<Poi[]>();
  const newestSearch = useRef(0);

  // The text is set before the request, so the field follows the typing however slow the answer
  // is.
  const search = async (keyWord: string) => {
    setText(keyWord);
    setDimmed(!keyWord);
    // If "锦绣" is answered after "桂花" was typed, its number 1 no longer equals 2 and the answer is
    // dropped.
    const asked = ++newestSearch.current;
    const { latitude, longitude } = centre;
    const { data } = await HttpClient.post('map/poiSearch', { latitude, longitude, keyWord });
    if (asked !== newestSearch.current) return;
    // An answer without data keeps the places already shown, or an empty list if there were none.
    // An answer with data but no list counts as nothing found.
    setPlaces((shown = []) => (data ? (data.gouldPoiSearchBoList ?? []) : shown));
  };
  // Takes away the backdrop and the keyboard together, since both belong to typing.
  const endTyping = () => {
    setDimmed(false);
    Keyboard.dismiss();
  };
  // Setting the text here does not search, because only typing calls `search`.
  const openList = (keyWords: string) => {
    setText(keyWords);
    setPlaces((shown = []) => shown);
    endTyping();
    push('HouseSelect', { keyWords, title: 'Tavi租房' });
  };
  // Name and address may be missing from a proposal and then count as empty text.
  const [pick] = useSubmit(async ({ name = '', address = '' }: Poi) => {
    // Province and city come first so that a street name is looked up in the right city. `join`
    // turns a missing part into nothing, so without them the address stands alone.
    const exactAddress = [centre.provinceName, centre.cityName, address].join('');
    const { data } = await HttpClient.get('map/addressLocation', { exactAddress });
    // If the address has no coordinates, or the screen was left during the lookup, neither the
    // centre nor the history is touched.
    if (!data || !isInFront()) return;
    // Awaited, because the list would otherwise open and ask around the old centre.
    await chooseLocation('adcodeRentHouse', {
      rentHouseLatitude: data.latitude,
      rentHouseLongitude: data.longitude,
    });
    // A nameless place would leave an empty word in the history; the list still opens around it.
    if (name) remember(name);
    openList(name);
  });

  // Clearing empties the field without a request, unlike typing. Focusing an empty field brings
  // the backdrop, and focusing a filled one does not.
  const bar = (
    <ScreenBar back={back}>
      <View style={styles.box}>
        <CityButton centre={centre} refresh={readCentre} />
        <SearchField
          text={text}
          placeholder={placeHint}
          style={styles.fill}
          onFocus={() => setDimmed(!text)}
          onChangeText={(typed) => void search(typed)}
          onClear={() => {
            setText('');
            endTyping();
          }}
        />
      </View>
    </ScreenBar>
  );
  // An empty field shows the history, with the backdrop above it while typing is about to begin.
  // With text, the places show, or the empty picture once an answer held none.
  return (
    <Screen bar={bar} scroll background={colors.surface} style={styles.page}>
      {!text ? (
        <>
          <SearchHistory history={history} search={openList} forget={forget} />
          {dimmed && <Pressable accessibilityLabel="关闭" style={styles.dim} onPress={endTyping} />}
        </>
      ) : places?.length === 0 ? (
        <EmptyStateView img="img_no_address" content="暂无地址" />
      ) : (
        places?.map((place, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            style={styles.place}
            onPress={() => pick(place)}
          >
            <Text variant="label">{place.name}</Text>
            {!!place.address && (
              <Text variant="small" color="faint">
                {place.address}
              </Text>
            )}
          </TouchableOpacity>
        ))
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: space.edge },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: -space.edge,
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  place: {
    gap: 4,
    paddingVertical: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
});
