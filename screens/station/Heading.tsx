/*
 * Puts a section title at the left of a row and, when `onMore` is given, a 更多 link at the right.
 * The link also receives the title through `of`, since its own text doesn't say what there is more
 * of.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { MoreLink } from '@/widgets/kit/buttons/MoreLink';

/** Over a card. */
export const Heading = ({ title, onMore }: { title: string; onMore?: () => void }) => (
  <View style={styles.heading}>
    <Text variant="title" bold role="heading">
      {title}
    </Text>
    {onMore && (
      <MoreLink of={title} onPress={onMore}>
        更多
      </MoreLink>
    )}
  </View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleSize(16),
    marginBottom: scaleSize(10),
    paddingHorizontal: 4,
  },
});
