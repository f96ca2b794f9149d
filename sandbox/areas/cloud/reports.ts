/*
 * Offers the reasons for a report and files reports against posts, comments, stations, chat
 * partners and reviews. While the module loads, it registers for each kind of target a function
 * that looks the target up by id. A later report is checked against the known reasons, then its
 * target is checked through that registry, and then it is filed.
 */
import type { reports } from '@/api/common/reports';
import { allGoods } from '@/sandbox/books/goods/goods';
import { takePicture } from '@/sandbox/books/pictures';
import { findLifePost, findPost, type Written } from '@/sandbox/books/social/posts';
import {
  checkReportable,
  defineReportable,
  fileReport,
  reportModules,
} from '@/sandbox/books/social/reports';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';

/**
 * Ids follow from the position in the list: starting at 21, the second name gets '22'. Inserting a
 * name in the middle therefore shifts the ids of those after it, so new names belong at the end.
 */
const typesFrom = (first: number, names: string[]) =>
  names.map((codeValue, index) => ({ id: String(first + index), codeValue }));

const ofContent = typesFrom(1, [
  '垃圾广告',
  '虚假信息',
  '色情低俗',
  '违法违规',
  '人身攻击',
  '抄袭盗图',
  '泄露隐私',
  '涉嫌诈骗',
  '其他',
]);
/**
 * Starts at 21 to stay clear of the content reasons, which use 1 to 9. Reports store just the id,
 * so the two ranges must not overlap.
 */
const ofParties = typesFrom(21, [
  '骚扰辱骂',
  '欺诈骗钱',
  '发布广告',
  '冒充他人',
  '售卖假货',
  '其他',
]);

/**
 * Comments are reached through their posts, so this walks the given posts until one holds the id.
 */
const hasComment = (posts: Written[], id: string) =>
  posts.some(({ comments }) => comments.some((comment) => comment.id === id));

// These calls run on import, so this module must be loaded before a report is checked. The lookups
// hand back a post while the others hand back true or false.
defineReportable(reportModules.post, findPost);
defineReportable(reportModules.lifePost, findLifePost);
defineReportable(reportModules.postComment, (town, id) => hasComment(town.posts, id));
defineReportable(reportModules.lifeComment, (town, id) => hasComment(town.lifePosts, id));
defineReportable(reportModules.station, (town, id) => town.stations.some((each) => each.id === id));
// A chat partner may be a person or a supplier, so an id found in either list will do.
defineReportable(
  reportModules.chatUser,
  (town, id) =>
    town.people.some(({ userId }) => userId === id) ||
    town.suppliers.some((each) => each.id === id),
);
// Replies are reported under the same module as reviews, so the id is compared with both.
defineReportable(reportModules.review, (town, id) =>
  allGoods(town).some(({ reviews }) =>
    reviews.some((review) => review.id === id || review.replies.some((reply) => reply.id === id)),
  ),
);

export const reportHandlers: Handlers<typeof reports> = {
  'code/cloudStoreNewsReport': () => ofContent,
  'code/cloudStoreConversationReport': () => ofParties,

  'common/reportManagement'(town, call) {
    const { userId } = signedIn(call);
    const { params } = call;
    // Both may arrive as numbers, while the ids they are compared with are strings.
    const [reportTypeId, sourceId] = [String(params.reportTypeId), String(params.sourceId)];
    // Accepts a reason from either list, whatever the target is. An id between the ranges, such as
    // '15', is refused.
    if (![...ofContent, ...ofParties].some(({ id }) => id === reportTypeId)) {
      refuse(400, '举报类型不存在');
    }
    // Fields are evaluated in order, so the target is checked before a picture is taken in.
    // Omitted roles become 0, and an omitted picture list becomes an empty one.
    fileReport(town, {
      reportModule: checkReportable(town, Number(params.reportModule), sourceId),
      sourceId,
      senderId: userId,
      senderRole: Number(params.senderRole ?? 0),
      receiverId: String(params.receiverId),
      receiverRole: Number(params.receiverRole ?? 0),
      reportTypeId,
      reportReason: params.reportReason,
      pictures: (params.reasonList ?? []).map((each) => takePicture(town, each)),
    });
    call.say('举报成功，我们会尽快处理');
    return {};
  },
};
