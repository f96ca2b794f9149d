/*
 * Connects the fleet requests of drivers to the rules for memberships and invitations. Nearly
 * everything exists for two sides, captain and member, so the lists are made by functions that
 * take the side and return a handler. Each handler first resolves the caller to a driver and works
 * with that user id. The acts at the end do the same from outside a session, starting from an
 * account in place of a signed-in caller.
 */
import { RequestState, type FleetEntry, type fleets } from '@/api/delivery/fleets';
import { callingDriver } from '@/sandbox/areas/freight/providers';
import { applicationOf } from '@/sandbox/books/applications';
import { driverOf, phoneOf } from '@/sandbox/books/delivery/providers';
import { personOf, personOfAccount } from '@/sandbox/books/people';
import { timeText } from '@/sandbox/books/time';
import type { Call, Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import {
  answerRequest,
  askToJoinFleet,
  invite,
  membershipOf,
  otherSide,
  requestsOf,
  requestStateFor,
  type Membership,
  type Side,
} from './fleets';
import { faceOfVehicle, ownVehicle, vehicleWithPlate } from './vehicles';

/**
 * Shows a membership or a request to one side, with the person of the other side on it: a captain
 * sees the member, and a member sees the captain.
 */
function entryFor(town: Town, membership: Membership, side: Side): FleetEntry {
  const { userId, userNickName, userAvatarUrl } = personOf(town, membership[otherSide(side)]);
  // The vehicle is always looked up as the member's, whichever side is reading. The id is set
  // after the vehicle's fields, so the entry carries the id of the membership or request, which
  // the later calls send back.
  return {
    ...faceOfVehicle(town, ownVehicle(town, membership.member, membership.vehicleId)),
    id: membership.id,
    userName: applicationOf(town, userId, 'driver')?.form.driverName ?? userNickName,
    userAvatar: userAvatarUrl,
    phoneNumber: phoneOf(town, driverOf(town, userId)),
  };
}

/**
 * Takes the side first and returns the handler, so one body serves both lists.
 */
const membershipsAs = (side: Side) => (town: Town, call: Call<object>) => {
  const { userId } = callingDriver(town, call);
  return town.fleetMemberships
    .filter((each) => each[side] === userId)
    .map((each) => entryFor(town, each, side));
};

/**
 * The state is worked out for the reading side, so one request can be waiting for an answer in one
 * list and merely pending in the other.
 */
const requestsAs = (side: Side) => (town: Town, call: Call<object>) =>
  requestsOf(town, callingDriver(town, call).userId, side).map((each) => ({
    ...entryFor(town, each, side),
    applyState: requestStateFor(town, each, side),
    updateTime: timeText(each.changedAt),
  }));

export const fleetHandlers: Handlers<typeof fleets> = {
  'vehicle/motorcade/vehicleManageList': membershipsAs('captain'),
  'vehicle/motorcade/vehicleManageApply': requestsAs('captain'),
  'vehicle/motorcade/motorcadeManageList': membershipsAs('member'),
  'vehicle/motorcade/motorcadeManageApply': requestsAs('member'),

  'vehicle/motorcade/addManageVehicle'(town, call) {
    invite(town, callingDriver(town, call).userId, call.params.licensePlateNumber);
    return {};
  },

  'vehicle/motorcade/joinMotorcade'(town, call) {
    const { phoneNumber, vehicleId } = call.params;
    askToJoinFleet(town, callingDriver(town, call).userId, phoneNumber, vehicleId);
    return {};
  },

  'vehicle/motorcade/confirmOrRefuseApply'(town, call) {
    const { id, confirmOrRefuse } = call.params;
    // 0 confirms; every other value is taken as a refusal.
    answerRequest(town, callingDriver(town, call).userId, id, confirmOrRefuse === 0);
    return {};
  },

  'vehicle/motorcade/removeOrOut'(town, call) {
    const { id, removeOrOut } = call.params;
    // 0 means that the captain removes a vehicle, anything else that the member leaves. The side
    // decides in which role the caller must hold the membership.
    const side = removeOrOut === 0 ? 'captain' : 'member';
    const ended = membershipOf(town, callingDriver(town, call).userId, side, id);
    // Drops exactly the record found above, compared by identity, and puts a new array in the
    // town; an array read earlier still contains the ended membership.
    town.fleetMemberships = town.fleetMemberships.filter((each) => each !== ended);
    return {};
  },
};

/**
 * Goes from an account to the person and on to the driver, because the fleet functions expect the
 * user id of a driver.
 */
const acting = (town: Town, account: unknown) =>
  driverOf(town, personOfAccount(town, account).userId).userId;

/** `account` is the driver who acts. */
export const fleetActs: Acts = {
  /** {account, plate} */
  inviteVehicle(town, { account, plate }) {
    invite(town, acting(town, account), plate);
  },

  /** {account, plate, captain: a phone number} */
  joinFleet(town, { account, plate, captain }) {
    askToJoinFleet(town, acting(town, account), captain, vehicleWithPlate(town, plate)?.id);
  },

  /** {account}: confirms the newest request that waits for them; `"confirm": false` refuses it. */
  answerFleetRequest(town, { account, confirm = true }) {
    const userId = acting(town, account);
    // Gathers the requests of both roles, keeps those this driver has to answer and takes the one
    // changed last. The sort works on the new array from flatMap, so the town's own list keeps its
    // order.
    const [newest] = (['captain', 'member'] as const)
      .flatMap((side) =>
        requestsOf(town, userId, side).filter(
          (each) => requestStateFor(town, each, side) === RequestState.toAnswer,
        ),
      )
      .sort((a, b) => b.changedAt - a.changedAt);
    // An ordinary error and not a refusal: no handler is answering a user here, and without a
    // request there is nothing to confirm.
    if (!newest) throw new Error('no request waits for this account');
    answerRequest(town, userId, newest.id, !!confirm);
  },
};
