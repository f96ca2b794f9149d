import type { Logistics, LogisticsEntry, OrderedGoods, OrderPrices } from '@/api/shopping/orders';
import type { Town } from '@/sandbox/town';
import { findSupplier, sellerOf } from '../goods/sellers';
import { yuan } from '../money';
import { personOf } from '../people';
import { findStation } from '../places/stations';
import { timeText } from '../time';
import { dueCentsOf, goodsCentsOf, type OrderLine, type ProductOrder } from './order';

export const goodsView = (line: OrderLine): OrderedGoods => ({
  productStockPictureUrl: line.picture,
  productTitle: line.title,
  productAttribute: line.attribute,
  itemPriceStr: yuan(line.priceCents),
  totalBuyAmount: line.count,
});

function pricesView(order: ProductOrder): OrderPrices {
  const { packing, freight, activity, points } = order.cents;
  const goods = goodsCentsOf(order.lines);
  return {
    totalAmount: yuan(goods),
    packingFee: yuan(packing),
    freightAmount: yuan(freight),
    activitiesDiscountAmount: yuan(activity),
    couponDiscountAmount: yuan(0),
    integralCreditAmount: yuan(points),
    discountAmount: yuan(0),
    orderTotalAmount: yuan(dueCentsOf(order)),
    amountPayable: yuan(dueCentsOf(order)),
  };
}

/** The amounts on a station's card. */
export const sumsView = (order: ProductOrder) => ({
  totalAmount: yuan(goodsCentsOf(order.lines) + order.cents.packing),
  totalDiscountAmount: yuan(order.cents.activity + order.cents.points),
  freightAmount: yuan(order.cents.freight),
  amountPayable: yuan(dueCentsOf(order)),
});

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
