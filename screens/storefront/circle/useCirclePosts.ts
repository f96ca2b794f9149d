/*
 * Loads a circle's posts page by page and opens one of them. In the hottest order the details also
 * get callbacks, with which they can have the post reread in its place or the shown rows reloaded.
 */
import type { ParamsOf } from '@/api';
import type { Id, LifeCircleNews } from '@/api/cloud/posts';
import type { Paging } from '@/api/paging';
import type { LifePostPage } from '@/api/shopping/lifeCircle';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { openLifePost } from './openLifePost';

type Asked = Omit<ParamsOf<'station/browseLifeCircleNews'>, keyof Paging>;

/** A circle's posts. Whenever `loads` changes they are asked for anew; the old ones stay till then. */
export function useCirclePosts(asked: Asked, loads: number) {
  const nav = useNav();
  const shuffled = asked.orderByType === 1;
  const list = usePagedList<LifeCircleNews, LifePostPage<LifeCircleNews>>({
    query: loads,
    keepRows: true,
    shuffled,
    // `page` is spread last, so the list's paging wins over anything of the same name in `asked`.
    load: (page) => HttpClient.get('station/browseLifeCircleNews', { ...asked, ...page }),
    rows: (data) => data.browseLifeCircleNewDtoList,
    keyOf: ({ id }) => id,
  });
  const reread = async (id: Id) => {
    // The field is named for a circle, but takes the post's id here.
    const { data } = await HttpClient.get('station/browseLifeCircleNewsDetail', {
      lifeCircleId: id,
    });
    // The reply is laid over the old post, so fields it lacks are kept and the row doesn't move. A
    // post no longer listed changes nothing.
    list.change((posts) => posts.map((post) => (post.id === id ? { ...post, ...data } : post)));
  };
  const opener = (id: Id) => ({ refresh: () => void reread(id), refreshPage: list.reloadShown });
  return { list, openPost: (id: Id) => openLifePost(nav, id, shuffled ? opener(id) : undefined) };
}
