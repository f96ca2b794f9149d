import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { HotType } from '@/api/renting/houseSeeking';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Retry } from '@/widgets/kit/page/Retry';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { defaultCentre, type Centre } from './centre';
import { CityButton, placeHint, type CityProps } from './CityButton';

type Props = { city: CityProps; back: () => void; showMenu: () => void };

/** All above the recommended houses. */
export function HomeTop({ city, back, showMenu }: Props) {
  const { data } = useLoaded(() =>
    HttpClient.get('bannerPicture/getBannerPictures', { ascription: 0, locationNumber: 14 }),
  );
  const banner = data?.bannerPicturesDtoList?.[0]?.bannerPictureUrl;
  return (
    <View>
      <View style={styles.banner}>
        {!!banner && <Picture uri={banner} style={StyleSheet.absoluteFill} />}
        <LinearGradient colors={['rgba(0,0,0,0.4)', 'transparent']}>
          <ScreenBar
            back={back}
            tint={colors.textOnAccent}
            style={styles.clear}
            right={<MenuButton color={colors.textOnAccent} onPress={showMenu} />}
          />
        </LinearGradient>
      </View>
      <SearchEntry city={city} raised />
      <Heading>热门分类</Heading>
      <HotTypes centre={city.centre ?? defaultCentre} />
      <Heading>附近房源</Heading>
    </View>
  );
}

/** Takes the banner's place once that has scrolled away. */
export function FixedBar({ city, back, showMenu }: Props) {
  return (
    <View style={styles.fixed}>
      <ScreenBar
        title="Tavi租房"
        back={back}
        right={<MenuButton color={colors.text} onPress={showMenu} />}
      />
      <SearchEntry city={city} />
    </View>
  );
}

function MenuButton({ color, onPress }: { color: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="我的租房"
      hitSlop={12}
      onPress={onPress}
    >
      <IconFont name="icon_geren" size={scaleSize(20)} color={color} />
    </TouchableOpacity>
  );
}

function SearchEntry({ city, raised }: { city: CityProps; raised?: boolean }) {
  const { open } = useNav();
  return (
    <View style={[styles.search, raised ? styles.raised : styles.flat]}>
      <CityButton {...city} />
      <DebouncedTouchable
        style={styles.field}
        Click={() => open('RentSearchPage', { source: 'house', title: '房源搜索' })}
      >
        <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
        <Text variant="body" color="faint">
          {placeHint}
        </Text>
      </DebouncedTouchable>
    </View>
  );
}

function Heading({ children }: { children: string }) {
  return (
    <Text role="heading" variant="large" bold style={styles.heading}>
      {children}
    </Text>
  );
}

function HotTypes({ centre: { latitude, longitude } }: { centre: Centre }) {
  const { open } = useNav();
  const {
    data = [],
    state,
    reload,
  } = useLoaded(() => HttpClient.get('houseCommon/getHouseHotType', {}));
  const follow = ({ keyName }: HotType) => {
    if (keyName.includes('地图')) open('MapFindHouse', { source: 'map', latitude, longitude });
    else if (keyName.includes('地铁')) open('HouseSelect', { keyWords: null, title: '地铁周边' });
  };
  if (state === 'failed') return <Retry style={styles.waiting} onPress={reload} />;
  if (!data.length) return <ActivityIndicator color={colors.textFaint} style={styles.waiting} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {data.map((hot) => (
        <DebouncedTouchable key={hot.keyName} style={styles.tile} Click={() => follow(hot)}>
          <Picture uri={hot.pictureUrl} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['transparent', 'rgba(0,0,0,0.55)']} style={styles.caption}>
            <Text variant="title" color="white" bold>
              {hot.keyName}
            </Text>
          </LinearGradient>
        </DebouncedTouchable>
      ))}
    </ScrollView>
  );
}

const tileHeight = scaleSize(108);

const styles = StyleSheet.create({
  banner: { height: SCREEN_WIDTH * 0.56, backgroundColor: accents.renting.from },
  clear: { backgroundColor: 'transparent' },
  fixed: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: 8,
    borderBottomWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  search: { flexDirection: 'row', alignItems: 'center', marginHorizontal: space.edge },
  raised: {
    height: scaleSize(44),
    marginTop: -scaleSize(22),
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(0,0,0,0.12)',
  },
  flat: { height: scaleSize(31), borderRadius: scaleSize(16), backgroundColor: colors.page },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: space.edge,
  },
  heading: { marginTop: scaleSize(20), marginHorizontal: space.edge },
  waiting: { justifyContent: 'center', height: tileHeight, marginTop: space.edge },
  strip: { gap: space.gap, paddingTop: space.edge, paddingHorizontal: space.edge },
  tile: {
    justifyContent: 'flex-end',
    width: scaleSize(180),
    height: tileHeight,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  caption: { padding: space.gap, paddingTop: scaleSize(20) },
});
