import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { businesses, type Business } from './orderModel';

type Props = {
  business: Business;
  /** "time" is the grey line above a freight order's addresses. */
  at: 'start' | 'end' | 'time';
  children?: string;
  distance?: string;
  /** Not cut: for pages where somebody goes by the address. */
  whole?: boolean;
  contact?: { contactUser: string; contactPhone: string };
};

/** An address behind its dot: a ring for freight, filled for errands. */
export function StopLine({ business, at, children, distance, whole, contact }: Props) {
  const { color, endColor } = businesses[business];
  const borderColor = { start: color, end: endColor, time: colors.textFaint }[at];
  return (
    <View>
      <View style={styles.line}>
        <View
          style={[
            styles.dot,
            { borderColor },
            business === 'e' && { backgroundColor: borderColor },
          ]}
        />
        <Text variant="label" numberOfLines={whole ? undefined : 1} style={styles.address}>
          {children}
        </Text>
        {!!distance && (
          <Text variant="small" color="faint">
            {distance}
          </Text>
        )}
      </View>
      {contact && (
        <Text variant="small" color="faint" style={styles.contact}>
          {`${contact.contactUser}\u00a0\u00a0${contact.contactPhone}`}
        </Text>
      )}
    </View>
  );
}

const dot = scaleSize(8);
const gap = 8;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap },
  dot: { width: dot, height: dot, borderWidth: 2, borderRadius: dot },
  address: { flex: 1 },
  contact: { marginTop: 2, marginLeft: dot + gap },
});
