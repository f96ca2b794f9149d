/*
 * Builds forms out of titled boxes and rows. A hairline goes before each child but the first;
 * React also counts null and false children here, so a row left out by a condition still gets its
 * line.
 */
import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { FormRow } from '@/widgets/kit/forms/FormRow';

/** A box under its title, with a thin line between its rows. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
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

/**
 * The caller's props are spread last, so a single row can replace the width, height or text style
 * set here.
 */
export const Row = ({ title, ...row }: RowProps) => (
  <FormRow
    textInputTitle={title}
    lineWidth={SCREEN_WIDTH - 4 * space.edge}
    lineHeights={scaleSize(48)}
    inputStyle={styles.dark}
    {...row}
  />
);

/**
 * An empty value counts as nothing chosen: the placeholder is shown and the dark style is left
 * off.
 */
type ChoiceProps = { title: string; value?: string; placeholder: string; onPress: () => void };

/** What is chosen elsewhere; grey until it is. */
export const ChoiceRow = ({ title, value, placeholder, onPress }: ChoiceProps) => (
  <Row
    title={title}
    rightText={value || placeholder}
    rightTextStyle={!!value && styles.dark}
    time={500}
    onClickRight={onPress}
  />
);

const styles = StyleSheet.create({ dark: { color: colors.text } });
