/*
 * Sets an icon beside a bold text that may wrap. Its look is fixed here, so that the steps of the
 * cancellation open alike; callers choose the icon and the words.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';

/** The bold line that opens a step of the cancellation. */
export function Verdict({ icon, children }: { icon: IconName; children: string | string[] }) {
  // JSX with a value in its midst passes an array: UnsubscribePage's line arrives as '将', the
  // masked account and '账号注销'.
  return (
    <View style={styles.row}>
      <IconFont name={icon} size={scaleSize(20)} color={accents.customer.main} />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

/**
 * The line height of 21 nearly equals the icon's 20, which keeps the icon level with the first
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: scaleSize(20), marginBottom: scaleSize(12) },
  text: {
    flex: 1,
    marginLeft: scaleSize(8),
    fontSize: type.label,
    lineHeight: scaleSize(21),
    fontWeight: 'bold',
    color: colors.text,
  },
});
