/*
 * Takes a withdrawal request to Alipay or to a bank card. Opening the page loads the terms and,
 * without waiting for it, the ledger of past withdrawals. On submitting, the form is checked, then
 * sent through `createOnce`, which also gets the means to compare the ledger before and after. The
 * form holds the fields of both targets at once, and `target` decides which are shown, checked and
 * sent. After success the page closes with a toast.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { Wallet } from '@/api/shopping/payments';
import { useNewest } from '@/core/hooks/useNewest';
import { digitsInput, plainNameInput, singleBlanks } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { quietlyIf } from '@/core/net/quietly';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { TextField, type TextFieldProps } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { withdrawalsOf } from './ledger';
import {
  amountInput,
  bodyOf,
  emptyForm,
  failureOf,
  type Form,
  type Target,
} from './withdrawalForm';

/**
 * The first value is the `Target` that the check and the request body are given; labels and
 * pictures are only for display.
 */
const targets = [
  [0, '支付宝', pictures.icon_zhifu_bao],
  [1, '银行卡', pictures.icon_pay_02],
] as const;

/**
 * No month and no channel, and direction 2, which is 使用 on the wallet page, so the withdrawals to
 * compare are looked for among money going out.
 */
const allUse = { assignTime: '', tradingChannel: '', incomeOrExpand: 2 } as const;

const readLedger = () => HttpClient.post('userPersonalCenter/getMyWalletDetail', allUse);

/**
 * Takes out blanks inside the text as well as around it: 'ab c' becomes 'abc'. A pasted account
 * thus loses its spacing.
 */
const withoutBlanks = (typed: string) => typed.replace(/\s/g, '');

