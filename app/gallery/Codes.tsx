/*
 * Tries out QR codes, saving a picture, opening a link and scanning, all on one screen. Both
 * buttons work on the same icon address, and the scanner hands its result to the text beside the
 * code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { settings } from '@/core/settings';
import { openLink } from '@/platform/openLink';
import { savePicture } from '@/platform/saveFile';
import { CodeScanner } from '@/widgets/code/CodeScanner';
import { QrCode } from '@/widgets/code/QrCode';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/**
 * The leading slash drops any path in apiBase, so '/api' still gives the icon at the root of the
 * host. A relative apiBase needs the page's location as its base; an absolute one ignores it.
 * Being a function, it is worked out at each press and not on import.
 */
const address = () =>
  new URL('/favicon.ico', new URL(settings.apiBase, globalThis.location?.href)).href;

export default function Codes() {
  const [read, setRead] = useState('');
  const save = async () => ToastComponent.show(await savePicture(address(), '图标.ico'));
  return (
    <>
      <View style={styles.top}>
        <QrCode value="482913" size={150} />
        <View style={styles.buttons}>
          <GradientButton click={save}>保存图片</GradientButton>
          <GradientButton click={() => openLink(address())}>打开链接</GradientButton>
          <Text style={styles.read}>扫到：{read}</Text>
        </View>
      </View>
      <CodeScanner active onRead={setRead} />
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', padding: space.edge, backgroundColor: colors.surface },
  buttons: { flex: 1, justifyContent: 'space-around' },
  read: { fontSize: type.body, color: colors.text, textAlign: 'center' },
});
