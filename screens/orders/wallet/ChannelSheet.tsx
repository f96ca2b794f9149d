/*
 * Shows the trading channels as checkboxes in a bottom sheet. The opener owns the selection: each
 * press hands it a whole new list of codes, and the button closes the sheet and then confirms.
 * Closing by itself doesn't undo what was marked.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';

/** By their code, from 1. */
const channels = ['同城快送', '跑腿', '租房', '商城', '供应链', '服务站', '云店', '快递'];

type Props = {
  chosen: number[];
  onChange: (codes: number[]) => void;
  onConfirm: () => void;
  onClose: () => void;
};

export function ChannelSheet({ chosen, onChange, onConfirm, onClose }: Props) {
  return (
    <BottomSheet title="交易类型" onClose={onClose}>
      <View style={styles.chips}>
        {channels.map((name, index) => {
          // Codes follow the position, so 同城快送 is 1 and 快递 is 8; reordering the names would change
          // what is asked for. The plain `sort()` compares as text, which is right only while
          // codes have one digit.
          const code = index + 1;
          const on = chosen.includes(code);
          return (
            <Pressable
              key={name}
              role="checkbox"
              aria-checked={on}
              style={[styles.chip, on && styles.on]}
              onPress={() =>
                onChange(on ? chosen.filter((each) => each !== code) : [...chosen, code].sort())
              }
            >
              <Text variant="body" color={on ? 'white' : 'faint'}>
                {name}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <WideButton
        shape="square"
        onPress={() => {
          onClose();
          onConfirm();
        }}
      >
        确定
      </WideButton>
    </BottomSheet>
  );
}

/**
 * Three chips fit a row: two gaps and two paddings make four edges. With a width of 376 and an
 * edge of 12, 328 / 3 is rounded down to 109; at 110 the third chip would wrap.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.edge,
    padding: space.edge,
    paddingBottom: scaleSize(28),
  },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.floor((SCREEN_WIDTH - 4 * space.edge) / 3),
    height: scaleSize(36),
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: 4,
  },
  on: { borderColor: colors.price, backgroundColor: colors.price },
});
