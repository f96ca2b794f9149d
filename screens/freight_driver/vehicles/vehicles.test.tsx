/*
 * Drives the vehicle, fleet, settings, payment code and report pages by their visible words,
 * against a sandbox server whose state is at hand as `town`. Each test opens a route as one of two
 * accounts, presses and types as a person would, and then checks the screen, the requests or the
 * sandbox's records. `planNext` prepares how a coming request will be answered, and `offApp` lets
 * the other party act without a screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { registrationOf, vehicleWithPlate } from '@/sandbox/areas/freight_driver/vehicles';
import { ids } from '@/sandbox/books/residents';
import { day } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import { act as offApp, planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  pressAndWait as press,
  pressRefused,
  says,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

const [captain, member] = ['13800000005', '13800000010'];
const photo = 'data:image/png;base64,AAAA';
const save = 'vehicle/info/saveOrUpdateVehicleInfo';
const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));

// The picker gives the same data URI each time, so finding `photo` in a request body shows that
// the picture was picked here and not taken from the record.
beforeEach(() => void jest.mocked(pickPictures).mockResolvedValue([photo]));

/**
 * Goes from the form to a photo page and back. The boxes are pressed one after the other, and the
 * empty async `act` lets pending promises settle before the page is saved. The final wait matters,
 * because callers go on typing into the form at once.
 */
async function upload(row: string, ...boxes: string[]) {
  await press(row);
  for (const box of boxes) await press(box);
  await act(async () => undefined);
  await press('保存');
  await inFront('AddVehiclePage');
}

describe('own vehicles', () => {
  test('one is switched off once on a slow line, and a new one starts without its photos', async () => {
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    const toggle = 'vehicle/info/enableOrDisableVehicle/:id';
    await press('绿色厢货');
    await see('4200*1800*1800mm');
    // The delay holds the first answer back, so that the second press can fall while the request
    // is still open. The single request counted below shows that this press sent nothing.
    planNext(town, { path: toggle, delay: 150 });
    await press('禁用车辆');
    await press('禁用车辆');
    await see('禁用成功');
    await gone('启用中');
    expect(asked(town, toggle)).toHaveLength(1);

    await press('添加车辆');
    await type('车辆名称', '小蓝');
    for (const [row, taken] of [
      ['车牌颜色', '蓝色'],
      ['车辆类型', '中面包车'],
      ['行驶证所有类型', '个人所有'],
    ] as const) {
      await press(row);
      await press('确定');
      // The pickers share the label 确定, so one has to be closed before the next row is pressed, or
      // the next press could hit the old button.
      await gone('确定');
      await see(taken);
    }
    await type('车牌号码', '浙A·12345');
    await type('行驶证所有人', '刘长顺');
    // Texts and choices are complete by now, which makes the licence picture the first entry of
    // `vehicleFailure` that still fails. The photo, load and size are missing too but come later
    // in its order.
    await press('提交认证');
    await see('请上传行驶证照');
    await upload('行驶证照', '行驶证正页', '行驶证副页');
    await upload('人车合照', '人车合一照');
    await type('核定载重(t)', '2');
    await press('车辆长宽高');
    await type('长度', '4200');
    await type('宽度', '1800');
    // The height is still empty, so the dialog refuses and stays open. It keeps the other two
    // numbers, and only the height has to be typed before the next press.
    await press('确定');
    await see('请填写完整再提交');
    await type('高度', '1900');
    await press('确定');
    // The form outlives a refused send: the press after this one succeeds without anything being
    // filled in again.
    await pressRefused('提交认证', town, save);
    await press('提交认证');
    await inFront('VehicleManagePage');
    await see('浙A·12345');
    const body = await sent(town, save);
    // The '4200' typed into the dialog goes out in metres with one decimal.
    expect(body).toMatchObject({ id: '', vehicleLength: '4.2', carPedestrianPhotoCode: photo });
    expect(body).not.toHaveProperty('enabledState');
  });

  test('a refused one is corrected: each picture is judged by itself', async () => {
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    await press('二手小货车');
    await see('人车合照中看不清车牌号');
    const vehicle = vehicleWithPlate(town, '浙A47B12')!;
    // The stored address is swapped before the form opens, so that no data can be fetched for this
    // picture, while the front of the licence can still be had.
    registrationOf(town, vehicle).form.carPedestrianPhotoUrl = picture('lost');
    await press('重新编辑');
    await upload('行驶证照', '行驶证副页');
    await press('审核通过后，启用车辆');
    await press('提交认证');
    await inFront('VehicleManagePage');
    expect(vehicle.enabled).toBe(false);
    // Three pictures, three outcomes: the untouched front is fetched and sent as webp data, the
    // other side is the one just picked, and the lost photo is left out without stopping the send.
    expect(await sent(town, save)).toMatchObject({
      id: vehicle.id,
      vehicleLicensePositivePictureCode: expect.stringMatching(/^data:image\/webp/),
      vehicleLicenseAuxiliaryPictureCode: photo,
    });
    expect(await sent(town, save)).not.toHaveProperty('carPedestrianPhotoCode');
    await waitFor(() => expect(screen.getAllByText('审核中')).toHaveLength(2));

    // Sending has put a list page on top of the pages already open, so going back passes the form
    // and the audit page before it reaches the first list. That older list must show the new state
    // as well, which the last count checks.
    for (const below of ['AddVehiclePage', 'AuditingPage', 'VehicleManagePage'] as const) {
      await press('返回');
      await inFront(below);
    }
    await waitFor(() => expect(screen.getAllByText('审核中')).toHaveLength(2));
  });

  test('a refused one is deleted, and the list no longer shows it', async () => {
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    await press('二手小货车');
    await press('重新编辑');
    await see('车辆信息');
    await press('删除车辆');
    await pressRefused('确定', town, 'vehicle/info/delVehicle');
    // The refused 确定 has ended the question, so deleting starts again from the form's own button.
    await press('删除车辆');
    await press('确定');
    await inFront('VehicleManagePage');
    await gone('二手小货车');
    await see('绿色厢货');
  });

  // A row holds the name, the path to slow down, the buttons that start the request, the page that
  // ends up in front, and a text that only the new state shows.
  test.each([
    ['sent', save, ['提交认证'], 'AuditingPage', '您的车辆信息已成功提交，正在审核'],
    [
      'deleted',
      'vehicle/info/delVehicle/:id',
      ['删除车辆', '确定'],
      'VehicleManagePage',
      '绿色厢货',
    ],
  ])('a refused one that is %s and left at once is no longer shown as refused', async (...row) => {
    const [, path, buttons, below, reads] = row;
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    await press('二手小货车');
    await press('重新编辑');
    await see('车辆信息');
    // A full second keeps the answer outstanding while the form is being left, so the pages
    // underneath have to change after the form has gone.
    planNext(town, { path, delay: 1000 });
    for (const button of buttons) await press(button);
    // An empty plan means that the request has reached the sandbox. Going back before that could
    // leave the form with nothing sent.
    await waitFor(() => expect(town.planned).toHaveLength(0));
    await press('返回');
    await inFront('AuditingPage');
    await see(reads);
    await gone('重新编辑');
    await inFront(below);
  });
});

