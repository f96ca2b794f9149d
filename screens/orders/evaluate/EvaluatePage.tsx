/*
 * Lets the buyer review the products of an order, or add a follow-up to an earlier review.
 * Customer orders and station purchases use different endpoints, so the page picks one of two
 * Server objects with the same three steps: load the products, send the records, look whether the
 * review has arrived. Edits gather in drafts by product id and become records only on publishing.
 * The same page serves both kinds of review; a follow-up drops the scores and must pass a check
 * first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Reply } from '@/api';
import type { Evaluation, GoodsToRate } from '@/api/shopping/evaluation';
import { orderStates } from '@/api/shopping/orders';
import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { isListed } from '@/widgets/kit/lists/isListed';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { OrderCard } from '@/widgets/order/OrderCard';
import { followUpGap, recordOf, untouched, type Draft } from './evaluations';
import { RatedProduct, ScoreRow } from './RatedProduct';

/**
 * Judges an order by the two fields that change with a review, so both Server objects can share
 * the test however they fetch the order.
 */
type IsReviewed = (order: { orderStatus: number; orderAppend: number }) => boolean;

type Server = {
  load: (orderNum: string) => Promise<Reply<(GoodsToRate & { id: string })[]>>;
  send: (orderNum: string, records: Evaluation[], how: Quietly) => Promise<Reply<unknown>>;
  /**
   * Undefined means the order couldn't be read, which is not the same as not reviewed.
   */
  look: (orderNum: string, isReviewed: IsReviewed) => Promise<boolean | undefined>;
};

const ofCustomer: Server = {
  async load(orderNum) {
    const reply = await HttpClient.get('order/detail/userEvaluateOrderInit', { orderNum });
    // Failed replies pass through unchanged; only a success has its data reshaped into a list.
    if (reply.state !== 200) return reply;
    // A missing list becomes an empty one.
    return { ...reply, data: reply.data.userProductOrderProductDtoList ?? [] };
  },
  send: (orderNum, userEvaluateOrderVoList, how) =>
    HttpClient.post('order/status/userEvaluateOrder', { userEvaluateOrderVoList, orderNum }, how),
  async look(orderNum, isReviewed) {
    const { data } = await HttpClient.get('order/detail/userProductOrderDetail', { orderNum });
    return data && isReviewed(data);
  },
};

const ofPurchase: Server = {
  async load(orderNum) {
    const reply = await HttpClient.get('order/status/purchaseOrderEvaluateInit', { orderNum });
    if (reply.state !== 200) return reply;
    const products = reply.data.serviceStationPurchaseProductSimpleList ?? [];
    // Purchase products are identified by productRecordId, copied to id so the page can treat both
    // kinds alike.
    return { ...reply, data: products.map((each) => ({ ...each, id: each.productRecordId })) };
  },
  send: (orderNum, evaluateOrderVoList, how) =>
    HttpClient.post(
      'order/status/serviceStationEvaluateOrder',
      { evaluateOrderVoList, orderNum },
      how,
    ),
  // The details don't tell of follow-ups.
  look: (orderNum, isReviewed) =>
    isListed(
      {
        // The empty orderStatus is sent along with the paging values; the order is then picked out
        // by its number.
        load: (page) =>
          HttpClient.get('order/detail/seriveStationPurchaseOrder', { orderStatus: '', ...page }),
        rows: (data) => data.seriveStationPurchaseOrderSnapshotDtoList,
      },
      (order) => order.subOrderNumber === orderNum && isReviewed(order),
    ),
};

export default function EvaluatePage({ params, back }: ScreenProps<'EvaluatePage'>) {
  const { orderNum, orderAppend = false, commentId = '' } = params;
  const server = params.source === 'purchase' ? ofPurchase : ofCustomer;
  const loaded = useLoaded(() => server.load(orderNum));
  const products = loaded.data ?? [];
  // Holds only products that were edited; for the others draftOf falls back to untouched.
  const [drafts, setDrafts] = useState<Record<string, Draft>>({});
  const [packaging, setPackaging] = useState(5);
  const [delivery, setDelivery] = useState(5);
  const [warned, setWarned] = useState(false);

  const draftOf = ({ id }: { id: string }) => drafts[id] ?? untouched;
  // Builds on the latest state and merges only the fields that edit returns, so two edits in quick
  // succession don't undo each other. Setting { stars: 4 } leaves text and pictures as they were.
  const change = (id: string, edit: (draft: Draft) => Partial<Draft>) =>
    setDrafts((all) => {
      const draft = all[id] ?? untouched;
      return { ...all, [id]: { ...draft, ...edit(draft) } };
    });

  const [publish, busy] = useSubmit(async () => {
    // False for a first review, which skips the check; for a follow-up it is the message to show,
    // if there is one.
    const gap = orderAppend && followUpGap(products.map(draftOf));
    if (gap) return ToastComponent.show(gap);
    // One record for each product, all with the same packaging and delivery scores. A follow-up
    // also names the comment it belongs to.
    const records = products.map((goods) => ({
      ...recordOf(goods.id, draftOf(goods), { packaging, delivery }),
      ...(orderAppend && ({ commentType: 1, commentId } as const)),
    }));
    // The key contains orderAppend, so a first review and a follow-up of the same order aren't
    // taken for one another; the form ties the attempt to its exact content.
    const { state } = await makeSure({
      key: `review ${orderNum} ${orderAppend}`,
      form: records,
      send: (how) => server.send(orderNum, records, how),
      // A follow-up has arrived when orderAppend is no longer 1, a first review when the order has
      // left the received state.
      isDone: () =>
        server.look(orderNum, (order) =>
          orderAppend ? order.orderAppend !== 1 : order.orderStatus !== orderStates.received,
        ),
    });
    if (state === 200) back();
    // State 819 keeps the page and its drafts, so the text can be changed and published again.
    if (state === 819) setWarned(true);
  });

  const foot = (
    <FootButton busy={busy} onPress={publish}>
      发布评论
    </FootButton>
  );
  return (
    <Screen scroll loaded={loaded} foot={foot} style={styles.page}>
      {products.map((goods) => (
        <RatedProduct
          key={goods.id}
          goods={goods}
          draft={draftOf(goods)}
          scored={!orderAppend}
          change={change}
        />
      ))}
      {!orderAppend && (
        <OrderCard style={styles.others}>
          <Text variant="label" bold>
            其他评价
          </Text>
          <ScoreRow label="商品包装" stars={packaging} choose={setPackaging} />
          <ScoreRow label="配送评分" stars={delivery} choose={setDelivery} />
        </OrderCard>
      )}
      {warned && <SensitiveContentWarning closesAround onClose={() => setWarned(false)} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  others: { gap: space.edge, paddingVertical: space.edge },
});
