/*
 * Shows the guide pictures in a carousel with a skip button, and lays the consent dialog over them
 * until the user agrees. The guide ends through `onEnd` in three ways: by the skip button, by the
 * countdown once it is at 0 and consent is given, or on consent when there are no pictures. The
 * countdown starts only when pictures have come, so late ones still get their full time.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { Image, PixelRatio, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { GuidePicture } from '@/api/common/start';
import { useNewest } from '@/core/hooks/useNewest';
import { scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { leaveApp } from '@/platform/leaveApp';
import { RovaviZereruvezi } from '@/platform/RovaviZereruvezi';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { ConsentDialog } from './ConsentDialog';
import { loadGuide } from './start';

/** The server's pictures for someone who is new, under the question for consent. */
export function Guide({ onEnd }: { onEnd: () => void }) {
  // Undefined means not answered yet, and an empty list means that there is nothing to show. Only
  // the empty list may end the guide early.
  const [pictures, setPictures] = useState<GuidePicture[]>();
  const [agreed, setAgreed] = useState(false);
  const count = useSkipCountdown({ running: !!pictures?.length, agreed, onEnd });
  const height = useScreenHeight();
  // The parent hands over a new function each time it draws, and the effect below depends on this
  // one.
  const end = useNewest(onEnd);

  // `void` keeps the promise from being returned, since React would take it for the effect's
  // cleanup.
  useEffect(() => void loadGuide().then(setPictures), []);
  const nothingToShow = pictures?.length === 0;
  // Without pictures the countdown never runs, so nothing else would end the guide after consent.
  useEffect(() => {
    if (nothingToShow && agreed) end();
  }, [nothingToShow, agreed, end]);

  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      {!!pictures?.length && (
        <Carousel
          pages={pictures.map(({ guidePictureUrl }) => (
            <Image
              key={guidePictureUrl}
              source={{ uri: guidePictureUrl }}
              resizeMode="cover"
              style={styles.picture}
            />
          ))}
          width={SCREEN_WIDTH}
          height={height}
          interval={2000}
          dotsBottom={scaleSize(24)}
        />
      )}
      <TouchableOpacity accessibilityRole="button" style={styles.skip} onPress={onEnd}>
        <Text style={styles.skipText}>跳过 {count}</Text>
      </TouchableOpacity>
      {!agreed && <ConsentDialog refuse={leaveApp} agree={() => setAgreed(true)} />}
    </View>
  );
}

/** Counts down from 5 once a second; past 0 the guide ends as soon as the user has agreed. */
function useSkipCountdown({
  running,
  agreed,
  onEnd,
}: {
  running: boolean;
  agreed: boolean;
  onEnd: () => void;
}) {
  const [count, setCount] = useState(5);
  // Five ticks bring 5 down to 0 and the sixth can end the guide. Without consent the count stays
  // at 0 and each later tick looks again, so the guide ends within about a second of the user
  // agreeing.
  const tick = useNewest(() => {
    if (count > 0) setCount(count - 1);
    else if (agreed) onEnd();
  });
  useEffect(() => {
    if (!running) return;
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [running, tick]);
  return count;
}

/** Pictures reach under the system's bars where the phone tells how high the screen is. */
function useScreenHeight() {
  // An estimate until the phone answers: a window 360 wide and 720 high has a ratio of 2, so with
  // a status bar of 30 the height becomes 750.
  const tall = SCREEN_HEIGHT / SCREEN_WIDTH > 1.8 && statusBarHeight >= 25;
  const [height, setHeight] = useState(SCREEN_HEIGHT + (tall ? statusBarHeight : 0));
  useEffect(() => {
    // The answer is in pixels: 2400 at a density of 3 makes 800. If it is 0 or fails, the estimate
    // stays.
    RovaviZereruvezi.getHeight().then(
      (pixels) => pixels && setHeight(pixels / PixelRatio.get()),
      () => undefined,
    );
  }, []);
  return height;
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.surface },
  picture: { width: '100%', height: '100%' },
  skip: {
    position: 'absolute',
    top: statusBarHeight + scaleSize(16),
    right: scaleSize(16),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(5),
    borderRadius: scaleSize(14),
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  skipText: { color: '#fff', fontSize: type.body },
});
