import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { accents, colors, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Screen } from '@/widgets/kit/page/Screen';

type Props = { button: string; busy?: boolean; onSubmit: () => void; children: ReactNode };

/** A page of the application, with its button at the foot. */
export function FormFrame({ button, busy, onSubmit, children }: Props) {
  return (
    <>
      <Screen
        scroll
        style={styles.page}
        foot={
          <View style={styles.foot}>
            <GradientButton
              click={onSubmit}
              time={0}
              gradientColor1="#4E93FD"
              gradientColor2={accents.errand.main}
              x={1}
              y={0}
              radius={scaleSize(22)}
              formbtnStyle={styles.button}
              fontStyle={styles.label}
            >
              {button}
            </GradientButton>
          </View>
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
  foot: { alignItems: 'center', paddingVertical: space.gap },
  button: { width: SCREEN_WIDTH - 40, height: scaleSize(44) },
  label: { fontSize: type.title },
});
