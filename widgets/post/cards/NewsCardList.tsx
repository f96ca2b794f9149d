import type { CloudStoreNews } from '@/api/cloud/posts';
import { PagedList, type PagedListProps } from '@/widgets/kit/lists/PagedList';
import type { PostActions } from '../actions/usePostActions';
import { NewsListCard } from './NewsListCard';

type Props = Omit<PagedListProps<CloudStoreNews>, 'children'> & { actions: PostActions };

/** A feed of nothing but posts. One with other rows too draws `NewsListCard` itself. */
export function NewsCardList({ actions, ...paged }: Props) {
  return (
    <PagedList firstRows={2} empty={{ img: 'img_no_attention', content: '暂无动态' }} {...paged}>
      {(post) => <NewsListCard post={post} actions={actions} />}
    </PagedList>
  );
}
