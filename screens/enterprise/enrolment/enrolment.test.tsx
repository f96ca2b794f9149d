/*
 * Walks through the enrolment as a user does, from the first form over the reviews to the
 * materials and back to what was handed in. The app talks to a sandbox town; a test checks the
 * screen as well as the requests that the town was asked. Reviews are done outside the app through
 * `offTheApp`, and `planNext` settles beforehand how a coming request will fare. The steps of a
 * test build on one another, so their order matters.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { applicants } from '@/sandbox/areas/enterprise/partners/seedPartners';
import { applicationOf } from '@/sandbox/books/applications';
import { brokerOf } from '@/sandbox/books/brokers';
import { findPerson } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { locate } from '@/sandbox/server/addresses';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  leadsTo,
  opened,
  photoOf,
  pressAndWait as press,
  pressRefused,
  pressUnseen,
  reads,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

// With the picker mocked, `pick` decides which picture a box receives.
jest.mock('@/widgets/kit/pictures/pickPictures');

/**
 * This account's agent enrolment has passed the first review, and its materials are still due.
 */
const awaitingMaterials = '13900015102';

/**
 * Submits and waits for the complaint. Calls in a row rely on the rules being checked in a fixed
 * order with one message at a time: filling one field brings up the complaint about the next.
 */
async function refusedWith(message: string) {
  await press('提交');
  await see(message);
}

/**
 * Gives each box a picture made from its own caption, so that swapped boxes would show up in the
 * codes that are sent.
 */
async function pick(...boxes: string[]) {
  for (const box of boxes) {
    jest.mocked(pickPictures).mockResolvedValue([photoOf(box)]);
    await press(box);
    // Lets the picker's promise settle and the code reach the form before the next box is pressed.
    await act(async () => {});
  }
}

/**
 * Matches the title by a pattern and asks of the content just that it is a string, so the wording
 * of an agreement can change freely.
 */
const agreement = (title: RegExp) => ({
  title: expect.stringMatching(title) as string,
  data: expect.any(String) as string,
});

/**
 * Front, back and held in the hand, in that order; a test below picks single sides by index.
 */
const card = ['请上传身份证正面', '请上传身份证反面', '请上传手持身份证照'];

test('an agent enrols for a district of a municipality, once', async () => {
  const { town } = await openRoute('RecruitmentOperationsPage', { applyProgress: 0 });
  await press('点击报名');
  expect(await opened('ApplyAreaAgentPage')).toEqual({
    title: '成为区县代理',
    source: 'areaAgent',
  });
  await leadsTo([
    ['《Tavimo平台协议》', 'UserAgreementPage', agreement(/平台协议/)],
    ['《Tavimo平台隐私协议》', 'UserAgreementPage', agreement(/隐私/)],
  ]);
  await refusedWith('请输入您的姓名!');
  // The blank, the emoji and the punctuation mark are dropped on the way: the body checked below
  // holds just the three characters of the name.
  await type('姓名', '林 小雨😀！');
  await refusedWith('请输入您的联系方式!');
  await type('联系方式', '1380000000');
  await refusedWith('请输入正确的手机号码!');
  // The country code and the blanks are taken off, which leaves the eleven digits expected in the
  // body.
  await type('联系方式', '+86 138 0000 0001');
  await refusedWith('请输入您目前的团队人数!');
  // The typed unit is dropped, and 0 counts as an answer, so the next complaint is about the
  // region.
  await type('团队人数', '0人');
  await refusedWith('请选择想要加入的地区!');
  // A municipality leads from the province straight to the district, with no city to press in
  // between.
  for (const name of ['请选择想要加入的地区', '北京市', '朝阳区']) await press(name);
  await see('北京市朝阳区');
  // Outer blanks are cut and the line breaks inside become one blank, so '多办 培训' is sent.
  await type('请输入您的备注信息', ' 多办\n\n培训 ');
  await press('无经验');
  await refusedWith('请勾选平台协议!');
  await press('已阅读并同意');

  // Has to be planned before the press. The slow reply leaves time for the second press, and its
  // loss means that the app must find out by itself that the enrolment arrived.
  planNext(town, { path: 'apply/areaAgentEnroll', delay: 200, lose: true });
  await press('提交');
  await press('提交');
  await see('您的资料已成功提交，正在审核');
  // `toMatchObject` compares the length of an array too, so this single entry also proves that the
  // enrolment was sent just once.
  expect(asked(town, 'apply/areaAgentEnroll').map(({ params }) => params)).toMatchObject([
    {
      contactUser: '林小雨',
      contactPhone: '13800000001',
      teamSize: '0',
      haveExperience: 0,
      offerProposal: '多办 培训',
      areaAgentEnrollAddressVo: { provinceId: '110000', cityId: '', areaId: '110105' },
    },
  ]);
  // Going back shows the form again, still filled in; a new submit is turned down because the
  // enrolment is already on record.
  await press('返回');
  await refusedWith('您已报名，请勿重复提交');
});

