/*
 * Shows one author's page: a header, four tabs, and below them either the goods of the shop or a
 * waterfall of posts. Two lists are kept, but just the one of the chosen tab is drawn, in a frame
 * of props common to both, so header and tabs stay put. Scrolling feeds the bar that lies over the
 * page, and is also remembered to hold the tabs in place when the content changes. The shop's
 * search and the owner's buttons appear only where they apply.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import { shelfStatuses, type ShelfGoods } from '@/api/cloud/shelf';
import { useNewest } from '@/core/hooks/useNewest';
import { SCREEN_HEIGHT, scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useWaterfallProps } from '@/widgets/post/waterfall/NewsWaterfallList';
import { useWaterfall } from '@/widgets/post/waterfall/useWaterfall';
import { FloatingButton } from '../FloatingButton';
import { ShelfCell, shelfGrid } from '../shelf/ShelfCell';
import { useShelf } from '../shelf/useShelf';
import { UnderlinedTabs } from '../UnderlinedTabs';
import { emptyTab, tabs, type Tab } from './emptyTab';
import { compactFrom, PageBar } from './PageBar';
import { PageHead } from './PageHead';
import { useCloudUser } from './useCloudUser';

type Props = ScreenProps<'MyCloudPage'>;

const postPaths = {
  作品: 'cloudStore/othersCenter',
  喜欢: 'cloudStore/likeCloudStoreNewsGet',
  收藏: 'cloudStore/collectCloudStoreNewsGet',
} as const;

/** Turned to another author, the page starts anew. */
export default function MyCloudPage(props: Props) {
  return <UserPage key={props.params.userId} {...props} />;
}

function UserPage({ params, setParams, back }: Props) {
  const { open, push } = useNav();
  const userId = String(params.userId);
  const user = useCloudUser(userId);
  const { own } = user;
  // A missing index takes the first tab, and an index without a tab falls back to 云店.
  const [tab, setTab] = useState<Tab>(tabs[params.currentIndex ?? 0] ?? '云店');
  const inShop = tab === '云店';

  const posts = useWaterfall({
    query: tab,
    enabled: !inShop,
    // The shop has no entry in postPaths. The list is disabled while that tab is chosen, so the
    // fallback to 作品 merely keeps the lookup valid.
    load: (page) => HttpClient.get(postPaths[inShop ? '作品' : tab], { ...page, userId }),
    rows: (data) => data.cloudStoreNewsInfoDtoList,
    lingers: (post) =>
      (tab === '喜欢' && post.isLike === 0) ||
      (tab === '收藏' && 'isCollect' in post && post.isCollect === 0),
  });
  const { list: goods, shelfStatus, field } = useShelf(userId, 'get', inShop);
  // A header that failed is asked for again whenever the list below it is.
  const asking = useListed<unknown, boolean>(
    inShop ? goods : posts,
    ({ phase }) => phase === 'first' || phase === 'reloading',
  );
  const loadHeader = useNewest(user.loadIfMissing);
  // Depends on a boolean, so it runs when loading begins or ends and not with each change of the
  // list.
  useEffect(() => {
    if (asking) void loadHeader();
  }, [asking, loadHeader]);

  // Scrolling is kept in three forms: an animated value that drives the fades without rendering, a
  // state that changes only as the threshold is crossed, and a ref that holdTabs reads at the
  // moment of a tap.
  const [offset] = useState(() => new Animated.Value(0));
  const [compact, setCompact] = useState(false);
  const scrolled = useRef({ offset: 0, head: 0 });
  // However little another tab or a search lists, the tabs stay where they are.
  const [leastHeight, setLeastHeight] = useState<number>();
  // Keeps the content tall enough for the present offset, but no further than where the tabs are
  // pinned. With a header 400 high, headerHeight 88 and an offset of 600, held is min(600, 312) =
  // 312, and the least height is the screen's plus 312. At the top, or before the header is
  // measured, held isn't positive and no least height is set.
  const holdTabs = () => {
    const held = Math.min(scrolled.current.offset, scrolled.current.head - headerHeight);
    setLeastHeight(held > 0 ? SCREEN_HEIGHT + held : undefined);
  };

  // Does nothing for the author already shown or for the viewer. For others the new userId changes
  // the key in MyCloudPage, so this component is mounted afresh with its state and lists. Ids are
  // compared as strings because they may come as numbers.
  const turnTo = (authorId: Id) => {
    if ([userId, user.viewerId].includes(String(authorId))) return;
    setParams({ userId: String(authorId), currentIndex: 0 });
  };
  const openGoods = ({ productId }: ShelfGoods) =>
    push('ProductDetails', { productId: String(productId), cloudStoreId: userId });
  const fillTab = () => {
    if (inShop) open('ApplyCloudPage');
    else if (tab === '作品') push('PublishContent');
    else back();
  };

  // drawAll is split off because only the list of posts takes it; the rest goes into the frame for
  // both lists.
  const { drawAll, ...scrolling } = useWaterfallProps({
    list: posts,
    pushes: true,
    onAuthor: turnTo,
    header: (
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // A layout of height 0 is passed over, so the last real measure stays for holdTabs.
          if (layout.height > 0) scrolled.current.head = layout.height;
        }}
      >
        <PageHead user={user} />
      </View>
    ),
    onScroll: ({ nativeEvent: { contentOffset } }) => {
      scrolled.current.offset = contentOffset.y;
      offset.setValue(contentOffset.y);
      setCompact(contentOffset.y > compactFrom);
    },
  });
  // While own is undefined it isn't known whether the viewer is the owner, so no note for an empty
  // tab is given yet.
  const frame = {
    ...scrolling,
    leastHeight,
    nextPageAt: 'rest' as const,
    pinnedBelow: headerHeight,
    empty: own !== undefined && { ...emptyTab(tab, own, shelfStatus), onClickBtn: fillTab },
    pinned: (
      <View style={styles.tabs}>
        <UnderlinedTabs
          names={tabs}
          chosen={tab}
          choose={(chosen) => {
            // Comes before the change of tab, while the ref still holds the offset of the list on
            // screen; the search below keeps to the same order.
            holdTabs();
            setTab(chosen);
          }}
        />
        {inShop && (
          <SearchField
            placeholder="搜索"
            {...field}
            onSearch={(typed) => {
              holdTabs();
              field.onSearch(typed);
            }}
            style={styles.field}
          />
        )}
      </View>
    ),
  };

  // The bar follows the list among the children, which puts it on top of the scrolled content.
  return (
    <Screen statusBar="light">
      {/* One list under all four tabs: its header and its place stay. */}
      {inShop ? (
        <PagedList {...frame} {...shelfGrid} list={goods}>
          {(each) => (
            <ShelfCell goods={each} onPress={() => openGoods(each)}>
              ￥{each.suggestedPrice}
              {own ? ` / 赚￥${each.earnMoney}` : ` / 已售${each.soldNum}`}
            </ShelfCell>
          )}
        </PagedList>
      ) : (
        <PagedList {...frame} list={posts} drawAll={drawAll} />
      )}
      <PageBar user={user} offset={offset} compact={compact} back={back} />
      {own && inShop && shelfStatus === shelfStatuses.certified && (
        <FloatingButton icon="icon_mall_02" label="添加商品" onPress={() => open('AddGoodsPage')} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(44),
    paddingRight: space.edge,
    backgroundColor: colors.surface,
  },
  field: { flex: 1, height: scaleSize(28), marginLeft: 8 },
});
