import { StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { space, type } from '@/core/look/theme';
import { GradientButton } from './GradientButton';

type Props = {
  children: string;
  color: string;
  click: () => void;
  /** How long after an accepted press others are ignored, in milliseconds. */
  time?: number;
};

/** The one button that ends a form, in a plain colour and with room around it. */
export function WideButton({ children, color, click, time }: Props) {
  return (
    <View style={styles.room}>
      <GradientButton
        gradientColor1={color}
        gradientColor2={color}
        radius={height / 2}
        formbtnStyle={styles.face}
        fontStyle={styles.label}
        time={time}
        click={click}
      >
        {children}
      </GradientButton>
    </View>
  );
}

const height = scaleSize(44);

const styles = StyleSheet.create({
  room: { paddingVertical: space.edge },
  face: { width: SCREEN_WIDTH - 2 * space.edge, height, borderRadius: height / 2 },
  label: { fontSize: type.large },
});
