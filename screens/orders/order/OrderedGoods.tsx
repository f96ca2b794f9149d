import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { orderStates, type OrderDetail, type OrderItem } from '@/api/shopping/orders';
import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { afterSaleKind } from '@/widgets/order/afterSale/states';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { PriceRows, priceRowsOf } from '@/widgets/order/PriceRows';
import { afterSaleLabel } from './customerOrderStates';

type Props = { order: OrderDetail };

/** The store, its goods with their way to after-sale, and what they cost. */
export function OrderedGoods({ order }: Props) {
  const { push } = useNav();
  const { id, storeName, storeType } = order;
  const openStore = () =>
    storeType === 2
      ? push('MyCloudPage', { userId: id, currentIndex: 3 })
      : push('ServiceStationShop', { serviceStationId: id });
  const openProduct = ({ productId, productType }: OrderItem) =>
    push('ProductDetails', {
      productId,
      cloudStoreId: id ?? '',
      source: 'shoppingMall',
      productType: productType === 1 ? 'movingGoods' : 'sellWell',
    });
  return (
    <OrderCard>
      <StoreRow name={storeName} storeType={storeType} onPress={openStore} />
      {order.userProductOrderProductDtoList?.map((item) => (
        <GoodsLine
          key={item.id}
          goods={item}
          corner={
            order.orderStatus === orderStates.received && (
              <AfterSale orderNum={order.suborderNumber} item={item} />
            )
          }
          onPress={() => openProduct(item)}
        />
      ))}
      <View style={styles.line} />
      <PriceRows rows={priceRowsOf(order.productOrderPriceDetailDto)} />
    </OrderCard>
  );
}

type AfterSaleProps = { orderNum: string; item: OrderItem };

function AfterSale({ orderNum, item }: AfterSaleProps) {
  const { open } = useNav();
  const [asking, setAsking] = useState(false);
  const label = afterSaleLabel(item);
  if (!label) return null;
  const { id, applyNumber = '', afterSaleType = 0 } = item;
  const applied = item.itemNum - item.canAfterSaleAmount;
  const apply = () => open('ApplyAfterSalePage', { orderNum, id });
  const press = () => {
    if (item.afterSale === 1) return applied === 0 ? apply() : setAsking(true);
    if (item.userDeleteAfterSale === 0) {
      return open('AfterSaleOrderDetails', { applyNumber, afterSaleType });
    }
    ToastComponent.show(`该${afterSaleKind(afterSaleType)}记录已被您删除，无法看到进度哦～`);
  };
  return (
    <>
      <PillButton small onPress={press}>
        {label}
      </PillButton>
      {asking && (
        <ConfirmDialog
          plain
          title="申请售后"
          content={`您有${applied}份商品已申请售后，`}
          content2="是否再次申请售后"
          rightBtnText="申请"
          action={apply}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ line: { borderTopWidth: hairline, borderColor: colors.line } });
