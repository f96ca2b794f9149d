/*
 * Renders one form line in one of three kinds, which `FormRow` picks from the props it is given.
 * All kinds share the outer frame and the title. The input's text is held by the parent, whereas
 * the check box and the insurance pair keep their own state, take their props as a starting value
 * only and report changes through callbacks.
 */
import { useState } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { TextLimits } from '@/core/input/typedText';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { CheckMark } from './CheckMark';
import { TextField } from './TextField';

/**
 * `as const` lets the option type be derived from this list, which also sets the order on screen.
 */
const insuranceOptions = ['不保价', '保价'] as const;
export type InsuranceOption = (typeof insuranceOptions)[number];

type Props = TextLimits & {
  textInputTitle?: string;
  textTitleStyle?: StyleProp<TextStyle>;
  /** A glyph after the title. */
  icon?: IconName | '';

  /** A text input; what a row is unless it has a value, something to press, or choices. */
  isInput?: boolean;
  text?: string;
  placeholder?: string;
  editable?: boolean;
  keyboardType?: KeyboardTypeOptions;
  onChangeText?: (text: string) => void;
  inputStyle?: StyleProp<TextStyle>;

  /** The value at the right, with an arrow if `isIcon`; the whole row calls `onClickRight`. */
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  /** A note on the fee, before the value. */
  valueTips?: string;
  isIcon?: boolean;
  iconSize?: number;
  onClickRight?: () => void;

  /** A check box after the value, which starts as `select`. */
  isSelect?: boolean;
  select?: boolean;
  onClickSelect?: (selected: boolean) => void;

  /** The pair "不保价" and "保价", which starts at `selectedOption`. */
  isRadio?: boolean;
  selectedOption?: InsuranceOption;
  onClickRadioSelect?: (option: InsuranceOption) => void;

  lineWidth?: number;
  lineHeights?: number;
};

/** One line of a form: a title, and at the right an input, a value, a check box or a choice. */
export function FormRow(props: Props) {
  const { rightText, isSelect, isRadio, onClickRight } = props;
  // An empty `rightText` still counts as a value, so a row waiting for its value doesn't turn into
  // an input.
  const hasValue = rightText !== undefined || isSelect || isRadio || onClickRight;
  // An explicit `isInput` wins either way: `true` beats even `isRadio`, and `false` gives a value
  // row though there is nothing to show.
  if (props.isInput ?? !hasValue) return <InputRow {...props} />;
  // Each kind is a component of its own, so its state hooks run unconditionally; a row that
  // changes kind starts with new state.
  return isRadio ? <InsuranceRow {...props} /> : <ValueRow {...props} />;
}

const frame = ({ lineWidth = SCREEN_WIDTH - 46, lineHeights = scaleSize(44) }: Props) => [
  styles.row,
  { width: lineWidth, height: lineHeights },
];

/**
 * `!!` turns an empty `icon` into `false`, as a bare string must not end up directly in a `View`.
 */
function Title({ textInputTitle, textTitleStyle, icon }: Props) {
  return (
    <View style={styles.titleBox}>
      <Text numberOfLines={1} ellipsizeMode="clip" style={[styles.title, textTitleStyle]}>
        {textInputTitle}
      </Text>
      {!!icon && (
        <IconFont name={icon} size={scaleSize(13)} color={colors.textFaint} style={styles.icon} />
      )}
    </View>
  );
}

/**
 * The props are handed on one by one, so that those meant for the other kinds don't reach the
 * `TextField`.
 */
function InputRow(props: Props) {
  return (
    <View style={frame(props)}>
      <Title {...props} />
      <TextField
        text={props.text}
        rule={props.rule}
        maxLength={props.maxLength}
        placeholder={props.placeholder}
        editable={props.editable}
        keyboardType={props.keyboardType}
        accessibilityLabel={props.textInputTitle}
        style={[styles.input, props.inputStyle]}
        onChangeText={props.onChangeText}
      />
    </View>
  );
}

