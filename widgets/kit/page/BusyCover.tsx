import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/core/look/theme';

/** A spinner over the whole of its parent, which takes no taps meanwhile. */
export const BusyCover = ({ veiled }: { veiled?: boolean }) => (
  <View style={[styles.cover, veiled && styles.veil]}>
    <ActivityIndicator size="large" color={colors.textFaint} accessibilityLabel="正在加载" />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(255,255,255,0.7)' },
});
