/*
 * Gives the application's screens their shared look: a scrolling page with a gradient button at
 * its foot, white cards and thin dividing lines. `FormFrame` takes the form as children and
 * reports the foot button through `onSubmit`; checking and sending stay with the caller.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { hairline } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';

type Props = { button: string; busy?: boolean; onSubmit: () => void; children: ReactNode };

/** A page of the application, with its button at the foot. */
export function FormFrame({ button, busy, onSubmit, children }: Props) {
  // The spinner is a sibling after `Screen`, so it lies over the whole page, button included, and
  // does not scroll with the form. Callers that leave `busy` out, such as the contract screen,
  // show no spinner.
  return (
    <>
      <Screen
        scroll
        style={styles.page}
        foot={
          <FootButton color="#4E93FD" fadesTo={accents.errand.main} onPress={onSubmit}>
            {button}
          </FootButton>
        }
      >
        {children}
      </Screen>
      {busy && (
        <ActivityIndicator
          size="large"
          color={colors.textFaint}
          accessibilityLabel="正在提交"
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

export const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: 8 },
  card: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: colors.surface },
  line: { borderTopWidth: hairline, borderColor: colors.line },
});
