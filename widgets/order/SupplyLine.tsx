/*
 * Draws one product of an order: a `GoodsLine` with picture and title, tags for its guarantees,
 * and beneath them a block of specification rows. `SupplyLine` makes a row with price and count
 * out of each entry in `specifications`, then adds `children`, so callers can append
 * `SpecificationRow`s of their own to the same block. A `before` node is handed on to `GoodsLine`
 * and also switches the block to its ticked layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderedGoods } from '@/api/shopping/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space, tint } from '@/core/look/theme';
import { tickWidth } from '@/widgets/product/ticking/Tick';
import { GoodsLine } from './GoodsLine';

type Props = {
  picture?: string;
  title: string;
  /**
   * The name doubles as the React key of its tag, so names have to differ within one product.
   */
  guarantees?: readonly { serviceGuaranteeName: string }[];
  specifications?: readonly Pick<
    OrderedGoods,
    'productAttribute' | 'itemPriceStr' | 'totalBuyAmount'
  >[];
  /** `SpecificationRow`s that say something else than price and count. */
  children?: ReactNode;
  /** A tick; the rows then stand under the picture, and begin with ticks of their own. */
  before?: ReactNode;
  onPress?: () => void;
};

/**
 * Both the tag's text and, through `tint`, its background come from this one colour, so changing
 * it here keeps them matched.
 */
const color = accents.station.main;

/** One product of a station's purchase, with every specification that is bought of it. */
export function SupplyLine({
  picture,
  title,
  guarantees,
  specifications,
  children,
  before,
  onPress,
}: Props) {
  return (
    <View>
      <GoodsLine
        goods={{ productStockPictureUrl: picture, productTitle: title }}
        before={before}
        onPress={onPress}
      >
        <View style={styles.tags}>
          {guarantees?.map(({ serviceGuaranteeName: name }) => (
            <Text key={name} variant="tiny" color={color} style={styles.tag}>
              {name}
            </Text>
          ))}
        </View>
      </GoodsLine>
      <View style={[styles.specifications, !!before && styles.ticked]}>
        {specifications?.map(({ productAttribute, itemPriceStr, totalBuyAmount }, index) => (
          <SpecificationRow key={index} name={productAttribute}>
            <Text variant="small" color="text">{`￥${itemPriceStr} x${totalBuyAmount}`}</Text>
          </SpecificationRow>
        ))}
        {children}
      </View>
    </View>
  );
}

type RowProps = { name: string; before?: ReactNode; children: ReactNode };

/**
 * The name takes the width that is left and is cut to one line, which pushes `children` to the
 * right edge and keeps long names within the fixed row height.
 */
export function SpecificationRow({ name, before, children }: RowProps) {
  return (
    <View style={styles.specification}>
      {before && <View style={styles.before}>{before}</View>}
      <Text variant="small" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
  );
}

/**
 * `ticked` moves the block right by `tickWidth` and drops its side padding, since the rows then
 * begin with ticks. The negative margin in `before` cancels the row's `gap`, so the name follows
 * directly on the tick.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
  tag: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 2, backgroundColor: tint(color) },
  specifications: {
    marginBottom: space.edge,
    paddingHorizontal: space.gap,
    borderRadius: 4,
    backgroundColor: '#fafafa',
  },
  specification: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(32),
  },
  ticked: { marginLeft: tickWidth, paddingHorizontal: 0 },
  before: { flexDirection: 'row', alignSelf: 'stretch', marginRight: -space.gap },
  name: { flex: 1 },
});
