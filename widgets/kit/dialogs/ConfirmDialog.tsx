import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useDoubt } from '@/core/net/freshness';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { DialogBox, DialogButtons, DialogMessage } from './DialogBox';

type Props = {
  title?: string;
  content: string;
  boldContent?: boolean;
  /** A second line. */
  content2?: string;
  /** Only the buttons close it. */
  staysOnBack?: boolean;
  /** A tap beside the box cancels too. */
  closesAround?: boolean;
  leftBtnText?: string;
  rightBtnText?: string;
  btnColor?: string;
  /** The right button is white, with its text in `btnColor`. */
  plain?: boolean;
  /** What the left button does once it has closed the dialog; the back button only closes. */
  onLeft?: () => void;
  /** What was asked for; resolves with false where it was refused, and the dialog stays. */
  action?: () => void | boolean | Promise<boolean>;
  /** Called once the action has succeeded, when the reply to its step is lost, and on cancelling. */
  onClose: () => void;
};

/** Asks before an action, runs it once, and shows that it's under way. Drawn while it's needed. */
export function ConfirmDialog({
  title,
  content,
  boldContent,
  content2,
  staysOnBack = false,
  closesAround = false,
  leftBtnText = '取消',
  rightBtnText = '确定',
  btnColor = colors.price,
  plain,
  onLeft,
  action,
  onClose,
}: Props) {
  const [confirm, busy] = useSubmit(async () => {
    if ((await action?.()) !== false) onClose();
  });
  // The step may have been taken; the screen beneath loads again and shows whether.
  useDoubt(onClose);
  return (
    <Overlay onBack={busy || staysOnBack ? undefined : onClose}>
      <DialogBox
        onPressAround={closesAround && !busy ? onClose : undefined}
        title={title}
        isTitle={!!title}
        titleStyle={plain && styles.bold}
      >
        <DialogMessage
          content={content}
          content2={content2}
          contentFontStyle={[!title && { color: colors.text }, boldContent && styles.bold]}
        />
        <DialogButtons
          leftBtnText={leftBtnText}
          rightBtnText={rightBtnText}
          btnColor={plain ? colors.surface : btnColor}
          leftBtnStyle={plain && [styles.bold, styles.faint]}
          rightBtnStyle={plain && [styles.bold, { color: btnColor }]}
          rightBtnBox={plain && styles.divided}
          busyColor={plain ? btnColor : undefined}
          busy={busy}
          onCancel={() => {
            onClose();
            onLeft?.();
          }}
          onConfirm={confirm}
        />
      </DialogBox>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  faint: { color: colors.textFaint },
  divided: { borderLeftWidth: hairline, borderColor: colors.line },
});
