/*
 * Checks renting actions whose request or reply gets lost on the way. A lost reply means the
 * server has acted, so the screen must show the new state and must not send again. A dropped
 * request means nothing happened, so the user must be able to repeat it.
 */
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { planNext } from '@/sandbox/server/door';
import { openRoute, openRouteAs } from '@/tests/openRoute';
import { asked, gone, press, see, sent, type } from '@/tests/person';

/**
 * Returns a function, so the screen opens inside the test and not while the table is built.
 */
const ownHouse = (houseId: string) => () =>
  openRouteAs('13800000006', 'HRDetails', { role: 1, houseId });

test.each([
  {
    path: 'houseLandlord/deleteHouseBaseInfo',
    openScreen: ownHouse(seededHouses.idle),
    presses: ['管理房源', '删除房源', '确定'],
    shown: '当前房源已删除...',
  },
  {
    path: 'houseLeaser/saveHouseRecordInfo',
    openScreen: () => openRoute('AppointmentCenter'),
    presses: ['评价房源', '提交评论'],
    shown: '已约见',
  },
  {
    path: 'houseServiceStation/updateReserveInfoStatus',
    openScreen: () => openRouteAs('13800000004', 'HouseServiceStationPage'),
    presses: ['预约看房', '拒绝', '该时段已有预约', '确定'],
    shown: '服务站拒绝',
  },
] as const)('a lost reply to $path', async ({ path, openScreen, presses, shown }) => {
  const { town } = await openScreen();
  planNext(town, { path, lose: true });
  for (const words of presses) await press(words);
  await see(shown);
  // The last text pressed belongs to the dialog or sheet, which must have closed.
  await gone(presses.at(-1)!);
  // One request in all, so nothing was repeated behind the user's back.
  expect(asked(town, path)).toHaveLength(1);
});

test('a refusal that never reached the server keeps its typed reason', async () => {
  const { town } = await openRouteAs('13800000004', 'HouseServiceStationPage');
  for (const words of ['预约看房', '拒绝', '其他原因']) await press(words);
  await type('请输入...', '钥匙在物业处');
  // drop keeps the request from the server, whereas lose above loses only the answer.
  planNext(town, { path: 'houseServiceStation/updateReserveInfoStatus', drop: true });
  await press('确定');
  await see(/^网络连接错误/);
  // Pressed again without typing, so the reason must have survived the error.
  await press('确定');
  await see('服务站拒绝');
  expect(await sent(town, 'houseServiceStation/updateReserveInfoStatus')).toMatchObject({
    refuseReason: '钥匙在物业处',
  });
});
