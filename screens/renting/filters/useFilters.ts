import { useEffect, useState } from 'react';

import { useForm } from '@/core/input/useForm';
import type { Position } from '@/core/position';
import { locateOnMap } from '@/widgets/map/positionFeed';
import { usable } from '../home/centre';
import { noFilters } from './filters';

/** How long a panel takes to slide away. */
export const slide = 300;

/** What is chosen, and what is asked for: the same, once the panel has gone. */
export function useFilters() {
  const { form: filters, change } = useForm(noFilters);
  const [settled, setSettled] = useState(noFilters);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(filters), slide);
    return () => clearTimeout(timer);
  }, [filters]);

  return { filters, settled, change };
}

/** From where distances are measured; asked for once. */
export function usePhonePosition() {
  const [position, setPosition] = useState<Position>();
  useEffect(() => void locateOnMap().then((found) => setPosition(usable(found))), []);
  return position;
}
