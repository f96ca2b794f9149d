/*
 * Turns supplies, coupons and invitations into the shapes that the buyer centre API declares. An
 * invitation carries ids, so its view looks up the supplier and the goods each time it is built,
 * and shows each product through the same mapping that serves single offers. The wording of a
 * coupon's rule is shared by the coupon view and the invitation.
 */
import type * as wire from '@/api/station/buyerCenter';
import { isCollected } from '@/sandbox/books/goods/collections';
import { findSupply, priceOf, type Supply } from '@/sandbox/books/goods/goods';
import { supplierProduct } from '@/sandbox/books/goods/goodsViews';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import type { Coupon } from '@/sandbox/books/orders/coupons';
import { minuteText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import type { Invitation } from './suppliers';

export function supplyRecord(
  town: Town,
  stationId: string,
  supply: Supply,
): wire.SupplyProductRecord {
  // Price, turnover, return rate and region come from the general listing view and are only
  // renamed below, so a change there shows here too.
  const listed = supplierProduct(town, supply);
  return {
    productId: supply.id,
    productMainPicture: listed.productMainPicture,
    isOnShelf: Number(supply.onShelf),
    productTitle: supply.title,
    productPrice: listed.price,
    salesMoney: listed.turnover,
    serviceGuaranteeDetailSimpleDtoList: listed.serviceGuaranteeDetailSimpleDtoList,
    shopProvinceName: listed.productAddressName,
    productReturnRate: listed.returnRate,
    isCollect: Number(isCollected(supply, stationId)),
  };
}

/**
 * Expects at least one picture on the supply; the first one stands for the product.
 */
export const offeredProduct = (supply: Supply): wire.OfferedProduct => ({
  productId: supply.id,
  productPictureUrl: supply.pictures[0]!,
  productTitle: supply.title,
  productPrice: yuan(priceOf(supply)),
});

/**
 * Both amounts go in as they are, so they are whole yuan and not cents: from 100 and off 10 gives
 * 满100元减10元.
 */
const ruleOf = ({ from, off }: Coupon) => `满${from}元减${off}元`;

export const couponView = (town: Town, coupon: Coupon): wire.Coupon => ({
  id: coupon.id,
  couponAmount: String(coupon.off),
  couponName: `${findSupplier(town, coupon.supplierId).name}进货券`,
  couponRemark: ruleOf(coupon),
  couponDeadline: coupon.lastDay,
});

export function invitationView(town: Town, invitation: Invitation): wire.Invitation {
  const { id, name, icon } = findSupplier(town, invitation.supplierId);
  const { coupon } = invitation;
  // Goods taken off the shelf since the invitation was sent are left out, so the list can be
  // shorter than the saved ids, or empty. An invitation without a coupon has no coupon block, and
  // an empty icon is sent as undefined.
  return {
    stationInvitationId: invitation.id,
    supplierContactDto: { supplierId: id, supplierName: name, supplierIconUrl: icon || undefined },
    stationInvitationGuide: invitation.guide,
    couponInformationDto: coupon && {
      couponInformationPrice: String(coupon.off),
      couponInformationRole: ruleOf(coupon),
      receiveType: Number(coupon.received),
      couponInformationTime: `有效期至 ${coupon.lastDay}`,
    },
    invitationProductDtoList: invitation.productIds
      .map((productId) => findSupply(town, productId))
      .filter(({ onShelf }) => onShelf)
      .map(offeredProduct),
    dateTime: minuteText(invitation.at),
  };
}
