/*
 * Draws a named icon as a single character of the `iconfont` font. `style` is applied last, so a
 * caller's values win over `size` and `color`, and `rest` may likewise override `aria-hidden`.
 */
import type { ComponentProps } from 'react';

import { iconGlyphMap, type IconName } from './iconGlyphMap';
import { scaleSize } from './ScreenScale';
import { Text } from './Text';
import { colors } from './theme';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  name: IconName;
  size?: number;
  color?: string;
};

export function IconFont({
  name,
  size = scaleSize(16),
  color = colors.text,
  style,
  ...rest
}: Props) {
  return (
    <Text
      aria-hidden
      {...rest}
      style={[{ fontFamily: 'iconfont', fontSize: size, lineHeight: size, color }, style]}
    >
      {String.fromCodePoint(iconGlyphMap[name])}
    </Text>
  );
}

export type { IconName };
