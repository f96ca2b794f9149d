import { useState } from 'react';

import { deliveryRoles, type Code } from '@/api/delivery/delivery';
import { ErrandOrderStatus } from '@/api/delivery/errands';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { useSubmit } from '@/core/input/useSubmit';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { CancelReasonDialog } from './CancelReasonDialog';
import { businesses, businessOf, type SourceCode } from './orderModel';
import { readCoordinates, readWhereabouts } from './trip/whereabouts';

const reasonPaths = {
  f_c: 'code/userCancelDeliveryOrderReason',
  f_d: 'code/driverCancelDeliveryOrderReason',
  e_c: 'code/userCancelErrandOrderReason',
  e_d: 'code/riderCancelErrandOrderReason',
} as const;

const cancelPaths = {
  f: 'order/status/cancelDeliveryOrder',
  e: 'order/status/cancelErrandOrder',
} as const;

/** Undefined where no answer came. */
async function isCancelled(source: SourceCode, orderNum: string) {
  if (businessOf(source) === 'f') {
    const { data } = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
      ...(await readWhereabouts()),
      orderNum,
      userRole: source === 'f_d' ? deliveryRoles.provider : undefined,
    });
    return data && Number(data.orderStatus) === FastSendOrderStatus.cancelled;
  }
  const { data } = await (source === 'e_c'
    ? HttpClient.get('order/detail/userErrandOrderDetail', { orderNum })
    : HttpClient.get('order/detail/riderErrandOrderDetail', {
        ...(await readCoordinates()),
        orderNum,
      }));
  return data && Number(data.orderStatus) === ErrandOrderStatus.cancelled;
}

type Options = {
  /** Whether "已取消" is shown. */
  toast?: boolean;
  onCancelled?: () => void;
};

/** `askToCancel(orderNum)` fetches the side's reasons; draw `cancelDialog` anywhere. */
export function useCancelOrder(source: SourceCode, { toast, onCancelled }: Options) {
  const business = businessOf(source);
  const [asked, setAsked] = useState<{ orderNum: string; reasons: Code[] }>();

  const [askToCancel] = useSubmit(async (orderNum: string) => {
    const reply = await HttpClient.get(reasonPaths[source], {});
    if (reply.state === 200) setAsked({ orderNum, reasons: reply.data });
  });

  const [cancel] = useSubmit(async (orderNum: string, cancelReason: string) => {
    const userRole = source.endsWith('d') ? deliveryRoles.provider : deliveryRoles.customer;
    const reply = await makeSure({
      key: `cancellation ${orderNum}`,
      send: (how) =>
        HttpClient.post(cancelPaths[business], { cancelReason, orderNum, userRole }, how),
      isDone: () => isCancelled(source, orderNum),
    });
    // Refused, the order has mostly moved on; only a reason can be mended here.
    if (reply.state !== 0 && reply.state !== 819) setAsked(undefined);
    if (reply.state !== 200) return;
    if (toast) ToastComponent.show('已取消');
    onCancelled?.();
  });

  const cancelDialog = asked && (
    <CancelReasonDialog
      reasons={asked.reasons}
      color={businesses[business].color}
      onConfirm={(reason) => cancel(asked.orderNum, reason)}
      onClose={() => setAsked(undefined)}
    />
  );

  return { askToCancel, cancelDialog };
}
