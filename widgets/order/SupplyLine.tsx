import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderedGoods } from '@/api/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space, tint } from '@/core/look/theme';
import { GoodsLine } from './GoodsLine';

type Props = {
  picture?: string;
  title: string;
  guarantees?: readonly { serviceGuaranteeName: string }[];
  specifications?: readonly Pick<
    OrderedGoods,
    'productAttribute' | 'itemPriceStr' | 'totalBuyAmount'
  >[];
  /** `SpecificationRow`s that say something else than price and count. */
  children?: ReactNode;
  onPress?: () => void;
};

const color = accents.station.main;

/** One product of a station's purchase, with every specification that is bought of it. */
export function SupplyLine({
  picture,
  title,
  guarantees,
  specifications,
  children,
  onPress,
}: Props) {
  return (
    <View>
      <GoodsLine goods={{ productStockPictureUrl: picture, productTitle: title }} onPress={onPress}>
        <View style={styles.tags}>
          {guarantees?.map(({ serviceGuaranteeName: name }) => (
            <Text key={name} variant="tiny" color={color} style={styles.tag}>
              {name}
            </Text>
          ))}
        </View>
      </GoodsLine>
      <View style={styles.specifications}>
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

export function SpecificationRow({ name, before, children }: RowProps) {
  return (
    <View style={styles.specification}>
      {before}
      <Text variant="small" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
  );
}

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
  name: { flex: 1 },
});
