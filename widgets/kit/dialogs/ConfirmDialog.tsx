import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import { DialogBox, DialogButtons, DialogMessage } from './DialogBox';
import { Overlay } from '@/widgets/kit/overlays/Overlay';

type Props = {
  title?: string;
  content: string;
  /** A second line. */
  content2?: string;
  /** Only the buttons close it. */
  staysOnBack?: boolean;
  leftBtnText?: string;
  rightBtnText?: string;
  btnColor?: string;
  /** What was asked for; resolves with false where it was refused, and the dialog stays. */
  action: () => Promise<boolean>;
  /** Called once the action has succeeded, and when the user cancels. */
  onClose: () => void;
};

/** Asks before an action, runs it once, and shows that it's under way. Drawn while it's needed. */
export function ConfirmDialog({
  title,
  content,
  content2,
  staysOnBack = false,
  leftBtnText = '取消',
  rightBtnText = '确定',
  btnColor = colors.price,
  action,
  onClose,
}: Props) {
  const [confirm, busy] = useSubmit(async () => {
    if (await action()) onClose();
  });
  return (
    <Overlay onBack={busy || staysOnBack ? undefined : onClose}>
      <DialogBox title={title} isTitle={!!title}>
        <DialogMessage
          content={content}
          content2={content2}
          contentFontStyle={!title && { color: colors.text }}
        />
        <DialogButtons
          leftBtnText={leftBtnText}
          rightBtnText={rightBtnText}
          btnColor={btnColor}
          busy={busy}
          time={0}
          onCancel={onClose}
          onConfirm={confirm}
        />
      </DialogBox>
    </Overlay>
  );
}
