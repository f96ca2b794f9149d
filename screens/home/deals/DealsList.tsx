/*
 * Draws a page of activity goods: artwork at the top, a paged list below it, and a press on a row
 * opens the product. The two activity pages differ only in the props they pass, above all
 * `activityType`, which selects the goods on the server. The list loads through `usePagedList`,
 * and `PagedList` shows its rows and its foot.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { GoodsRow } from '@/widgets/product/GoodsRow';
import { entryKey } from '@/widgets/product/openProduct';

/** The ground of the artwork. */
export const dealsRed = '#EB414A';

type Props = {
  /**
   * Sent with every page request: 0 for `ShoppingActivities`, 1 for `SelectedListing`.
   */
  activityType: 0 | 1;
  band: PictureName;
  heading: PictureName;
  /** How far the list is pulled up over the heading's foot. */
  overlap?: number;
  /**
   * A node and not a string, since one page has text here and the other a picture.
   */
  title: ReactNode;
  background: string;
  back: () => void;
};

/** The goods of one of the platform's activities, under its artwork. */
export function DealsList({
  activityType,
  band,
  heading,
  overlap = 0,
  title,
  background,
  back,
}: Props) {
  const { push } = useNav();
  const deals = usePagedList({
    // `page` holds the paging parameters that the list supplies, and the activity is added to
    // them.
    load: (page) => HttpClient.get('product/storeActivityProductSearch', { ...page, activityType }),
    rows: ({ storeProductDtoList }) => storeProductDtoList,
    keyOf: entryKey,
  });
  // True once there are rows. The foot is a rounded card of its own while the list is empty; below
  // rows it moves up by 8, its corner radius, and loses its upper corners, so that it continues
  // the last row.
  const listed = useListed(deals, ({ rows }) => rows.length > 0);
  const bar = (
    <View>
      <Image source={pictures[band]} resizeMode="stretch" style={styles.band} />
      <ScreenBar back={back} tint={colors.textOnAccent} style={styles.clear}>
        <View style={styles.title}>{title}</View>
      </ScreenBar>
    </View>
  );
  // The heading is the list's header and scrolls away with the rows, while the band stays in the
  // bar. A negative bottom margin of `overlap` pulls the first rows up over the heading's foot.
  // With `nextPageAt="rest"` the next page is asked for when scrolling comes to rest near the end.
  return (
    <Screen bar={bar} statusBar="light" background={background}>
      <PagedList
        list={deals}
        edge={12}
        nextPageAt="rest"
        firstRows={4}
        empty={false}
        footStyle={[styles.foot, listed && styles.underRows]}
        header={
          <Image source={pictures[heading]} style={[styles.artwork, { marginBottom: -overlap }]} />
        }
      >
        {({ productId, cloudStoreId = '', ...product }, index) => (
          <GoodsRow
            product={product}
            first={index === 0}
            gap={12}
            onPress={() => push('ProductDetails', { productId, cloudStoreId })}
          />
        )}
      </PagedList>
    </Screen>
  );
}

/**
 * The band's `auto` sizes override the picture's own, so that the four edges stretch it over the
 * whole bar, whatever height that has. The artwork keeps the proportion 375 to 254.
 */
const styles = StyleSheet.create({
  band: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  clear: { backgroundColor: 'transparent' },
  // As much room on the right as the arrow takes on the left.
  title: { alignItems: 'center', marginRight: scaleSize(30) - 12 },
  // Grey texts can't be read on the red page.
  foot: {
    marginHorizontal: 12,
    marginBottom: 12,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  underRows: { marginTop: -8, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  artwork: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 254) / 375 },
});
