import { change, type None, notLoaded, read } from '../operation';
import type { Code } from './delivery';

export const EnabledState = { enabled: 0, disabled: 1 } as const;

export type VehiclePictures = {
  vehicleLicensePositivePictureUrl?: string;
  vehicleLicenseAuxiliaryPictureUrl?: string;
  carPedestrianPhotoUrl?: string;
};

/** What every list shows of a vehicle. */
export type VehicleFace = {
  vehicleName: string;
  licensePlateNumber: string;
  carPedestrianPhotoUrl: string;
};

export type OwnVehicle = VehicleFace & {
  id: string;
  applyState: number;
  enabledState: number;
  approvalRecommend?: string;
};

export type VehicleTexts = {
  vehicleName: string;
  licensePlateNumber: string;
  vehicleLicenseUser: string;
  specialInstructions: string;
};

/** Ids from the three lists that the form's record offers. */
export type VehicleChoices = {
  licensePlateColor: string;
  vehicleTypeId: string;
  vehicleLicenseType: string;
};

/** Metres. */
type Sizes<Value> = Record<'vehicleLength' | 'vehicleWidth' | 'vehicleHeight', Value>;

/** Tonnes, and the names of what was chosen. */
export type VehicleFacts = VehicleTexts &
  VehicleChoices &
  Sizes<number> & {
    authorizedLoad: number;
    licensePlateColorValue: string;
    vehicleType: string;
    vehicleLicenseTypeName: string;
  };

/** What the vehicle form starts from; for a new vehicle only the lists. */
export type VehicleRecord = VehiclePictures &
  Partial<VehicleFacts> & {
    id?: string;
    applyState?: number;
    enabledState?: number;
    allCanUseLicensePlateColorList?: Code[];
    allCanUseVehicleTypeList?: { id: string; vehicleName: string }[];
    allCanUseVehicleLicenseTypeList?: Code[];
  };

/** A picture that is left out stays as it is. */
export type SavedVehicle = VehicleTexts &
  VehicleChoices &
  Sizes<string> & {
    /** Empty for a new vehicle. */
    id: string;
    authorizedLoad: string;
    enabledState?: number;
    carPedestrianPhotoCode?: string;
    vehicleLicensePositivePictureCode?: string;
    vehicleLicenseAuxiliaryPictureCode?: string;
  };

const onVehicle = change.post<{ id: string }, None>({ emptyBody: true });

export const vehicles = {
  'vehicle/info/userVehicleList': read.get<None, OwnVehicle[]>({ signed: false, absent: [] }),
  /** Without an id, for a new vehicle. */
  'vehicle/info/editVehicleInfoInit': read.get<{ id?: string }, VehicleRecord>({
    signed: false,
    absent: notLoaded,
  }),
  'vehicle/info/saveOrUpdateVehicleInfo': change.post<SavedVehicle, None>({
    signed: false,
    pictures: true,
  }),
  /** Carries no value: the server turns the state round. */
  'vehicle/info/enableOrDisableVehicle/:id': onVehicle,
  'vehicle/info/delVehicle/:id': onVehicle,
};
