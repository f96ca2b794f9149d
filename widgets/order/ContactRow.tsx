import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/** The ways to reach the seller, at the foot of a card. */
export function ContactRow({ onChat, onCall }: { onChat: () => void; onCall?: () => void }) {
  return (
    <View style={styles.row}>
      <Way glyph="icon_kefu_03" label="联系客服" onPress={onChat} />
      {onCall && (
        <>
          <View style={styles.divider} />
          <Way glyph="dianhua" label="拨打电话" onPress={onCall} />
        </>
      )}
    </View>
  );
}

function Way({ glyph, label, onPress }: { glyph: IconName; label: string; onPress: () => void }) {
  return (
    <DebouncedTouchable Click={onPress} style={styles.way}>
      <IconFont name={glyph} size={scaleSize(15)} color={colors.price} />
      <Text variant="body">{label}</Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: scaleSize(44),
    marginTop: space.gap,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  divider: { borderLeftWidth: hairline, marginVertical: space.edge, borderColor: colors.line },
});