export default function WithdrawDeposit({
  params,
  back,
  setParams,
}: ScreenProps<'WithdrawDeposit'>) {
  const { open } = useNav();
  // A ref, because nothing on the screen depends on the ledger and its arrival needs no render. It
  // stays undefined until a read has brought data.
  const ledger = useRef<Wallet>(undefined);
  const loaded = useLoaded(() => {
    // Started alongside the terms and not awaited, so a slow or failed ledger doesn't hold up the
    // form.
    void quietlyIf(true, readLedger).then(({ data }) => {
      // The first ledger that arrived is kept. This loader also runs on a reload after a
      // submission; a newer ledger could already contain that withdrawal and would make it look
      // like an earlier one.
      ledger.current = ledger.current ?? data;
    });
    return HttpClient.get('user/account/userWithdrawalInit', { platform: 0 });
  });
  const terms = loaded.data;
  // The server's figure comes first, then the one from the opening page, then 0. `??` keeps a
  // balance of 0 from the server instead of falling back to an older amount. It is made a string
  // because 全部 puts it into the amount field as it stands.
  const balance = String(terms?.accountBalance ?? params.userAccount ?? 0);
  const withdrawalRulesUrl = terms?.withdrawalRulesUrl ?? '';
  useHeaderActions({ switchRight: () => open('WithdrawDepositRules', { withdrawalRulesUrl }) });
  // Goes through `useNewest` so that the effect can list it as a dependency and still call the
  // current `setParams`.
  const dropRulesButton = useNewest(() => setParams({ withoutRules: true }));
  useEffect(() => {
    // Waits for `terms`: before they have loaded, a missing address says nothing about whether
    // there are rules.
    if (terms && !terms.withdrawalRulesUrl) dropRulesButton();
  }, [terms, dropRulesButton]);

  // Switching the target keeps what was typed for the other one, as those fields stay in the form
  // while their rows are gone.
  const [target, setTarget] = useState<Target>(0);
  const { form, change } = useForm(emptyForm);

  // Ties a field to its place in the form by name: `field('amount')` reads `form.amount` and
  // writes `{ amount: text }`. The result is spread into the input, so a misspelt name fails to
  // compile.
  const field = (name: keyof Form) => ({
    text: form[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

  // Stays the same for as long as this page is mounted, so repeated submissions go under one key,
  // while another form gets its own.
  const formId = useId();
  const [submit, submitting] = useSubmit(async () => {
    // Checked against the balance shown on the page. A failure is a text for the toast, and
    // nothing is sent.
    const failure = failureOf(form, target, balance);
    if (failure) return ToastComponent.show(failure);
    // `form` has the password blanked, so two tries that differ only in the password count as the
    // same form; `send` posts the password as typed. `earlier` is undefined if the ledger hasn't
    // arrived, which is different from a ledger without such withdrawals.
    const reply = await createOnce({
      key: formId,
      form: { ...bodyOf(form, target), payPassword: '' },
      send: (how) => HttpClient.post('user/account/userWithdrawal', bodyOf(form, target), how),
      load: readLedger,
      earlier: ledger.current && withdrawalsOf(form.amount, ledger.current),
      // Uses the same function and the same amount as `earlier`, so the two results can be
      // compared with each other.
      ids: (wallet) => withdrawalsOf(form.amount, wallet),
      message: '提现申请已提交',
    });
    // State 0 loads the terms again and stays on the page, with the form as it was typed.
    if (reply.state === 0) return loaded.reload();
    // Other refusals leave the page open too, so the entries can be corrected and sent again.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
  });

  return (
    <Screen
      fills={loaded}
      scroll
      style={styles.page}
      foot={
        <FootButton onPress={submit} busy={submitting}>
          提交申请
        </FootButton>
      }
    >
      <View style={styles.card}>
        <Text variant="label" bold style={styles.heading}>
          提现金额
          <Text variant="note" style={styles.regular}>
            （余额：￥{balance}）
          </Text>
        </Text>
        <View style={[styles.row, styles.amountRow]}>
          <TextField
            {...field('amount')}
            accessibilityLabel="提现金额"
            placeholder="请输入提现金额"
            keyboardType="decimal-pad"
            rule={amountInput}
            maxLength={10}
            style={[styles.input, styles.amount]}
          />
          <Pressable role="button" hitSlop={12} onPress={() => change({ amount: balance })}>
            <Text variant="label" color="price">
              全部
            </Text>
          </Pressable>
        </View>
      </View>
      <View role="radiogroup" style={styles.card}>
        <Text variant="label" bold style={styles.heading}>
          提现至
        </Text>
        {targets.map(([value, label, picture]) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === target}
            style={styles.row}
            onPress={() => setTarget(value)}
          >
            <RoundMark on={value === target} />
            <Image source={picture} style={styles.picture} />
            <Text variant="label">{label}</Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.card}>
        {target === 0 ? (
          <Row
            {...field('alipayAccount')}
            title="支付宝账号"
            placeholder="请输入支付宝账号"
            autoCapitalize="none"
            rule={withoutBlanks}
            maxLength={256}
          />
        ) : (
          <>
            <Row
              {...field('bankCardNumber')}
              title="银行卡号"
              placeholder="请输入您的收款银行卡号"
              keyboardType="number-pad"
              rule={digitsInput}
              maxLength={40}
            />
            <Row
              {...field('depositBank')}
              title="开户银行"
              placeholder="请输入开户银行"
              rule={plainNameInput}
              maxLength={100}
            />
          </>
        )}
        <Row
          {...field('realName')}
          title="真实姓名"
          placeholder="请输入姓名"
          rule={plainNameInput}
          maxLength={20}
        />
        <Row
          {...field('payPassword')}
          title="交易密码"
          placeholder="请输入6位数字交易密码"
          keyboardType="number-pad"
          secureTextEntry
          rule={digitsInput}
          maxLength={6}
        />
        <Row
          {...field('operateRemark')}
          title="交易备注"
          placeholder="请输入此次交易备注"
          rule={singleBlanks}
          maxLength={50}
          onBlur={() => change({ operateRemark: form.operateRemark.trim() })}
        />
      </View>
    </Screen>
  );
}

/**
 * The title doubles as the input's accessible name. It and the style follow the spread, so a
 * caller can't replace them by way of `field`.
 */
function Row({ title, ...field }: TextFieldProps & { title: string }) {
  return (
    <View style={styles.row}>
      <Text variant="body">{title}</Text>
      <TextField {...field} accessibilityLabel={title} style={styles.input} />
    </View>
  );
}

/**
 * Each row draws its line on top and is pulled up by the line's own width. The first row of a card
 * without a heading thereby has its line outside the card, where `overflow: 'hidden'` cuts it off,
 * and only the lines between rows remain.
 */
const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  card: {
    paddingHorizontal: space.edge,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  heading: { paddingVertical: scaleSize(14) },
  regular: { fontWeight: 'normal' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    height: scaleSize(48),
    marginTop: -hairline,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  amountRow: { height: scaleSize(58) },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontSize: type.body,
    color: colors.text,
    textAlign: 'right',
  },
  amount: { fontSize: setSpText(20), textAlign: 'left' },
  picture: { width: scaleSize(24), height: scaleSize(24) },
});
