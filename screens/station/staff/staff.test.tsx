/*
 * Covers the staff pages: the check of the ID number, adding a clerk over a good or a failing
 * connection, deleting, and who sees which log. The page tests run against the sandbox town, where
 * `planNext` decides how the next request to a path goes wrong and `asked` then gives the requests
 * made to that path.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { findPerson } from '@/sandbox/books/people';
import { stationOf } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { openRouteAs } from '@/tests/openRoute';
import {
  asked,
  gone,
  press,
  pressBackdrop,
  pressRefused,
  pressUnseen,
  see,
  type,
} from '@/tests/person';
import { staffFailure } from './staffFailure';

// An empty number passes because the field is optional, as do 18 characters ending in a small x
// and the 15-digit form. The 17 digits fail on their length; the last two have the right length
// but contain month 13 and day 32.
test.each([
  ['', undefined],
  ['33010619900307123x', undefined],
  ['330106900307123', undefined],
  ['33010619900307123', '请输入有效的身份证号码！'],
  ['330106199013071234', '请输入合法的身份证号码！'],
  ['330106199003321234', '请输入合法的身份证号码！'],
])('the ID number %j fails with %s', (idNumb, failure) =>
  expect(
    staffFailure({ user: '小王', userAccount: '13700000001', userPassword: '654321', idNumb }),
  ).toBe(failure),
);

test('a new clerk gets a free number and joins the station; the log names no password', async () => {
  const { town } = await openRouteAs('13800000008', 'StaffHomePage');
  await press('添加新员工');
  // Typed with a space but expected below without one, so this also covers the input rule for
  // names.
  await type('员工姓名', '孙 小军');
  await type('员工账号', '13800000001');
  await type('员工密码', '654321');
  await press('确定');
  await see('该手机号已注册，请更换员工账号');
  // Only the number is typed again: the refusal must have left the name and the password in the
  // form.
  await type('员工账号', '13700000001');
  await press('确定');
  await see('孙小军');
  const clerk = findPerson(town, '13700000001')!;
  expect([clerk.password, stationOf(town, clerk.userId)?.id]).toEqual(['654321', '7006']);
  // The newest entry must be credited to the signed-in clerk, not to the person added. Its text is
  // compared in full, so a password in it would fail the test.
  expect(town.stationLog.at(-1)).toMatchObject({ userId: ids.clerk, text: '添加了员工孙小军' });
  await act(async () => open('OperationLogPage'));
  await see('操作记录：添加了员工孙小军');
  expect(screen.getAllByText('钱小敏')).not.toHaveLength(0);
});

test('a new clerk is listed when the reply is lost, and isn’t asked for again', async () => {
  const { town } = await openRouteAs('13800000004', 'StaffHomePage');
  await press('添加新员工');
  await type('员工姓名', '孙小军');
  await type('员工账号', '13700000001');
  await type('员工密码', '654321');
  // With `lose` the clerk is added and just the reply goes missing, unlike `drop` further down,
  // where the request itself doesn't arrive.
  planNext(town, { path: 'station/addStationUser', lose: true });
  await press('确定');
  await see('添加成功');
  await see('孙小军');
  // A single request shows that the success was read from the staff list and not gained by sending
  // the form again.
  expect(asked(town, 'station/addStationUser')).toHaveLength(1);
});

test('a clerk who arrived unseen keeps the first password, and the keeper is told', async () => {
  const { town } = await openRouteAs('13800000004', 'AddStaffPage');
  await type('员工姓名', '孙小军');
  await type('员工账号', '13700000001');
  await type('员工密码', '654321');
  const path = 'station/addStationUser';
  // The list that could confirm the clerk fails along with the adding, so the first press ends
  // without knowing that the clerk exists.
  await pressUnseen('确定', town, path, 'station/getServiceStationUser');
  // The changed password isn't sent in a second request to add. The next press finds the clerk by
  // name and number, and the login check shows that the new password isn't theirs.
  await type('员工密码', '123456');
  await press('确定');
  await see('添加成功，请用原密码登录');
  expect(asked(town, path)).toHaveLength(1);
});

test('a clerk’s number isn’t told as added again for another when nothing arrived', async () => {
  const { town } = await openRouteAs('13800000004', 'AddStaffPage');
  await type('员工姓名', '孙小军');
  // This number belongs to a clerk of the same station who has another name. If `worksHere`
  // compared the number alone, the second press would report a success that never happened.
  await type('员工账号', '13800000008');
  await type('员工密码', '654321');
  planNext(town, { path: 'station/addStationUser', drop: true });
  await press('确定');
  await see('网络连接错误，请稍后重试');
  await press('确定');
  await see('该手机号已注册，请更换员工账号');
});

test('a clerk can be deleted and added again, with the password they have; the keeper can’t', async () => {
  const { town } = await openRouteAs('13800000004', 'StaffHomePage');
  // Relies on the keeper being listed first and the clerk second.
  const [keeper, clerk] = await screen.findAllByLabelText('删除');
  await see('13800000008');
  fireEvent.press(keeper!);
  await see('不能删除店长');
  fireEvent.press(clerk!);
  await see('确定删除此钱小敏员工吗？');
  // Closing the dialog by its backdrop must delete nothing and leave the row usable, which the
  // next press on the same row shows.
  await pressBackdrop('删除员工');
  await gone('确定删除此钱小敏员工吗？');
  fireEvent.press(clerk!);
  // After the refusal the confirm button is pressed again without reopening the dialog, so it has
  // to stay open when `remove` returns false.
  await pressRefused('确定', town, 'station/deleteStationUser');
  await press('确定');
  await gone('钱小敏');
  await gone('确定删除此钱小敏员工吗？');
  expect(stationOf(town, ids.clerk)).toBeUndefined();

  await press('添加新员工');
  // Another name for the same number: the list must show the new name, while the account keeps its
  // password 123456 and ignores the 654321 typed here.
  await type('员工姓名', '钱敏');
  await type('员工账号', '13800000008');
  await type('员工密码', '654321');
  await press('确定');
  await see('添加成功，请用原密码登录');
  await see('钱敏');
  expect(stationOf(town, ids.clerk)?.id).toBe('7006');
  expect(findPerson(town, '13800000008')?.password).toBe('123456');
});

// The first account gets a log without records, the second is told that it belongs to no station.
// In neither case may the entries of another station appear.
test.each([
  ['13800000009', '暂无记录'],
  ['13800000001', '您还不是服务站成员'],
])("%s doesn't see another station's log", async (account, message) => {
  await openRouteAs(account, 'OperationLogPage');
  await see(message);
});
