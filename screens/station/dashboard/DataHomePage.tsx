/*
 * Charts a station's income by day and by kind for the last 7 days, the last 30 or a chosen month.
 * A press on a tab either loads at once or, for the month, opens a picker whose result triggers
 * the load. What to ask for is kept in a ref that the loader reads, and the answer carries the
 * caption of the month it belongs to. Marked tab and shown figures can thus differ for a while,
 * but caption and figures can't.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { incomePeriods, type IncomeAnalysis, type IncomeKind } from '@/api/station/stationHome';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ChartWebView } from '@/widgets/chart/ChartWebView';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';

/** In the order of `incomePeriods`. */
const periodTitles = ['近7日', '近30日', '自定义'];
/**
 * Used for the ring when the reply brings no colours of its own.
 */
const usualColors = ['#FFD1A0', '#95CBFF', '#FF6C6A', '#5D77FC', '#FF9595'];
const accent = accents.station.main;

/** The station's income by day and by kind. */
export default function DataHomePage() {
  const [marked, setMarked] = useState<number>(incomePeriods.week);
  const [month, setMonth] = useState('');
  // A ref and not state, because load changes it and reloads straight away; new state would be
  // seen only after the next render, and the old period would be requested again. The key moth is
  // what the server expects, so its spelling has to stay.
  const wanted = useRef({ collation: marked, moth: '', year: '' });
  // The month travels with its figures: "自定义" is marked before one is chosen.
  const income = useLoaded<IncomeAnalysis & { caption?: string }>(async () => {
    // Taken before the await, so the caption describes this request even if another period is
    // chosen while it is under way.
    const { collation, year, moth } = wanted.current;
    const reply = await HttpClient.get(
      'order/status/serviceStationAppDataAnalysis',
      wanted.current,
    );
    // Number drops the leading zero: year 2020 with moth 02 becomes 2020年2月. The other two periods
    // get no caption, although year and moth may still be set from an earlier choice.
    const caption = collation === incomePeriods.month ? `${year}年${Number(moth)}月` : undefined;
    return reply.state === 200 ? { ...reply, data: { ...reply.data, caption } } : reply;
  }, {});
  // Only the given fields are replaced. After a month was picked, switching to 30 days changes
  // collation and still sends that year and moth along.
  const load = (fields: Partial<typeof wanted.current>) => {
    wanted.current = { ...wanted.current, ...fields };
    void income.reload();
  };

  const picker = useRef<DialogHandle>(null);
  // The period is the tab's index and goes out as collation, which is why the titles must keep
  // their order. Pressing the marked tab again loads nothing, except that the month tab opens its
  // picker each time. If the picker is cancelled, the tab stays marked over the old figures; a
  // press on either other tab then loads, since marked has changed.
  const choose = (period: number) => {
    setMarked(period);
    if (period === incomePeriods.month) void picker.current?.show();
    else if (period !== marked) load({ collation: period });
  };
  // Gets the month in the form 2020-02 and splits it into the two fields of the request. The whole
  // string is kept as well, so that the picker opens on it next time; before the first choice it
  // opens on the current month.
  const pick = (picked: string) => {
    const [year, moth] = picked.split('-');
    setMonth(picked);
    load({ collation: incomePeriods.month, year, moth });
  };

  // Missing data becomes an empty object, so the charts are drawn with empty lists and the rows by
  // kind are left out.
  const { data = {} } = income;
  const sliceColors = data.colorList ?? usualColors;
  return (
    <>
      <Screen scroll fills={income}>
        <View style={styles.periods}>
          {periodTitles.map((title, period) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              aria-selected={period === marked}
              activeOpacity={0.7}
              style={[styles.period, period === marked && styles.marked]}
              onPress={() => choose(period)}
            >
              <Text variant="body" color={period === marked ? accent : 'text'}>
                {title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
        <View style={styles.section}>
          <Title text="每日收益" caption={data.caption} />
          <ChartWebView
            height={scaleSize(200)}
            option={{
              type: 'line',
              valueAxis: false,
              labels: data.dailyIncomeTimeDtoList ?? [],
              values: data.dailyIncomeDtoList ?? [],
            }}
          />
        </View>
        <View style={styles.section}>
          <Title text="收入统计" />
          <View style={styles.ring}>
            <ChartWebView
              height={138}
              option={{ type: 'ring', slices: data.dailyIncomeMap ?? [], colors: sliceColors }}
            />
          </View>
          {data.incomeStatisticsList?.map((kind, index) => (
            <KindRow key={kind.incomeType} kind={kind} first={index === 0} />
          ))}
        </View>
      </Screen>
      <MonthPicker
        ref={picker}
        accent={accent}
        month={month || format(now(), 'yyyy-MM')}
        startYear={1990}
        onPick={pick}
      />
    </>
  );
}

const Title = ({ text, caption }: { text: string; caption?: string }) => (
  <View style={styles.title}>
    <Text variant="title" bold role="heading">
      {text}
    </Text>
    {!!caption && <Text variant="note">{caption}</Text>}
  </View>
);

/**
 * The first row goes without a line on top, so lines appear between rows and not under the ring.
 */
const KindRow = ({ kind, first }: { kind: IncomeKind; first: boolean }) => (
  <View style={[styles.kind, !first && styles.divided]}>
    <View style={styles.names}>
      <Text variant="label">{kind.incomeType}</Text>
      <Text variant="note">{kind.percent}</Text>
    </View>
    <Text variant="title" bold>
      ￥{kind.amountOfMoney}
    </Text>
  </View>
);

/**
 * Without as const the values would be typed as plain strings, which the style types don't accept
 * once this is spread into them.
 */
const spread = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
} as const;

/**
 * The ring chart is 138 high in a box of 178, which leaves 20 above and below it.
 */
const styles = StyleSheet.create({
  periods: { flexDirection: 'row', gap: 12, padding: space.edge, backgroundColor: colors.surface },
  period: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(30),
    borderRadius: scaleSize(15),
    backgroundColor: colors.page,
  },
  marked: { backgroundColor: '#FFE5E5' },
  section: { marginTop: space.gap, backgroundColor: colors.surface },
  title: { ...spread, paddingTop: scaleSize(14), paddingHorizontal: 16 },
  ring: { height: 178, justifyContent: 'center' },
  kind: { ...spread, marginHorizontal: 16, paddingVertical: scaleSize(11) },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  names: { gap: 3 },
});
