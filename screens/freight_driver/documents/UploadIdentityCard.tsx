import { firstFailure } from '@/core/input/firstFailure';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { DocumentPage, DocumentPhoto } from '@/widgets/freight/DocumentPage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { idCardChecks, idCardSamples } from './idCard';
import { usePhotos } from './usePhotos';

const boxes = [
  ['positivePictureCode', '身份证人像面'],
  ['negativePictureCode', '身份证国徽面'],
  ['holdPictureCode', '手持身份证照'],
] as const;

/** Saves a driver's ID card, hands a company's back to its form, or only shows one. */
export default function UploadIdentityCard({ params, back }: ScreenProps<'UploadIdentityCard'>) {
  const { data, source, editable, refresh } = params;
  const { held, pick, collect } = usePhotos(
    {
      positivePictureCode: data?.positivePicture,
      negativePictureCode: data?.negativePicture,
      holdPictureCode: data?.holdPicture,
    },
    source === 1,
  );

  async function onClickSave() {
    const failure = firstFailure(idCardChecks(held));
    if (failure) return ToastComponent.show(failure);
    const card = { ...(await collect()), id: data?.id ?? '' };
    if (source === 1) {
      const reply = await HttpClient.post('id/saveOrUpdateIdCard', card);
      if (reply.state !== 200) return;
      const id = reply.data.id ?? (await HttpClient.post('id/initIdentityCardInfo', {})).data?.id;
      if (id) await DeviceStorage.save('identityId', id);
      refresh?.();
    } else refresh?.(card);
    back();
  }

  return (
    <DocumentPage onSave={editable ? onClickSave : undefined}>
      {boxes.map(([name, caption]) => (
        <DocumentPhoto
          key={name}
          img={held[name] || idCardSamples[name]}
          editable={editable}
          clickUpload={() => pick(name)}
        >
          {editable ? `请上传${caption}` : caption}
        </DocumentPhoto>
      ))}
    </DocumentPage>
  );
}
