/*
 * Shows the banners in a carousel that moves on every four seconds. With no banners, or before
 * they have loaded, it takes up no room.
 */
import { StyleSheet, View } from 'react-native';

import type { Banner } from '@/api/common/pictures';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { Picture } from '@/widgets/kit/pictures/Picture';

const width = SCREEN_WIDTH - 2 * space.edge;
/**
 * Keeps a shape of 351 by 100 on any screen: a width of 366 gives 104.27, rounded to 104.
 */
const size = { width, height: Math.round((width * 100) / 351) };

export function Campaigns({ banners }: { banners?: readonly Banner[] }) {
  if (!banners?.length) return null;
  return (
    <View style={styles.frame}>
      <Carousel
        {...size}
        interval={4000}
        pages={banners.map(({ bannerPictureUrl }, index) => (
          <Picture key={index} uri={bannerPictureUrl} style={size} />
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginTop: space.gap, borderRadius: 10, overflow: 'hidden' },
});
