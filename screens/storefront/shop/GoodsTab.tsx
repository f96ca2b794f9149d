/*
 * Shows the shop's goods as a column of categories beside a paged list of rows. It keeps no state
 * of its own: a chosen category goes up to the caller as an id, and the list changes once the
 * caller hands down other `goods`.
 */
import { StyleSheet, View } from 'react-native';

import type { ShopCategory, StationGoods } from '@/api/shopping/storefront';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { PagedRows } from '@/widgets/kit/lists/paging';
import { PurchaseCategoryGrid } from '@/widgets/product/PurchaseCategoryGrid';
import { cartBarRoom } from '../cart/StationCartBar';
import type { GoodsMode } from '../params';
import { StationGoodsItem } from './StationGoodsItem';
import { activityGoods, bestsellers } from './useShopGoods';

type Props = {
  categories?: readonly ShopCategory[];
  goods: PagedRows<StationGoods>;
  productType: GoodsMode;
  onCategory: (categoryId: string) => void;
  addGoods: (item: StationGoods) => void;
  reloadCart: () => void;
};

export function GoodsTab({
  categories,
  goods,
  productType,
  onCategory,
  addGoods,
  reloadCart,
}: Props) {
  // Pulling down reloads the rows and, outside the activity mode, the cart too. The cart's reload
  // isn't waited for; only the result of the list's own reload goes back to PagedList, so a slow
  // cart doesn't hold up the refresh.
  const refresh = () => {
    if (productType !== 'movingGoods') reloadCart();
    return goods.reload();
  };
  return (
    <View style={styles.sides}>
      <PurchaseCategoryGrid
        dataArray={categories ? [bestsellers, activityGoods, ...categories] : []}
        style={styles.categories}
        onSelect={({ id }) => onCategory(id)}
      />
      <View style={styles.goods}>
        <PagedList
          list={goods}
          footer={false}
          roomBelow={cartBarRoom}
          firstRows={6}
          empty={{ img: 'img_no_goods', content: '暂无商品' }}
          onRefresh={refresh}
        >
          {(item) => <StationGoodsItem item={item} productType={productType} addGoods={addGoods} />}
        </PagedList>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { flex: 1, flexDirection: 'row' },
  categories: { paddingBottom: cartBarRoom },
  goods: { flex: 1 },
});
