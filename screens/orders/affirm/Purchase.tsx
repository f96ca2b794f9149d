/*
 * Lets a service station confirm a purchase from its suppliers, with one card for each supplier
 * group. The picks are held apart from the server's replies and are laid over the groups of a
 * reply, both when a new quote is asked for and when the order is created. Company picker and
 * message fields write into the same picks through `pick`. The freight sheet is separate: it
 * fetches its rule on demand and changes nothing in the order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PurchaseInit, SupplierGroup } from '@/api/shopping/checkout';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { SupplyLine } from '@/widgets/order/SupplyLine';
import { AffirmFrame, Destination, Totals } from './AffirmFrame';
import { companyOf, supplierChoice } from './choices';
import { ActivityRow, CompanyRow, FreightRow, MessageRow } from './GroupRows';
import { useCompanyPicker } from './useCompanyPicker';
import { useOrderCreation, type AffirmProps } from './useOrderCreation';
import { usePicks } from './usePicks';
import { useQuote } from './useQuote';

const color = accents.station.main;
/**
 * Names a group both in `picks` and as React key, so it has to be the same from one reply to the
 * next, or the picks made for the group are lost.
 */
const keyOf = (group: SupplierGroup) => group.supplierId ?? group.nickname;

export function Purchase(props: AffirmProps) {
  const { shoppingCartIdList } = props.params;
  const { picks, pick, changes } = usePicks();
  // Stays undefined without a reply or a group list, which lets the callers choose their own
  // fallback with `??`.
  const choicesAfter = (reply: PurchaseInit | undefined) =>
    reply?.shoppingCartConfirmProductDto?.map((group) =>
      supplierChoice(group, picks[keyOf(group)]),
    );
  // The first request knows nothing but cart rows: ids 7 and 8 go out as two objects with a
  // `shoppingCartId` each. Once a reply is shown, its groups are sent back with the picks laid
  // over them.
  const loaded = useQuote<PurchaseInit>(
    (shown) =>
      HttpClient.post('shoppingCard/newShoppingCartConfirmOrderInit', {
        initVo:
          choicesAfter(shown) ?? shoppingCartIdList.map((shoppingCartId) => ({ shoppingCartId })),
      }),
    changes,
  );
  const { data } = loaded;

  // With `??` an amount of 0 still counts as named; undefined remains only if the reply has
  // neither field.
  const due = data?.realPayAmount ?? data?.realPayAmountStr;
  // One object serves both the hook and the request, so what the hook is told about the order is
  // what gets posted.
  const order = {
    shoppingCartIdList,
    cashierProductOrderDetailVoList: choicesAfter(data) ?? [],
  };
  const [submit, submitting] = useOrderCreation(props, due, order, (how) =>
    HttpClient.post('order/create/cashierProductOrderCreateInfo', order, how),
  );

  const companies = useCompanyPicker(pick);
  const [freight, setFreight] = useState<{ quantity: string; rule: string }>();
  // Asks for the rule of the company in force, the picked one or else the offered one. Without a
  // company no request is made, and a reply whose state isn't 200 opens no sheet.
  const explainFreight = async (group: SupplierGroup) => {
    const company = companyOf(group, picks[keyOf(group)]);
    if (!company) return;
    const reply = await HttpClient.get('supplier/logistics/supplierFreightTemplateInitRule', {
      companyId: company.logisticsCompanyId,
      id: company.id,
    });
    // With 3 pieces, a weight of 2.5 and the unit kg this reads 货品总量：3件，共2.5kg.
    const quantity = `货品总量：${group.productNum}件，共${group.productWeightStr}${group.weightCompany}`;
    if (reply.state === 200) setFreight({ quantity, rule: reply.data });
  };

  return (
    <>
      <AffirmFrame
        loaded={loaded}
        color={color}
        due={due}
        note={data?.productNumInformation}
        submit={submit}
        submitting={submitting}
      >
        <Destination
          address={data?.userAddress}
          contactUser={data?.contactUser}
          contactPhone={data?.contactPhone}
          color={color}
          isDefault
        />
        {data?.shoppingCartConfirmProductDto?.map((group, index) => {
          const key = keyOf(group);
          const row = { group, picked: picks[key] };
          // Only a freight of exactly 0 hides the company row and takes the press off the freight
          // row. A missing freight counts as costing something.
          const costs = group.productFreight !== 0;
          return (
            <OrderCard key={key}>
              <StoreRow name={`订单${index + 1}：${group.nickname}`} arrow={false} />
              <Goods products={group.supplierProductSpecificationDetailsDto} />
              {costs && (
                <CompanyRow {...row} onPress={() => companies.show(key, group, row.picked)} />
              )}
              <FreightRow {...row} onPress={costs ? () => explainFreight(group) : undefined} />
              <ActivityRow group={group} />
              <MessageRow {...row} onChange={(message) => pick(key, { message })} />
            </OrderCard>
          );
        })}
        <Totals
          color={color}
          totals={{
            totalAmountStr: data?.totalAmountStr ?? data?.total,
            packingFeeStr: data?.packingFeeStr,
            productFreightStr: data?.productFreightStr ?? data?.calculationFreight,
            specialOfferStr: data?.specialOfferStr ?? data?.specialOffer,
            realPayAmountStr: data?.realPayAmountStr ?? data?.realPayAmount,
          }}
        />
      </AffirmFrame>
      {companies.picker}
      {freight && (
        <BottomSheet title="运费详情" onClose={() => setFreight(undefined)}>
          <View style={styles.freight}>
            <Text variant="label">{freight.quantity}</Text>
            <Text variant="body" color="faint" style={styles.rule}>
              {freight.rule}
            </Text>
          </View>
        </BottomSheet>
      )}
    </>
  );
}

/**
 * Maps the supplier's field names to those of `SupplyLine`. A product is keyed by its place, which
 * suits rows that hold no input.
 */
function Goods({
  products,
}: {
  products: SupplierGroup['supplierProductSpecificationDetailsDto'];
}) {
  return products?.map((product, index) => (
    <SupplyLine
      key={index}
      picture={product.productPictureUrl}
      title={product.productTitle}
      guarantees={product.serviceGuaranteeDetailSimpleDtoList}
      specifications={product.supplierProductSpecificationDetailsDtoList?.map((line) => ({
        productAttribute: line.productSku,
        itemPriceStr: line.productPrice,
        totalBuyAmount: line.productNum,
      }))}
    />
  ));
}

const styles = StyleSheet.create({
  freight: { gap: space.gap, minHeight: scaleSize(180), padding: space.edge },
  rule: { lineHeight: scaleSize(20) },
});
