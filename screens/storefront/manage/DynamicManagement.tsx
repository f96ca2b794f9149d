/*
 * Lists the posts of a circle for the period picked in the bar, with opening and reporting on each
 * card. `usePeriod` supplies the period and the `loads` counter, and `useCirclePosts` turns both
 * into the paged list.
 */
import type { LifeCircleNews } from '@/api/cloud/posts';
import { colors } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { reportPost } from '@/widgets/post/actions/openReport';
import { LifeNewsCard } from '../circle/LifeNewsCard';
import { useCirclePosts } from '../circle/useCirclePosts';
import { usePeriod } from './usePeriod';

/**
 * The report reads the author's name as `newsUserNickName`, so it is copied from `userNickName`.
 */
const report = (nav: Nav, post: LifeCircleNews) =>
  reportPost(nav, { ...post, newsUserNickName: post.userNickName }, true);

/** The posts of the keeper's own circle, by period. */
export default function DynamicManagement() {
  const nav = useNav();
  const { period, loads, bar, picker } = usePeriod({ showsMonth: true });
  // `loads` goes in beside the period because the period already changes when the month picker
  // opens, before a month is confirmed.
  const { list, openPost } = useCirclePosts({ browseType: 1, ...period }, loads);
  return (
    <>
      <Screen background={colors.surface} bar={bar}>
        <PagedList list={list} empty={{ img: 'img_no_content', content: '' }}>
          {(post) => (
            <LifeNewsCard
              itemObj={post}
              toACertainCircleOfLife={openPost}
              onReport={(post) => report(nav, post)}
            />
          )}
        </PagedList>
      </Screen>
      {picker}
    </>
  );
}
