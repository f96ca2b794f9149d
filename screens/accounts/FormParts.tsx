/*
 * Holds the parts from which the account forms are put together. PasswordField and CodeField are
 * both FormField with fixed input rules, and the text lives with the parent, which gets changes
 * through onChangeText. CodeField also joins three things: useSubmit runs the request, askForCode
 * tells whether a code was sent, and ResendCountdown, driven through a ref, blocks the button
 * while it counts.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CodeBusiness } from '../../api/accounts';
import { accountMask } from '../../core/accountMask';
import { IconFont } from '../../core/IconFont';
import { digitsInput } from '../../core/inputRules';
import { hairline, scaleSize, SCREEN_WIDTH } from '../../core/ScreenScale';
import { Text, type TextInputHandle } from '../../core/Text';
import { accents, colors, space, type } from '../../core/theme';
import { useSubmit } from '../../core/useSubmit';
import { DebouncedTouchable } from '../../widgets/kit/DebouncedTouchable';
import { GradientButton } from '../../widgets/kit/GradientButton';
import { TextField, type TextFieldProps } from '../../widgets/kit/TextField';
import { ToastComponent } from '../../widgets/kit/Toast';
import { askForCode } from './askForCode';
import { ResendCountdown, type ResendCountdownHandle } from './ResendCountdown';

/**
 * `ref` and `style` are left out because FormField sets both itself: it needs the ref to give the
 * focus back after clearing.
 */
type FieldProps = Omit<TextFieldProps, 'ref' | 'style'> & {
  title?: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Stands at the right end. */
  children?: ReactNode;
};

export function FormField({ title, text, onChangeText, children, ...field }: FieldProps) {
  const input = useRef<TextInputHandle>(null);
  const ClickDeleteIcon = () => {
    onChangeText('');
    input.current?.focus();
  };
  // The order of the props matters: `accessibilityLabel` stands before the spread, so a caller can
  // replace it, while `ref`, `text`, `onChangeText` and `style` stand after it and can't be
  // overridden. Without a title the placeholder serves as the label.
  return (
    <View style={styles.field}>
      {title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>
        <TextField
          accessibilityLabel={title ?? field.placeholder}
          {...field}
          ref={input}
          text={text}
          onChangeText={onChangeText}
          style={styles.input}
        />
        {text !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="清除"
            hitSlop={10}
            style={styles.clear}
            onPress={ClickDeleteIcon}
          >
            <IconFont name="shanchu1" size={scaleSize(16)} color="#ccc" />
          </TouchableOpacity>
        )}
        {children}
      </View>
    </View>
  );
}

/** Six digits, as both passwords of an account are. */
export function PasswordField(field: FieldProps) {
  // The rule and the length follow the spread, so a caller can't loosen them.
  return (
    <FormField
      {...field}
      rule={digitsInput}
      maxLength={6}
      keyboardType="number-pad"
      autoComplete="off"
      secureTextEntry
    />
  );
}

type CodeFieldProps = FieldProps & {
  userAccount: string;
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
  const countdown = useRef<ResendCountdownHandle>(null);
  const [jumpToSendCode, sending] = useSubmit(async () => {
    // The button stays pressable when there is a refusal, so that a press can tell what is wrong;
    // no code is asked for and no countdown starts.
    if (refusal) {
      ToastComponent.show(refusal);
      return;
    }
    // With `countsAtOnce` the countdown starts here, and starts over once the code is known to be
    // sent. If sending fails, the first count isn't stopped here and the button waits it out.
    if (countsAtOnce) countdown.current?.againTime();
    if (await askForCode(userAccount, businessType)) countdown.current?.againTime();
  });
  // Only the count disables the button; while a request is under way `sending` just greys the
  // label.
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

export function CodeHint({ userAccount }: { userAccount: string }) {
  return (
    <Text style={styles.hint}>
      请输入<Text style={styles.account}>{accountMask(userAccount)}</Text>收到的验证码
    </Text>
  );
}

export function FormNote({ children }: { children: string }) {
  return <Text style={styles.note}>{children}</Text>;
}

type FormButtonProps = {
  ready?: boolean;
  /** Grey though it can be pressed: the way out beside the main one. */
  quiet?: boolean;
  click: () => void;
  children: string;
};

export function FormButton({ ready = true, quiet = false, click, children }: FormButtonProps) {
  const face = quiet ? colors.page : accents.customer.main;
  // A button that isn't ready gets a grey backing and label here, besides the Islighten flag. The
  // radius is half the height of 44, which rounds the ends fully.
  return (
    <View style={quiet ? styles.wayOut : styles.foot}>
      <GradientButton
        Islighten={ready}
        click={click}
        gradientColor1={face}
        gradientColor2={face}
        radius={scaleSize(22)}
        formbtnStyle={[styles.button, !ready && styles.inert]}
        fontStyle={[styles.buttonLabel, (quiet || !ready) && styles.greyLabel]}
      >
        {children}
      </GradientButton>
    </View>
  );
}

/**
 * `send` has a right margin of -12 to undo the field's padding, so its touch area reaches the
 * edge. `sendLabel` is at least five characters wide, the length of 获取验证码, so the row doesn't
 * shift when the label turns into a count such as 59s, and tabular figures keep the digits from
 * jumping.
 */
const styles = StyleSheet.create({
  field: { paddingHorizontal: 12 },
  title: { marginTop: scaleSize(14), fontSize: type.body, color: colors.textSoft },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(46) },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: type.title,
    color: colors.text,
  },
  clear: { marginLeft: scaleSize(8) },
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
  note: {
    paddingHorizontal: 12,
    paddingTop: space.gap,
    fontSize: type.note,
    color: accents.customer.main,
  },
  foot: { marginTop: scaleSize(24), marginBottom: scaleSize(14) },
  wayOut: { marginBottom: scaleSize(14) },
  button: {
    width: SCREEN_WIDTH - 2 * scaleSize(24),
    height: scaleSize(44),
    borderRadius: scaleSize(22),
  },
  buttonLabel: { fontSize: type.title, fontWeight: 'bold' },
  inert: { backgroundColor: '#e4e4e4' },
  greyLabel: { color: colors.textFaint },
});
