/*
 * Two sheets of a stocktaking that do no sending themselves: what the keeper enters goes up
 * through onCount or onDone. CountSheet has two faces, chosen by one piece of state: first the
 * figures with two buttons, then a number field once the figures are called wrong. Agreeing sends
 * an empty count, while a typed one goes out as a number. RemarkSheet collects the words that
 * close the stocktaking.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StocktakingProductDetail } from '@/api/station/stocktaking';
import { digitsInput, noBlanksAlone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { accents, colors, space, type } from '@/core/look/theme';
import { useDoubt } from '@/core/net/freshness';
import { showSystemToast } from '@/core/systemToast';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { TextSheet } from '@/widgets/kit/overlays/TextSheet';
import { StockSheet } from './StockSheet';

type CountProps = {
  detail: StocktakingProductDetail;
  /** Empty: as on the books. */
  onCount: (counted: number | '') => Promise<unknown>;
  onClose: () => void;
};

/** A product's figures to confirm, and in their place the field for another quantity. */
export function CountSheet({ detail, onCount, onClose }: CountProps) {
  // Undefined means the figures are showing; a string, even an empty one, means the field is.
  const [typed, setTyped] = useState<string>();
  // While this is sending, 数量有误 does nothing, so the field can't open over a count already on its
  // way.
  const [confirm, confirming] = useSubmit(() => onCount(''));
  // The list beneath shows whether a count arrived. A typed one stays: sent again, it replaces itself.
  useDoubt(() => typed === undefined && onClose());
  // Compared with undefined because the field opens on '', which is falsy. An empty text only
  // brings the toast, but '0' is a non-empty string and goes out as 0, so an empty shelf can be
  // counted.
  if (typed !== undefined) {
    return (
      <TextSheet
        title="实际库存"
        text={typed}
        rule={digitsInput}
        maxLength={9}
        keyboardType="numeric"
        colored="done"
        onChangeText={setTyped}
        onDone={(text) => (text ? onCount(Number(text)) : showSystemToast('请输入实际库存数量'))}
        onClose={onClose}
      />
    );
  }
  return (
    <StockSheet
      goods={detail}
      figures={[
        { label: '线上销售', value: detail.onlineSales },
        { label: '线下销售', value: detail.offlineSales },
        { label: '应有库存', value: detail.productStockNumber },
      ]}
      foot={
        <View style={styles.foot}>
          <GradientButton
            gradientColor1={colors.surface}
            gradientColor2={colors.surface}
            formbtnStyle={styles.plain}
            fontStyle={[styles.label, styles.faint]}
            click={() => !confirming && setTyped('')}
          >
            数量有误
          </GradientButton>
          <GradientButton
            gradientColor1={accents.station.from}
            gradientColor2={accents.station.to}
            fontStyle={styles.label}
            click={confirm}
          >
            账实相符
          </GradientButton>
        </View>
      }
      onClose={onClose}
    />
  );
}

type RemarkProps = { onDone: (remark: string) => Promise<unknown>; onClose: () => void };

export function RemarkSheet(props: RemarkProps) {
  // The remark lives only as long as the sheet is mounted, so a finish that fails must leave the
  // sheet open to keep the text.
  const [remark, setRemark] = useState('');
  return (
    <TextSheet
      {...props}
      title="盘库完成"
      placeholder="请输入此次盘库备注"
      text={remark}
      rule={noBlanksAlone}
      maxLength={100}
      colored="done"
      onChangeText={setRemark}
    />
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: space.edge },
  plain: { borderWidth: 1, borderColor: '#ccc' },
  label: { fontSize: type.title },
  faint: { color: colors.textFaint },
});
