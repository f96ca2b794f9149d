/*
 * Shows one after-sale application to the seller and lets them agree to it or refuse it. The page
 * loads the detail, and `Details` lays out banner, address, goods, amounts and the buyer's request
 * from it. A decision runs through `useDecision`, whose callback writes the outcome into the
 * loaded detail; banner, foot buttons and denial reason all follow from that one record, so they
 * change together.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import {
  afterSaleKinds,
  type SaleAfterSaleDetail,
  type SaleApplication,
} from '@/api/shopping/afterSale';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { endCodesOf, statesOf } from '@/widgets/order/afterSale/states';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard } from '@/widgets/order/OrderCard';
import { DeliveryAddress } from '../orderParts/DeliveryAddress';
import { FactRow } from '../orderParts/FactRow';
import { FootButtons } from '../orderParts/OrderFoot';
import { sellerStateOf } from './sellerStates';
import { useDecision } from './useDecision';

const red = accents.station.main;

export default function AfterSaleDetailsPage({ params }: ScreenProps<'AfterSaleDetailsPage'>) {
  const { applyNumber, afterSaleType } = params;
  // Both the number and the kind from the route are sent to find the application.
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/seriveStationOrderAfterSaleDetail', {
      applyNumber,
      afterSaleType,
    }),
  );
  const application = loaded.data?.serviceStationAfterSaleDto;
  // The callback receives an application number, which is ignored because this page deals with a
  // single application.
  const { agree, refuse, overlays } = useDecision((_applyNumber, outcome, denialReason) => {
    // Without this check, the spread below would make up an application holding nothing but a
    // state and a reason.
    if (!application) return;
    // The outcome is turned into the state code of this kind of application, so the patched record
    // reads like a loaded one.
    const applyState = endCodesOf(afterSaleType)[outcome];
    // Goods, address and amounts are carried over unchanged, and no second request is needed.
    loaded.setData({
      ...loaded.data,
      serviceStationAfterSaleDto: { ...application, applyState, denialReason },
    });
  });
  // The buttons stand there while the application has the waiting code of its own kind. Once the
  // callback has stored an end code the comparison fails and the foot disappears. Before loading
  // there is no application and therefore no foot.
  const foot = !!application &&
    application.applyState === statesOf(application.afterSaleType).waiting && (
      <FootButtons
        buttons={[
          { label: '拒绝售后', action: 'refuse' },
          { label: '同意售后', action: 'agree', look: 'filled' },
        ]}
        onPress={(action) => (action === 'agree' ? agree(params) : refuse(params))}
      />
    );
  // The overlays of `useDecision` sit beside the screen, not in its scrolled content, so they do
  // not depend on the detail being drawn.
  return (
    <>
      <Screen scroll loaded={loaded} onRefresh={loaded.reload} foot={foot}>
        {(detail) => <Details detail={detail} />}
      </Screen>
      {overlays}
    </>
  );
}

/**
 * The keys are the seller states that have a banner; `Details` looks them up by name, so they must
 * match what `sellerStateOf` gives.
 */
const banners = {
  settled: { text: '商家同意售后申请', color: '#0FADFC', backgroundColor: '#DBF3FF' },
  refused: { text: '商家拒绝售后申请', color: red, backgroundColor: '#FFE5E5' },
};

/**
 * A missing or empty amount becomes ￥0, while a text such as "0.00" is kept as it is.
 */
const money = (amount: string | undefined) => `￥${amount || 0}`;

/**
 * The goods lines show the number applied for: `afterSaleItemNum` is put in place of
 * `totalBuyAmount` before `GoodsLine` gets them. The discount row compares as a number, so "0.00"
 * hides it just as a missing discount does.
 */
