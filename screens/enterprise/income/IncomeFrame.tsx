/*
 * Builds the frame around an income page: a bar with two tabs and the user's avatar, the content
 * of the chosen tab, and a month picker. Tab, month and pick live in one state object and go down
 * to the content as a `Period`, through which it can open the picker or reset the month. `turn` is
 * the content's key, so changing tab or picking a month mounts it afresh, while a reset keeps it
 * mounted.
 */
import { useRef, useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';
import { Avatar } from '@/widgets/post/Avatar';

/** Which months a tab shows; all are "yyyy-MM". */
export type Period = {
  currentMonth: string;
  month: string;
  /** A month was picked, so the records show `month` alone. It outlasts a change of tab. */
  picked: boolean;
  /** Opens the picker. */
  pick: () => void;
  /** After a pull: the current month again, and nothing picked. */
  reset: () => void;
};

export type TabProps = { period: Period };

type Props = {
  /**
   * Both are component types that the frame mounts itself. They need a stable identity: one
   * created during the caller's render would be a new type each time, and its content would
   * remount.
   */
  Records: ComponentType<TabProps>;
  Statistics: ComponentType<TabProps>;
  back: () => void;
  openMaterials: () => void;
};

const tabs = ['收入记录', '收入统计'];

/** An income page. Each change of tab and each pick starts its content anew. */
export function IncomeFrame({ Records, Statistics, back, openMaterials }: Props) {
  // Computed once on mount. A page left open past the end of a month keeps its first answer, so
  // comparisons with `currentMonth` stay consistent.
  const [currentMonth] = useState(() => format(now(), 'yyyy-MM'));
  const [view, setView] = useState({ tab: 0, month: currentMonth, picked: false, turn: 0 });
  // Merges the change and raises `turn`. From tab 0, 2026-10, turn 0, picking 2026-08 gives tab 0,
  // 2026-08, picked, turn 1. Picking the month already shown raises it as well and so loads again.
  const turnTo = (change: Partial<typeof view>) =>
    setView((shown) => ({ ...shown, ...change, turn: shown.turn + 1 }));
  const { userAvatarUrl } = useUserInfo();
  const picker = useRef<DialogHandle>(null);

  const period: Period = {
    currentMonth,
    month: view.month,
    picked: view.picked,
    pick: () => picker.current?.show(),
    // Leaves `turn` alone on purpose of the pull: a new key would unmount the very list that is
    // refreshing.
    reset: () => setView((shown) => ({ ...shown, month: currentMonth, picked: false })),
  };
  // The capital letter matters, as JSX would take a lower-case name for a built-in element.
  const Tab = view.tab === 0 ? Records : Statistics;
  // A change of tab passes the current month but leaves `picked` as it was. After picking 2026-08
  // and changing tabs twice, the records show the current month alone.
  return (
    <>
      <Screen
        background={colors.surface}
        bar={
          <ScreenBar
            back={back}
            style={styles.bar}
            right={
              <View style={styles.avatar}>
                {!!userAvatarUrl && (
                  <Avatar uri={userAvatarUrl} size={24} label="申请资料" onPress={openMaterials} />
                )}
              </View>
            }
          >
            <TabSwitch chosen={view.tab} choose={(tab) => turnTo({ tab, month: currentMonth })} />
          </ScreenBar>
        }
      >
        <Tab key={view.turn} period={period} />
      </Screen>
      <MonthPicker
        ref={picker}
        accent={colors.price}
        month={currentMonth}
        startYear={1990}
        onPick={(month) => turnTo({ month, picked: true })}
      />
    </>
  );
}

/**
 * Pressing the chosen tab does nothing; otherwise its content would be thrown away and loaded
 * again. The mark is drawn under both titles and merely coloured under the chosen one, so the
 * titles do not shift.
 */
function TabSwitch({ chosen, choose }: { chosen: number; choose: (tab: number) => void }) {
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map((title, tab) => (
        <Pressable
          key={title}
          role="tab"
          aria-selected={tab === chosen}
          hitSlop={10}
          style={styles.tab}
          onPress={() => tab !== chosen && choose(tab)}
        >
          <Text variant="title" bold color={tab === chosen ? 'text' : 'faint'}>
            {title}
          </Text>
          <View style={[styles.mark, tab === chosen && styles.marked]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: hairline, borderColor: colors.line },
  avatar: { width: scaleSize(24) },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: scaleSize(32) },
  tab: { alignItems: 'center', gap: 3, paddingTop: 6 },
  mark: { width: 20, height: 3, borderRadius: 2 },
  marked: { backgroundColor: colors.price },
});
