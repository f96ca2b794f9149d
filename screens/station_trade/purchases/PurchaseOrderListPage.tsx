import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReopened } from '@/core/navigation/useReopened';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { OrderButtons } from '@/widgets/order/OrderButtons';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { useBuyerActions } from '@/widgets/order/useBuyerActions';
import { AmountsLine } from '../orderParts/AmountsLine';
import { PurchasedGoods } from './PurchasedGoods';
import { cardButtons, statusLabel, type Card, type PurchaseAction } from './purchaseStates';
import { asStation, shelve } from './purchasing';

const tabs = ['全部', '待付款', '待发货', '待收货', '待评价'].map((title) => ({ title }));
const toEvaluate = 4;

export default function PurchaseOrderListPage({ params }: ScreenProps<'PurchaseOrderListPage'>) {
  const { open } = useNav();
  const [tab, setTab] = useState(Number(params.userProductOrderSearchType ?? 0));
  /** Each round begins with the spinner; within one the cards stay until others have come. */
  const [round, setRound] = useState(0);
  const list = usePagedList({
    query: [tab, round],
    keepRows: String(round),
    endLineFrom: 3,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('order/detail/seriveStationPurchaseOrder', {
        orderStatus: tab || '',
        pageSize,
        pageNum,
      }),
    rows: (data): Card[] | undefined => data.seriveStationPurchaseOrderSnapshotDtoList,
    keyOf: ({ subOrderNumber }: Card) => subOrderNumber,
  });
  useReturned(list.reread);
  const choose = (index: number) => {
    setTab(index);
    setRound((last) => last + 1);
  };
  useReopened(() => choose(Number(params.userProductOrderSearchType ?? 0)));

  const { run, overlays } = useBuyerActions(asStation, (request) =>
    request === 'receive' ? setTab(toEvaluate) : void list.reload(),
  );
  const putOnSale = async (orderNum: string) => {
    const { state } = await shelve(orderNum);
    if (state !== 200 && state !== 143) return;
    list.change((cards) =>
      cards.map((card) =>
        card.subOrderNumber === orderNum ? { ...card, Islighten: false } : card,
      ),
    );
  };
  const press = useNewest((action: PurchaseAction, card: Card) => {
    const orderNum = card.subOrderNumber;
    switch (action) {
      case 'shelve':
        return putOnSale(orderNum);
      case 'replenish':
        if (card.isShelfState === 0) return ToastComponent.show('此商品已下架');
        return open('RapidReplenishmentPage', { orderNum });
      case 'afterSale':
        return;
      default:
        return run(action, { ...card, orderNum });
    }
  });

  return (
    <>
      <Screen>
        <StatusTabs tabs={tabs} chosen={tab} choose={choose} accent={accents.station} />
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          firstRows={3}
          empty={{ img: 'img_no_order', content: '暂无订单...' }}
        >
          {(card) => <PurchaseCard card={card} press={press} />}
        </PagedList>
      </Screen>
      {overlays}
    </>
  );
}

type CardProps = {
  card: Card;
  press: (action: PurchaseAction, card: Card) => void;
};

function PurchaseCard({ card, press }: CardProps) {
  const { open } = useNav();
  const { subOrderNumber: orderNum, orderStatus } = card;
  return (
    <OrderCard onPress={() => open('PurchaseOrderDetailsPage', { orderNum, orderStatus })}>
      <StoreRow name={card.supplierName} state={statusLabel(orderStatus)} />
      <PurchasedGoods order={card} />
      <AmountsLine order={card} due={{ title: '应付:', amount: card.amountPayableStr, sign: '' }} />
      <Text variant="note" style={styles.count}>
        {card.productTotalAmount}
      </Text>
      <OrderButtons
        narrow
        buttons={cardButtons(card)}
        color={accents.station.main}
        onPress={(action) => press(action, card)}
      />
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: -4, paddingBottom: space.gap, textAlign: 'right' },
});
