/*
 * Takes a keyword and opens the house list with it. A typed keyword is trimmed, refused if blank
 * and remembered; a word from the history goes straight to the list. Both paths meet in openList,
 * which also puts the word into the field.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { keepsFocus } from '@/platform/composing';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useSearchHistory } from '@/widgets/search/useSearchHistory';
import { SearchHistory } from '@/widgets/search/Words';
import { placeHint } from '../home/CityButton';

/** Leads from a plain keyword to the list. */
export default function HouseSearch({ back }: ScreenProps<'HouseSearch'>) {
  const { open } = useNav();
  const { history, remember, forget } = useSearchHistory('hotArr');
  const [text, setText] = useState('');
  // Read by `search`, which must do nothing once another screen lies on top.
  const inFront = useOnTop();

  // Setting the text keeps the field in step with the list, so on return it shows the word that
  // was searched, also when that came from the history.
  const openList = (keyWords: string) => {
    setText(keyWords);
    open('HouseSelect', { keyWords, title: 'Tavi租房' });
  };
  // Gets the text from the field itself. Without the check below, opening the list would take the
  // focus away and could search a second time.
  const search = (typed: string) => {
    // The field also loses its focus when another screen covers it.
    if (!inFront) return;
    // " 翠苑 " becomes "翠苑", which is then what the history, the field and the list all get.
    const keyword = typed.trim();
    // Two spaces trim to an empty string: the field is emptied so that its placeholder shows
    // again, and the screen stays.
    if (!keyword) {
      setText('');
      return ToastComponent.show('请输入搜索关键字哦～');
    }
    remember(keyword);
    openList(keyword);
  };

  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <View style={styles.top}>
        <SearchField
          text={text}
          placeholder={placeHint}
          style={styles.field}
          onChangeText={setText}
          onSearch={search}
        />
        <TouchableOpacity ref={keepsFocus} accessibilityRole="button" hitSlop={12} onPress={back}>
          <Text variant="label">取消</Text>
        </TouchableOpacity>
      </View>
      <View ref={keepsFocus}>
        <SearchHistory always history={history} search={openList} forget={forget} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 2 * space.gap, padding: space.edge },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.edge },
  field: { flex: 1 },
});
