/*
 * Walks through the company screens as a person would, against a sandbox town, and compares what
 * is seen with what the town's books hold and what requests it received. Most tests open a route
 * as some account, press and type, and then look at the screen, the route in front or the
 * parameters sent. Replies can be delayed, lost or refused beforehand with planNext. Opening
 * links, saving files and picking pictures are mocked, so their outcomes are set by the tests.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { openLink } from '@/platform/openLink';
import { savePicture } from '@/platform/saveFile';
import { applicationOf } from '@/sandbox/books/applications';
import { brokerOf } from '@/sandbox/books/brokers';
import { billsOf, ridesOf, unpaidBillsOf } from '@/sandbox/books/delivery/bills';
import { rideFacts } from '@/sandbox/books/delivery/rides';
import { yuan } from '@/sandbox/books/money';
import { pay, payMethods } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import { dayOf, minuteText, monthBefore, monthOf } from '@/sandbox/books/time';
import { act as offApp, planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  photoOf,
  pickMonth,
  pressAndWait as press,
  pressBackdrop,
  pressRefused,
  reads,
  rowWith,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { entryFor } from './application/entry';

// Jest lifts these calls above the imports, so the screens get the mocked modules as well.
jest.mock('@/platform/openLink');
jest.mock('@/platform/saveFile');
jest.mock('@/widgets/kit/pictures/pickPictures');

const owner = '13800000011';
/**
 * A data URI, so the picture can be found again unchanged in the body that is sent.
 */
const photo = 'data:image/png;base64,AAAA';
const save = 'apply/saveOrUpdateDeliveryEnterpriseApply';
/**
 * Moving between pages takes a moment, so the route is polled and not read once.
 */
const inFront = (name: string) => waitFor(() => expect(routeInFront()).toBe(name));

/**
 * Waits in real time within act, so that state updates landing in that span are applied before the
 * test goes on.
 */
const settled = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

// One picked picture is the usual case. Tests that need others queue them with a once-value, which
// is used up before this one.
beforeEach(() => jest.mocked(pickPictures).mockResolvedValue([photo]));

// The pairs mix numbers with numeric strings. A null applyState leads to the form while 0 leads
// nowhere, which shows that null is not read as 0. For the staff state, null and the 3 beyond the
// two known names both end at the form.
test.each([
  [{}, 'form'],
  [{ applyState: null }, 'form'],
  [{ applyState: 0 }, undefined],
  [{ applyState: 2 }, undefined],
  [{ applyState: 1 }, 'underReview'],
  [{ applyState: '4' }, 'refused'],
  [{ applyState: '3', staffState: '1' }, 'acceptedStaff'],
  [{ applyState: 3, staffState: 0 }, 'waitingStaff'],
  [{ applyState: 3, staffState: 3 }, 'form'],
  [{ applyState: 3, staffState: null }, 'form'],
])('the entry leads %j to %s', (standing, entry) => expect(entryFor(standing)).toBe(entry));

