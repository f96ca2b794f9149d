import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type TitleTab = { title: string; select: boolean };

type Props<Tab> = {
  datas: readonly Tab[];
  /** Of the selected title and of its bar. */
  subjectColor: string;
  titleStyle?: StyleProp<TextStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  listViewStyle?: StyleProp<ViewStyle>;
  marginR?: StyleProp<ViewStyle>;
  changeSelect: (tabs: Tab[], index: number) => void;
};

const usualWidth = SCREEN_WIDTH - 100;

/** Titles in a row; the selected one is bold over a short bar. */
export function TitleTabBar<Tab extends TitleTab>({
  datas,
  subjectColor,
  titleStyle,
  lineStyle,
  listViewStyle,
  marginR,
  changeSelect,
}: Props<Tab>) {
  // The bar keeps the selection itself until the screen gives it other titles or another selection.
  const given = JSON.stringify(datas);
  const [shown, setShown] = useState({ given, tabs: datas });
  if (shown.given !== given) setShown({ given, tabs: datas });
  const { tabs } = shown;
  const select = (index: number) => {
    const next = tabs.map((tab, at) => ({ ...tab, select: at === index }));
    setShown({ given, tabs: next });
    changeSelect(next, index);
  };
  const { width = usualWidth, ...rowStyle } = StyleSheet.flatten(listViewStyle) ?? {};
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[styles.list, { width }]}
        contentContainerStyle={[styles.row, rowStyle]}
      >
        {tabs.map(({ title, select: selected }, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={selected}
            activeOpacity={0.7}
            style={[styles.tab, marginR]}
            onPress={() => select(index)}
          >
            <Text
              style={[
                styles.title,
                selected && { color: subjectColor, fontWeight: 'bold' },
                titleStyle,
              ]}
            >
              {title}
            </Text>
            <View
              style={[styles.bar, selected && [{ backgroundColor: subjectColor }, lineStyle]]}
            />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, alignSelf: 'center' },
  row: { flexGrow: 1, justifyContent: 'space-between' },
  tab: { alignItems: 'center' },
  title: { fontSize: type.title, color: colors.text },
  bar: { width: 20, height: 3, marginTop: 1, borderRadius: 2 },
});
