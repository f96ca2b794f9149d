/*
 * Puts a heading with a link over a row that scrolls sideways; the caller brings the entries as
 * children and says what the link opens.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { MoreLink } from '@/widgets/kit/buttons/MoreLink';

type Props = { title: string; openAll: () => void; children?: ReactNode };

/** A title that leads to a whole list, over its first entries side by side. */
export function Strip({ title, openAll, children }: Props) {
  return (
    <View>
      <View style={styles.heading}>
        <Text variant="large" bold>
          {title}
        </Text>
        <MoreLink of={title} onPress={openAll}>
          查看全部
        </MoreLink>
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

/**
 * The side padding belongs to the scrolled content and not to the scroll view, so the first entry
 * starts level with the heading yet entries can run to the screen's edge.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  entries: { gap: 8, paddingHorizontal: space.edge },
});
