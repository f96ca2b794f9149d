import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { Reason } from '@/api/renting/houseLetting';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';

/** The reason in whose place the remark is sent. */
export const otherReason = '其他原因';

type Props = {
  title: string;
  list: readonly Reason[];
  /** Cleans the remark as it is typed. */
  rule?: (typed: string) => string;
  cancleReason: () => void;
  /** Also while no reason is chosen: each caller has its own words for that. */
  sureReason: (reason: string | undefined, remark: string) => void;
};

/** The sheet in which a station says why it refuses; it opens empty each time. */
export function ReasonPickerView({ title, list, rule, cancleReason, sureReason }: Props) {
  const [reason, setReason] = useState<string>();
  const [remark, setRemark] = useState('');
  return (
    <BottomSheet onClose={cancleReason}>
      <View style={[styles.row, styles.head]}>
        <HeadButton label="取消" onPress={cancleReason} />
        <Text variant="title" bold>
          {title}
        </Text>
        <HeadButton label="确定" onPress={() => sureReason(reason, remark)} />
      </View>
      <ScrollView role="radiogroup" keyboardShouldPersistTaps="handled" style={styles.reasons}>
        {list.map(({ codeValue }) => {
          const chosen = codeValue === reason;
          return (
            <Pressable
              key={codeValue}
              role="radio"
              aria-checked={chosen}
              style={styles.row}
              onPress={() => setReason(codeValue)}
            >
              <Text variant="label">{codeValue}</Text>
              <View style={[styles.box, chosen && styles.ticked]}>
                {chosen && <IconFont name="duihao" size={9} color={colors.textOnAccent} />}
              </View>
            </Pressable>
          );
        })}
      </ScrollView>
      <CountedInput
        placeholder="请输入..."
        maxLength={30}
        height={scaleSize(60)}
        text={remark}
        rule={rule}
        style={styles.remark}
        onChangeText={setRemark}
      />
    </BottomSheet>
  );
}

function HeadButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text variant="label" color={accents.errand.main}>
        {label}
      </Text>
    </Pressable>
  );
}

const rowHeight = scaleSize(44);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rowHeight,
    paddingHorizontal: space.edge,
  },
  head: { borderBottomWidth: hairline, borderColor: colors.line },
  reasons: { maxHeight: 6.5 * rowHeight },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(16),
    height: scaleSize(16),
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 2,
  },
  ticked: { borderColor: colors.link, backgroundColor: colors.link },
  remark: { margin: space.edge, backgroundColor: colors.page },
});
