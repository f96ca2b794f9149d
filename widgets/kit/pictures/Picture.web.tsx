import type { CSSProperties } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

type Props = { uri: string; style?: StyleProp<ImageStyle> };

/**
 * A plain element with a background: a screen of `Image`s takes ten times as long to appear, and
 * React asks for the picture of an `img` twice.
 */
export const Picture = ({ uri, style }: Props) => (
  <div
    style={{
      boxSizing: 'border-box',
      ...(StyleSheet.flatten(style) as CSSProperties),
      backgroundImage: `url(${JSON.stringify(uri)})`,
      backgroundPosition: 'center',
      backgroundRepeat: 'no-repeat',
      backgroundSize: 'cover',
      backgroundOrigin: 'content-box',
    }}
  />
);
