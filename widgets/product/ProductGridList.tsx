import { StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

type GridProduct = {
  productPictureUrl?: string;
  productTitle: string;
  price?: string;
  productSales: number;
};

const gap = 12;
const side = (SCREEN_WIDTH - 3 * gap) / 2;

/** What makes a `PagedList` the grid of suppliers' goods; its rows are `ProductGridCell`s. */
export const ProductGridList = {
  columns: 2,
  gap,
  edge: gap,
  firstRows: 3,
  empty: { img: 'img_no_result', content: '暂无商品...' },
} as const;

export function ProductGridCell({ product, click }: { product: GridProduct; click: () => void }) {
  const { productPictureUrl, productTitle, price, productSales } = product;
  return (
    <DebouncedTouchable Click={click} style={styles.cell}>
      <View style={styles.picture}>
        {!!productPictureUrl && <Picture uri={productPictureUrl} style={styles.picture} />}
      </View>
      <View style={styles.texts}>
        <Text variant="body" bold numberOfLines={1}>
          {productTitle}
        </Text>
        <MoneyText
          amount={price}
          size={setSpText(17)}
          signSize={type.label}
          small={type.small}
          withoutPoint="small"
          style={styles.price}
        />
        <Text variant="note">已售：{productSales}件</Text>
      </View>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  cell: { borderRadius: 8, backgroundColor: colors.surface, overflow: 'hidden' },
  picture: { width: side, height: side, backgroundColor: colors.line },
  texts: { gap: 3, padding: 8 },
  price: { fontWeight: 'bold' },
});
