import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { FormRow } from '@/widgets/kit/forms/FormRow';

type Props = {
  title: string;
  value?: string;
  /** In grey, while there is no value. */
  prompt?: string;
  tip?: string;
  onPress: () => void;
};

export const rowInBox = { lineWidth: SCREEN_WIDTH - 4 * space.edge, lineHeights: scaleSize(44) };

/** A row of an `OrderBox` that leads to where its value is chosen. */
export const ChoiceRow = ({ title, value, prompt, tip, onPress }: Props) => (
  <FormRow
    {...rowInBox}
    textInputTitle={title}
    rightText={value || prompt}
    rightTextStyle={{ color: value ? colors.text : colors.textFaint }}
    valueTips={tip}
    onClickRight={onPress}
  />
);
