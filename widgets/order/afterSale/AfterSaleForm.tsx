/*
 * Collects kind, reason, amount, phone, explanation and pictures for an after-sale application and
 * sends them. Selection, kind and refund amount belong to the parent and arrive as props, while
 * the other fields are state of the form. Choosing a reason also writes it into the explanation,
 * and it is the explanation that is sent as the reason. Submitting checks what is known locally,
 * waits for the refund ceiling, checks the rest and then calls `send`.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import {
  afterSaleKinds,
  type AfterSaleApplication,
  type AfterSaleKind,
} from '@/api/shopping/afterSale';
import { characters } from '@/core/format/clip';
import { firstFailure } from '@/core/input/firstFailure';
import { moneyInput, noBlanksAlone, phoneInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import type { IconName } from '@/core/look/IconFont';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { OrderCard } from '../OrderCard';
import { OrderPhotos } from '../OrderPhotos';
import { firstGap, kindChoices, refundAmountOf, withReason } from './formRules';
import { chosenLines, type Selection } from './selection';
import type { CeilingAnswer, RefundAmount } from './useRefundAmount';
import { useWheelSheet } from './useWheelSheet';

type Props = {
  /** The card in which the goods are chosen. */
  children: ReactNode;
  selection: Selection;
  kind: AfterSaleKind;
  /** Without it the kind is fixed. */
  onKind?: (kind: AfterSaleKind) => void;
  /**
   * May be empty at first; the reason row then calls `fetchReasons` before its wheel opens.
   */
  reasons: readonly string[];
  /** Asked where there are no reasons to choose from; tells whether there are some now. */
  fetchReasons?: () => Promise<boolean>;
  amount: RefundAmount;
  amountIcon?: IconName;
  /**
   * Handed to `currentCeiling`, which calls it if the latest request brought no ceiling, so that
   * submitting gets a second try.
   */
  askCeiling: () => CeilingAnswer;
  /**
   * The type leaves out `orderNum`, so whoever implements this has to supply it.
   */
  send: (application: Omit<AfterSaleApplication, 'orderNum'>) => Promise<void>;
};

/**
 * Two of the four edges are the page's own padding, left and right.
 */
const lineWidth = SCREEN_WIDTH - 4 * space.edge;

