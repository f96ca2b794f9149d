/*
 * Builds one card for three sorts of seller. The goods decide the sort: a purchase shows its
 * supplier, other goods show a store, which is either a service station or a cloud store. Each
 * branch works out its own texts and target, and SellerCard gives them one look. If the seller's
 * record is missing, nothing is drawn.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { StarRatingView } from '@/widgets/product/StarRatingView';
import type { Goods } from '../goods';
import { InfoCard } from './DetailInfoRow';

/**
 * An em space, wide enough to part the figures without a mark between them.
 */
const between = '\u2003';

/** Who sells it: a cloud store, a service station or a supplier. */
export function Seller({ goods }: { goods: Goods }) {
  const { open } = useNav();
  if (goods.purchase) {
    const supplier = goods.supplierContactDto;
    if (!supplier) return null;
    // Halves the value and drops the fraction: 9 gives 4.5 and so 4. A missing value or one that
    // is no number gives NaN, which || turns into 0.
    const score = Math.trunc(Number(supplier.responseSpeed) / 2) || 0;
    return (
      <SellerCard
        icon={supplier.shopIconUrl}
        name={supplier.shopName}
        figures={[
          `订单量：${supplier.deliverySpeed}`,
          `评分：${score}`,
          `回头率：${supplier.supplierReturnRate}`,
        ]}
        enter={() => open('SupplierStorePage', { supplierId: supplier.id })}
      >
        <Text numberOfLines={1} style={styles.note}>
          主营：{supplier.businessType}
        </Text>
      </SellerCard>
    );
  }
  // From here on the goods are not a purchase, and the seller is a store.
  const store = goods.productStoreSimpleDto;
  if (!store) return null;
  const { storeId } = store;
  // Only a source of exactly 0 means a cloud store; another value, or none, is treated as a
  // station. This decides both the stars and the page that opens.
  const station = goods.productSource !== 0;
  // The same storeId goes out under a different name, serviceStationId or userId, since the two
  // pages take different parameters.
  return (
    <SellerCard
      icon={store.avatarUrl}
      name={clip(store.storeName, 10)}
      figures={[`关注人数：${store.focusUserNum}人`, `商品销售量：${store.productSaleAmount}件`]}
      enter={() =>
        station
          ? open('ServiceStationShop', { serviceStationId: storeId })
          : open('MyCloudPage', { userId: storeId, currentIndex: 3 })
      }
    >
      {station && (
        <View style={styles.stars}>
          <Text style={styles.note}>服务站星级</Text>
          <StarRatingView
            startLevel={store.storeStar}
            color={accents.customer.main}
            isShowNum={false}
            marginRight={4}
            size={scaleSize(9.5)}
          />
        </View>
      )}
    </SellerCard>
  );
}

type CardProps = {
  icon: string;
  name: string;
  /**
   * What stands under the name. It may be false, as for a cloud store, and then the name stands
   * alone.
   */
  children: ReactNode;
  figures: readonly string[];
  enter: () => void;
};

/**
 * The whole card is one button. 进店逛逛 looks like a button of its own, but is mere text inside it.
 */
function SellerCard({ icon, name, children, figures, enter }: CardProps) {
  return (
    <InfoCard>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.card}
        onPress={enter}
      >
        <View style={styles.row}>
          <Image source={{ uri: icon }} style={styles.icon} />
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {children}
          </View>
          <Text style={styles.enter}>进店逛逛</Text>
          <IconFont name="right_icon" size={scaleSize(11)} color={colors.textFaint} />
        </View>
        <Text numberOfLines={1} style={[styles.note, styles.figures]}>
          {figures.join(between)}
        </Text>
      </TouchableOpacity>
    </InfoCard>
  );
}

/**
 * names takes the width that the icon and the label at the right leave over, so a long name is cut
 * off instead of pushing them out.
 */
const styles = StyleSheet.create({
  card: { padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: scaleSize(40),
    height: scaleSize(40),
    borderRadius: 6,
    backgroundColor: colors.line,
  },
  names: { flex: 1, gap: 4, marginHorizontal: 10 },
  name: { fontSize: type.title, fontWeight: 'bold', color: colors.text },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  enter: {
    marginRight: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: hairline,
    borderColor: colors.price,
    borderRadius: 11,
    fontSize: type.note,
    color: colors.price,
  },
  figures: { marginTop: 10 },
  note: { fontSize: type.note, color: colors.textFaint },
});
