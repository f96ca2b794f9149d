/*
 * Fills the room a list would take with a picture, a sentence and, if it has a text, a button.
 * Unless the caller passes a style, the height is worked out from the screen, less the bars that
 * the role and source stand for, so that the content is centred in what is left.
 */
import { Image, StyleSheet, View, type ViewProps } from 'react-native';

import { pictures, type PictureName } from '@/core/look/pictures';
import { scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';

type Props = ViewProps & {
  img?: PictureName | '';
  content: string;
  btnText?: string;
  onClickBtn?: () => void;
  /** With `source`: how much of the screen other bars take. A `style` replaces both. */
  userRole?: number | string;
  source?: number;
};

/**
 * The 0 for source 1 is a real entry: `??` keeps it, and only sources missing here take the
 * fallback of `scaleSize(135)`.
 */
const takenBySource: Record<number, number> = { 0: scaleSize(90), 1: 0, 2: scaleSize(94) };

/**
 * Role 1, as a number or a string, wins over any source: on a screen 812 high, '1' gives 812 - 66
 * - `scaleSize(45)`. Since 1 is also the default role, `source` matters only when another role is
 * passed.
 */
function heightLeft(userRole: number | string, source: number) {
  const taken = Number(userRole) === 1 ? scaleSize(45) : (takenBySource[source] ?? scaleSize(135));
  return SCREEN_HEIGHT - 66 - taken;
}

export function EmptyStateView({
  img = 'img_no_address',
  content,
  btnText,
  onClickBtn,
  userRole = 1,
  source = 0,
  style,
  ...rest
}: Props) {
  // A caller's `style` replaces the centring along with the height, so it must bring its own
  // alignment.
  return (
    <View {...rest} style={style ?? [styles.centred, { height: heightLeft(userRole, source) }]}>
      {img !== '' && <Image source={pictures[img]} style={styles.picture} resizeMode="contain" />}
      <Text style={styles.sentence}>{content}</Text>
      {btnText && (
        <View style={styles.button}>
          <GradientButton
            click={onClickBtn}
            gradientColor1={accents.customer.main}
            gradientColor2={accents.customer.main}
            radius={4}
            formbtnStyle={styles.face}
            fontStyle={styles.label}
          >
            {btnText}
          </GradientButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 130) / 375 },
  sentence: {
    marginTop: 6,
    fontSize: type.body,
    color: colors.textFaint,
    textAlign: 'center',
  },
  button: { marginTop: scaleSize(20) },
  face: { width: scaleSize(80), height: scaleSize(30), borderRadius: 4 },
  label: { fontSize: type.body, lineHeight: scaleSize(16) },
});
