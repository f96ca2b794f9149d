/*
 * Offers the driver the one action that fits the order's status: a slider while he carries it out,
 * a button to grab an open order, or one to bargain. The table of slides is looked up first, then
 * the open status, then the range open to offers; other statuses show nothing. Actions either
 * reload the order or lead on to settlement.
 */
import { deliveryRoles } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type FastSendOrder } from '@/api/delivery/freightOrders';
import { useSubmit } from '@/core/input/useSubmit';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { SlideToConfirmBar } from '@/widgets/freight/trip/SlideToConfirmBar';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { takeStep, type StepName } from '../providerSteps';

/**
 * `step` is reported to the server first, and `settles` opens the settlement afterwards. Arrived
 * has no step, so its slider goes straight to settlement.
 */
const slides: Partial<Record<number, { label: string; step?: StepName; settles?: boolean }>> = {
  [is.taken]: { label: '到达发货点', step: 'reachStart' },
  [is.loading]: { label: '装货完成', step: 'finishLoading' },
  [is.underWay]: { label: '到达卸货点', step: 'reachEnd', settles: true },
  [is.arrived]: { label: '发起收款', settles: true },
};

type Props = {
  order: FastSendOrder;
  maySlide?: boolean;
  reload: () => Promise<void>;
  /** Closes the screen, once its settlement is left. */
  close: () => void;
};

/** The driver's next move, at the foot of the map and of the details. */
export function DriverBar({ order, maySlide = true, reload, close }: Props) {
  const { open } = useNav();
  const { orderNum } = order;
  // Converted because the checks below compare strictly and by size with numeric statuses.
  const status = Number(order.orderStatus);
  const slide = slides[status];

  const [grab, grabbing] = useSubmit(async () => {
    if (await takeStep('grabFreight', orderNum)) await reload();
  });

  async function confirm() {
    // A step that does not succeed stops here, so neither the settlement nor a reload follows.
    if (slide?.step && !(await takeStep(slide.step, orderNum))) return;
    if (slide?.settles) open('OrderCloseAccountPage', { orderNum, refresh: close });
    else await reload();
  }

  // With `maySlide` false nothing is drawn, and the later buttons are not considered either.
  if (slide) return maySlide && <SlideToConfirmBar label={slide.label} action={confirm} />;
  if (status === is.open) {
    return (
      <FootButton color={accents.freight.main} shape="round" bold busy={grabbing} onPress={grab}>
        抢单
      </FootButton>
    );
  }
  // Relies on the numeric order of the statuses: a new one placed between these two would get the
  // bargain button.
  if (status < is.openToOffers || status > is.driverAgreed) return null;
  return (
    <FootButton
      color={accents.freight.main}
      shape="round"
      bold
      onPress={() => open('BargainPage', { orderNum, userRole: deliveryRoles.provider })}
    >
      议价
    </FootButton>
  );
}