describe('certification', () => {
  test('a first application is told what it lacks, in order, and is sent once', async () => {
    const { town } = await openRouteAs('13800000002', 'OperationPage');
    await press('认证企业');
    // A toast with the same words may still be on the screen, so its copies are counted before the
    // press and must be more afterwards. With one there already, two are needed.
    const lacks = async (toast: string) => {
      const before = screen.queryAllByText(toast).length;
      await press('提交认证');
      await waitFor(() => expect(screen.getAllByText(toast).length).toBeGreaterThan(before));
    };
    await inFront('ApplyCompanyPage');
    await leadsTo([
      [
        '《Tavi拉货企业合作协议》',
        'UserAgreementPage',
        { title: expect.stringMatching(/企业合作/) as string, data: expect.any(String) as string },
      ],
    ]);
    // From here on the form is filled field by field, and after most of them the next message in
    // the order of the checks is expected.
    await lacks('请输入企业名称');
    // The brackets, the space and the emoji typed here are gone from the body expected at the end,
    // and so are the spaces around the address.
    await type('请输入企业名称', '建国（香港）贸易 公司');
    await lacks('请输入您的姓名');
    await type('请输入您的姓名', '陈建国😀');
    // Ten digits pass as filled in but not as a phone number, which brings out the second of the
    // two phone checks.
    await type('请输入您的联系方式', '1380000000');
    await lacks('请输入有效的手机号码');
    await type('请输入您的联系方式', '13800000002');
    await lacks('请选择实际办公点所在地区');
    // Beijing goes from the province straight to a district, which is why the cityId expected
    // below is empty.
    for (const step of [/^所在地区/, '北京市', '东城区', '东华门街道']) await press(step);
    await type('请输入实际办公点详细地址', ' 王府井大街1号 ');
    await lacks('请上传营业执照图片');
    await press(/^营业执照/);
    // Saving without a picture has to leave the licence page in front.
    await press('保存');
    expect(routeInFront()).toBe('UploadBusinessLicense');
    await press('请上传营业执照');
    await press('保存');
    await reads({ 营业执照: '已上传', 身份证: '请上传' });
    await lacks('请上传身份证照片');
    await press(/^身份证/);
    // Each side gets a picture of its own, so two sides mixed up on the way to the server would
    // show in the body.
    for (const side of ['身份证人像面', '身份证国徽面', '手持身份证照']) {
      jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(side)]);
      await press(`请上传${side}`);
    }
    await press('保存');
    await inFront('ApplyCompanyPage');
    await lacks('请阅读并同意协议');
    await press('同意企业合作协议');
    // The delay keeps the first submission under way while the second press comes. The array
    // expected below has one element, and toMatchObject compares lengths of arrays too, so a
    // second request would fail the test.
    planNext(town, { path: save, delay: 300 });
    await press('提交认证');
    await press('提交认证');
    await inFront('AuditingPage');
    expect(asked(town, save)).toMatchObject([
      {
        state: 200,
        params: {
          id: '',
          enterpriseName: '建国香港贸易公司',
          legalPersonName: '陈建国',
          logisticsBrokerId: '0',
          businessLicenseCode: photo,
          positivePictureCode: photoOf('身份证人像面'),
          negativePictureCode: photoOf('身份证国徽面'),
          holdPictureCode: photoOf('手持身份证照'),
          deliveryEnterpriseAddressVo: {
            provinceId: '110000',
            cityId: '',
            areaId: '110101',
            detailAddress: '王府井大街1号',
          },
        },
      },
    ]);
  });

  // Starts from an application that was refused. One picture is replaced, the identity card is
  // saved as it was, and the broker is given up.
  test('a refused one comes back filled in, and a new picture beats the stored one', async () => {
    const { town } = await openRouteAs('13800000017', 'OperationPage');
    await press('认证企业');
    await see(/营业执照照片不清晰/);
    const { form } = applicationOf(town, ids.refused, 'company')!;
    // Builds the data URI of a stored picture, because the body is expected to carry the contents
    // of the pictures and not their addresses.
    const stored = (side: 'positive' | 'negative' | 'hold') => {
      const { type, body } = findPicture(town, form[`${side}PictureUrl`]!)!;
      return `data:${type};base64,${body.toString('base64')}`;
    };
    // The slow answer leaves time to pick the new licence first, so a stored picture that arrives
    // late has a chance to overwrite it if the form would allow that.
    planNext(town, { path: 'fs/analysis/url', delay: 600 });
    await press('重新提交');
    await see('上海市浦东新区张江镇');
    await press(/^营业执照/);
    await press('请上传营业执照');
    // Saved as it was, the stored card stays.
    for (const step of ['保存', /^身份证/, '保存']) await press(step);
    await press(/^物流经纪人/);
    // Choosing nobody brings the row's prompt back here, and the body then carries '0' as the
    // broker.
    await press('暂不选择');
    await see('请选择物流经纪人');
    await press('同意企业合作协议');
    // The first submission is refused and the second goes through from the same form, so a refusal
    // must not lose what was filled in.
    await pressRefused('提交认证', town, save);
    await press('提交认证');
    await see(/正在审核/);
    expect(await sent(town, save)).toMatchObject({
      id: expect.stringMatching(/^\d+$/),
      businessLicenseCode: photo,
      positivePictureCode: stored('positive'),
      negativePictureCode: stored('negative'),
      holdPictureCode: stored('hold'),
      logisticsBrokerId: '0',
      deliveryEnterpriseAddressVo: { provinceId: '310000', cityId: '', townId: '310115125' },
    });
  });
});

