import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import type { Position } from '@/core/position';
import { MapMarker } from './MapView';

type Props = {
  position: Position;
  picture: PictureName;
  /** Text in a bubble above the picture; a component that gives text may tick by itself. */
  label?: ReactNode;
  /** White on grey instead of `color` on white. */
  dark?: boolean;
  color?: string;
};

/** The usual marker. Its `testID` is the picture's name. */
export function MapPin({ position, picture, label, dark, color = accents.freight.main }: Props) {
  return (
    <MapMarker position={position} testID={picture}>
      {!!label && (
        <View style={[styles.bubble, dark && styles.dark]}>
          <Text numberOfLines={1} style={[styles.label, { color: dark ? colors.surface : color }]}>
            {label}
          </Text>
        </View>
      )}
      <Image source={pictures[picture]} resizeMode="contain" style={styles.picture} />
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    minWidth: scaleSize(48),
    marginBottom: 3,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 5px rgba(0,0,0,0.2)',
  },
  dark: { backgroundColor: 'rgba(60,60,60,0.88)' },
  label: { fontSize: type.note, fontWeight: 'bold' },
  picture: { width: scaleSize(42), height: scaleSize(42) },
});
