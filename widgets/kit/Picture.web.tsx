import type { CSSProperties } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

type Props = { uri: string; style?: StyleProp<ImageStyle> };

/** The browser's own element alone: a screen of `Image`s takes ten times as long to appear. */
export const Picture = ({ uri, style }: Props) => (
  <img
    src={uri}
    alt=""
    decoding="async"
    draggable={false}
    style={{ ...fitting, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
);

const fitting: CSSProperties = { display: 'block', objectFit: 'cover', boxSizing: 'border-box' };
