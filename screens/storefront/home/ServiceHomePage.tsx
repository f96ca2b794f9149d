/*
 * Shows the stations around a chosen place as a paged list, headed by a top picture, nearby posts
 * and banners that scroll with it. `useServicePlace` gives the place and a number, `searches`,
 * that drives the rest: while it is 0 the posts and stations aren't asked for, and when it changes
 * both are asked for anew. The scroll position feeds a bar that fades in over the list.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { DataOf } from '@/api';
import type { NearbyPost, NearbyShop } from '@/api/shopping/storefront';
import { useNewest } from '@/core/hooks/useNewest';
import { useScrolled } from '@/core/hooks/useScrolled';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { nothingNearby } from '../servicePlace';
import { Campaigns } from './Campaigns';
import { FixedBar, fixedBarFrom } from './FixedBar';
import { NearbyPosts } from './NearbyPosts';
import { StationCard } from './StationCard';
import { TopBlock } from './TopBlock';
import { useServicePlace } from './useServicePlace';

/**
 * Only the position differs between the two uses: 10 for the top picture, 3 for the banners
 * further down.
 */
const bannersAt = (locationNumber: number) =>
  HttpClient.get('bannerPicture/getBannerPictures', { ascription: 0, locationNumber });

/** The stations around a place, with some of their goods. */
export default function ServiceHomePage({ params, back }: ScreenProps<'serviceHomePage'>) {
  const campaigns = useLoaded(() => bannersAt(3));
  const { place, searches, choose } = useServicePlace();
  const top = useLoaded(() => bannersAt(10));
  const topPicture = top.data?.bannerPicturesDtoList?.[0]?.bannerPictureUrl;

  // Undefined while there is no place. Only the coordinates go into the requests, not the name.
  const around = place && { latitude: place.latitude, longitude: place.longitude };
  // Shared by both lists, so they start together and follow the same search.
  const forPlace = { query: searches, enabled: searches > 0 };
  const posts = usePagedList<NearbyPost, DataOf<'cloudStoreCommon/getCloudStoreNearbyNews'>>({
    ...forPlace,
    // Without a place it resolves to an empty answer, so the list shows its empty state and
    // doesn't stay loading. It takes no page, as the request has none.
    load: async () =>
      around ? HttpClient.post('cloudStoreCommon/getCloudStoreNearbyNews', around) : nothingNearby,
    rows: (data) => data.cloudStoreNewsInfoDtoList,
  });
  const stations = usePagedList<NearbyShop, DataOf<'stationProduct/nearbyServiceStation'>>({
    ...forPlace,
    pageSize: 5,
    // `page` carries the paging with five stations to a page; the posts above are asked for
    // without it.
    load: async (page) =>
      around
        ? HttpClient.get('stationProduct/nearbyServiceStation', { ...around, ...page })
        : nothingNearby,
    rows: (data) => data.pageData,
    keyOf: ({ id }) => id,
  });
  // The effect below lists this among its dependencies, so it must stay the same function between
  // renders, or the requests would go out after every render.
  const askTheRest = useNewest(() => {
    if (!around) return;
    void HttpClient.get('stationProduct/qualityServiceStation', around);
    void top.reload();
  });
  // Also runs when the screen opens; without a place it then returns at once.
  useEffect(() => askTheRest(), [searches, askTheRest]);
  const refresh = useNewest(async () => {
    // Nothing has been searched for yet, so there is nothing to reload.
    if (searches === 0) return;
    void posts.reload();
    // Started before the rest but awaited last, so the requests run side by side. The refresh ends
    // with the stations, even if the posts are still loading.
    const listed = stations.reload();
    askTheRest();
    await listed;
  });

  // The status bar is light only over the top picture; once the bar shows, or without a picture,
  // it goes back to the default.
  const { scrolled, past: barShows, onScroll } = useScrolled(fixedBarFrom);
  // One object for the top block and the fixed bar, so both show the same place. Until there is
  // one, a general word stands for its name.
  const location = { addressName: place?.addressName ?? '地址', choose };
  return (
    <Screen statusBar={topPicture && !barShows ? 'light' : undefined}>
      <PagedList
        list={stations}
        nextPageAt="rest"
        edge={space.edge}
        gap={space.gap}
        firstRows={2}
        empty={{ img: 'img_no_content', content: '' }}
        onRefresh={refresh}
        onScroll={onScroll}
        header={
          <>
            <TopBlock picture={topPicture} location={location} />
            <NearbyPosts posts={posts} />
            <Campaigns banners={campaigns.data?.bannerPicturesDtoList} />
            <Text variant="large" bold accessibilityRole="header" style={styles.heading}>
              附近服务站
            </Text>
          </>
        }
      >
        {(station) => <StationCard station={station} task={params} />}
      </PagedList>
      <FixedBar scrolled={scrolled} location={location} back={back} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginHorizontal: space.edge },
});