// The server's answer is lost in both cases, yet the page has to show the new state.
test.each([
  ['an application', '13800000017', 'OperationPage', save, /正在审核/],
  [
    'a change of broker',
    owner,
    'BusinessAdministrationPage',
    'delivery/enterprise/logisticsBroker/updateLogisticsBroker',
    '为公司累计服务：0次',
  ],
] as const)('%s is found done when its reply is lost', async (_, account, route, path, shows) => {
  const { town } = await openRouteAs(account, route);
  planNext(town, { path, lose: true });
  // Both cases share the rest of the test, so the path decides which presses lead up to the
  // request.
  const steps =
    path === save
      ? ['认证企业', '重新提交', '同意企业合作协议', '提交认证']
      : [/物流经纪人/, '更换', town.brokers[1]!.name];
  for (const step of steps) await press(step);
  await see(shows);
  // One request means that the outcome was found by asking about it, not by sending the change
  // again.
  expect(asked(town, path)).toHaveLength(1);
});

describe('the dashboard', () => {
  test('leads also to a bill that is overdue', async () => {
    await openRouteAs('13800000013', 'BusinessAdministrationPage');
    await see('0.00');
    await leadsTo([
      [/有限公司/, 'EnterpriseInformationPage'],
      [/员工管理/, 'StaffManagementPage'],
      ['去支付', 'CompanyOrderList'],
    ]);
  });

  // A month is picked whose request fails, and the figures must stay with the month they belong
  // to, on the screen as well as in the next request.
  test('keeps the month of its figures after a failed pick', async () => {
    const analysis = 'order/status/deliveryEnterpriseUseCarAnalysis';
    const { town } = await openRouteAs(owner, 'BusinessAdministrationPage');
    await see('分类/截止时间');
    const month = monthOf(town.now());
    const uses = new Map<unknown, number>();
    // Counts this month's rides per vehicle type from the books. Rides of types a, a and b give
    // the counts 2 and 1.
    for (const { createdAt, vehicleTypeId } of ridesOf(town, town.companies[0]!)) {
      if (monthOf(createdAt) === month) uses.set(vehicleTypeId, (uses.get(vehicleTypeId) ?? 0) + 1);
    }
    // The screen's whole numbers must be those counts, largest first. The pattern takes texts made
    // of digits alone, so amounts and labels are left out.
    expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children as number)).toEqual(
      [...uses.values()].sort((a, b) => b - a),
    );
    // The four numbers only set how often reduce steps back: monthBefore is applied four times, to
    // reach a month without rides.
    const empty = [1, 2, 3, 4].reduce(monthBefore, month);
    const pick = async () => {
      await press(/^\d{4}年\d\d月$/);
      await pickMonth(empty);
    };
    planNext(town, { path: analysis, state: 400, message: '系统繁忙' });
    await pick();
    await see('系统繁忙');
    // The month picked in vain must not appear as the label. A month such as '2024-01' would read
    // '2024年01月'.
    expect(screen.queryByText(`${empty.replace('-', '年')}月`)).toBeNull();
    await press(/员工管理/);
    await press('同意');
    await see('已同意');
    await press('返回');
    // The three requests are the first load, the failed pick and the reread after coming back from
    // the staff page. The third must ask for the original month.
    await waitFor(() => expect(asked(town, analysis)).toHaveLength(3));
    expect(asked(town, analysis)[2]!.params).toMatchObject({ searchMonth: month });
    await pick();
    await see('暂无数据...');
    await see(`${empty.replace('-', '年')}月`);
  });

  test('tells of a refused album, and starts an order without earlier choices', async () => {
    await openRouteAs(owner, 'BusinessAdministrationPage');
    // Leftovers of an earlier order are planted in storage, and both must be gone once the order
    // page is in front.
    await Promise.all(['item', 'extra'].map((key) => DeviceStorage.save(key, { id: '1' })));
    // The album turns the picture down, which has to be told as a failed save.
    jest.mocked(savePicture).mockResolvedValue('refused');
    await press(/企业二维码/);
    await press('保存');
    await see('保存失败');
    await pressBackdrop('企业二维码');
    await press('去叫车');
    await inFront('IssueOrderPage');
    expect(await Promise.all(['item', 'extra'].map(DeviceStorage.get))).toEqual([null, null]);
  });

  // Covers a broker refused, given up, searched for and chosen, with the dashboard expected to
  // follow each change that took hold.
  test('follows the broker being given up, by any way back, and another being chosen', async () => {
    const { town } = await openRouteAs(owner, 'BusinessAdministrationPage');
    await press(/物流经纪人/);
    await see(/^为公司累计服务：[1-9]/);
    await press('更换');
    const path = 'delivery/enterprise/logisticsBroker/updateLogisticsBroker';
    // After the refusal the exchange button must still be there for the next press, as the old
    // broker stays.
    await pressRefused('暂不选择', town, path);
    await press('更换');
    await press('暂不选择');
    await see('无');
    expect(screen.queryByText('更换')).toBeNull();
    // Goes back through the navigation itself and not the page's button, since the dashboard must
    // reread however it is reached.
    act(() => navigationRef.goBack());
    await waitFor(() =>
      expect(asked(town, 'delivery/common/deliveryEnterpriseManageInit')).toHaveLength(2),
    );
    // Lets the reread settle, so that the row pressed next already leads to the chooser and not to
    // the former broker.
    await settled(50);

    const { name, number, phone, userId } = town.brokers.at(-1)!;
    const field = '请输入物流经纪人的姓名或编号';
    await press(/物流经纪人/);
    // The typed ampersand has to reach the server as part of the key words. Finding nothing shows
    // that it was not split off into a parameter.
    await type(field, '唐&pageSize=1');
    await see('暂无搜索项，换一个试一试...');
    await type(field, number);
    // The expected phone number keeps its first three digits and those from the eighth on, so
    // eleven digits show as three, four stars and four.
    expect(await rowWith(number)).toBe(
      `${name}${number}${phone.slice(0, 3)} **** ${phone.slice(7)}本月累计服务：0次`,
    );
    fireEvent(screen.getByPlaceholderText(field), 'focus');
    await press('清除');
    await see(town.brokers[1]!.name);
    await type(field, number);
    await gone(town.brokers[1]!.name);
    // Deleting the text keeps the results, so the broker found before can still be pressed, and
    // the clear button afterwards brings the others back.
    await type(field, '');
    await press(`查看${name}的资料`);
    await see(`联系电话：${phone}`);
    act(() => navigationRef.goBack());
    await press('清除');
    await see(town.brokers[1]!.name);
    await type(field, number);
    await gone(town.brokers[1]!.name);
    await press(name);
    // Checked in the books and not on the screen, to make sure that the choice reached the server.
    await waitFor(() => expect(town.companies[0]!.brokerId).toBe(userId));
    await settled(50);
    await press(/物流经纪人/);
    await see('为公司累计服务：0次');
  });

  test('shows an empty profile where the server has none', async () => {
    const { town } = await openRouteAs(owner, neutral);
    const path = 'delivery/enterprise/logisticsBroker/logisticsBrokerDetail';
    // The reply comes without a profile in it, and the page must still draw its fallback text.
    planNext(town, { path, bare: true });
    await act(async () =>
      push('LogisticsBrokerPage', { title: '企业物流经纪人', id: '0', brokerManage: true }),
    );
    await see('无');
  });

  // The same broker's profile is already open beneath the chooser. Looking at it again must open a
  // second one on top, or going back would not end at the chooser.
  test("the picture of the company's own broker leaves the chooser open beneath it", async () => {
    const { town } = await openRouteAs(owner, 'BusinessAdministrationPage');
    const { name } = brokerOf(town, town.companies[0]!.brokerId)!;
    for (const step of [/物流经纪人/, '更换', `查看${name}的资料`]) await press(step);
    await see(/^本月累计服务：/);
    await press('返回');
    await inFront('SelectBrokerPage');
  });
});

