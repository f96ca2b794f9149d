/*
 * Lists the daily posts as whole cards, page by page. usePagedList fetches and keeps the rows, and
 * usePostActions edits those same rows through changeIn, so a tap on a card shows without loading
 * the list again.
 */
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { changeIn, usePostActions } from '@/widgets/post/actions/usePostActions';
import { notingPosts } from '@/widgets/post/knownStates';
import { NewsCard } from './NewsCard';

/** 每日情报: the posts that the server picks, each drawn whole. */
export default function InformationListPage() {
  const list = usePagedList({
    // The request is wrapped on its way to the list, so each page that loads passes through
    // notingPosts first.
    load: (page) => notingPosts(HttpClient.get('cloudStoreCommon/allDailyNews', page)),
    rows: (data) => data.cloudStoreNewsInfoDtoList,
    keyOf: ({ id }) => id,
    endLineFrom: Infinity,
  });
  const { actions, sheets } = usePostActions({ change: changeIn(list), marksOneCard: true });
  return (
    <Screen>
      <PagedList
        list={list}
        gap={10}
        firstRows={2}
        empty={{ img: 'img_no_attention', content: '暂无情报' }}
      >
        {(post) => <NewsCard post={post} actions={actions} />}
      </PagedList>
      {sheets}
    </Screen>
  );
}
