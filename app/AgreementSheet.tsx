import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { UserAgreement } from '../api/start';
import { headerHeight, statusBarHeight } from '../core/headerHeight';
import { IconFont } from '../core/IconFont';
import { SCREEN_HEIGHT, scaleSize } from '../core/ScreenScale';
import { Text } from '../core/Text';
import { colors, type } from '../core/theme';
import { onBackButton } from '../platform/backButton';
import { AutoHeightPage } from '../widgets/kit/AutoHeightPage';

/** An agreement over the whole screen, for where there is no navigator yet. */
export function AgreementSheet({
  agreement,
  close,
}: {
  agreement: UserAgreement;
  close: () => void;
}) {
  const [rise] = useState(() => new Animated.Value(SCREEN_HEIGHT));
  useEffect(() => {
    Animated.timing(rise, { toValue: 0, duration: 250, useNativeDriver: true }).start();
  }, [rise]);
  useEffect(
    () =>
      onBackButton(() => {
        close();
        return true;
      }),
    [close],
  );
  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: rise }] }]}>
      <View style={styles.bar}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {agreement.agreementName}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={12}
          style={styles.close}
          onPress={close}
        >
          <IconFont name="shanchu" size={scaleSize(16)} color={colors.textFaint} />
        </TouchableOpacity>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <AutoHeightPage url={agreement.agreementUrl} spinner />
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { ...StyleSheet.absoluteFill, backgroundColor: colors.surface },
  bar: {
    height: headerHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: scaleSize(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: type.header, fontWeight: 'bold', color: colors.text },
  close: { position: 'absolute', right: 14, bottom: scaleSize(18) },
  page: { paddingHorizontal: 12, paddingBottom: 24 },
});
