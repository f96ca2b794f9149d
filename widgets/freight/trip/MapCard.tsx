import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { boxes } from '../OrderBox';

/** The card over the foot of an order's map. Buttons on it take their own presses. */
export const MapCard = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <DebouncedTouchable
    accessible={false}
    accessibilityRole="none"
    testID="map-card"
    opacity={1}
    style={[boxes.box, boxes.floating, styles.card]}
    Click={onPress}
  >
    {children}
  </DebouncedTouchable>
);

const styles = StyleSheet.create({
  card: { position: 'absolute', left: 0, right: 0, bottom: space.edge },
});
