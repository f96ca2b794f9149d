import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import type { ScreenProps } from '@/core/navigation/screen';
import { CertificateForm } from './CertificateForm';

const field = 'ownershipProve';

export default function UploadTitledeedPage({ params, back }: ScreenProps<'UploadTitledeedPage'>) {
  return (
    <CertificateForm
      boxes={[{ field, caption: '请上传房屋所有权证', missing: '请上传房屋所有权证书！' }]}
      given={{ ownershipProve: params.imgUrl }}
      size={{ width: scaleSize(285), height: scaleSize(189) }}
      crop={{ width: SCREEN_WIDTH * 0.76, height: SCREEN_WIDTH * 0.504 }}
      save={({ ownershipProve }) => {
        params.refresh?.(ownershipProve, field);
        back();
      }}
    />
  );
}
