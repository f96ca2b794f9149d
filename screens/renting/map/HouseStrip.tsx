/*
 * Shows the houses of one building as a carousel of cards that floats over the map. The list hook
 * holds the request and its paging, useListed turns the list into rows and a phase, and the rows
 * become the pages. Swiping onto the last card is what fetches more, so the strip grows while it
 * is browsed.
 */
import { StyleSheet, View } from 'react-native';

import type { HouseCriteria } from '@/api/renting/houseSeeking';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { HouseCard } from '../house/HouseCard';
import { useHouseList } from '../house/useHouseList';

type Props = { buildingId: string; criteria: HouseCriteria };

/** The houses of one building, a card a page, over the map's lower edge. */
export function HouseStrip({ buildingId, criteria }: Props) {
  // The criteria go into the query as text, because two equal objects are still different values
  // while their JSON is the same string.
  const { list, days } = useHouseList({
    query: [buildingId, JSON.stringify(criteria)],
    load: (page) =>
      HttpClient.post('houseLeaser/getHouseBaseInfoInMap', { ...page, buildingId, ...criteria }),
    rows: (data) => data.houseBaseInfoDtoList,
  });
  const { rows, phase } = useListed(list);
  // No rows covers both a list still on its way and a building without houses: either way the map
  // stays uncovered.
  if (!rows.length) return null;
  return (
    <View testID="house-strip" style={styles.strip}>
      <Carousel
        loop={false}
        dots={false}
        width={SCREEN_WIDTH - 16}
        height={scaleSize(104) + 2 * space.edge}
        pages={rows.map((house) => (
          <HouseCard key={house.houseId} mapHouse itemObj={house} saveOrUpdateDay={days} />
        ))}
        onPage={(index) => {
          // With 5 rows only index 4 gets past this line. After a failed page, arriving at the
          // last card again repeats that page instead of asking for a further one.
          if (index < rows.length - 1) return;
          if (phase === 'nextFailed') void list.retry();
          else list.next();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(0,0,0,0.15)',
  },
});
