import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { usePress } from '@/core/input/taps';

type Props = Omit<TouchableOpacityProps, 'onPress' | 'activeOpacity'> & {
  /** While the promise that it returns is awaited, other presses are ignored. */
  Click?: () => unknown;
  children?: ReactNode;
  /** With another one, such as its label, it counts as another button. */
  face?: string;
  /** Opacity while a finger is down. */
  opacity?: number;
  /** Presses do nothing; unlike with `disabled`, they don't reach the card below either. */
  deaf?: boolean;
};

/** Takes a double tap as one. */
export function DebouncedTouchable({
  Click,
  face,
  opacity = 0.9,
  deaf = false,
  disabled = false,
  ...surface
}: Props) {
  const press = usePress(Click, face);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-disabled={disabled || deaf}
      {...surface}
      disabled={disabled}
      activeOpacity={deaf ? 1 : opacity}
      onPress={() => deaf || press()}
    />
  );
}
