import { ExpressOrderStatus, type ExpressOrderDetail } from '@/api/station/parcels';
import { lastStep, statusOf, statusText } from '../orders/orderRules';

const { onShelf, pickedUp, awaitingCourier, handedOver } = ExpressOrderStatus;

export type Line = readonly [name: string, value: string | undefined, look?: 'bold'];

const when = (holds: unknown, ...lines: Line[]) => (holds ? lines : []);

/** The customer has something to show at the station. */
export const showsCode = (order: ExpressOrderDetail) =>
  statusOf(order) === onShelf || statusOf(order) === awaitingCourier;

function goodsLines(order: ExpressOrderDetail): Line[] {
  const goods = order.expressOrderGoodsInfoDto;
  return [
    ['物品类型', goods?.itemTypeName],
    ['物品重量', goods && `${goods.estimatedWeight}kg`],
    ['快递公司', order.expressOrderExpressInfoDto?.expressName],
    ...when(order.orderRemark, ['快递备注', order.orderRemark]),
  ];
}

/** What follows the station's name. */
export function customerLines(order: ExpressOrderDetail, sent: boolean): Line[] {
  const status = statusOf(order);
  if (!sent) {
    return [
      ['营业时间', order.businessHours],
      ['快递单号', order.expressNumber],
      ['订单状态', statusText('keptForCustomer', status)],
      status === onShelf ? ['存放时间', order.storageTime] : ['签收时间', order.pickingTime],
      ['快递公司', order.expressName],
    ];
  }
  const waybill = order.expressOrderExpressInfoDto?.expressNumber;
  return [
    ['服务站地址', order.serviceStationAddressDto?.detailAddress],
    ...when(waybill, ['快递单号', waybill]),
    ['订单编号', order.orderNum],
    lastStep(order),
    ['订单状态', statusText('sentDetails', status)],
    ...goodsLines(order),
  ];
}

export function stationBanner(order: ExpressOrderDetail, sent: boolean) {
  const status = statusOf(order);
  if (sent) return { text: statusText('sentDetails', status), caption: '快递状态' };
  return { text: status === onShelf ? order.markingCode : '已取件', caption: '取件码' };
}

/** The lines about the order, and those about its waybill. */
export function stationLines(order: ExpressOrderDetail, sent: boolean): [Line[], Line[]] {
  const status = statusOf(order);
  if (sent) {
    const courier = order.expressOrderExpressInfoDto;
    return [
      [
        ['订单编号', order.orderNum],
        lastStep(order),
        ['订单状态', statusText('sentStationLine', status)],
        ...when(status === awaitingCourier, ['寄件码', order.markingCode, 'bold']),
        ...goodsLines(order),
      ],
      when(
        status === handedOver,
        ['快递单号', courier?.expressNumber],
        ['揽件员', courier?.expressManName],
        ['联系方式', courier?.expressManContact],
      ),
    ];
  }
  const valid = (code: string | undefined) => (status === onShelf ? code : '已失效');
  return [
    [
      ['订单编号', order.orderNum],
      ['存放时间', order.storageTime],
      ...when(status === pickedUp, ['取件时间', order.pickingTime]),
      ['订单状态', statusText('keptAtStation', status)],
      ['收件姓名', order.contactUser],
      ['手机号码', order.contactPhone],
    ],
    [
      ['快递单号', order.expressNumber],
      ['快递公司', order.expressName],
      ['包裹种类', order.itemTypeName],
      ['取货码', valid(order.markingCode), 'bold'],
      ['货架号', valid(order.shelfNumber), 'bold'],
    ],
  ];
}
