import type { Reply } from '@/api';
import type { CloudNewsComment, CommentPage, Id } from '@/api/cloud/posts';
import { now } from '@/core/clock';
import { parseTime } from '@/core/format/dates';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { makeSure } from '@/core/net/makeSure';
import type { Page } from '@/widgets/kit/lists/paging';
import { isReported, sameId } from '../postRules';
import type { Thread } from './thread';

const load = (newsId: Id, page: Page) =>
  HttpClient.get('cloudStore/newsManage/cloudStoreNewsCommentDetail', { newsId, ...page });

const timeOf = ({ time, createDate, commentReplyTimeStr }: CloudNewsComment) =>
  time || createDate || commentReplyTimeStr;

const isRecent = (moment: number) => Math.abs(now() - moment) < 5 * 60_000;

/** How many such comments of the caller's are among the newest. */
async function timesJustSaid(newsId: Id, content: string) {
  const [{ userId }, { data }] = await Promise.all([
    readLogin(),
    load(newsId, { pageNum: 1, pageSize: 10 }),
  ]);
  if (!data) return undefined;
  return (data.pageData ?? []).filter(
    (comment) =>
      sameId(comment.userSimpleInfoDto?.id, userId) &&
      comment.content.trim() === content.trim() &&
      isRecent(parseTime(timeOf(comment))),
  ).length;
}

/** When the words arrived under a post: the same ones said twice are two comments. */
const arrivals = new Map<string, number[]>();

/** The comments of a post, also of a life circle's. */
export const postComments = (newsId: Id): Thread<CloudNewsComment, CommentPage> => ({
  load: (page) => load(newsId, page),
  rows: (data) => data.pageData,
  keyOf: ({ id }) => id,
  said: (comment) => ({
    name: comment.userSimpleInfoDto?.userNickName ?? comment.createUserNickName ?? '',
    avatar: comment.userSimpleInfoDto?.userAvatarUrl ?? comment.createUserAvatarUrl,
    time: timeOf(comment),
    answers: comment.commentName,
    text: comment.content,
    reported: isReported(comment),
  }),
  nested: true,
  send: async (content, answered) => {
    const parentId = answered?.id ?? 0;
    const words = `${newsId} ${content.trim()}`;
    const before = (arrivals.get(words) ?? []).filter(isRecent);
    const reply = await makeSure<Reply<unknown>>({
      key: `comment ${newsId} ${parentId} ${content}`,
      send: (how) => HttpClient.post('cloudStore/commentNews', { content, newsId, parentId }, how),
      isDone: async () => {
        const times = await timesJustSaid(newsId, content);
        return times === undefined ? undefined : times > before.length;
      },
    });
    if (reply.state === 200) arrivals.set(words, [...before, now()]);
    return reply;
  },
});
