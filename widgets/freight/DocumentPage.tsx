/*
 * Lays out a page of document photos that serves both editing and viewing. Whether `onSave` is
 * given decides if the foot has a button, and `useSubmit` supplies that button's press handler and
 * busy state. `DocumentPhoto` gives the upload boxes in the column one common size.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, type } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { ImageUploadBox } from '@/widgets/kit/pictures/ImageUploadBox';

/** A column of photos above "保存"; without `onSave` there is only looking. */
export function DocumentPage({
  children,
  onSave,
  shape,
}: {
  children: ReactNode;
  onSave?: () => unknown;
  shape?: 'crisp';
}) {
  // Hooks must run in every render, so this one is called without `onSave` too, hence the optional
  // call.
  const [save, busy] = useSubmit(() => onSave?.());
  return (
    <Screen
      scroll
      background={colors.surface}
      style={styles.column}
      foot={
        onSave && (
          <FootButton color={accents.freight.main} shape={shape} onPress={save} busy={busy}>
            保存
          </FootButton>
        )
      }
    >
      {children}
    </Screen>
  );
}

/**
 * The caller's props are spread last, so an `imgStyle` or `textStyle` given here replaces the
 * default whole rather than adding to it.
 */
export const DocumentPhoto = (box: ComponentProps<typeof ImageUploadBox>) => (
  <ImageUploadBox imgStyle={styles.photo} textStyle={styles.caption} {...box} />
);

const styles = StyleSheet.create({
  column: { gap: scaleSize(20), paddingVertical: scaleSize(24) },
  photo: { width: scaleSize(256), height: scaleSize(160), borderRadius: 8 },
  caption: { maxWidth: scaleSize(256), marginTop: 8, fontSize: type.body },
});
