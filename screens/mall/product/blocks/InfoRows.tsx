/*
 * Turns the rows that infoRows makes from the goods and the chosen specification into a card of
 * titled rows. What a tap does is looked up by the row's title: some handlers come from the page,
 * while the parameters open a sheet kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { infoRows, type Goods, type InfoRow } from '../goods';
import { DetailInfoRow, InfoCard } from './DetailInfoRow';

type Props = {
  goods: Goods;
  chosen: string;
  /**
   * Left out, the 已选 row cannot be tapped, even if infoRows says that it opens.
   */
  openChoice?: () => void;
  chooseAddress: () => void;
  chooseCompany: () => void;
};

/** What is chosen, where it goes, what that costs. */
export function InfoRows({ goods, chosen, openChoice, chooseAddress, chooseCompany }: Props) {
  // Whether the sheet of parameters is open.
  const [parameters, setParameters] = useState(false);
  // The keys must match the titles that infoRows gives. A title with no entry yields undefined,
  // which makes its row plain text without an arrow.
  const taps: Partial<Record<InfoRow['title'], () => void>> = {
    已选: openChoice,
    参数: () => setParameters(true),
    送至: chooseAddress,
    快递公司: chooseCompany,
  };
  // A row needs both opens and a handler to react. In a purchase the 送至 row goes without its
  // arrow, though a tap on it would still work.
  return (
    <InfoCard>
      {infoRows(goods, chosen).map(({ title, content, opens }) => (
        <DetailInfoRow
          key={title}
          title={title}
          open={opens ? taps[title] : undefined}
          arrow={!(goods.purchase && title === '送至')}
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

/**
 * Shared by name and value, so that their first lines stay level when a long value wraps.
 */
const line = scaleSize(19);

const styles = StyleSheet.create({
  list: { minHeight: scaleSize(200), paddingHorizontal: 16 },
  parameter: { flexDirection: 'row', paddingVertical: 10 },
  name: { width: '22%', fontSize: type.body, lineHeight: line, color: colors.textFaint },
  value: { flex: 1, fontSize: type.body, lineHeight: line, color: colors.text },
});
