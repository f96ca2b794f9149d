/*
 * Drives the help pages as a person would, against a simulated server whose next reply can be made
 * to fail or come late. Each test opens a route, presses and types by the visible labels, then
 * compares what the screen shows with what the server received. Dialling and picture picking are
 * mocked, since both would leave the app. The first test covers search and rating; the other two
 * send the same form as feedback and as a report on a station.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { callPhone } from '@/platform/callPhone';
import { servicePhone } from '@/sandbox/areas/personal/help/texts';
import { planNext } from '@/sandbox/server/door';
import { openRoute, routeInFront } from '@/tests/openRoute';
import { asked, gone, opened, press, see, sent, type } from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/platform/callPhone');
jest.mock('@/widgets/kit/pictures/pickPictures');

/**
 * The index at the end makes each picture distinct, so photos(2) ends in AAA0 and AAA1 and a
 * deletion can be checked by what remains.
 */
const photos = (count: number) =>
  Array.from({ length: count }, (_, at) => `data:image/png;base64,AAA${at}`);

test('a search goes along to the next category, and an answer is rated once', async () => {
  const { town } = await openRoute('HelpAndCustomerService');
  await see('如何下单购买商品？');
  await type('请输入搜索内容', '密码 ');
  await press('搜索');
  await see('该分类下未搜索到相关内容');
  expect(screen.getByLabelText('清除')).toBeOnTheScreen();
  await press('账户与隐...');
  await press(/忘记登录密码/);

  const question = (await opened('ProblemDetails')) as { classificationDetailId: string };
  const questionId = question.classificationDetailId;
  expect(question).toMatchObject({ classificationTital: expect.stringMatching('忘记登录密码') });
  // The opening count is sent on its own when the page appears. Waiting for it keeps the failure
  // planned next for the rating, as both use the same path.
  await waitFor(() => expect(town.answerCounts).toHaveLength(1));
  planNext(town, { path: 'common/countProblemDetail', state: 500 });
  await press(/有用/);
  await see('请稍后重试');
  await press(/无用/);
  await see('反馈成功');
  expect(screen.queryByText('有用')).toBeNull();
  // Two entries for three requests: 3 from opening the page and 1 from the accepted 无用. The 有用
  // press that got a 500 left nothing behind.
  expect(town.answerCounts).toMatchObject([
    { questionId, count: 3 },
    { questionId, count: 1 },
  ]);
  await press('联系我们');
  expect(callPhone).toHaveBeenCalledWith(servicePhone);
});

/**
 * Confirms the picker without moving it, which takes its first entry. The text is looked for again
 * after the picker has gone, so the second match must come from the form itself.
 */
async function chooseFirstType(shown: string) {
  await press(/反馈类型/);
  await see(shown);
  await press('确定');
  await gone('确定');
  await see(shown);
}

test('feedback is checked in the form’s order, and a slow upload is sent once', async () => {
  const path = 'userPersonalCenter/feedback';
  const { town } = await openRoute('FeedbackPage');
  // Every refusal is provoked by the same button, so the toast shows which check stopped the form
  // first.
  const refused = async (toast: string) => {
    await press('提交');
    await see(toast);
  };
  await chooseFirstType('功能异常');
  // Ten digits, one short of the number accepted below.
  await type('请输入您的联系方式', '1380000000');
  await refused('请输入你的正确联系方式!');
  await type('请输入您的联系方式', '13800000001');
  // Spaces and a line break alone count as no description.
  await type(/请描述/, '  \n');
  await refused('请输入你的问题!');
  await type(/请描述/, ' 打不开  订单 ');
  await refused('请上传图片!');
  // Six pictures come back but five are kept, AAA0 to AAA4. Deleting the second leaves 0, 2, 3, 4,
  // and deleting the fourth of those leaves 0, 2, 3. Two places are then free, hence the count of
  // 2 asked for below.
  jest.mocked(pickPictures).mockResolvedValue(photos(6));
  await press('添加图片');
  await screen.findByLabelText('图片5');
  await press('删除图片2');
  await press('删除图片4');
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,BBBB']);
  await press('添加图片');
  expect(pickPictures).toHaveBeenLastCalledWith({ count: 2, allOrNone: true });
  await screen.findByLabelText('图片4');

  planNext(town, { path, state: 400, message: '稍后再试' });
  await refused('稍后再试');
  expect(routeInFront()).toBe('FeedbackPage');

  // The delay keeps the first request under way while the button is pressed again. The list below
  // then holds the earlier 400 and a single 200, so the second press sent nothing.
  planNext(town, { path, delay: 300 });
  await press('提交');
  await press('提交');
  await see('提交成功，感谢您的反馈');
  expect(asked(town, path)).toMatchObject([{ state: 400 }, { state: 200 }]);
  // The two spaces inside the description arrive as one, while those at its ends are kept. The new
  // picture comes after the three that survived.
  expect(await sent(town, path)).toMatchObject({
    feedbackDetail: ' 打不开 订单 ',
    feedbackType: '功能异常',
    feedbackPictureList: [0, 2, 3].map((at) => photos(5)[at]).concat('data:image/png;base64,BBBB'),
    telphone: '13800000001',
  });
  expect(routeInFront()).not.toBe('FeedbackPage');
});

test('a report names the station and its type’s id', async () => {
  const { town } = await openRoute('FeedbackPage', { source: 'service', serviceStationId: '7008' });
  await chooseFirstType('售卖假货');
  await type('请输入您的联系方式', '13800000001');
  await type('请描述您要举报的内容', ' 买到了假酒 ');
  jest.mocked(pickPictures).mockResolvedValue(photos(1));
  await press('添加图片');
  await screen.findByLabelText('图片1');
  await press('提交');
  await see('举报成功，我们会尽快处理');
  expect(await sent(town, 'station/serviceStationReported')).toMatchObject({
    contactPhone: '13800000001',
    reportedEvidenceCodeList: photos(1),
  });
  // Unlike the feedback text, the reason is stored without its outer spaces, and the chosen label
  // has become an id.
  expect(town.reports.at(-1)).toMatchObject({
    sourceId: '7008',
    reportTypeId: '41',
    reportReason: '买到了假酒',
  });
});
