/*
 * Draws one store's or supplier's card in the cart. A store's product becomes an `Entry` with its
 * single row folded in, while a supplier's product gets a heading line and a `SpecificationLine`
 * for each row, with a subtotal below. Both build on `ProductLine`. Ticks and counts live with the
 * caller: the parts work out their ticked state from `ticks` and report presses through `toggle`
 * and `step`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { Stepper } from '@/widgets/product/Stepper';
import { Tick, tickWidth } from '@/widgets/product/ticking/Tick';
import { allTicked, type Ticks } from '@/widgets/product/ticking/ticks';
import { idsOf, type Group, type Product, type Row } from './contents';

type Actions = {
  /**
   * Takes row ids, never product or group ids. A heading passes the ids of the rows beneath it, so
   * one callback serves the ticks on every level.
   */
  toggle: (ids: readonly string[]) => void;
  /**
   * `by` is a difference and not the new count, so the caller applies it to the count it holds.
   */
  step: (id: string, by: 1 | -1) => unknown;
};

/**
 * `editing` reaches supplier rows alone, where it replaces the stepper with a plain count. Entries
 * of a store keep their stepper while the cart is edited.
 */
type Props = Actions & { group: Group; ticks: Ticks; editing: boolean };

/** What lies in the cart from one store or supplier. */
export function CartGroup({ group, ticks, editing, ...actions }: Props) {
  const nav = useNav();
  const { kind, name, products } = group;
  // The head's tick stands for these ids: it is on when `allTicked` finds them among the ticks,
  // and a press hands over the whole list.
  const ids = idsOf(products);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Tick name={`选择 ${name}`} on={allTicked(ticks, ids)} press={() => actions.toggle(ids)} />
        <DebouncedTouchable style={styles.store} Click={() => openStore(nav, group)}>
          {kind !== 'supplier' && (
            <IconFont
              name={kind === 'cloudStore' ? 'icon_shop_01' : 'icon_shop_02'}
              size={scaleSize(15)}
              color={accents.customer.main}
            />
          )}
          <Text variant="label" bold numberOfLines={1} style={styles.shrinks}>
            {name}
          </Text>
        </DebouncedTouchable>
      </View>
      {products.map((product) => {
        // For a store's product this holds one id, which also serves as the list key. For a
        // supplier's product with rows "a" and "b" it holds both, and the product's tick covers
        // the two together.
        const rowIds = idsOf([product]);
        const ticked = allTicked(ticks, rowIds);
        if (kind !== 'supplier') {
          return <Entry key={rowIds[0]} product={product} ticked={ticked} {...actions} />;
        }
        // Keyed by product, since one supplier's product gathers several cart rows. The inner
        // lines are keyed by row id, so a row keeps its identity when a neighbour is removed.
        return (
          <View key={product.page.productId} style={styles.supplied}>
            <ProductLine small product={product} ticked={ticked} toggle={actions.toggle} />
            {product.rows.map((row) => (
              <SpecificationLine
                key={row.id}
                {...row}
                {...actions}
                ticked={ticks.includes(row.id)}
                editing={editing}
              />
            ))}
          </View>
        );
      })}
      {kind === 'supplier' && (
        <View style={styles.subtotal}>
          <Text variant="small">
            {group.countText || '共0种0件'}
            <Text color={colors.line}>{'  |  '}</Text>
          </Text>
          <MoneyText amount={group.subtotal || '0.00'} />
        </View>
      )}
    </View>
  );
}

/**
 * Opens the seller's page for the group's kind. The same `id` is passed under a different
 * parameter name each time, because the three routes expect their own.
 */
function openStore(nav: Nav, { kind, id }: Group) {
  // The last branch takes whatever is neither cloud store nor station. With the present kinds that
  // is the supplier; a new kind would land there too unless it gets its own branch.
  if (kind === 'cloudStore') nav.push('MyCloudPage', { userId: id, currentIndex: 3 });
  else if (kind === 'station') nav.push('ServiceStationShop', { serviceStationId: id });
  else nav.push('SupplierStorePage', { supplierId: id });
}

/**
 * What the two layouts share. `Entry` fills in `note` and `children`, while a supplier's product
 * leaves both out and sets `small`, as its rows follow below.
 */
