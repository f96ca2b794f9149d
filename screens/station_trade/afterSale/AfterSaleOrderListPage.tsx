/*
 * Lists the after-sale applications made to the station, page by page, with buttons to decide on
 * the waiting ones. A card passes its entry to `agree` or `refuse` from `useDecision`, whose
 * callback then updates the matching row in place. Pressing a card opens the details page, where
 * the same decision can be made.
 */
import type { SaleAfterSale } from '@/api/shopping/afterSale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { CardFoot } from '@/widgets/order/afterSale/CardFoot';
import { afterSaleKind, applyStateOf } from '@/widgets/order/afterSale/states';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { AmountsLine } from '../orderParts/AmountsLine';
import { isKnownKind, sellerStateOf, withOutcome } from './sellerStates';
import { useDecision, type Application } from './useDecision';

export default function AfterSaleOrderListPage() {
  const list = usePagedList({
    endLineFrom: 3,
    // `rows` takes the entries out of each answer, and `keyOf` names them by application number,
    // the same number a decision uses to find its row.
    load: (page) => HttpClient.get('order/detail/seriveStationOrderAfterSale', page),
    rows: (data) => data.serviceStationOrderAfterSaleDtoList,
    keyOf: ({ applyNumber }: SaleAfterSale) => applyNumber,
  });
  // A decision made on the details page is not handed back to this list, so the rows are read
  // again when the user returns.
  useReturned(list.reread);
  // Just the row with the decided number is replaced; the others keep their identity, and neither
  // the loaded pages nor the scroll position need a fresh load.
  const { agree, refuse, overlays } = useDecision((applyNumber, outcome) =>
    list.change((rows) =>
      rows.map((row) => (row.applyNumber === applyNumber ? withOutcome(row, outcome) : row)),
    ),
  );
  return (
    <>
      <Screen>
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          firstRows={4}
          empty={{ img: 'img_no_order', content: '暂无订单...' }}
        >
          {(entry) => <Card entry={entry} agree={agree} refuse={refuse} />}
        </PagedList>
      </Screen>
      {overlays}
    </>
  );
}

/**
 * Both actions come from the page, so all cards share one `useDecision` and its one set of
 * overlays.
 */
type CardProps = {
  entry: SaleAfterSale;
  agree: (application: Application) => void;
  refuse: (application: Application) => void;
};

/**
 * An entry shows two buttons while waiting, a short result once settled or refused, and nothing in
 * that place when its state is not recognised. The kind is named under the same caution:
 * `afterSaleKind` is asked only after `isKnownKind` has accepted the value.
 */
function Card({ entry, agree, refuse }: CardProps) {
  const { open } = useNav();
  const { applyNumber, afterSaleType } = entry;
  // The state depends on the kind as well as the code, so both are passed.
  const state = sellerStateOf(afterSaleType, applyStateOf(entry));
  return (
    <OrderCard onPress={() => open('AfterSaleDetailsPage', { afterSaleType, applyNumber })}>
      <StoreRow
        name={`服务单号:${applyNumber}`}
        arrow={false}
        state={isKnownKind(afterSaleType) ? afterSaleKind(afterSaleType) : undefined}
      />
      {entry.serviceStationOrderProductDtoList?.map((goods, index) => (
        <GoodsLine key={index} goods={goods} />
      ))}
      <AmountsLine order={entry} due={{ title: '应收：', amount: entry.amountPayable }} />
      <CardFoot text={entry.afterSaleReason} lines={1}>
        {state === 'waiting' ? (
          <>
            <PillButton onPress={() => refuse(entry)}>拒绝售后</PillButton>
            <PillButton onPress={() => agree(entry)}>同意售后</PillButton>
          </>
        ) : (
          state && (
            <Text variant="body" color="price">
              {state === 'settled' ? '已同意' : '已拒绝'}
            </Text>
          )
        )}
      </CardFoot>
    </OrderCard>
  );
}
