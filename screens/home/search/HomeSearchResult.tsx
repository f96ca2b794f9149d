import type { ScreenProps } from '@/core/navigation/screen';
import { CustomerResults } from './results/CustomerResults';
import { PurchaseResults } from './results/PurchaseResults';

/** What a keyword or a category has found: for a customer, or for a station that buys. */
export default function HomeSearchResult(screen: ScreenProps<'HomeSearchResult'>) {
  const Results = screen.params.source === 'purchase' ? PurchaseResults : CustomerResults;
  return <Results {...screen} />;
}
