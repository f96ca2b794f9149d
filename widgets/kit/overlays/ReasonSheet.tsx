import { useState, type ComponentProps } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { CheckMark } from '@/widgets/kit/forms/CheckMark';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { BottomSheet } from './BottomSheet';

/** The reason in whose place the remark is sent. */
export const otherReason = '其他原因';

type Props = {
  title: string;
  reasons: readonly { codeValue: string }[];
  /** Of "取消" and "确定". */
  color: string;
  tickColor?: string;
  /** In design units. */
  rowHeight: number;
  remarkBox: Pick<ComponentProps<typeof CountedInput>, 'height' | 'rule' | 'returnEnds'>;
  /** Whether the remark's box shows only while the last reason is chosen. */
  remarkForLast?: boolean;
  /** Also while no reason is chosen: each caller has its own words for that. */
  onConfirm: (reason: string | undefined, remark: string) => void;
  onClose: () => void;
};

/** Asks why: one of the server's reasons, and a remark. It opens empty each time it is drawn. */
export function ReasonSheet({
  title,
  reasons,
  color,
  tickColor,
  rowHeight,
  remarkBox,
  remarkForLast,
  onConfirm,
  onClose,
}: Props) {
  const [reason, setReason] = useState<string>();
  const [remark, setRemark] = useState('');
  const height = scaleSize(rowHeight);
  const lastChosen = reason !== undefined && reason === reasons.at(-1)?.codeValue;

  const button = (label: string, onPress: () => void) => (
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text variant="label" color={color}>
        {label}
      </Text>
    </Pressable>
  );

  return (
    <BottomSheet onClose={onClose}>
      <View style={[styles.row, styles.head]}>
        {button('取消', onClose)}
        <Text variant="title" bold>
          {title}
        </Text>
        {button('确定', () => onConfirm(reason, remark))}
      </View>
      <ScrollView
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        style={{ maxHeight: 6.5 * height }}
      >
        {reasons.map(({ codeValue }) => (
          <Pressable
            key={codeValue}
            role="radio"
            aria-checked={codeValue === reason}
            style={[styles.row, { height }]}
            onPress={() => setReason(codeValue)}
          >
            <Text variant="label">{codeValue}</Text>
            <CheckMark on={codeValue === reason} color={tickColor ?? color} />
          </Pressable>
        ))}
      </ScrollView>
      {(!remarkForLast || lastChosen) && (
        <CountedInput
          {...remarkBox}
          placeholder="请输入..."
          maxLength={30}
          text={remark}
          style={styles.remark}
          onChangeText={setRemark}
        />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(15),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  head: { height: scaleSize(42) },
  remark: { margin: space.edge, backgroundColor: colors.page },
});
