import type { Reply } from '@/api';
import type { CloudStoreNews } from '@/api/cloud/posts';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isGone } from '@/widgets/kit/lists/isListed';
import { sameId } from './postRules';

/** Deletes one of the caller's posts. Sent twice, the second answer would be a refusal. */
export const deletePost = (
  { id, userId }: Pick<CloudStoreNews, 'id' | 'userId'>,
  { life, signed }: { life: boolean; signed: boolean },
) =>
  makeSure<Reply<unknown>>({
    key: `deleted ${life ? 'life ' : ''}post ${id}`,
    message: '删除成功',
    send: (how) =>
      life
        ? HttpClient.post('station/delLifeCircleNews', { lifeCircleNewsId: id }, how)
        : HttpClient.post('cloudStore/deleteNews', { newsId: id }, { ...how, signed }),
    isDone: () => {
      const isIt = (post: { id: typeof id }) => sameId(post.id, id);
      return life
        ? isGone(
            {
              load: (page) => HttpClient.get('station/browseMyLifeCircleNews', page),
              rows: (data) => data.browseLifeCircleNewDtoList,
            },
            isIt,
          )
        : isGone(
            {
              load: (page) =>
                HttpClient.get('cloudStore/othersCenter', { ...page, userId: String(userId) }),
              rows: (data) => data.cloudStoreNewsInfoDtoList,
            },
            isIt,
          );
    },
  });
