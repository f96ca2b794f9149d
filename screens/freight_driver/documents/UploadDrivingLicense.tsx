/*
 * Shows the two pages of a licence and saves them, for a driver or for a vehicle. Each kind
 * supplies its starting pictures and its own way to save, while `LicencePages` does the picking,
 * checking and collecting for both. After a successful save the opener is refreshed and the page
 * closes.
 */
import type { DrivingLicense } from '@/api/delivery/providerApplications';
import type { VehicleRecord } from '@/api/delivery/vehicles';
import { firstFailure } from '@/core/input/firstFailure';
import type { PictureName } from '@/core/look/pictures';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { saveVehicleLicence } from '@/core/storage/vehiclePictures';
import { DocumentPage, DocumentPhoto } from '@/widgets/freight/DocumentPage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { usePhotos } from './usePhotos';
import { useVehicleDraft } from './useVehicleDraft';

type Pages<Photo> = Record<'front' | 'second', Photo>;

/** The two pages of a driver's licence, or of a vehicle's. */
export default function UploadDrivingLicense({
  params,
  back,
}: ScreenProps<'UploadDrivingLicense'>) {
  // Refreshes first, so the opener is already reading the new state when it comes to the front.
  const onSaved = () => {
    params.refresh?.();
    back();
  };
  return params.source === 1 ? (
    <OfDriver record={params.data} onSaved={onSaved} />
  ) : (
    <OfVehicle record={params.data} onSaved={onSaved} />
  );
}

/**
 * The type parameter is named `Record` and hides the built-in type of that name within this line.
 */
type Props<Record> = { record?: Record; onSaved: () => void };

function OfDriver({ record, onSaved }: Props<DrivingLicense>) {
  async function save({ front, second }: Pages<string>) {
    const reply = await HttpClient.post('drivingLicense/saveOrUpdateDrivingLicense', {
      positivePagePictureCode: front,
      auxiliaryPagePictureCode: second,
      id: record?.id ?? '',
    });
    if (reply.state !== 200) return;
    // The reply to a save may lack the id, and then the licence is requested again to learn it.
    const id =
      reply.data.id ??
      (await HttpClient.post('drivingLicense/initDrivingLicenseInfo', {})).data?.id;
    // This stored id is what the driver's application later sends, so it must be written before
    // `onSaved` makes that form read the storage.
    if (id) await DeviceStorage.save('drivingId', id);
    onSaved();
  }
  const start = { front: record?.positivePagePicture, second: record?.auxiliaryPagePicture };
  return (
    <LicencePages name="驾驶证" samples={['img_jia_01', 'mg_jia_2']} start={start} save={save} />
  );
}

function OfVehicle({ record, onSaved }: Props<VehicleRecord>) {
  const draft = useVehicleDraft('vehicleLicenseUrl', record);
  // Draws nothing until the draft is there, so that `LicencePages` mounts with its starting
  // pictures already known.
  if (!draft) return null;
  const start = {
    front: draft.vehicleLicensePositivePictureUrl,
    second: draft.vehicleLicenseAuxiliaryPictureUrl,
  };
  // Hands the pages to the phone's vehicle pictures; no request is posted from here, unlike for a
  // driver's licence.
  const save = ({ front, second }: Pages<string>) =>
    saveVehicleLicence({
      vehicleLicensePositivePictureUrl: front,
      vehicleLicenseAuxiliaryPictureUrl: second,
    }).then(onSaved);
  return (
    <LicencePages name="行驶证" samples={['img_xing_1', 'img_xing_2']} start={start} save={save} />
  );
}

function LicencePages({
  name,
  samples,
  start,
  save,
}: {
  name: string;
  samples: [PictureName, PictureName];
  start: Pages<string | undefined>;
  save: (pages: Pages<string>) => Promise<void>;
}) {
  const { held, pick, collect } = usePhotos(start);

  // Looks at the held pictures and not at the samples standing in for them. Collecting waits until
  // both pages are present, so `save` receives two strings.
  async function onClickSave() {
    const failure = firstFailure([
      [!held.front, `请上传${name}正页`],
      [!held.second, `请上传${name}副页`],
    ]);
    if (failure) ToastComponent.show(failure);
    else await save(await collect());
  }

  return (
    <DocumentPage onSave={onClickSave}>
      <DocumentPhoto img={held.front || samples[0]} clickUpload={() => pick('front')}>
        {`${name}正页`}
      </DocumentPhoto>
      <DocumentPhoto img={held.second || samples[1]} clickUpload={() => pick('second')}>
        {`${name}副页`}
      </DocumentPhoto>
    </DocumentPage>
  );
}
