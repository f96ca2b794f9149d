/*
 * Shows how an estimated freight price is made up: a row for each part, then the total beside a
 * link to the charge standards, and a note on what may change it. The figures arrive with the
 * navigation parameters, so the screen loads nothing. It adds nothing up either: the total is the
 * one handed over, not a sum of the rows.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { Hairline } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Screen } from '@/widgets/kit/page/Screen';
import { EmblemTitleView, margin } from './EmblemTitleView';

export default function EstimatePricePage({ params }: ScreenProps<'EstimatePricePage'>) {
  const { open } = useNav();
  // The list of parts may be missing; the total and the note are still drawn then.
  const { priceDetailDtoList, realPayAmountDisplay } = params.estimatePriceData;
  return (
    <Screen scroll background={colors.surface}>
      <EmblemTitleView>预估价格</EmblemTitleView>
      <View style={styles.rows}>
        {priceDetailDtoList?.map(({ priceName, priceDisplay, price }, index) => {
          // The colour follows price while the row prints priceDisplay, so the two have to agree
          // in sign. A part of -5 turns coral in both name and amount; 0 and above keep the usual
          // text colour.
          const color = price < 0 ? colors.coral : 'text';
          return (
            <View key={index} style={styles.row}>
              <Text variant="label" color={color}>
                {priceName}
              </Text>
              <Text variant="label" color={color}>
                {priceDisplay}元
              </Text>
            </View>
          );
        })}
        <Hairline />
        <View style={styles.row}>
          <DebouncedTouchable
            hitSlop={12}
            style={styles.link}
            Click={() => open('ChargeStandardPage')}
          >
            <IconFont name="icon_shoufei" size={scaleSize(14)} color={colors.coral} />
            <Text variant="body" color={colors.coral}>
              收费标准
            </Text>
          </DebouncedTouchable>
          <Text variant="body">
            {'预估价格 '}
            <Text variant="header" bold>
              {realPayAmountDisplay}
            </Text>
            元
          </Text>
        </View>
        <Text variant="note" style={styles.note}>
          预估价格根据实际交通状况、预估行驶里程计算得出，仅供参考。实际费用会因议价、实际行驶路线、过路过桥、高速等费用为准。
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { gap: scaleSize(16), marginHorizontal: margin, marginVertical: scaleSize(20) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { marginTop: space.gap, lineHeight: scaleSize(18) },
});
