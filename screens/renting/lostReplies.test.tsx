import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { planNext } from '@/sandbox/server/door';
import { openRoute, openRouteAs } from '@/tests/openRoute';
import { asked, gone, press, see } from '@/tests/person';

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
  await gone(presses.at(-1)!);
  expect(asked(town, path)).toHaveLength(1);
});
