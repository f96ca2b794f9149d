/*
 * Draws an overlay with a description, a picture button to open what it describes, and a close
 * control under the card. The overlay's `onBack` and the close control both run `clickExit`, while
 * the picture button runs `click` alone. Nothing here hides the dialog after either call, so that
 * stays with the component that renders it.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Overlay } from '@/widgets/kit/overlays/Overlay';

type Props = { shareDesc: string; click: () => void; clickExit: () => void };

/** Offers what a friend's share code names. */
export function ShareCodeOpenDialog({ shareDesc, click, clickExit }: Props) {
  // The close control is a sibling of the card, not a child, so the two are centred on the screen
  // as one group, 20 scaled units apart. Neither touchable holds any text, hence their labels for
  // screen readers; `hitSlop` lets a near miss still count as a press on the small icon.
  return (
    <Overlay onBack={clickExit}>
      <View style={styles.screen}>
        <ImageBackground source={pictures.bg_share_02} style={styles.card}>
          <View style={styles.heading}>
            <View style={styles.line} />
            <Text style={styles.title}>打开好友分享</Text>
            <View style={styles.line} />
          </View>
          <Text numberOfLines={3} style={styles.text}>
            {shareDesc}
          </Text>
          <DebouncedTouchable Click={click} accessibilityLabel="打开" style={styles.open}>
            <Image source={pictures.share_anniu} resizeMode="contain" style={styles.face} />
          </DebouncedTouchable>
        </ImageBackground>
        <DebouncedTouchable Click={clickExit} accessibilityLabel="关闭" hitSlop={12}>
          <IconFont name="shanchu1" size={scaleSize(28)} color={colors.textOnAccent} />
        </DebouncedTouchable>
      </View>
    </Overlay>
  );
}

/**
 * `open` is pinned to the card's foot, so the button keeps its place on the picture however many
 * of its three lines the description fills.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    backgroundColor: colors.backdrop,
  },
  card: { width: scaleSize(287), height: scaleSize(273), alignItems: 'center' },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    marginTop: scaleSize(58),
  },
  line: { width: scaleSize(16), height: 1, backgroundColor: colors.price },
  title: { fontSize: type.large, fontWeight: 'bold', color: colors.text },
  text: {
    marginTop: scaleSize(14),
    marginHorizontal: scaleSize(32),
    fontSize: type.small,
    lineHeight: scaleSize(19),
    color: colors.price,
    textAlign: 'center',
  },
  open: { position: 'absolute', bottom: scaleSize(20) },
  face: { width: scaleSize(180), height: scaleSize(44) },
});
