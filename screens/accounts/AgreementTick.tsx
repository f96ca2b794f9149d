/*
 * Draws a tick box with links to two agreements. It keeps no state: a press anywhere on the row
 * but the links passes the opposite of `on` to onChange, and the tick changes when the parent
 * passes the new value back.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { IconFont } from '../../core/IconFont';
import { openAgreement } from '../../core/openAgreement';
import { scaleSize, setSpText } from '../../core/ScreenScale';
import { Text } from '../../core/Text';
import { colors } from '../../core/theme';

type Props = { on: boolean; onChange: (on: boolean) => void };

/** The tick without which nobody signs in, and both agreements to read. */
export function AgreementTick({ on, onChange }: Props) {
  // The row isn't one accessible element, so that a screen reader can reach the tick and both
  // links separately.
  return (
    <Pressable accessible={false} style={styles.row} onPress={() => onChange(!on)}>
      <View
        accessible
        accessibilityRole="checkbox"
        accessibilityLabel="已阅读并同意平台协议"
        aria-checked={on}
        style={[styles.tick, on && styles.ticked]}
      >
        {on && <IconFont name="duihao" size={scaleSize(7)} color={colors.textOnAccent} />}
      </View>
      <Text style={styles.text}>已阅读并同意</Text>
      <Agreement index={0}>《Tavimo平台协议》</Agreement>
      <Text style={styles.text}>和</Text>
      <Agreement index={1}>《Tavimo平台隐私协议》</Agreement>
    </Pressable>
  );
}

/**
 * Nested in the row, it takes the touch with its own onPress, so opening an agreement doesn't flip
 * the tick.
 */
function Agreement({ index, children }: { index: 0 | 1; children: string }) {
  return (
    <Text
      accessibilityRole="link"
      style={[styles.text, styles.link]}
      onPress={() => openAgreement(0, index)}
    >
      {children}
    </Text>
  );
}

/**
 * `ticked` follows `tick` in the style array, so its colours win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: scaleSize(18), paddingBottom: 12 },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(13),
    height: scaleSize(13),
    marginRight: 6,
    marginBottom: 3,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: scaleSize(7),
    backgroundColor: colors.surface,
  },
  ticked: { borderColor: colors.text, backgroundColor: colors.text },
  text: { fontSize: setSpText(11), lineHeight: scaleSize(20), color: colors.textFaint },
  link: { fontWeight: 'bold', color: colors.text },
});
