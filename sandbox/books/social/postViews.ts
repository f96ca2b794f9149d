/*
 * Turns posts, comments, people and topics into the records that the API sends, as one viewer sees
 * them. The records are built in layers: `writtenSeenBy` and `withPictures` hold what shop posts
 * and life posts share, `simplePostSeenBy` adds the author, and `postSeenBy` adds goods, topics
 * and comments. `pageOfPosts` applies the last to one page. Likes, follows and the like go out as
 * 0 or 1.
 */
import type { CloudTopic, FoundUser } from '@/api/cloud/cloudFeeds';
import type * as wire from '@/api/cloud/posts';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { findProduct, priceOf } from '../goods/goods';
import { yuan } from '../money';
import { personOf } from '../people';
import { minuteText, timeText } from '../time';
import { fanCountOf, findTopic, isFollowing, likesOf, postsBy } from './posts';
import type { Comment, LifePost, Post, Topic, Written } from './posts';
import { operationTypeOf, reportModules } from './reports';

/**
 * Undefined when nobody is signed in; the views must still work then.
 */
type Viewer = { userId: string } | undefined;

/**
 * Without a viewer it looks for an empty id, which no list of real user ids holds, so the flag is
 * 0.
 */
const flagOf = (members: Set<string>, viewer: Viewer) => Number(members.has(viewer?.userId ?? ''));

export function commentSeenBy(
  town: Town,
  viewer: Viewer,
  post: Written,
  comment: Comment,
): wire.CloudNewsComment {
  const { userId, userNickName, userAvatarUrl } = personOf(town, comment.userId);
  // Having the key `stationId` at all is what marks a life post, whatever its value. Giving shop
  // posts such a key would file their comments under the wrong module.
  const module = 'stationId' in post ? reportModules.lifeComment : reportModules.postComment;
  return {
    id: comment.id,
    userSimpleInfoDto: { id: userId, userNickName, userAvatarUrl },
    commentName: comment.toUserId && personOf(town, comment.toUserId).userNickName,
    content: comment.text,
    time: minuteText(comment.at),
    operationType: operationTypeOf(town, viewer, module, comment.id),
  };
}

const writtenSeenBy = (viewer: Viewer, post: Written) => ({
  id: post.id,
  userId: post.userId,
  newsContent: post.text,
  isLike: flagOf(post.likedBy, viewer),
});

/**
 * `commentCount` covers all comments, even where a record carries only a few of them.
 */
const withPictures = ({ at, pictures, comments }: Written) => ({
  createTime: at,
  cloudStorePictureInfoDtoList: pictures.map((pictureUrl) => ({ pictureUrl })),
  commentCount: comments.length,
});

export function simplePostSeenBy(
  town: Town,
  viewer: Viewer,
  post: Post,
): wire.CloudStoreNewsSimple {
  const author = personOf(town, post.userId);
  return {
    ...writtenSeenBy(viewer, post),
    newsUserNickName: author.userNickName,
    newsUserAvatarUrl: author.userAvatarUrl,
    newsMainPictureUrl: post.pictures[0],
    operationType: operationTypeOf(town, viewer, reportModules.post, post.id),
  };
}

/**
 * A post stores only product ids, so title, picture and price are looked up anew for each view.
 */
export function goodsOfPost(town: Town, productId: string): wire.PostGoods {
  const product = findProduct(town, productId);
  return {
    productId,
    productPictureUrl: product.pictures[0] ?? '',
    productTitle: product.title,
    suggestedPrice: yuan(priceOf(product)),
  };
}

/**
 * Carries the first three comments as a preview: a post with seven sends three, and a
 * `commentCount` of 7.
 */
export const postSeenBy = (town: Town, viewer: Viewer, post: Post): wire.CloudStoreNews => ({
  ...simplePostSeenBy(town, viewer, post),
  ...withPictures(post),
  simpleAddress: post.simpleAddress,
  cloudStoreTopicSimpleDtoList: post.topicIds.map((topicId) => ({
    topicId,
    topicTittle: findTopic(town, topicId).title,
  })),
  cloudStoreNewsProductDtoList: post.productIds.map((id) => goodsOfPost(town, id)),
  likeCount: likesOf(post),
  cloudStoreNewsCommentInfoDtoList: post.comments
    .slice(0, 3)
    .map((comment) => commentSeenBy(town, viewer, post, comment)),
  isFollow: Number(isFollowing(town, viewer?.userId, post.userId)),
  isCollect: flagOf(post.collectedBy, viewer),
});

/**
 * The number of comments goes out twice, as `commentCount` from `withPictures` and as `countNum`.
 */
export function lifePostSeenBy(town: Town, viewer: Viewer, post: LifePost): wire.LifeCircleNews {
  const { userNickName, userAvatarUrl } = personOf(town, post.userId);
  return {
    ...writtenSeenBy(viewer, post),
    ...withPictures(post),
    userNickName,
    userAvatarUrl,
    createTimeStr: timeText(post.at).slice(5, 16),
    lifeCircleType: post.type,
    likes: likesOf(post),
    countNum: post.comments.length,
    operationType: operationTypeOf(town, viewer, reportModules.lifePost, post.id),
  };
}

/** The page of these posts that a call asks for. */
export function pageOfPosts(
  town: Town,
  { user, params }: { user?: Viewer; params: Parameters<typeof readPage>[1] },
  posts: Post[],
) {
  // Only the entries of the page asked for are turned into full records; the other fields of
  // `readPage` pass through unchanged.
  const { entries, ...counts } = readPage(posts, params);
  return {
    cloudStoreNewsInfoDtoList: entries.map((post) => postSeenBy(town, user, post)),
    ...counts,
  };
}

export function userSeenBy(town: Town, viewer: Viewer, userId: string): FoundUser {
  const { userAvatarUrl, userNickName } = personOf(town, userId);
  return {
    userId,
    userAvatarUrl,
    userNickName,
    totalNewsNum: postsBy(town, userId).length,
    fansNum: fanCountOf(town, userId),
    isFollow: Number(isFollowing(town, viewer?.userId, userId)),
  };
}

/**
 * Counts afresh from the town's posts on each call. Three posts by a, b and a give a
 * `releaseNumber` of 3, by which `hotTopics` sorts, but a `participantsNumber` of 2.
 */
export function topicSeen(town: Town, topic: Topic): CloudTopic {
  const posts = town.posts.filter(({ topicIds }) => topicIds.includes(topic.id));
  // A Set keeps the order of first appearance, so the five portraits belong to the first five
  // different authors in `town.posts`.
  const authors = [...new Set(posts.map(({ userId }) => userId))];
  return {
    id: topic.id,
    topicTittle: topic.title,
    topicContent: topic.content,
    topicPictureUrl: topic.picture,
    browseCount: topic.visits,
    participantsNumber: authors.length,
    attentionCount: topic.followedBy.size,
    releaseNumber: posts.length,
    userSimpleInfoDtoList: authors
      .slice(0, 5)
      .map((userId) => ({ userAvatarUrl: personOf(town, userId).userAvatarUrl })),
  };
}

/** Those with the most posts first. */
export const hotTopics = (town: Town) =>
  town.topics
    .map((topic) => topicSeen(town, topic))
    .sort((a, b) => b.releaseNumber - a.releaseNumber);
