/*
 * Loads the rows of either side of the feed, page by page, into one list. One side reads a single
 * source and gets a daily row on its first page; the other reads followed posts to their end and
 * goes on with recommended ones. Since the list knows only a running page number, each page leaves
 * a cursor behind that tells the next load which source and page to ask for.
 */
import { useRef } from 'react';

import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { useFresh } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { asKnown, followsAnybody, notingPosts } from '@/widgets/post/knownStates';
import { keyOfRow, postRows, withDailyRow, type FeedRow } from './feedRows';

export const sides = ['发现', '关注'] as const;
export const orders = ['热门', '最新'] as const;
export type Side = (typeof sides)[number];
export type Order = (typeof orders)[number];

/** Where the follow side goes on: its second source counts its pages from 1 again. */
type Cursor = { block: 'followed' | 'recommended'; pageNum: number };
/**
 * Only the follow side gives next; on the other side the list's own page number is enough.
 */
type FeedPage = { rows: FeedRow[]; hasNextPage?: boolean; next?: Cursor };

/**
 * The first two keys are orders and the last two are blocks of a cursor, so either can index this
 * directly.
 */
const paths = {
  热门: 'cloudStoreCommon/recommendNews',
  最新: 'cloudStoreCommon/latestNews',
  followed: 'cloudStore/followUserNews',
  recommended: 'cloudStoreCommon/recommendNews',
} as const;

const answer = (data: FeedPage): Reply<FeedPage> => ({ state: 200, message: '', data });

async function discover(order: Order, page: Paging): Promise<Reply<FeedPage>> {
  const reply = await notingPosts(HttpClient.get(paths[order], page));
  if (reply.state !== 200) return reply;
  const rows = postRows(reply.data.cloudStoreNewsInfoDtoList, 'discover');
  // Later pages go in without a daily row, or the list would hold several under the one key that
  // keyOfRow gives them.
  return answer({
    rows: page.pageNum === 1 ? withDailyRow(rows) : rows,
    hasNextPage: reply.data.hasNextPage,
  });
}

async function follow({ block, pageNum }: Cursor, pageSize: number): Promise<Reply<FeedPage>> {
  const reply = await notingPosts(HttpClient.get(paths[block], { pageNum, pageSize }));
  if (reply.state !== 200) return reply;
  const { cloudStoreNewsInfoDtoList, hasNextPage } = reply.data;
  const rows = postRows(cloudStoreNewsInfoDtoList, block);
  if (block === 'followed' && pageNum === 1 && rows.length === 0) rows.push({ kind: 'noFollows' });
  if (block === 'recommended' || hasNextPage) {
    return answer({ rows, hasNextPage, next: { block, pageNum: pageNum + 1 } });
  }
  // The followed posts have ended, so the first recommended page joins this one. If followed page
  // 3 is the last, its rows and recommended page 1 arrive together, and the list's page 4 asks for
  // recommended page 2. If the second request brings no data, the defaults keep the followed rows
  // and leave the cursor at recommended page 1, to be tried again. The call goes one level deep,
  // as the recommended block returns above.
  const next: Cursor = { block: 'recommended', pageNum: 1 };
  const { data: below = { rows: [], hasNextPage: true, next } } = await follow(next, pageSize);
  return answer({ ...below, rows: [...rows, ...below.rows] });
}

/** The rows of one side of the tab. */
export function useFeed(side: Side, order: Order) {
  /** By the page that gave them: after a deletion the list asks for a page once more. */
  const cursors = useRef(new Map<number, Cursor | undefined>());
  const loadFollowed = async ({ pageNum, pageSize }: Paging) => {
    // Page 1 looks up its own cursor, which tells only whether it was loaded before. A failed
    // first load without one is answered with the invitation row instead of an error; with one,
    // the failure is passed on.
    const held = cursors.current.get(Math.max(1, pageNum - 1));
    const reply = await follow(
      pageNum > 1 && held ? held : { block: 'followed', pageNum },
      pageSize,
    );
    return reply.state === 200 || held ? reply : answer({ rows: [{ kind: 'noFollows' }] });
  };
  const list = usePagedList({
    query: [side, order],
    keepRows: side === '发现',
    shuffled: true,
    load: (page) => (side === '发现' ? discover(order, page) : loadFollowed(page)),
    rows: (data) => data.rows,
    keyOf: keyOfRow,
    onPage: ({ next }, pageNum) => {
      cursors.current.set(pageNum, next);
    },
  });
  const invites = () => list.listed().rows[0]?.kind === 'noFollows';
  /** With nothing below the invitation to follow people, the posts couldn't be loaded. */
  const isMissed = () => invites() && list.listed().rows.length === 1;
  const { userId } = useUserInfo();
  const isOld = () => isMissed() || list.reading.isOld();
  useFresh({ ...list.reading, isOld }, async () => {
    // The list is read again if only the invitation stands there, or if it stands there though the
    // viewer follows somebody by now. Otherwise no page is asked for, and known states are written
    // into the rows already held.
    if (isMissed() || (invites() && (await followsAnybody()))) return void list.reread();
    list.change((rows) => rows.map((row) => (row.kind === 'post' ? asKnown(row, userId) : row)));
  });
  return list;
}
