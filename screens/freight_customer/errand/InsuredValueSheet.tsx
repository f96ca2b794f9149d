/*
 * Takes the value of the goods, gets the matching insurance fee from the server and gives both to
 * `onSave` as a pair. Each change of the text asks for a new quote, and saving uses the quote at
 * hand or asks for one itself. The pair must belong together, so a fee that arrives after the text
 * has changed again is dropped.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PremiumRate } from '@/api/delivery/deliveryIssuing';
import { useNewest } from '@/core/hooks/useNewest';
import { moneyInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { showSystemToast } from '@/core/systemToast';
import { Hairline } from '@/widgets/freight/OrderBox';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { isAmount } from '../issuing/issuingRules';
import { useQuote } from '../issuing/useQuote';
import { valueFailure, type Insurance } from './errandForm';

type Props = { saved: Insurance; rate: PremiumRate; onSave: (insurance: Insurance) => void };

const askFee = (insuredPrice: string) =>
  HttpClient.get('errand/errandPremiumFeeCal', { insuredPrice });

/** The goods' value is typed, and the server says what insuring it costs. */
export function InsuredValueSheet({ saved, rate, onSave }: Props) {
  const [value, setValue] = useState(saved.value);
  // Nothing is requested while the text isn't an amount. The fee saved earlier is given as the
  // start, so a reopened sheet needn't begin without one.
  const [premium, requote] = useQuote(async () => (isAmount(value) ? askFee(value) : undefined), {
    errandPremiumFeeStr: saved.fee,
  });
  // An empty field shows 0, and an amount such as 500 shows "--" until its fee is there. `||`
  // makes an empty fee count as missing too.
  const shownFee = isAmount(value) ? premium?.errandPremiumFeeStr || '--' : '0';
  // Compares with the text of the latest render, while a running `save` still holds the text that
  // it began with.
  const isTyped = useNewest((text: string) => text === value);

  const [save, saving] = useSubmit(async () => {
    const failure = valueFailure(value);
    if (failure) return showSystemToast(failure);
    // Saving doesn't depend on the quote having arrived: without one the fee is asked for here,
    // for the same value that was checked above.
    const fee = premium?.errandPremiumFeeStr || (await askFee(value)).data?.errandPremiumFeeStr;
    // If 500 became 5000 during the request, the fee is that of 500 and nothing is saved; the
    // sheet stays open for another press. The same goes for a missing fee.
    if (fee && isTyped(value)) onSave({ value, fee });
  });

  return (
    <>
      <View style={styles.content}>
        <Text variant="label" bold>
          保价
        </Text>
        <FormRow
          textInputTitle="物品价格"
          text={value}
          rule={moneyInput}
          maxLength={10}
          keyboardType="numeric"
          placeholder="请输入物品价格"
          lineWidth={SCREEN_WIDTH - 2 * edge}
          onChangeText={(typed) => {
            // An input may report a text that it already has; asking again would only replace a
            // quote that still fits.
            if (typed === value) return;
            setValue(typed);
            requote();
          }}
        />
        <Hairline />
        <View style={styles.fee}>
          <Text variant="body">
            {`费用(${rate.errandPremiumRateStr}%最高赔付${rate.maxCompensationAmountStr}元)`}
          </Text>
          <Text variant="label" color="price" bold>
            {shownFee}元
          </Text>
        </View>
        <Text variant="note" style={styles.tips}>
          {'温馨提示：\n1.请按照物品实际价值填写物品价格。\n'}
          2.保价物品在配送中丢失或损坏，由平台按实际损失赔付，不超过最高赔付金额。
        </Text>
      </View>
      <FootButton color={accents.errand.main} busy={saving} onPress={save}>
        保存
      </FootButton>
    </>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only on rendering, after
 * the whole module has run.
 */
const edge = scaleSize(16);

const styles = StyleSheet.create({
  content: { paddingHorizontal: edge, paddingTop: edge },
  fee: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(44),
  },
  tips: { marginBottom: edge, marginTop: 8, lineHeight: scaleSize(18) },
});
