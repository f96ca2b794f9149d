/*
 * Lets a buyer apply for a refund or a return on one purchase. The purchase arrives in one of two
 * shapes and is brought to one, from which the first selection of lines is made. That selection
 * drives the rest: it decides whether a return is possible, which lines are sent, and how high the
 * refund may go, which is asked again after a change. Reasons are fetched per kind of after-sale.
 * Sending goes through `createOnce`, and the page closes when the reply's state is 200.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { afterSaleKinds, type AfterSaleKind, type ServedPurchase } from '@/api/shopping/afterSale';
import { useNewest } from '@/core/hooks/useNewest';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { AfterSaleForm } from '@/widgets/order/afterSale/AfterSaleForm';
import {
  chosenLines,
  leftOf,
  selectionOf,
  type Selection,
} from '@/widgets/order/afterSale/selection';
import {
  LineStepper,
  LinesTick,
  type Selecting,
} from '@/widgets/order/afterSale/SelectionControls';
import { useRefundAmount } from '@/widgets/order/afterSale/useRefundAmount';
import { OrderCard } from '@/widgets/order/OrderCard';
import { SpecificationRow, SupplyLine } from '@/widgets/order/SupplyLine';
import { productsOf, servedFromList } from './purchaseLines';

type Props = ScreenProps<'PurchaseApplyRefundPage'>;

/**
 * Asks how much may be refunded for a selection. All its lines are passed to `chosenLines`, even
 * those with a count of 0, unlike in `fetchReasons`.
 */
async function fetchCeiling(orderNum: string, selection: Selection) {
  const { data } = await HttpClient.get(
    'order/detail/serviceStationPurchaseApplyAfterSaleMaxAmountGet',
    { orderNum, productOrderAfterSaleProductVoList: chosenLines(selection) },
  );
  // Compared with undefined, not tested for truth, so a ceiling of '0' still counts as an answer.
  // A reply of '12.50' becomes the text '12.50' together with the number 12.5.
  return data === undefined ? data : { maxRefundAmountStr: data, maxRefundAmount: Number(data) };
}

function firstSelection(params: Props['params'], purchase: ServedPurchase) {
  const products = productsOf(purchase);
  // The indexes come from the list's own arrays and fit here because `productsOf` keeps order and
  // gifts. They're compared with 'all' and not tested for truth, as 0 is a valid position. Without
  // a single line, `only` is undefined and no id narrows the selection.
  const only =
    params.source === 2 && params.index !== 'all' && params.index2 !== 'all'
      ? products[params.index]?.lines[params.index2]
      : undefined;
  const lines = products.flatMap((product) => product.lines);
  return selectionOf(lines, only?.id);
}

