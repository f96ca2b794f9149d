import { StyleSheet } from 'react-native';

import type { ListedHouse } from '@/api/renting/houses';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { useNav } from '@/core/navigation/useNav';
import { leaserTags } from './houseFacts';
import { HouseSummary } from './HouseSummary';

type Props = {
  itemObj: ListedHouse;
  /** For how many days a house counts as new; without it none does. */
  saveOrUpdateDay?: number;
  /** A page of the strip over the map. */
  mapHouse?: boolean;
};

/** A house in a leaser's list; it leads to the details. */
export function HouseCard({ itemObj: house, saveOrUpdateDay, mapHouse }: Props) {
  const { open } = useNav();
  return (
    <HouseSummary
      house={house}
      tags={leaserTags(house, saveOrUpdateDay)}
      emptyCover="home_ad"
      style={mapHouse && styles.overMap}
      onPress={() => open('HRDetails', { role: 2, houseId: house.houseId })}
    />
  );
}

const styles = StyleSheet.create({
  overMap: { alignSelf: 'center', width: SCREEN_WIDTH - 16 },
});
