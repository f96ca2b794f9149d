/*
 * Pins the input and validation rules behind the driver and rider forms, the conversion of vehicle
 * sizes, and the week shown on the report. The two application tables spread a change over a
 * complete, valid record, so a row names just the fields it alters, and an undefined result means
 * that nothing is wrong.
 */
import { idNumberInput } from '@/core/input/idNumber';
import { driverFailure, riderFailure } from '../application/applicationRules';
import { lastWeek } from '../report/WeekChart';
import { sizeForServer, sizeOf, wholeUpTo } from '../vehicles/vehicleRules';

test.each([
  ['3301😀 身', '3301 身'],
  ['3301身份 X', '3301 X'],
  ['3301-06 x', '330106x'],
])('an ID number typed as %j becomes %j', (typed, taken) => {
  expect(idNumberInput(typed)).toBe(taken);
});

const rider = {
  riderName: '周大勇',
  contactPhone: '13800000007',
  identityNumber: '33010619920315001x',
  positivePictureCode: 'a',
  negativePictureCode: 'b',
  holdPictureCode: 'c',
  agreed: true,
};

// IDs of 15 and of 17 digits pass here, while month 13 and day 00 are refused. Rows that break two
// fields pin the order of the messages: the phone comes before the ID, the picture before the
// agreement.
test.each([
  [{}, undefined],
  [{ identityNumber: '330106920315001' }, undefined],
  [{ identityNumber: '33010619920315001' }, undefined],
  [{ identityNumber: '330106921315001' }, '请输入合法的身份证号码'],
  [{ identityNumber: '330106199203000017' }, '请输入合法的身份证号码'],
  [{ contactPhone: '138', identityNumber: '' }, '请输入有效的手机号码'],
  [{ negativePictureCode: undefined, agreed: false }, '请上传身份证反面照'],
  [{ agreed: false }, '请阅读并同意协议'],
])('a rider with %j is told %s', (change, told) => {
  expect(riderFailure({ ...rider, ...change })).toBe(told);
});

const driver = {
  driverName: '刘长顺',
  contactPhone: '13800000005',
  emergencyContact: '',
  emergencyContactPhone: '',
  identityCard: '1',
  drivingLicense: '2',
  drivingLicenseType: '6',
  agreed: true,
};

test.each([
  [{}, undefined],
  [{ drivingLicenseType: '', drivingLicense: undefined }, '请选择驾照类型'],
  [{ emergencyContactPhone: '123', agreed: false }, '紧急人联系方式格式不对'],
])('a driver with %j is told %s', (change, told) => {
  expect(driverFailure({ ...driver, ...change })).toBe(told);
});

// The limit itself is allowed: 1000 is taken, while 1001 leaves the earlier text standing.
test.each([
  ['', '0', ''],
  ['100', '1000', '1000'],
  ['100', '1001', '100'],
  ['1', '1.', '1'],
  ['1', '', ''],
])('a load of %j typed to %j is %j', (text, typed, taken) => {
  expect(wholeUpTo(1000, text, typed)).toBe(taken);
});

test('sizes are shown in whole millimetres and sent in tenths of a metre', () => {
  const record = { vehicleLength: 16.1, vehicleWidth: 2.3, vehicleHeight: 4 };
  expect(sizeOf(record)).toEqual(['16100', '2300', '4000']);
  // Both 1.25 and 1.95 end in half a tenth, yet they part ways: 1.25 is exact in binary and goes
  // up, 1.95 is stored slightly below and goes down.
  expect(sizeForServer(['4200', '1250', '1950'])).toEqual({
    vehicleLength: '4.2',
    vehicleWidth: '1.3',
    vehicleHeight: '1.9',
  });
});

test("the report's week ends on China's yesterday", () => {
  // 16:30 UTC on January 2 is already 00:30 on January 3 in China, so yesterday is January 2 and
  // the seven days begin on December 27.
  expect(lastWeek(Date.parse('2026-01-02T16:30:00Z'))).toBe('12.27—01.02');
});
