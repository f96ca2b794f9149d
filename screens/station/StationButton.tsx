/*
 * Centres a `GradientButton` in a padded foot and gives both gradient ends the same station
 * colour, so the face looks plain.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';

type Props = { children: string; onPress: () => void };

/** The red button at the foot of a station's settings. `onPress` guards against double taps. */
export const StationButton = ({ children, onPress }: Props) => (
  <View style={styles.foot}>
    <GradientButton
      click={onPress}
      time={0}
      gradientColor1={accents.station.main}
      gradientColor2={accents.station.main}
      radius={8}
      formbtnStyle={styles.face}
      fontStyle={styles.label}
    >
      {children}
    </GradientButton>
  </View>
);

/**
 * The face spans the screen less `space.edge` on both sides. Its corner radius of 8 repeats the
 * `radius` prop above, so the two should change together.
 */
const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingVertical: space.gap },
  face: { width: SCREEN_WIDTH - 2 * space.edge, height: scaleSize(44), borderRadius: 8 },
  label: { fontSize: type.title },
});
