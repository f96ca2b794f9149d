import { StyleSheet, View } from 'react-native';

import { SCREEN_HEIGHT } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import type { Goods } from './goods';
import { useSimilarGoods } from './useSimilarGoods';

/** Stands in for a product that isn't sold any more: others like it. */
export function OffShelf({ goods, back }: { goods: Goods; back: () => void }) {
  const { purchase } = goods;
  const list = useSimilarGoods(goods);
  const { rows } = useListed(list);
  return (
    <View style={styles.page}>
      <ScreenBar title="商品详情" back={back} />
      <PagedList
        list={list}
        canRefresh={false}
        empty={{ img: '', content: '' }}
        header={
          <>
            <EmptyStateView img="img_no_goods" content="此商品已下架..." style={styles.gone} />
            {rows.length > 0 && <SimilarTitle purchase={purchase} />}
          </>
        }
      >
        {(item, index) => (
          <SimilarRow item={item} first={index === 0} purchase={purchase} wide={purchase} />
        )}
      </PagedList>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  gone: { alignItems: 'center', justifyContent: 'center', height: SCREEN_HEIGHT / 1.8 },
});
