/*
 * Draws one nearby shop as a card: a corner mark, a pressable head with photo, name, travel time
 * and distance, and below it a row of goods. Pressing the head opens the shop's route with the
 * station's id. Pressing a tile hands the product and the received browse task to `openProduct`,
 * so the task travels on with the shopper. Tile sizes are worked out once, when the module loads,
 * from the screen width.
 */
import { StyleSheet, View } from 'react-native';

import type { NearbyShop } from '@/api/shopping/storefront';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, tint } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Avatar } from '@/widgets/post/Avatar';
import { openProduct, type BrowseTask } from '@/widgets/product/openProduct';
import { GoodsPrice } from '../GoodsPrice';

export function StationCard({ station, task }: { station: NearbyShop; task: BrowseTask }) {
  const nav = useNav();
  // The nested record may be missing. Photo and name then stay empty, but the head still leads on,
  // because the id comes from `station` itself.
  const shop = station.serviceStationSimpleDto;
  // Takes the first three in the order of the reply, as many as `side` makes room for. A missing
  // list becomes an empty one, and the row with its padding is left out.
  const goods = station.productSimpleDtoList?.slice(0, 3) ?? [];
  return (
    <View style={styles.card}>
      <View style={styles.marker}>
        <IconFont name="icon_mark_01" size={scaleSize(22)} color={tint(colors.price)} />
      </View>
      <DebouncedTouchable
        style={styles.head}
        Click={() => nav.open('ServiceStationShop', { serviceStationId: station.id })}
      >
        <Avatar uri={shop?.shopPhotosUrl} size={24} />
        <Text variant="label" bold numberOfLines={1} style={styles.name}>
          {shop?.shopName}
        </Text>
        <View style={styles.reach}>
          <Text variant="note">{station.timeConsuming}</Text>
          <Text variant="note">{station.distance}</Text>
        </View>
      </DebouncedTouchable>
      {goods.length > 0 && (
        <View style={styles.goods}>
          {goods.map((product) => (
            <DebouncedTouchable
              key={product.id}
              style={styles.tile}
              Click={() => openProduct(nav, product, undefined, task)}
            >
              <Picture uri={product.productPictureUrl} style={styles.picture} />
              <Text variant="small" color="text" numberOfLines={1}>
                {product.productTitle}
              </Text>
              <GoodsPrice amount={product.productPriceStr} />
            </DebouncedTouchable>
          ))}
        </View>
      )}
    </View>
  );
}

const between = 8;
/**
 * Three tiles and two gaps must fit one row, so four edges and both gaps come off first. With an
 * edge of 12 on a screen 375 wide: (375 - 48 - 16) / 3 = 103.67, floored to 103 so that rounding
 * can't push the third tile over.
 */
const side = Math.floor((SCREEN_WIDTH - 4 * space.edge - 2 * between) / 3);

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: colors.surface, overflow: 'hidden' },
  marker: { position: 'absolute', top: 0, right: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: between, padding: space.edge },
  name: { flex: 1 },
  reach: { flexDirection: 'row', alignItems: 'baseline', gap: between },
  goods: { flexDirection: 'row', gap: between, padding: space.edge, paddingTop: 0 },
  tile: { width: side, gap: 4 },
  picture: { width: side, height: side, borderRadius: 6, backgroundColor: colors.page },
});
