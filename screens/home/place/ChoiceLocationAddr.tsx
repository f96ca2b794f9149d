/*
 * Lets the user pick the point that the mall or the service home looks around. The phone's place,
 * the user's addresses, places near by and places found all go through choose, which fetches
 * coordinates, stores them for the source, calls refresh and goes back. A new city is chosen on
 * ChoiceCity instead and read back from storage, and the opener is told of it on leaving. Typing
 * replaces the lists with places searched around the area's centre.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Poi, ReGeo } from '@/api/common/map';
import type { UserAddress } from '@/api/personal/addressBook';
import { clip } from '@/core/format/clip';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { locate, notLocated, type Position } from '@/core/position';
import { chooseLocation } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { readArea, type Area } from './browsingArea';
import { CurrentPlace } from './CurrentPlace';
import { FoundPlaces, PlaceRow } from './PlaceRows';

/** Where the mall or the service home looks around: near the phone, an address, or a place found. */
export default function ChoiceLocationAddr({ params, back }: ScreenProps<'ChoiceLocationAddr'>) {
  const { open } = useNav();
  const { source, refresh } = params;
  // The parameters hold no centre; findCentre or readAnew brings it later.
  const [area, setArea] = useState<Area>(params);
  const [text, setText] = useState('');
  // True while the search field is in use but empty: the lists then lie under a layer that closes
  // the search when tapped.
  const [dimmed, setDimmed] = useState(false);
  const [here, lookForHere] = useHere();
  // Built from the parameters and not from area, unlike the search, which follows the city chosen
  // here.
  const around = useAround(params);
  const found = useFound(text, area.centre);
  // A ref is enough, as it is read on leaving and nothing drawn depends on it.
  const cityChanged = useRef(false);

  // Reads the stored area of this source: at the start if no coordinates were given, and after
  // ChoiceCity has saved another city.
  const readAnew = useNewest(async () => setArea(await readArea(source)));
  // Without coordinates, or with a zero among them, the stored area is used. With coordinates and
  // a city, the city's own point becomes the centre. With coordinates but no city the centre stays
  // unset.
  const findCentre = useNewest(async () => {
    if (!params.latitude || !params.longitude) return readAnew();
    const { provinceName = '', cityName = '' } = params;
    if (!cityName) return;
    const reply = await HttpClient.get('map/addressLocation', {
      exactAddress: provinceName + cityName,
    });
    // The area shown is spread last, so a centre that readAnew has set in the meantime wins over
    // this answer.
    if (reply.state === 200) setArea((shown) => ({ centre: reply.data, ...shown }));
  });
  // void drops the promise, because an effect may return nothing but its cleanup.
  useEffect(() => void findCentre(), [findCentre]);
  // The opener looks around the old city until it hears of the new one.
  useLeave(() => cityChanged.current && refresh?.());

  // exactAddress is what gets turned into coordinates; name is what gets stored as the label of
  // the place. They differ for an own address, whose label lacks province and city.
  const [choose] = useSubmit(async (exactAddress: string, name: string) => {
    // A place with neither name nor address ends here, before a request is made.
    if (!name) return;
    const reply = await HttpClient.get('map/addressLocation', { exactAddress });
    // Without coordinates nothing is stored and the screen stays open for another try.
    if (reply.state !== 200) return;
    const { latitude, longitude } = reply.data;
    await (source === 'service'
      ? chooseLocation('adcodeService', {
          serviceLatitude: latitude,
          serviceLongitude: longitude,
          serviceAddressName: name,
        })
      : chooseLocation('adcodeShoppingMall', {
          shoppingMallhomeLatitude: latitude,
          shoppingMallhomeLongitude: longitude,
          shoppingMalladdressName: name,
        }));
    // Has to come before back: refresh is called right here, and leaving with the flag still set
    // would call it a second time.
    cityChanged.current = false;
    refresh?.();
    back();
  });
  // A found place gets the chosen province and city put before its address; a place near by is
  // sent with its address alone. Where the name is missing or empty, the address serves as the
  // label.
  const choosePoi = ({ name, address = '' }: Poi, before = '') =>
    choose(before + address, name || address);
  // Emptying the field by deleting brings the dimming back, since the user is still searching.
  const changeText = (typed: string) => {
    setText(typed);
    setDimmed(typed === '');
  };
  // Shared by the cross, the dimming layer and the city button. The dimming is switched off
  // explicitly, because an empty text alone would mean a search about to begin.
  const endSearch = () => {
    Keyboard.dismiss();
    setText('');
    setDimmed(false);
  };
  // Ends the search first, so the lists stand undimmed on the return. ChoiceCity has its own names
  // for the sources: "service" becomes "serviceShop" and "shoppingmall" becomes "shopmall".
  const chooseCity = () => {
    endSearch();
    open('ChoiceCity', {
      source: source === 'service' ? 'serviceShop' : 'shopmall',
      locationCity: area.locationCity,
      locationProvince: area.locationProvince,
      // ChoiceCity calls this after saving, so the area read now holds the new city. The opener's
      // own refresh is put off by the flag until this screen is left.
      refresh: () => {
        cityChanged.current = true;
        void readAnew();
      },
    });
  };

  // Typed text shows the places found; with an empty field the phone's place and the lists appear.
  // The dimming layer comes last among them so that it lies on top and takes the taps.
  return (
    <Screen>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`城市：${area.cityName ?? '未选择'}`}
          hitSlop={10}
          style={styles.city}
          onPress={chooseCity}
        >
          <Text style={styles.cityName}>
            {clip(area.cityName || '选择城市', area.cityName ? 2 : 4)}
          </Text>
          <IconFont name="down" size={scaleSize(8)} color={colors.text} />
        </TouchableOpacity>
        <SearchField
          placeholder="请输入小区名称、区域"
          text={text}
          crossStays
          onChangeText={changeText}
          onFocus={() => setDimmed(text === '')}
          onClear={endSearch}
          style={styles.search}
        />
      </View>
      {text !== '' ? (
        <FoundPlaces
          places={found}
          choose={(poi) => choosePoi(poi, `${area.provinceName ?? ''}${area.cityName ?? ''}`)}
        />
      ) : (
        <View style={styles.places}>
          <CurrentPlace
            name={here?.nearbyPoiName ?? '定位'}
            press={
              here &&
              (() =>
                choose(here.provinceName + here.cityName + here.nearbyPoiName, here.nearbyPoiName))
            }
            refresh={lookForHere}
          />
          <Screen loaded={around}>
            {({ addresses, nearby }) => (
              <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
                {addresses.length > 0 && <Text style={styles.heading}>收货地址</Text>}
                {addresses.map((address) => (
                  <PlaceRow
                    key={address.id}
                    name={whole(address)}
                    press={() => choose(whole(address), withoutCity(address))}
                  />
                ))}
                {nearby.length > 0 && <Text style={styles.heading}>附近地址</Text>}
                {nearby.map((poi, index) => (
                  <PlaceRow
                    key={index}
                    name={poi.name || poi.address || ''}
                    press={() => choosePoi(poi)}
                  />
                ))}
              </ScrollView>
            )}
          </Screen>
          {dimmed && (
            <Pressable role="button" aria-label="关闭" style={styles.dimming} onPress={endSearch} />
          )}
        </View>
      )}
    </Screen>
  );
}

