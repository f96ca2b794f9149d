import { StyleSheet, View } from 'react-native';

import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { colors, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Tick } from './Tick';

type Props = {
  /** Whether all rows are ticked, and whether any is. */
  all: boolean;
  some: boolean;
  onAll: () => void;
  onDelete: () => void;
};

/** At the foot of a list whose rows are being ticked to be deleted. */
export const EditBar = ({ all, some, onAll, onDelete }: Props) => (
  <View style={styles.bar}>
    <Tick named name="全选" on={all} press={onAll} />
    <GradientButton
      Islighten={some}
      click={onDelete}
      formbtnStyle={styles.delete}
      fontStyle={styles.deleteLabel}
    >
      删除
    </GradientButton>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: scaleSize(44),
    paddingRight: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  delete: { width: (SCREEN_WIDTH * 90) / 375, height: scaleSize(32) },
  deleteLabel: { fontSize: type.label },
});
