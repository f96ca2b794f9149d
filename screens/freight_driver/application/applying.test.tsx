/*
 * Plays the application and document screens as a person would, against a sandbox server whose
 * books and received requests can be inspected. Picture picking is mocked, so a test decides which
 * photo a box receives. Refusals are staged before the successful presses to show that a form
 * survives them and can be sent again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { signIn } from '@/core/net/signIn';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readDriverDocuments } from '@/core/storage/driverDocuments';
import { applicationOf } from '@/sandbox/books/applications';
import { ids } from '@/sandbox/books/residents';
import { act as offApp, planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  photoOf,
  pressAndWait as press,
  pressRefused,
  says,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

/**
 * A stored photo that was fetched travels as image data, whereas one that could not be fetched
 * keeps its address.
 */
const fetched = expect.stringMatching(/^data:image\/webp/);
const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));

/**
 * Gives a box a photo made from its own caption, so the later expectations can tell which picture
 * ended up in which field.
 */
async function pick(...boxes: string[]) {
  for (const box of boxes) {
    jest.mocked(pickPictures).mockResolvedValue([photoOf(box)]);
    await press(box);
  }
  // An empty `act` lets pending promises and the renders they cause settle before the test goes
  // on.
  await act(async () => undefined);
}

/**
 * Loads the application the way the app does and passes it to the page, which therefore starts
 * blank or filled according to the account.
 */
async function applyAsDriver(account: string) {
  const { town } = await openRouteAs(account, neutral);
  const { data } = await HttpClient.get('apply/deliveryApplyInit', {});
  await act(async () => open('ApplyFastSend', { data }));
  return town;
}

test('a driver saves both documents, applies with their ids, and is admitted', async () => {
  const town = await applyAsDriver('13800000001');
  await type('司机姓名', '林 小雨');
  // Typed with a country code and spaces on purpose: the request further down must hold the bare
  // 13800000001, and the name without its space.
  await type('联系方式', '+86 138 0000 0001');
  await press('提交认证');
  await see('请上传身份证信息');

  await press('身份证');
  await pick('请上传身份证人像面');
  // With the front alone the save stops at the back, the next picture missing.
  await press('保存');
  await see('请上传身份证反面照');
  await pick('请上传身份证国徽面', '请上传手持身份证照');
  await pressRefused('保存', town, 'id/saveOrUpdateIdCard');
  await press('保存');
  await inFront('ApplyFastSend');
  // Shows that returning from the card page refreshed its row and left the licence row alone.
  await says('身份证 已上传', '驾驶证照 请上传');
  await press('驾照类型');
  await press('确定');
  await see('C1');
  await press('驾驶证照');
  await pick('驾驶证正页', '驾驶证副页');
  await pressRefused('保存', town, 'drivingLicense/saveOrUpdateDrivingLicense');
  await press('保存');
  // Both rows must read as uploaded before the form is sent, since the ids come from storage
  // asynchronously.
  await waitFor(() => expect(screen.getAllByText('已上传')).toHaveLength(2));
  await press('已阅读并同意');
  await pressRefused('提交认证', town, 'apply/saveOrUpdateDeliveryApply');
  await press('提交认证');
  await inFront('AuditingPage');

  // The empty id marks a first application. The document ids are compared with the sandbox's own
  // books, which proves that the phone stored the right ones.
  expect(await sent(town, 'apply/saveOrUpdateDeliveryApply')).toMatchObject({
    id: '',
    driverName: '林小雨',
    contactPhone: '13800000001',
    identityCard: town.identityCards.get(ids.customer)!.id,
    drivingLicense: town.drivingLicences.get(ids.customer)!.id,
    drivingLicenseType: '6',
  });
  expect(await sent(town, 'id/saveOrUpdateIdCard')).toMatchObject({
    positivePictureCode: photoOf('请上传身份证人像面'),
    negativePictureCode: photoOf('请上传身份证国徽面'),
    holdPictureCode: photoOf('请上传手持身份证照'),
  });
  // Sending the form admits nobody. The driver exists only after the review, which happens outside
  // the app.
  expect(town.drivers.has(ids.customer)).toBe(false);
  offApp(town, { do: 'review', account: '13800000001', kind: 'driver' });
  expect((await HttpClient.get('driver/driverSummaryInfo', {})).state).toBe(200);
});

