/*
 * Shows what errands cost in one area, as titled tables. The area id is awaited before the request
 * that carries it, errandSections turns the reply into titled rows, and a fixed note on surcharges
 * closes the page.
 */
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { readAreaId } from '../issuing/useArea';
import { errandSections } from './chargeRows';
import { Section } from './Section';

export default function ValuationRulePage() {
  const loaded = useLoaded(async () =>
    HttpClient.get('errand/errandChargeStandard', { areaId: await readAreaId() }),
  );
  // Tables without rows are already left out by errandSections, so no bare title appears. The note
  // follows whatever was loaded, which is why it alone is marked last and the sections above it
  // keep their line.
  return (
    <Screen scroll loaded={loaded} background={colors.surface} style={styles.content}>
      {(standard) => (
        <>
          {errandSections(standard).map(({ title, rows }) => (
            <Section key={title} title={title}>
              <Facts rows={rows} />
            </Section>
          ))}
          <Section title="溢价说明" last>
            <Text variant="body" color="faint" style={styles.note}>
              在恶劣天气、下单高峰等情况下，为促进跑腿小哥接单，平台可能贵临时适当调整价格，以保障良好的服务体验。
            </Text>
          </Section>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.edge },
  note: { marginVertical: 8, lineHeight: scaleSize(20) },
});
