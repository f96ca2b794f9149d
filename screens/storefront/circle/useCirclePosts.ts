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
  const list = usePagedList<LifeCircleNews, LifePostPage<LifeCircleNews>>({
    query: loads,
    keepRows: true,
    load: (page) => HttpClient.get('station/browseLifeCircleNews', { ...asked, ...page }),
    rows: (data) => data.browseLifeCircleNewDtoList,
    keyOf: ({ id }) => id,
  });
  return { list, openPost: (id: Id) => openLifePost(nav, id) };
}
