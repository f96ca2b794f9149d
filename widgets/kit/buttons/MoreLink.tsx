import { StyleSheet } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

type Props = {
  children: string;
  /** What there is more of, for those who don't see the heading. */
  of?: string;
  onPress: () => void;
};

/** At the right of a heading: leads to the whole of what stands below it. */
export const MoreLink = ({ children, of = '', onPress }: Props) => (
  <DebouncedTouchable
    accessibilityLabel={children + of}
    hitSlop={12}
    style={styles.link}
    Click={onPress}
  >
    <Text variant="small" color="faint">
      {children}
    </Text>
    <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
  </DebouncedTouchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
