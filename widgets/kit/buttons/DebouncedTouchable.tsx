import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { usePressWindow } from './usePressWindow';

type Props = Omit<TouchableOpacityProps, 'onPress' | 'activeOpacity'> & {
  Click?: () => void;
  children?: ReactNode;
  /** Opacity while a finger is down. */
  opacity?: number;
  /** How long after an accepted press others are ignored, in milliseconds. */
  time?: number;
};

export function DebouncedTouchable({ Click, opacity = 0.9, time, ...surface }: Props) {
  const press = usePressWindow(Click, time);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...surface}
      activeOpacity={opacity}
      onPress={press}
    />
  );
}
