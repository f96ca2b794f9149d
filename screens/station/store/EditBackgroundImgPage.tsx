/*
 * Shows the picture passed in `params` and lets the header action replace it. `replacePicture`
 * picks, crops and saves; the page then swaps its own copy of the address, so the new picture
 * appears without a reload.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';
import { replacePicture } from './replacePicture';

/** One picture of a station's shop or life circle, and the way to replace it. */
export default function EditBackgroundImgPage({ params }: ScreenProps<'EditBackgroundImgPage'>) {
  const [shown, setShown] = useState(params.imgUrl ?? '');

  const [replace, busy] = useSubmit(async () => {
    // Gives undefined when nothing was picked or the save was refused, and then the old picture
    // stays.
    const picture = await replacePicture(params.param, params.serviceStationLifeCircleId);
    if (picture) setShown(picture);
  });
  useHeaderActions({ switchRight: replace });

  return (
    <Screen>
      <View style={styles.frame}>
        {!!shown && (
          <Image
            source={{ uri: shown }}
            accessibilityLabel={params.title}
            style={StyleSheet.absoluteFill}
          />
        )}
        {busy && <ActivityIndicator size="large" color={colors.textFaint} />}
      </View>
    </Screen>
  );
}

/**
 * The 3:2 frame has the shape of the 375 by 250 crop in `replacePicture`, so a newly cropped
 * picture fills it undistorted.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'center', width: '100%', aspectRatio: 3 / 2, marginTop: 12 },
});
