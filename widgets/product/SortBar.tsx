import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { overallOrders, type Sorting, type SortTitle } from './sorting';

type Props = {
  sorting: Sorting;
  /** Whether the overall orders are open below. */
  open: boolean;
  /** Whether a filter narrows the list. */
  filtered: boolean;
  onOverall: () => void;
  onTitle: (title: Exclude<SortTitle, '综合'>) => void;
  onFilter: () => void;
};

export const sortBarHeight = scaleSize(38);

const faint = '#878787';

export function SortBar({ sorting, open, filtered, onOverall, onTitle, onFilter }: Props) {
  const { title, firstTitle, priceRises } = sorting;
  const tint = (on: boolean) => (on ? colors.price : faint);
  return (
    <View style={styles.bar}>
      <Title name={overallOrders[firstTitle].title} on={title === '综合'} press={onOverall}>
        <Glyph name={open ? 'up' : 'down'} color={tint(title === '综合')} />
      </Title>
      <Title name="销量" on={title === '销量'} press={() => onTitle('销量')} />
      <Title name="到货时间" on={title === '到货时间'} press={() => onTitle('到货时间')}>
        <Glyph name="down" color={tint(title === '到货时间')} />
      </Title>
      <Title name="价格" on={title === '价格'} press={() => onTitle('价格')}>
        <View style={styles.arrows}>
          <Glyph name="up" color={tint(title === '价格' && priceRises)} />
          <Glyph name="down" color={tint(title === '价格' && !priceRises)} />
        </View>
      </Title>
      <Title name="筛选" on={filtered} press={onFilter}>
        <Glyph name="shaixuan" color={tint(filtered)} size={11} />
      </Title>
    </View>
  );
}

type TitleProps = { name: string; on: boolean; press: () => void; children?: React.ReactNode };

function Title({ name, on, press, children }: TitleProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={on}
      activeOpacity={0.7}
      hitSlop={{ left: 6, right: 6 }}
      style={styles.title}
      onPress={press}
    >
      <Text style={[styles.name, on && styles.on]}>{name}</Text>
      {children}
    </TouchableOpacity>
  );
}

const Glyph = ({ name, color, size = 7 }: { name: IconName; color: string; size?: number }) => (
  <IconFont name={name} size={scaleSize(size)} color={color} />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: sortBarHeight,
    paddingHorizontal: 16,
    backgroundColor: colors.page,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, height: '100%' },
  name: { fontSize: type.body, color: colors.text },
  on: { fontWeight: 'bold', color: colors.price },
  arrows: { gap: 1 },
});
