/*
 * Loads the posts related to the route's productId page by page into a waterfall list, with a
 * picture and a text for when there are none.
 */
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { NewsWaterfallList } from '@/widgets/post/waterfall/NewsWaterfallList';
import { useWaterfall } from '@/widgets/post/waterfall/useWaterfall';

/** The posts about one product. */
export default function VelmarSpeakPage({ params: { productId } }: ScreenProps<'VelmarSpeakPage'>) {
  const list = useWaterfall({
    // The paging fields are picked by name, so nothing else a page may carry ends up in the
    // request.
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('cloudStore/productRelationCloudStoreNews', { productId, pageSize, pageNum }),
    rows: (data) => data.cloudStoreNewsSimpleDtoList,
  });
  return (
    <Screen>
      <NewsWaterfallList list={list} empty={{ img: 'img_no_result', content: '暂无内容' }} />
    </Screen>
  );
}
