import type { Logistics, LogisticsEntry, OrderedGoods, OrderPrices } from '@/api/shopping/orders';
import type { SalePrices } from '@/api/station/sales';
import type { Town } from '@/sandbox/town';
import { findSupplier, sellerOf } from '../goods/sellers';
import { yuan } from '../money';
import { personOf } from '../people';
import { findStation } from '../places/stations';
import { timeText } from '../time';
import { amountsOf, type OrderLine, type ProductOrder } from './order';

export const goodsView = (line: OrderLine): OrderedGoods => ({
  productStockPictureUrl: line.picture,
  productTitle: line.title,
  productAttribute: line.attribute,
  itemPriceStr: yuan(line.priceCents),
  totalBuyAmount: line.count,
});

function pricesView(order: ProductOrder): OrderPrices {
  const { goods, packing, freight, activity, coupon, points, due } = amountsOf(order);
  return {
    totalAmount: yuan(goods),
    packingFee: yuan(packing),
    freightAmount: yuan(freight),
    activitiesDiscountAmount: yuan(activity),
    couponDiscountAmount: yuan(coupon),
    integralCreditAmount: yuan(points),
    discountAmount: yuan(0),
    orderTotalAmount: yuan(due),
    amountPayable: yuan(due),
  };
}

/** The amounts on a station's card. */
export function sumsView(order: ProductOrder) {
  const { goods, packing, freight, off, due } = amountsOf(order);
  return {
    totalAmount: yuan(goods + packing),
    totalDiscountAmount: yuan(off),
    freightAmount: yuan(freight),
    amountPayable: yuan(due),
  };
}

/** A sale's details have no more rows than its card. */
export function salePricesView(order: ProductOrder): SalePrices {
  const { totalDiscountAmount: activitiesDiscountAmount, ...sums } = sumsView(order);
  return { ...sums, activitiesDiscountAmount, orderTotalAmount: sums.amountPayable };
}

const stepView = ({ step, text, at }: ProductOrder['steps'][number]): LogisticsEntry => ({
  logisticsProgress: step,
  orderRemark: text,
  updateTime: timeText(at),
});

const timeIf = (at: number | undefined) => (at === undefined ? undefined : timeText(at));

/** What the details of all three sides have in common. */
export const detailsView = (town: Town, order: ProductOrder) => ({
  orderStatus: order.status,
  autoCancelEndTime: timeIf(town.payables.get(order.orderNum)?.deadline),
  createTime: timeText(order.placedAt),
  payTime: timeIf(order.paidAt),
  payMethod: town.payables.get(order.orderNum)?.payment?.method,
  deliveryTime: timeIf(order.shippedAt),
  receivingTime: timeIf(order.receivedAt),
  cancelTime: timeIf(order.closedAt),
  expressOrderNum: order.expressOrderNum,
  expressName: order.expressName,
  orderAddressDetailDto: order.address,
  orderLogisticsProgressDto: stepView(order.steps.at(-1)!),
  productOrderPriceDetailDto: pricesView(order),
});

/** The newest step first; the entries of one step stay oldest first. */
export const logisticsView = (order: ProductOrder): Logistics => ({
  productPictureUrl: order.lines[0]!.picture,
  expressOrderNum: order.expressOrderNum,
  expressName: order.expressName,
  orderLogisticsProgressDtoList: [...order.steps].sort((a, b) => b.step - a.step).map(stepView),
});

export function sellerPhoneOf(town: Town, { sellerId }: ProductOrder) {
  const { kind } = sellerOf(town, sellerId);
  if (kind === 'station') return findStation(town, sellerId).phone;
  if (kind === 'supplier') return findSupplier(town, sellerId).phone;
  // Stores that nobody here signs in to answer at the platform's desk.
  return personOf(town, sellerId).phone || '4008001234';
}
