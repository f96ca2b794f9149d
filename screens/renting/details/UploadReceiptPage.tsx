/*
 * Reads the stored receipt once on mounting and shows it, and lets a tap pick and store another.
 * The page hands nothing back: useHeldReceipt reads the store again when its own screen is back on
 * top.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { readReceipt, storeReceipt } from '../house/receipt';

/** Shows the stored receipt; until the move-in a tap replaces it. */
export default function UploadReceiptPage({ params }: ScreenProps<'UploadReceiptPage'>) {
  // Undefined while the read runs; then, as with null, no picture is drawn and there is nothing to
  // tap.
  const [uri, setUri] = useState<string | null>();
  useEffect(() => {
    void readReceipt().then(setUri);
  }, []);
  const replace = async () => {
    // An empty pick leaves picked undefined, and the old receipt stays.
    const [picked] = await pickPictures();
    // Shown after storing has succeeded, so that the picture on the page is the one useHeldReceipt
    // will read.
    if (picked && (await storeReceipt(picked))) setUri(picked);
  };
  return (
    <Screen background={colors.surface} style={styles.page}>
      {!!uri && (
        <Pressable accessibilityLabel="收据图片" disabled={!!params.receipt} onPress={replace}>
          <Image source={{ uri }} resizeMode="contain" style={styles.receipt} />
        </Pressable>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', marginTop: scaleSize(60) },
  receipt: { width: scaleSize(285), height: scaleSize(189), backgroundColor: colors.page },
});
