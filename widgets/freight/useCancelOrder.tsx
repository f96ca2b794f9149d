import { useState } from 'react';

import { deliveryRoles, type Code } from '@/api/delivery/delivery';
import { useSubmit } from '@/core/input/useSubmit';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { CancelReasonDialog } from './CancelReasonDialog';
import { businesses, businessOf, type SourceCode } from './orderModel';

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
    const reply = await HttpClient.post(cancelPaths[business], {
      cancelReason,
      orderNum,
      userRole,
    });
    if (reply.state !== 200) return;
    if (toast) ToastComponent.show('已取消');
    setAsked(undefined);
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
