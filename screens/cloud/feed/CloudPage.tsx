/*
 * Draws the cloud tab: a feed with two sides, where the discover side adds a head of topics and
 * banners, an order bar and a button for publishing. The chosen side and order feed useFeed, whose
 * rows are drawn by kind, while the head and the daily strip take their data from separate
 * requests. Actions on a post edit the feed's rows in place. Nothing is drawn until the tab is
 * first focused.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, translucent } from '@/core/look/theme';
import { useTabFocused } from '@/core/navigation/tabFocus';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { usePostActions } from '@/widgets/post/actions/usePostActions';
import { NewsListCard } from '@/widgets/post/cards/NewsListCard';
import { DailyStrip } from './DailyStrip';
import { DiscoverHead } from './DiscoverHead';
import { OrderBar, TopBar } from './FeedBars';
import { editBlock, type FeedRow } from './feedRows';
import { useFeed, type Order, type Side } from './useFeed';

export default function CloudPage() {
  const { open, push } = useNav();
  const [side, setSide] = useState<Side>('发现');
  const [order, setOrder] = useState<Order>('热门');
  const [scrolled, setScrolled] = useState(false);
  // The tab is made at every start, and many never open it.
  const [seen, setSeen] = useState(false);
  // Setting state while rendering is allowed here because the check on seen stops it from
  // repeating. It never goes back to false, so the page stays drawn after the tab loses focus.
  if (useTabFocused() && !seen) setSeen(true);
  const discovering = side === '发现';

  // The reply isn't used. The void matters: without it the effect would return a promise, where
  // React expects a cleanup function or nothing.
  useEffect(() => void HttpClient.get('cloudStoreCommon/cloudStoreUser', {}), []);
  const daily = useLoaded(() => HttpClient.get('cloudStoreCommon/dailyNews', {}));
  const topics = useLoaded(() =>
    HttpClient.get('cloudStoreCommon/hotTopic', { pageNum: 1, pageSize: 10 }, { signed: false }),
  );
  const banners = useLoaded(() =>
    HttpClient.get('bannerPicture/getBannerPictures', { ascription: 0, locationNumber: 2 }),
  );
  const feed = useFeed(side, order);

  const reload = () =>
    Promise.all([feed.reload(), discovering && [daily.reload(), topics.reload()]]);
  const { actions, sheets } = usePostActions({
    // The edit runs on the rows the feed hands over, and editBlock also gets the tapped row along
    // with them.
    change: (edit, tapped) => feed.change((rows) => editBlock(rows, edit, tapped)),
    refreshPage: () => void reload(),
    detailsTitle: '动态详情',
    keepsAnswered: true,
  });

  // Undefined until the request has answered. The feed decides where the strip stands and this
  // only fills it, so a 'daily' row may be drawn before its entries are there.
  const dailyNews = daily.data?.cloudStoreDailyNewsDtoList;
  const drawRow = (row: FeedRow) => {
    switch (row.kind) {
      case 'post':
        // In the followed block the card is told not to show its follow control.
        return (
          <NewsListCard post={row} actions={actions} unshowAttention={row.block === 'followed'} />
        );
      case 'daily':
        return <DailyStrip entries={dailyNews} />;
      case 'noFollows':
        return (
          <EmptyStateView
            img="img_no_attention"
            content="快去关注，发现新大陆吧..."
            btnText="添加关注"
            onClickBtn={() => open('RecommendAttention')}
            style={styles.noFollows}
          />
        );
    }
  };

  // This has to stay below all the hooks. Returning earlier would change the number of hooks
  // between the first renders and the later ones, which React doesn't allow.
  if (!seen) return null;
  return (
    <View style={styles.page}>
      <TopBar
        side={side}
        choose={(chosen) => {
          // The list is keyed by side, so another side mounts a new list that starts at its top,
          // and the flag of the old one must be cleared by hand. Choosing the current side again
          // keeps the list and its position, so the flag stays too.
          if (chosen !== side) setScrolled(false);
          setSide(chosen);
        }}
        showSearchIcon={discovering && scrolled}
        viewer={actions.viewer}
      />
      <PagedList
        key={side}
        list={feed}
        nextPageAt="rest"
        firstRows={3}
        header={
          discovering ? (
            <DiscoverHead
              topics={topics.data?.cloudStoreTopicInfoDtoList}
              banners={banners.data?.bannerPicturesDtoList}
            />
          ) : undefined
        }
        pinned={discovering ? <OrderBar order={order} choose={setOrder} /> : undefined}
        onRefresh={reload}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > scaleSize(2))}
      >
        {drawRow}
      </PagedList>
      {discovering && scrolled && (
        <DebouncedTouchable
          accessibilityLabel="发布动态"
          style={styles.add}
          Click={() => push('PublishContent')}
        >
          <IconFont name="jiahao" size={scaleSize(20)} color={colors.textOnAccent} />
        </DebouncedTouchable>
      )}
      {sheets}
    </View>
  );
}

/**
 * Width, height and radius all derive from this one value, so the button stays a circle if the
 * size is changed.
 */
const addSide = scaleSize(48);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  noFollows: { alignItems: 'center', paddingVertical: 24, backgroundColor: colors.surface },
  add: {
    position: 'absolute',
    right: 16,
    bottom: 24,
    alignItems: 'center',
    justifyContent: 'center',
    width: addSide,
    height: addSide,
    borderRadius: addSide / 2,
    backgroundColor: colors.price,
    boxShadow: `0 3px 10px ${translucent(accents.customer.main, 0.4)}`,
  },
});
