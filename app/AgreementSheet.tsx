/*
 * Shows the web page of one agreement in a sheet that slides up from the bottom edge. The outer
 * component opens the overlay, and the inner one, drawn inside it, reads the overlay's progress
 * and turns it into a position. The back button and the cross both end in the caller's `close`, so
 * the sheet stays until the caller stops drawing it.
 */
import { Animated, ScrollView, StyleSheet } from 'react-native';

import type { UserAgreement } from '@/api/common/start';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_HEIGHT, scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Overlay, useOverlayProgress } from '@/widgets/kit/overlays/Overlay';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';

type Props = { agreement: UserAgreement; close: () => void };

/** An agreement over the whole screen, for where there is no navigator yet. */
export function AgreementSheet(props: Props) {
  return (
    <Overlay onBack={props.close} duration={250}>
      <Sheet {...props} />
    </Overlay>
  );
}

function Sheet({ agreement, close }: Props) {
  // At progress 0 the sheet stands a whole screen height too low and is out of sight, at 0.5 half
  // of that, and at 1 it is in place.
  const sunk = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [SCREEN_HEIGHT, 0],
  });
  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: sunk }] }]}>
      <ScreenBar
        title={agreement.agreementName}
        right={
          <DebouncedTouchable accessibilityLabel="关闭" hitSlop={12} Click={close}>
            <IconFont name="shanchu" size={scaleSize(16)} color={colors.textFaint} />
          </DebouncedTouchable>
        }
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <AutoHeightPage url={agreement.agreementUrl} spinner />
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.surface },
  page: { paddingHorizontal: 12, paddingBottom: 24 },
});
