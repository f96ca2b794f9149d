import { FastSendOrderStatus as is, type FastSendOrder } from '@/api/delivery/freightOrders';
import { CargoOwnerCard } from '@/widgets/freight/details/CargoOwnerCard';
import { CancelledRow, OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';

type Props = {
  order: FastSendOrder;
  /** Whether it's this driver's. */
  holds: boolean;
  reload: () => void;
};

/** What a driver sees of the owner, on the map and in the details. */
export function OwnerSide({ order, holds, reload }: Props) {
  const status = Number(order.orderStatus);
  return (
    <>
      <CargoOwnerCard data={order} flat />
      {holds && status >= is.taken && (
        <OrderContactBar data={order} source="f_d" refresh={reload} />
      )}
      {status === is.cancelled && <CancelledRow />}
    </>
  );
}
