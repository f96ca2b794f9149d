import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CustomerAfterSale } from '@/api/shopping/afterSale';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { CardFoot } from '@/widgets/order/afterSale/CardFoot';
import { afterSaleKind, buyerStateLine, hasEnded } from '@/widgets/order/afterSale/states';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';

export default function AfterSaleOrderList() {
  const list = usePagedList({
    endLineFrom: 4,
    load: (page) => HttpClient.get('order/detail/userProductOrderAfterSale', page),
    rows: (data) => data.productOrderAfterSaleSnapshotDtoList,
    keyOf: ({ applyNumber }: CustomerAfterSale) => applyNumber,
  });
  const [toDelete, setToDelete] = useState<string>();
  const remove = async (applyNumber: string) => {
    const reply = await HttpClient.post('order/status/userDelAfterSaleApply', { applyNumber });
    if (reply.state !== 200) return false;
    ToastComponent.show('删除成功');
    void list.reload();
    return true;
  };
  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={4}
        empty={{ img: 'img_no_order', content: '暂无订单...' }}
      >
        {(entry) => <Card entry={entry} askToDelete={setToDelete} />}
      </PagedList>
      {!!toDelete && (
        <ConfirmDialog
          plain
          title="删除订单"
          content="确定删除此订单记录吗？"
          action={() => remove(toDelete)}
          onClose={() => setToDelete(undefined)}
        />
      )}
    </Screen>
  );
}

type CardProps = {
  entry: CustomerAfterSale;
  askToDelete: (applyNumber: string) => void;
};

function Card({ entry, askToDelete }: CardProps) {
  const { open } = useNav();
  const { applyNumber, afterSaleType, storeName, storeType } = entry;
  const openProgress = () => open('AfterSaleOrderDetails', { applyNumber, afterSaleType });
  const success = (
    <>
      {`共${entry.afterSaleAmount}件\u00A0\u00A0\u00A0退款成功：`}
      <MoneyText amount={entry.refundAmountStr} size={type.label} style={styles.amount} />
    </>
  );
  return (
    <OrderCard onPress={openProgress}>
      <StoreRow name={storeName} storeType={storeType} state={afterSaleKind(afterSaleType)} />
      {entry.userProductOrderAfterSaleProductDtoList?.map((goods, index) => (
        <GoodsLine
          key={index}
          goods={{ ...goods, itemPriceStr: undefined }}
          boldAttribute
          note={`售后数量\u2003\u00A0X${goods.afterSaleItemNum}`}
        />
      ))}
      <CardFoot text={buyerStateLine(entry, success)}>
        {hasEnded(entry) && (
          <PillButton style={styles.button} onPress={() => askToDelete(applyNumber)}>
            删除记录
          </PillButton>
        )}
        <PillButton look="outlined" style={styles.button} onPress={openProgress}>
          查看详情
        </PillButton>
      </CardFoot>
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  amount: { color: colors.text, fontWeight: 'bold' },
  // Narrow, so that the success line fits beside two.
  button: { minWidth: 0, paddingHorizontal: scaleSize(8) },
});
