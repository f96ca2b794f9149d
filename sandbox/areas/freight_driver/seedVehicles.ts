/*
 * Gives the seeded drivers their vehicles and fills the fleets with requests of different ages.
 * Vehicles go through registerVehicle and the usual approval, and requests through the functions
 * that the fleets themselves use, so the seeds meet the same checks as a caller's input. The order
 * matters: a vehicle must be approved before anyone can ask about it. Past requests are made by
 * running those calls with the town's clock set back.
 */
import { EnabledState } from '@/api/delivery/vehicles';
import { approve, reject } from '@/sandbox/books/applications';
import { ownerships, plateColors, vehicleTypeOf } from '@/sandbox/books/delivery/catalogue';
import { personOf } from '@/sandbox/books/people';
import { ids, numbered, settle } from '@/sandbox/books/residents';
import { asOf, day, hour } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { answerRequest, askToJoinFleet, invite } from './fleets';
import { applyAsDriver } from './seedApplications';
import { registerVehicle } from './vehicles';

type Seeded = readonly [name: string, plate: string, typeId: string, photo: number];

function register(town: Town, ownerId: string, holder: string, seeded: Seeded, enabled = true) {
  const [vehicleName, licensePlateNumber, vehicleTypeId, photo] = seeded;
  const type = vehicleTypeOf(vehicleTypeId);
  // The test is strict: a type exactly 6 long still gets the blue plate.
  const color = type.vehicleLength > 6 ? '黄色' : '蓝色';
  // The remainder of the type's number picks one of the first two ownerships: type 4 gives index
  // 0, type 3 gives index 1. The non-null marks rely on the catalogue holding these entries.
  return registerVehicle(town, ownerId, {
    id: '',
    vehicleName,
    licensePlateNumber,
    vehicleTypeId,
    licensePlateColor: plateColors.find(({ codeValue }) => codeValue === color)!.id,
    vehicleLicenseType: ownerships[Number(vehicleTypeId) % 2]!.id,
    vehicleLicenseUser: holder,
    authorizedLoad: String(Math.ceil(type.vehicleLoad)),
    vehicleLength: String(type.vehicleLength),
    vehicleWidth: String(type.vehicleWidth),
    vehicleHeight: String(type.vehicleHeight),
    specialInstructions: type.vehicleLength > 4 ? '带尾板' : '',
    enabledState: enabled ? EnabledState.enabled : EnabledState.disabled,
    vehicleLicensePositivePictureCode: picture('paper-vehicle-front.webp'),
    vehicleLicenseAuxiliaryPictureCode: picture('paper-vehicle-second.webp'),
    carPedestrianPhotoCode: numbered('vehicle', photo),
  });
}

/** Drivers whom the list doesn't print, with phones from 13900011501. */
const colleagues = [
  ['张德福', ['白色小面', '浙A72K05', '1', 1]],
  ['李国庆', ['蓝色平板', '浙A1T860', '3', 4]],
  ['胡春生', ['高栏货车', '浙A55P39', '3', 5]],
  ['罗海军', ['六米八厢货', '浙A90D27', '5', 10]],
] as const;

/**
 * The ids run on from 11501 in the list's order, so index 3 gives 11504. settleColleague looks
 * them up by the same index.
 */
export const colleagueIds = colleagues.map((_, index) => String(11_501 + index));

/**
 * Settles one colleague as an approved driver with an approved vehicle, and returns what the
 * requests below need: phone, plate and ids. Approving the registration is what sets the vehicle's
 * approved flag, without which ask refuses.
 */
function settleColleague(town: Town, index: 0 | 1 | 2 | 3) {
  const [name, vehicle] = colleagues[index];
  const { userId, phone } = settle(
    town,
    colleagueIds[index]!,
    name,
    numbered('avatar', [29, 37, 44, 51][index]!),
  );
  approve(town, applyAsDriver(town, userId, name, 'B2'));
  const registration = register(town, userId, name, vehicle);
  approve(town, registration);
  return { userId, phone, plate: vehicle[1], vehicleId: registration.subjectId };
}

/** The captain has a vehicle in each state; he and the member each see a request in each state. */
export function seedVehicles(town: Town) {
  const [captain, member] = [ids.driver, ids.secondDriver];
  approve(town, register(town, captain, '刘长顺', ['绿色厢货', '浙A6L528', '4', 7]));
  approve(town, register(town, captain, '刘长顺', ['备用面包车', '浙A2F763', '1', 2], false));
  register(town, captain, '刘长顺', ['新提的九米六', '浙A08H91', '6', 12]);
  const blurred = register(town, captain, '刘长顺', ['二手小货车', '浙A47B12', '3', 6]);
  reject(town, blurred, '人车合照中看不清车牌号');
  approve(town, register(town, member, '马永强', ['高顶面包车', '浙A3M917', '2', 3]));
  // This vehicle is disabled but approved, and requests look only at approval. It must stay out of
  // every fleet, since a membership would make the later requests for it fail.
  const spare = register(town, member, '马永强', ['四米二厢货', '浙A8K306', '4', 9], false);
  approve(town, spare);

  const [zhang, li] = [settleColleague(town, 0), settleColleague(town, 1)];
  const [hu, luo] = [settleColleague(town, 2), settleColleague(town, 3)];
  // Runs a step as of an earlier moment, so that changedAt lies in the past and the request's
  // state follows from its age.
  const ago = (time: number, run: () => unknown) => asOf(town, town.now() - time, run);
  const refusedBy = (userId: string, { id }: { id: string }) =>
    answerRequest(town, userId, id, false);
  const spareJoins = (phone: string) => askToJoinFleet(town, member, phone, spare.subjectId);
  const { phone } = personOf(town, captain);

  // Invitation and answer share one moment sixty days back. Answered today, the invitation would
  // long have expired.
  ago(60 * day, () => answerRequest(town, member, invite(town, captain, '浙A3M917').id, true));
  // From here on the captain's requests are, in turn, one to answer, one awaited, one refused and
  // one expired, as 5.1 days exceed the limit of 3.
  ago(2 * hour, () => askToJoinFleet(town, zhang.userId, phone, zhang.vehicleId));
  ago(21 * hour, () => invite(town, captain, li.plate));
  ago(2.3 * day, () => refusedBy(hu.userId, invite(town, captain, hu.plate)));
  ago(5.1 * day, () => invite(town, captain, luo.plate));
  // The same four states follow for the member, all about the spare vehicle. They don't block each
  // other as duplicates, because each has a different captain.
  ago(3 * hour, () => invite(town, luo.userId, '浙A8K306'));
  ago(19 * hour, () => spareJoins(hu.phone));
  ago(2.6 * day, () => refusedBy(li.userId, spareJoins(li.phone)));
  ago(6.2 * day, () => spareJoins(zhang.phone));
}
