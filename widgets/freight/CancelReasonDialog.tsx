/*
 * Asks why an order is cancelled and hands on one string. The sheet reports the chosen reason and
 * the remark separately, and `confirm` makes them one.
 */
import type { Code } from '@/api/delivery/delivery';
import { scaleSize } from '@/core/look/ScreenScale';
import { showSystemToast } from '@/core/systemToast';
import { otherReason, ReasonSheet } from '@/widgets/kit/overlays/ReasonSheet';

type Props = {
  reasons: readonly Code[];
  color: string;
  /** Receives the reason to send: the typed one in place of "其他原因". */
  onConfirm: (cancelReason: string) => void;
  onClose: () => void;
};

/** Drawn anew for each cancellation. */
export function CancelReasonDialog({ reasons, color, onConfirm, onClose }: Props) {
  function confirm(chosen: string | undefined, remark: string) {
    const reason = chosen === otherReason ? remark : chosen;
    // Nothing chosen, or a remark of spaces only, brings the toast. The trim is only for this
    // test: " late " is passed on with its spaces.
    if (reason?.trim()) onConfirm(reason);
    else showSystemToast('请选择或者输入取消原因');
  }
  return (
    <ReasonSheet
      title="取消订单"
      reasons={reasons}
      color={color}
      rowHeight={45}
      remarkBox={{ height: scaleSize(50), returnEnds: true }}
      remarkForLast
      onConfirm={confirm}
      onClose={onClose}
    />
  );
}
