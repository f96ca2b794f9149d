/*
 * Loads the first ten stars and draws them as a strip of cards that scrolls sideways, each card
 * leading to that user's cloud page. Loading and drawing are separate: `useStars` gives the caller
 * the list and a way to reload it, and the caller hands the list to `StarList`.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import type { Star } from '@/api/common/home';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Picture } from '@/widgets/kit/pictures/Picture';

/**
 * Meant to be called by the component that owns the refresh, as the strip itself can't reload.
 * `stars` is undefined until a reply with a list has come.
 */
export function useStars() {
  const { data, reload } = useLoaded(() =>
    HttpClient.get('cloudStoreCommon/getCloudStoreStarList', { pageNum: 1, pageSize: 10 }),
  );
  return { stars: data?.cloudStoreStarListDtoList, reloadStars: reload };
}

/**
 * An undefined list falls back to an empty one, so the heading stands alone until the stars are
 * there.
 */
export function StarList({ stars = [] }: { stars?: readonly Star[] }) {
  const { open } = useNav();
  return (
    <View>
      <View style={styles.heading}>
        <Text variant="header" bold>
          星光榜
        </Text>
        <Text variant="note">本条街最靓的仔</Text>
      </View>
      <StarCardList data={stars} click={({ userId }) => open('MyCloudPage', { userId })} />
    </View>
  );
}

/**
 * `userId` is the React key, so a star may appear only once in the list. The mask is drawn between
 * the cover and the counters, and this order keeps the white text above it.
 */
function StarCardList({ data, click }: { data: readonly Star[]; click: (star: Star) => void }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {data.map((star) => (
        <DebouncedTouchable key={star.userId} style={styles.card} Click={() => click(star)}>
          <Picture uri={star.starListPicture} style={styles.cover} />
          <Image source={pictures.home_menban1} resizeMode="stretch" style={styles.mask} />
          <View style={styles.counters}>
            <IconFont name="zhubo" size={scaleSize(10)} color={colors.textOnAccent} />
            <Text variant="note" color="white" numberOfLines={1} style={styles.name}>
              {star.userNickName}
            </Text>
            <IconFont name="icon_geren" size={scaleSize(10)} color={colors.textOnAccent} />
            <Text variant="note" color="white">
              {star.fansNum}
            </Text>
          </View>
        </DebouncedTouchable>
      ))}
    </ScrollView>
  );
}

/**
 * The 36 are the strip's left padding and two gaps of 12, so 2.42 cards fit on the screen and the
 * cut third one shows that there is more to scroll. At 375 a card is 339 / 2.42 = 140 wide and, by
 * the next line, 210 high.
 */
const width = (SCREEN_WIDTH - 36) / 2.42;
const height = (width * 210) / 140;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 8, padding: space.edge },
  strip: { gap: 12, paddingHorizontal: 12, paddingBottom: 4 },
  card: { borderRadius: 6, backgroundColor: colors.line, overflow: 'hidden' },
  cover: { width, height },
  mask: { position: 'absolute', bottom: 0, width, height: width - 20 },
  counters: {
    position: 'absolute',
    left: 6,
    right: 6,
    bottom: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  name: { flex: 1 },
});
