import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = { onPress: () => unknown; style?: StyleProp<ViewStyle> };

/** In place of content that didn't come, on a page that is of use without it. */
export function Retry({ onPress, style }: Props) {
  return (
    <DebouncedTouchable style={[styles.retry, style]} Click={() => onPress()}>
      <Text variant="body" color="link">
        加载失败，点击重试
      </Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  retry: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: scaleSize(60) },
});
