/*
 * Answers the app's requests about cloud store posts and station life posts, and lets scripted
 * acts create and change the same posts. Handlers take the acting person from the signed-in call,
 * while acts take an account as an argument and turn it into a user id. Both sides look the post
 * up first and then hand it to the shared functions of the posts book, so their changes land in
 * the same town state. Deletions requested through the handlers go through one helper, which gets
 * the permission decision from its caller.
 */
import type { posts } from '@/api/cloud/posts';
import { shareCode } from '@/sandbox/areas/common/sharing';
import { personOf, personOfAccount } from '@/sandbox/books/people';
import { logChange, stationOf } from '@/sandbox/books/places/stations';
import { numbered } from '@/sandbox/books/residents';
import {
  addComment,
  deletePost,
  findLifePost,
  findPost,
  findWritten,
  isFollowing,
  publishPost,
  setFollow,
  setLike,
  tellOfRemoval,
  toggleIn,
  type Written,
} from '@/sandbox/books/social/posts';
import { commentSeenBy, lifePostSeenBy, postSeenBy } from '@/sandbox/books/social/postViews';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/**
 * The caller works out `allowed`, because the right to delete differs between the two kinds of
 * post. `refuse` ends the call, so a forbidden request never reaches `deletePost` and no success
 * message is set.
 */
function remove(town: Town, call: Call, post: Written, allowed: boolean) {
  if (!allowed) refuse(400, '只能删除自己的动态');
  deletePost(town, post);
  call.say('删除成功');
  return {};
}

export const postHandlers: Handlers<typeof posts> = {
  'cloudStore/newsDetailOne': (town, { user, params }) =>
    postSeenBy(town, user, findPost(town, params.newsId)),

  'cloudStore/newsDetail': (town, { user, params }) =>
    postSeenBy(town, user, findPost(town, params.newsId)),

  'cloudStoreCommon/likeNews'(town, call) {
    const { userId } = signedIn(call);
    const post = findPost(town, call.params.newsId);
    // Sets the opposite of the present state, so the same request likes and then unlikes. The life
    // post handlers below pass a fixed true or false instead.
    setLike(town, post, userId, !post.likedBy.has(userId));
    return {};
  },

  'cloudStoreCommon/collectNews'(town, call) {
    const { userId } = signedIn(call);
    toggleIn(findPost(town, call.params.newsId).collectedBy, userId);
    return {};
  },

  'cloudStoreCommon/followUser'(town, call) {
    const { userId } = signedIn(call);
    // Converted once, so that the check and the change in the next line use the same string key.
    const followedId = String(call.params.followUserId);
    setFollow(town, userId, followedId, !isFollowing(town, userId, followedId));
    return {};
  },

  'cloudStore/deleteNews'(town, call) {
    const { userId } = signedIn(call);
    const post = findPost(town, call.params.newsId);
    return remove(town, call, post, post.userId === userId);
  },

  'cloudStoreCommon/moreDetail'(town, call) {
    const { userId } = signedIn(call);
    // Hiding is kept on the post, per person, and the post itself stays for others. Asking again
    // changes nothing, as the id is already in the set.
    findPost(town, call.params.newsId).hiddenFrom.add(userId);
    call.say('将不再为你推荐这条动态');
    return {};
  },

  'cloudStore/shareCloudStoreNews'(town, call) {
    const { userId, userNickName } = signedIn(call);
    const { id, text } = findPost(town, call.params.newsId);
    // Spreading splits the text by code points, so an emoji stored as two units is not cut in
    // half. A text of 20 characters gives its first 16; a shorter one is taken whole and still
    // gets the ellipsis in the message.
    const opening = [...text].slice(0, 16).join('');
    return `${userNickName}分享了一条云秀「${opening}…」，复制这段话，打开Tavimo查看 ${shareCode(1.2, userId, id)}`;
  },

  'cloudStore/newsManage/cloudStoreNewsCommentDetail'(town, { user, params }) {
    const post = findWritten(town, params.newsId);
    // Paging comes before the conversion, so `commentSeenBy` runs just for the comments on the
    // requested page. The remaining fields of the page go into the answer unchanged.
    const { entries, ...counts } = readPage(post.comments, params);
    return { pageData: entries.map((each) => commentSeenBy(town, user, post, each)), ...counts };
  },

  'cloudStore/commentNews'(town, call) {
    const { userId } = signedIn(call);
    const { newsId, content, parentId } = call.params;
    addComment(town, findWritten(town, newsId), userId, content, parentId);
    return {};
  },

  'station/browseLifeCircleNewsDetail': (town, { user, params }) =>
    lifePostSeenBy(town, user, findLifePost(town, params.lifeCircleId)),

  'common/userAgreeRecord'(town, call) {
    // A fixed true rather than a toggle: repeating the request leaves the like in place, and the
    // cancelling handler below is its counterpart with false.
    setLike(town, findLifePost(town, call.params.agreeId), signedIn(call).userId, true);
    return {};
  },

  'common/cancelUserAgreeRecord'(town, call) {
    setLike(town, findLifePost(town, call.params.agreeId), signedIn(call).userId, false);
    return {};
  },

  'station/delLifeCircleNews'(town, call) {
    const { userId } = signedIn(call);
    const post = findLifePost(town, call.params.lifeCircleNewsId);
    // True when the caller's own station is the one the post belongs to. That gives a station's
    // keeper the right to remove other people's posts there.
    const keeps = stationOf(town, userId)?.id === post.stationId;
    // A keeper deleting their own post causes no notice and no log entry. For someone else's post
    // both are made while the post still stands, and `remove` cannot refuse afterwards because
    // `keeps` is already true.
    if (keeps && post.userId !== userId) {
      tellOfRemoval(town, post);
      logChange(town, call, `删除了${personOf(town, post.userId).userNickName}的生活圈动态`);
    }
    return remove(town, call, post, post.userId === userId || keeps);
  },
};

/**
 * Acts have no signed-in call, so this takes the place that `signedIn` has in the handlers.
 */
const who = (town: Town, account: unknown) => personOfAccount(town, account).userId;

/**
 * Values arrive untyped, hence the conversions with String and Number. Likes and follows are set
 * to true, so running an act twice does not undo it as a repeated app request would. `deletePost`
 * goes straight to the book, with no author check and no message. An omitted `parentId` is passed
 * on as '0'.
 */
export const postActs: Acts = {
  /** {account, text, photo?: 1 to 80} */
  post: (town, { account, text, photo = 1 }) => ({
    newsId: publishPost(town, who(town, account), {
      text: String(text),
      pictures: [numbered('post', Number(photo))],
    }).id,
  }),
  /** {account, newsId} */
  likePost: (town, { account, newsId }) =>
    setLike(town, findWritten(town, String(newsId)), who(town, account), true),
  /** {account, newsId, text, parentId?} */
  commentPost: (town, { account, newsId, text, parentId = 0 }) => ({
    id: addComment(
      town,
      findWritten(town, String(newsId)),
      who(town, account),
      String(text),
      String(parentId),
    ).id,
  }),
  /** {account, follows: another account} */
  follow: (town, { account, follows }) =>
    setFollow(town, who(town, account), who(town, follows), true),
  /** {newsId} */
  deletePost: (town, { newsId }) => deletePost(town, findWritten(town, String(newsId))),
};
