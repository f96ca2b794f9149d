/*
 * Draws a product as a card and, when given `manage`, adds a bar leading to its data and reviews,
 * and a small menu for shelving and restocking. The parent holds whether that menu is open; the
 * row reports wishes through `showMenu` and `toggleShelf`. While the menu is open, a press on the
 * card, 数据 or 评价 merely closes it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { approvedForSale, type ProductManageRecord } from '@/api/station/stationGoods';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useBackCloses } from '@/widgets/kit/overlays/useBackCloses';
import { ProductSummary, Totals } from './ProductSummary';

type Props = {
  item: ProductManageRecord;
  /** Without it the card only shows the product. */
  manage?: {
    /**
     * Chooses the menu's shelf label and, when false, lets the verdict band appear.
     */
    onSale: boolean;
    menuShown: boolean;
    showMenu: (shown: boolean) => void;
    /**
     * Called for both directions. The row doesn't close the menu afterwards, so that is left to
     * the parent, which can keep it open when the change is refused.
     */
    toggleShelf: () => void;
  };
};

export function ProductManageRow({ item, manage }: Props) {
  const { open, push } = useNav();
  const { productId, sourceId } = item;
  const verdict = item.applyState === approvedForSale ? '允许上架' : '不能上架';
  // The strict `=== false` keeps the band off cards without `manage`, where the value is
  // undefined. A product without a picture gets no band either.
  const summary = (
    <ProductSummary
      product={item}
      onePrice
      size={scaleSize(92)}
      band={manage?.onSale === false && item.productMainPictureUrl ? verdict : undefined}
    >
      <Totals
        columns={[
          [
            ['销售量', item.salesVolume],
            ['总库存', item.totalInventory],
          ],
          [
            ['成交额', `￥${item.turnover}`],
            ['添加时间', item.addTime],
          ],
        ]}
      />
    </ProductSummary>
  );
  // Everything below relies on `manage` being set. Hooks must stay above this return, so that they
  // run in the same order for both kinds of card.
  if (!manage) return <View style={styles.card}>{summary}</View>;

  // Wraps an action so that an open menu uses up the press: the first press on 评价 closes the menu,
  // the second opens the reviews.
  const unlessMenu = (act: () => void) => () => (manage.menuShown ? manage.showMenu(false) : act());
  const showData = unlessMenu(() => open('OneDataPage', { productId }));
  const showReviews = unlessMenu(() => open('OneEvaluatePage', { productId }));
  // Takes the product's `sourceId`, not its own `productId`, so the page that opens shows the
  // goods to restock from. The menu offers this only when there is a `sourceId`.
  const replenish = (supplyId: string) =>
    push('ProductDetails', {
      productId: supplyId,
      cloudStoreId: item.cloudStoreId ?? '',
      source: 'purchase',
      visible5: true,
    });
  // 更多 toggles the menu itself and so isn't wrapped in `unlessMenu`.
  return (
    <View style={styles.card}>
      <DebouncedTouchable Click={showData}>{summary}</DebouncedTouchable>
      <View style={styles.actions}>
        <Action icon="icon_fw_shuju" label="数据" press={showData} />
        <Action icon="favorite" label="评价" press={showReviews} />
        <Action icon="more_felei" label="更多" press={() => manage.showMenu(!manage.menuShown)} />
      </View>
      {manage.menuShown && (
        <Menu close={() => manage.showMenu(false)}>
          <Entry label={manage.onSale ? '下架商品' : '上架商品'} press={manage.toggleShelf} />
          {!!sourceId && <Entry label="快速补货" divided press={() => replenish(sourceId)} />}
        </Menu>
      )}
    </View>
  );
}

type Pressed = { label: string; press: () => void };

function Action({ icon, label, press }: Pressed & { icon: IconName }) {
  return (
    <DebouncedTouchable
      accessibilityLabel={label}
      opacity={0.6}
      style={styles.action}
      Click={press}
    >
      <IconFont name={icon} size={scaleSize(14)} color={colors.textFaint} />
      <Text variant="small" color="faint">
        {label}
      </Text>
    </DebouncedTouchable>
  );
}

function Menu({ close, children }: { close: () => void; children: ReactNode }) {
  // A constant true is enough because Menu is mounted only while shown.
  useBackCloses(true, close);
  return (
    <View role="menu" style={styles.menu}>
      {children}
    </View>
  );
}

function Entry({ label, divided, press }: Pressed & { divided?: boolean }) {
  return (
    <DebouncedTouchable
      opacity={0.6}
      style={[styles.entry, divided && styles.divided]}
      Click={press}
    >
      <Text variant="small" color="text">
        {label}
      </Text>
    </DebouncedTouchable>
  );
}

/**
 * Shared by the bar and the menu's offset: at `barHeight - 4` from the card's bottom, the menu
 * overlaps the bar by 4 however the screen scales.
 */
const barHeight = scaleSize(38);

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: colors.surface },
  actions: {
    flexDirection: 'row',
    height: barHeight,
    marginHorizontal: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  menu: {
    position: 'absolute',
    right: scaleSize(34),
    bottom: barHeight - 4,
    width: scaleSize(66),
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 8px rgba(0,0,0,0.2)',
  },
  entry: { alignItems: 'center', justifyContent: 'center', height: scaleSize(36) },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
});
