import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { useLater } from '@/core/hooks/timers';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { keepsFocus } from '@/platform/composing';

type Field = {
  text?: string;
  onChangeText?: (text: string) => void;
  /** The cross was pressed; without this it empties the text. */
  ClickDeleteIcon?: () => void;
  /** Shown after the editing too. */
  crossStays?: boolean;
  /** Shown without a text too. */
  clearsMore?: boolean;
};

/**
 * The cross that empties a field, shown while someone edits a text: `glyph` goes beside the field,
 * which takes `onFocus` and `onBlur`.
 */
export function useClearGlyph({
  text,
  onChangeText,
  ClickDeleteIcon,
  crossStays,
  clearsMore,
}: Field) {
  const [editing, setEditing] = useState(false);
  const { later, cancel } = useLater();
  const onFocus = () => {
    cancel();
    setEditing(true);
  };
  // The press that takes the focus away may be one on the cross.
  const onBlur = () => later(250, () => setEditing(false));
  const glyph = (clearsMore || ((editing || crossStays) && !!text)) && (
    <TouchableOpacity
      ref={keepsFocus}
      accessibilityRole="button"
      accessibilityLabel="清除"
      activeOpacity={0.9}
      hitSlop={10}
      style={styles.glyph}
      onPress={() => (ClickDeleteIcon ? ClickDeleteIcon() : onChangeText?.(''))}
    >
      <IconFont name="shanchu1" size={scaleSize(16)} color={colors.textFaint} />
    </TouchableOpacity>
  );
  return { glyph, onFocus, onBlur };
}

const styles = StyleSheet.create({
  glyph: { position: 'absolute', right: 0 },
});
