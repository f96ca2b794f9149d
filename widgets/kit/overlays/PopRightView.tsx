/*
 * Slides a drawer in from the right over a dimmed screen, either with a picture, a name and a
 * menu, or with nothing but the caller's children. The outer component keeps whether it is shown
 * and offers that through a ref; the inner one draws the drawer within the overlay, where it can
 * read the opening progress. Hiding unmounts the `Overlay`, and its host goes on drawing the last
 * content until the fade ends, so the drawer slides out with what it last showed.
 */
import { useContext, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { clip } from '@/core/format/clip';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Beside } from './Beside';
import { Overlay, useOverlayProgress } from './Overlay';

/**
 * Calling either one twice in a row changes nothing, since both only set a boolean.
 */
export type DrawerHandle = { show: () => void; hide: () => void };

type Props = {
  ref?: Ref<DrawerHandle>;
  /** Only the children, in a wider drawer. */
  bare?: boolean;
  /**
   * Unused in a `bare` drawer, as are `listData` and `onClickListNav`. The name is clipped with a
   * limit of 10.
   */
  userInfo?: { userNickName?: string; userAvatarUrl?: string };
  /** A `value` stands at the end of its entry. */
  listData?: readonly { name: string; icon: IconName; value?: string }[];
  /**
   * Gets the entry's position in `listData`, so reordering the list changes what a number means to
   * the caller. The entries are keyed by `name`, which must therefore be unique within the list.
   */
  onClickListNav?: (index: number) => void;
  /** The button at the foot. */
  foot?: { label: string; press: () => void };
  /** Between the name and the menu. */
  children?: ReactNode;
};

/** A drawer that slides in from the right. It stays open when an entry is pressed. */
export function PopRightView({ ref, ...drawer }: Props) {
  const [shown, setShown] = useState(false);
  // The empty dependency list is enough, because the handle uses nothing but the state setter,
  // which React keeps the same between renders.
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);
  if (!shown) return null;
  // Passed on twice: to the overlay for the back button, and to the drawer for a press on the
  // strip beside it.
  const close = () => setShown(false);
  return (
    <Overlay duration={300} onBack={close}>
      <Drawer {...drawer} onClose={close} />
    </Overlay>
  );
}

/**
 * Must be drawn inside `Overlay`: the progress context is provided there, and without it the
 * drawer would stand open at once without sliding.
 */
function Drawer({
  bare = false,
  userInfo,
  listData = [],
  onClickListNav,
  foot,
  children,
  onClose,
}: Omit<Props, 'ref'> & { onClose: () => void }) {
  // A share of a design 375 wide: on a screen of 375 the drawer takes 260, or 304 when bare, and
  // on one of 750 it takes 520 or 608.
  const width = (SCREEN_WIDTH * (bare ? 304 : 260)) / 375;
  // Falls back to 0 where no safe area provider is above. The inset is used twice: as the drawer's
  // padding, and as a margin on the foot, which is positioned absolutely and so isn't moved by
  // that padding.
  const lowerInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // The shift equals the drawer's own width, so at progress 0 it lies wholly past the right edge,
  // whichever width was chosen.
  const translateX = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [width, 0],
  });
  return (
    <View style={styles.screen}>
      <Beside style={styles.beside} onPress={onClose} />
      <Animated.View
        style={[
          { width, paddingBottom: lowerInset, backgroundColor: colors.surface },
          { transform: [{ translateX }] },
        ]}
      >
        {bare ? (
          children
        ) : (
          <View style={styles.content}>
            <Image source={{ uri: userInfo?.userAvatarUrl }} style={styles.avatar} />
            <Text style={styles.name}>{clip(userInfo?.userNickName ?? '', 10)}</Text>
            {children}
            {listData.map(({ name, icon, value }, index) => (
              <DebouncedTouchable
                key={name}
                Click={() => onClickListNav?.(index)}
                style={styles.entry}
              >
                <IconFont
                  name={icon}
                  size={scaleSize(icon === 'ditie' ? 12 : 18)}
                  color={colors.textFaint}
                  style={styles.entryIcon}
                />
                <Text style={styles.entryName}>{name}</Text>
                {!!value && <Text style={styles.value}>{value}</Text>}
              </DebouncedTouchable>
            ))}
          </View>
        )}
        {foot && (
          <View style={[styles.foot, { marginBottom: lowerInset }]}>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.85}
              style={styles.button}
              onPress={foot.press}
            >
              <Text style={styles.buttonLabel}>{foot.label}</Text>
            </TouchableOpacity>
          </View>
        )}
      </Animated.View>
    </View>
  );
}

/**
 * The picture moves down by the status bar's height only on tall screens: 812 by 375 gives about
 * 2.17 and adds it, 667 by 375 gives about 1.78 and doesn't. An entry is 32 narrower than the
 * drawer that isn't bare, 228 on a screen of 375, which leaves 16 on either side since the content
 * is centred.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: 'rgba(0,0,0,0.6)' },
  beside: { flex: 1 },
  content: { alignItems: 'center', backgroundColor: colors.surface },
  avatar: {
    width: scaleSize(64),
    height: scaleSize(64),
    marginTop: scaleSize(60) + (SCREEN_HEIGHT / SCREEN_WIDTH > 1.8 ? statusBarHeight : 0),
    borderRadius: scaleSize(32),
    backgroundColor: colors.page,
  },
  name: {
    marginTop: 10,
    marginBottom: scaleSize(52),
    fontSize: type.header,
    color: colors.text,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    width: (SCREEN_WIDTH * 260) / 375 - 32,
    marginBottom: scaleSize(24),
  },
  entryIcon: { width: scaleSize(18), textAlign: 'center' },
  entryName: { flex: 1, marginLeft: scaleSize(7), fontSize: type.body, color: colors.text },
  value: { fontSize: type.body, color: colors.textFaint },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 38, alignItems: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(140),
    height: scaleSize(36),
    borderRadius: 18,
    backgroundColor: colors.link,
  },
  buttonLabel: { fontSize: type.title, color: colors.textOnAccent },
});
