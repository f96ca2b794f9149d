/*
 * Draws the head of the storefront's home: a wide picture with an arrow on it, and a card that
 * overlaps the picture's foot. The card holds the location bar, fed straight from the `location`
 * prop, and a row of shortcuts built from a constant table. Each press hands the component's
 * navigator to the `enter` function of its table entry.
 */
import { Image, StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { LocationBar, type Location } from './LocationBar';

/**
 * The table is built outside any component, where hooks can't run, so `enter` receives the
 * navigator as an argument. `as const` keeps the icon names literal, which lets them index
 * `pictures` with type checking. `name` is also the React key and must stay unique.
 */
const shortcuts = [
  { name: '我的快递', icon: 'home_icon_kuaidi1', enter: (nav: Nav) => nav.open('ExpressagePage') },
  { name: '想要租房', icon: 'home_icon_zufang1', enter: (nav: Nav) => nav.open('RentingHomePage') },
  {
    name: '最新消息',
    icon: 'home_icon_xiaoxi1',
    enter: (nav: Nav) => nav.push('MyMsgHomePage', { source: 'my' }),
  },
  { name: '生活圈', icon: 'home_icon_life', enter: (nav: Nav) => nav.open('LifeCircle') },
] as const;

/** The picture, and over its foot the card with the place and the shortcuts. */
export function TopBlock({ picture, location }: { picture?: string; location: Location }) {
  const nav = useNav();
  // The outer box is drawn even without a picture and keeps its height, so the card doesn't jump
  // when the picture arrives. `!!` matters for an empty string: a bare string inside a `View` is
  // an error in React Native.
  return (
    <>
      <View style={styles.picture}>
        {!!picture && (
          <>
            <Picture uri={picture} style={styles.picture} />
            <View style={styles.arrow}>
              <IconFont name="fanhui_bold" size={scaleSize(15)} color={colors.textOnAccent} />
            </View>
          </>
        )}
      </View>
      <View style={styles.card}>
        <LocationBar {...location} />
        <View style={styles.shortcuts}>
          {shortcuts.map(({ name, icon, enter }) => (
            <DebouncedTouchable key={name} style={styles.shortcut} Click={() => enter(nav)}>
              <Image source={pictures[icon]} style={styles.icon} />
              <Text variant="small" color="text">
                {name}
              </Text>
            </DebouncedTouchable>
          ))}
        </View>
      </View>
    </>
  );
}

/**
 * On a screen 375 wide the picture is 210 high. The card's negative top margin pulls it up over
 * the picture's foot, and it lies on top because it is rendered later. The arrow's box starts
 * under the status bar and ends exactly at `headerHeight`.
 */
const styles = StyleSheet.create({
  picture: { width: SCREEN_WIDTH, height: Math.round(SCREEN_WIDTH * 0.56) },
  arrow: {
    position: 'absolute',
    left: 5,
    top: statusBarHeight,
    width: scaleSize(30),
    height: headerHeight - statusBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: {
    marginTop: -scaleSize(36),
    marginHorizontal: space.edge,
    padding: space.edge,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  shortcuts: { flexDirection: 'row', marginTop: space.edge },
  shortcut: { flex: 1, alignItems: 'center', gap: 6 },
  icon: { width: scaleSize(42), height: scaleSize(42) },
});
