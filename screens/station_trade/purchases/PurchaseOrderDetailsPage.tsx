import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { roles } from '@/api/common/roles';
import { orderStates } from '@/api/shopping/orders';
import type { PurchaseDetail } from '@/api/station/purchases';
import { scaleSize } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { LatestStepCard } from '@/widgets/order/AddressCard';
import { ContactRow } from '@/widgets/order/ContactRow';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { PriceRows, priceRowsOf } from '@/widgets/order/PriceRows';
import { useBuyerActions } from '@/widgets/order/useBuyerActions';
import { wasShipped } from '@/widgets/order/wasShipped';
import { entryKey } from '@/widgets/product/openProduct';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import { DeliveryAddress } from '../orderParts/DeliveryAddress';
import { FactRow } from '../orderParts/FactRow';
import { OrderFoot } from '../orderParts/OrderFoot';
import { TimeLeftStrip } from '../orderParts/TimeLeft';
import { PurchasedGoods } from './PurchasedGoods';
import { amountTitle, detailButtons, type PurchaseAction } from './purchaseStates';
import { asStation, shelve } from './purchasing';

export default function PurchaseOrderDetailsPage(props: ScreenProps<'PurchaseOrderDetailsPage'>) {
  const { open } = useNav();
  const { params, setParams, back } = props;
  const { orderNum } = params;
  const [order, setOrder] = useState<PurchaseDetail>();
  // One reply brings the order and the first of the similar products.
  const similar = usePagedList({
    endLineFrom: 4,
    load: (page) =>
      HttpClient.get('order/detail/seriveStationPurchaseOrderDetail', {
        orderNum,
        ...(page.pageNum > 1 && page),
      }),
    rows: (data) => data.shopSimilarProductDtoList,
    keyOf: entryKey,
    onPage(data, pageNum) {
      if (pageNum > 1) return;
      setOrder(data);
      setParams({ orderStatus: data.orderStatus });
    },
  });
  useReturned(similar.reread);

  const { run, overlays } = useBuyerActions(asStation, (request) =>
    request === 'delete' ? back() : void similar.reload(),
  );
  const putOnSale = async () => {
    if ((await shelve(orderNum)).state === 200) ToastComponent.show('已上架');
  };
  const press = (action: PurchaseAction, data: PurchaseDetail) => {
    switch (action) {
      case 'shelve':
        return putOnSale();
      case 'replenish':
        return open('RapidReplenishmentPage', { orderNum });
      case 'afterSale':
        return open('PurchaseApplyRefundPage', { orderNum, data, source: 1 });
      default:
        return run(action, { ...data, orderNum });
    }
  };

  const foot = order && (
    <OrderFoot
      title={amountTitle(order.orderStatus)}
      amount={order.productOrderPriceDetailDto?.amountPayable}
      buttons={detailButtons(order)}
      onPress={(action) => press(action, order)}
    />
  );
  return (
    <>
      <Screen foot={foot}>
        <PagedList
          list={similar}
          header={order && <Order order={order} />}
          empty={false}
          firstRows={2}
        >
          {(item, index) => (
            <SimilarRow item={item} first={index === 0} purchase wide source2="order" />
          )}
        </PagedList>
      </Screen>
      {overlays}
    </>
  );
}

type Props = { order: PurchaseDetail };

function Order({ order }: Props) {
  const { open } = useNav();
  const { orderStatus, subOrderNumber: orderNum } = order;
  const step = wasShipped(orderStatus) && order.orderLogisticsProgressDto;
  return (
    <>
      <View style={styles.cards}>
        {orderStatus === orderStates.unpaid && <TimeLeftStrip until={order.autoCancelEndTime} />}
        {step && (
          <LatestStepCard
            step={step}
            onPress={() => open('LogisticsPage', { orderNum, source: 2 })}
          />
        )}
        <DeliveryAddress address={order.orderAddressDetailDto} />
        <Goods order={order} />
        <Times order={order} />
      </View>
      {!!order.shopSimilarProductDtoList?.length && <SimilarTitle purchase />}
    </>
  );
}

async function openChat(nav: Nav, { subOrderNumber, serviceStationId }: PurchaseDetail) {
  const reply = await HttpClient.post('chatMessage/contactOrderProvider', {
    orderNum: subOrderNumber,
    orderType: '00',
    userRole: roles.station,
    userSubjectId: serviceStationId,
  });
  if (reply.state === 200) nav.push('ChatPage', { item: reply.data });
}

function Goods({ order }: Props) {
  const nav = useNav();
  const { shopName, shopId: supplierId, cloudStoreId = '' } = order;
  const titles = { total: '商品总价', payable: amountTitle(order.orderStatus) };
  return (
    <OrderCard>
      <StoreRow name={shopName} onPress={() => nav.push('SupplierStorePage', { supplierId })} />
      <PurchasedGoods
        order={order}
        onPress={({ productId }) =>
          nav.push('ProductDetails', { productId, cloudStoreId, source: 'purchase' })
        }
      />
      <PriceRows rows={priceRowsOf(order.productOrderPriceDetailDto, titles)} />
      <ContactRow
        onChat={() => openChat(nav, order)}
        onCall={() => callPhone(order.enterprisePhone)}
      />
    </OrderCard>
  );
}

function Times({ order }: Props) {
  const { orderStatus, payTime, deliveryTime, receivingTime } = order;
  const reached = (status: number) =>
    orderStatus >= status && orderStatus !== orderStates.cancelledByBuyer;
  return (
    <OrderCard style={styles.facts}>
      <FactRow title="订单编号" value={order.subOrderNumber} copies />
      <FactRow title="下单时间" value={order.createTime} />
      {!!payTime && <FactRow title="付款时间" value={payTime} />}
      {reached(orderStates.shipped) && !!deliveryTime && (
        <FactRow title="发货时间" value={deliveryTime} />
      )}
      {reached(orderStates.received) && !!receivingTime && (
        <FactRow title="收货时间" value={receivingTime} />
      )}
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.gap, paddingTop: space.edge, paddingHorizontal: space.edge },
  facts: { paddingVertical: scaleSize(7) },
});
