/*
 * Shows a product's details in a bottom sheet: picture and title on top, then labelled lines that
 * scroll, then whatever foot the caller gives. The caller's figures are set between fixed lines
 * taken from the goods, so counting and looking back at a record share one layout.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { LastPurchase, StockedGoods } from '@/api/station/stocktaking';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { BandedPicture } from '@/widgets/product/BandedPicture';

/**
 * A missing value, null or undefined, is shown as '--'. A 0 is a real figure and appears as 0.
 */
type Figure = { label: string; value?: string | number; color?: string };

type Props = {
  goods: StockedGoods & LastPurchase;
  /** They stand between what the goods are and when they last came in. */
  figures: readonly Figure[];
  /**
   * It stands below the scrolling lines, so buttons placed here don't scroll away with them.
   */
  foot?: ReactNode;
  onClose: () => void;
};

export function StockSheet({ goods, figures, foot, onClose }: Props) {
  // The label also serves as the React key, so a caller's figure must not repeat another's label
  // or one of the four fixed here.
  const lines: Figure[] = [
    { label: '商品条形码', value: goods.productBarCode },
    { label: '商品规格', value: goods.productSku },
    ...figures,
    { label: '进货数量', value: goods.purchaseQuantity },
    { label: '进货时间', value: goods.purchaseTime },
  ];
  return (
    <BottomSheet title="查看详情" onClose={onClose}>
      <View style={styles.head}>
        <BandedPicture uri={goods.productPictureUrl} size={scaleSize(44)} />
        <Text variant="label" bold numberOfLines={2} style={styles.title}>
          {goods.productTitle}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.lines}>
        {lines.map(({ label, value, color }) => (
          <View key={label} style={styles.line}>
            <Text variant="note">{label}</Text>
            <Text variant="label" bold color={color}>
              {value ?? '--'}
            </Text>
          </View>
        ))}
      </ScrollView>
      {foot}
    </BottomSheet>
  );
}

const edge = scaleSize(16);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    marginHorizontal: edge,
    paddingBottom: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  title: { flex: 1 },
  lines: { gap: space.gap, paddingHorizontal: edge, paddingTop: space.edge, paddingBottom: edge },
  line: { gap: 2 },
});
