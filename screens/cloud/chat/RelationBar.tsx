import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = { blocked: boolean; followed: boolean; block: () => void; follow: () => void };

export function RelationBar({ blocked, followed, block, follow }: Props) {
  return (
    <View style={styles.bar}>
      <Half icon="pingbi" label={blocked ? '取消屏蔽' : '屏蔽用户'} done={blocked} press={block} />
      <View style={styles.divider} />
      <Half icon="concern" label={followed ? '已关注' : '加关注'} done={followed} press={follow} />
    </View>
  );
}

type HalfProps = { icon: IconName; label: string; done: boolean; press: () => void };

function Half({ icon, label, done, press }: HalfProps) {
  const color = done ? colors.textFaint : red;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.half} onPress={() => press()}>
      <IconFont name={icon} size={scaleSize(14)} color={color} />
      <Text variant="body" color={color}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const red = '#F83D34';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.surface },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    height: scaleSize(40),
  },
  divider: { borderLeftWidth: hairline, height: scaleSize(18), borderColor: '#ddd' },
});