describe('fleets', () => {
  test('a captain confirms a request, reads the new member, and removes him', async () => {
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    await press('管理');
    await press('您有 4 条待处理加入车队请求，请及时处理');
    // Requests in these states can't be answered, so pressing them must not bring up the sheet
    // that the waiting one opens below.
    for (const state of ['等待对方确认', '对方已拒绝', '请求已过期']) await press(state);
    expect(screen.queryByText('加入管理车辆')).toBeNull();
    await press('等待加入管理');
    await press('确认');
    await see('已确定');
    await gone('等待加入管理');
    act(() => navigationRef.goBack());
    // The confirmed request no longer counts as pending, which takes the number from 4 to 3.
    await see(/您有 3 条/);
    await press('浙A72K05 / 白色小面');
    await see('暂无记录...');
    expect(screen.getByLabelText('星级评分 5')).toBeTruthy();
    await pressRefused('移除成员', town, 'vehicle/motorcade/removeOrOut');
    await press('移除成员');
    await inFront('VehicleManagePage');
    await gone('张德福');
    expect(town.fleetMemberships).toHaveLength(1);
  });

  test('a request that expires under its sheet is refused in words, and the sheet stays', async () => {
    const { town } = await openRouteAs(member, 'VehicleManagePage');
    await press('车队');
    await press('查看');
    await press('13900011504 罗海军');
    // Moves the sandbox's clock while the sheet is open, so the request was still valid when it
    // was opened and runs out only before the answer.
    town.moveClock(3 * day);
    await press('确认');
    await see('该请求已过期');
    await see('被管车牌号');
  });

  test('a driver turns down the request that he has opened', async () => {
    const { town } = await openRouteAs(member, 'VehicleManagePage');
    await press('车队');
    await press('查看');
    await says('13900011504 罗海军 邀您加入车队');
    await press('13900011504 罗海军');
    await says('车队长姓名 罗海军 联系方式 13900011504 被管车牌号 浙A8K306');
    await press('拒绝');
    await see('已拒绝');
    expect(town.fleetRequests.filter(({ refused }) => refused).map(({ id }) => id)).toContain(
      '8106',
    );
    expect(town.fleetMemberships).toHaveLength(1);
  });

  test('a driver leaves his fleet and joins it again', async () => {
    const { town } = await openRouteAs(member, 'VehicleManagePage');
    await press('车队');
    await press('退出');
    await see('还没有加入车队哦，去加入吧');
    await press('加入车队');
    await type('请输入车队长手机号', captain);
    await press('提交加入');
    await see('请选择要加入的车辆');
    await press('加入车辆');
    await press('确定');
    await gone('确定');
    await see('高顶面包车（浙A3M917 )');
    await pressRefused('提交加入', town, 'vehicle/motorcade/joinMotorcade');
    await press('提交加入');
    await see(/您有 5 条/);
    // The captain answers outside the app. Changing tabs unmounts `FleetTab` and mounts it again,
    // which brings the new membership to the screen.
    offApp(town, { do: 'answerFleetRequest', account: captain });
    await press('我的');
    await press('车队');
    await see('刘长顺');
  });

  test('a vehicle that a captain invites by its plate joins once its driver confirms', async () => {
    const { town } = await openRouteAs(captain, 'VehicleManagePage');
    await press('管理');
    await press('添加车辆');
    await type('请输入添加车牌号', '浙A8K306');
    await press('确认添加');
    await inFront('VehicleManagePage');
    // `toEqual` also rules out additional fields, so the plate is the whole body.
    expect(await sent(town, 'vehicle/motorcade/addManageVehicle')).toEqual({
      licensePlateNumber: '浙A8K306',
    });
    await press('您有 5 条待处理加入车队请求，请及时处理');
    await see('浙A8K306');
    offApp(town, { do: 'answerFleetRequest', account: member });
    await press('返回');
    await see('浙A8K306 / 四米二厢货');
    // With the driver's consent the invitation stops being pending, so the number falls from 5
    // back to 4.
    await see(/您有 4 条/);
  });

  test('a plate of six characters is not sent, and an unknown one is refused', async () => {
    const { town } = await openRouteAs(captain, 'AddManageVehiclePage', { title: '添加管理车辆' });
    await type('请输入添加车牌号', '浙A8K30');
    await press('确认添加');
    await see('请输入有效的车牌号');
    // Nothing was heard by the server, so the short plate was stopped in the app. The next one has
    // seven characters, passes that check and is turned down by the server instead.
    expect(town.heard).toEqual([]);
    await type('请输入添加车牌号', '浙A8K300');
    await press('确认添加');
    await see('未找到该车牌号的车辆');
  });
});

