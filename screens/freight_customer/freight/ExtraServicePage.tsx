/*
 * Lets a customer tick extra services for a freight order, enter an insurance fee and leave a
 * remark, then saves it all as the 'extra' draft. The rows, fee and remark start from the params
 * and stay in local state until the save button is pressed. Whether insurance is chosen is derived
 * from the rows, and it decides both whether the fee field shows and whether its checks count. The
 * refresh callback handed to useLeave is the form's own reader of the draft.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { firstFailure } from '@/core/input/firstFailure';
import { moneyInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { TextField } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { rowInBox } from '../issuing/ChoiceRow';
import { isAmount } from '../issuing/issuingRules';
import { saveDraft, type ExtraRow } from './drafts';

/**
 * Among the services, only this code brings up the fee field and its checks.
 */
const isInsurance = ({ serviceCode }: ExtraRow) => serviceCode === 'INSURED_PRICE';

export default function ExtraServicePage({ params, back }: ScreenProps<'ExtraServicePage'>) {
  const [rows, setRows] = useState(params.ExtraServiceData);
  const [money, setMoney] = useState(params.money ?? '');
  const [remark, setRemark] = useState(params.remark ?? '');
  // Set by the first tick on a row, so that the fee field takes the focus when a choice makes it
  // appear, but not when the page opens with insurance already chosen.
  const [touched, setTouched] = useState(false);
  const insured = rows.some((row) => isInsurance(row) && row.select);
  useLeave(params.refresh);

  function choose({ id }: ExtraRow, select: boolean) {
    // Works from the latest rows and copies just the one with this id, so the rows in the params
    // stay as they were.
    setRows((held) => held.map((row) => (row.id === id ? { ...row, select } : row)));
    setTouched(true);
  }

  const [save] = useSubmit(async () => {
    const failure = firstFailure([
      [!money, '请输入保价金额'],
      [!isAmount(money), '请输入有效的保价金额'],
      [Number(money) === 0, '请输入大于0的保价金额'],
    ]);
    // Without insurance an empty or half-typed fee passes and is saved as it stands; insuredFeeOf
    // then counts it as 0.
    if (insured && failure) return ToastComponent.show(failure);
    await saveDraft('extra', {
      dataArray: rows,
      isSupportValue: insured ? '保价' : '不保价',
      money,
      remark: remark.trim() ? remark : '',
    });
    // Leaves only after the draft is written, because the form's refresh reads it from storage.
    back();
  });

  return (
    <Screen
      scroll
      foot={
        <FootButton color={accents.freight.main} onPress={save}>
          保存
        </FootButton>
      }
    >
      <OrderBox>
        {rows.map((row, index) => (
          <Fragment key={row.id}>
            {index > 0 && <Hairline />}
            <FormRow
              {...rowInBox}
              textInputTitle={row.serviceName}
              rightText={row.serviceTips}
              rightTextStyle={styles.tips}
              isRadio={isInsurance(row)}
              selectedOption={row.select ? '保价' : '不保价'}
              isSelect
              select={row.select}
              onClickSelect={(select) => choose(row, select)}
            />
          </Fragment>
        ))}
        {insured && (
          <View style={styles.insurance}>
            <TextField
              autoFocus={touched}
              text={money}
              rule={moneyInput}
              maxLength={10}
              keyboardType="numeric"
              placeholder="请输入货品的保价费"
              style={styles.fee}
              onChangeText={setMoney}
            />
            <Text variant="note">
              {'选择保价后，根据货物价值输入保价费，\n预计为货物价值的 5 ‰。'}
            </Text>
          </View>
        )}
      </OrderBox>
      <OrderBox title="备注">
        <CountedInput
          text={remark}
          maxLength={30}
          height={scaleSize(60)}
          returnEnds
          placeholder="可以说明货品特殊情况或者跟车人数"
          style={styles.remark}
          onChangeText={setRemark}
        />
      </OrderBox>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tips: { color: colors.textFaint },
  insurance: { gap: 8, paddingBottom: space.edge },
  fee: {
    height: scaleSize(38),
    paddingHorizontal: space.gap,
    borderRadius: 4,
    backgroundColor: colors.page,
    fontSize: type.body,
    color: colors.text,
  },
  remark: { paddingHorizontal: 0, backgroundColor: colors.surface },
});