type LineProps = Pick<Actions, 'toggle'> & {
  product: Product;
  ticked: boolean;
  small?: boolean;
  /** Under the title, and pressed with it. */
  note?: ReactNode;
  /**
   * Placed beside the pressable title and not inside it, so pressing a stepper here doesn't open
   * the product page.
   */
  children?: ReactNode;
};

/**
 * The tick takes the ids of all the product's rows: one for an entry, possibly several for a
 * supplier's product. Picture and title open the same page with the parameters prepared in `page`.
 */
function ProductLine({ product, ticked, toggle, small, note, children }: LineProps) {
  const { push } = useNav();
  const { title, picture, page } = product;
  const openPage = () => push('ProductDetails', page);
  return (
    <View style={styles.line}>
      <Tick name={`选择 ${title}`} on={ticked} press={() => toggle(idsOf([product]))} />
      <DebouncedTouchable accessibilityLabel="商品图片" Click={openPage}>
        <Picture uri={picture} style={[styles.picture, small && styles.smallPicture]} />
      </DebouncedTouchable>
      <View style={styles.texts}>
        <DebouncedTouchable style={styles.titles} Click={openPage}>
          <Text variant="body" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {note}
        </DebouncedTouchable>
        {children}
      </View>
    </View>
  );
}

/**
 * `step` is taken out here because `ProductLine` has no use for it; the rest, `toggle` included,
 * is passed on as it came.
 */
function Entry({ step, ...line }: Actions & Pick<LineProps, 'product' | 'ticked'>) {
  // Relies on a store's product having exactly one row. An empty `rows` would make this
  // destructuring throw, and a second row would not be shown.
  const { id, specification, price, count } = line.product.rows[0]!;
  return (
    <View testID={`row ${id}`}>
      <ProductLine
        {...line}
        note={
          <View style={styles.chosen}>
            <Text variant="note" numberOfLines={1} style={styles.shrinks}>
              已选：{specification}
            </Text>
            <IconFont name="right_icon" size={scaleSize(8)} color={colors.textFaint} />
          </View>
        }
      >
        <View style={styles.amounts}>
          <MoneyText amount={price} size={setSpText(17)} />
          <Stepper count={count} onStep={(by) => step(id, by)} />
        </View>
      </ProductLine>
    </View>
  );
}

/**
 * The row's fields are spread into the props, so a field added to `Row` must not share a name with
 * an action, `ticked` or `editing`.
 */
type RowProps = Row & Actions & { ticked: boolean; editing: boolean };

/**
 * Toggles its own id alone, so one specification can be ticked while its siblings are not. The
 * product's tick above then stays off until the others are ticked too.
 */
function SpecificationLine(row: RowProps) {
  const { id, specification, price, count, ticked, editing, toggle, step } = row;
  return (
    <View testID={`row ${id}`} style={styles.row}>
      <Tick name={`选择 ${specification}`} on={ticked} press={() => toggle([id])} />
      <View style={styles.specification}>
        <View style={styles.rowTexts}>
          <Text variant="small">{specification}</Text>
          <Text variant="body" color="price">
            ￥{price}
          </Text>
        </View>
        {editing ? (
          <Text variant="body" style={styles.count}>
            {count}
          </Text>
        ) : (
          <Stepper count={count} onStep={(by) => step(id, by)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: space.gap,
    marginHorizontal: space.edge,
    paddingRight: space.edge,
    paddingBottom: 4,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', height: scaleSize(42) },
  store: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinks: { flexShrink: 1 },
  line: { flexDirection: 'row', paddingBottom: space.edge },
  picture: {
    width: scaleSize(88),
    height: scaleSize(88),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  smallPicture: { width: scaleSize(56), height: scaleSize(56) },
  texts: { flex: 1, justifyContent: 'space-between', marginLeft: space.gap },
  titles: { alignItems: 'flex-start', gap: 4 },
  title: { lineHeight: scaleSize(18) },
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.page,
  },
  amounts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 4,
  },
  supplied: { paddingBottom: 6 },
  row: { flexDirection: 'row' },
  specification: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  rowTexts: { flex: 1, gap: 3 },
  count: { paddingHorizontal: space.edge },
  subtotal: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    marginLeft: tickWidth,
    paddingVertical: space.gap,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
});
