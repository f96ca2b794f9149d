/*
 * Shows products in a row that scrolls sideways, with picture, title, price and a button for
 * collecting. It keeps no state: a press on the button hands the product's id to the parent, which
 * has to pass in changed products before the icon changes colour.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { FootprintProduct } from '@/api/station/buyerCenter';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { openSupply, SupplyPrice } from '../buyer/supplies';

type Props = { products: readonly FootprintProduct[]; onCollect: (productId: string) => void };

/**
 * An isCollect of 0 alone counts as not collected; a missing one is drawn as collected, which
 * agrees with toggleCollected, where undefined leads to 0. The position is part of the key, so a
 * product that occurs twice still gets two distinct keys.
 */
export const FootprintStrip = ({ products, onCollect }: Props) => {
  const nav = useNav();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.card}
      contentContainerStyle={styles.row}
    >
      {products.map(
        ({ id, cloudStoreId, productPictureUrl: uri, productTitle, ...product }, at) => (
          <View key={`${at} ${id}`} style={styles.entry}>
            <DebouncedTouchable Click={() => openSupply(nav, id, cloudStoreId)}>
              {uri ? <Picture uri={uri} style={styles.picture} /> : <View style={styles.picture} />}
              <Text variant="small" color="text" bold numberOfLines={1} style={styles.title}>
                {productTitle}
              </Text>
              <SupplyPrice price={product.productPriceStr} />
            </DebouncedTouchable>
            <DebouncedTouchable
              accessibilityLabel={`${product.isCollect === 0 ? '收藏' : '取消收藏'} ${productTitle}`}
              style={styles.collect}
              Click={() => onCollect(id)}
            >
              <IconFont
                name="icon_shoucang"
                size={scaleSize(14)}
                color={product.isCollect === 0 ? '#ccc' : colors.price}
              />
            </DebouncedTouchable>
          </View>
        ),
      )}
    </ScrollView>
  );
};

/**
 * The 48 is the row's padding of 12 at both ends plus two gaps of 12. At a width of 375 an entry
 * is 109 wide, and three of them fill a strip as wide as the screen; a narrower strip cuts into
 * the third.
 */
const side = (SCREEN_WIDTH - 48) / 3;

const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: 10, backgroundColor: colors.surface },
  row: { gap: 12, padding: 12 },
  entry: { width: side },
  picture: { width: side, height: side, borderRadius: 6, backgroundColor: colors.page },
  title: { marginTop: 8, marginBottom: 4 },
  collect: { position: 'absolute', right: -8, bottom: -7, padding: 8 },
});
