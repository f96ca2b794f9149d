/*
 * Registers drivers' vehicles, and lets their owners list, edit, switch and delete them. A vehicle
 * lives in two places: a short record in town.vehicles, and an application that holds the full
 * form and its review. registerVehicle writes both under one id, and registrationOf leads from the
 * record back to the application. Approval comes back through onApproval, which sets the approved
 * flag that fleets and the enabling switch depend on.
 */
import {
  EnabledState,
  type SavedVehicle,
  type VehicleFace,
  type VehicleFacts,
  type VehiclePictures,
  type vehicles,
} from '@/api/delivery/vehicles';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { callingDriver } from '@/sandbox/areas/freight/providers';
import {
  applicationOf,
  apply,
  applyStateOf,
  onApproval,
  withdrawApplication,
} from '@/sandbox/books/applications';
import {
  codeOf,
  ownerships,
  plateColors,
  vehicleTypeOf,
  vehicleTypes,
} from '@/sandbox/books/delivery/catalogue';
import type { Vehicle } from '@/sandbox/books/delivery/providers';
import { nextNumber } from '@/sandbox/books/numbers';
import { refuse, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { filled, photoOf } from './fields';

/**
 * Adds the vehicle's form to the shared Forms type, so that apply and applicationOf know its
 * fields. The pictures are required here, though a caller may send a form without them.
 */
declare module '@/sandbox/books/applications' {
  interface Forms {
    vehicle: VehicleFacts & Required<VehiclePictures>;
  }
}

// Registered once, when the module loads. The application's subjectId is the vehicle's id, which
// is how the approval finds its record.
onApproval('vehicle', (town, { userId, subjectId }) => {
  ownVehicle(town, userId, subjectId).approved = true;
});

/**
 * Someone else's vehicle gets the same refusal as one that doesn't exist. Ids are compared as
 * strings, so a number from a caller matches too.
 */
export const ownVehicle = (town: Town, userId: string, id: unknown) =>
  town.vehicles.find((each) => each.id === String(id) && each.ownerId === userId) ??
  refuse(400, '车辆不存在');

/**
 * Plates are stored in upper case by formOf, so the search must raise its input as well. Spaces
 * are not trimmed here; registerVehicle does that before it calls.
 */
export const vehicleWithPlate = (town: Town, plate: unknown) =>
  town.vehicles.find((each) => each.plate === String(plate).toUpperCase());

/** Its papers and their review. */
export const registrationOf = (town: Town, { ownerId, id }: Vehicle) =>
  applicationOf(town, ownerId, 'vehicle', id)!;

export function faceOfVehicle(town: Town, vehicle: Vehicle): VehicleFace {
  const { vehicleName, licensePlateNumber, carPedestrianPhotoUrl } = registrationOf(
    town,
    vehicle,
  ).form;
  return { vehicleName, licensePlateNumber, carPedestrianPhotoUrl };
}

/**
 * Text that is no number becomes NaN, which fails the comparison just as 0 and negative values do:
 * "2.5" gives 2.5, "abc" is refused.
 */
const positive = (sent: string, name: string) =>
  Number(sent) > 0 ? Number(sent) : refuse(400, `${name}必须大于0`);

/**
 * Checks what was sent and builds the form to be stored, with names from the catalogue beside the
 * ids. The picture addresses in kept come from the earlier form and go to photoOf along with the
 * new codes, so a vehicle handed in again can draw on its old pictures.
 */
function formOf(town: Town, sent: SavedVehicle, kept: VehiclePictures = {}) {
  const color = codeOf(plateColors, sent.licensePlateColor, '车牌颜色不存在');
  const ownership = codeOf(ownerships, sent.vehicleLicenseType, '行驶证所有类型不存在');
  const type = vehicleTypeOf(sent.vehicleTypeId);
  refuseSensitive(`${sent.vehicleName} ${sent.specialInstructions}`);
  return {
    vehicleName: filled(sent.vehicleName, '车辆名称'),
    licensePlateNumber: filled(sent.licensePlateNumber, '车牌号码').toUpperCase(),
    vehicleLicenseUser: filled(sent.vehicleLicenseUser, '行驶证所有人'),
    specialInstructions: sent.specialInstructions ?? '',
    licensePlateColor: color.id,
    licensePlateColorValue: color.codeValue,
    vehicleTypeId: type.id,
    vehicleType: type.typeName,
    vehicleLicenseType: ownership.id,
    vehicleLicenseTypeName: ownership.codeValue,
    authorizedLoad: positive(sent.authorizedLoad, '核定载重'),
    vehicleLength: positive(sent.vehicleLength, '车长'),
    vehicleWidth: positive(sent.vehicleWidth, '车宽'),
    vehicleHeight: positive(sent.vehicleHeight, '车高'),
    vehicleLicensePositivePictureUrl: photoOf(
      town,
      sent.vehicleLicensePositivePictureCode,
      kept.vehicleLicensePositivePictureUrl,
    ),
    vehicleLicenseAuxiliaryPictureUrl: photoOf(
      town,
      sent.vehicleLicenseAuxiliaryPictureCode,
      kept.vehicleLicenseAuxiliaryPictureUrl,
    ),
    carPedestrianPhotoUrl: photoOf(town, sent.carPedestrianPhotoCode, kept.carPedestrianPhotoUrl),
  };
}

/** Hands a new vehicle in for review, or a refused one again. */
export function registerVehicle(town: Town, ownerId: string, sent: SavedVehicle) {
  // With an id this is a vehicle handed in again, and it must belong to the owner; without one it
  // is new.
  const earlier = sent.id ? ownVehicle(town, ownerId, sent.id) : undefined;
  const holder = vehicleWithPlate(town, sent.licensePlateNumber?.trim());
  // A vehicle handed in again may keep its own plate. For a new one earlier is undefined, so any
  // holder of the plate is a conflict.
  if (holder && holder !== earlier) refuse(400, '该车牌号已被登记');
  const form = formOf(town, sent, earlier && registrationOf(town, earlier).form);
  // The number is drawn only after the form has passed its checks, so refused input uses none up.
  const id = earlier?.id ?? String(nextNumber(town, 'vehicle', 5001));
  const application = apply(town, ownerId, 'vehicle', form, { subjectId: id });
  // approved starts as false on every submission, also for a vehicle handed in again, until the
  // new application is approved.
  const vehicle: Vehicle = {
    id,
    ownerId,
    plate: form.licensePlateNumber,
    typeId: form.vehicleTypeId,
    approved: false,
    enabled: sent.enabledState === EnabledState.enabled,
  };
  // The existing object is changed in place, so it keeps its position in the list and stays the
  // one that others refer to.
  if (earlier) Object.assign(earlier, vehicle);
  else town.vehicles.push(vehicle);
  return application;
}

const callersVehicle = (town: Town, call: Call<{ id?: string }>) =>
  ownVehicle(town, callingDriver(town, call).userId, call.params.id);

const standingOf = (town: Town, vehicle: Vehicle) => ({
  id: vehicle.id,
  applyState: applyStateOf(registrationOf(town, vehicle)),
  enabledState: vehicle.enabled ? EnabledState.enabled : EnabledState.disabled,
});

const offered = {
  allCanUseLicensePlateColorList: plateColors,
  allCanUseVehicleTypeList: vehicleTypes.map(({ id, typeName }) => ({ id, vehicleName: typeName })),
  allCanUseVehicleLicenseTypeList: ownerships,
};

export const vehicleHandlers: Handlers<typeof vehicles> = {
  'vehicle/info/userVehicleList'(town, call) {
    const { userId } = callingDriver(town, call);
    return town.vehicles
      .filter(({ ownerId }) => ownerId === userId)
      .map((vehicle) => ({
        ...faceOfVehicle(town, vehicle),
        ...standingOf(town, vehicle),
        approvalRecommend: registrationOf(town, vehicle).remark,
      }));
  },

  'vehicle/info/editVehicleInfoInit'(town, call) {
    callingDriver(town, call);
    if (!call.params.id) return offered;
    const vehicle = callersVehicle(town, call);
    // The stored form has no id and no standing of its own; both are added from the vehicle's
    // record and its application.
    return { ...offered, ...registrationOf(town, vehicle).form, ...standingOf(town, vehicle) };
  },

  'vehicle/info/saveOrUpdateVehicleInfo'(town, call) {
    registerVehicle(town, callingDriver(town, call).userId, call.params);
    return {};
  },

  'vehicle/info/enableOrDisableVehicle/:id'(town, call) {
    const vehicle = callersVehicle(town, call);
    if (!vehicle.approved) refuse(400, '车辆尚未通过审核');
    // This flips the state instead of setting a given one, so a repeated call undoes the first.
    vehicle.enabled = !vehicle.enabled;
    return {};
  },

  'vehicle/info/delVehicle/:id'(town, call) {
    const vehicle = callersVehicle(town, call);
    const registration = registrationOf(town, vehicle);
    // Pending and approved vehicles can't be deleted, which keeps approved ones in place for the
    // memberships that hold their ids.
    if (registration.state !== 'refused') refuse(400, '只能删除审核未通过的车辆');
    // Application and record go together. A record left without its application would break the
    // vehicle list, which reads each vehicle's form.
    withdrawApplication(town, registration.id);
    town.vehicles = town.vehicles.filter((each) => each !== vehicle);
    return {};
  },
};
