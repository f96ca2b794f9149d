import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { useJustAppeared } from '@/core/input/useJustAppeared';
import { usePressWindow } from './usePressWindow';

type Props = Omit<TouchableOpacityProps, 'onPress' | 'activeOpacity'> & {
  Click?: () => void;
  children?: ReactNode;
  /** Opacity while a finger is down. */
  opacity?: number;
  /** How long after an accepted press others are ignored, in milliseconds. */
  time?: number;
  /** Presses do nothing; unlike with `disabled`, they don't reach the card below either. */
  deaf?: boolean;
};

export function DebouncedTouchable({
  Click,
  opacity = 0.9,
  time,
  deaf = false,
  disabled = false,
  ...surface
}: Props) {
  const press = usePressWindow(Click, time);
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

/**
 * For what moves money or an order's state: takes no press in its first half second in a place.
 * With another `face`, such as its label, it counts as another button.
 */
export function GuardedTouchable({ face, deaf, ...button }: Props & { face: string }) {
  const justAppeared = useJustAppeared(face);
  return <DebouncedTouchable {...button} deaf={deaf || justAppeared} />;
}
