import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { BottomSheet } from './BottomSheet';

export type Action = {
  icon: IconName;
  label: string;
  /** Of an action that is in force, such as a like. */
  color?: string;
  press: () => void;
};

type Props = {
  actions: readonly Action[];
  /** "取消", the back button, or a tap beside the menu. */
  onClose: () => void;
  /** Where "取消" does something else than the other two. */
  onCancel?: () => void;
};

/**
 * What can be done with one thing of a list: `{open && <ActionMenu>}`. It doesn't close itself.
 */
export function ActionMenu({ actions, onClose, onCancel = onClose }: Props) {
  return (
    <BottomSheet onClose={onClose}>
      {actions.map(({ icon, label, color = colors.textSoft, press }) => (
        <DebouncedTouchable key={label} opacity={0.6} style={styles.action} Click={press}>
          <IconFont name={icon} size={scaleSize(17)} color={color} />
          <Text style={[styles.label, { color }]}>{label}</Text>
        </DebouncedTouchable>
      ))}
      <View style={styles.gap} />
      <DebouncedTouchable opacity={0.6} style={styles.action} Click={onCancel}>
        <Text style={styles.cancel}>取消</Text>
      </DebouncedTouchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(50),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  label: { marginLeft: 8, fontSize: type.title },
  gap: { height: 8, backgroundColor: colors.page },
  cancel: { fontSize: type.title, color: colors.text },
});
