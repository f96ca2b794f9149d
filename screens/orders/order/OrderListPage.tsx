import type { ScreenProps } from '@/core/navigation/screen';
import { CustomerOrders } from './CustomerOrders';

export default function OrderListPage({ back }: ScreenProps<'OrderListPage'>) {
  return <CustomerOrders back={back} />;
}
