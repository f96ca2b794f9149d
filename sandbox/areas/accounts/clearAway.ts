import { houseStatus } from '@/api/renting/houses';
import type { Membership } from '@/sandbox/areas/freight_driver/fleets';
import { moveHouse } from '@/sandbox/areas/renting/houses';
import { cancelViewings } from '@/sandbox/areas/renting/viewings';
import { goodsOf } from '@/sandbox/books/goods/goods';
import type { Town } from '@/sandbox/town';

/** Takes from the town what someone who closes the account has shown or offered to others. */
export function clearAway(town: Town, userId: string) {
  const isOthers = (each: { userId: string }) => each.userId !== userId;
  town.posts = town.posts.filter(isOthers);
  town.lifePosts = town.lifePosts.filter(isOthers);
  town.introductions.delete(userId);
  town.starCovers = town.starCovers.filter(isOthers);

  town.cloudStores = town.cloudStores.filter(isOthers);
  town.shelves.delete(userId);
  for (const product of goodsOf(town, userId)) product.onShelf = false;

  for (const house of town.houses) {
    if (house.landlordId === userId && house.status !== houseStatus.deleted) {
      moveHouse(town, house, 'leave');
    }
  }
  cancelViewings(town, userId);

  town.applications = town.applications.filter(isOthers);
  const isAmongOthers = ({ captain, member }: Membership) =>
    captain !== userId && member !== userId;
  town.fleetMemberships = town.fleetMemberships.filter(isAmongOthers);
  town.fleetRequests = town.fleetRequests.filter(isAmongOthers);
  town.vehicles = town.vehicles.filter(({ ownerId }) => ownerId !== userId);

  for (const station of town.stations) station.staff = station.staff.filter(isOthers);
}
