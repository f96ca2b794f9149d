import type { Id } from '@/api/cloud/posts';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { sellerOf } from '../goods/sellers';
import { nextNumber } from '../numbers';
import { personOf } from '../people';
import type { Position } from '../places/places';
import { asUser } from '../roles';
import { interactionTypes, notify, replyTypes, type PostSummary } from './notices';

export type Comment = {
  id: string;
  userId: string;
  at: number;
  text: string;
  /** Whom it answers. */
  toUserId?: string;
};

/** What a cloud post and a life circle's have in common; no two of either kind share an id. */
export type Written = {
  id: string;
  userId: string;
  at: number;
  text: string;
  pictures: string[];
  /** Likes of people outside the town; those inside are in `likedBy`. */
  likes: number;
  likedBy: Set<string>;
  /** The newest first. */
  comments: Comment[];
};

export type Post = Written & {
  topicIds: string[];
  productIds: string[];
  /** The place's name, or empty. */
  simpleAddress: string;
  position?: Position;
  collectedBy: Set<string>;
  hiddenFrom: Set<string>;
};

/** It stands in the life circle of that station. */
export type LifePost = Written & {
  stationId: string;
  type: string;
  /** When each person last gave it a like: the keeper's figures count that day. */
  likedAt: Map<string, number>;
};

export type Topic = {
  id: string;
  title: string;
  content: string;
  picture: string;
  visits: number;
  followedBy: Set<string>;
};

export const emptyPosts = () => ({
  /** The newest first, as are the life posts. */
  posts: [] as Post[],
  lifePosts: [] as LifePost[],
  topics: [] as Topic[],
  /** The oldest first. */
  follows: [] as { userId: string; followedId: string }[],
  /** What people say of themselves, by `userId`. */
  introductions: new Map<string, string>(),
});

const byId = <Entry extends { id: string }>(all: Entry[], id: Id) =>
  all.find((entry) => entry.id === String(id));

const deleted = () => refuse(400, '该动态已删除');

export const findPost = (town: Town, id: Id) => byId(town.posts, id) ?? deleted();
export const findLifePost = (town: Town, id: Id) => byId(town.lifePosts, id) ?? deleted();
export const findWritten = (town: Town, id: Id): Written =>
  byId(town.lifePosts, id) ?? findPost(town, id);
export const findTopic = (town: Town, id: Id) => byId(town.topics, id) ?? refuse(400, '话题不存在');

/** What a viewer's lists may show, the newest first. */
export const postsFor = (town: Town, viewer?: { userId: string }) =>
  town.posts.filter(({ hiddenFrom }) => !viewer || !hiddenFrom.has(viewer.userId));

export const postsBy = (town: Town, userId: string) =>
  town.posts.filter((post) => post.userId === userId);

export const postsAbout = (posts: Post[], productId: Id) =>
  posts.filter(({ productIds }) => productIds.includes(String(productId)));

export const likesOf = ({ likes, likedBy }: Written) => likes + likedBy.size;

export function hottestFirst<Entry extends Written>(posts: Entry[]) {
  const heat = (post: Entry) => likesOf(post) + 2 * post.comments.length;
  return [...posts].sort((a, b) => heat(b) - heat(a));
}

export const summaryOf = (town: Town, post: Written): PostSummary => ({
  newsMainPictureUrl: post.pictures[0],
  newsUserNickName: personOf(town, post.userId).userNickName,
  newsContent: post.text,
});

function write(town: Town, userId: string, text: string, pictures: string[]): Written {
  refuseSensitive(text);
  const id = String(nextNumber(town, 'post', 3001));
  return { id, userId, at: town.now(), text, pictures, likes: 0, likedBy: new Set(), comments: [] };
}

function insert<Entry extends { at: number }>(newestFirst: Entry[], entry: Entry) {
  const place = newestFirst.findIndex(({ at }) => at <= entry.at);
  newestFirst.splice(place === -1 ? newestFirst.length : place, 0, entry);
  return entry;
}

type Draft = Pick<Post, 'text' | 'pictures'> &
  Partial<Pick<Post, 'topicIds' | 'productIds' | 'simpleAddress' | 'position'>> & {
    /** They are told of it. */
    mentionedIds?: string[];
  };

