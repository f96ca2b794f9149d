/*
 * Shows the company's QR code in a dialog and saves the picture on request. Back and a press
 * outside both call onClose, and the parent then removes the dialog; saving leaves it open.
 */
import { Image, StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { showSystemToast } from '@/core/systemToast';
import { savePicture } from '@/platform/saveFile';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { DialogBox } from '@/widgets/kit/dialogs/DialogBox';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { blue } from '../look';

const side = scaleSize(280);

export function QrCodeDialog({ address, onClose }: { address: string; onClose: () => void }) {
  const [save, busy] = useSubmit(async () => {
    // An 'unreachable' result ends without a toast here. 'saved' reports success and what remains
    // is reported as a failure.
    const saving = await savePicture(address, '企业二维码.png');
    if (saving !== 'unreachable')
      showSystemToast(saving === 'saved' ? '已保存到系统相册' : '保存失败');
  });
  return (
    <Overlay onBack={onClose}>
      <DialogBox
        title="企业二维码"
        isTitle={false}
        spacer={false}
        width={side}
        onPressAround={onClose}
      >
        <Image source={{ uri: address }} style={styles.code} />
        <WideButton style={styles.button} shape="square" color={blue} busy={busy} onPress={save}>
          保存
        </WideButton>
      </DialogBox>
    </Overlay>
  );
}

/**
 * A remote image has no size of its own in React Native, so it is set here, to the same side as
 * the dialog's width.
 */
const styles = StyleSheet.create({
  code: { width: side, height: side, marginVertical: scaleSize(8) },
  button: { alignSelf: 'stretch' },
});