test('an enrolment whose reply was lost is found, and who has changed it since is told', async () => {
  const { town } = await openRoute('ApplyAreaAgentPage', { source: 'logistics' });
  await type('姓名', '林小雨');
  await type('联系方式', '13800000001');
  await type('个人简介', '做过调度');
  await press('已阅读并同意');
  const progress = 'apply/logisticsBrokerApplyProgress';
  // Takes both the enrolment and the progress query, which is what could tell the app that the
  // enrolment had arrived.
  await pressUnseen('提交', town, 'apply/logisticsBrokerEnroll', progress);
  // The name changes after the first enrolment is already recorded. The next press therefore finds
  // a record that differs from the form, and the user is told that the change had no effect.
  await type('姓名', '林晓雨');
  await press('提交');
  await see('之前已提交成功，本次修改未生效');
  await see('您的资料已成功提交，正在审核');
  // Still one request after two presses: the second one was settled without posting the form
  // again.
  expect(asked(town, 'apply/logisticsBrokerEnroll')).toHaveLength(1);
});

test('a broker passes both reviews and can then be found', async () => {
  const { town } = await openRoute('LogisticsBrokerHome', { applyProgress: 0 });
  // Plays the reviewer's part. It is called twice, once after the enrolment and once after the
  // materials.
  const review = () => offTheApp(town, { do: 'review', account: '13800000001', kind: 'broker' });
  await press('立即报名');
  await type('姓名', '林小雨');
  await type('联系方式', '13800000001');
  // A profile of blanks alone counts as missing.
  await type('个人简介', '  ');
  await refusedWith('请输入您的个人简介!');
  await type('个人简介', '做过调度');
  await press('已阅读并同意');
  await press('提交');
  await see('报名成功');

  review();
  // Opened directly after the review instead of through the audit page; the agent's test below
  // takes that way.
  await act(async () => open('PerfectInformationPage', { source: 'logistics' }));
  await see('请上传真实头像');
  await refusedWith('请上传您的头像!');
  await pick('上传图片');
  await refusedWith('请选择你的联系地址!');
  for (const name of ['请选择您的联系地址', '上海市', '徐汇区', '田林街道']) await press(name);
  await refusedWith('请输入详细地址!');
  // The run of blanks shrinks to a single one, as the address read back at the end shows.
  await type('详细地址', '田林路   8号');
  await refusedWith('请描述您的历史业绩!');
  await type('历史业绩', '一年八百趟');
  // The back of the card is left out on purpose, so the complaint has to name that side and no
  // other.
  await pick(card[0]!, card[2]!);
  await refusedWith('请上传身份证背面图片!');
  await pick(card[1]!);
  // The first attempt is refused. The next press fills nothing in again, which proves that the
  // form kept its texts and pictures.
  await pressRefused('提交', town, 'apply/logisticsBrokerPerfectInformation');
  await press('提交');
  await see(/您的资料已经进入Tavimo物流经纪人资料库/);
  // Each code is tied to the caption of its box, so a picture filed under the wrong field would
  // fail here.
  expect(await sent(town, 'apply/logisticsBrokerPerfectInformation')).toMatchObject({
    ...{ contactUser: '林小雨', contactPhone: '13800000001', historicalAchievements: '一年八百趟' },
    userAvatarCode: photoOf('上传图片'),
    positivePictureCode: photoOf('请上传身份证正面'),
    negativePictureCode: photoOf('请上传身份证反面'),
    holdPictureCode: photoOf('请上传手持身份证照'),
    logisticsBrokerAddressVo: { provinceId: '310000', cityId: '', townId: '310104011' },
  });

  // Handing in the materials does not yet make a broker. The entry exists after the second review,
  // and the materials page then shows its number.
  expect(brokerOf(town, ids.customer)).toBeUndefined();
  review();
  await act(async () => open('LogisticsApplicationMaterialsPage'));
  await see(brokerOf(town, ids.customer)!.number);
  await see('田林路 8号');
  await press('历史业绩');
  await waitFor(() => expect(routeInFront()).toBe('HistoricalPerformance'));
});

