/*
 * Draws a picture across the screen with a title on it, and if wanted an eye and a back arrow.
 * Which of the two appear follows from the props that are passed, and both report presses to the
 * parent without keeping state. All measures derive from the screen's size, so that the parts keep
 * their places on the picture.
 */
import { ImageBackground, StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';

type Props = {
  /**
   * May hold a line break, as LoginPage's greeting does.
   */
  title: string;
  /** Whether the digits below are masked; without it there is no eye. */
  isPassword?: boolean;
  /**
   * Should come with isPassword: the eye depends on that prop alone, and without a handler a press
   * does nothing.
   */
  ClickEyeIcon?: () => void;
  /** The arrow; without it there is nothing to go back to. */
  jumpToBack?: () => void;
};

/** The picture at the top of the login screens. */
export function LoginHeaderBar({ title, isPassword, ClickEyeIcon, jumpToBack }: Props) {
  // The test is against undefined because false must draw an eye as well, the open one. Its label
  // names what a press will do, not the present state: masked digits give '显示密码'.
  return (
    <ImageBackground source={pictures.denglu_img_bg} style={styles.picture}>
      <View style={[styles.titleRow, jumpToBack && styles.belowArrow]}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {isPassword !== undefined && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isPassword ? '显示密码' : '隐藏密码'}
            hitSlop={14}
            style={styles.eye}
            onPress={ClickEyeIcon}
          >
            <IconFont
              name={isPassword ? 'yanjingsed' : 'yanjing'}
              size={scaleSize(15)}
              color={colors.textOnAccent}
            />
          </TouchableOpacity>
        )}
      </View>
      {jumpToBack && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="返回"
          hitSlop={6}
          style={styles.back}
          onPress={jumpToBack}
        >
          <IconFont name="fanhui" size={scaleSize(18)} color={colors.textOnAccent} />
        </TouchableOpacity>
      )}
    </ImageBackground>
  );
}

/**
 * Tells long screens from short ones: at a width of 375 the limit is 675, so a height of 812 is
 * tall and 667 is not.
 */
const isTall = SCREEN_HEIGHT > SCREEN_WIDTH * 1.8;

/**
 * The picture keeps the ratio 357 to 239 at any width. On tall screens the arrow moves down by two
 * thirds of the status bar, so a bar of 45 adds 30. The title's shift of 15 is a relative offset,
 * which makes room for the arrow without moving anything else.
 */
const styles = StyleSheet.create({
  picture: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 239) / 357 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: SCREEN_WIDTH * 0.8,
    marginTop: (SCREEN_WIDTH * 66) / 357,
  },
  belowArrow: { top: 15 },
  title: {
    fontSize: setSpText(20),
    lineHeight: scaleSize(36),
    fontWeight: 'bold',
    color: colors.textOnAccent,
  },
  eye: { marginLeft: scaleSize(10) },
  back: {
    position: 'absolute',
    left: scaleSize(7),
    top: scaleSize(29) + (isTall ? (statusBarHeight * 2) / 3 : 0),
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(36),
    height: scaleSize(36),
  },
});
