/*
 * Lists the goods an author can attach to a post, as rows that tick on a tap. The first shelf page
 * is loaded for the user in storage, and goods brought back from the selection page are put above
 * it. The ticks live in the choice handed in by the parent, so this section and the selection page
 * work on one selection, and the parent reads it when publishing.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ShelfGoods } from '@/api/cloud/shelf';
import type { UserInfo } from '@/core/hooks/useUserInfo';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { MoreLink } from '@/widgets/kit/buttons/MoreLink';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { productIdsOf } from '../shelf/shelving';
import type { Choice } from '../useChoice';

/**
 * Without a stored user id, a successful reply with no goods is made up on the spot, so the
 * section shows its empty state and sends no request.
 */
async function loadFirstGoods() {
  const { userId = '' } = (await DeviceStorage.get<UserInfo>('userInfo')) ?? {};
  if (!userId) return { state: 200, message: '', data: {} } as const;
  return HttpClient.post('cloudStore/cloudShelf', { pageNum: 1, pageSize: 10, userId });
}

/**
 * A Map keeps a key where it was first set but holds the value set last. With C, A brought back
 * and A, B, C on the shelf, the order is C, A, B, and A and C show the shelf's own data. String()
 * makes 12 and '12' one key.
 */
const withoutDoubles = (goods: readonly ShelfGoods[]) => [
  ...new Map(goods.map((each) => [String(each.productId), each])).values(),
];

/** The first goods of the author's shelf, under those that were chosen among the rest. */
export function PostGoodsSection({ choice }: { choice: Choice<ShelfGoods> }) {
  const { push } = useNav();
  const shelf = useLoaded<{ cloudStoreRecommendedProductDtoList?: ShelfGoods[] }>(
    loadFirstGoods,
    {},
  );
  // Goods returned by the selection page. They need a place of their own, because a chosen item
  // beyond the ten loaded here would otherwise have no row to untick.
  const [fetched, setFetched] = useState<readonly ShelfGoods[]>([]);
  const listed = withoutDoubles([
    ...fetched,
    ...(shelf.data?.cloudStoreRecommendedProductDtoList ?? []),
  ]);
  const showMore = () =>
    push('SelectGoodsPage', {
      checkArr: productIdsOf(choice.chosen),
      itemArr: choice.chosen,
      source: 'select',
      // The returned list replaces the selection but is only prepended to the fetched goods, so an
      // item unticked later keeps its row. Doubles that build up here are dropped when the rows
      // are listed.
      returnGoodsArr: (_ids, chosen) => {
        choice.setChosen(chosen);
        setFetched((earlier) => [...chosen, ...earlier]);
      },
    });

  // The spinner stands below rows that are already there; the empty state needs both a finished
  // load and no rows.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text variant="title" bold>
          推荐您的商品
        </Text>
        {listed.length > 0 && <MoreLink onPress={showMore}>查看更多</MoreLink>}
      </View>
      {listed.map((goods) => (
        <TouchableOpacity
          key={goods.productId}
          accessibilityRole="checkbox"
          aria-checked={choice.has(goods)}
          activeOpacity={0.8}
          style={styles.row}
          onPress={() => choice.toggle(goods)}
        >
          <RoundMark on={choice.has(goods)} tick />
          <SquarePicture
            uri={goods.productPictureUrl}
            side={scaleSize(54)}
            radius={4}
            ground={colors.line}
          />
          <View style={styles.texts}>
            <Text variant="body" numberOfLines={1}>
              {goods.productTitle}
            </Text>
            <Text variant="body" color="price">
              ￥ {goods.platformPrice}/<Text bold>赚￥ {goods.earnMoney}</Text>
            </Text>
          </View>
        </TouchableOpacity>
      ))}
      {shelf.state === 'loading' ? (
        <ActivityIndicator color={colors.textFaint} style={styles.empty} />
      ) : (
        listed.length === 0 && (
          <EmptyStateView img="img_no_result" content="暂无商品" style={styles.empty} />
        )
      )}
    </View>
  );
}

/**
 * The flex on the texts bounds their width, which lets a long title be cut to one line.
 */
const styles = StyleSheet.create({
  section: {
    flexGrow: 1,
    marginTop: space.gap,
    padding: space.edge,
    backgroundColor: colors.surface,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 6,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 7 },
  texts: { flex: 1, gap: 8 },
  empty: { alignItems: 'center', paddingVertical: 40 },
});
