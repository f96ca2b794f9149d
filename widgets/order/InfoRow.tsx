import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { writeClipboard } from '@/platform/clipboard';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

async function copy(text: string) {
  ToastComponent.show((await writeClipboard(text)) ? '复制成功' : '复制失败');
}

export const CopyButton = ({ text }: { text: string }) => (
  <PillButton small onPress={() => copy(text)}>
    复制
  </PillButton>
);

type Props = { title: string; value?: string; copies?: boolean };

/** "title：value", with a button to copy the value if asked for. */
export function InfoRow({ title, value = '', copies }: Props) {
  return (
    <View style={styles.row}>
      <Text variant="small" style={styles.text}>
        {title}：{value}
      </Text>
      {copies && !!value && <CopyButton text={value} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: scaleSize(26) },
  text: { flexShrink: 1 },
});