test('the owner agrees, stops, enables, and refuses after a question', async () => {
  const path = 'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff';
  const { town } = await openRouteAs(owner, 'StaffManagementPage');
  // Several rows can carry the same button, so the label is looked up within one person's row.
  async function pressOf(name: string, label: string) {
    const button = await within(await screen.findByTestId(`staff ${name}`)).findByText(label);
    await settled(0);
    fireEvent.press(button);
  }
  for (const label of ['同意', '停用', '启用']) {
    await pressOf('杜文博', label);
    await see(`已${label}`);
  }
  await pressOf('田甜', '拒绝');
  // The first refusal fails on the server. The question must stay open, so that confirming again
  // sends it once more.
  planNext(town, { path, state: 400, message: '系统繁忙' });
  await press('确定');
  await see('系统繁忙');
  await press('确定');
  await gone('拒绝申请');
  // The last two of the staff end as 2, enabled, and 1, refused.
  expect(town.companies[0]!.staff.slice(-2).map(({ state }) => state)).toEqual([2, 1]);
  // In order these are agree 0, stop 3, enable 2 and refuse 1, the last sent twice because of the
  // failed try.
  expect(asked(town, path)).toMatchObject(
    [0, 3, 2, 1, 1].map((manageType) => ({ params: { manageType } })),
  );
});

