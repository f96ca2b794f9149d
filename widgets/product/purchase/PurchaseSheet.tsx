/*
 * Draws a supplier's product with a stepper for each stock, and the total number and amount below.
 * It keeps no state: a press goes to `choice.step`, which changes the quantities and has the
 * server price them, and the result comes back through `choice`.
 */
import { StyleSheet, View } from 'react-native';

import { countText } from '@/core/format/countText';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { BuyButtons, type BuyButton } from '../BuyButtons';
import { GoodsSheet } from '../GoodsSheet';
import { Stepper } from '../Stepper';
import { countOf } from './quantities';
import type { PurchaseChoice } from './usePurchaseChoice';

type Props = {
  /**
   * Held by the caller, so closing the sheet doesn't by itself clear the quantities.
   */
  choice: PurchaseChoice;
  /** Which limit holds, and how the choice is priced. */
  buyNow: 0 | 1;
  buttons: readonly BuyButton[];
  onClose: () => void;
};

const price = { size: setSpText(20), small: type.body };

/** A quantity for each specification of a supplier's product. It shows once the stocks have come. */
export function PurchaseSheet({ choice, buyNow, buttons, onClose }: Props) {
  const { record, quantities, totals } = choice;
  // A first load that fails leaves this undefined as well, while a later failure keeps the earlier
  // record on show.
  if (!record) return null;
  const { floorPrice, ceilingPrice } = record;
  // The second price appears only if it differs: 5 and 8 show both, 5 and 5 show one. Quantities
  // change at once on a press, but the totals wait for the server's reply. The stepper is bounded
  // by 0 and the stock; purchase limits are checked in `choice.step`, which shows a message and
  // keeps the old quantities.
  return (
    <GoodsSheet
      picture={record.productMainPictureUrl}
      title={record.productTitle}
      onClose={onClose}
      facts={
        <>
          <Text>
            <MoneyText amount={floorPrice} {...price} />
            {ceilingPrice !== floorPrice && <MoneyText amount={ceilingPrice} sign="~" {...price} />}
          </Text>
          <Text variant="note">{countText(record.focusNum)}人想要</Text>
        </>
      }
      foot={
        <>
          <Text variant="body" style={styles.totals}>
            数量：<Text color="price">{totals.number}</Text>
            {'\u2003'}金额：<Text color="price">￥{totals.realPayAmount}</Text>
          </Text>
          <BuyButtons buttons={buttons} soldOut={choice.soldOut} />
        </>
      }
    >
      {record.productStockDtoList.map(({ id, productSku, platformPrice, productStockNumber }) => (
        <View key={id} testID={`stock ${id}`} style={styles.row}>
          <View style={styles.name}>
            <Text variant="body">{productSku}</Text>
            <Text variant="small" color="price">
              ￥{platformPrice}
            </Text>
          </View>
          <Text variant="note">库存：{productStockNumber}件</Text>
          <Stepper
            count={countOf(quantities, id)}
            least={0}
            most={Number(productStockNumber)}
            onStep={(by) => choice.step(id, by, buyNow)}
          />
        </View>
      ))}
    </GoodsSheet>
  );
}

const styles = StyleSheet.create({
  totals: { textAlign: 'right' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: space.gap,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  name: { flex: 1, gap: scaleSize(3) },
});