/** What a buyer fills in for a refund, a return or an exchange. */
export function AfterSaleForm(props: Props) {
  const { children, selection, kind, onKind, reasons, fetchReasons, amount } = props;
  const [reason, setReason] = useState<string>();
  const [phone, setPhone] = useState('');
  const [typed, setTyped] = useState('');
  const [pictures, setPictures] = useState<string[]>([]);
  // This filtered text, not `typed`, is what the input shows, what the checks see and what is
  // sent.
  const explanation = noBlanksAlone(typed);

  const kindIndex = kindChoices.findIndex((choice) => choice.kind === kind);
  const kindSheet = useWheelSheet('申请类型', kindChoices, kindIndex, (choice) => {
    // Settling on the kind already in force is no change, so the parent isn't told and has no
    // cause to begin anew.
    if (choice.kind !== kind) onKind?.(choice.kind);
  });
  // `indexOf` gives -1 while nothing is chosen, or when the chosen reason is missing from the
  // present list; the wheel then starts at its first entry.
  const reasonIndex = Math.max(0, reasons.indexOf(reason ?? ''));
  const reasonSheet = useWheelSheet('申请原因', reasons, reasonIndex, (chosen) => {
    // Before a first choice, the top reason counts as the previous one. With the reasons 漏发 and 破损
    // and "漏发了" typed by hand, choosing 破损 gives "破损了" instead of naming both.
    setTyped(withReason(explanation, chosen, reason ?? reasons[0] ?? chosen));
    setReason(chosen);
  });
  const chooseKind = () => {
    Keyboard.dismiss();
    kindSheet.show();
  };
  const chooseReason = async () => {
    Keyboard.dismiss();
    // With an empty list the wheel opens only if `fetchReasons` is there and resolves to true;
    // otherwise the press has no further effect here.
    if (reasons.length > 0 || !fetchReasons || (await fetchReasons())) reasonSheet.show();
  };

  // The checks that need no server come first, so an incomplete form is answered at once and
  // without waiting for a ceiling.
  const [submit, busy] = useSubmit(async () => {
    const anyTicked = selection.some(({ ticked }) => ticked);
    const gap = firstGap({ kind, anyTicked, phone, explanation });
    if (gap) return ToastComponent.show(gap);
    // Nothing comes back if the goods changed, the form was left or no ceiling could be had. The
    // submission then stops without a toast of its own.
    const ceiling = await amount.currentCeiling(props.askCeiling);
    if (!ceiling) return;
    // An empty amount passes as long as the ceiling has a text, because `refundAmountOf` then asks
    // for the full ceiling.
    const lack = firstFailure([
      [!ceiling.maxRefundAmountStr && !amount.text, '请输入退款金额'],
      [pictures.length === 0, '请上传证据图片'],
    ]);
    if (lack) return ToastComponent.show(lack);
    // `amount.text` is still that of the render in which this closure was made, so it may exceed a
    // ceiling that arrived during the wait. `refundAmountOf` therefore caps it again: with "15"
    // typed and a ceiling of 10, 10 is sent.
    await props.send({
      afterSaleType: kind,
      applyReason: explanation,
      contactPhone: phone,
      productOrderAfterSaleProductVoList: chosenLines(selection),
      refundAmount: refundAmountOf(kind, amount.text, ceiling),
      voucherCodeList: pictures,
    });
  });

  const foot = (
    <FootButton bold busy={busy} onPress={submit}>
      提交申请
    </FootButton>
  );
  // Without `onKind` the kind row loses both its icon and its handler. The pickers are siblings of
  // `Screen`, which keeps them out of its scrolled content.
  return (
    <>
      <Screen scroll foot={foot} style={styles.page}>
        {children}
        <OrderCard>
          <FormRow
            lineWidth={lineWidth}
            textInputTitle="申请类型"
            rightText={kindChoices[kindIndex]?.typeName}
            rightTextStyle={styles.value}
            isIcon={!!onKind}
            onClickRight={onKind && chooseKind}
          />
          <FormRow
            lineWidth={lineWidth}
            textInputTitle="申请原因"
            rightText={reason ?? '请选择申请原因'}
            rightTextStyle={!!reason && styles.value}
            onClickRight={() => chooseReason()}
          />
          {kind !== afterSaleKinds.exchange && (
            <FormRow
              lineWidth={lineWidth}
              textInputTitle="退款金额"
              icon={props.amountIcon}
              placeholder={`最多￥${amount.ceiling.maxRefundAmountStr}`}
              keyboardType="numeric"
              maxLength={10}
              rule={moneyInput}
              text={amount.text}
              inputStyle={styles.amount}
              onChangeText={amount.type}
            />
          )}
          <FormRow
            lineWidth={lineWidth}
            textInputTitle="联系方式"
            placeholder="请输入您的联系方式"
            keyboardType="numeric"
            maxLength={11}
            rule={phoneInput}
            text={phone}
            onChangeText={setPhone}
          />
        </OrderCard>
        <OrderCard style={styles.evidence}>
          <CountedInput
            placeholder="请输入您申请售后说明（选填）"
            maxLength={100}
            text={explanation}
            count={characters(typed).length}
            onChangeText={setTyped}
          />
          <OrderPhotos pictures={pictures} change={setPictures} />
        </OrderCard>
      </Screen>
      {kindSheet.picker}
      {reasonSheet.picker}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  value: { color: colors.text },
  amount: { color: colors.price },
  evidence: { gap: space.edge, paddingVertical: space.edge },
});
