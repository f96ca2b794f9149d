/*
 * Drives the station keeper's page the way a person would, then checks both what the screen shows
 * and what the sandbox town has stored. Each test opens the page with its own town, and the seeded
 * houses give it known viewings and states to work on. The last two change the town's records
 * behind the open page, so that the screen is out of date when a button is pressed.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { reserveStatus } from '@/api/renting/houses';
import { findHouse, titleOf } from '@/sandbox/areas/renting/houses';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { viewingsOf } from '@/sandbox/areas/renting/viewings';
import { personOf } from '@/sandbox/books/people';
import { day, timeText } from '@/sandbox/books/time';
import { openRouteAs } from '@/tests/openRoute';
import { asked, gone, press, rowWith, see, sent, tabsHold, type } from '@/tests/person';

test('the keeper finds a house, then refuses one viewing and accepts another', async () => {
  const { town } = await openRouteAs('13800000004', 'HouseServiceStationPage');
  const house = findHouse(town, seededHouses.onOffer);
  await see('看房中');
  // The search has to cope with the spaces around the address. One "/月" left on the screen then
  // shows that a single house remains.
  await type('请输入搜索内容', ` ${house.houseAddress} `);
  await press('搜索');
  await waitFor(() => expect(screen.getAllByText('/月')).toHaveLength(1));
  const title = titleOf(house);
  const { landlordName, landlordPhone } = house.manager;
  expect(await rowWith(title)).toBe(
    `${title}房主: ${landlordName} | ${landlordPhone}更新看房中¥${house.houseRent}/月预约看房`,
  );
  await press('预约看房');
  // Anything from 40 to 49 minutes passes, so the time taken by the earlier steps doesn't matter.
  await see(/^还有4\d分钟$/);
  const [{ id, userId, at, comment } = {}] = viewingsOf(town, house);
  expect(await rowWith(`预约编号：${id}`)).toBe(
    `预约编号：${id}拒绝带看看房人${personOf(town, userId!).userNickName}带看时间${timeText(at!)}备注信息${comment}`,
  );

  // Confirming with no reason, and then with 其他原因 but no remark, must each bring a message and
  // leave the sheet open; otherwise 取消 could not be pressed afterwards.
  await press('拒绝');
  await press('确定');
  await see('请选择拒绝原因!');
  await press('其他原因');
  await press('确定');
  await see('请输入其他原因备注!');
  await press('取消');
  await press('拒绝');
  await press('其他原因');
  await type('请输入...', ' 钥匙  不在 ');
  await press('确定');
  // Both viewings offered 带看 until now; the refusal leaves one button, so the next press can't hit
  // the wrong card.
  await waitFor(() => expect(screen.getAllByText('带看')).toHaveLength(1));
  await press('带看');
  await gone('带看');

  // The names follow the order of handling, not of the list: the entry at index 1 was refused and
  // the one at index 0 accepted. The remark is stored with its spaces exactly as typed.
  const [second, first] = viewingsOf(town, house);
  expect([first, second]).toMatchObject([
    { status: 4, refuseReason: ' 钥匙  不在 ' },
    { status: 1 },
  ]);
  expect(await sent(town, 'houseServiceStation/updateReserveInfoStatus')).toEqual({
    reserveId: second!.id,
    reserveStatus: 1,
  });
  // The sheet was opened twice, yet the reasons may be fetched just once.
  expect(asked(town, 'code/getServiceRefuseReason')).toHaveLength(1);
  await press('已完成');
  await gone(/^还有/);
  await see('服务站拒绝');
});

test('each tab holds the houses at its state', async () => {
  const { town } = await openRouteAs('13800000004', 'HouseServiceStationPage');
  const title = (which: keyof typeof seededHouses) => titleOf(findHouse(town, seededHouses[which]));
  await tabsHold({
    待确认: title('pending'),
    已缴定金: title('depositPaid'),
    已完成: title('occupied'),
  });
  await see(title('refused'));
});

test('a viewing whose time was just moved is accepted for the new one, and stays in its tab', async () => {
  const { town } = await openRouteAs('13800000004', 'HouseServiceStationPage');
  await press('预约看房');
  await press('待处理');
  await see('带看');
  const viewing = viewingsOf(town, findHouse(town, seededHouses.onOffer)).findLast(
    ({ status }) => status === reserveStatus.waiting,
  )!;
  // Moves the time in the town's record after the page has loaded, so the card still shows the old
  // one when 带看 is pressed.
  viewing.at += day;
  await press('带看');
  await see(timeText(viewing.at));
  expect(await rowWith(`预约编号：${viewing.id}`)).not.toContain('拒绝');
});

test('a viewing that its customer has called off meanwhile is shown so', async () => {
  const { town } = await openRouteAs('13800000004', 'HouseServiceStationPage');
  await press('预约看房');
  await see('带看');
  // Every viewing of the house is called off, so it doesn't matter which card the press lands on.
  for (const viewing of viewingsOf(town, findHouse(town, seededHouses.onOffer))) {
    viewing.status = reserveStatus.cancelled;
  }
  await press('带看');
  await see('该预约已处理或已取消');
  await gone('带看');
});
