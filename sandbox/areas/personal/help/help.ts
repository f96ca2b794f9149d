/*
 * Serves the help pages and takes in answers about them, user feedback and reports against
 * stations. Help topics and type lists come from constants, while answers and feedback are added
 * to lists held by the town, and reports go to the shared book of reports. Feedback and reports
 * pass through one common check, which also stores their pictures and hands back what is to be
 * recorded. It has to succeed before either is written down.
 */
import { roles } from '@/api/common/roles';
import { answerCounts, type help } from '@/api/personal/help';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { keepPicture } from '@/sandbox/books/pictures';
import { findStation } from '@/sandbox/books/places/stations';
import { fileReport, reportModules } from '@/sandbox/books/social/reports';
import { appPicture, page } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { isPhone } from '@/sandbox/server/fields';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { helpCategories, questions } from './questions';
import { servicePhone } from './texts';

/**
 * The type here is the label of the feedback type, not its id; the pictures are the results of
 * keepPicture, not what the client sent.
 */
type Feedback = {
  userId: string;
  type: string;
  phone: string;
  text: string;
  pictures: string[];
  at: number;
};

/**
 * Builds new lists on each call, so two towns never share their entries.
 */
export const emptyHelp = () => ({
  answerCounts: [] as { userId: string; questionId: string; count: number }[],
  feedback: [] as Feedback[],
});

/**
 * Numbers the names upwards from the first id: starting at 41, five names get 41 to 45. Inserting
 * a name in the middle shifts the ids after it, so a new one belongs at the end.
 */
const codesFrom = (first: number, names: string[]) =>
  names.map((codeValue, index) => ({ id: String(first + index), codeValue }));

const feedbackTypes = codesFrom(1, ['功能异常', '体验问题', '新功能建议', '订单与配送', '其他']);
const reportTypes = codesFrom(41, ['售卖假货', '价格欺诈', '服务态度差', '快递丢失或损坏', '其他']);

/** Checks what feedback and reports have in common, and keeps their pictures. */
function takeComplaint(town: Town, phone: string, text: string, pictures: string[]) {
  if (!isPhone(phone)) refuse(400, '联系方式不正确');
  if (!text.trim()) refuse(400, '请填写问题描述');
  if (pictures.length < 1 || pictures.length > 5) refuse(400, '请上传1至5张图片');
  refuseSensitive(text);
  // Comes after all the checks, so a refused complaint stores no pictures.
  return pictures.map((each) => keepPicture(town, each));
}

export const helpHandlers: Handlers<typeof help> = {
  'common/getAllProblemClassification': () =>
    helpCategories.map(({ id, name, icon }) => ({
      id,
      classificationName: name,
      classificationIcon: appPicture(icon),
    })),

  'common/getAllProblemClassificationDetail'(_town, { params }) {
    // The category must match exactly, the title only in part; an empty search text matches every
    // title in the category.
    const found = questions.filter(
      ({ categoryId, title }) =>
        categoryId === params.classificationId && title.includes(params.detailName),
    );
    const { entries, ...counts } = readPage(found, params);
    return {
      problemClassificationDetailDtoList: entries.map(({ id, title, pageName }) => ({
        classificationDetailId: id,
        classificationTital: title,
        classificationDetail: page(pageName),
      })),
      contact: servicePhone,
      ...counts,
    };
  },

  'common/countProblemDetail'(town, call) {
    const { userId } = signedIn(call);
    const { count, classificationDetailId: questionId } = call.params;
    if (!questions.some(({ id }) => id === questionId)) refuse(400, '问题不存在');
    if (!Object.values<number>(answerCounts).includes(count)) refuse(400, '反馈不正确');
    // Each answer is added as an entry of its own. Answering the same question twice leaves two
    // entries for that user.
    town.answerCounts.push({ userId, questionId, count });
    return {};
  },

  'code/userFeedbackType': () => feedbackTypes,
  'code/businessReportedType': () => reportTypes,

  'userPersonalCenter/feedback'(town, call) {
    const { userId } = signedIn(call);
    const { feedbackType: type, telphone: phone, feedbackDetail: text } = call.params;
    // Feedback is matched by label, whereas a station report is matched by id. The two calls
    // cannot exchange their type values.
    if (!feedbackTypes.some(({ codeValue }) => codeValue === type)) refuse(400, '反馈类型不存在');
    // Throws on a bad phone number, text or number of pictures, so the lines after it run only for
    // accepted feedback.
    const pictures = takeComplaint(town, phone, text, call.params.feedbackPictureList);
    town.feedback.push({ userId, type, phone, text, pictures, at: town.now() });
    call.say('提交成功，感谢您的反馈');
    return {};
  },

  'station/serviceStationReported'(town, call) {
    const { userId } = signedIn(call);
    const { reportedTypeId, contactPhone, reportedContent, reportedEvidenceCodeList } = call.params;
    const station = findStation(town, call.params.serviceStationId);
    if (!reportTypes.some(({ id }) => id === reportedTypeId)) refuse(400, '举报类型不存在');
    // The pictures are checked and stored while this argument is being built, before fileReport is
    // entered, so a complaint that is refused files nothing. The report goes to the keeper as
    // receiver, with the station as its source.
    fileReport(town, {
      reportModule: reportModules.station,
      sourceId: station.id,
      senderId: userId,
      senderRole: roles.customer,
      receiverId: station.keeperId,
      receiverRole: roles.station,
      reportTypeId: reportedTypeId,
      reportReason: reportedContent,
      pictures: takeComplaint(town, contactPhone, reportedContent, reportedEvidenceCodeList),
    });
    call.say('举报成功，我们会尽快处理');
    return {};
  },
};
