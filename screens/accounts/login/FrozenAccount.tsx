/*
 * Shows a dark notice that an account is in an abnormal state, with one button that calls customer
 * service. It closes on request or after a time, and the parent does the closing by dropping it
 * from the screen.
 */
import { StyleSheet } from 'react-native';

import { useAfter } from '@/core/hooks/timers';
import { useNewest } from '@/core/hooks/useNewest';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { callPhone } from '@/platform/callPhone';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';

type Props = {
  /** Customer service. */
  phone: string;
  /** In milliseconds; without it the notice stays until it is closed. */
  hideAfter?: number;
  onClose: () => void;
};

export function FrozenAccount({ phone, hideAfter, onClose }: Props) {
  // Lets the timer reach the newest onClose, though the parent passes a new function at each
  // render.
  const close = useNewest(onClose);
  useAfter(hideAfter, close);
  // The dialog's single button is wired through cancelBtn: it dials and leaves the notice open,
  // while clickExit closes it.
  return (
    <CommonDialog
      isLogin
      isTitle={false}
      btnNum={1}
      width={(SCREEN_WIDTH * 170) / 375}
      bg="transparent"
      bg1="rgba(0,0,0,0.88)"
      content="账号处于异常，请联系客服确保账号正常使用"
      contentFontStyle={styles.text}
      btnText="联系客服"
      formbtnbox={styles.button}
      font4={styles.label}
      cancelBtn={() => callPhone(phone)}
      clickExit={onClose}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: colors.textOnAccent },
  label: { fontWeight: 'bold', color: colors.textOnAccent },
  button: { borderColor: 'rgba(255,255,255,0.25)' },
});
