import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

type Props = { draft?: string; placeholder: string; onPress: () => void };

/** Looks like an input, and opens the real one. */
export function CommentField({ draft, placeholder, onPress }: Props) {
  return (
    <View style={styles.foot}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        style={styles.field}
        onPress={onPress}
      >
        <Text variant="body" color={draft ? 'text' : 'faint'} numberOfLines={1}>
          {draft || placeholder}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    paddingVertical: scaleSize(8),
    paddingHorizontal: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  field: {
    justifyContent: 'center',
    height: scaleSize(36),
    paddingHorizontal: 14,
    borderRadius: scaleSize(18),
    backgroundColor: colors.page,
  },
});
