/*
 * Shows the time left until a date in boxes parted by colons, and reports when it has run out. An
 * interval compares the date with the app's clock once a second and stores the difference, which
 * `countdownParts` splits into padded texts for drawing. Because nothing is counted down, ticks
 * lost while the app was paused do no harm.
 */
import { Fragment, useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { now } from '@/core/clock';
import { parseTime } from '@/core/format/dates';
import { useNewest } from '@/core/hooks/useNewest';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  /** The end, as "yyyy-MM-dd HH:mm:ss". */
  date: string;
  /** 0 leaves the hours out while there are none. */
  source?: number;
  onEnd?: () => void;
  btnBox?: StyleProp<ViewStyle>;
  defaultTime?: StyleProp<TextStyle>;
  defaultColon?: StyleProp<TextStyle>;
};

/** The time left until `date`; it stops at its last second. */
export function CountdownView({
  date,
  source = 0,
  onEnd,
  btnBox,
  defaultTime,
  defaultColon,
}: Props) {
  // An unreadable date gives NaN, which `|| 0` turns into 0; a past one is raised to 0.
  const [seconds, setSeconds] = useState(() => Math.max(0, secondsUntil(date) || 0));
  const end = useNewest(() => onEnd?.());
  useEffect(() => {
    // NaN > 0 is false, so without this the first tick would report an end.
    if (Number.isNaN(secondsUntil(date))) return;
    const tick = () => {
      const left = secondsUntil(date);
      if (left > 0) return setSeconds(left);
      // Stopping here keeps `end` to one call for each run of the effect. `timer` is declared
      // below, but is set before a tick can run.
      clearInterval(timer);
      // Not what it showed before the phone slept.
      setSeconds((shown) => Math.min(shown, 1));
      end();
    };
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [date, end]);
  return (
    <View style={styles.row}>
      {countdownParts(seconds, source !== 0).map((part, index) => (
        <Fragment key={index}>
          {index > 0 && <Text style={[styles.text, defaultColon]}>:</Text>}
          <View style={[styles.box, btnBox]}>
            <Text style={[styles.text, defaultTime]}>{part}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Both times are cut to whole seconds before subtracting, so the result is whole too.
 */
const secondsUntil = (date: string) =>
  Math.floor(parseTime(date) / 1000) - Math.floor(now() / 1000);

/** Days only beyond 24 hours; hours when there are any, below days, or `always`. */
export function countdownParts(seconds: number, always = false) {
  // 86400 seconds give 24:00:00, and 86401 give 01:00:00:01.
  const days = seconds > 86400 ? Math.floor(seconds / 86400) : 0;
  const hours = Math.floor((seconds - days * 86400) / 3600);
  return [
    ...(days ? [days] : []),
    ...(days || hours || always ? [hours] : []),
    Math.floor((seconds % 3600) / 60),
    seconds % 60,
  ].map((part) => String(part).padStart(2, '0'));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { borderRadius: 3 },
  text: {
    marginHorizontal: 1,
    fontSize: type.label,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: colors.link,
  },
});
