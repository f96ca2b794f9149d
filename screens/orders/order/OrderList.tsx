import { CustomerOrders } from './CustomerOrders';

/** As a tab of the customer's home, where there is nothing to go back to. */
export default function OrderList() {
  return <CustomerOrders />;
}
