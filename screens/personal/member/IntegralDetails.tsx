/*
 * Lists a member's points by month, under a panel with the points available. The month loader
 * fetches the entries and hands them over together with the month they belong to. Picking a month
 * sends a new request, while changing the tab only sorts the loaded entries anew. Pressing a
 * section's title opens the month picker.
 */
import { useRef, useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { MonthSection } from '@/widgets/kit/lists/MonthSection';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoadedMonth } from '@/widgets/kit/page/useLoadedMonth';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';
import { pointsSections, pointsTabs } from './pointsLedger';

export default function IntegralDetails({ back }: ScreenProps<'IntegralDetails'>) {
  // The clock function itself is passed, so React calls it once on the first render. The sections
  // are then dated from the same moment however often the page renders.
  const [openedAt] = useState(now);
  const [tab, setTab] = useState(0);
  // The first request carries an empty assignTime. After a month was picked and loaded, later
  // refreshes ask for that month; a pick that failed leaves the earlier one in force.
  const [ledger, chooseMonth] = useLoadedMonth((assignTime) =>
    HttpClient.post('userPersonalCenter/getUserIntegrationDetail', { assignTime }),
  );
  // The picker is opened through this handle rather than by state; before it is mounted the call
  // does nothing.
  const months = useRef<DialogHandle>(null);
  const pickMonth = () => void months.current?.show();
  const bar = (
    <ImageBackground source={pictures.bg_jifen_01} resizeMode="stretch" imageStyle={styles.picture}>
      <ScreenBar
        title="积分明细"
        back={back}
        bold
        tint={colors.textOnAccent}
        style={styles.clear}
      />
    </ImageBackground>
  );
  // The month is taken from the loaded data, not from the last pick, so titles keep naming the
  // rows shown when a request fails. The picker sits beside the scrolling page, outside the part
  // that needs loaded data.
  return (
    <>
      <Screen scroll loaded={ledger} statusBar="light" background={colors.surface} bar={bar}>
        {({ month, ...points }) => (
          <>
            <ImageBackground source={pictures.bg_jifen_02} style={styles.panel}>
              <Text color="white" bold style={styles.available}>
                {points.availableIntegration ?? 0}
              </Text>
            </ImageBackground>
            <View style={styles.card}>
              <StatusTabs tabs={pointsTabs} chosen={tab} choose={setTab} />
              {pointsSections(points, month, tab, openedAt).map((section) => (
                <MonthSection key={section.title} {...section} onPressTitle={pickMonth} />
              ))}
            </View>
          </>
        )}
      </Screen>
      <MonthPicker
        ref={months}
        accent={accents.station.main}
        month={ledger.data?.month}
        onPick={chooseMonth}
      />
    </>
  );
}

/**
 * Used twice: the card moves up by this much over the panel, and the panel pads its bottom by the
 * same, so the number stays centred in the part left visible.
 */
const overlap = scaleSize(28);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  clear: { backgroundColor: 'transparent' },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SCREEN_WIDTH,
    height: (SCREEN_WIDTH * 119) / 375,
    paddingBottom: overlap,
  },
  available: { fontSize: setSpText(38) },
  card: {
    marginTop: -overlap,
    paddingTop: 4,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
});
