/*
 * Fills in `DealsList` for activity 1: a written title, the red ground that matches the artwork,
 * and no overlap, so the rows begin below the heading.
 */
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { DealsList, dealsRed } from './DealsList';

/** The best rated goods. */
export default function SelectedListing({ back }: ScreenProps<'SelectedListing'>) {
  return (
    <DealsList
      activityType={1}
      band="activity_bg_jing_01"
      heading="activity_bg_jing_02"
      title={
        <Text variant="header" color="white" bold>
          精选清单
        </Text>
      }
      background={dealsRed}
      back={back}
    />
  );
}
