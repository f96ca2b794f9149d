/*
 * Draws a modal question in one of three forms, chosen by `isInput`: a message, a field for a
 * name, or two fields for a price range. Overlay passes on the back button, DialogBox draws the
 * dimmed screen with the box, and `Buttons` turns presses into `cancelBtn` and `confirmBtn`. What
 * is typed stays in the state of the inner dialog and reaches the caller only as arguments of
 * `confirmBtn`. Unmounting the dialog therefore drops it.
 */
import { useState } from 'react';
import {
  ImageBackground,
  Keyboard,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { moneyInput } from '@/core/input/moneyInput';
import { nameInput } from '@/core/input/nameInput';
import { pictures, type PictureName } from '@/core/look/pictures';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { showSystemToast } from '@/core/systemToast';
import { keepsFocus } from '@/platform/composing';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { TextField } from '@/widgets/kit/forms/TextField';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { DialogBox, DialogButtons, DialogMessage, dialogWidth } from './DialogBox';
import { chosenRange, inYuan, leftPrice } from './priceRange';

/**
 * These options are spread on to DialogBox and to the buttons, and each takes what it knows. A
 * spread isn't checked for surplus props, so a name changed only here would be dropped without a
 * type error.
 */
type Look = {
  title?: string;
  isTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  width?: number;
  bg?: string;
  bg1?: string;
  /** Two buttons, or any other number for a single one that cancels. */
  btnNum?: number;
  leftBtnText?: string;
  rightBtnText?: string;
  btnColor?: string;
  leftBtnStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<TextStyle>;
  rightBtnBox?: StyleProp<ViewStyle>;
  /** The single button. */
  btnText?: string;
  formbtnbox?: StyleProp<ViewStyle>;
  font4?: StyleProp<TextStyle>;
  /** Taps above and below the box call `clickExit` too. */
  isLogin?: boolean;
  cancelBtn?: () => void;
  /** The back button. */
  clickExit?: () => void;
};

/**
 * `isInput` may be left out here, which makes the message the default form.
 */
type MessageProps = Look & {
  isInput?: false;
  content?: string;
  content2?: string;
  contentFontStyle?: StyleProp<TextStyle>;
  contentView?: StyleProp<ViewStyle>;
  /** A picture behind title and message, by its name or address. */
  bgImg?: PictureName | (string & {});
  /** 1: message and buttons; any other number: the two actions one above the other. */
  modalEffect?: number;
  confirmBtn?: () => void;
};

type NameProps = Look & {
  isInput: 'name';
  placeholder?: string;
  confirmBtn?: (name: string) => void;
};

/**
 * `isInput` must be exactly true: together with 'name' and false it tells the three types of props
 * apart.
 */
type RangeProps = Look & {
  isInput: true;
  /** The suggested lowest and highest price. */
  placeholder1?: string | number;
  placeholder2?: string | number;
  /** Under the fields. */
  note?: string;
  /** The toast that refuses a range. */
  wrongRange?: string;
  /** What either button asked for is on its way. */
  busy?: boolean;
  confirmBtn?: (low: string, high: string) => void;
};

/**
 * A question or notice in the middle of the dimmed screen. It never closes itself: the screen draws
 * it while it is needed, and stops in the callbacks.
 */
export function CommonDialog(props: MessageProps | NameProps | RangeProps) {
  // The order of the tests narrows the union: undefined and false go to the message, 'name' to the
  // name field, and true is what remains for the range.
  return (
    <Overlay onBack={props.clickExit}>
      {!props.isInput ? (
        <MessageDialog {...props} />
      ) : props.isInput === 'name' ? (
        <NameDialog {...props} />
      ) : (
        <RangeDialog {...props} />
      )}
    </Overlay>
  );
}

type WarningProps = {
  onClose: () => void;
  /** A tap outside closes it too. */ closesAround?: boolean;
};

/** What a publishing screen shows when the server finds its text offensive. */
export function SensitiveContentWarning({ onClose, closesAround }: WarningProps) {
  // Both buttons and the back button lead to `onClose`; a tap around the box does so only with
  // `isLogin`. The width is a share of the screen: 260 on a screen 375 wide, 287.04 on one 414
  // wide.
  return (
    <CommonDialog
      title="警告"
      content="你发布的内容中含有敏感内容。请修改内容后，再进行发布!"
      leftBtnText="关闭"
      rightBtnText="确定"
      btnColor={colors.price}
      width={(SCREEN_WIDTH * 260) / 375}
      isLogin={closesAround}
      cancelBtn={onClose}
      confirmBtn={onClose}
      clickExit={onClose}
    />
  );
}

/**
 * `title` and `confirmBtn` are taken out of `look` because the layouts below place the title
 * differently and the buttons know the callback as `onConfirm`.
 */
function MessageDialog({
  title,
  content,
  content2,
  contentFontStyle,
  contentView,
  bgImg,
  modalEffect = 1,
  confirmBtn,
  ...look
}: MessageProps) {
  // Shared by the picture layout and the plain one; the layout with stacked actions draws its own
  // pair.
  const buttons = <Buttons {...look} onConfirm={confirmBtn} />;
  // Without `isLogin` a tap around the box still puts the keyboard away in DialogBox, but nothing
  // is reported to the screen.
  const onPressAround = look.isLogin ? look.clickExit : undefined;
  // This is tested before `bgImg`, so it wins if both are given. Only the title and the two
  // actions are drawn here, neither `content` nor `content2`.
  if (modalEffect !== 1) {
    return (
      <DialogBox {...look} title={title} onPressAround={onPressAround}>
        <ActionPair {...look} onConfirm={confirmBtn} />
      </DialogBox>
    );
  }
  // An empty `bgImg` counts as none and falls through to the plain layout. Here the title is drawn
  // on the picture, so DialogBox is told to leave out both its title and the spacer.
  if (bgImg) {
    // The picture needs the box's width as a number, hence the same default as in DialogBox. The
    // text is 26 narrower: with the default on a screen 375 wide, 240 for the picture and 214 for
    // the text.
    const { width = dialogWidth } = look;
    return (
      <DialogBox {...look} isTitle={false} spacer={false} onPressAround={onPressAround}>
        <ImageBackground
          source={bgImg in pictures ? pictures[bgImg as PictureName] : { uri: bgImg }}
          style={[styles.picture, { width }]}
        >
          <Text style={[styles.pictureTitle, look.titleStyle]}>{title}</Text>
          <ScrollView style={{ width: width - 26 }}>
            <Text style={[styles.pictureText, contentFontStyle]}>{content}</Text>
          </ScrollView>
        </ImageBackground>
        {buttons}
      </DialogBox>
    );
  }
  return (
    <DialogBox {...look} title={title} onPressAround={onPressAround}>
      <DialogMessage {...{ content, content2, contentFontStyle, contentView }} />
      {buttons}
    </DialogBox>
  );
}

function NameDialog({ placeholder, confirmBtn, ...look }: NameProps) {
  // Undefined means that nothing has been typed yet. The placeholder shows only in that state, so
  // it doesn't come back when the user empties the field; on confirming, undefined is reported as
  // an empty string.
  const [name, setName] = useState<string>();
  return (
    <DialogBox {...look} onPressAround={look.isLogin ? look.clickExit : undefined}>
      <TextField
        text={name}
        rule={nameInput}
        maxLength={20}
        placeholder={name === undefined ? placeholder : ''}
        style={[styles.input, styles.name]}
        onChangeText={setName}
      />
      <Buttons {...look} onConfirm={() => confirmBtn?.(name ?? '')} />
    </DialogBox>
  );
}

/**
 * Unlike the other two forms, this one calls `clickExit` for taps around the box without asking
 * for `isLogin`.
 */
function RangeDialog({
  placeholder1,
  placeholder2,
  note,
  wrongRange = '价格范围不对',
  busy,
  confirmBtn,
  ...look
}: RangeProps) {
  // Both prices are kept here and not in their fields, because confirming has to look at the two
  // together.
  const [low, setLow] = useState('');
  const [high, setHigh] = useState('');
  const confirm = () => {
    // The typed texts and the suggestions go in the same order, lowest first. If no range comes
    // back, only the toast appears: `confirmBtn` isn't called, and the typed texts stay for
    // correction.
    const range = chosenRange([low, high], [inYuan(placeholder1), inYuan(placeholder2)]);
    if (range) confirmBtn?.(...range);
    else showSystemToast(wrongRange);
  };
  // `leftActs` is set because in this form the left button may send something as well, so both get
  // the debounced kind.
  return (
    <DialogBox {...look} onPressAround={look.clickExit}>
      <View style={styles.range}>
        <PriceField text={low} suggested={placeholder1} maxLength={10} onChangeText={setLow} />
        <Text style={styles.dash}>—</Text>
        <PriceField text={high} suggested={placeholder2} maxLength={11} onChangeText={setHigh} />
      </View>
      <Text style={styles.note}>{note}</Text>
      {/* An empty field that lost the focus would read 0.01 before the press is reported. */}
      <View ref={keepsFocus} style={styles.stretched}>
        <Buttons {...look} leftActs onConfirm={confirm} />
      </View>
      {busy && <BusyCover veiled />}
    </DialogBox>
  );
}

type PriceFieldProps = {
  text: string;
  suggested?: string | number;
  maxLength: number;
  onChangeText: (text: string) => void;
};

/**
 * The text belongs to the parent; only the focus is tracked here, so that the suggestion
 * disappears while the user is typing.
 */
function PriceField({ text, suggested, maxLength, onChangeText }: PriceFieldProps) {
  const [editing, setEditing] = useState(false);
  return (
    <TextField
      text={text}
      rule={moneyInput}
      maxLength={maxLength}
      placeholder={editing ? '' : inYuan(suggested)}
      keyboardType="numeric"
      style={[styles.input, styles.price]}
      onChangeText={onChangeText}
      onFocus={() => setEditing(true)}
      onBlur={() => {
        // Leaving the field rewrites the parent's text through `leftPrice`. This happens on each
        // blur, even if nothing was typed, which is why the range dialog wraps its buttons in
        // `keepsFocus`.
        setEditing(false);
        onChangeText(leftPrice(text));
      }}
    />
  );
}

type ActionProps = Look & { leftActs?: boolean; onConfirm?: () => unknown };

/**
 * Takes out what it handles itself and spreads the rest, `leftActs` included, on to DialogButtons.
 */
function Buttons({ btnNum = 2, btnText, cancelBtn, onConfirm, ...look }: ActionProps) {
  const cancel = () => {
    Keyboard.dismiss();
    cancelBtn?.();
  };
  // Any number but 2 gives the single button. It runs `cancel`, so `onConfirm` is out of reach in
  // this form. An empty `btnText` falls back to the default label too.
  if (btnNum !== 2) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        style={[styles.single, look.formbtnbox]}
        onPress={cancel}
      >
        <Text style={[styles.singleLabel, look.font4]}>{btnText || '关闭'}</Text>
      </TouchableOpacity>
    );
  }
  // The callback runs before the keyboard is put away, so before the blur that this may cause in a
  // field. Its result is handed back to the button that was pressed.
  const confirm = () => {
    const answer = onConfirm?.();
    Keyboard.dismiss();
    return answer;
  };
  return <DialogButtons {...look} onCancel={cancel} onConfirm={confirm} />;
}

