/*
 * Lists the provinces beside the cities of the one tapped, under the place where the phone is. A
 * tap on a city, on a province without cities or on the phone's place ends in choose, which
 * fetches coordinates, saves the city for the opener's source, tells the opener and goes back.
 * Looking for the phone again updates its place and the stored position, but leaves the screen
 * open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { City, Province } from '@/api/common/area';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { isServed, locate, notLocated } from '@/core/position';
import { chooseLocation } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { hasNoCities, saveCity } from './cityChoice';
import { CurrentPlace } from './CurrentPlace';
import { RegionColumn } from './RegionColumn';

/** What openers pass while they know no position. */
const placeholders = ['', '定位', '城市', '选择城市'];

/** The app's one way to choose a city, for whichever record its opener looks at. */
export default function ChoiceCity({ params, back }: ScreenProps<'ChoiceCity'>) {
  const { source, refresh } = params;
  const provinces = useLoaded(() => HttpClient.get('area/provinceSimpleInfo', {}));
  const [province, setProvince] = useState<Province>();
  // The list carries the id of its province, so it can be told from the list of a province tapped
  // since.
  const [cities, setCities] = useState<{ of: string; list: City[] }>();
  const [text, setText] = useState('');
  // Begins with what the opener knew and is replaced once locateAnew succeeds.
  const [here, setHere] = useState({
    city: params.locationCity ?? '',
    province: params.locationProvince ?? '',
  });
  const isKnown = !placeholders.includes(here.city);

  // An empty cityName means the province has no cities of its own: the province alone is then
  // looked up and also saved as the city, so choose("上海市", "") saves 上海市 as both.
  const [choose, choosing] = useSubmit(async (provinceName: string, cityName: string) => {
    const reply = await HttpClient.get('map/addressLocation', {
      exactAddress: provinceName + cityName,
    });
    // Without coordinates nothing is saved and the screen stays, so the user can tap again.
    if (reply.state !== 200) return;
    // Saving is awaited before refresh, because an opener that reads its record there would
    // otherwise still find the old city.
    await saveCity(source, { provinceName, cityName: cityName || provinceName, ...reply.data });
    refresh?.();
    back();
  });

  // A ref, since a running chooseProvince sees the state of its own render and would miss a later
  // tap.
  const tapped = useRef<string>(undefined);
  const chooseProvince = async (next: Province) => {
    tapped.current = next.id;
    setProvince(next);
    // A filter typed for the last province could hide all cities of this one.
    setText('');
    if (hasNoCities(next.provinceName)) return choose(next.provinceName, '');
    // Asked on each tap, with no list kept for reuse, so tapping a province again also retries a
    // failed request.
    const reply = await HttpClient.get('area/citySimpleInfo', { provinceId: next.id });
    // An answer that was overtaken by another tap is dropped. After a failure the old list stays
    // in cities, but shown leaves it out by its id.
    if (reply.state !== 200 || tapped.current !== next.id) return;
    setCities({ of: next.id, list: reply.data });
  };

  // Both an unknown position and one outside the served area end in a message, with the place and
  // the record left as they were.
  const locateAnew = async () => {
    const position = await locate();
    if (!position) return showSystemToast('刷新失败，您可以手动设置您的所在城市');
    if (!isServed(position)) return showSystemToast(notLocated);
    const reply = await HttpClient.get('map/reGeo', position);
    if (reply.state !== 200) return;
    const { cityName: locationCity, provinceName: locationProvince } = reply.data;
    setHere({ city: locationCity, province: locationProvince });
    // Passes the position and the names of where the phone is; the chosen provinceName and
    // cityName follow only when the user taps the place.
    await chooseLocation('adcode', { ...position, locationCity, locationProvince });
  };
  // Writes the phone's city to adcode whatever the source is, then goes the same way as a tapped
  // city to save it for the opener.
  const chooseHere = async () => {
    await chooseLocation('adcode', {
      cityName: here.city,
      locationCity: here.city,
      provinceName: here.province,
      locationProvince: here.province,
    });
    choose(here.province, here.city);
  };

  // Empty until the answer for the chosen province is there, so one province's cities never stand
  // beside another's name.
  const shown = province && cities?.of === province.id ? cities.list : [];
  return (
    <Screen
      loaded={provinces}
      background={colors.surface}
      bar={
        <ScreenBar back={back}>
          <SearchField
            placeholder="请输入城市名称"
            text={text}
            onChangeText={setText}
            style={styles.search}
          />
        </ScreenBar>
      }
    >
      {(all) => (
        <>
          <CurrentPlace
            name={isKnown ? here.city : '定位'}
            press={isKnown ? chooseHere : undefined}
            refresh={locateAnew}
          />
          <View style={styles.columns}>
            <RegionColumn
              narrow
              entries={all.map((each) => ({ id: each.id, name: each.provinceName }))}
              chosen={(province ?? all[0])?.id}
              choose={(id) => chooseProvince(all.find((each) => each.id === id)!)}
            />
            {province ? (
              <RegionColumn
                // Another province's list begins at its top.
                key={province.id}
                entries={shown
                  .filter(({ cityName }) => cityName.includes(text))
                  .map((each) => ({ id: each.id, name: each.cityName }))}
                choose={(id) =>
                  choose(province.provinceName, shown.find((each) => each.id === id)!.cityName)
                }
                busy={choosing}
              />
            ) : (
              <Text style={styles.hint}>点击左侧的省份，查看其中的城市</Text>
            )}
          </View>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Nothing stands at the bar's right.
  search: { marginRight: -12 },
  columns: { flex: 1, flexDirection: 'row' },
  hint: {
    flex: 1,
    marginTop: scaleSize(40),
    fontSize: type.body,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
