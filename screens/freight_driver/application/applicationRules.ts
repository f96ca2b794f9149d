/*
 * Decides whether an application may be sent, as lists of conditions paired with messages.
 * `firstFailure` picks the message to show, so the order of the pairs is the order in which a
 * person is told what is missing.
 */
import type {
  DriverDocuments,
  DriverFields,
  IdCardPictures,
  RiderFields,
} from '@/api/delivery/providerApplications';
import { firstFailure } from '@/core/input/firstFailure';
import { isIdNumber } from '@/core/input/idNumber';
import { isPhone } from '@/core/input/inputRules';
import { idCardChecks } from '../documents/idCard';

type Agreed = { agreed: boolean };

/**
 * The whole list is built before a pair is judged, so the conditions must bear empty fields. An
 * empty phone number fails two pairs, and the earlier one gives the clearer message.
 */
export function riderFailure(form: RiderFields & Partial<IdCardPictures> & Agreed) {
  const { riderName, contactPhone, identityNumber } = form;
  return firstFailure([
    [!riderName, '请输入骑手姓名'],
    [!contactPhone, '请输入手机号码'],
    [!isPhone(contactPhone), '请输入有效的手机号码'],
    [!identityNumber, '请输入身份证号码'],
    // A number of another length is the reviewer's to judge.
    [
      [15, 18].includes(identityNumber.length) && !isIdNumber(identityNumber),
      '请输入合法的身份证号码',
    ],
    ...idCardChecks(form),
    [!form.agreed, '请阅读并同意协议'],
  ]);
}

/**
 * The emergency contact is optional: a blank number passes, but one that is filled in must be a
 * phone number.
 */
export const driverFailure = (
  form: DriverFields & DriverDocuments & Agreed & { drivingLicenseType: string },
) =>
  firstFailure([
    [!form.driverName, '请输入姓名'],
    [!form.contactPhone, '请输入本人联系方式'],
    [!isPhone(form.contactPhone), '请输入有效的手机号码'],
    [!form.identityCard, '请上传身份证信息'],
    [!form.drivingLicenseType, '请选择驾照类型'],
    [!form.drivingLicense, '请上传驾驶证信息'],
    [
      !!form.emergencyContactPhone && !isPhone(form.emergencyContactPhone),
      '紧急人联系方式格式不对',
    ],
    [!form.agreed, '请阅读并同意协议'],
  ]);
