import { Pressable, type PressableProps } from 'react-native';

import { useJustAppeared } from '@/core/input/useJustAppeared';

type Props = Omit<PressableProps, 'onPress'> & { onPress: () => void };

/**
 * The dimmed screen beside a panel. A tap there closes the panel, unless it is the second of two
 * quick ones on what opened it.
 */
export function Beside({ onPress, ...surface }: Props) {
  const justAppeared = useJustAppeared('');
  return (
    <Pressable
      accessibilityLabel={surface.accessible === false ? undefined : '关闭'}
      {...surface}
      aria-disabled={justAppeared || !!surface.disabled}
      onPress={() => justAppeared || onPress()}
    />
  );
}
