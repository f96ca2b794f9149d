import type { Reply } from '@/api';
import type { CloudStoreNews, CloudStoreNewsSimple, Id, PostPage } from '@/api/cloud/posts';
import { beginChange } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { isListed } from '@/widgets/kit/lists/isListed';
import { sameId, withLike } from './postRules';

/*
 * The server toggles likes, collections, follows and shelf entries, and each may stand on several
 * screens. What is known here keeps a stale copy from toggling the wrong way.
 */

type How = Quietly & { signed: boolean };

const toggles = {
  like: (newsId: Id, how: How) => HttpClient.post('cloudStoreCommon/likeNews', { newsId }, how),
  collect: (newsId: Id, how: How) =>
    HttpClient.post('cloudStoreCommon/collectNews', { newsId }, how),
  follow: (followUserId: Id, how: How) =>
    HttpClient.post('cloudStoreCommon/followUser', { followUserId }, how),
  topic: (topicId: Id, { silent }: How) =>
    HttpClient.get('cloudStoreCommon/followTopic', { topicId }, { silent }),
  shelf: (productId: Id, { silent }: How) =>
    HttpClient.post('cloudStore/addShelfProduct', { productId }, { silent }),
};

export type Fact = [kind: keyof typeof toggles, id: Id, on: boolean];

const readPost = async (newsId: Id) =>
  (await HttpClient.post('cloudStore/newsDetail', { newsId })).data;
const isSet = (flag?: number) => (flag === undefined ? undefined : flag !== 0);

/** How the server has each of them now; undefined when it didn't say. */
const readings: Record<Fact[0], (id: Id, viewer: string) => Promise<boolean | undefined>> = {
  like: async (id) => isSet((await readPost(id))?.isLike),
  collect: async (id) => isSet((await readPost(id))?.isCollect),
  follow: async (id) => {
    const { data } = await HttpClient.post('cloudStore/getCloudStoreUserCenterInit', {
      userId: String(id),
    });
    return isSet(data?.isFollow);
  },
  topic: async (topicId) => {
    const { data } = await HttpClient.get('cloudStoreCommon/detailTopic', {
      pageNum: 1,
      pageSize: 10,
      topicId,
    });
    return isSet(data?.isFollow);
  },
  shelf: (id, userId) =>
    isListed(
      {
        load: (page) => HttpClient.post('cloudStore/cloudShelf', { ...page, userId }),
        rows: (data) => data.cloudStoreRecommendedProductDtoList,
      },
      ({ productId }) => sameId(productId, id),
    ),
};

/** `on` is absent after a lost reply. */
const known = new Map<string, { on?: boolean; at: number }>();
const running = new Set<string>();
let moment = 0;

const keyOf = (viewer: string | undefined, [kind, id]: Fact) => `${viewer} ${kind} ${id}`;

/** Brings one of them into a state; tells whether it is in it now. */
export async function turn(kind: Fact[0], id: Id, on: boolean, signed = false) {
  const { userId } = await readLogin();
  const key = keyOf(userId, [kind, id, on]);
  if (running.has(key)) return false;
  if (known.get(key)?.on === on) return true;
  running.add(key);
  const end = beginChange();
  const { state, found } = await makeSure({
    key,
    send: (how) => toggles[kind](id, { ...how, signed }),
    isDone: async () => {
      const held = await readings[kind](id, userId ?? '');
      return held === undefined ? undefined : held === on;
    },
  });
  running.delete(key);
  if (state === 200) known.set(key, { on, at: ++moment });
  else if (state === 0) known.set(key, { at: ++moment });
  // The screen that one has returned to looked before this was known.
  if (found) end(false);
  return state === 200;
}

/** As far as is known here. */
export async function followsAnybody() {
  const { userId } = await readLogin();
  return [...known].some(([key, { on }]) => on && key.startsWith(`${userId} follow `));
}

/** Passes a reply on, and notes the states in it unless something newer is known. */
export async function noting<Data>(asking: Promise<Reply<Data>>, factsOf: (data: Data) => Fact[]) {
  const at = ++moment;
  const [{ userId }, reply] = await Promise.all([readLogin(), asking]);
  for (const fact of reply.state === 200 ? factsOf(reply.data) : []) {
    const key = keyOf(userId, fact);
    if (at > (known.get(key)?.at ?? 0)) known.set(key, { on: fact[2], at });
  }
  return reply;
}

export const postFacts = (post: CloudStoreNews | CloudStoreNewsSimple): Fact[] =>
  'isCollect' in post
    ? [
        ['like', post.id, post.isLike !== 0],
        ['collect', post.id, post.isCollect !== 0],
        ['follow', post.userId, post.isFollow !== 0],
      ]
    : [['like', post.id, post.isLike !== 0]];

/** A post that came earlier, with what the viewer has done since. */
export const asKnown = <Post extends CloudStoreNews>(post: Post, viewer?: string) =>
  postFacts(post).reduce((shown, fact) => {
    const [kind, , was] = fact;
    const { on = was } = known.get(keyOf(viewer, fact)) ?? {};
    if (on === was) return shown;
    if (kind === 'like') return withLike(shown, on);
    return { ...shown, [kind === 'collect' ? 'isCollect' : 'isFollow']: Number(on) };
  }, post);

export const notingPosts = <Data extends PostPage>(asking: Promise<Reply<Data>>) =>
  noting(asking, (page) => (page.cloudStoreNewsInfoDtoList ?? []).flatMap(postFacts));