/**
 * The confirming action is the upper one although its text is `rightBtnText`; the lower one
 * cancels. Neither touches the keyboard, as this layout has no field.
 */
function ActionPair({ leftBtnText, rightBtnText, cancelBtn, onConfirm, ...look }: ActionProps) {
  return (
    <View style={styles.pair}>
      <DebouncedTouchable Click={onConfirm} style={styles.action}>
        <Text style={[styles.actionLabel, look.rightBtnStyle]}>{rightBtnText}</Text>
      </DebouncedTouchable>
      <View style={styles.pairLine} />
      <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={cancelBtn}>
        <Text style={[styles.actionLabel, styles.lowerLabel, look.leftBtnStyle]}>
          {leftBtnText}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Widths written as a share of 375 grow with the screen, while plain numbers don't. The name
 * field, for example, is 214 - 32 = 182 wide on a screen of 375, and about 204 on one of 414,
 * where only the 214 has grown.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', height: (SCREEN_WIDTH * 344) / 375 },
  pictureTitle: {
    marginTop: 20,
    marginBottom: 10,
    fontSize: type.title,
    color: colors.text,
  },
  pictureText: {
    marginTop: 8,
    marginBottom: 20,
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.textFaint,
  },
  input: {
    padding: 0,
    borderRadius: 2,
    backgroundColor: colors.page,
    fontSize: type.body,
    color: colors.text,
    textAlign: 'center',
  },
  name: {
    width: (SCREEN_WIDTH * 214) / 375 - 32,
    height: scaleSize(35),
    marginTop: scaleSize(15),
    marginBottom: scaleSize(18),
  },
  stretched: { alignSelf: 'stretch' },
  range: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(12) },
  price: { width: scaleSize(84), height: scaleSize(30) },
  dash: { marginHorizontal: 8, fontSize: type.body, color: colors.textFaint },
  note: {
    marginTop: 3,
    marginBottom: scaleSize(12),
    fontSize: type.tiny,
    color: colors.textFaint,
  },
  single: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    height: scaleSize(40),
    borderTopWidth: hairline,
    borderColor: colors.page,
  },
  singleLabel: { fontSize: type.label, color: colors.link },
  pair: { alignItems: 'center', marginTop: 5, marginBottom: 4 },
  pairLine: {
    width: (SCREEN_WIDTH * 216) / 375,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    width: (SCREEN_WIDTH * 216) / 375,
    height: scaleSize(50),
  },
  actionLabel: { fontSize: type.body, color: colors.text },
  lowerLabel: { color: colors.textFaint },
});