describe('settings and report', () => {
  test('what a driver switches off leaves his new tasks', async () => {
    const { town } = await openRouteAs(captain, neutral);
    // Asks the server directly and without a page, so the total is what this driver is offered at
    // that moment. It is taken before and after the change and compared.
    const tasks = async () => {
      const asking = { deviceId: '', pageNum: 1, pageSize: 50 };
      return (await HttpClient.get('order/grab/newDeliveryOrderList', asking)).data!.total!;
    };
    const before = await tasks();
    // The settings page gets its starting values as a route parameter, so they have to be fetched
    // before it is opened.
    const { data } = await HttpClient.get('driver/driverWorkingSettingInit', {});
    await act(async () => open('ReceivingOrderSetPage', { data: data! }));
    fireEvent(await screen.findByLabelText('即时单'), 'valueChange', false);
    await press('接单范围');
    await press('确定');
    await pressRefused('保存设置', town, 'driver/saveOrUpdateDriverWorkingSetting');
    await press('保存设置');
    await see('设置成功');
    const { receiving } = town.drivers.get(ids.driver)!;
    // Only `instant` was switched. The range of 20 is what its sheet gives when it is confirmed
    // without another choice.
    expect(receiving).toEqual({ rangeKm: 20, instant: false, booked: true });
    expect(await tasks()).toBeLessThan(before);
  });

  test('codes are uploaded and replaced one by one', async () => {
    const { town } = await openRouteAs(member, 'GatheringCodePage');
    const codes = () => town.drivers.get(ids.secondDriver)!.payCodes;
    await press('支付宝收款码');
    await see('已上传');
    // The loading label has to go before the second code is chosen, so that the two uploads don't
    // overlap.
    await gone(() => screen.queryByLabelText('正在加载'));
    await press('微信收款码');
    await gone('请上传');
    // Taken once both codes are uploaded, so that the comparison can show one address changing and
    // the other staying.
    const before = codes();
    await press('微信收款码');
    await screen.findByLabelText('微信收款码图片');
    await pressRefused('更换', town, 'driver/saveOrUpdateDriverPaymentInfo');
    await press('更换');
    await see('更新成功');
    expect(codes().aliPayCodeUrl).toBe(before.aliPayCodeUrl);
    expect(codes().wxPayCodeUrl).not.toBe(before.wxPayCodeUrl);
  });

  test('the report tells the counts, the rating with a decimal, and a fine without a plus', async () => {
    await openRouteAs(member, 'StatementPage', { source: 'f_d' });
    await see('-10.00');
    const { data } = await HttpClient.get('order/status/deliveryDriverStatisticalReport', {});
    const { todayOrderNum, theMonthOrderNum, totalOrderNum, ...rest } = data!;
    await says(
      `${todayOrderNum} 今日订单 ${theMonthOrderNum} 本月订单 ${totalOrderNum} 累计订单`,
      `${rest.punctualityRate}% 精准达 ￥${rest.orderTotalAmountDisplay} 总收益`,
    );
    // Three different counts are needed: if two were equal, swapping them in the text above would
    // go unnoticed.
    expect(new Set([todayOrderNum, theMonthOrderNum, totalOrderNum]).size).toBe(3);
    expect(screen.getByLabelText(/^星级评分 \d\.\d$/)).toBeTruthy();
    // Only amounts that begin with a plus and a digit are counted; the fine seen at the start
    // begins with a minus.
    expect(screen.getAllByText(/^\+\d/).length).toBeGreaterThan(20);
  });
});
