/*
 * Lays out a consent line with links to the two agreements. The tick itself is held by the parent,
 * which decides what may not go on without it.
 */
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import { useNav } from '@/core/navigation/useNav';
import { Consent } from '@/widgets/kit/forms/Consent';

/**
 * LoginPage keeps this value and checks it both for the slide bar and for WeChat.
 */
type Props = { on: boolean; onChange: (on: boolean) => void };

/** The tick without which nobody signs in, and both agreements to read. */
export function AgreementTick({ on, onChange }: Props) {
  return (
    <Consent on={on} onChange={onChange} label="已阅读并同意平台协议" style={styles.row}>
      <Text style={styles.text}>已阅读并同意</Text>
      <Agreement index={0}>《Tavimo平台协议》</Agreement>
      <Text style={styles.text}>和</Text>
      <Agreement index={1}>《Tavimo平台隐私协议》</Agreement>
    </Consent>
  );
}

/**
 * Both links open agreement 0 and differ in the index alone: 0 for the platform's terms, 1 for its
 * privacy terms.
 */
function Agreement({ index, children }: { index: 0 | 1; children: string }) {
  const nav = useNav();
  return (
    <Text
      accessibilityRole="link"
      style={[styles.text, styles.link]}
      onPress={() => openAgreement(nav, 0, index)}
    >
      {children}
    </Text>
  );
}

/**
 * A link is drawn with both styles, the later one replacing just the colour and adding weight.
 */
const styles = StyleSheet.create({
  row: { paddingTop: scaleSize(18), paddingBottom: 12 },
  text: { fontSize: type.note, lineHeight: scaleSize(20), color: colors.textFaint },
  link: { fontWeight: 'bold', color: colors.text },
});
