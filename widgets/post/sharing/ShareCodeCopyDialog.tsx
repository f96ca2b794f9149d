/*
 * Shows a share code in an overlay: in a picture card when it was copied, in a plain card with a
 * notice to copy it by hand when it was not. The code and its button are built once and put into
 * whichever card applies. The component keeps no state of its own; the button and the overlay's
 * `onBack` both call `clickExit`, and the owner then takes the dialog away.
 */
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Overlay } from '@/widgets/kit/overlays/Overlay';

type Props = {
  shareCode: string;
  /** Whether it is on the clipboard, as the card's picture says. */
  copied?: boolean;
  clickExit: () => void;
};

export function ShareCodeCopyDialog({ shareCode, copied = true, clickExit }: Props) {
  // Both cards share this, so the code is selectable in either; in the plain card a long press on
  // it is the way out that the title names.
  const content = (
    <>
      <ScrollView style={styles.code}>
        <Text selectable style={styles.text}>
          {shareCode}
        </Text>
      </ScrollView>
      <GradientButton
        click={clickExit}
        gradientColor1={colors.price}
        gradientColor2={colors.price}
        formbtnStyle={styles.button}
        fontStyle={styles.label}
      >
        粘贴给好友
      </GradientButton>
    </>
  );
  return (
    <Overlay onBack={clickExit}>
      <View style={styles.screen}>
        {copied ? (
          <ImageBackground source={pictures.bg_share} style={styles.card}>
            {content}
          </ImageBackground>
        ) : (
          <View style={styles.plainCard}>
            <Text variant="header" bold center style={styles.title}>
              复制失败，请长按口令复制
            </Text>
            {content}
          </View>
        )}
      </View>
    </Overlay>
  );
}

/**
 * `code` has a set height and doesn't grow, so a long code scrolls inside its box and can't push
 * the button out of the picture card, whose height is set too.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  card: { width: scaleSize(272), height: scaleSize(351), justifyContent: 'flex-end' },
  plainCard: { width: scaleSize(272), borderRadius: 14, backgroundColor: colors.surface },
  title: { marginVertical: scaleSize(20) },
  code: { flexGrow: 0, height: scaleSize(120), marginHorizontal: scaleSize(28) },
  text: { fontSize: type.small, lineHeight: scaleSize(19), color: colors.price },
  button: { width: scaleSize(180), height: scaleSize(36), marginVertical: scaleSize(24) },
  label: { fontSize: type.title },
});
