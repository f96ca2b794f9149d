/*
 * Previews the posts about a product: their total and up to four pictures, in a card that leads to
 * the full list for the same product.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CustomerGoods } from '@/api/shopping/product';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { BlockTitle } from './BlockTitle';
import { InfoCard } from './DetailInfoRow';

/**
 * The snapshot may be missing; then, or when its total is missing or 0, nothing is drawn at all.
 */
type Props = { posts: CustomerGoods['cloudStoreNewSnapshotDto']; productId: string };

/** What the cloud show's people post about the product. */
export function Posts({ posts, productId }: Props) {
  const { push } = useNav();
  if (!posts?.totalNum) return null;
  return (
    <InfoCard>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.9}
        onPress={() => push('VelmarSpeakPage', { productId })}
      >
        <BlockTitle title="Tavi说" more={`共${posts.totalNum}条云秀`} opens />
        <View style={styles.pictures}>
          {posts.showPictureUrlList?.slice(0, 4).map((uri, index) => (
            <Image key={index} source={{ uri }} style={styles.picture} />
          ))}
        </View>
      </TouchableOpacity>
    </InfoCard>
  );
}

/**
 * Four pictures fill one line: the width less 24 beside the card, 24 of padding inside it and
 * three gaps of 4. On a screen 375 wide that is (375 - 60) / 4 = 78.75.
 */
const side = (SCREEN_WIDTH - 24 - 24 - 12) / 4;

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', gap: 4, padding: 12 },
  picture: { width: side, height: side, borderRadius: 4, backgroundColor: colors.line },
});
