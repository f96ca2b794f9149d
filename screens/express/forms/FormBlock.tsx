import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { card } from '../orders/look';

/** A card of form rows with lines between them. */
export function FormBlock({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View>
      {title && (
        <Text variant="label" bold style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.card}>
        {Children.map(children, (row, index) => (
          <View style={index > 0 && styles.lined}>{row}</View>
        ))}
      </View>
    </View>
  );
}

type ChoiceProps = { title: string; value?: string; prompt?: string; onPress: () => void };

export const ChoiceRow = ({ title, value, prompt = '请选择', onPress }: ChoiceProps) => (
  <FormRow
    textInputTitle={title}
    rightText={value || prompt}
    rightTextStyle={!!value && styles.filled}
    onClickRight={onPress}
  />
);

export const InputRow = ({
  title,
  ...field
}: { title: string } & ComponentProps<typeof FormRow>) => (
  <FormRow isInput textInputTitle={title} {...field} />
);

const styles = StyleSheet.create({
  title: { marginHorizontal: scaleSize(23), marginTop: 4, marginBottom: 8 },
  card: { ...card, alignItems: 'center', marginHorizontal: space.edge },
  lined: { borderTopWidth: hairline, borderColor: colors.line },
  filled: { color: colors.text },
});