/**
 * townName may be absent and defaults to an empty string, as joining undefined would put that word
 * into the address.
 */
const withoutCity = ({ areaName, townName = '', detailAddress }: UserAddress) =>
  areaName + townName + detailAddress;
/**
 * Serves both as the text of an address row and as the address sent for its coordinates.
 */
const whole = (address: UserAddress) =>
  address.provinceName + address.cityName + withoutCity(address);

/** What the phone's own position is called, and how to look for it again. */
function useHere() {
  // Undefined until the first answer, and until then the phone's place can't be tapped.
  const [here, setHere] = useState<ReGeo>();
  // Runs at the start and on a tap on refresh. A failure keeps the place found before, and nothing
  // is stored until the user chooses it.
  const look = useNewest(async () => {
    const position = await locate();
    if (!position) return showSystemToast(notLocated);
    const reply = await HttpClient.get('map/reGeo', position);
    if (reply.state === 200) setHere(reply.data);
  });
  useEffect(() => void look(), [look]);
  return [here, look] as const;
}

/** The user's own addresses and what is near the place looked at so far. */
function useAround({ latitude, longitude }: Partial<Position>) {
  // Both requests run side by side. Without coordinates the second is left out, so near is
  // undefined and the address book alone decides whether loading succeeded.
  return useLoaded(async () => {
    const [book, near] = await Promise.all([
      HttpClient.get('user/address/userAddressList', {}),
      latitude && longitude
        ? HttpClient.post('map/poiSearch', { latitude, longitude, keyWord: '' })
        : undefined,
    ]);
    // One of them is enough to choose from.
    if (book.state !== 200 && near?.state !== 200) return book;
    // Reports success even if one request failed; its part is then an empty list, and the heading
    // over it isn't shown. If neither succeeded, the address book's failure is passed on above.
    return {
      state: 200,
      message: '',
      data: {
        addresses: book.state === 200 ? book.data : [],
        nearby: (near?.state === 200 && near.data.gouldPoiSearchBoList) || [],
      },
    };
  });
}

/** Places in the chosen city for what is typed. */
function useFound(keyWord: string, centre: Position | undefined) {
  const [answer, setAnswer] = useState<{ to: string; places: Poi[] }>();
  // Runs for each new text or centre, so a change of city repeats the search; an empty text asks
  // nothing.
  useEffect(() => {
    if (!keyWord) return;
    // Belongs to this one run. The cleanup sets it when text or centre changes, so a late answer
    // for "锦绣" can't overwrite the one for "桂花".
    let superseded = false;
    // Until a centre is known the search goes out with 0 for both coordinates.
    const { latitude, longitude } = centre ?? { latitude: 0, longitude: 0 };
    void HttpClient.post('map/poiSearch', { latitude, longitude, keyWord }).then((reply) => {
      // A failed search leaves the earlier places standing.
      if (superseded || reply.state !== 200) return;
      setAnswer({ to: keyWord, places: reply.data.gouldPoiSearchBoList ?? [] });
    });
    return () => {
      superseded = true;
    };
  }, [keyWord, centre]);
  // What was found for the text before stays until then.
  return keyWord ? answer?.places : undefined;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: scaleSize(48),
    paddingHorizontal: 12,
    backgroundColor: colors.surface,
  },
  city: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  cityName: { fontSize: type.title, color: colors.text },
  search: { flex: 1 },
  places: { flex: 1 },
  dimming: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  heading: {
    paddingHorizontal: 12,
    paddingTop: scaleSize(14),
    paddingBottom: scaleSize(8),
    fontSize: type.note,
    color: colors.textFaint,
  },
});
