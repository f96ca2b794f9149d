/*
 * Draws an underlined row with an optional icon and a clearable text field. The text is held by
 * the parent, and changes go back through onChangeText. No format is checked here; LoginPage does
 * that when the bar is slid.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, colors, type } from '@/core/look/theme';
import { ClearableField } from '@/widgets/kit/forms/ClearableField';

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Without a name no icon is drawn, and the field takes up the room.
   */
  img?: IconName;
  /**
   * LoginPage sets it to false while an account is being checked, so that the text can't drift
   * from the one sent.
   */
  editable?: boolean;
  /**
   * Comes after the row's own style and so overrides it.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where a person names the account: a phone number or an e-mail address. */
export function AccountInputRow({ text, onChangeText, img, editable, containerStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      {img && <IconFont name={img} color={accents.errand.main} style={styles.icon} />}
      <ClearableField
        accessibilityLabel="账号"
        placeholder="请输入手机号码/邮箱地址"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        maxLength={256}
        editable={editable}
        text={text}
        style={styles.input}
        onChangeText={onChangeText}
      />
    </View>
  );
}

/**
 * The width of 0.82 of the screen is also that of LoginPage's tip, which lines up their edges.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: SCREEN_WIDTH * 0.82,
    height: scaleSize(44),
    marginTop: 10,
    borderBottomWidth: hairline,
    borderBottomColor: '#ccc',
  },
  icon: { marginRight: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginRight: scaleSize(26),
    padding: 0,
    fontSize: type.title,
    color: colors.text,
  },
});
