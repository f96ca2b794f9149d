/*
 * Carries a seller's decision on an application from the button to the server. Agreeing goes
 * through a confirm dialog and refusing through a sheet of reasons, and both end in `send`, which
 * reports back through `decided`. The caller has to render `overlays`, or neither would appear.
 */
import { useState } from 'react';

import { handleTypes } from '@/api/shopping/afterSale';
import { useNewest } from '@/core/hooks/useNewest';
import { accents } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useWheelSheet } from '@/widgets/order/afterSale/useWheelSheet';
import type { Outcome } from './sellerStates';

export type Application = { applyNumber: string; afterSaleType: number };

const loadReasons = () => HttpClient.get('code/serviceStationRefuseAfterSale', {});

/** The keeper's yes or no; `decided` is told once the server has taken it. */
export function useDecision(
  decided: (applyNumber: string, outcome: Outcome, denialReason?: string) => void,
) {
  const tell = useNewest(decided);
  const reasons = useLoaded(loadReasons, []);
  const [agreeing, setAgreeing] = useState<Application>();
  const [refusing, setRefusing] = useState<Application>();

  const send = async ({ afterSaleType, applyNumber }: Application, refuseReason?: string) => {
    // A missing reason is what marks an agreement; the server then gets an empty text.
    const agrees = refuseReason === undefined;
    const reply = await HttpClient.post('order/status/serviceStationAfterSaleHandle', {
      afterSaleType,
      applyNumber,
      handleType: agrees ? handleTypes.agree : handleTypes.refuse,
      refuseReason: refuseReason ?? '',
    });
    // False tells the dialog that the decision wasn't taken, and `decided` isn't called.
    if (reply.state !== 200) return false;
    ToastComponent.show(reply.message);
    tell(applyNumber, agrees ? 'settled' : 'refused', refuseReason);
    return true;
  };

  // The sheet knows only the reason picked; the application it is for comes from `refusing`.
  const sheet = useWheelSheet('申请原因', reasons.data ?? [], 0, ({ codeValue }) => {
    if (refusing) void send(refusing, codeValue);
  });
  const refuse = useNewest(async (application: Application) => {
    // Reasons that failed to load, or came back empty, are asked for once more on the press. If
    // there are still none, the sheet stays shut.
    if (!reasons.data?.length) {
      const { data } = await loadReasons();
      if (!data?.length) return;
      reasons.setData(data);
    }
    // Remembered before the sheet opens, because picking a reason reads it.
    setRefusing(application);
    sheet.show();
  });

  const overlays = (
    <>
      {agreeing && (
        <ConfirmDialog
          title="同意售后"
          content="确定同意售后吗?"
          btnColor={accents.station.main}
          action={() => send(agreeing)}
          onClose={() => setAgreeing(undefined)}
        />
      )}
      {sheet.picker}
    </>
  );
  return { agree: setAgreeing, refuse, overlays };
}
