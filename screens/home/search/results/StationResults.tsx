/*
 * Lists the service stations that match the keyword near a position. A load needs both: the
 * keyword is checked first, then the position is awaited, and if either is missing the list gets
 * an empty page. The order becomes two flags in the request. Each station is drawn as a `ShopCard`
 * with its products as tiles, so one card can lead to the station or straight to a product.
 */
import { StyleSheet, View } from 'react-native';

import type { DataOf } from '@/api';
import type { FoundStation } from '@/api/common/search';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { entryKey, openProduct } from '@/widgets/product/openProduct';
import { SortedList } from '@/widgets/product/sorting/SortedList';
import type { SortScheme } from '@/widgets/product/sorting/sorting';
import { emptyPage, lacksKeyword, useSorting, type Question } from './question';
import { ShopCard, TilePicture, tileSide } from './ShopCard';

/**
 * The values of `order` are compared by name in `load`. '销量' is the one title without an arrow.
 */
const orders: SortScheme<'overall' | 'score' | 'sales'> = {
  overall: [
    { name: '综合排序', title: '综合', order: 'overall' },
    { name: '评分由高到低', title: '评分', order: 'score' },
    { name: '销量由高到低', title: '销量', order: 'sales' },
  ],
  titles: [
    { title: '评分', order: 'score', arrow: true },
    { title: '销量', order: 'sales' },
  ],
};

export function StationResults({ question }: { question: Question }) {
  const [sorting, sort] = useSorting(orders, question);
  // As with the other lists of `question`, the submit count is the query: neither typing nor a new
  // order changes it without a submit.
  const stations = usePagedList<FoundStation, DataOf<'stationProduct/getServiceStationSearch'>>({
    query: question.submits,
    keepRows: true,
    load: async (page) => {
      // The check comes first so that no position is sought for a blank keyword. In that case the
      // value is false, and without a position it is falsy too, so one test covers both.
      const position = !lacksKeyword(question) && (await question.findPosition());
      if (!position) return emptyPage;
      // The first page is asked for without `pageNum` and `pageSize`; from page 2 on both are
      // sent. At most one sort flag is 1: 'score' sends sales 0 and score 1, 'overall' sends two
      // zeros.
      return HttpClient.get('stationProduct/getServiceStationSearch', {
        ...position,
        keywords: question.keywords,
        isSortByMonthSale: sorting.order === 'sales' ? 1 : 0,
        isSortByScore: sorting.order === 'score' ? 1 : 0,
        ...(page.pageNum > 1 && page),
      });
    },
    rows: ({ serviceStationSearchDtoList }) => serviceStationSearchDtoList,
    // Identifies a station across pages, so the id has to be unique within the list.
    keyOf: ({ id }) => id,
  });
  return (
    <SortedList
      list={stations}
      scheme={orders}
      sorting={sorting}
      onSort={sort}
      barScrolls
      edge={12}
      firstRows={3}
    >
      {(station) => <StationCard station={station} />}
    </SortedList>
  );
}

/**
 * Name, picture and rating sit in a nested object, while the id, the sales and the distance are on
 * the station itself.
 */
function StationCard({ station }: { station: FoundStation }) {
  const nav = useNav();
  const { shopPhotosUrl, shopName, comprehensiveRating } = station.serviceStationSimpleDto;
  // A tile is a picture with title and price, fixed to `tileSide` so that three fill the row. `!!`
  // turns the activity texts into booleans: an empty string is then not left as a bare child of a
  // `View`, where React Native wants text inside `Text`. The foot is likewise false without a
  // station activity, and the card draws nothing for it.
  return (
    <ShopCard
      picture={shopPhotosUrl}
      name={shopName}
      score={comprehensiveRating}
      figures={` 已售:${station.monthSale}`}
      right={
        <View style={styles.way}>
          <Text variant="note">{station.timeConsuming}</Text>
          <Text variant="note">{station.distance}</Text>
        </View>
      }
      tiles={(station.productSimpleDtoList ?? []).map((product) => (
        <DebouncedTouchable
          key={entryKey(product)}
          style={styles.product}
          Click={() => openProduct(nav, product, 'home')}
        >
          <View>
            <TilePicture uri={product.productPictureUrl} />
            {!!product.activity && (
              <Text variant="tiny" color="white" style={[styles.badge, styles.corner]}>
                {product.activity}
              </Text>
            )}
          </View>
          <Text variant="small" color="text" numberOfLines={1}>
            {product.productTitle}
          </Text>
          <MoneyText amount={product.productPriceStr} size={type.title} />
        </DebouncedTouchable>
      ))}
      foot={
        !!station.stationActivity && (
          <View style={styles.activity}>
            <Text variant="tiny" color="white" style={styles.badge}>
              满
            </Text>
            <Text variant="small">{station.stationActivity}</Text>
          </View>
        )
      }
      onPress={() => nav.open('ServiceStationShop', { serviceStationId: station.id })}
    />
  );
}

/**
 * `corner` is placed against the `View` that wraps the picture alone. Without that wrapper the
 * badge would sit at the bottom of the whole tile, over the price. `badge` is kept apart because
 * the foot uses it in the normal flow.
 */
const styles = StyleSheet.create({
  way: { alignItems: 'flex-end', gap: 3 },
  product: { width: tileSide, gap: 3 },
  badge: {
    paddingHorizontal: 3,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: colors.price,
  },
  corner: { position: 'absolute', left: 0, bottom: 0 },
  activity: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
