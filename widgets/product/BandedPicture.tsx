/*
 * Lays a picture and a band of text on a ground of set size, leaving out either one when its
 * string is missing or empty.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = { uri?: string; size: number; band?: string };

/** A product's square picture with a word across its foot; without a picture, a grey square. */
export function BandedPicture({ uri, size, band }: Props) {
  const square = { width: size, height: size };
  return (
    <View style={[styles.ground, square]}>
      {!!uri && <Picture uri={uri} style={square} />}
      {!!band && (
        <Text variant="note" color="white" bold center style={styles.band}>
          {band}
        </Text>
      )}
    </View>
  );
}

/**
 * Picture and band have no rounding of their own here; `overflow: 'hidden'` on the ground cuts
 * both to its corners.
 */
const styles = StyleSheet.create({
  ground: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.page },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 3,
    backgroundColor: colors.backdrop,
  },
});