function ValueRow(props: Props) {
  const { rightText, valueTips, isSelect, isIcon = true, iconSize = scaleSize(7) } = props;
  // Read at mounting only; a later change of `select` doesn't move the check mark.
  const [selected, setSelected] = useState(props.select ?? false);
  // State and caller get the same new value: a row that starts unselected stores `true` and
  // reports `true`.
  const toggle = () => {
    setSelected(!selected);
    props.onClickSelect?.(!selected);
  };
  // With a check box the whole row toggles and `onClickRight` isn't called. Without any handler
  // the row is disabled and has no button role. A tap on the box itself goes to the inner
  // `Pressable` alone, so it doesn't toggle twice.
  const press = isSelect ? toggle : props.onClickRight;
  return (
    <DebouncedTouchable
      Click={press}
      disabled={!press}
      accessibilityRole={press && 'button'}
      style={frame(props)}
    >
      <Title {...props} />
      <View style={[styles.right, props.rightStyle]}>
        {!!valueTips && (
          <>
            <IconFont name="icon_shoufei" size={scaleSize(12)} color={tipColor} />
            <Text style={styles.tip}>{valueTips}</Text>
          </>
        )}
        <Text numberOfLines={1} style={[styles.value, props.rightTextStyle]}>
          {rightText}
        </Text>
        {isSelect && (
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={selected}
            aria-label={props.textInputTitle}
            hitSlop={12}
            style={styles.mark}
            onPress={toggle}
          >
            <CheckMark on={selected} />
          </Pressable>
        )}
        {isIcon && !isSelect && (
          <IconFont
            name="right_icon"
            size={iconSize}
            color={colors.textFaint}
            style={styles.arrow}
          />
        )}
      </View>
    </DebouncedTouchable>
  );
}

function InsuranceRow(props: Props) {
  // Insurance is preselected when the caller names no option. This is not reported, so a caller
  // has to assume the same default until the first tap.
  const [chosen, setChosen] = useState(props.selectedOption ?? '保价');
  // Both callbacks run for a tap, also on the option already chosen: "不保价" gives
  // `onClickRadioSelect` the text and `onClickSelect` `false`.
  const choose = (option: InsuranceOption) => {
    setChosen(option);
    props.onClickRadioSelect?.(option);
    props.onClickSelect?.(option === '保价');
  };
  return (
    <View style={frame(props)}>
      <Title {...props} />
      <View accessibilityRole="radiogroup" style={styles.right}>
        {insuranceOptions.map((option) => (
          <Pressable
            key={option}
            accessibilityRole="radio"
            aria-checked={option === chosen}
            hitSlop={12}
            style={styles.option}
            onPress={() => choose(option)}
          >
            <Text style={styles.value}>{option}</Text>
            <View style={styles.mark}>
              <CheckMark on={option === chosen} />
            </View>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * Has to stand before the styles, which read it as soon as the module loads; the components above
 * read it only when they render.
 */
const tipColor = accents.errand.main;

/**
 * The title box never shrinks but ends at 60% of the row, which leaves the rest for the right
 * side. The input stretches over the row's full height, so a tap above or below its text still
 * focuses it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.surface,
  },
  titleBox: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, maxWidth: '60%' },
  title: { flexShrink: 1, fontSize: type.body, color: colors.text },
  icon: { marginLeft: 2 },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    marginLeft: 12,
    padding: 0,
    fontSize: type.body,
    color: colors.text,
    textAlign: 'right',
  },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginLeft: 12,
  },
  tip: { marginLeft: 3, marginRight: 3.5, fontSize: type.body, color: tipColor },
  value: { flexShrink: 1, fontSize: type.body, color: colors.textFaint },
  arrow: { marginLeft: 4 },
  mark: { marginLeft: 8 },
  option: { flexDirection: 'row', alignItems: 'center', marginLeft: 20 },
});
