/*
 * Draws the pieces of a supplier card: a rounded surface, a head row with avatar and name, and
 * product tiles that wrap inside it. The caller nests them itself and fills the rest of the head
 * and the space under a tile through children. Pressing a picture goes to the product by way of
 * openSupply, unless a cover is passed, whose press then takes its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OfferedProduct } from '@/api/station/buyerCenter';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Avatar } from '@/widgets/post/Avatar';
import { openSupply } from '../supplies';

export const Card = ({ id, children }: { id?: string; children: ReactNode }) => (
  <View testID={`card ${id}`} style={styles.card}>
    {children}
  </View>
);

type HeadProps = { picture?: string; name?: string; children: ReactNode };

export const SupplierHead = ({ picture, name, children }: HeadProps) => (
  <View style={styles.head}>
    {!!picture && <Avatar uri={picture} size={24} />}
    <Text variant="label" bold numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {children}
  </View>
);

/** Three to a row. */
export const Tiles = ({ children }: { children: ReactNode }) => (
  <View style={styles.tiles}>{children}</View>
);

type TileProps = {
  product: OfferedProduct;
  /** Lies over the picture and takes its press. */
  cover?: { label: string; press: () => void };
  children?: ReactNode;
};

/**
 * The cover is drawn inside the touchable, so picture and cover share one press and one spoken
 * label. The children sit outside it and keep presses of their own.
 */
export const ProductTile = ({ product, cover, children }: TileProps) => {
  const nav = useNav();
  return (
    <View style={styles.tile}>
      <DebouncedTouchable
        accessibilityLabel={cover?.label ?? product.productTitle}
        style={styles.frame}
        Click={cover?.press ?? (() => openSupply(nav, product.productId))}
      >
        <Picture uri={product.productPictureUrl} style={styles.picture} />
        {cover && (
          <Text variant="body" color="white" center style={styles.cover}>
            {cover.label}
          </Text>
        )}
      </DebouncedTouchable>
      {children}
    </View>
  );
};

const gap = 6;
/**
 * Two of the four edges are the card's own padding, the other two are left for what surrounds it.
 * Rounding down matters: a fraction too much would push the third tile onto the next row. With a
 * width of 375 and an edge of 12, (375 - 48 - 12) / 3 gives 105.
 */
const side = Math.floor((SCREEN_WIDTH - 4 * space.edge - 2 * gap) / 3);

const styles = StyleSheet.create({
  card: { gap: space.gap, padding: space.edge, borderRadius: 10, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  tile: { width: side, gap: 4 },
  frame: { borderRadius: 6, overflow: 'hidden' },
  picture: { width: side, height: side, backgroundColor: colors.page },
  cover: { ...StyleSheet.absoluteFill, lineHeight: side, backgroundColor: colors.backdrop },
});
