import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Review } from '@/api/shopping/product';
import { useNewest } from '@/core/hooks/useNewest';
import { useScrolled } from '@/core/hooks/useScrolled';
import { colors } from '@/core/look/theme';
import type { RootParamList } from '@/core/navigation';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { entryKey } from '@/widgets/product/openProduct';
import { useReviewActions } from '@/widgets/product/reviews/useReviewActions';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import { Gallery } from './blocks/Gallery';
import { Guarantees } from './blocks/Guarantees';
import { InfoRows } from './blocks/InfoRows';
import { Introduction } from './blocks/Introduction';
import { Posts } from './blocks/Posts';
import { PriceBar } from './blocks/PriceBar';
import { PurchaseRows } from './blocks/PurchaseRows';
import { ReviewsPreview } from './blocks/ReviewsPreview';
import { Seller } from './blocks/Seller';
import { TitleBlock } from './blocks/TitleBlock';
import { BottomBar } from './BottomBar';
import type { Goods } from './goods';
import { createSections } from './sections';
import { CustomerBar, PurchaseBar } from './TopBar';
import { useBuying } from './useBuying';
import { useCollect } from './useCollect';
import { useDelivery } from './useDelivery';
import { usePurchasing } from './usePurchasing';
import { useSimilarGoods } from './useSimilarGoods';

type Props = {
  goods: Goods;
  /** Shows another record, without asking the server. */
  change: (goods: Goods) => void;
  /** What was chosen stays. */
  reload: () => void;
  beginAnew: () => Promise<void>;
  params: Pick<RootParamList['ProductDetails'], 'source' | 'visible5'>;
  back: () => void;
  onCollected: () => void;
};

/** A product on sale. Scrolling moves the top bar alone; no section is drawn again. */
export function ProductPage({
  goods: loaded,
  change,
  reload,
  beginAnew,
  params,
  back,
  onCollected,
}: Props) {
  const { picker, goods, ...delivery } = useDelivery(loaded);
  const { purchase } = goods;
  const list = useSimilarGoods(goods);
  const scroller = useRef<PagedListHandle>(null);
  const { scrolled, onScroll } = useScrolled();
  const [sections] = useState(() => createSections(purchase));
  const bar = {
    scrolled,
    sections,
    back,
    jump: (offset: number) => scroller.current?.scrollTo(offset, false),
  };

  // Replies come when the page may have loaded anew.
  const edit = useNewest((next: (shown: Goods) => Goods) => change(next(loaded)));
  const collect = useCollect(goods, edit, onCollected);
  const asCustomer = useBuying(goods, reload, params.source);
  const asStation = usePurchasing(goods, params.visible5);
  const buying = purchase ? asStation : asCustomer;
  const reviews = useReviewActions({
    productId: goods.asked.productId,
    asStation: purchase,
    productSource: goods.productSource,
    change: (id, changed) => edit((shown) => withReview(shown, id, changed)),
  });

  return (
    <View style={styles.page}>
      {purchase && <PurchaseBar {...bar} />}
      <PagedList
        ref={scroller}
        list={list}
        onRefresh={beginAnew}
        onScroll={onScroll}
        empty={{ img: 'img_no_goods', content: '暂无相似商品' }}
        header={
          <>
            <View onLayout={sections.measure(0)}>
              <Gallery pictures={goods.productPictureDtoList ?? []} />
              <PriceBar goods={goods} chosenPrice={buying.price} />
              <TitleBlock goods={goods} collect={collect} />
              {goods.purchase && <PurchaseRows goods={goods} />}
              <InfoRows
                goods={goods}
                chosen={buying.chosen}
                openChoice={buying.openChoice}
                {...delivery}
              />
              <Guarantees guarantees={goods.serviceGuaranteeDetailSimpleDtoList ?? []} />
            </View>
            <View onLayout={sections.measure(1)}>
              <ReviewsPreview goods={goods} {...reviews} />
              {!goods.purchase && (
                <Posts posts={goods.cloudStoreNewSnapshotDto} productId={goods.asked.productId} />
              )}
              <Seller goods={goods} />
            </View>
            <View onLayout={sections.measure(2)}>
              <Introduction url={goods.productDetailsDto?.productDetailUrl} />
            </View>
            <SimilarTitle purchase={purchase} />
          </>
        }
        drawAll={(rows) =>
          rows.map((item, index) => (
            <SimilarRow
              key={entryKey(item)}
              item={item}
              first={index === 0}
              purchase={purchase}
              wide={purchase}
            />
          ))
        }
      />
      <BottomBar goods={goods} collect={collect} buying={buying} />
      {!purchase && <CustomerBar {...bar} asked={goods.asked} />}
      {reviews.sheets}
      {buying.sheets}
      {picker}
    </View>
  );
}

/** The product with one of the reviews that its page shows changed. */
function withReview(goods: Goods, id: string, change: (review: Review) => Review): Goods {
  const changed = (review: Review) => (review.id === id ? change(review) : review);
  if (goods.purchase) {
    const shown = goods.supplierProductCommentSnapshotDto;
    if (!shown) return goods;
    const latest = shown.latestOrderProductComment?.map(changed);
    return {
      ...goods,
      supplierProductCommentSnapshotDto: { ...shown, latestOrderProductComment: latest },
    };
  }
  const shown = goods.orderProductCommentSnapshotDto;
  const latest = shown?.latestOrderProductComment;
  if (!latest) return goods;
  return {
    ...goods,
    orderProductCommentSnapshotDto: { ...shown, latestOrderProductComment: changed(latest) },
  };
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
