/*
 * Shows the progress of an after-sale application as a timeline in a card, below an optional card
 * with its goods. `afterSaleSteps` turns the records into steps, newest first, and each step's
 * lines and time become the content that `Timeline` draws.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AfterSaleSteps } from '@/api/shopping/afterSale';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { OrderCard } from '../OrderCard';
import { Timeline } from '../Timeline';
import { afterSaleSteps } from './progress';

type Props = { records?: AfterSaleSteps; kind: number; goods?: ReactNode[] };

/** An application's goods, and what has become of it. */
export function AfterSaleProgress({ records = {}, kind, goods = [] }: Props) {
  // Missing `records` count as an empty object, which yields no steps. The empty view then
  // replaces the whole, goods included.
  const steps = afterSaleSteps(records, kind);
  if (steps.length === 0) return <EmptyStateView img="img_no_order" content="暂无售后进度" />;
  // What remains in `look` is the title with either a glyph or a character, just what `Timeline`
  // needs. A step without lines still shows its time.
  return (
    <View style={styles.cards}>
      {goods.length > 0 && <OrderCard style={styles.goods}>{goods}</OrderCard>}
      <OrderCard>
        <Timeline
          steps={steps.map(({ lines, time, ...look }) => ({
            ...look,
            content: (
              <View style={styles.lines}>
                {lines.map((line) => (
                  <Text key={line} variant="small" selectable>
                    {line}
                  </Text>
                ))}
                <Text variant="note">{time}</Text>
              </View>
            ),
          }))}
        />
      </OrderCard>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.gap, padding: space.edge },
  goods: { paddingTop: space.edge },
  lines: { gap: 5, paddingTop: 4, paddingBottom: scaleSize(9) },
});
