import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/** Over a card. */
export const Heading = ({ title, onMore }: { title: string; onMore?: () => void }) => (
  <View style={styles.heading}>
    <Text variant="title" bold role="heading">
      {title}
    </Text>
    {onMore && (
      <DebouncedTouchable
        accessibilityLabel={`更多${title}`}
        hitSlop={12}
        style={styles.more}
        Click={onMore}
      >
        <Text variant="small" color="faint">
          更多
        </Text>
        <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
      </DebouncedTouchable>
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
  more: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
