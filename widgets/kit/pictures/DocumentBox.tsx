import { StyleSheet, View } from 'react-native';

import type { PictureName } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { ImageUploadBox } from './ImageUploadBox';
import { pickPictures } from './pickPictures';
import { isAddress } from './useStoredPictures';

type Props = {
  /** A data URI; the address of a stored one until that has arrived. */
  picture: string;
  sample: PictureName;
  caption: string;
  crop?: { width: number; height: number };
  size?: { width: number; height: number };
  onPick: (dataUri: string) => void;
};

/** One photo of an application. It stands empty for as long as it couldn't be sent. */
export function DocumentBox({ picture, sample, caption, crop, size, onPick }: Props) {
  const pick = async () => {
    const [picked] = await pickPictures({ crop });
    if (picked) onPick(picked);
  };
  return (
    <View style={styles.box}>
      <ImageUploadBox
        img={isAddress(picture) ? '' : picture || sample}
        imgStyle={[styles.picture, size]}
        clickUpload={pick}
      >
        {caption}
      </ImageUploadBox>
    </View>
  );
}

const width = (SCREEN_WIDTH - 40 - 12) / 2;

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', paddingBottom: scaleSize(12) },
  picture: { width, height: width * 0.68, borderRadius: 6 },
});
