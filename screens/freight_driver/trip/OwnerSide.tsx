import { FastSendOrderStatus as is, type FastSendOrder } from '@/api/delivery/freightOrders';
import { CargoOwnerCard } from '@/widgets/freight/details/CargoOwnerCard';
import { CancelledRow, OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';

/** What a driver sees of the owner, on the map and in the details. */
export function OwnerSide({ order, reload }: { order: FastSendOrder; reload: () => void }) {
  const status = Number(order.orderStatus);
  return (
    <>
      <CargoOwnerCard data={order} flat />
      {status >= is.taken && <OrderContactBar data={order} source="f_d" refresh={reload} />}
      {status === is.cancelled && <CancelledRow />}
    </>
  );
}
