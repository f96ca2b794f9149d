import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupplierContact } from '@/api/shopping/product';
import type { StoreGoods } from '@/api/station/purchases';
import { useScrolled } from '@/core/hooks/useScrolled';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { dropAddressRecords } from '@/core/storage/addressRecords';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { entryKey } from '@/widgets/product/openProduct';
import { ProductGridCell, ProductGridList } from '@/widgets/product/ProductGridList';
import { SortedList } from '@/widgets/product/sorting/SortedList';
import { firstSorting, type SortScheme } from '@/widgets/product/sorting/sorting';

const orders: SortScheme<number> = {
  overall: [{ name: '综合', title: '综合', order: 0 }],
  titles: [
    { title: '销量', order: 1 },
    { title: '价格', order: 3, rising: 2 },
    { title: '新品', order: 4 },
  ],
};

/** From this offset on the bar carries the shop's name. */
const namedFrom = 44;

function openProduct(nav: Nav, { id, cloudStoreId }: StoreGoods) {
  void dropAddressRecords('selectStationData');
  nav.push('ProductDetails', {
    productId: id,
    cloudStoreId: cloudStoreId ?? '',
    source: 'purchase',
  });
}

export default function SupplierStorePage({ params, back }: ScreenProps<'SupplierStorePage'>) {
  const nav = useNav();
  const { supplierId } = params;
  const [shop, setShop] = useState<SupplierContact>();
  const [sorting, setSorting] = useState(() => firstSorting(orders));
  const { past: named, onScroll } = useScrolled(namedFrom);
  const goods = usePagedList({
    query: [supplierId, sorting.order],
    keepRows: supplierId,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('supplierProduct/supplierShopDetail', {
        supplierId,
        orderType: sorting.order,
        pageSize,
        pageNum,
      }),
    rows: (data) => data.purchaseFavoriteProductDto,
    keyOf: entryKey,
    onPage: (data) => setShop(data.supplierContactDto),
  });
  return (
    <Screen bar={<ScreenBar title={named ? shop?.shopName : ''} bold back={back} />}>
      <SortedList
        list={goods}
        {...ProductGridList}
        pills
        scheme={orders}
        sorting={sorting}
        onSort={setSorting}
        header={shop && <Shop shop={shop} />}
        onScroll={onScroll}
      >
        {(product) => <ProductGridCell product={product} click={() => openProduct(nav, product)} />}
      </SortedList>
    </Screen>
  );
}

function Shop({ shop }: { shop: SupplierContact }) {
  const { shopIconUrl, shopName } = shop;
  const figures = [
    ['订单量：', shop.deliverySpeed],
    ['评分：', (parseInt(shop.responseSpeed, 10) || 0) / 2],
    ['回头率：', shop.supplierReturnRate],
  ];
  return (
    <View style={styles.shop}>
      <View style={styles.row}>
        {shopIconUrl ? (
          <Picture uri={shopIconUrl} style={styles.icon} />
        ) : (
          <View style={styles.icon}>
            <Text variant="header" bold color="faint">
              {shopName.slice(0, 1)}
            </Text>
          </View>
        )}
        <View style={styles.names}>
          <Text variant="large" bold numberOfLines={1}>
            {shopName}
          </Text>
          <Text variant="note" numberOfLines={1}>
            主营：{shop.businessType}
          </Text>
        </View>
      </View>
      <View style={styles.row}>
        {figures.map(([title, figure]) => (
          <Text key={title} variant="small">
            {title}
            <Text bold color="text">
              {figure}
            </Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shop: { gap: space.edge, padding: space.edge, paddingTop: 4, backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.gap,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(40),
    height: scaleSize(40),
    borderRadius: 8,
    backgroundColor: colors.page,
  },
  names: { flex: 1, gap: 3 },
});
