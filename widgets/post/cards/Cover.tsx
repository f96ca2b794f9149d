/*
 * Stacks a picture over a placeholder in a frame of fixed size, with both clipped to its corners.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { NoPicturePlaceholder } from '@/widgets/kit/pictures/PlaceholderImage';

type Props = { uri?: string; width: number; height: number; radius?: number };

/** A post's picture over its placeholder, which shows while it loads and where there is none. */
export function Cover({ uri, width, height, radius = 0 }: Props) {
  // `!!` turns an empty uri into false, as a bare string is no valid child of a View.
  return (
    <View style={[styles.frame, { width, height, borderRadius: radius }]}>
      <NoPicturePlaceholder />
      {!!uri && <Picture uri={uri} style={[styles.picture, { width, height }]} />}
    </View>
  );
}

/**
 * Absolute placement lays the picture over the placeholder instead of after it.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
});