function Details({ detail }: { detail: SaleAfterSaleDetail }) {
  const { serviceStationAfterSaleDto: application, orderAddressDetailDto: address } = detail;
  // A detail without an application gets the kind -1, so that `sellerStateOf` still receives a
  // number.
  const kind = application?.afterSaleType ?? -1;
  const state = sellerStateOf(kind, application?.applyState);
  // A waiting application has no banner, nor has one whose state is not recognised.
  const banner = state && state !== 'waiting' && banners[state];
  // The address matters when goods travel, so it is shown for returns and exchanges and left out
  // for other kinds.
  const goodsComeBack = kind === afterSaleKinds.return || kind === afterSaleKinds.exchange;
  return (
    <>
      {banner && (
        <View style={[styles.banner, { backgroundColor: banner.backgroundColor }]}>
          <Text variant="small" color={banner.color}>
            {banner.text}
          </Text>
        </View>
      )}
      <View style={styles.cards}>
        {goodsComeBack && <DeliveryAddress address={address} />}
        <OrderCard style={styles.goods}>
          {detail.userProductOrderAfterSaleProductDtoList?.map((goods, index) => (
            <GoodsLine key={index} goods={{ ...goods, totalBuyAmount: goods.afterSaleItemNum }} />
          ))}
          <View style={[styles.facts, styles.divided]}>
            <FactRow title="商品数量" value={detail.orderProductBuyAmount || 0} />
            <FactRow title="商品总重量" value={detail.totalProductWeight || 0} />
            <FactRow title="商品总价" value={money(detail.totalAmount)} />
            <FactRow title="运费" value={money(detail.freightAmount)} />
            <FactRow title="总金额" value={money(detail.totalAmount)} />
            {Number(detail.totalDiscountAmount ?? 0) !== 0 && (
              <FactRow title="活动优惠" value={`-${money(detail.totalDiscountAmount)}`} />
            )}
            <FactRow title="应付金额 " value={money(detail.totalAmountPayable)} color="price" />
            <FactRow title="买家留言" value="暂无留言" />
          </View>
        </OrderCard>
        <OrderCard style={styles.facts}>
          <FactRow title="订单编号" value={detail.suborderNumber} copies />
          <FactRow title="下单时间" value={detail.createTime} />
          <FactRow title="付款时间" value={detail.payTime} />
        </OrderCard>
        {application && <Wish application={application} refused={state === 'refused'} />}
      </View>
    </>
  );
}

/**
 * The buyer's side of the application: reason, evidence and, for a refund, the amount. The denial
 * reason needs both a refused state and a text, so a leftover reason does not show on an
 * application in another state.
 */
function Wish({ application, refused }: { application: SaleApplication; refused: boolean }) {
  // Evidence may be missing; the empty default gives a count of 0 and no thumbnail.
  const { evidencePictureList: evidence = [], denialReason } = application;
  // Pressing the evidence row opens the viewer if there is at least one picture; with none the
  // value stays false.
  const [viewing, setViewing] = useState(false);
  return (
    <OrderCard style={styles.facts}>
      <FactRow title="售后单号" value={application.applyNumber} />
      <FactRow title="申请时间" value={application.applyTime} />
      <FactRow title="申请原因" value={application.applyReason} />
      {application.afterSaleType === afterSaleKinds.refund && (
        <FactRow title="退款金额" value={money(application.refundAmount)} />
      )}
      <Pressable role="button" onPress={() => setViewing(evidence.length > 0)}>
        <FactRow title="售后凭证" value={`共${evidence.length}张`}>
          {!!evidence[0] && <Picture uri={evidence[0]} style={styles.thumbnail} />}
        </FactRow>
      </Pressable>
      {refused && !!denialReason && <FactRow title="拒绝说明" value={denialReason} />}
      {viewing && <PictureViewer pictures={evidence} close={() => setViewing(false)} />}
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center', height: scaleSize(28) },
  cards: { gap: space.gap, padding: space.edge },
  goods: { paddingTop: space.edge },
  facts: { paddingVertical: scaleSize(8) },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  thumbnail: { width: scaleSize(40), height: scaleSize(40), borderRadius: 4 },
});