test('a refused driver keeps class and documents on a phone that holds no ids', async () => {
  const town = await applyAsDriver('13800000017');
  // A copy taken before sending, so that a new state written onto the same record does not alter
  // what is compared below.
  const before = { ...applicationOf(town, ids.refused, 'driver')! };
  await see('B2');
  await press('已阅读并同意');
  await press('提交认证');
  await inFront('AuditingPage');
  // The phone has no ids to send, yet the record must keep its form, and with it the documents.
  expect(await sent(town, 'apply/saveOrUpdateDeliveryApply')).not.toHaveProperty('identityCard');
  const { id, form } = before;
  expect(applicationOf(town, ids.refused, 'driver')).toMatchObject({ id, form, state: 'pending' });
});

test('a refused rider sends the stored photos again; a new pick beats a late fetch', async () => {
  const { town } = await openRouteAs('13800000017', neutral);
  const { data } = await HttpClient.get('apply/riderApplyInit', {});
  const unfetchable = { state: 400, message: '图片不存在' };
  // The front is slow, and the back fails however often it is asked for.
  for (const plan of [{ delay: 200 }, unfetchable, { delay: 1 }, ...Array(3).fill(unfetchable)]) {
    // The plans are used up in the order of the requests: the front answers after 200 ms, the back
    // fails, the photo in hand answers after 1 ms, and three further requests fail.
    planNext(town, { path: 'fs/analysis/url', ...plan });
  }
  await act(async () => open('ApplyErrandPage', { data }));
  await pick('请上传身份证正面');
  // 250 ms outlast the front's delay of 200, so the late answer arrives after the pick and would
  // replace it if it were let in.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  await press('已阅读并同意');
  await pressRefused('提交', town, 'apply/saveOrUpdateRiderApply');
  await press('提交');
  await inFront('AuditingPage');
  // One photo for each outcome: the picked one, the address of the one that could not be fetched,
  // and the fetched data.
  expect(await sent(town, 'apply/saveOrUpdateRiderApply')).toMatchObject({
    id: data!.id,
    riderName: '冯立新',
    positivePictureCode: photoOf('请上传身份证正面'),
    negativePictureCode: data!.negativePictureUrl,
    holdPictureCode: fetched,
  });
});

test("a company's ID card is handed back or only shown, and nothing is sent", async () => {
  const refresh = jest.fn();
  const data = { positivePicture: 'https://a/1', negativePicture: 'https://a/2' };
  const { town } = await openRoute('UploadIdentityCard', {
    data,
    source: 2,
    editable: true,
    refresh,
  });
  await pick('请上传手持身份证照');
  await press('保存');
  await inFront(neutral);
  // The two untouched pictures come back as the addresses they came with, next to the new photo.
  expect(refresh).toHaveBeenCalledWith({
    positivePictureCode: 'https://a/1',
    negativePictureCode: 'https://a/2',
    holdPictureCode: photoOf('请上传手持身份证照'),
    id: '',
  });

  await act(async () => open('UploadIdentityCard', { data, source: 2, editable: false }));
  await see('身份证人像面');
  // A card that is only shown has no buttons to upload or save.
  expect(screen.queryByRole('button', { name: /上传|身份证|保存/ })).toBeNull();
  expect(asked(town, 'fs/analysis/url')).toEqual([]);
});

// The same two ids are stored before each sign-in. They stay for the customer and are gone for the
// second customer, so one person's documents cannot end up in another's application.
test.each([
  [ids.customer, { identityCard: '1', drivingLicense: '2' }],
  [ids.secondCustomer, {}],
])('after user %s signs in, the stored documents are %j', async (userId, left) => {
  await openRoute(neutral);
  await DeviceStorage.save('identityId', '1');
  await DeviceStorage.save('drivingId', '2');
  const login = { userId, userToken: '', refreshToken: '', userNickName: '', userAvatarUrl: '' };
  await act(async () => signIn(login, { registersPush: false }));
  await waitFor(async () => expect(await readDriverDocuments()).toEqual(left));
});
