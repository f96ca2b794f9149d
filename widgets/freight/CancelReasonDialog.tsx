import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { Code } from '@/api/delivery/delivery';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { showSystemToast } from '@/core/systemToast';
import { CheckMark } from '@/widgets/kit/forms/CheckMark';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';

type Props = {
  reasons: readonly Code[];
  color: string;
  /** Receives the reason to send: the typed one in place of "其他原因". */
  onConfirm: (cancelReason: string) => void;
  onClose: () => void;
};

/** Drawn anew for each cancellation. */
export function CancelReasonDialog({ reasons, color, onConfirm, onClose }: Props) {
  const [chosen, setChosen] = useState<Code>();
  const [remark, setRemark] = useState('');

  function confirm() {
    const reason = chosen?.codeValue === '其他原因' ? remark : chosen?.codeValue;
    if (reason?.trim()) onConfirm(reason);
    else showSystemToast('请选择或者输入取消原因');
  }

  const button = (label: string, onPress: () => void) => (
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text variant="label" color={color}>
        {label}
      </Text>
    </Pressable>
  );

  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.row}>
        {button('取消', onClose)}
        <Text variant="title" bold>
          取消订单
        </Text>
        {button('确定', confirm)}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {reasons.map((reason) => (
          <Pressable
            key={reason.codeValue}
            role="radio"
            aria-checked={reason === chosen}
            style={styles.row}
            onPress={() => setChosen(reason)}
          >
            <Text variant="label">{reason.codeValue}</Text>
            <CheckMark on={reason === chosen} color={color} />
          </Pressable>
        ))}
        {chosen && chosen === reasons.at(-1) && (
          <CountedInput
            placeholder="请输入..."
            text={remark}
            maxLength={30}
            height={scaleSize(50)}
            returnEnds
            style={styles.remark}
            onChangeText={setRemark}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(46),
    paddingHorizontal: scaleSize(15),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  remark: { margin: space.edge, backgroundColor: colors.page },
});
