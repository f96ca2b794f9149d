import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, tint, type } from '@/core/look/theme';
import { CountdownView } from '@/widgets/kit/text/CountdownView';

const red = accents.station.main;

type Props = { until: string | undefined };

export const TimeLeft = ({ until = '' }: Props) => (
  <CountdownView date={until} defaultTime={styles.digits} defaultColon={styles.digits} />
);

/** Above the details of an order that isn't paid yet. */
export function TimeLeftStrip({ until }: Props) {
  return (
    <View style={styles.strip}>
      <Text variant="body" bold color={red}>
        还剩
      </Text>
      <TimeLeft until={until} />
      <Text variant="body" bold color={red}>
        订单自动取消
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  digits: { marginHorizontal: 0, fontSize: type.small, color: red },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: scaleSize(38),
    borderRadius: 8,
    backgroundColor: tint(red),
  },
});
