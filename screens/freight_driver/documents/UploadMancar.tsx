import type { ScreenProps } from '@/core/navigation/screen';
import { saveVehiclePhoto } from '@/core/storage/vehiclePictures';
import { DocumentPage, DocumentPhoto } from '@/widgets/freight/DocumentPage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { usePhotos } from './usePhotos';
import { useVehicleDraft } from './useVehicleDraft';

/** The photo of the driver beside the vehicle, kept for the vehicle form. */
export default function UploadMancar({ params, back }: ScreenProps<'UploadMancar'>) {
  const draft = useVehicleDraft('carPedestrianPhotoUrl', params.data);
  const onSaved = () => {
    params.refresh?.();
    back();
  };
  return draft && <Photo start={draft.carPedestrianPhotoUrl} onSaved={onSaved} />;
}

function Photo({ start, onSaved }: { start?: string; onSaved: () => void }) {
  const { held, pick, collect } = usePhotos({ carPedestrianPhotoUrl: start });

  async function onClickSave() {
    if (!held.carPedestrianPhotoUrl) return ToastComponent.show('请上传人车合照');
    await saveVehiclePhoto(await collect());
    onSaved();
  }

  return (
    <DocumentPage onSave={onClickSave}>
      <DocumentPhoto
        img={held.carPedestrianPhotoUrl}
        icon="icon_pic1"
        clickUpload={() => pick('carPedestrianPhotoUrl')}
      >
        人车合一照
      </DocumentPhoto>
      <DocumentPhoto img="img_yangli_car" editable={false}>
        请参照样例，在汽车侧面，打开单侧车门，手扶单侧车门拍照
      </DocumentPhoto>
    </DocumentPage>
  );
}
