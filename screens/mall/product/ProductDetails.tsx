import { useRef } from 'react';

import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import type { Goods } from './goods';
import { findPlace, loadGoods } from './loadGoods';
import { OffShelf } from './OffShelf';
import { ProductPage } from './ProductPage';
import { useBrowseTask } from './useBrowseTask';

/** A product: for a customer, or for a station that buys it from the supplier. */
export default function ProductDetails({ params, back }: ScreenProps<'ProductDetails'>) {
  const place = useRef<Position>(undefined);
  const beginsAnew = useRef(true);
  const loaded = useLoaded<Goods>(async (shown) => {
    place.current = place.current ?? (await findPlace());
    if (!place.current) {
      ToastComponent.show('定位失败，麻烦开启定位之后重新进入～');
      setTimeout(back, 2000);
      return new Promise(() => undefined);
    }
    const reply = await loadGoods(params, place.current);
    if (reply.state !== 200) return reply;
    if (shown && !beginsAnew.current) {
      return { ...reply, data: { ...reply.data, loadedAt: shown.loadedAt } };
    }
    beginsAnew.current = false;
    setTimeout(() => void tellBrowsed(reply.data), 5000);
    return reply;
  });
  const goods = loaded.data;
  const beginAnew = () => {
    beginsAnew.current = true;
    return loaded.reload();
  };
  const taskDone = useBrowseTask(params, goods?.shelfType === 1 ? goods.loadedAt : undefined);

  if (!goods) {
    return <Screen bar={<ScreenBar title="商品详情" back={back} />} loaded={loaded} />;
  }
  if (goods.shelfType !== 1) return <OffShelf goods={goods} back={back} />;
  return (
    <ProductPage
      goods={goods}
      change={loaded.setData}
      reload={loaded.reload}
      beginAnew={beginAnew}
      params={params}
      back={back}
      onCollected={taskDone}
    />
  );
}

/** The server keeps what people looked at; also what they left early. */
async function tellBrowsed({ asked: { productId, cloudStoreId } }: Goods) {
  await HttpClient.post('product/productBrowsing', {
    cloudStoreId,
    equipmentIdentificationCode: (await DeviceStorage.get<string>('deviceId')) ?? '',
    productId,
  });
}
