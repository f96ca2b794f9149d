import { parcelRoles, type ExpressOrderRow } from '@/api/station/parcels';
import { useNav } from '@/core/navigation/useNav';
import { ExpressOrderCard } from '../orders/ExpressOrderCard';
import { ReceivedParcelRow } from '../orders/ReceivedParcelRow';

type Props = {
  row: ExpressOrderRow;
  sent: boolean;
  /** Without it the row is a search's, and can only be looked at. */
  cancel?: (orderNum: string) => void;
};

/** A parcel that the user gets or has sent; it leads to its details. */
export function CustomerRow({ row, sent, cancel }: Props) {
  const { push } = useNav();
  const { orderNum } = row;
  const showDetails = () =>
    push('ExpressDetails2', {
      title: '快递详情',
      orderNum,
      userRole: parcelRoles.customer,
      index: sent ? 1 : 0,
    });
  if (!sent) return <ReceivedParcelRow row={row} onSelect={showDetails} />;
  return (
    <ExpressOrderCard
      rowData={row}
      source={cancel ? 'send' : 'search'}
      onSelect={showDetails}
      onClickBtn={(label) => (label === '取消' ? cancel?.(orderNum) : showDetails())}
    />
  );
}
