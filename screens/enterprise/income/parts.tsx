import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { Period } from './IncomeFrame';

/** From the window's sides to what the income pages show. */
export const edge = 20;

export const noIncome = { img: 'img_no_result', content: '暂无数据' } as const;

/** With a `period`, its month stands at the right and opens the picker. */
export function BlockTitle({ title, period }: { title: string; period?: Period }) {
  return (
    <View style={styles.title}>
      <Text variant="title" bold>
        {title}
      </Text>
      {period && (
        <Pressable role="button" hitSlop={12} style={styles.month} onPress={period.pick}>
          <Text variant="body" color="soft">
            {period.month}
          </Text>
          <IconFont name="down" size={scaleSize(9)} color={colors.textFaint} />
        </Pressable>
      )}
    </View>
  );
}

export function ColumnHeads({ counted }: { counted: string }) {
  return (
    <View style={styles.heads}>
      <Text variant="note" style={styles.subject}>
        分类/截止时间
      </Text>
      <Text variant="note" style={styles.count}>
        {counted}
      </Text>
      <Text variant="note" style={styles.amount}>
        收益
      </Text>
    </View>
  );
}

type FiguresProps = { icon: ReactNode; name: string; until: string; count: string; amount: string };

/** A line under `ColumnHeads`. */
export function Figures({ icon, name, until, count, amount }: FiguresProps) {
  return (
    <View style={styles.figures}>
      {icon}
      <View style={styles.subject}>
        <Text variant="body">{name}</Text>
        <Text variant="tiny">{until} </Text>
      </View>
      <Text variant="body" numberOfLines={2} style={styles.count}>
        {count}
      </Text>
      <Text variant="body" bold numberOfLines={2} style={styles.amount}>
        ￥{amount}
      </Text>
    </View>
  );
}

type ShareProps = { name: string; facts: string; amount: string; time: string };

/** A broker's share of one ride. */
export function ShareRow({ name, facts, amount, time }: ShareProps) {
  return (
    <View style={styles.share}>
      <View style={styles.subject}>
        <Text variant="body" bold numberOfLines={1}>
          {name}
        </Text>
        <Text variant="note" numberOfLines={1}>
          {facts}
        </Text>
      </View>
      <View style={styles.right}>
        <Text variant="label" bold color="price">
          {amount}
        </Text>
        <Text variant="tiny">{time}</Text>
      </View>
    </View>
  );
}

const line = { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) } as const;

const styles = StyleSheet.create({
  title: {
    ...line,
    justifyContent: 'space-between',
    height: scaleSize(46),
    marginHorizontal: edge,
  },
  month: { ...line, gap: 5 },
  heads: { ...line, height: scaleSize(30), paddingHorizontal: edge, backgroundColor: '#fafafa' },
  figures: { ...line, minHeight: scaleSize(56) },
  subject: { flex: 1, gap: 3 },
  count: { minWidth: scaleSize(32), maxWidth: scaleSize(56), textAlign: 'right' },
  amount: { minWidth: scaleSize(68), textAlign: 'right' },
  share: {
    ...line,
    height: scaleSize(60),
    marginHorizontal: edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  right: { alignItems: 'flex-end', gap: 3 },
});
