/*
 * Loads a station's shop and shows it as a banner over three tabs, with the cart bar and the
 * cart's sheets on top. The outer component holds what every tab shares: the shop, the cart and
 * the current tab. `ShopPage` is rendered only with a loaded shop, which its goods hook needs, and
 * holds the category and the menu. Changes go up through callbacks and come back down as props.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Shop, StationGoods } from '@/api/shopping/storefront';
import { useNewest } from '@/core/hooks/useNewest';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useStationCart } from '../cart/useStationCart';
import { GoodsTab } from './GoodsTab';
import { MerchantTab } from './MerchantTab';
import { MoreMenu } from './MoreMenu';
import { ReviewsTab } from './ReviewsTab';
import { ShopBanner } from './ShopBanner';
import { ShopTabs, type ShopTab } from './ShopTabs';
import { activityGoods, bestsellers, goodsIn, useShopGoods } from './useShopGoods';

export default function ServiceStationShop({ params, back }: ScreenProps<'ServiceStationShop'>) {
  const { serviceStationId } = params;
  const shop = useLoaded(() =>
    HttpClient.get('stationProduct/serviceStationShopInit', { serviceStationId }),
  );
  const cart = useStationCart({
    stationId: serviceStationId,
    // Here each item decides for itself, since the bestsellers can hold activity goods beside
    // others.
    isActivity: ({ productType }) => productType === 1,
    emptyMessage: '购物车还没添加商品哦',
    closesSheet: true,
  });
  const [tab, setTab] = useState<ShopTab>('选购');
  const chooseTab = (chosen: ShopTab) => {
    setTab(chosen);
    // Coming back to the goods fetches shop and cart again, as the first goods come with the shop.
    // Neither is waited for, so the tab changes at once.
    if (chosen !== '选购') return;
    void shop.reload();
    void cart.reload();
  };
  const noteCollected = useNewest((collected: boolean) => {
    // Writes the new state into the loaded shop without another request: true becomes 1 and false
    // 0, and the banner takes 0 as not collected.
    if (shop.data) shop.setData({ ...shop.data, focusOn: Number(collected) });
  });

  // Until there is a shop, a plain bar offers the way back; afterwards the banner brings its own.
  // The cart bar belongs to the goods tab alone, while the sheets are rendered on every tab.
  return (
    <View style={styles.fill}>
      <Screen
        loaded={shop}
        background={colors.surface}
        statusBar={shop.data && 'light'}
        bar={!shop.data && <ScreenBar back={back} />}
      >
        {(loaded) => (
          <ShopPage
            shop={loaded}
            tab={tab}
            onTab={chooseTab}
            onCollected={noteCollected}
            addGoods={cart.addGoods}
            reloadCart={cart.reload}
            back={back}
          />
        )}
      </Screen>
      {tab === '选购' && cart.bar}
      {cart.sheets}
    </View>
  );
}

type PageProps = {
  shop: Shop;
  tab: ShopTab;
  onTab: (tab: ShopTab) => void;
  onCollected: (collected: boolean) => void;
  addGoods: (item: StationGoods) => void;
  reloadCart: () => void;
  back: () => void;
};

function ShopPage({ shop, tab, onTab, onCollected, addGoods, reloadCart, back }: PageProps) {
  const { push } = useNav();
  const serviceStationId = shop.serviceStationSimpleDto.id;
  const [categoryId, setCategoryId] = useState(bestsellers.id);
  // Just the activity category counts as 'movingGoods'; the bestsellers and all ordinary
  // categories are 'sellWell'. A search started from here inherits this mode.
  const productType = categoryId === activityGoods.id ? 'movingGoods' : 'sellWell';
  // Hooks must run on every render, so this is called on the other tabs as well and is told
  // whether the goods are in front.
  const goods = useShopGoods(shop, categoryId, tab === '选购');
  const [menuOpen, setMenuOpen] = useState(false);

  return (
    <>
      <ShopBanner
        shop={shop}
        back={back}
        onMore={() => setMenuOpen(true)}
        onCollected={onCollected}
      />
      <ShopTabs
        tab={tab}
        onTab={(chosen) => {
          // The category lives here and would outlast the goods tab, which is unmounted on the
          // other tabs. Without this reset, a return would show the category left behind instead
          // of the bestsellers.
          setCategoryId(bestsellers.id);
          onTab(chosen);
        }}
        onSearch={(keywords) =>
          push('ServiceSearchResult', { keywords, serviceStationId, productType })
        }
      />
      {tab === '选购' && (
        <GoodsTab
          categories={shop.productCategorySimpleDtoList}
          goods={goods}
          productType={productType}
          onCategory={setCategoryId}
          addGoods={addGoods}
          reloadCart={reloadCart}
        />
      )}
      {tab === '评价' && <ReviewsTab serviceStationId={serviceStationId} />}
      {tab === '商家' && <MerchantTab serviceStationId={serviceStationId} />}
      {menuOpen && (
        <MoreMenu
          shop={shop}
          firstGoods={() => goods.listed().rows[0] ?? goodsIn(shop)?.[0]}
          close={() => setMenuOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
