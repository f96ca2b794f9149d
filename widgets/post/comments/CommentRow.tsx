import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { Avatar } from '../Avatar';
import type { Said } from './thread';

type Props = { said: Said; onAnswer?: () => void; onClickMore: () => void };

export const mentionOf = (name: string) => `@${clip(name, 6)} `;

export function CommentRow({ said, onAnswer, onClickMore }: Props) {
  return (
    <View style={styles.comment}>
      <Avatar uri={said.avatar} size={24} label={`回复${said.name}`} onPress={onAnswer} />
      <View style={styles.body}>
        <View style={styles.line}>
          <Text variant="body" color="soft" numberOfLines={1} style={styles.name}>
            {said.name}
          </Text>
          {said.reported && (
            <View accessible accessibilityLabel="已举报" style={styles.mark}>
              <IconFont name="jubao1" size={scaleSize(12)} color={colors.price} />
            </View>
          )}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`更多：${said.name}`}
            hitSlop={12}
            style={styles.more}
            onPress={onClickMore}
          >
            <IconFont name="more_dian2" size={scaleSize(15)} color={colors.textFaint} />
          </TouchableOpacity>
        </View>
        <Text variant="note">{said.time}</Text>
        <Text variant="label" style={styles.text}>
          {said.answers ? (
            <>
              {mentionOf(said.answers)}
              <Text color="soft">{said.text}</Text>
            </>
          ) : (
            said.text
          )}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  comment: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: space.edge,
    paddingVertical: 10,
  },
  body: { flex: 1, marginLeft: 8 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  name: { flexShrink: 1 },
  mark: { marginLeft: 4 },
  more: { marginLeft: 'auto', paddingLeft: 12 },
  text: { marginTop: 6, lineHeight: scaleSize(20) },
});