test('an agent who turns out to be a person sends no licence, and returns to the audit', async () => {
  const { town } = await openRouteAs(awaitingMaterials, 'RecruitmentOperationsPage', {
    applyProgress: 2,
  });
  await press('查看进度');
  expect(await opened('AuditingPage')).toMatchObject({ title: '县级代理', source: 'areaAgent' });
  await see(/经初步审核，您具备区域代理条件/);
  await press('完善资料');
  // The region comes from the enrolment, so only the street is left to choose.
  await see('浙江省杭州市西湖区');
  await refusedWith('请选择实际办公点所在街道!');
  await press('请选择街道');
  await press('翠苑街道');
  await see('浙江省杭州市西湖区翠苑街道');
  await type('详细地址', '文一路1号');
  await type('历史业绩', '开过三家店');
  await refusedWith('请上传营业执照!');
  // The licence is picked while the role is still a company, and the role is switched afterwards.
  // This shows that a picture already picked is held back for a person.
  await pick('请上传营业执照正面', ...card);
  await press('个人');
  planNext(town, { path: 'apply/areaAgentPerfectInformation', delay: 200, lose: true });
  await press('提交');
  await press('提交');
  await see(/您的资料已经进入Tavimo代理商资料库/);
  expect(asked(town, 'apply/areaAgentPerfectInformation')).toHaveLength(1);
  // The audit page is in front again, now without the button that led to the materials.
  expect(screen.queryByText('完善资料')).toBeNull();
  const body = await sent(town, 'apply/areaAgentPerfectInformation');
  expect(body).toMatchObject({
    applyType: 0,
    positivePictureCode: photoOf('请上传身份证正面'),
    negativePictureCode: photoOf('请上传身份证反面'),
    holdPictureCode: photoOf('请上传手持身份证照'),
    contactUser: '罗文斌',
    areaAgentAddressVo: { areaName: '西湖区', cityId: '330100', townId: '330106005' },
  });
  // `toMatchObject` ignores extra fields, so what must be absent needs checks of its own. For a
  // person the achievements are left out along with the licence, although they were typed in.
  expect(body).not.toHaveProperty('businessLicenseCode');
  expect(body).not.toHaveProperty('historicalAchievements');

  offTheApp(town, { do: 'review', account: awaitingMaterials, kind: 'agent' });
  await act(async () => open('ApplicationMaterialsPage'));
  await see('文一路1号');
  expect(screen.queryByText('营业执照')).toBeNull();
  await press('身份证');
  await waitFor(() => expect(routeInFront()).toBe('SeeImgPage'));
});

