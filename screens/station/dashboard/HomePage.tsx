/*
 * Opens the station's work: sales figures on top, a grid of entries to other screens, and a row of
 * counters for its sales orders. The figures and the prompt for unread messages are two separate
 * requests, so one can fail without taking the other along. Both are read again on coming back,
 * because the screens opened from here change what they report. Entries and counters are described
 * in a list elsewhere, and this component turns a press on them into a route with its params.
 */
import { StyleSheet, View } from 'react-native';

import { messageTypes } from '@/api/personal/messages';
import type { Dashboard } from '@/api/station/stationHome';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { AnyScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { BusinessPill } from '../BusinessPill';
import { EntryGrid } from '../EntryGrid';
import { Heading } from '../Heading';
import { counters, entriesOf } from './entries';
import { SalesCard } from './SalesCard';

const { order, system, chat, product } = messageTypes;
/**
 * These are the kinds of message that can light the dot on the message entry; on the wire the
 * lists become comma-separated strings.
 */
const stationMessages = { messageTypeSet: [order, system, chat, product], chatRoleList: [5] };

/** The station's dashboard. Its entries also serve when the figures didn't come. */
export default function HomePage({ back }: AnyScreenProps) {
  const { open } = useNav();
  const figures = useLoaded<Dashboard>(
    () => HttpClient.get('order/status/getStationAppInformation', {}),
    {},
  );
  const prompt = useLoaded(() =>
    HttpClient.get('commonMessage/serviceStationMessagePrompt', stationMessages),
  );
  // An order sent off or a message read on another screen changes a counter or the dot, which
  // would otherwise keep its old value here.
  useReturned(figures.reread);
  useReturned(prompt.reread);
  // Without figures each field is undefined: the counters stay blank, the ids passed on to other
  // screens are missing, and the pill shows the station as closed, because it wants a
  // businessStatus of exactly 0.
  const station = figures.data ?? {};
  // Joined into one promise, so that pulling down renews both and is finished when the slower one
  // is.
  const reload = () => Promise.all([figures.reload(), prompt.reload()]);

  // The same three params go to whichever route was pressed. The entry's type is derived from
  // entriesOf, so it follows changes made there.
  const enter = ({ route }: ReturnType<typeof entriesOf>[number]) => {
    open(route, {
      serviceStationId: station.serverStationId,
      lifeCircleId: station.lifeCircleId,
      source: 'ServiceStation',
    });
  };

  const bar = (
    <ScreenBar back={back}>
      <View style={styles.name}>
        <Text variant="header" bold numberOfLines={1} style={styles.shrinks}>
          {station.serviceStationName}
        </Text>
        <BusinessPill open={station.businessStatus === 0} />
      </View>
    </ScreenBar>
  );
  // A counter's field serves as key, as test id and as the name of the number in the station's
  // figures. What is left of it after title, field and route are taken out becomes the params of
  // the list: the one for finished orders passes index 4 and orderStatus 4.
  return (
    <Screen scroll bar={bar} loaded={figures} onRefresh={reload} style={styles.page}>
      <SalesCard station={station} />
      <EntryGrid
        columns={4}
        entries={entriesOf(station, prompt.data?.unreadMessages)}
        onPress={enter}
      />
      <Heading title="销售订单" />
      <View style={styles.counters}>
        {counters.map(({ title, field, route, ...list }) => (
          <DebouncedTouchable
            key={field}
            testID={field}
            style={styles.counter}
            Click={() => open(route, list)}
          >
            <Text variant="note">{title}</Text>
            <Text variant="title" bold style={styles.number}>
              {station[field]}
            </Text>
          </DebouncedTouchable>
        ))}
      </View>
    </Screen>
  );
}

/**
 * The number has a fixed height, so the row keeps its size while the figures are missing and
 * doesn't jump when they come.
 */
const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  page: { padding: space.edge },
  counters: { flexDirection: 'row', borderRadius: 10, backgroundColor: colors.surface },
  counter: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: scaleSize(16) },
  number: { height: scaleSize(20), lineHeight: scaleSize(20) },
});
