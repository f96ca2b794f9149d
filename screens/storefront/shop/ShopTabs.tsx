/*
 * Draws the bar that switches the shop's tabs and, on the goods tab, a search field. The current
 * tab belongs to the caller; only the typed text and whether the field was ever used are kept
 * here. Both outlast a visit to another tab, as the bar itself stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { TitleTabBar } from '@/widgets/kit/menus/TitleTabBar';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { raisedBar } from '../raisedBar';

/**
 * The order matters: `changeSelect` gets an index and looks the tab up here. The type `ShopTab` is
 * derived from the same list.
 */
const tabs = ['选购', '评价', '商家'] as const;

export type ShopTab = (typeof tabs)[number];

type Props = { tab: ShopTab; onTab: (tab: ShopTab) => void; onSearch: (keywords: string) => void };

export function ShopTabs({ tab, onTab, onSearch }: Props) {
  const [text, setText] = useState('');
  // Set on the first focus and never cleared, so the magnifier doesn't come back on blur.
  const [used, setUsed] = useState(false);
  const search = (typed: string) => {
    const keywords = typed.trim();
    // The keywords go up trimmed, and the field keeps its text. Input of spaces alone is wiped, so
    // that the placeholder shows again.
    if (keywords) return onSearch(keywords);
    setText('');
    ToastComponent.show('请输入关键字');
  };
  return (
    <View style={styles.bar}>
      <TitleTabBar
        datas={tabs.map((title) => ({ title, select: title === tab }))}
        subjectColor={colors.price}
        listViewStyle={styles.tabs}
        marginR={styles.tab}
        changeSelect={(_, index) => tabs[index] !== tab && onTab(tabs[index]!)}
      />
      {tab === '选购' && (
        <SearchField
          placeholder="搜索"
          text={text}
          searchOn="key"
          magnifier={!used}
          style={styles.search}
          onFocus={() => setUsed(true)}
          onChangeText={setText}
          onSearch={search}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...raisedBar, marginTop: -raisedBar.height, paddingLeft: 4 },
  tabs: { width: scaleSize(180) },
  tab: { paddingHorizontal: space.edge, paddingTop: 10, paddingBottom: 6 },
  search: { width: scaleSize(132) },
});
