/*
 * Lists a station's text message top-ups by month, with the amount spent in each. `useLoadedMonth`
 * loads the records and gives back `chooseMonth`, which the picker calls with the month picked.
 * The `month` in the loaded data then decides the layout: without one, this month and the last are
 * drawn, otherwise only the chosen month. Every section title opens the same picker.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { SmsTopUpRecord } from '@/api/station/stationAdmin';
import { now } from '@/core/clock';
import { fieldsOf, format, timeOf } from '@/core/format/dates';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { RecordRow } from '@/widgets/kit/lists/RecordRow';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoadedMonth } from '@/widgets/kit/page/useLoadedMonth';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';

/**
 * Gives the label of the previous month with its year, so in June 2024 it is "2024-5". In January
 * the step back leaves the year, and the code relies on `timeOf` to carry it into December of the
 * year before.
 */
function lastMonthLabel() {
  const { year, month } = fieldsOf(now());
  return format(timeOf(year, month - 1), 'yyyy-M');
}

/** The top-ups of this month and the one before, or of one chosen month. */
export default function UpCecordsPage({ params }: ScreenProps<'UpCecordsPage'>) {
  // The function is passed without being called, so React runs it once at the first render. The
  // label then stays the same for as long as the page is mounted, even past the end of a month.
  const [lastMonth] = useState(lastMonthLabel);
  // `assignTime` comes from the hook and is the only part of the request that changes; the station
  // stays the one the page was opened with.
  const [topUps, chooseMonth] = useLoadedMonth((assignTime) =>
    HttpClient.post('station/shortMessageInfoDetail', {
      assignTime,
      serviceStationId: params.serviceStationId ?? '',
    }),
  );
  const picker = useRef<DialogHandle>(null);
  // The picker is opened through its handle, so the page keeps no flag for it. The optional call
  // makes a tap do nothing while the picker isn't mounted.
  const choose = () => void picker.current?.show();

  return (
    <>
      <Screen scroll loaded={topUps} background={colors.surface}>
        {({ month, ...months }) => (
          <>
            <Month
              title={month ? `${month}月` : '本月'}
              total={months.currentMonthTotalUse}
              records={months.currentMonthServiceStationMessageInfoDetailDto}
              onPress={choose}
            />
            {!month && (
              <Month
                title={`${lastMonth}月`}
                total={months.lastMonthTotalUse}
                records={months.lastMonthServiceStationMessageInfoDetailDto}
                onPress={choose}
              />
            )}
          </>
        )}
      </Screen>
      <MonthPicker
        ref={picker}
        accent={accents.station.main}
        month={topUps.data?.month || format(now(), 'yyyy-MM')}
        startYear={1990}
        onPick={chooseMonth}
      />
    </>
  );
}

type MonthProps = {
  title: string;
  /**
   * Drawn as it arrives, with 0 when it is missing. It isn't added up from `records`, so the two
   * agree only as far as the server's reply does.
   */
  total?: string;
  /**
   * Missing and empty are treated alike: both show the line that says there is no data.
   */
  records?: SmsTopUpRecord[];
  onPress: () => void;
};

/**
 * One month's band with its rows below. The rows are keyed by position, which is enough while they
 * are only displayed; rows with a state of their own would need a key taken from the record.
 */
const Month = ({ title, total, records, onPress }: MonthProps) => (
  <>
    <View style={styles.band}>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={10}
        style={styles.title}
        onPress={onPress}
      >
        <Text variant="title" bold>
          {title}
        </Text>
        <IconFont name="down" size={scaleSize(9)} color={colors.textSoft} />
      </TouchableOpacity>
      <Text variant="small" color="faint">
        支出 ￥ {total ?? 0}
      </Text>
    </View>
    {records?.map((record, index) => (
      <RecordRow
        key={index}
        leftText={record.rechargeQuantity}
        time={record.createDate}
        rightText={record.rechargeUnitPrice}
        color={colors.text}
        viewStyle={styles.record}
      />
    ))}
    {!records?.length && (
      <Text variant="small" color="faint" center style={styles.none}>
        暂无数据
      </Text>
    )}
  </>
);

/**
 * A record is 40 narrower than the screen and centred, which leaves 20 on each side and lines it
 * up with the band's horizontal padding of 20. Change both together.
 */
const styles = StyleSheet.create({
  band: { gap: 4, paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.page },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  record: { alignSelf: 'center', width: SCREEN_WIDTH - 40 },
  none: { lineHeight: scaleSize(60) },
});
