/*
 * Shows the pictures as square pages of a carousel and, after a tap, in a viewer on top. The
 * tapped index is the one piece of state that links the two: setting it mounts the viewer at that
 * picture, clearing it takes the viewer away.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';

/** The product's pictures; a tap opens them to be zoomed. */
export function Gallery({ pictures }: { pictures: readonly { productPictureUrl: string }[] }) {
  // Undefined means closed. The first picture has index 0, so the check below compares with
  // undefined instead of testing for truth.
  const [viewed, setViewed] = useState<number>();
  const addresses = pictures.map(({ productPictureUrl }) => productPictureUrl);
  return (
    <>
      <Carousel
        numbered
        width={SCREEN_WIDTH}
        height={SCREEN_WIDTH}
        interval={4000}
        pages={addresses.map((uri, index) => (
          <Pressable
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`商品图片${index + 1}`}
            style={styles.fill}
            onPress={() => setViewed(index)}
          >
            <Image source={{ uri }} style={styles.picture} />
          </Pressable>
        ))}
      />
      {viewed !== undefined && (
        <PictureViewer pictures={addresses} first={viewed} close={() => setViewed(undefined)} />
      )}
    </>
  );
}

/**
 * The page fills its carousel slot and the picture fills the page, with a grey ground to be seen
 * until it has loaded.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { flex: 1, backgroundColor: colors.line },
});
