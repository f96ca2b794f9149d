/*
 * Wraps the title tab bar for the result pages. It keeps no state: the parent owns the index, and
 * a press only reports the new one through `choose`.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { TitleTabBar } from '@/widgets/kit/menus/TitleTabBar';

type Props = { titles: readonly string[]; chosen: number; choose: (index: number) => void };

export function ResultTabs({ titles, chosen, choose }: Props) {
  // The bar's width grows with its titles: two give 2 * 100 - 20 = 180 before scaling, three give
  // 280. The row then centres it.
  return (
    <View style={styles.row}>
      <TitleTabBar
        datas={titles.map((title, index) => ({ title, select: index === chosen }))}
        subjectColor={colors.price}
        listViewStyle={{ width: scaleSize(titles.length * 100 - 20) }}
        changeSelect={(_, index) => choose(index)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: scaleSize(38), backgroundColor: colors.surface },
});
