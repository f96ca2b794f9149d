import { Pressable, type PressableProps } from 'react-native';

/** The dimmed screen beside a panel. A tap there closes the panel. */
export const Beside = (surface: PressableProps) => (
  <Pressable accessibilityLabel={surface.accessible === false ? undefined : '关闭'} {...surface} />
);
