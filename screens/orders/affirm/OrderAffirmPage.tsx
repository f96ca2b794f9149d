import { Checkout } from './Checkout';
import { Purchase } from './Purchase';
import type { AffirmProps } from './useOrderCreation';

/** The last step before paying, for a customer in the mall or a station at its suppliers. */
export default function OrderAffirmPage(props: AffirmProps) {
  return props.params.source2 === 'serviceStation' ? (
    <Purchase {...props} />
  ) : (
    <Checkout {...props} />
  );
}
