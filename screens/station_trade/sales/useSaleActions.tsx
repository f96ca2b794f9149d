import { useState } from 'react';

import type { Sale } from '@/api/station/sales';
import { useNewest } from '@/core/hooks/useNewest';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { callPhone } from '@/platform/callPhone';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { TextSheet } from '@/widgets/kit/overlays/TextSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { Move, SaleAction } from './saleStates';

const requests = {
  remind: (orderNum: string) =>
    HttpClient.post('order/status/serviceStationRemindPayment', { orderNum }),
  cancel: (orderNum: string) =>
    HttpClient.post('order/status/serviceStationCancelOrder', { orderNum }),
  callRunner: (orderNumber: string) =>
    HttpClient.post('order/status/serviceStationDelivery', { orderNumber, adoptionMode: 1 }),
  deliver: (orderNumber: string) =>
    HttpClient.post('order/status/serviceStationConfirmDelivery', { orderNumber, adoptionMode: 0 }),
  pickup: (orderNum: string) =>
    HttpClient.post('order/status/serviceStationConfirmUser', { orderNum }),
};

async function isRemarked(orderNum: string, text: string) {
  const { data } = await HttpClient.get('order/detail/serviceStationOrderDetail', { orderNum });
  return data && !!data.orderRemarkList?.some((remark) => remark.trim() === text.trim());
}

type Options = {
  onDone: (done: Move | 'remind', orderNum: string) => void;
  onRemarked?: (text: string) => void;
  trimsRemark?: boolean;
};

type Asking = { orderNum: string; move: Move; title: string; content: string };

/** What the list and the details do with a sale. */
export function useSaleActions({ onDone, onRemarked, trimsRemark }: Options) {
  const { open } = useNav();
  const done = useNewest(onDone);
  const remarked = useNewest((text: string) => onRemarked?.(text));
  const [asking, setAsking] = useState<Asking>();
  const [remarking, setRemarking] = useState<string>();

  const send = async (request: Move | 'remind', orderNum: string) => {
    const reply = await requests[request](orderNum);
    if (reply.state !== 200) return false;
    ToastComponent.show(reply.message);
    done(request, orderNum);
    return true;
  };

  const run = useNewest((action: SaleAction, orderNum: string, { contactPhoneNum }: Sale) => {
    if (action === 'remind') return send(action, orderNum);
    if (action === 'track') return open('ServiceLogisticsPage', { orderNum });
    if (action === 'phone') return contactPhoneNum && callPhone(contactPhoneNum);
    if (action === 'remark') return setRemarking(orderNum);
    if (action === 'details') return;
    if ('toast' in action) return ToastComponent.show(action.toast);
    return setAsking({ ...action, orderNum });
  });

  const saveRemark = async (subOrderNum: string, typed: string) => {
    const text = trimsRemark ? typed.trim() : typed;
    const reply = await makeSure({
      key: `remark ${subOrderNum} ${text}`,
      send: (how) =>
        HttpClient.post(
          'order/comment/reply/serviceStationRemarkOrder',
          { subOrderNum, serviceStationCommentContent: text },
          how,
        ),
      isDone: () => isRemarked(subOrderNum, text),
      message: '备注成功',
    });
    if (reply.state !== 200) return;
    remarked(text);
    ToastComponent.show(reply.message);
    setRemarking((shown) => (shown === subOrderNum ? undefined : shown));
  };

  const overlays = (
    <>
      {asking && (
        <ConfirmDialog
          title={asking.title}
          content={asking.content}
          btnColor={accents.station.main}
          action={() => send(asking.move, asking.orderNum)}
          onClose={() => setAsking(undefined)}
        />
      )}
      {!!remarking && (
        <RemarkSheet
          save={(text) => saveRemark(remarking, text)}
          onClose={() => setRemarking(undefined)}
        />
      )}
    </>
  );
  return { run, overlays };
}

type SheetProps = { save: (text: string) => Promise<void>; onClose: () => void };

function RemarkSheet({ save, onClose }: SheetProps) {
  const [text, setText] = useState('');
  return (
    <TextSheet
      title="备注订单"
      placeholder="备注订单"
      emptyMessage="请输入备注内容"
      maxLength={20}
      text={text}
      onChangeText={setText}
      onDone={save}
      onClose={onClose}
    />
  );
}
