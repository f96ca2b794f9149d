/*
 * Supplies the parts that the question dialogs are put together from: the dimmed screen with its
 * box, the message, and the row of two buttons. None of them keeps state; whether the dialog is
 * drawn, and whether it's busy, is up to the caller. Taps beside the box and presses of the
 * buttons go straight out through the callbacks. The message and the buttons are meant as children
 * of the box, whose width they fill.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Beside } from '@/widgets/kit/overlays/Beside';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';

type DialogBoxProps = {
  children?: ReactNode;
  /**
   * Also the box's accessible label, even where `isTitle` is false and no title line is drawn.
   */
  title?: string;
  /** Without a title a little room stays above the content, unless `spacer` is false. */
  isTitle?: boolean;
  /**
   * Matters only while `isTitle` is false.
   */
  spacer?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  width?: number;
  /** The dimmed screen and the box. */
  bg?: string;
  bg1?: string;
  /** A tap above or below the box. */
  onPressAround?: () => void;
};

/**
 * 240 on a screen 375 wide, 264.96 on one 414 wide. It's exported so that a picture filling the
 * box can take the same width.
 */
export const dialogWidth = (SCREEN_WIDTH * 240) / 375;

/** A dimmed screen with a box in its middle, in the place that the keyboard leaves free. */
export function DialogBox({
  children,
  title,
  isTitle = true,
  spacer = true,
  titleStyle,
  width = dialogWidth,
  bg = colors.backdrop,
  bg1 = colors.surface,
  onPressAround,
}: DialogBoxProps) {
  // The keyboard goes in either case, so where no `onPressAround` is given, a tap beside the box
  // ends the typing and leaves the dialog open.
  const pressAround = () => {
    Keyboard.dismiss();
    onPressAround?.();
  };
  // The two tappable areas have the same flex and share the free height equally, which holds the
  // box in the middle. Removing one would push the box to an edge. `isTitle` alone decides about
  // the title line: if it's true without a title, an empty line with its margins is drawn.
  return (
    <View style={[styles.screen, { backgroundColor: bg }]}>
      <KeyboardRoom>
        <Beside accessible={false} style={styles.around} onPress={pressAround} />
        <View
          role="dialog"
          aria-label={title}
          style={[styles.box, { width, backgroundColor: bg1 }]}
        >
          {isTitle ? (
            <Text style={[styles.title, titleStyle]}>{title}</Text>
          ) : (
            spacer && <View style={{ height: scaleSize(4) }} />
          )}
          {children}
        </View>
        <Beside accessible={false} style={styles.around} onPress={pressAround} />
      </KeyboardRoom>
    </View>
  );
}

type MessageProps = {
  content?: string;
  content2?: string;
  contentFontStyle?: StyleProp<TextStyle>;
  contentView?: StyleProp<ViewStyle>;
};

/**
 * `contentFontStyle` applies to the first text only. The `!!` matters for an empty `content2`:
 * without it the empty string itself would become a child of the View, and React Native accepts
 * strings only inside a Text.
 */
export function DialogMessage({ content, content2, contentFontStyle, contentView }: MessageProps) {
  return (
    <View style={[styles.message, contentView]}>
      <Text style={[styles.messageText, contentFontStyle]}>{content}</Text>
      {!!content2 && <Text style={styles.messageText}>{content2}</Text>}
    </View>
  );
}

type ButtonsProps = {
  leftBtnText?: string;
  rightBtnText?: string;
  btnColor?: string;
  leftBtnStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<TextStyle>;
  rightBtnBox?: StyleProp<ViewStyle>;
  /** The left button sends something too. */
  leftActs?: boolean;
  onCancel?: () => unknown;
  onConfirm?: () => unknown;
  busy?: boolean;
  /**
   * The spinner's colour. It has to be given if `btnColor` is light, since the default is the
   * colour of text on an accent.
   */
  busyColor?: string;
};

/**
 * While `busy` is true both buttons are disabled, and the right one shows a spinner beside its
 * text.
 */
export function DialogButtons({
  leftBtnText,
  rightBtnText,
  btnColor = accents.renting.main,
  leftBtnStyle,
  rightBtnStyle,
  rightBtnBox,
  leftActs,
  onCancel,
  onConfirm,
  busy = false,
  busyColor = colors.textOnAccent,
}: ButtonsProps) {
  // What both kinds of left button have in common. `disabled` is in here so that neither kind can
  // be pressed while the dialog is busy.
  const left = {
    disabled: busy,
    style: styles.button,
    children: <Text style={[styles.label, leftBtnStyle]}>{leftBtnText}</Text>,
  };
  // Later styles win: `rightBtnBox` can replace the background that `btnColor` sets, and
  // `rightBtnStyle` the label's colour.
  return (
    <View style={styles.buttons}>
      {leftActs ? (
        <DebouncedTouchable {...left} opacity={0.7} Click={onCancel} />
      ) : (
        <TouchableOpacity
          {...left}
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={onCancel}
        />
      )}
      <DebouncedTouchable
        face={rightBtnText}
        Click={onConfirm}
        disabled={busy}
        style={[styles.button, { backgroundColor: btnColor }, rightBtnBox]}
      >
        {busy && <ActivityIndicator size="small" color={busyColor} style={styles.busy} />}
        <Text style={[styles.label, styles.confirmLabel, rightBtnStyle]}>{rightBtnText}</Text>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * The box clips its content because the buttons and a picture have square corners that would stick
 * out of its rounded ones. `minHeight` keeps a short message centred in a roomy area, and a longer
 * one makes it grow.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  around: { flex: 1 },
  // What scrolls in it gives way to the keyboard.
  box: {
    flexShrink: 1,
    alignSelf: 'center',
    alignItems: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  title: {
    marginTop: 20,
    paddingHorizontal: 13,
    fontSize: type.title,
    color: colors.text,
    textAlign: 'center',
  },
  message: {
    justifyContent: 'center',
    alignSelf: 'stretch',
    minHeight: 82,
    marginHorizontal: 13,
    paddingVertical: 12,
  },
  messageText: {
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.textFaint,
    textAlign: 'center',
  },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    height: scaleSize(37),
    borderTopWidth: hairline,
    borderColor: colors.page,
  },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: type.title, color: colors.text },
  confirmLabel: { color: colors.textOnAccent },
  busy: { marginRight: 6 },
});
