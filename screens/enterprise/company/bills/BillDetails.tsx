/*
 * Lists the rides of one bill, offers payment while it is unpaid and a download of its document.
 * The route's params serve as the state of the bill: the checkstand's callbacks write the new
 * status or amount into them, and the foot button follows. The rides are read again when the
 * person returns to the page.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { accents } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { openLink } from '@/platform/openLink';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { blue } from '../look';
import { RideList, useRides } from '../RideList';
import { isUnpaid } from './isUnpaid';

/**
 * This runs from a tap in the dialog, the second try at the address, so a failure here is told
 * instead of asked about again.
 */
async function openDocument(address: string) {
  if (!(await openLink(address))) ToastComponent.show('无法打开账单');
}

export default function BillDetails({ params, setParams }: ScreenProps<'BillDetails'>) {
  const nav = useNav();
  const { enterpriseBillNum, billAmountStr } = params;
  // The page's own fields are spread beside the bill number, so each further page asks for the
  // same bill.
  const list = useRides((page) =>
    HttpClient.get('order/status/deliveryEnterpriseBillDetail', { enterpriseBillNum, ...page }),
  );
  // Some browsers open a tab only right after a tap, and the reply came too late for that.
  const [blocked, setBlocked] = useState<string>();

  const [download] = useSubmit(async () => {
    const { data } = await HttpClient.get('order/status/deliveryEnterpriseBillDownLoad', {
      enterpriseBillNum,
    });
    // The address is kept only if there is one, the page is still in front and opening it failed.
    // Keeping it shows the dialog, whose button supplies the fresh tap that some browsers want.
    if (data && nav.isInFront() && !(await openLink(data))) setBlocked(data);
  });
  useHeaderActions({ switch: download });

  // Rides join and leave an unpaid bill.
  useReturned(list.reread);
  const pay = () =>
    nav.open('CheckstandPage', {
      orderNum: enterpriseBillNum,
      source: 'orderList',
      // Any status but 0 counts as paid, so writing 1 takes the payment button away without asking
      // the server.
      refresh: () => setParams({ paymentStatus: 1 }),
      // The bill may have grown by the time it is paid, and the button has to name the amount last
      // seen at the checkstand.
      onAmount: (amount) => setParams({ billAmountStr: amount }),
    });

  return (
    <Screen
      foot={
        isUnpaid(params) && (
          <FootButton color={accents.freight.main} onPress={pay}>
            {`支付账单￥${billAmountStr}`}
          </FootButton>
        )
      }
    >
      <RideList list={list} />
      {blocked && (
        <ConfirmDialog
          content="账单已生成，是否现在打开？"
          rightBtnText="打开"
          btnColor={blue}
          action={() => void openDocument(blocked)}
          onClose={() => setBlocked(undefined)}
        />
      )}
    </Screen>
  );
}
