/*
 * Draws the picture parts of the materials form: a portrait, a licence and the photos of an
 * identity card. The fields keep no picture themselves. They read the codes from `photos` and
 * report a new one through `onPick` as a patch that names just the field that changed.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DocumentBox } from '@/widgets/kit/pictures/DocumentBox';
import { ImageUploadBox } from '@/widgets/kit/pictures/ImageUploadBox';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { Labeled } from './LabeledInputRow';
import type { Photos } from './rules';

type Props = { photos: Photos; onPick: (picked: Partial<Photos>) => void };

export function PortraitField({ photos, onPick }: Props) {
  const pick = async () => {
    // Just the first picture is used. If none was picked the value is undefined and `onPick` is
    // not called, so the former portrait stays.
    const [userAvatarCode] = await pickPictures();
    if (userAvatarCode) onPick({ userAvatarCode });
  };
  return (
    <Labeled title="头像">
      <View style={styles.portraitRow}>
        <ImageUploadBox img={photos.userAvatarCode} imgStyle={styles.portrait} clickUpload={pick} />
        <Text variant="note">请上传真实头像</Text>
      </View>
    </Labeled>
  );
}

/**
 * Scales both sides by the screen's width, which keeps the proportions. On a screen 375 wide the
 * numbers stand as given; at 750, `sized(200, 130)` gives 400 by 260.
 */
const sized = (width: number, height: number) => ({
  width: (SCREEN_WIDTH * width) / 375,
  height: (SCREEN_WIDTH * height) / 375,
});

export function LicenceField({ photos, onPick }: Props) {
  return (
    <Labeled title="营业执照">
      <DocumentBox
        picture={photos.businessLicenseCode}
        sample="img_yyzz"
        caption="请上传营业执照正面"
        size={sized(200, 130)}
        onPick={(businessLicenseCode) => onPick({ businessLicenseCode })}
      />
    </Labeled>
  );
}

/**
 * Each entry pairs a field of `Photos` with its sample picture and caption, in the order shown.
 * `as const` keeps the field names as literal types, which `photos[field]` needs.
 */
const cardSides = [
  ['positivePictureCode', 'img_shfz_zheng', '请上传身份证正面'],
  ['negativePictureCode', 'img_shfz_fan', '请上传身份证反面'],
  ['holdPictureCode', 'img_shouchi', '请上传手持身份证照'],
] as const;

/**
 * `field` is the React key, the place the picture is read from and the name in the patch, so a
 * pick for one side leaves the other two alone.
 */
export function CardField({ photos, onPick }: Props) {
  return (
    <Labeled title="身份证">
      <View style={styles.sides}>
        {cardSides.map(([field, sample, caption]) => (
          <DocumentBox
            key={field}
            picture={photos[field]}
            sample={sample}
            caption={caption}
            size={sized(154, 97)}
            onPick={(picked) => onPick({ [field]: picked })}
          />
        ))}
      </View>
    </Labeled>
  );
}

/**
 * The radius of 36 is half of 72, which makes the portrait round; change them together. Three
 * cards of 154 would need 462 of a width of 375, so `sides` has to wrap.
 */
const styles = StyleSheet.create({
  portraitRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  portrait: {
    width: scaleSize(72),
    height: scaleSize(72),
    borderRadius: scaleSize(36),
    backgroundColor: colors.line,
  },
  sides: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
