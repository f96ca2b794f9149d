import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import type { ScreenProps } from '@/core/navigation/screen';
import { CertificateForm } from './CertificateForm';

const card = { width: (SCREEN_WIDTH * 8) / 15, height: SCREEN_WIDTH / 3 };

export default function UploadIdentityCardPage({
  params,
  back,
}: ScreenProps<'UploadIdentityCardPage'>) {
  return (
    <CertificateForm
      boxes={[
        { field: 'frontIdcard', caption: '请上传身份证正面', missing: '请上传身份证正面！' },
        { field: 'backIdcard', caption: '请上传身份证反面', missing: '请上传身份证反面！' },
      ]}
      given={params.imgUrl}
      size={card}
      crop={card}
      quality={0.65}
      save={(sides) => {
        params.refresh?.(sides, 'Idcard');
        back();
      }}
    />
  );
}
