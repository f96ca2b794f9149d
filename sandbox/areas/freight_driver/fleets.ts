/*
 * Keeps the links between a captain and the vehicles that other drivers bring to the fleet. Either
 * end opens a request, through invite or askToJoinFleet, and both end in ask, which stores it in
 * town.fleetRequests. The other end settles it in answerRequest, which turns it into an entry of
 * town.fleetMemberships or marks it refused. Open and expired states are never stored:
 * requestStateFor works them out from the town's clock.
 */
import { RequestState } from '@/api/delivery/fleets';
import { phoneOf, type Vehicle } from '@/sandbox/books/delivery/providers';
import { nextNumber } from '@/sandbox/books/numbers';
import { day } from '@/sandbox/books/time';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { ownVehicle, vehicleWithPlate } from './vehicles';

/** Which end of a membership someone holds. */
export type Side = 'captain' | 'member';

/**
 * The id is that of the request which led to the membership. A vehicle stands in at most one of
 * these, which expectFree checks before a request and again before its acceptance.
 */
export type Membership = { id: string; captain: string; member: string; vehicleId: string };

type Request = Membership & { askedBy: Side; refused: boolean; changedAt: number };

export const emptyFleets = () => ({
  fleetMemberships: [] as Membership[],
  fleetRequests: [] as Request[],
});

export const otherSide = (side: Side): Side => (side === 'captain' ? 'member' : 'captain');

/**
 * A refusal is tested before age, so a refused request never turns into an expired one. One asked
 * at time t is open until just before t + 3 days and expired from that moment on. While it is
 * open, the asker sees awaited and the other end toAnswer.
 */
export function requestStateFor(town: Town, request: Request, side: Side) {
  if (request.refused) return RequestState.refused;
  if (town.now() >= request.changedAt + 3 * day) return RequestState.expired;
  return request.askedBy === side ? RequestState.awaited : RequestState.toAnswer;
}

/** Newest first; whoever refused one sees it no more. */
export const requestsOf = (town: Town, userId: string, side: Side) =>
  town.fleetRequests
    .filter((each) => each[side] === userId && (!each.refused || each.askedBy === side))
    .sort((a, b) => b.changedAt - a.changedAt);

export const membershipOf = (town: Town, userId: string, side: Side, id: unknown) =>
  town.fleetMemberships.find((each) => each.id === String(id) && each[side] === userId) ??
  refuse(400, '该车辆已不在车队中');

function expectFree(town: Town, id: string) {
  if (town.fleetMemberships.some(({ vehicleId }) => vehicleId === id)) {
    refuse(400, '该车辆已加入车队');
  }
}

function ask(town: Town, captain: string, vehicle: Vehicle, askedBy: Side) {
  if (!vehicle.approved) refuse(400, '该车辆尚未通过审核');
  expectFree(town, vehicle.id);
  // Seen from its own asker's side, an open request is always awaited, so this finds one whichever
  // end asked. An invitation therefore blocks the member's own request for the same captain and
  // vehicle, while refused and expired ones block nothing.
  const isOpen = (each: Request) =>
    each.captain === captain &&
    each.vehicleId === vehicle.id &&
    requestStateFor(town, each, each.askedBy) === RequestState.awaited;
  if (town.fleetRequests.some(isOpen)) refuse(400, '已有待处理的请求，请勿重复提交');
  const request: Request = {
    id: String(nextNumber(town, 'fleetRequest', 8101)),
    captain,
    member: vehicle.ownerId,
    vehicleId: vehicle.id,
    askedBy,
    refused: false,
    changedAt: town.now(),
  };
  town.fleetRequests.push(request);
  return request;
}

export function invite(town: Town, captain: string, plate: unknown) {
  const vehicle = vehicleWithPlate(town, plate) ?? refuse(400, '未找到该车牌号的车辆');
  if (vehicle.ownerId === captain) refuse(400, '不能添加自己的车辆');
  return ask(town, captain, vehicle, 'captain');
}

export function askToJoinFleet(town: Town, member: string, phone: unknown, vehicleId: unknown) {
  const captain = [...town.drivers.values()].find((each) => phoneOf(town, each) === phone)?.userId;
  if (!captain) refuse(400, '该手机号不是认证司机');
  if (captain === member) refuse(400, '不能加入自己的车队');
  return ask(town, captain, ownVehicle(town, member, vehicleId), 'member');
}

export function answerRequest(town: Town, userId: string, requestId: unknown, confirms: boolean) {
  // Matching the end opposite to askedBy keeps askers from answering their own requests.
  const request = town.fleetRequests.find(
    (each) => each.id === String(requestId) && each[otherSide(each.askedBy)] === userId,
  );
  if (!request || request.refused) refuse(400, '该请求不存在或已处理');
  if (requestStateFor(town, request, request.askedBy) === RequestState.expired) {
    refuse(400, '该请求已过期');
  }
  if (!confirms) return void Object.assign(request, { refused: true, changedAt: town.now() });
  const { id, captain, member, vehicleId } = request;
  // The vehicle may have joined another fleet since the request was made, so it must be free at
  // this moment too.
  expectFree(town, vehicleId);
  town.fleetMemberships.push({ id, captain, member, vehicleId });
  town.fleetRequests = town.fleetRequests.filter((each) => each !== request);
}
