import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { tellUnbuilt } from '@/widgets/kit/page/UnbuiltScreen';
import { DetailInfoRow, InfoCard } from './DetailInfoRow';
import { infoRows, type Goods } from './goods';

/** What is chosen, where it goes, what that costs. */
export function InfoRows({ goods }: { goods: Goods }) {
  const [parameters, setParameters] = useState(false);
  return (
    <InfoCard>
      {infoRows(goods).map(({ title, content, opens }) => (
        <DetailInfoRow
          key={title}
          title={title}
          open={opens ? () => (title === '参数' ? setParameters(true) : tellUnbuilt()) : undefined}
        >
          {content}
        </DetailInfoRow>
      ))}
      {parameters && (
        <BottomSheet title="规格参数" onClose={() => setParameters(false)}>
          <ScrollView style={styles.list}>
            {goods.productParameterDtoList?.map(({ parameterName, parameterValue }) => (
              <View key={parameterName} style={styles.parameter}>
                <Text style={styles.name}>{parameterName}</Text>
                <Text style={styles.value}>{parameterValue}</Text>
              </View>
            ))}
          </ScrollView>
        </BottomSheet>
      )}
    </InfoCard>
  );
}

const line = scaleSize(19);

const styles = StyleSheet.create({
  list: { minHeight: scaleSize(200), paddingHorizontal: 16 },
  parameter: { flexDirection: 'row', paddingVertical: 10 },
  name: { width: '22%', fontSize: type.body, lineHeight: line, color: colors.textFaint },
  value: { flex: 1, fontSize: type.body, lineHeight: line, color: colors.text },
});
