/*
 * Holds the stateless rules for vehicles: what a size field accepts, which gap in the form is
 * reported, and which words tell a vehicle's state. Sizes are millimetre text in the form and
 * metres in the record, so `sizeOf` converts on the way in and `sizeForServer` on the way out.
 */
import { applyStates } from '@/api/common/applications';
import {
  EnabledState,
  type OwnVehicle,
  type VehicleChoices,
  type VehiclePictures,
  type VehicleRecord,
  type VehicleTexts,
} from '@/api/delivery/vehicles';
import { firstFailure } from '@/core/input/firstFailure';

/** In millimetres, as typed. */
export type VehicleSize = readonly [length: string, width: string, height: string];

const isWhole = (text: string) => /^\d+$/.test(text);

/** What a field for whole numbers from 1 to `most` holds after `typed`: anything else is ignored. */
export const wholeUpTo = (most: number, text: string, typed: string) =>
  typed === '' || (isWhole(typed) && Number(typed) >= 1 && Number(typed) <= most) ? typed : text;

/**
 * Rounding removes binary remainders: 1.005 * 1000 is 1004.9999999999999 and becomes '1005'. A
 * missing measure becomes '0'.
 */
const millimetres = (metres = 0) => String(Math.round(metres * 1000));

export const sizeOf = ({
  vehicleLength,
  vehicleWidth,
  vehicleHeight,
}: VehicleRecord): VehicleSize | undefined =>
  vehicleLength
    ? [millimetres(vehicleLength), millimetres(vehicleWidth), millimetres(vehicleHeight)]
    : undefined;

/**
 * Keeps one decimal, so '4200' gives '4.2' and '1849' gives '1.8'.
 */
const metres = (text: string) => (Number(text) / 1000).toFixed(1);

export const sizeForServer = ([length, width, height]: VehicleSize) => ({
  vehicleHeight: metres(height),
  vehicleLength: metres(length),
  vehicleWidth: metres(width),
});

type VehicleForm = VehicleTexts &
  VehicleChoices &
  VehiclePictures & { authorizedLoad: string; size?: VehicleSize };

/**
 * An empty load fails both of its tests, so the request to fill it in stands before the one about
 * digits.
 */
export const vehicleFailure = (form: VehicleForm) =>
  firstFailure([
    [!form.vehicleName, '请输入车辆名称'],
    [!form.licensePlateColor, '请选择车牌颜色'],
    [!form.licensePlateNumber, '请输入车牌号码'],
    [!form.vehicleTypeId, '请选择车辆类型'],
    [!form.vehicleLicenseType, '请选择行驶证所有类型'],
    [!form.vehicleLicenseUser, '请输入行驶证所有人'],
    [!form.vehicleLicensePositivePictureUrl, '请上传行驶证照'],
    [!form.carPedestrianPhotoUrl, '请上传人车合一照'],
    [!form.authorizedLoad, '请输入核定载重'],
    [!isWhole(form.authorizedLoad), '核定载重请输入纯数字即可，默认单位"吨"'],
    [!form.size, '请填写车辆长宽高'],
  ]);

export function statusOf({
  applyState,
  enabledState,
}: Pick<OwnVehicle, 'applyState' | 'enabledState'>) {
  // The review comes before the switch: `enabledState` matters only once the vehicle is approved,
  // and a state that is neither pending nor approved reads as failed.
  if (applyState === applyStates.pending) return '审核中';
  if (applyState !== applyStates.approved) return '审核失败';
  return enabledState === EnabledState.disabled ? '未启用' : '启用中';
}