// The expected texts come from the application in the books, except for the region, whose joined
// name is written out here.
test("a company's record reads as it was certified", async () => {
  const { town } = await openRouteAs(owner, 'EnterpriseInformationPage');
  const { form } = applicationOf(town, ids.companyOwner, 'company')!;
  await reads({
    企业名称: form.enterpriseName,
    法人: form.legalPersonName,
    联系方式: form.contactPhone,
    物流经纪人: brokerOf(town, form.brokerId!)!.name,
    所在地区: '浙江省杭州市拱墅区小河街道',
    详细地址: form.deliveryEnterpriseAddressDto.detailAddress,
  });
});

test.each([
  ['营业执照', 'UploadBusinessLicense'],
  ['身份证', 'UploadIdentityCard'],
] as const)("a company's %s can be looked at but not changed", async (row, route) => {
  await openRouteAs(owner, 'EnterpriseInformationPage');
  await press(row);
  expect(await opened(route)).toMatchObject({ editable: false });
  // The licence's caption is the plain name here; an editable page would ask for an upload
  // instead.
  await see(row === '身份证' ? '身份证国徽面' : '营业执照');
  expect(screen.queryByText('保存')).toBeNull();
});

test("a staff row opens that member's rides", async () => {
  const { town } = await openRouteAs(owner, 'StaffManagementPage');
  const { id, userId, name, askedAt } = town.companies[0]!.staff.find(
    ({ name }) => name === '袁晓东',
  )!;
  const rides = ridesOf(town, town.companies[0]!).filter(({ ownerId }) => ownerId === userId);
  // The row's texts run together in the order they are drawn: name, time of asking, who shared the
  // invitation, number of rides and the button.
  expect(await rowWith(name)).toBe(
    `${name}${minuteText(askedAt)}分享人：${personOf(town, ids.companyOwner).userNickName}共发货：${rides.length}次停用`,
  );
  fireEvent.press(screen.getByTestId(`staff ${name}`));
  expect(await sent(town, 'order/status/deliveryEnterpriseStaffUseCarDetail')).toMatchObject({
    id,
  });
});

