import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = {
  person: { userAvatarUrl: string; userNickName: string };
  /** After the name. */
  beside?: ReactNode;
  /** The second line. */
  children?: ReactNode;
  right?: ReactNode;
};

/** The head of a card about someone: an owner, a driver, an offer, an objection. */
export function PersonRow({ person, beside, children, right }: Props) {
  return (
    <View style={styles.row}>
      <Picture uri={person.userAvatarUrl} style={styles.avatar} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text variant="label" bold numberOfLines={1} style={styles.name}>
            {person.userNickName}
          </Text>
          {beside}
        </View>
        <View style={styles.line}>
          {typeof children === 'string' ? <Text variant="note">{children}</Text> : children}
        </View>
      </View>
      {right}
    </View>
  );
}

const side = scaleSize(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: scaleSize(11) },
  avatar: { width: side, height: side, borderRadius: side / 2, backgroundColor: colors.line },
  lines: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
