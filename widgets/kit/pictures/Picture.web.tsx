import type { CSSProperties } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

type Props = { uri: string; style?: StyleProp<ImageStyle> };

/** CSS knows no margin for an axis, and draws no border without its style. */
function cssOf({ margin, marginVertical, marginHorizontal, ...style }: ImageStyle) {
  const [down, across] = [marginVertical ?? margin, marginHorizontal ?? margin];
  return {
    ...(style.borderWidth && { borderStyle: 'solid' }),
    ...(down !== undefined && { marginTop: down, marginBottom: down }),
    ...(across !== undefined && { marginLeft: across, marginRight: across }),
    ...style,
  } as CSSProperties;
}

/**
 * A plain element with a background: a screen of `Image`s takes ten times as long to appear, and
 * React asks for the picture of an `img` twice.
 */
export const Picture = ({ uri, style }: Props) => (
  <div
    style={{
      boxSizing: 'border-box',
      ...cssOf(StyleSheet.flatten(style) ?? {}),
      backgroundImage: `url(${JSON.stringify(uri)})`,
      backgroundPosition: 'center',
      backgroundRepeat: 'no-repeat',
      backgroundSize: 'cover',
      backgroundOrigin: 'content-box',
    }}
  />
);
