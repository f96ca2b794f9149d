/*
 * Draws the goods attached to a post as a strip that scrolls sideways, or nothing at all when
 * there are none. Tapping a card clears a stored address record and then opens the product's page
 * in the store of the post's author.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { CloudStoreNews, PostGoods } from '@/api/cloud/posts';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { dropAddressRecords } from '@/core/storage/addressRecords';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

/** What a post recommends, sold through its author's cloud store. */
export function PostGoodsStrip({ post }: { post: CloudStoreNews }) {
  const { push } = useNav();
  const goods = post.cloudStoreNewsProductDtoList ?? [];
  if (goods.length === 0) return null;
  // A single card fills the row: the screen's width less the strip's padding of 16 on either side,
  // so 343 on a screen 375 wide. Two or more take a fixed scaled width and scroll.
  const width = goods.length > 1 ? scaleSize(260) : SCREEN_WIDTH - 32;
  const buy = async ({ productId }: PostGoods) => {
    // This is awaited so that the product page can't open while the earlier record is still being
    // dropped. If it fails, the page isn't opened.
    await dropAddressRecords('selectStationData');
    push('ProductDetails', { productId: String(productId), cloudStoreId: String(post.userId) });
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {goods.map((each) => (
        <DebouncedTouchable
          key={each.productId}
          style={[styles.card, { width }]}
          Click={() => buy(each)}
        >
          <Picture uri={each.productPictureUrl} style={styles.picture} />
          <View style={styles.texts}>
            <Text variant="body" numberOfLines={1}>
              {each.productTitle}
            </Text>
            <MoneyText amount={each.suggestedPrice} size={type.title} />
          </View>
          <View style={styles.button}>
            <Text variant="note" color="white">
              去购买
            </Text>
          </View>
        </DebouncedTouchable>
      ))}
    </ScrollView>
  );
}

/**
 * The texts take the width left between picture and button, which keeps the button at the right
 * edge and cuts a long title to its one line.
 */
const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0,0,0,0.1)',
  },
  picture: { width: scaleSize(44), height: scaleSize(44), borderRadius: 4 },
  texts: { flex: 1, gap: 3 },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 13,
    backgroundColor: colors.price,
  },
});
