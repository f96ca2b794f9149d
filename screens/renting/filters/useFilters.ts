import { useEffect, useState } from 'react';

import { useForm } from '@/core/input/useForm';
import type { Position } from '@/core/position';
import { locateOnMap } from '@/widgets/map/positionFeed';
import { usable } from '../home/centre';
import { noFilters, type Filters } from './filters';

/** How long a panel takes to slide away. */
export const slide = 300;

/** What is chosen, and what is asked for: the same, once the panel has gone. */
export function useFilters() {
  const { form: filters, change: store } = useForm(noFilters);
  const [rentChoices, setRentChoices] = useState(0);
  const change = (chosen: Partial<Filters>) => {
    store(chosen);
    if (chosen.rent) setRentChoices((count) => count + 1);
  };
  const [settled, setSettled] = useState({ filters, rentChoices });
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ filters, rentChoices }), slide);
    return () => clearTimeout(timer);
  }, [filters, rentChoices]);

  return { filters, settled: settled.filters, rentChoices: settled.rentChoices, change };
}

/** From where distances are measured; asked for once. */
export function usePhonePosition() {
  const [position, setPosition] = useState<Position>();
  useEffect(() => void locateOnMap().then((found) => setPosition(usable(found))), []);
  return position;
}
