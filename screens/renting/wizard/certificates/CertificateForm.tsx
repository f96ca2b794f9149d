import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ImageUploadBox } from '@/widgets/kit/pictures/ImageUploadBox';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { hasPicture } from '@/widgets/kit/pictures/useStoredPictures';
import { samples, type Certificates } from '../records';

type Size = { width: number; height: number };

type Props<Field extends keyof Certificates> = {
  /** `missing` is what "保存" says while the box shows its sample. */
  boxes: readonly { field: Field; caption: string; missing: string }[];
  given?: Partial<Record<Field, string>>;
  size: Size;
  crop: Size;
  quality?: number;
  save: (pictures: Record<Field, string>) => void;
};

/** Takes the pictures of one certificate; leaving without "保存" keeps none. */
export function CertificateForm<Field extends keyof Certificates>(props: Props<Field>) {
  const { boxes, given, size, crop, quality, save } = props;
  const [held, setHeld] = useState(
    () =>
      Object.fromEntries(
        boxes.map(({ field }) => [field, given?.[field] || samples[field]]),
      ) as Record<Field, string>,
  );
  const pick = async (field: Field) => {
    const [picture] = await pickPictures({ crop, quality });
    if (picture) setHeld((before) => ({ ...before, [field]: picture }));
  };
  const submit = () => {
    const empty = boxes.find(({ field }) => !hasPicture(held[field]));
    if (empty) ToastComponent.show(empty.missing);
    else save(held);
  };
  return (
    <Screen
      scroll
      background={colors.surface}
      style={styles.page}
      foot={
        <FootButton color={accents.renting.main} onPress={submit}>
          保存
        </FootButton>
      }
    >
      {boxes.map(({ field, caption }) => (
        <ImageUploadBox
          key={field}
          img={held[field]}
          imgStyle={[styles.picture, size]}
          clickUpload={() => pick(field)}
        >
          {caption}
        </ImageUploadBox>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaleSize(50), paddingVertical: scaleSize(60) },
  picture: { borderRadius: 6, resizeMode: 'contain', backgroundColor: colors.page },
});
