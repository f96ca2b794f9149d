import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';

export default function HistoricalPerformance({ params }: ScreenProps<'HistoricalPerformance'>) {
  return (
    <Screen>
      <View style={styles.box}>
        <Text variant="body" numberOfLines={2} style={styles.text}>
          {params.content}
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  box: {
    height: scaleSize(120),
    marginTop: 12,
    padding: space.edge,
    backgroundColor: colors.surface,
  },
  text: { lineHeight: scaleSize(21) },
});
