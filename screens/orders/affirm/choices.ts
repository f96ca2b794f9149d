/*
 * Merges what the buyer picked with what the server's reply says of a group, for display and for
 * the requests alike. Company and message each have one rule, shared by the rows and by
 * `storeChoice` and `supplierChoice`, so the form shows what it sends. The functions keep no state
 * and change none of their arguments.
 */
import {
  freightToAgree,
  type CheckoutInit,
  type ConfirmGroup,
  type StoreGroup,
  type StoreOrderChoice,
  type SupplierGroup,
  type SupplierOrderChoice,
} from '@/api/shopping/checkout';
import { fromCents, toCents } from '@/core/format/money';

/** What the buyer has chosen for a group. It lives apart from the replies, so none undoes it. */
export type Picked = {
  companyId?: string;
  message?: string;
  /**
   * `time` goes out as the pick-up time, `labels` as the selected value.
   */
  handOver?: { mode: 0 | 1; time: string; labels: readonly string[] };
};

export const companiesOf = (group: ConfirmGroup) =>
  group.supplierLogisticsCompanyFreightDetailDtoList ?? [];

/**
 * The pick wins over the offer. `freightToAgree` can stand in the id's place without being an id,
 * so it becomes an empty string.
 */
function companyIdOf({ chooseLogisticsCompany: offered = '' }: ConfirmGroup, picked?: Picked) {
  return picked?.companyId ?? (offered === freightToAgree ? '' : offered);
}

export const companyOf = (group: ConfirmGroup, picked?: Picked) =>
  companiesOf(group).find((each) => each.logisticsCompanyId === companyIdOf(group, picked));

/**
 * With `??` a message the buyer has erased stays empty; `||` would bring the reply's remark back.
 */
export const messageOf = (group: ConfirmGroup, picked?: Picked) =>
  picked?.message ?? group.orderRemark ?? '';

/**
 * Mode and time stay empty strings until a hand-over is picked; `??` keeps mode 0 from being lost.
 */
export const storeChoice = (group: StoreGroup, picked?: Picked): StoreOrderChoice => ({
  chooseActivityId: '',
  chooseLogisticsCompany: companyIdOf(group, picked),
  confirmOrderId: group.confirmOrderId,
  orderRemark: messageOf(group, picked),
  pickupTime: picked?.handOver?.time ?? '',
  serviceStationDistributionMode: picked?.handOver?.mode ?? '',
  selectedValue: picked?.handOver?.labels,
});

/**
 * The group is identified by the cart row of its first product's first specification, or an empty
 * string if there is none.
 */
export const supplierChoice = (group: SupplierGroup, picked?: Picked): SupplierOrderChoice => ({
  expressName: companyOf(group, picked)?.expressName ?? group.expressName ?? '',
  id: companyOf(group, picked)?.id ?? '',
  logisticsCompanyId: companyIdOf(group, picked),
  orderRemark: messageOf(group, picked),
  supplierId: group.supplierId ?? '',
  shoppingCartId:
    group.supplierProductSpecificationDetailsDto?.[0]
      ?.supplierProductSpecificationDetailsDtoList?.[0]?.shoppingCartId ?? '',
});

/** A picked company's freight shows at once, before the server has priced it. */
export function freightText(group: ConfirmGroup, picked?: Picked) {
  if (group.productFreight === 0) {
    return group.chooseLogisticsCompany === freightToAgree ? freightToAgree : '包邮';
  }
  // Say the reply priced company A at 8.00 and the buyer picks B at 12.00: ￥12.00 shows until a
  // reply names B, whose own freight then counts.
  const isPriced = companyIdOf(group, picked) === group.chooseLogisticsCompany;
  return `￥${(!isPriced && companyOf(group, picked)?.productFreightStr) || group.productFreightStr}`;
}

export function activityText({
  serviceStationActivitySimpleDtoList: all = [],
  chooseActivityId,
}: ConfirmGroup) {
  // Without a match, the first activity's rule stands in, then its name. Empty texts are passed
  // over as well.
  const chosen = all.find(({ id }) => id === chooseActivityId);
  return chosen?.activityName || all[0]?.specialOfferRule || all[0]?.activityName || '';
}

type Priced = Pick<CheckoutInit, 'realPayAmountStr' | 'usePointsDiscountStr' | 'usePointsDiscount'>;

/** The reply's amount holds for the `usePoints` that it was asked with; the switch needs no request. */
export function amountDue(reply: Priced, pricedWith: number, usePoints: number) {
  const { realPayAmountStr, usePointsDiscountStr, usePointsDiscount } = reply;
  if (!realPayAmountStr) return undefined;
  const discount = toCents(usePointsDiscountStr ?? usePointsDiscount);
  // Both flags are 0 or 1. A reply of 90.00 priced with points worth 10.00 gives 9000 + (1 - 0) ×
  // 1000 cents, so 100.00 once they are switched off. Equal flags leave the amount as it is.
  return fromCents(toCents(realPayAmountStr) + (pricedWith - usePoints) * discount);
}
