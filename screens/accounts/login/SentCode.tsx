/*
 * Sends a code to a phone number or an email address, says where it went and counts down until the
 * button for another one lights up. A parent starts a sending through the ref and the button calls
 * the same `send`, so both pass the same check of the account. Only a successful sending restarts
 * the countdown and sets the hint.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import type { CodeBusiness } from '@/api/personal/accounts';
import { isEmail, isPhone } from '@/core/input/inputRules';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { askForCode } from '../codes/askForCode';
import { ResendCountdown, type ResendCountdownHandle } from '../codes/ResendCountdown';

/**
 * Lets a page ask for a code without a press of the button, as when it opens or changes to code
 * mode.
 */
export type SentCodeHandle = { send: () => Promise<void> };

type Props = {
  userAccount: string;
  businessType: CodeBusiness;
  /** Of the button, once another code may be asked for. */
  label: string;
  /** Draws nothing and stops the countdown where it is. */
  paused?: boolean;
  ref: Ref<SentCodeHandle>;
};

/** Under the boxes: where the code went, and the button that sends another one. */
export function SentCode({ userAccount, businessType, label, paused = false, ref }: Props) {
  const [codeHintText, setCodeHintText] = useState('');
  const countdown = useRef<ResendCountdownHandle>(null);
  const send = async () => {
    if (!isPhone(userAccount) && !isEmail(userAccount)) {
      ToastComponent.show('请输入有效的手机号码或者邮箱');
      return;
    }
    // A parent that leaves the paused state calls `send` before the next render, so `paused` is
    // still true here. Without the clearing, the hint of an earlier code would show again while
    // the new one is being asked for, and stay if that fails.
    if (paused) setCodeHintText('');
    if (!(await askForCode(userAccount, businessType))) return;
    countdown.current?.againTime();
    setCodeHintText(`已发送随机验证码至${userAccount}`);
  };
  // Without a dependency list the handle is renewed after each render, so a parent's call sees the
  // current account, business and `paused`.
  useImperativeHandle(ref, () => ({ send }));
  return (
    <>
      {!paused && !!codeHintText && <Text style={styles.hint}>{codeHintText}</Text>}
      <ResendCountdown ref={countdown} count={60} isFinish={false} paused={paused}>
        {(count) => (
          <GradientButton
            Islighten={count === 0}
            click={send}
            formbtnStyle={styles.button}
            fontStyle={styles.label}
          >
            {count === 0 ? label : `重新发送（${count}s）`}
          </GradientButton>
        )}
      </ResendCountdown>
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    alignSelf: 'center',
    maxWidth: SCREEN_WIDTH * 0.82,
    marginTop: scaleSize(14),
    fontSize: type.small,
    lineHeight: scaleSize(18),
    color: colors.textFaint,
    textAlign: 'center',
  },
  button: { marginTop: scaleSize(24) },
  label: { fontSize: type.title },
});
