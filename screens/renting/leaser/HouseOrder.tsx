/*
 * Lists the leaser's booked houses and lets them cancel, ring the landlord or pay. The card rules
 * choose the buttons and hand back an action name, which act turns into a dialog, a call or a
 * page. Cancelling takes two steps: the chosen booking is kept in state, which brings up the
 * dialog, and the request goes out only on its confirmation.
 */
import { useState } from 'react';

import type { LeaserBooking } from '@/api/renting/houses';
import { accents, space } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useHouseList } from '../house/useHouseList';
import { bookingButtons, type BookingAction } from './cardRules';
import { LeaserHouseCard } from './LeaserHouseCard';
import { dial } from './lists';

const empty = { img: 'img_no_attention', content: '暂无订单' } as const;

/**
 * The order number travels with the house id, so the details are about this booking and not just
 * the house.
 */
const openDetails = (nav: Nav, { houseId, orderNum }: LeaserBooking) =>
  nav.open('HouseDetails', { role: 2, houseId, orderNum, title: '已定详情', source: 'order' });

/** The houses on which the leaser has paid or owes a deposit. */
export default function HouseOrder() {
  const nav = useNav();
  const { list, days } = useHouseList({
    endLineFrom: 3,
    load: (page) => HttpClient.get('houseLeaser/getLeaserDecideHouse', page),
    rows: (data) => data.houseLeaserDecideVos,
    // Rows are identified by order number, the same value by which cancel drops them.
    keyOf: ({ orderNum }: LeaserBooking) => orderNum,
  });
  // Undefined means no dialog; otherwise this is the booking that the dialog will cancel.
  const [cancelling, setCancelling] = useState<LeaserBooking>();

  const cancel = async ({ houseId, orderNum }: LeaserBooking) => {
    const reply = await HttpClient.post('order/status/deleteLeaserDecideHouse', {
      houseId,
      orderNum,
    });
    // On any other state the row stays and no success toast appears.
    if (reply.state === 200) {
      list.drop((row) => row.orderNum === orderNum);
      ToastComponent.show('取消成功');
    }
    // The dialog closes on a refusal too.
    return true;
  };
  const act = (booking: LeaserBooking, action: BookingAction) => {
    // Nothing is sent yet, since the deposit is at stake and the dialog asks first. The final
    // branch can only be 'pay'.
    if (action === 'cancel') setCancelling(booking);
    else if (action === 'call') dial(booking.landlordPhone);
    else nav.open('CheckstandPage', { orderNum: booking.orderNum });
  };

  return (
    <Screen>
      <PagedList list={list} gap={space.gap} empty={empty}>
        {(booking) => (
          <LeaserHouseCard
            itemObj={booking}
            saveOrUpdateDay={days}
            name="预定时间"
            buttons={bookingButtons(booking)}
            onButton={(action) => act(booking, action)}
            onPress={() => openDetails(nav, booking)}
          />
        )}
      </PagedList>
      {cancelling && (
        <ConfirmDialog
          title="取消预定房源"
          content="取消后，定金将原路返回"
          btnColor={accents.renting.main}
          closesAround
          action={() => cancel(cancelling)}
          onClose={() => setCancelling(undefined)}
        />
      )}
    </Screen>
  );
}
