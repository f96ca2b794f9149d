import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import type { OrderButton } from '@/widgets/order/OrderButtons';

type Buttons<Action> = {
  buttons: readonly OrderButton<Action>[];
  onPress: (action: Action) => void;
};

type Props<Action> = Buttons<Action> & {
  title: ReactNode;
  amount: string | undefined;
};

const red = accents.station.main;

/** Under an order's details: its amount, and buttons that share the width. */
export function OrderFoot<Action>({ title, amount, buttons, onPress }: Props<Action>) {
  return (
    <View style={styles.foot}>
      <View style={styles.amount}>
        <Text variant="label">{title}</Text>
        <MoneyText amount={amount} size={type.header} style={styles.money} />
      </View>
      <FootButtons buttons={buttons} onPress={onPress} />
    </View>
  );
}

export function FootButtons<Action>({ buttons, onPress }: Buttons<Action>) {
  const face = buttons.map(({ label }) => label).join();
  return (
    <View style={styles.buttons}>
      {buttons.map(({ label, action, look, disabled }) => {
        const ground = disabled ? '#ccc' : look === 'filled' && red;
        return (
          <DebouncedTouchable
            face={face}
            key={label}
            Click={() => onPress(action)}
            disabled={disabled}
            style={[styles.button, !!ground && { backgroundColor: ground }]}
          >
            <Text variant="large" bold color={ground ? 'white' : 'faint'}>
              {label}
            </Text>
          </DebouncedTouchable>
        );
      })}
    </View>
  );
}

const line = { borderTopWidth: hairline, borderColor: colors.line };

const styles = StyleSheet.create({
  foot: { ...line, backgroundColor: colors.surface },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(44),
    paddingHorizontal: space.edge,
  },
  money: { color: red, fontWeight: 'bold' },
  buttons: { ...line, flexDirection: 'row', backgroundColor: colors.surface },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: scaleSize(46) },
});
