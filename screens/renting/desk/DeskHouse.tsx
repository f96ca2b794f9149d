import type { ComponentProps } from 'react';

import type { ManagedHouse } from '@/api/renting/houses';
import { bar, changeTags } from '../house/houseFacts';
import { HouseSummary } from '../house/HouseSummary';
import { stationWord } from '../house/statusWords';

type Props = Pick<ComponentProps<typeof HouseSummary>, 'onPress' | 'corner' | 'emptyCover'> & {
  house: ManagedHouse;
  /** For how many days a house counts as new. */
  days: number;
};

/** A house as its station sees it: with its owner. */
export function DeskHouse({ house, days, ...card }: Props) {
  const owner = house.houseManageInfoDto;
  return (
    <HouseSummary
      {...card}
      house={house}
      facts={`房主: ${owner?.landlordName ?? ''}${bar}${owner?.landlordPhone ?? ''}`}
      tags={[...changeTags(house, days), { text: stationWord(house.houseStatus), tone: 'station' }]}
    />
  );
}
