import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = {
  count: number;
  /** At these counts the buttons are greyed; limits with a message are the caller's. */
  least?: number;
  most?: number;
  /** Of the signs that can be pressed. */
  color?: string;
  onStep: (by: 1 | -1) => void;
};

export function Stepper({ count, least = 1, most = Infinity, color, onStep }: Props) {
  return (
    <View style={styles.stepper}>
      <Step sign="—" name="减少" color={color} active={count > least} press={() => onStep(-1)} />
      <View style={styles.count}>
        <Text variant="body" accessibilityLabel={`数量 ${count}`}>
          {count}
        </Text>
      </View>
      <Step sign="+" name="增加" color={color} active={count < most} press={() => onStep(1)} />
    </View>
  );
}

type StepProps = { sign: string; name: string; color?: string; active: boolean; press: () => void };

function Step({ sign, name, color = colors.text, active, press }: StepProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      disabled={!active}
      hitSlop={8}
      style={styles.step}
      onPress={press}
    >
      <Text variant={sign === '+' ? 'large' : 'tiny'} bold color={active ? color : greyed}>
        {sign}
      </Text>
    </TouchableOpacity>
  );
}

const greyed = '#ccc';
const height = scaleSize(26);
const centred = { alignItems: 'center', justifyContent: 'center', height } as const;

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center' },
  step: { ...centred, width: scaleSize(28) },
  count: {
    ...centred,
    minWidth: scaleSize(36),
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.page,
  },
});
