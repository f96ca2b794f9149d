/*
 * Draws a row of square pictures that wraps, and opens the full-screen viewer at the one that is
 * tapped. The tapped index is the only state: setting it mounts the viewer, and the viewer's
 * `close` clears it again.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/core/look/theme';
import { Picture } from './Picture';
import { PictureViewer } from './PictureViewer';

type Props = {
  pictures?: readonly string[];
  side: number;
  /** Of the row: its `gap` and the room around it. */
  style?: StyleProp<ViewStyle>;
};

/** Square pictures in rows; a tap opens the viewer on that one. */
export function Thumbnails({ pictures, side, style }: Props) {
  // Undefined means closed; 0 is the first picture, so don't test it for truth.
  const [viewed, setViewed] = useState<number>();
  // Must stay below `useState`, since hooks have to run on each render, even when there is nothing
  // to draw.
  if (!pictures?.length) return null;
  return (
    <View style={[styles.row, style]}>
      {pictures.map((uri, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={`图片${index + 1}`}
          activeOpacity={0.8}
          onPress={() => setViewed(index)}
        >
          <Picture uri={uri} style={[styles.picture, { width: side, height: side }]} />
        </TouchableOpacity>
      ))}
      {viewed !== undefined && (
        <PictureViewer pictures={pictures} first={viewed} close={() => setViewed(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { borderRadius: 4, backgroundColor: colors.page },
});
