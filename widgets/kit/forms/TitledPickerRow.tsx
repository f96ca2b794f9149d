import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { BusyGlyph } from '@/widgets/kit/buttons/SubmitButton';

type Props = {
  textTitle?: string;
  /** The chosen value, or a prompt, which is grey. */
  rightText: string;
  onClick: () => void;
  /** How many characters wide the titles of the form are. */
  titleLength?: number;
  /** The row's width; a row that has one is marked as required. */
  width?: number;
  /** The value at the right instead of beside the title. */
  isRight?: boolean;
  isRightIcon?: boolean;
  /** A glyph that turns in the arrow's place while the choices are still loading. */
  iconName?: 'icon_shuaxin' | '';
};

export function TitledPickerRow({
  textTitle,
  rightText,
  onClick,
  titleLength = 4,
  width,
  isRight = false,
  isRightIcon = true,
  iconName,
}: Props) {
  const isPrompt = /请|根据租金计算/.test(rightText);
  return (
    <View style={[styles.row, { width: width ?? SCREEN_WIDTH - 24 }]}>
      {width !== undefined && <Text style={styles.star}>* </Text>}
      <Text
        style={[
          styles.title,
          { minWidth: Math.min(titleLength, 4) * type.body },
          width !== undefined && styles.bold,
        ]}
      >
        {textTitle}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${textTitle ?? ''} ${rightText}`}
        activeOpacity={0.85}
        style={styles.value}
        onPress={onClick}
      >
        <Text
          numberOfLines={1}
          style={[styles.text, isPrompt && styles.prompt, isRight && styles.textRight]}
        >
          {rightText}
        </Text>
        {iconName && !isRight ? (
          <BusyGlyph color={colors.textFaint} />
        ) : (
          (isRight || isRightIcon) && (
            <IconFont
              name="right_icon"
              size={scaleSize(8)}
              color={colors.textFaint}
              style={styles.arrow}
            />
          )
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(44),
    backgroundColor: colors.surface,
  },
  star: { fontSize: type.label, color: accents.customer.main },
  title: { marginRight: 12, fontSize: type.body, color: colors.text },
  bold: { fontWeight: 'bold' },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', height: scaleSize(44) },
  text: { flex: 1, fontSize: type.body, color: colors.text },
  textRight: { textAlign: 'right' },
  prompt: { color: colors.textFaint },
  arrow: { marginLeft: 4 },
});
