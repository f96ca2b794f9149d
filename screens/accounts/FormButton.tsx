/*
 * Draws a form's button by wrapping GradientButton, in the accent colour for the main action or in
 * the page's colour for the quiet one beside it, and passes presses on through `click`.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, colors, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';

type Props = {
  ready?: boolean;
  /** Grey though it can be pressed: the way out beside the main one. */
  quiet?: boolean;
  click: () => void;
  children: string;
};

export function FormButton({ ready = true, quiet = false, click, children }: Props) {
  // Used for both ends of the gradient, so the button is one flat colour. `quiet` sets only the
  // look; `ready` alone goes to GradientButton, as Islighten.
  const face = quiet ? colors.page : accents.customer.main;
  return (
    <View style={quiet ? styles.wayOut : styles.foot}>
      <GradientButton
        Islighten={ready}
        click={click}
        gradientColor1={face}
        gradientColor2={face}
        radius={8}
        formbtnStyle={styles.button}
        fontStyle={[styles.buttonLabel, quiet && styles.greyLabel]}
      >
        {children}
      </GradientButton>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { marginTop: scaleSize(24), marginBottom: scaleSize(14) },
  wayOut: { marginBottom: scaleSize(14) },
  button: {
    width: SCREEN_WIDTH - 2 * space.edge,
    height: scaleSize(44),
    borderRadius: 8,
  },
  buttonLabel: { fontSize: type.large },
  greyLabel: { color: colors.textFaint },
});
