import { useRef } from 'react';

import type { AfterSaleApplication } from '@/api/shopping/afterSale';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/**
 * Sends an order's application unless an earlier try has arrived, even one that was filled in
 * otherwise: for a few of the pieces, a second would take as many again.
 */
export function useSingleApplication<Answer extends { state: number; message: string }>(
  post: (application: AfterSaleApplication, how: Quietly) => Promise<Answer>,
  hasArrived: () => Promise<boolean | undefined>,
) {
  const lastSent = useRef('');
  return async (application: AfterSaleApplication) => {
    const written = JSON.stringify({ ...application, voucherCodeList: undefined });
    const reply = await makeSure({
      key: `after-sale ${application.orderNum}`,
      send: (how) => {
        lastSent.current = written;
        return post(application, how);
      },
      isDone: hasArrived,
    });
    if (reply.state === 200 && lastSent.current !== written) {
      ToastComponent.show('之前的申请已提交，请查看售后进度');
    }
    return reply;
  };
}