test('no street is asked for where the district has none', async () => {
  const { town } = await openRouteAs(awaitingMaterials, neutral);
  // The record has to be changed before the page opens, because the page loads its region from
  // there. With a district that has no streets, submitting must work without choosing one.
  applicationOf(town, applicants[2], 'agent')!.form.enrolment.region = {
    provinceId: '810000',
    provinceName: '香港特别行政区',
    cityId: '',
    cityName: '',
    areaId: '810001',
    areaName: '中西区',
  };
  await act(async () => open('PerfectInformationPage', { source: 'areaAgent' }));
  await type('详细地址', '皇后大道中1号');
  await pick('请上传营业执照正面', ...card);
  await press('提交');
  await see('资料提交成功');
  expect(await sent(town, 'apply/areaAgentPerfectInformation')).toMatchObject({
    businessLicenseCode: photoOf('请上传营业执照正面'),
    areaAgentAddressVo: { provinceId: '810000', cityId: '', areaId: '810001', townId: '' },
  });
});

test.each([
  ['an agent', '13800000015', 'agent', 'IncomeInformationPage'],
  ['a broker', '13800000014', 'broker', 'LogisticsIncomePage'],
] as const)('%s reads what was handed in', async (_, account, kind, income) => {
  const { town } = await openRouteAs(account, income);
  await press('申请资料');
  // The expected values are read from the town's books, so the test follows the seeded data
  // instead of repeating it.
  const { materials } = applicationOf(town, findPerson(town, account)!.userId, kind)!.form;
  const { contactUser, contactPhone, address, card: pictures } = materials!;
  // Not every kind of materials has both fields, so they are read as optional. A licence, where
  // there is one, decides which link is expected below.
  const { licence, achievements } = materials as { licence?: string; achievements?: string };
  await reads({ 姓名: contactUser, 联系方式: contactPhone });
  await see(address.detailAddress);
  // The books hold picture codes while the page shows full addresses, so the codes are converted
  // before they are compared.
  const shown = (picture?: string) => picture && locate(picture, 'http://sandbox');
  const cardList = Object.values(pictures).map(shown);
  await leadsTo([
    ['身份证', 'SeeImgPage', { title: '身份证', cardList }],
    licence
      ? ['营业执照', 'SeeImgPage', { title: '营业执照', businessLicense: shown(licence) }]
      : ['历史业绩', 'HistoricalPerformance', { content: achievements }],
  ]);
});

test.each([
  [1, /您的资料已提交/],
  [3, /初审失败/],
  [6, /终审失败/],
])('at progress %i the audit leads back to a page that still knows it', async (progress, text) => {
  // The progress is handed in by the route. Leaving for the home page and looking again shows that
  // the page has not lost it on the way.
  await openRoute('LogisticsBrokerHome', { applyProgress: progress });
  await press('查看进度');
  await press('返回首页');
  await waitFor(() => expect(routeInFront()).toBe('LogisticsBrokerHome'));
  await press('查看进度');
  await see(text);
});

// The first three accounts have not passed the first review, and the last two have already handed
// in their materials; the town answers each group with its own message.
test.each([
  ['13800000001', '初审通过后才能完善资料'],
  ['13800000016', '初审通过后才能完善资料'],
  ['13800000017', '初审通过后才能完善资料'],
  ['13900015104', '资料已提交，请勿重复提交'],
  ['13900015106', '资料已提交，请勿重复提交'],
])('the town takes no materials from %s, and shows no income', async (account, message) => {
  await openRouteAs(account, neutral);
  // Both requests are made without a page, so the town's own rules are tested and not the checks
  // in the forms. The replies keep the order of the requests.
  const replies = await act(() =>
    Promise.all([
      HttpClient.get('apply/logisticsBrokerPerfectInformationInit', {}),
      HttpClient.get('user/account/areaAgentAccountStatistics', { searchMonth: '2026-01' }),
    ]),
  );
  expect(replies.map((reply) => reply.message)).toEqual([message, '您还不是县级代理']);
});

test.each([
  ['4008123456', [['tel:4008123456']]],
  ['', []],
])('a supplier who was given the number %j dials %j', async (number, dialled) => {
  // Keeps the test from opening a real dialler. The reset clears what an earlier row recorded,
  // which matters because the calls are compared as a complete list.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  await openRoute('SupplierRecruitment', { number });
  await press('联系我们');
  expect(openURL.mock.calls).toEqual(dialled);
});
