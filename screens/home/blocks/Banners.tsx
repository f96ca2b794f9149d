/*
 * Shows the home tab's pictures for `bannerPlaces.home` as a carousel in a rounded frame. The list
 * loads when the block is mounted, and a press hands the banner to `toRoute`, which reads its
 * configuration and decides what opens. The frame's size is fixed beforehand, so it is the same
 * with and without pictures.
 */
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { bannerPlaces, getBannerPictures, toRoute } from './entries';

const width = SCREEN_WIDTH - 24;
/**
 * Keeps the proportion 375 to 151 at whatever width remains: on a screen 375 wide, `width` is 351
 * and the height 351 * 151 / 375 = 141.3, rounded to 141.
 */
const height = Math.round((width * 151) / 375);

export function Banners() {
  const nav = useNav();
  const { data, state } = useLoaded(() => getBannerPictures(bannerPlaces.home));
  const [follow] = useSubmit(toRoute);
  // A reply without a list counts as no banners, so the block disappears once loading is over.
  const banners = data?.bannerPicturesDtoList ?? [];
  // Its place is kept meanwhile, so that the grid doesn't move under a finger.
  if (banners.length === 0 && state !== 'loading') return null;
  return (
    <View style={styles.ground}>
      <View style={styles.frame}>
        {banners.length > 0 && (
          <Carousel
            width={width}
            height={height}
            interval={4000}
            pages={banners.map((banner, index) => (
              <DebouncedTouchable
                key={index}
                accessibilityLabel={`活动${index + 1}`}
                Click={() => follow(nav, banner)}
              >
                <Picture uri={banner.bannerPictureUrl} style={styles.picture} />
              </DebouncedTouchable>
            ))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', backgroundColor: colors.surface },
  frame: { width, height, borderRadius: 8, backgroundColor: colors.page, overflow: 'hidden' },
  picture: { width, height },
});
