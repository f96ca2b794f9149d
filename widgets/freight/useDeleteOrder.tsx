/*
 * Lets a row in a list of orders ask for its own deletion: the row's action stores the order
 * number, the stored number brings up the dialog, and confirming there posts the deletion.
 */
import { useState } from 'react';

import { deliveryRoles } from '@/api/delivery/delivery';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { boxes } from './OrderBox';
import { businesses, businessOf, isFinal, type SourceCode } from './orderModel';

const paths = { f: 'order/status/deliveryOrderDelete', e: 'order/status/delErrandOrder' } as const;

const rounded = { borderRadius: boxes.box.borderRadius };

/** For a list of `SwipeRow`s: spread `swipeOf(order)` on each, and draw `deleteDialog` anywhere. */
export function useDeleteOrder(source: SourceCode, onDeleted: () => void) {
  const business = businessOf(source);
  const [asked, setAsked] = useState<string>();

  function swipeOf({ orderNum, orderStatus }: { orderNum: string; orderStatus: number }) {
    const final = isFinal(business, orderStatus);
    // The action of a dimmed row does nothing, so an order that isn't final never reaches the
    // dialog.
    return { style: rounded, dimmed: !final, onAction: () => final && setAsked(orderNum) };
  }

  async function remove(orderNum: string) {
    // The role hangs on the last letter of the source: one that ends in "d" deletes as the
    // provider, any other as the customer.
    const userRole = source.endsWith('d') ? deliveryRoles.provider : deliveryRoles.customer;
    const { state } = await HttpClient.post(paths[business], { orderNum, userRole });
    // Any state but 200 leaves the list untold, and the dialog's action gets false.
    if (state === 200) onDeleted();
    return state === 200;
  }

  const deleteDialog = asked !== undefined && (
    <ConfirmDialog
      title="删除订单"
      content="确定删除此订单吗？"
      btnColor={businesses[business].color}
      action={() => remove(asked)}
      onClose={() => {
        setAsked(undefined);
        closeSwipeRow();
      }}
    />
  );

  return { swipeOf, deleteDialog };
}
