import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';

/** Four to a row of an `OrderBox`; a tap opens the viewer on that one. */
export function Thumbnails({ pictures }: { pictures?: readonly string[] }) {
  const [viewed, setViewed] = useState<number>();
  if (!pictures?.length) return null;
  return (
    <View style={styles.row}>
      {pictures.map((uri, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`图片${index + 1}`}
          onPress={() => setViewed(index)}
        >
          <Picture uri={uri} style={styles.picture} />
        </Pressable>
      ))}
      {viewed !== undefined && (
        <PictureViewer pictures={pictures} first={viewed} close={() => setViewed(undefined)} />
      )}
    </View>
  );
}

const side = Math.floor((SCREEN_WIDTH - 7 * space.edge) / 4);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.edge, paddingBottom: space.edge },
  picture: { width: side, height: side, borderRadius: 4, backgroundColor: colors.page },
});
