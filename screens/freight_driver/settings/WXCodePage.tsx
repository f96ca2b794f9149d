/*
 * Shows a payment code at full size and lets the driver replace it through the header's switch
 * action. The picture comes from the route parameters at first and from local state after an
 * upload, so the new one appears without loading anything again.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { usePayCodeUpload } from './usePayCodeUpload';

/** One payment code, to look at or to replace. */
export default function WXCodePage({ params }: ScreenProps<'WXCodePage'>) {
  const { codeType, codeImg, id } = params;
  const [uri, setUri] = useState(codeImg);
  // Runs only after the server has accepted the picture, so a failed upload leaves the old code on
  // display.
  const [upload, sending] = usePayCodeUpload(id, (picture) => {
    ToastComponent.show('更新成功');
    setUri(picture);
  });
  // The code type is fixed by the route, so a replacement is saved under the same type.
  useHeaderActions({ switch: () => upload(codeType) });

  return (
    <Screen>
      <Image
        accessibilityLabel={`${codeType}收款码图片`}
        source={{ uri }}
        resizeMode="contain"
        style={styles.code}
      />
      {sending && <BusyCover />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  code: {
    alignSelf: 'center',
    width: scaleSize(285),
    height: scaleSize(387),
    marginTop: scaleSize(75),
  },
});