describe('bills', () => {
  test('each run of one state has one label, and the unpaid one leads to its payment', async () => {
    const { town } = await openRouteAs(owner, 'CompanyOrderList');
    await see('查看');
    const labels = screen.getAllByRole('header', { name: /支付$/ });
    // Two labels for the whole list mean that the unpaid bills and the paid ones each form one
    // run.
    expect(labels.map((label) => label.props.children)).toEqual(['未支付', '已支付']);
    const { num, cents, rides } = billsOf(town, town.companies[0]!)[0]!;
    // The rides are held newest first, so the last one gives the start of the span and the first
    // one its end.
    const [from, to] = [rides.at(-1)!, rides[0]!].map(({ createdAt }) => dayOf(createdAt));
    // '未支付' stands in the text twice, once as the label above the run and once as the state on the
    // card.
    expect(await rowWith('去支付')).toBe(
      `未支付${town.companies[0]!.name}￥${yuan(cents)}用车次数：${rides.length}次${from} — ${to}未支付去支付`,
    );
    fireEvent.press(within(screen.getByTestId(num)).getByText('去支付'));
    // The params are compared as a whole, so a callback added to the card's payment would show up
    // here.
    expect(await opened('CheckstandPage')).toEqual({ orderNum: num, source: 'orderList' });
    await see(`确认支付 ${yuan(cents)}元`);
  });

  test('one paid from its details is looked at after the payment, and offered no more', async () => {
    const { town } = await openRouteAs(owner, 'CompanyOrderList');
    const { num, cents, rides } = billsOf(town, town.companies[0]!)[0]!;
    const card = `用车次数：${rides.length}次`;
    // The wallet needs enough to pay with. The books count in cents and the deposit is in yuan,
    // hence the division by 100.
    offApp(town, { do: 'creditWallet', account: owner, amount: cents / 100 });
    for (const step of [card, /^支付账单/, '余额', /^确认支付/, '查看订单']) await press(step);
    await inFront('CompanyOrderList');
    await press(card);
    await inFront('BillDetails');
    // Going back retraces the pages left open beneath: the list, the page telling of the payment,
    // and the details it was paid from, which must no longer offer payment.
    for (const below of ['CompanyOrderList', 'PaySuccessPage', 'BillDetails']) {
      await press('返回');
      await inFront(below);
    }
    await gone(/^支付账单/);
    await press('返回');
    await waitFor(() => within(screen.getByTestId(num)).getByText('查看'));
  });

  test.each([
    ['before the checkstand opens', [], ['去支付']],
    ['at the checkstand', ['去支付', '支付宝'], [/^确认支付/]],
  ])('one that was paid elsewhere %s is offered no more', async (_, before, after) => {
    const { town } = await openRouteAs(owner, neutral);
    const [{ num } = { num: '' }, ...older] = unpaidBillsOf(town, town.companies[0]!);
    // The other unpaid bills are paid beforehand, so that a single payment button is left to
    // press.
    for (const bill of older) pay(town, ids.companyOwner, bill.num, payMethods.weChat);
    act(() => push('CompanyOrderList'));
    await see('去支付');
    for (const step of before) await press(step);
    // Pays straight in the books, behind the app's back, while the screen still shows the bill as
    // unpaid.
    pay(town, ids.companyOwner, num, payMethods.weChat);
    for (const step of after) await press(step);
    await see('知道了');
    // Another try could not succeed on a paid bill, so the message must not offer one.
    expect(screen.queryByText('重试')).toBeNull();
    await press('知道了');
    await waitFor(() => within(screen.getByTestId(num)).getByText('查看'));
  });

  test.each([
    ['the list', false],
    ['its details', true],
  ])('one that grew at the checkstand reads so in %s, left unpaid', async (_, fromDetails) => {
    const { town } = await openRouteAs(owner, 'CompanyOrderList');
    // A function, because the bill has to be read anew after the ride below has changed it.
    const bill = () => billsOf(town, town.companies[0]!)[0]!;
    const inCard = async (text: string) =>
      within(await screen.findByTestId(bill().num)).getByText(text);
    const card = () => `用车次数：${bill().rides.length}次`;
    fireEvent.press(await inCard(fromDetails ? card() : '去支付'));
    if (fromDetails) await press(/^支付账单/);
    await press('支付宝');
    // A finished ride joins the unpaid bill, so the amount at the checkstand is out of date when
    // it is confirmed.
    offApp(town, { do: 'finishRide', account: owner });
    await press(/^确认支付/);
    // The confirmation now has to name the new amount, and nothing is paid, since the page is left
    // afterwards.
    await see(`确认支付 ${yuan(bill().cents)}元`);
    for (const step of ['返回', '确认离开']) await press(step);
    if (fromDetails) {
      // The details learn the amount through the checkstand's callback, while the list beneath
      // finds the new ride count by rereading.
      await see(`支付账单￥${yuan(bill().cents)}`);
      await press('返回');
    }
    await inFront('CompanyOrderList');
    await waitFor(() => inCard(card()));
  });

  test('a document that the browser blocks is opened by another tap', async () => {
    const { town } = await openRouteAs(owner, neutral);
    const { num, cents, rides } = billsOf(town, town.companies[0]!)[1]!;
    act(() =>
      push('BillDetails', { enterpriseBillNum: num, billAmountStr: yuan(cents), paymentStatus: 1 }),
    );
    const [ride] = rides;
    const facts = rideFacts(town, ride!);
    expect(await rowWith(minuteText(ride!.createdAt))).toBe(
      `${facts.enterpriseName}发件人：${facts.createUserName}￥${yuan(ride!.cents)}` +
        `${facts.driverName}；${facts.vehicleTypeName}；${facts.totalDistance}${minuteText(ride!.createdAt)}`,
    );
    expect(screen.queryByText(/^支付账单/)).toBeNull();
    // The first opening fails as if the browser had blocked it, and later ones succeed.
    jest.mocked(openLink).mockResolvedValueOnce(false).mockResolvedValue(true);
    await press('下载账单');
    await press('打开');
    const [blocked, again] = jest.mocked(openLink).mock.calls;
    expect(blocked![0]).toMatch(/^http/);
    // Both calls must carry the same address, so the second tap opens the document already made.
    expect(again).toEqual(blocked);
  });
});
