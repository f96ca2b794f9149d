/*
 * Shows a bottom sheet for a six-digit payment password. The digits belong to the caller: an edit
 * goes out through onChange and comes back as password, so emptying that prop empties the boxes.
 * The sheet has no confirm button, and the caller decides when the digits are complete.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useAfter } from '@/core/hooks/timers';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { VerifyCodeInput, type VerifyCodeInputHandle } from '@/widgets/kit/forms/VerifyCodeInput';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { systemToastReach } from '@/widgets/kit/overlays/Toast';

type Props = {
  password: string;
  busy: boolean;
  onChange: (digits: string) => void;
  onClose: () => void;
};

export function PasswordSheet({ password, busy, onChange, onClose }: Props) {
  const input = useRef<VerifyCodeInputHandle>(null);
  // The delay is 200 ms while password is empty and undefined once a digit is there, so emptying
  // the digits sets the 200 again.
  useAfter(password ? undefined : 200, () => input.current?.inputFocus());
  return (
    <BottomSheet title="请输入支付密码" onClose={onClose}>
      <VerifyCodeInput
        ref={input}
        isPassword
        autoFocus={false}
        verifyCodeLength={6}
        verifyCode={password}
        verifyContainer={styles.boxes}
        onChangeText={onChange}
      />
      <View style={styles.under}>{busy && <ActivityIndicator color={colors.textFaint} />}</View>
    </BottomSheet>
  );
}

/**
 * The space under the boxes has a fixed height, so the spinner can come and go without moving
 * them.
 */
const styles = StyleSheet.create({
  boxes: { marginTop: scaleSize(20) },
  under: { justifyContent: 'center', height: systemToastReach + space.gap },
});