export function publishPost(town: Town, userId: string, draft: Draft) {
  const { text, pictures, topicIds = [], productIds = [], simpleAddress = '', position } = draft;
  const post = insert<Post>(town.posts, {
    ...write(town, userId, text, pictures),
    ...{ topicIds, productIds, simpleAddress, position },
    collectedBy: new Set(),
    hiddenFrom: new Set(),
  });
  for (const mentioned of draft.mentionedIds ?? []) {
    notify(town, asUser(mentioned), {
      kind: 'interaction',
      interactionType: interactionTypes.mention,
      fromUserId: userId,
      post: summaryOf(town, post),
    });
  }
  return post;
}

export const publishLifePost = (
  town: Town,
  userId: string,
  { text, pictures, stationId, type }: Pick<LifePost, 'text' | 'pictures' | 'stationId' | 'type'>,
) =>
  insert<LifePost>(town.lifePosts, {
    ...write(town, userId, text, pictures),
    stationId,
    type,
    likedAt: new Map(),
  });

/** Of either kind. Who may do it is the caller's to check. */
export function deletePost(town: Town, { id }: Written) {
  town.posts = town.posts.filter((post) => post.id !== id);
  town.lifePosts = town.lifePosts.filter((post) => post.id !== id);
}

/** A station's staff have removed a post from its circle. */
export const tellOfRemoval = (town: Town, post: Written) =>
  notify(town, asUser(post.userId), {
    kind: 'reply',
    replyType: replyTypes.postDeleted,
    text: '您的动态不符合生活圈的发布规范，已被管理员删除',
    post: summaryOf(town, post),
  });

export function setLike(town: Town, post: Written | LifePost, userId: string, liked: boolean) {
  if (!liked) return void post.likedBy.delete(userId);
  if (post.likedBy.has(userId)) return;
  post.likedBy.add(userId);
  if ('likedAt' in post) post.likedAt.set(userId, town.now());
  notify(town, asUser(post.userId), {
    kind: 'interaction',
    interactionType: interactionTypes['stationId' in post ? 'lifePostLike' : 'postLike'],
    fromUserId: userId,
    post: summaryOf(town, post),
  });
}

/** `parentId`: the comment that is answered, or 0. */
export function addComment(
  town: Town,
  post: Written,
  userId: string,
  said: string,
  parentId: Id = 0,
) {
  const text = said.trim();
  if (!text) refuse(400, '内容不能为空');
  refuseSensitive(text);
  const parent = Number(parentId)
    ? (byId(post.comments, parentId) ?? refuse(400, '评论不存在'))
    : undefined;
  notify(town, asUser((parent ?? post).userId), {
    kind: 'reply',
    replyType: parent ? replyTypes.commentReply : replyTypes.postComment,
    fromUserId: userId,
    text,
    post: summaryOf(town, post),
    answered: parent?.text,
  });
  const id = String(nextNumber(town, 'postComment', 50_001));
  return insert<Comment>(post.comments, {
    id,
    userId,
    at: town.now(),
    text,
    toUserId: parent?.userId,
  });
}

export const isFollowing = (town: Town, userId: string | undefined, followedId: string) =>
  town.follows.some((follow) => follow.userId === userId && follow.followedId === followedId);

export const followedBy = (town: Town, userId: string) =>
  town.follows.filter((follow) => follow.userId === userId).map(({ followedId }) => followedId);

export const fansOf = (town: Town, followedId: string) =>
  town.follows.filter((follow) => follow.followedId === followedId).map(({ userId }) => userId);

/** With those outside the town. */
export const fanCountOf = (town: Town, userId: string) =>
  sellerOf(town, userId).fans + fansOf(town, userId).length;

export function setFollow(town: Town, userId: string, followedId: string, follows: boolean) {
  personOf(town, followedId);
  if (userId === followedId) refuse(400, '不能关注自己');
  town.follows = town.follows.filter(
    (follow) => follow.userId !== userId || follow.followedId !== followedId,
  );
  if (follows) town.follows.push({ userId, followedId });
}

export function toggleIn(members: Set<string>, userId: string) {
  if (!members.delete(userId)) members.add(userId);
}
