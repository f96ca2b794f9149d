/*
 * Draws a line chart of daily counts for the period picked in the bar. `typeContent` decides both
 * the figures requested and the heading, and a rise of `loads` triggers a fresh request.
 */
import { useEffect } from 'react';

import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { ChartWebView } from '@/widgets/chart/ChartWebView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Heading } from '../Heading';
import { usePeriod } from './usePeriod';

/** How many people were active in the keeper's circle, or how many posts came, day by day. */
export default function StatisticsActivePersons({
  params,
}: ScreenProps<'StatisticsActivePersons'>) {
  const typeContent = params.typeContent ?? 0;
  const { period, loads, bar, picker } = usePeriod();
  const loaded = useLoaded(() =>
    HttpClient.get('station/getLifeCircleCount', { ...period, typeContent }),
  );
  const { data, reload } = loaded;
  // `useLoaded` makes the first request itself, so a `loads` of 0 is skipped; otherwise opening
  // the page would ask twice.
  useEffect(() => {
    if (loads > 0) void reload();
  }, [loads, reload]);
  // The reply maps days to counts. Keys and values are listed in the same order, so each label
  // keeps its own count.
  const counts = data ?? {};
  return (
    <>
      <Screen scroll fills={loaded} background={colors.surface} bar={bar}>
        <Heading>{typeContent === 0 ? '用户活跃人数' : '用户发帖数统计'}</Heading>
        <ChartWebView
          option={{ type: 'line', labels: Object.keys(counts), values: Object.values(counts) }}
        />
      </Screen>
      {picker}
    </>
  );
}
