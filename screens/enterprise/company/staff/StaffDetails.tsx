/*
 * Lists the rides of one staff member. The id from the route is joined to the paging fields on
 * each request for a page.
 */
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { RideList, useRides } from '../RideList';

export default function StaffDetails({ params: { id } }: ScreenProps<'StaffDetails'>) {
  const list = useRides((page) =>
    HttpClient.get('order/status/deliveryEnterpriseStaffUseCarDetail', { id, ...page }),
  );
  return (
    <Screen>
      <RideList list={list} />
    </Screen>
  );
}
