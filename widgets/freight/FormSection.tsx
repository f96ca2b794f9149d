import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { Hairline, OrderBox } from './OrderBox';

/** A box under its title, with a thin line between its rows. */
export const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <OrderBox title={title}>
    {Children.map(children, (row, index) => (
      <>
        {index > 0 && <Hairline />}
        {row}
      </>
    ))}
  </OrderBox>
);

type RowProps = Omit<ComponentProps<typeof FormRow>, 'textInputTitle'> & { title: string };

export const Row = ({ title, ...row }: RowProps) => (
  <FormRow
    textInputTitle={title}
    lineWidth={SCREEN_WIDTH - 4 * space.edge}
    lineHeights={scaleSize(48)}
    {...row}
  />
);

type ChoiceProps = Pick<RowProps, 'title'> & {
  value?: string;
  placeholder?: string;
  /** Left out, the row only shows. */
  onPress?: () => void;
};

/** What is chosen elsewhere; grey until it is. */
export const ChoiceRow = ({ value, placeholder = '请选择', onPress, ...row }: ChoiceProps) => (
  <Row
    {...row}
    rightText={value || placeholder}
    rightTextStyle={!!value && styles.dark}
    isIcon={!!onPress}
    onClickRight={onPress}
  />
);

type UploadProps = Omit<ChoiceProps, 'value' | 'placeholder'> & { uploaded: unknown };

/** A document that is handed in on a page of its own. */
export const UploadRow = ({ uploaded, ...row }: UploadProps) => (
  <ChoiceRow {...row} value={uploaded ? '已上传' : undefined} placeholder="请上传" />
);

const styles = StyleSheet.create({ dark: { color: colors.text } });
