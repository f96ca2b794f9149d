import type { Town } from '@/sandbox/town';
import { nextNumber } from './numbers';

/** Someone who passed both reviews. Companies know a broker by the `userId`. */
export type Broker = {
  userId: string;
  number: string;
  name: string;
  phone: string;
  /** The portrait that was handed in, which may differ from the person's own picture. */
  avatar: string;
  /** 0 to 10. */
  starLevel: number;
  achievements: string;
};

export const emptyBrokers = () => ({ brokers: [] as Broker[] });

export const approvedBrokers = (town: Town): readonly Broker[] => town.brokers;

export const brokerOf = (town: Town, userId: string | undefined) =>
  town.brokers.find((broker) => broker.userId === userId);

export function admitBroker(town: Town, broker: Omit<Broker, 'number' | 'starLevel'>) {
  const number = String(nextNumber(town, 'broker', 571_001));
  town.brokers.push({ ...broker, number, starLevel: 10 });
}
