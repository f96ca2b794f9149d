/*
 * Draws an image with a cover over it until its first load has ended, and pulses the whole while
 * loading. The image's own load events drive both: the start sets the pulse going, the end stops
 * it and removes the cover. A second, independent component shows a fixed picture where a post has
 * none.
 */
import { useState, type ReactNode } from 'react';
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type ImageProps,
  type ImageSourcePropType,
} from 'react-native';

import { useLoop } from '@/core/hooks/useLoop';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';

type Props = Omit<ImageProps, 'source'> & {
  /**
   * A string is taken as an address; anything else goes to `Image` as it is.
   */
  source?: string | ImageSourcePropType;
  customPlaceholder?: ReactNode;
  placeholderColor?: string;
};

/** A picture that pulses over a placeholder until it has loaded or failed. */
export function PlaceholderImage({
  source,
  customPlaceholder,
  placeholderColor = '#e3e3e3',
  style,
  ...picture
}: Props) {
  // Isn't set again after the first load, so a later change of source pulses without the cover.
  const [covered, setCovered] = useState(true);
  const [loading, setLoading] = useState(false);
  const pulse = useLoop(1200, loading);
  // Both ends give 1, so a run from 0 to 1 can begin again without a jump in opacity.
  const opacity = pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.5, 1] });
  return (
    <Animated.View style={{ opacity }}>
      <Image
        {...picture}
        source={typeof source === 'string' ? { uri: source } : source}
        style={style}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => {
          // `onLoadEnd` also follows a failed load, so the cover goes then too.
          setCovered(false);
          setLoading(false);
        }}
      />
      {covered && (
        <View style={StyleSheet.absoluteFill}>
          {customPlaceholder ?? (
            <View style={[styles.fill, { backgroundColor: placeholderColor }]} />
          )}
        </View>
      )}
    </Animated.View>
  );
}

/** Stands in for a post's missing picture. */
export function NoPicturePlaceholder() {
  return <Image source={pictures.img_no_photo} style={styles.none} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  none: {
    alignSelf: 'center',
    width: 81.75,
    height: 50,
    marginTop: scaleSize(12),
    borderRadius: 4,
  },
});
