/*
 * Joins a field for four digits with a button that has a code sent and then counts down. A press
 * goes through the refusal check to askForCode, and success starts the countdown through a ref.
 * The seconds live in ResendCountdown, which hands them back to draw the button. Checking the
 * typed code is left to the page that owns the text.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CodeBusiness } from '@/api/personal/accounts';
import { accountMask } from '@/core/format/accountMask';
import { digitsInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { FormField, type FieldProps } from '../security/FormField';
import { askForCode } from './askForCode';
import { ResendCountdown, type ResendCountdownHandle } from './ResendCountdown';

/**
 * Whatever a FormField takes can be passed as well, apart from the props that are fixed below.
 */
type CodeFieldProps = FieldProps & {
  userAccount: string;
  /**
   * Must match the businessType under which the page later submits the code, as TestAccountPage
   * does with codeFor.cancellation.
   */
  businessType: CodeBusiness;
  /** What is wrong with the account, told in place of asking for a code. */
  refusal?: string;
  /** Whether the countdown starts before it is known that a code was sent. */
  countsAtOnce?: boolean;
};

/** Takes a code of four digits, and asks for it. */
export function CodeField({
  userAccount,
  businessType,
  refusal,
  countsAtOnce,
  ...field
}: CodeFieldProps) {
  // The ref starts the countdown without holding its seconds here, so a tick doesn't redraw the
  // field.
  const countdown = useRef<ResendCountdownHandle>(null);
  const [jumpToSendCode, sending] = useSubmit(async () => {
    if (refusal) {
      ToastComponent.show(refusal);
      return;
    }
    // The call after a successful request is then harmless: againTime leaves a running countdown
    // as it is, so 57 stays 57. If the request fails, the count started here runs on.
    if (countsAtOnce) countdown.current?.againTime();
    // On failure the button isn't held back by a new countdown, so the person can ask again.
    if (await askForCode(userAccount, businessType)) countdown.current?.againTime();
  });
  // The fixed props follow the spread and so win over a caller's rule, maxLength or keyboard.
  return (
    <FormField
      {...field}
      rule={digitsInput}
      maxLength={4}
      keyboardType="number-pad"
      autoComplete="one-time-code"
    >
      <View style={styles.divider} />
      <ResendCountdown ref={countdown}>
        {(count) => (
          <DebouncedTouchable Click={jumpToSendCode} disabled={count > 0} style={styles.send}>
            <Text style={[styles.sendLabel, (count > 0 || sending) && styles.waiting]}>
              {count > 0 ? `${count}s` : '获取验证码'}
            </Text>
          </DebouncedTouchable>
        )}
      </ResendCountdown>
    </FormField>
  );
}

/** Stands above a code field whose code goes to the account itself. */
export function CodeHint({ userAccount }: { userAccount: string }) {
  // The account is masked, since the hint needs just enough of it to be recognised.
  return (
    <Text style={styles.hint}>
      请输入<Text style={styles.account}>{accountMask(userAccount)}</Text>收到的验证码
    </Text>
  );
}

/**
 * The label's least width is five characters, the length of '获取验证码', so the divider doesn't jump
 * when '60s' takes its place. The button's margin of -12 offsets its padding of 12: the touch area
 * grows while the label stays put.
 */
const styles = StyleSheet.create({
  divider: {
    height: scaleSize(16),
    marginLeft: scaleSize(12),
    borderLeftWidth: hairline,
    borderColor: '#ccc',
  },
  send: { justifyContent: 'center', height: '100%', marginRight: -12, paddingHorizontal: 12 },
  sendLabel: {
    minWidth: type.body * 5,
    textAlign: 'center',
    fontSize: type.body,
    fontVariant: ['tabular-nums'],
    color: accents.customer.main,
  },
  waiting: { color: colors.textFaint },
  hint: { paddingTop: 12, paddingHorizontal: 12, fontSize: type.body, color: colors.textSoft },
  account: { fontWeight: 'bold', color: colors.text },
});
