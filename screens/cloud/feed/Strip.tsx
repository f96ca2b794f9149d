import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

type Props = { title: string; openAll: () => void; children?: ReactNode };

/** A title that leads to a whole list, over its first entries side by side. */
export function Strip({ title, openAll, children }: Props) {
  return (
    <View>
      <View style={styles.heading}>
        <Text variant="large" bold>
          {title}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`查看全部${title}`}
          hitSlop={12}
          style={styles.all}
          onPress={openAll}
        >
          <Text variant="small" color="faint">
            查看全部
          </Text>
          <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
        </TouchableOpacity>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.entries}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  entries: { gap: 8, paddingHorizontal: space.edge },
});
