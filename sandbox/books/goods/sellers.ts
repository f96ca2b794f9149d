import { roles } from '@/api/common/roles';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { personOf } from '../people';
import { cities, nearest, type City } from '../places/places';
import type { Subject } from '../roles';

/** What a person has who sells in the mall; name and picture are the person's. */
type CloudStore = {
  userId: string;
  city: City;
  /** 0 to 10. */
  star: number;
  /** Fans outside the town. */
  fans: number;
};

export type Supplier = {
  id: string;
  name: string;
  /** May be empty. */
  icon: string;
  /** What it deals in, as it says itself. */
  trade: string;
  phone: string;
  city: City;
  star: number;
  /** The share of buyers who came back, in per cent. */
  returnRate: number;
};

export const emptySellers = () => ({
  cloudStores: [] as CloudStore[],
  suppliers: [] as Supplier[],
});

/** Whoever sells, seen alike. A view: change the record behind it. */
export type Seller = {
  id: string;
  kind: 'cloudStore' | 'station' | 'supplier';
  /** Who is paid and who answers: the owner, the keeper; a supplier's is its own id, and nobody's. */
  userId: string;
  name: string;
  avatar: string;
  star: number;
  fans: number;
  city: City;
};

export const findSupplier = (town: Town, id: string | number) =>
  town.suppliers.find((supplier) => supplier.id === String(id)) ?? refuse(400, '供应商不存在');

export function sellerOf(town: Town, id: string): Seller {
  const station = town.stations.find((each) => each.id === id);
  if (station) {
    const { keeperId, name, photo, star, fans } = station;
    const city = nearest(cities, station);
    return { id, kind: 'station', userId: keeperId, name, avatar: photo, star, fans, city };
  }
  const supplier = town.suppliers.find((each) => each.id === id);
  if (supplier) {
    const { name, icon, star, city } = supplier;
    return { id, kind: 'supplier', userId: id, name, avatar: icon, star, fans: 0, city };
  }
  const { userNickName, userAvatarUrl } = personOf(town, id);
  // Anyone with a certified shelf sells, also before the mall has rated them.
  const store = town.cloudStores.find(({ userId }) => userId === id) ?? {
    userId: id,
    city: cityNamed('杭州市'),
    star: 10,
    fans: 0,
  };
  return { id, kind: 'cloudStore', name: userNickName, avatar: userAvatarUrl, ...store };
}

/** Whom notices and chats are addressed to. */
export const asSeller = ({ id, kind }: Seller): Subject => ({ role: roles[kind], subjectId: id });

export const cityNamed = (name: string) => cities.find(({ city }) => city === name)!;
