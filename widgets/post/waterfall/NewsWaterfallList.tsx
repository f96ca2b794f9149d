import { useRef, useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import { useNewest } from '@/core/hooks/useNewest';
import { SCREEN_HEIGHT, scaleSize } from '@/core/look/ScreenScale';
import { useNav } from '@/core/navigation/useNav';
import { PagedList, type PagedListProps } from '@/widgets/kit/lists/PagedList';
import type { PagedRows } from '@/widgets/kit/lists/paging';
import { openCloudPage } from '../cards/postParts';
import type { SizedPost } from '../CloudNewsHelper';
import { turn } from '../knownStates';
import { sameId } from '../postRules';
import { placeCards } from './placeCards';
import { columnWidth } from './useWaterfall';
import { cardHeight, WaterfallCard, type CardTaps } from './WaterfallCard';

type Props = Omit<PagedListProps<SizedPost>, 'list' | 'children' | 'drawAll'> & {
  list: PagedRows<SizedPost>;
  /** In place of opening the author's cloud page. */
  onAuthor?: (userId: Id) => void;
  /** The details are laid anew even where that post's are open further down. */
  pushes?: boolean;
};

/** The drawn cards change each time the list has scrolled this far. */
const step = SCREEN_HEIGHT / 4;

/** Posts in two columns of uneven cards, of a `useWaterfall`. It likes and opens them itself. */
export function NewsWaterfallList(props: Props) {
  const waterfall = useWaterfallProps(props);
  return <PagedList nextPageAt="rest" {...props} {...waterfall} />;
}

/** What makes a `PagedList` that waterfall, for a page whose one list shows other things too. */
export function useWaterfallProps({ list, onAuthor, pushes, header, onScroll }: Props) {
  const nav = useNav();
  const [steps, setSteps] = useState(0);
  const headerHeight = useRef(0);

  const change = (id: Id, edit: (post: SizedPost) => SizedPost) =>
    list.change((posts) => posts.map((post) => (sameId(post.id, id) ? edit(post) : post)));
  const like = useNewest(async ({ id, isLike }: SizedPost) => {
    const liked = isLike === 0;
    if (await turn('like', id, liked)) change(id, (post) => ({ ...post, isLike: liked ? 1 : 0 }));
  });
  const openDetails = useNewest(({ id }: SizedPost) =>
    (pushes ? nav.push : nav.open)('InformationDetailsPage', { newsId: String(id) }),
  );
  const openAuthor = useNewest((userId: Id) =>
    onAuthor ? onAuthor(userId) : openCloudPage(nav, userId),
  );
  const taps = { like, openDetails, openAuthor };

  return {
    header: header && (
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height > 0) headerHeight.current = layout.height;
        }}
      >
        {header}
      </View>
    ),
    onScroll: (event) => {
      onScroll?.(event);
      const offset = event.nativeEvent.contentOffset.y - headerHeight.current;
      setSteps(Math.max(0, Math.floor(offset / step)));
    },
    drawAll: (posts) => <Columns posts={posts} offset={steps * step} taps={taps} />,
  } satisfies Partial<PagedListProps<SizedPost>>;
}

type ColumnsProps = { posts: readonly SizedPost[]; offset: number; taps: CardTaps };

function Columns({ posts, offset, taps }: ColumnsProps) {
  const { placed, height } = placeCards(posts, cardHeight, scaleSize(12));
  // A covered list reports no scrolling when its posts become fewer.
  const from = Math.min(offset, Math.max(0, height - SCREEN_HEIGHT));
  const near = placed.filter(
    ({ top, bottom }) => bottom > from - SCREEN_HEIGHT && top < from + 2 * SCREEN_HEIGHT,
  );
  return (
    <View style={{ height }}>
      {near.map(({ card, column, top }) => (
        <WaterfallCard
          key={card.id}
          post={card}
          taps={taps}
          left={12 + column * (columnWidth + 12)}
          top={top}
        />
      ))}
    </View>
  );
}
