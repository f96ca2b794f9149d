/*
 * Shows a menu of categories with the chosen one's contents beside it, in two versions. With
 * `data` in the params, `Shopping` has its menu and first pane at hand and loads only the children
 * of a chosen category. Without it, `Purchase` takes both the menu and the contents from the
 * replies that `Supplies` loads. In both, the menu sets `chosen`, and a new choice mounts a new
 * pane, which starts its own request. A category pressed in the pane leads to the search results.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Category, CategoryInit } from '@/api/shopping/mall';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { entryKey } from '@/widgets/product/openProduct';
import { ProductCard } from '@/widgets/product/ProductCard';
import { PurchaseCategoryGrid } from '@/widgets/product/PurchaseCategoryGrid';
import { SearchEntry } from '../search/SearchEntry';
import { CategoryGrid, Heading, Pane, paneWidth } from './Pane';

/**
 * An entry that the page adds itself at the top of either menu. It is chosen at the start, and
 * `Shopping` compares with its id to tell whether to show the given lists or load children.
 */
const hot: Category = { id: '', categoryName: '热门分类' };

/** Categories down the side, and what lies below the chosen one. Without `data`: a station's 采购. */
export default function ClassifyPage({ params, back }: ScreenProps<'ClassifyPage'>) {
  const { data, source } = params;
  if (!data) return <Purchase />;
  return <Shopping data={data} nearServices={source === 'services'} back={back} />;
}

type ShoppingProps = { data: CategoryInit; nearServices: boolean; back: () => void };

/**
 * The first entry of the given list is dropped unless the page was opened from the services. A
 * list of 热门, A, B thus becomes `hot`, A, B, whereas from the services A, B becomes `hot`, A, B
 * with nothing lost.
 */
function Shopping({ data, nearServices, back }: ShoppingProps) {
  const { open } = useNav();
  const [chosen, setChosen] = useState(hot.id);
  // The mall's own list begins with its 热门.
  const menu = [hot, ...(data.firstLevelCategory ?? []).slice(nearServices ? 0 : 1)];
  // Shared by the search page and the results, so that both know whether the search began near the
  // services.
  const origin = { source: 'shopMall', text: '', nearServices } as const;
  const toResults = ({ id }: Category) =>
    open('HomeSearchResult', {
      ...origin,
      parentCategoryId: id,
      categoryId: id,
      source2: '',
      hotCategory: '',
    });
  return (
    <Frame search={() => open('SearchPage', origin)} cancel={back}>
      <PurchaseCategoryGrid dataArray={menu} onSelect={({ id }) => setChosen(id)} />
      {chosen === hot.id ? (
        <Pane>
          <CategoryGrid title="常见分类" categories={data.commonlyUsedCategory} click={toResults} />
          <CategoryGrid title="热门分类" categories={data.hotCategory} click={toResults} />
        </Pane>
      ) : (
        <Children key={chosen} parentCategoryId={chosen} click={toResults} />
      )}
    </Frame>
  );
}

type ChildrenProps = { parentCategoryId: string; click: (category: Category) => void };

/**
 * Has to be mounted with the category's id as `key`: each choice then begins with a fresh loading
 * state, and the children of the category before don't linger under the new one.
 */
function Children({ parentCategoryId, click }: ChildrenProps) {
  const children = useLoaded(() =>
    HttpClient.get('productCategory/productCategorySimpleInfo', { parentCategoryId }),
  );
  return (
    <Pane loaded={children}>
      <CategoryGrid categories={children.data} click={click} />
    </Pane>
  );
}

function Purchase() {
  const { open } = useNav();
  const [chosen, setChosen] = useState(hot.id);
  // Kept here and not in `Supplies`, which is replaced at every choice. The menu therefore keeps
  // its entries while the next pane loads; before the first reply it holds `hot` alone.
  const [parents, setParents] = useState<Category[]>([]);
  return (
    <Frame search={() => open('SearchPage', { source: 'purchase', text: '' })}>
      <PurchaseCategoryGrid
        source="purchase"
        dataArray={[hot, ...parents]}
        onSelect={({ id }) => setChosen(id)}
      />
      <Supplies key={chosen} parentCategoryId={chosen} onParents={setParents} />
    </Frame>
  );
}

type SuppliesProps = { parentCategoryId: string; onParents: (parents: Category[]) => void };

/**
 * One reply carries three things: the parents for the menu, the child categories and the goods.
 * The parents go up through `onParents`, the rest is drawn here.
 */
function Supplies({ parentCategoryId, onParents }: SuppliesProps) {
  const { open, push } = useNav();
  const offer = useLoaded(async () => {
    const reply = await HttpClient.get('order/status/serviceStationPurchaseInformation', {
      parentCategoryId,
    });
    // A failed reply leaves the menu as it was, so another category can still be chosen. A good
    // one without parents empties it down to `hot`.
    if (reply.state === 200) onParents(reply.data.parentCategoryList ?? []);
    // The whole reply goes on to `useLoaded`, failed or not, so that the pane can show the failure
    // and offer a retry.
    return reply;
  });
  const products = offer.data?.productDetailDtoList ?? [];
  // Unlike in `Shopping`, the pressed category is passed as the parent only, and `categoryId`
  // stays empty.
  const toResults = ({ id }: Category) =>
    open('HomeSearchResult', {
      source: 'purchase',
      text: '',
      parentCategoryId: id,
      categoryId: '',
      source2: '',
      hotCategory: '',
    });
  return (
    <Pane loaded={offer}>
      <CategoryGrid title="猜你在找" categories={offer.data?.chlidCategoryList} click={toResults} />
      {products.length > 0 && <Heading>热采商品</Heading>}
      {products.map(({ id, cloudStoreId = '', ...item }) => (
        <ProductCard
          key={entryKey({ id, cloudStoreId })}
          item={item}
          source="purchase"
          widths={paneWidth}
          jumpToDetails={() =>
            push('ProductDetails', { productId: id, cloudStoreId, source: 'purchase' })
          }
        />
      ))}
    </Pane>
  );
}

type FrameProps = { search: () => void; cancel?: () => void; children: ReactNode };

/**
 * The layout common to both versions: the search entry in the bar, and below it the children in a
 * row, so the menu has to come first and the pane second. `Purchase` gives no `cancel`.
 */
function Frame({ search, cancel, children }: FrameProps) {
  const bar = (
    <SearchBar cancel={cancel}>
      <SearchEntry onPress={search}>
        <Text variant="small" color="faint">
          试一试搜你感兴趣的商品
        </Text>
      </SearchEntry>
    </SearchBar>
  );
  return (
    <Screen bar={bar} background={colors.surface}>
      <View style={styles.sides}>{children}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({ sides: { flex: 1, flexDirection: 'row' } });