export default function PurchaseApplyRefundPage({ params, back, routeKey }: Props) {
  const { orderNum } = params;
  const purchase = params.source === 2 ? servedFromList(params.data) : params.data;
  // Built once, on the first render. Later renders keep what the buyer has ticked.
  const [selection, setSelection] = useState(() => firstSelection(params, purchase));
  // Looks at `most`, the pieces that may still go back, and not at `count`, so unticking lines
  // doesn't turn a return into a refund. A purchase without lines also counts as refund only,
  // because `every` is true for an empty array.
  const refundOnly = selection.every(({ most }) => most === 0);
  const [kind, setKind] = useState<AfterSaleKind>(
    refundOnly ? afterSaleKinds.refund : afterSaleKinds.return,
  );
  // Kept per kind, so a reply is stored under the kind it was asked for even if another has been
  // chosen meanwhile, and switching back finds the earlier reasons.
  const [offered, setOffered] = useState<Partial<Record<AfterSaleKind, string[]>>>({});
  const amount = useRefundAmount();
  const { expectCeiling, startAnew } = amount;

  const fetchReasons = useNewest(async () => {
    // Lines at 0 are left out here, so the list may turn out empty.
    const chosen = chosenLines(selection.filter(({ count }) => count > 0));
    const terms = HttpClient.get('order/detail/serviceStationPurchaseOrderAfterSaleInitGet', {
      afterSaleType: kind,
      orderNum,
      // A query has no way to write an empty list of lines.
      productOrderAfterSaleProductVoList: chosen.length > 0 ? chosen : undefined,
    }).then(({ data }) => data);
    // The promise is handed over before it is awaited: one request supplies both the ceiling and
    // the reasons.
    expectCeiling(terms);
    const reasons = (await terms)?.afterSaleReasonList?.map(({ codeValue }) => codeValue);
    if (reasons) setOffered((before) => ({ ...before, [kind]: reasons }));
    // Tells the form whether there is anything to choose from. A missing list and an empty one
    // both give false, but an empty one has still been stored above.
    return !!reasons?.length;
  });
  useEffect(() => void fetchReasons(), [fetchReasons, kind]);

  const select = (next: Selection) => {
    setSelection(next);
    // `next` is passed on directly, because `selection` in this closure still holds the old value
    // until the next render.
    startAnew(fetchCeiling(orderNum, next));
  };
  return (
    <AfterSaleForm
      selection={selection}
      kind={kind}
      onKind={refundOnly ? undefined : setKind}
      reasons={offered[kind] ?? []}
      fetchReasons={fetchReasons}
      amount={amount}
      amountIcon="i"
      askCeiling={() => fetchCeiling(orderNum, selection)}
      send={async (form) => {
        const application = { ...form, orderNum };
        const path = 'order/detail/serviceStationPurchaseOrderApplyAfterSale';
        // The key holds the route's key, so a second press on this page belongs to the same
        // application. `earlier` and `ids` describe the pieces left before and after, which lets a
        // lost reply be told from an application that never arrived: with 8 pieces left and 1
        // asked for, 7 remain if it was taken.
        const reply = await createOnce({
          key: `after-sale ${routeKey}`,
          form: application,
          send: (how) => HttpClient.post(path, application, how),
          load: () => HttpClient.get('order/detail/seriveStationPurchaseOrderDetail', { orderNum }),
          // Where only a refund was left to ask for, no pieces tell.
          ids: (order) =>
            refundOnly
              ? [String(order.afterSale)]
              : leftOf(
                  selection,
                  productsOf(order).flatMap(({ lines }) => lines),
                ),
          earlier: refundOnly ? undefined : leftOf(selection, selection),
        });
        // With another state the page stays open with what was filled in, and the buyer can press
        // again.
        if (reply.state === 200) back();
      }}
    >
      <Goods purchase={purchase} selection={selection} select={select} />
    </AfterSaleForm>
  );
}

/** Gifts aren't drawn; they follow the tick of their product, or of the order. */
function Goods({ purchase, ...selecting }: Selecting & { purchase: ServedPurchase }) {
  // Drops products that are gifts as a whole; gift lines within a bought product are dropped
  // further down. Both kinds remain in `selection` and so are still sent.
  const bought = productsOf(purchase).filter(({ gift }) => !gift);
  return (
    <OrderCard style={styles.card}>
      <View style={styles.head}>
        <LinesTick {...selecting} name="全选" />
        <Text variant="label" bold numberOfLines={1} style={styles.shop}>
          {purchase.shopName}
        </Text>
        <Text variant="note">{purchase.subOrderNumber}</Text>
      </View>
      {bought.map(({ picture, title, guarantees, lines }, index) => (
        <SupplyLine
          key={index}
          picture={picture}
          title={title}
          guarantees={guarantees}
          before={<LinesTick {...selecting} name={title} ids={lines.map(({ id }) => id)} />}
        >
          {lines
            .filter(({ gift }) => !gift)
            .map(({ id, attribute }) => (
              <SpecificationRow
                key={id}
                name={attribute}
                before={<LinesTick {...selecting} name={`${title} ${attribute}`} ids={[id]} />}
              >
                <LineStepper {...selecting} id={id} />
              </SpecificationRow>
            ))}
        </SupplyLine>
      ))}
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingLeft: 0 },
  head: { flexDirection: 'row', alignItems: 'center', height: scaleSize(44) },
  shop: { flex: 1, marginRight: space.gap },
});
