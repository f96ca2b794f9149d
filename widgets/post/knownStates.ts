import type { Reply } from '@/api';
import type { CloudStoreNews, CloudStoreNewsSimple, Id, PostPage } from '@/api/cloud/posts';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';

/*
 * The server toggles likes, collections, follows and shelf entries, and each may stand on several
 * screens. What is known here keeps a stale copy from toggling the wrong way.
 */

type Signing = { signed: boolean };

const toggles = {
  like: (newsId: Id, how: Signing) => HttpClient.post('cloudStoreCommon/likeNews', { newsId }, how),
  collect: (newsId: Id, how: Signing) =>
    HttpClient.post('cloudStoreCommon/collectNews', { newsId }, how),
  follow: (followUserId: Id, how: Signing) =>
    HttpClient.post('cloudStoreCommon/followUser', { followUserId }, how),
  topic: (topicId: Id) => HttpClient.get('cloudStoreCommon/followTopic', { topicId }),
  shelf: (productId: Id) => HttpClient.post('cloudStore/addShelfProduct', { productId }),
};

export type Fact = [kind: keyof typeof toggles, id: Id, on: boolean];

const known = new Map<string, { on: boolean; at: number }>();
const running = new Set<string>();
let moment = 0;

const keyOf = (viewer: string | undefined, [kind, id]: Fact) => `${viewer} ${kind} ${id}`;

/** Brings one of them into a state; tells whether it is in it now. */
export async function turn(kind: Fact[0], id: Id, on: boolean, signed = false) {
  const key = keyOf((await readLogin()).userId, [kind, id, on]);
  if (running.has(key)) return false;
  if (known.get(key)?.on === on) return true;
  running.add(key);
  const { state } = await toggles[kind](id, { signed });
  running.delete(key);
  if (state === 200) known.set(key, { on, at: ++moment });
  return state === 200;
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

export const notingPosts = <Data extends PostPage>(asking: Promise<Reply<Data>>) =>
  noting(asking, (page) => (page.cloudStoreNewsInfoDtoList ?? []).flatMap(postFacts));
