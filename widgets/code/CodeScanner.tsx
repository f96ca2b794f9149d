import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { settings } from '@/core/settings';
import { CodeCamera } from '@/platform/codeCamera';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';
import { CodeByHand } from './CodeByHand';

type Props = {
  /** The camera runs only while this holds. */
  active: boolean;
  torch?: boolean;
  /** Called again and again while a code is in view. */
  onRead: (text: string) => void;
  /** What lies over the camera's picture. */
  children?: ReactNode;
};

/** Reads QR and bar codes with the camera, over the whole of its parent. */
export function CodeScanner({ active, torch = false, onRead, children }: Props) {
  const [unavailable, setUnavailable] = useState(false);
  return (
    <View style={styles.dark}>
      {active && !unavailable && (
        <CodeCamera torch={torch} onRead={onRead} onUnavailable={() => setUnavailable(true)} />
      )}
      <KeyboardRoom>
        <View style={styles.room}>
          {children}
          <View style={styles.foot}>
            {unavailable && (
              <Text accessibilityRole="alert" style={styles.notice}>
                无法使用相机
              </Text>
            )}
            {settings.sandbox && <CodeByHand onRead={onRead} />}
          </View>
        </View>
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, backgroundColor: '#1b1b1d' },
  room: { flex: 1 },
  foot: { position: 'absolute', left: 20, right: 20, bottom: 40, gap: 14 },
  notice: { fontSize: type.title, color: colors.textOnAccent, textAlign: 'center' },
});
