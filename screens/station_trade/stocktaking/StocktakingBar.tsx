/*
 * Draws the bar above the stocktaking screen: the way back, the search field with its scan button,
 * and the switch between looking and counting. It holds no state of its own; text and mode come in
 * as props, and each action goes back out through a callback.
 */
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import { noBlanksAlone } from '@/core/input/inputRules';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';

type Props = {
  text: string;
  /**
   * Changes only the wording and colour of the button at the right; what a press does is up to
   * onEdit.
   */
  editing: boolean;
  /**
   * Gets the text on every change as well as on a search, so it may be called twice with the same
   * text.
   */
  search: (text: string) => void;
  onScan: () => void;
  onEdit: () => void;
  back: () => void;
};

export function StocktakingBar({ text, editing, search, onScan, onEdit, back }: Props) {
  // Wraps an action into a handler that puts the keyboard away first. Clearing and scanning use
  // it; typing goes straight to search, or the keyboard would close at the first character.
  const withoutKeyboard = (act: () => void) => () => {
    Keyboard.dismiss();
    act();
  };
  return (
    <ScreenBar
      back={back}
      style={styles.bar}
      right={
        <DebouncedTouchable opacity={0.2} hitSlop={10} Click={onEdit}>
          <Text variant="title" color={editing ? accents.station.main : 'text'}>
            {editing ? '完成' : '盘库'}
          </Text>
        </DebouncedTouchable>
      }
    >
      <SearchField
        placeholder="请输入名称/条形码"
        text={text}
        rule={noBlanksAlone}
        searchOn="key"
        crossStays
        onChangeText={search}
        onSearch={search}
        onClear={withoutKeyboard(() => search(''))}
        after={
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="扫码"
            hitSlop={{ top: 10, bottom: 10, right: 10 }}
            style={styles.scan}
            onPress={withoutKeyboard(onScan)}
          >
            <IconFont name="icon_sao" size={scaleSize(16)} color={colors.textSoft} />
          </TouchableOpacity>
        }
      />
    </ScreenBar>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: hairline, borderColor: colors.line },
  scan: { justifyContent: 'center', height: '100%', paddingLeft: scaleSize(12) },
});
