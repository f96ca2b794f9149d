/*
 * Holds what the buying screens of a station share about one product: the way to its details, the
 * switch of its collected state on the server, and its price in bold.
 */
import { StyleSheet } from 'react-native';

import { type } from '@/core/look/theme';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

export const openSupply = (nav: Nav, productId: string, cloudStoreId = '') =>
  nav.push('ProductDetails', { productId, cloudStoreId, source: 'purchase' });

/** Collects the product or gives it up, and tells its `isCollect` after that. */
export async function toggleCollected(productId: string, isCollect: number | undefined) {
  const reply = await HttpClient.post('product/serviceStationPurchaseDetails', { productId });
  // A focusState in the reply wins. Without one the old value is turned round: 0 gives 1, while 1
  // or undefined gives 0. After a failed request the result is undefined, not 0.
  return reply.state === 200 ? (reply.data.focusState ?? Number(isCollect === 0)) : undefined;
}

export const SupplyPrice = ({ price }: { price?: string }) => (
  <MoneyText
    amount={price || ''}
    size={type.label}
    signSize={type.label}
    small={type.note}
    style={styles.bold}
  />
);

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
