/*
 * Shows the business licence picture and, if editable, lets it be replaced. A picked picture lives
 * in local state until saving passes it to the caller's refresh, so leaving without saving changes
 * nothing for the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { DocumentPage, DocumentPhoto } from '@/widgets/freight/DocumentPage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

export default function UploadBusinessLicense({
  params,
  back,
}: ScreenProps<'UploadBusinessLicense'>) {
  const { data, editable, refresh } = params;
  // The param is read on the first render only; later changes come from picking.
  const [licence, setLicence] = useState(data?.businessLicenseCode);

  // An empty pick gives undefined, and the picture chosen before then stays.
  async function pick() {
    const [picked] = await pickPictures();
    if (picked) setLicence(picked);
  }

  // The caller gets the picture before the page closes. Without a picture the page stays open and
  // tells what is lacking.
  function onClickSave() {
    if (!licence) return ToastComponent.show('请上传营业执照图片');
    refresh?.({ businessLicenseCode: licence });
    back();
  }

  // With no picture yet, the name of a bundled sample stands in its place. An undefined onSave is
  // how the read-only page goes without a save button.
  return (
    <DocumentPage shape="crisp" onSave={editable ? onClickSave : undefined}>
      <DocumentPhoto
        img={licence || 'img_yyzz'}
        imgStyle={styles.photo}
        editable={editable}
        clickUpload={pick}
      >
        {editable ? '请上传营业执照' : '营业执照'}
      </DocumentPhoto>
    </DocumentPage>
  );
}

const styles = StyleSheet.create({
  photo: {
    width: scaleSize(280),
    height: scaleSize(182),
    marginTop: scaleSize(11),
    borderRadius: 8,
    backgroundColor: colors.page,
    resizeMode: 'contain',
  },
});
