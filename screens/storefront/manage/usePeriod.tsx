/*
 * Keeps the chosen period and builds the two pieces of interface that change it: a bar of three
 * tabs and a month picker. Callers render both and request data when `loads` changes, not when
 * `period` does. The two differ while the picker is open, because the custom tab is selected
 * before a month is confirmed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Period } from '@/api/shopping/lifeCircle';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';

/**
 * `month` is empty or has the form YYYY-MM, to which a day and time are appended for the request.
 */
type Chosen = { timeType: Period['timeType']; month: string; loads: number };

/**
 * The period that the keeper looks at; `loads` rises whenever it is to be asked for. The `bar` goes
 * into the screen, the `picker` beside it.
 */
export function usePeriod({ showsMonth = false } = {}) {
  const [chosen, setChosen] = useState<Chosen>({ timeType: 0, month: '', loads: 0 });
  const { timeType, month, loads } = chosen;
  const months = useRef<DialogHandle>(null);
  // Types 0 and 1 drop the month and load at once. Type 2 just marks the tab and opens the picker,
  // leaving `loads` alone, so dismissing it requests nothing.
  const choose = (type: Period['timeType']) => {
    if (type !== 2) return setChosen({ timeType: type, month: '', loads: loads + 1 });
    setChosen({ ...chosen, timeType: type });
    months.current?.show();
  };
  // The third tab shows the month where the caller wants that and one is set; otherwise it shows
  // the plain label.
  const labels = ['近7日', '近30日', (showsMonth && month) || '自定义'];

  // An empty month stays an empty string instead of becoming a broken date.
  const period: Period = { timeType, browseTime: month && `${month}-01 01:01:01` };
  const bar = (
    <View style={styles.bar}>
      {([0, 1, 2] as const).map((type) => (
        <TouchableOpacity
          key={type}
          accessibilityRole="tab"
          aria-selected={type === timeType}
          style={[styles.tab, type === timeType && styles.chosen]}
          onPress={() => choose(type)}
        >
          <Text variant="body" color={type === timeType ? accents.station.main : 'soft'}>
            {labels[type]}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
  // Confirming raises `loads`, even for the same month again. Opening, confirming and then
  // pressing 近30日 gives 0, 1, 2.
  const picker = (
    <MonthPicker
      ref={months}
      accent={accents.station.main}
      month={month}
      startYear={1990}
      onPick={(picked) => setChosen({ timeType: 2, month: picked, loads: loads + 1 })}
    />
  );
  return { period, loads, bar, picker };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: space.gap,
    padding: space.edge,
    backgroundColor: colors.surface,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(30),
    borderRadius: scaleSize(15),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: '#FFE5E5' },
});
