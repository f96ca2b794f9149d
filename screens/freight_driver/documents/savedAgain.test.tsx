import { act, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { registrationOf, vehicleWithPlate } from '@/sandbox/areas/freight_driver/vehicles';
import { applicationOf } from '@/sandbox/books/applications';
import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { asked, pressAndWait as press } from '@/tests/person';

const [captain, refused] = ['13800000005', '13800000017'];

/** A picture that is sent again gets another address. */
const contentOf = (town: Town, record: object) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      findPicture(town, String(value))?.body.length ?? value,
    ]),
  );

async function openRiderForm() {
  const { data } = await HttpClient.get('apply/riderApplyInit', {});
  await act(async () => open('ApplyErrandPage', { data }));
}

async function openDriverForm() {
  const { data } = await HttpClient.get('apply/deliveryApplyInit', {});
  await act(async () => open('ApplyFastSend', { data }));
}

test.each([
  {
    what: "a rider's application",
    account: refused,
    show: openRiderForm,
    buttons: ['已阅读并同意', '提交'],
    path: 'apply/saveOrUpdateRiderApply',
    record: (town: Town) => applicationOf(town, ids.refused, 'rider')!.form,
  },
  {
    what: "a driver's application",
    account: refused,
    show: openDriverForm,
    buttons: ['已阅读并同意', '提交认证'],
    path: 'apply/saveOrUpdateDeliveryApply',
    record: (town: Town) => applicationOf(town, ids.refused, 'driver')!.form,
  },
  {
    what: 'an ID card',
    account: refused,
    show: openDriverForm,
    buttons: ['身份证', '保存'],
    path: 'id/saveOrUpdateIdCard',
    record: (town: Town) => town.identityCards.get(ids.refused)!,
  },
  {
    what: "a driver's licence",
    account: refused,
    show: openDriverForm,
    buttons: ['驾驶证照', '保存'],
    path: 'drivingLicense/saveOrUpdateDrivingLicense',
    record: (town: Town) => town.drivingLicences.get(ids.refused)!,
  },
  {
    what: "a vehicle's registration",
    account: captain,
    show: () => act(async () => open('VehicleManagePage')),
    buttons: ['二手小货车', '重新编辑', '行驶证照', '保存', '人车合照', '保存', '提交认证'],
    path: 'vehicle/info/saveOrUpdateVehicleInfo',
    record: (town: Town) => registrationOf(town, vehicleWithPlate(town, '浙A47B12')!).form,
  },
])('$what that is opened and sent as it is stays as it was', async (each) => {
  const { town } = await openRouteAs(each.account, neutral);
  const before = contentOf(town, each.record(town));
  await each.show();
  for (const button of each.buttons) await press(button);
  await waitFor(() => expect(asked(town, each.path)).toMatchObject([{ state: 200 }]));
  expect(contentOf(town, each.record(town))).toEqual(before);
});
