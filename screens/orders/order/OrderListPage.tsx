import type { ScreenProps } from '@/core/navigation/screen';
import { CustomerOrders } from './OrderList';

export default function OrderListPage({ back }: ScreenProps<'OrderListPage'>) {
  return <CustomerOrders back={back} />;
}
