import { scaleSize } from '@/core/look/ScreenScale';
import type { ScreenProps } from '@/core/navigation/screen';
import { CertificateForm } from './CertificateForm';

const field = 'delegationPicture';

export default function UploadAttorneyPowerPage({
  params,
  back,
}: ScreenProps<'UploadAttorneyPowerPage'>) {
  return (
    <CertificateForm
      boxes={[{ field, caption: '代理人请上传房东委托书', missing: '请上传委托书！' }]}
      given={{ delegationPicture: params.imgUrl }}
      size={{ width: scaleSize(210), height: scaleSize(297) }}
      crop={{ width: 300, height: 400 }}
      save={({ delegationPicture }) => {
        params.refresh?.(delegationPicture, field);
        back();
      }}
    />
  );
}
