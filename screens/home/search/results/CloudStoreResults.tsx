/*
 * Lists the cloud stores that match the keyword, page by page, with a bar to order them. The
 * keyword and the submit count come from the shared `question`, the order from `useSorting`; both
 * go into the request, and each row becomes a `ShopCard` with the store's latest-listed posts as
 * tiles. Pressing the head opens the store, pressing a tile opens that post.
 */
import { StyleSheet } from 'react-native';

import type { DataOf } from '@/api';
import type { FoundCloudStore } from '@/api/common/home';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { SortedList } from '@/widgets/product/sorting/SortedList';
import type { SortScheme } from '@/widgets/product/sorting/sorting';
import { emptyPage, lacksKeyword, useSorting, type Question } from './question';
import { ShopCard, TilePicture } from './ShopCard';

/**
 * `order` is the value that `load` compares, so a new order needs an entry here and a flag in the
 * request. Popularity, fans and likes can be reached both from the overall menu and from a title
 * of their own.
 */
const orders: SortScheme<'overall' | 'popularity' | 'fans' | 'likes'> = {
  overall: [
    { name: '综合排序', title: '综合', order: 'overall' },
    { name: '人气从高到低', title: '人气', order: 'popularity' },
    { name: '粉丝从高到低', title: '粉丝', order: 'fans' },
    { name: '获赞从高到低', title: '获赞', order: 'likes' },
  ],
  titles: [
    { title: '人气', order: 'popularity', arrow: true },
    { title: '粉丝', order: 'fans', arrow: true },
    { title: '获赞', order: 'likes', arrow: true },
  ],
};

export function CloudStoreResults({ question }: { question: Question }) {
  // The order is no part of the list's `query` below; a change of order leaves that query as it is
  // unless the submit count rises as well.
  const [sorting, sort] = useSorting(orders, question);
  // `query` is the submit count and not the keyword. Typing therefore doesn't alter it, while
  // submitting the same keyword twice does.
  const stores = usePagedList<FoundCloudStore, DataOf<'cloudStoreCommon/getCloudStoreSearchInfo'>>({
    query: question.submits,
    keepRows: true,
    // Without a keyword the list gets an empty page and no request is made. Otherwise at most one
    // flag is 1: 'likes' sends fans 0, likes 1, popularity 0, and 'overall' sends three zeros.
    load: async (page) =>
      lacksKeyword(question)
        ? emptyPage
        : HttpClient.get('cloudStoreCommon/getCloudStoreSearchInfo', {
            isFansNumSort: sorting.order === 'fans' ? 1 : 0,
            isLikeSort: sorting.order === 'likes' ? 1 : 0,
            isPopularitySort: sorting.order === 'popularity' ? 1 : 0,
            keywords: question.keywords,
            ...page,
          }),
    rows: ({ cloudStoreRecommendFollowUserDtoList }) => cloudStoreRecommendFollowUserDtoList,
    keyOf: ({ id }) => id,
  });
  return (
    <SortedList
      list={stores}
      scheme={orders}
      sorting={sorting}
      onSort={sort}
      barScrolls
      edge={12}
      firstRows={4}
    >
      {(store) => <CloudStoreCard store={store} />}
    </SortedList>
  );
}

/**
 * The list of posts may be absent, which gives no tiles. The tiles are built in full here, and the
 * card cuts them to what fits.
 */
function CloudStoreCard({ store }: { store: FoundCloudStore }) {
  const { open } = useNav();
  return (
    <ShopCard
      picture={store.userAvatarUrl}
      name={store.userNickName}
      score={store.score}
      figures={` 粉丝:${store.fansNum}  获赞:${store.likeCount}`}
      right={
        <Text variant="small" color="white" style={styles.enter}>
          进店
        </Text>
      }
      tiles={(store.cloudStoreSimpleNewsInfoDtoList ?? []).map(({ newsId, pictureUrl }) => (
        <DebouncedTouchable
          key={newsId}
          accessibilityLabel="查看动态"
          Click={() => open('InformationDetailsPage', { newsId })}
        >
          <TilePicture uri={pictureUrl} />
        </DebouncedTouchable>
      ))}
      onPress={() => open('MyCloudPage', { userId: store.id, currentIndex: 3 })}
    />
  );
}

/**
 * The line height of 24 makes the label's height, and the radius of 12 is half of it, so the ends
 * are round.
 */
const styles = StyleSheet.create({
  enter: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: colors.price,
    overflow: 'hidden',
  },
});
