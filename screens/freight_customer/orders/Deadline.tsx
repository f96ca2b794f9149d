import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { CountdownView } from '@/widgets/kit/text/CountdownView';

type Props = { before?: string; date?: string; after: string; color: string };

/** A sentence around the time that is left. */
export const Deadline = ({ before, date, after, color }: Props) => (
  <View style={styles.line}>
    {before && <Text variant="small">{before}</Text>}
    <CountdownView date={date ?? ''} defaultTime={{ color }} defaultColon={{ color }} />
    <Text variant="small">{after}</Text>
  </View>
);

export const PayBy = (props: Pick<Props, 'date' | 'color'>) => (
  <Deadline {...props} before="请在" after="内支付，快去支付吧~" />
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center', gap: 2 },
});
