/*
 * Lets the user put together the further filters in a drawer. Chips change a draft that lives in
 * this panel, and the button at the foot hands the whole draft to the caller at once. Area, floor
 * and layout come from one mixed list and are kept as whole rungs, while decoration and term are
 * kept as bare ids.
 */
import { useContext, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import type { HouseOption } from '@/api/renting/houses';
import type { Ladders } from '@/api/renting/houseSeeking';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { areaText, resetMore, type More } from './filters';

/** The strip of the screen that the drawer leaves free. */
export const uncovered = (SCREEN_WIDTH * 71) / 375;

type Props = { moreData: Ladders; chosen: More; onClickConfirm: (more: More) => void };

/** Area, floor, layout, decoration and term; nothing counts before "确定". */
export function HouseMoreFiltersPanel({ moreData, chosen, onClickConfirm }: Props) {
  // The filters in force are copied when the panel mounts. A later change of chosen doesn't reach
  // the draft, and a draft that isn't confirmed stays in this state for as long as the panel is
  // mounted.
  const [more, setMore] = useState(chosen);
  // The context is null without a provider above; read this way, the panel then merely lacks its
  // bottom padding, where the library's hook would throw.
  const insets = useContext(SafeAreaInsetsContext);

  // Picks the rungs of one kind out of the mixed list: for 'floorType' it takes those with that
  // ladderCode and stores the pressed one as more.floorType. Ids are compared, as the same rung
  // may be another object after a new load. Without a list the result is undefined.
  const ladder = (code: 'houseArea' | 'floorType' | 'roomParlaur') =>
    moreData.houseLadder
      ?.filter(({ ladderCode }) => ladderCode === code)
      .map((rung) => (
        <Chip
          key={rung.id}
          chosen={rung.id === more[code]?.id}
          onPress={() => setMore({ ...more, [code]: rung })}
        >
          {code === 'houseArea' ? areaText(rung) : rung.ladderName}
        </Chip>
      ));
  // The chosen id goes straight into the draft, so here the comparison needs no rung.
  const options = (field: 'houseDeco' | 'renttimeId', all?: HouseOption[]) =>
    all?.map(({ id, typeName }) => (
      <Chip key={id} chosen={id === more[field]} onPress={() => setMore({ ...more, [field]: id })}>
        {typeName}
      </Chip>
    ));

  // Resetting touches the draft alone: the filters in force change when it is confirmed, just as
  // with a chip.
  return (
    <View style={[styles.panel, { paddingBottom: insets?.bottom }]}>
      <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
        <Section title="面积" arrow>
          {ladder('houseArea')}
        </Section>
        <Section title="楼层">{ladder('floorType')}</Section>
        <Section title="房型">{ladder('roomParlaur')}</Section>
        <Section title="装修风格">
          {options('houseDeco', moreData.houseDecorationTypeDtoList)}
        </Section>
        <Section title="租期">{options('renttimeId', moreData.houseRentTypeDtoList)}</Section>
      </ScrollView>
      <View style={styles.foot}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => setMore(resetMore)}
        >
          <Text variant="title">重置</Text>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          style={[styles.button, styles.green]}
          onPress={() => onClickConfirm(more)}
        >
          <Text variant="title" color="white">
            确定
          </Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

function Section({
  title,
  arrow,
  children,
}: {
  title: string;
  /**
   * Adds an icon to the heading; it can't be pressed and folds nothing.
   */
  arrow?: boolean;
  children: ReactNode;
}) {
  // Drops the heading as well while the options haven't come. An empty array counts as children,
  // so it would keep its heading.
  if (!children) return null;
  return (
    <View>
      <View style={styles.heading}>
        <Text variant="label" bold>
          {title}
        </Text>
        {arrow && <IconFont name="up" size={scaleSize(10)} color={colors.textFaint} />}
      </View>
      <View role="radiogroup" style={styles.chips}>
        {children}
      </View>
    </View>
  );
}

type ChipProps = { children: string; chosen: boolean; onPress: () => void };

/**
 * Works like a radio button: pressing the chosen chip sets the same value again, and a single
 * choice can be changed but not taken back without a reset.
 */
function Chip({ children, chosen, onPress }: ChipProps) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={chosen}
      activeOpacity={0.8}
      style={[styles.chip, chosen && styles.green]}
      onPress={onPress}
    >
      <Text variant="small" color={chosen ? 'white' : 'text'} numberOfLines={1}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * A chip's width lets three stand in a row: the drawer less two edges and the two gaps between
 * them, divided by 3. On a screen 375 wide the drawer has 375 - 71 = 304. Rounding down matters,
 * since a fraction too much would wrap the third chip.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingTop: statusBarHeight },
  sections: { gap: scaleSize(20), paddingHorizontal: space.edge, paddingVertical: scaleSize(20) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, marginTop: space.edge },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.floor((SCREEN_WIDTH - uncovered - 2 * space.edge - 2 * space.gap) / 3),
    height: scaleSize(31),
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  green: { backgroundColor: accents.renting.main },
  foot: { flexDirection: 'row', borderTopWidth: hairline, borderColor: colors.line },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: scaleSize(48) },
});
