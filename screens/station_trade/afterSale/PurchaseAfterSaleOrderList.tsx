/*
 * Lists a station's purchases for after-sale service under two tabs: purchases that can be applied
 * for, and applications already made. The chosen tab picks the request path and the text for an
 * empty list, while one paged list serves both, so an entry is told apart by whether it has an
 * `applyNumber`. A purchase card opens the application page for one line or for the whole order. A
 * record card opens the progress of its application.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Reply } from '@/api';
import type { OpenPurchase, PurchaseAfterSale } from '@/api/shopping/afterSale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { CardFoot } from '@/widgets/order/afterSale/CardFoot';
import { afterSaleKind, buyerStateLine } from '@/widgets/order/afterSale/states';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { SpecificationRow, SupplyLine } from '@/widgets/order/SupplyLine';
import { AppliedSupplyLine } from './AppliedSupplyLine';

/**
 * The position in this array is the tab's number and also the `query` of the list below. A further
 * tab needs a path whose reply `rows` can read.
 */
const tabs = [
  {
    title: '售后申请',
    path: 'order/detail/newServiceStationPurchaseOrderApplyInit',
    none: '暂无可申请订单...',
  },
  {
    title: '申请记录',
    path: 'order/detail/serviceStationPurchaseOrderAfterSale',
    none: '暂无申请记录...',
  },
] as const;

type Entry = OpenPurchase | PurchaseAfterSale;

/**
 * Both replies are typed as one, with each list optional, because a single `load` serves whichever
 * path is current.
 */
type EitherPage = {
  serviceStationPurchaseOrderApplyInitDtoList?: Entry[];
  purchaseOrderAfterSaleSnapshotDtoList?: Entry[];
};

export default function PurchaseAfterSaleOrderList() {
  const [tab, setTab] = useState(0);
  // An index outside the array falls back to the first tab, so `path` and `none` are defined in
  // any case.
  const { path, none } = tabs[tab] ?? tabs[0];
  const list = usePagedList({
    query: tab,
    endLineFrom: 4,
    load: (page): Promise<Reply<EitherPage>> => HttpClient.get(path, page),
    // The second list is used only when the first is null or undefined. An empty first list counts
    // as a result and stays empty.
    rows: (data) =>
      data.serviceStationPurchaseOrderApplyInitDtoList ??
      data.purchaseOrderAfterSaleSnapshotDtoList,
    // The same `in` test picks the card further down, so the two have to change together.
    keyOf: (entry: Entry) => ('applyNumber' in entry ? entry.applyNumber : entry.subOrderNum),
  });
  // Setting the state to the number it already holds would change nothing, so a press on the
  // current tab starts the list again directly.
  const choose = (index: number) => (index === tab ? void list.start() : setTab(index));
  return (
    <Screen>
      <StatusTabs tabs={tabs} chosen={tab} choose={choose} />
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={3}
        empty={{ img: 'img_no_order', content: none }}
      >
        {(entry) =>
          'applyNumber' in entry ? <RecordCard record={entry} /> : <PurchaseCard purchase={entry} />
        }
      </PagedList>
    </Screen>
  );
}

function PurchaseCard({ purchase }: { purchase: OpenPurchase }) {
  const { open } = useNav();
  const { supplierName, subOrderNum: orderNum } = purchase;
  // `source: 2` tells the next page that `data` has the list's shape and must be converted. The
  // indexes are positions in the unfiltered arrays, gifts included: with a gift at 0, the line
  // after it is sent as 1. 'all' for both stands for the whole purchase.
  const apply = (index: number | 'all', index2: number | 'all') =>
    open('PurchaseApplyRefundPage', {
      orderNum,
      data: purchase,
      source: 2,
      index,
      index2,
    });
  return (
    <OrderCard>
      <StoreRow name={supplierName} note={orderNum} />
      {purchase.serviceStationPurchaseOrderProductDtoList?.map((product, index) => (
        <SupplyLine
          key={index}
          picture={product.productMainPictureUrl}
          title={product.productTitle}
          guarantees={product.serviceGuaranteeDetailSimpleDtoList}
        >
          {product.serviceStationOrderProductDtoList?.map((line, index2) => (
            <SpecificationRow key={line.productDetailId} name={line.productAttribute}>
              <Text variant="small" color="text">
                {`￥${line.itemPriceStr} x${line.maxAfterSaleAmount}`}
              </Text>
              {line.giveaway === 0 ? (
                <PillButton small onPress={() => apply(index, index2)}>
                  申请售后
                </PillButton>
              ) : (
                <Text variant="note" style={styles.gift}>
                  赠品
                </Text>
              )}
            </SpecificationRow>
          ))}
        </SupplyLine>
      ))}
      <CardFoot text="该商品可申请售后">
        <PillButton look="outlined" onPress={() => apply('all', 'all')}>
          申请售后
        </PillButton>
      </CardFoot>
    </OrderCard>
  );
}

function RecordCard({ record }: { record: PurchaseAfterSale }) {
  const { open } = useNav();
  const { applyNumber, afterSaleType } = record;
  // Shared by the card and its button, so both open the same application with the same parameters.
  const openProgress = () => open('PurchaseAfterSaleOrderDetails', { applyNumber, afterSaleType });
  return (
    <OrderCard onPress={openProgress}>
      <StoreRow name={record.storeName} note={record.subOrderNumber} />
      {record.stationPurchaseOrderAfterSaleProductDtoList?.map((product, index) => (
        <AppliedSupplyLine key={index} product={product} />
      ))}
      <CardFoot text={buyerStateLine(record, `${afterSaleKind(afterSaleType)}成功`)}>
        <PillButton look="outlined" onPress={openProgress}>
          查看详情
        </PillButton>
      </CardFoot>
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  gift: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: colors.line,
  },
});
