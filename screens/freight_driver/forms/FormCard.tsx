/*
 * Stacks form rows in a white box and words the state of an upload. `Children.toArray` drops null
 * and false children, so a row left out by a condition leaves no stray hairline: with three rows,
 * lines stand before the second and the third.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/core/look/theme';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';

/** `FormRow`s in a white box, with a hairline between each two. */
export const FormCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <OrderBox title={title} style={styles.card}>
    {Children.toArray(children).map((row, index) => (
      <Fragment key={index}>
        {index > 0 && (
          <View style={styles.line}>
            <Hairline />
          </View>
        )}
        {row}
      </Fragment>
    ))}
  </OrderBox>
);

export const uploadedText = (uploaded: unknown) => (uploaded ? '已上传' : '请上传');

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 0 },
  line: { alignSelf: 'stretch', marginHorizontal: space.edge },
});
