/*
 * Fills a new town with rider and driver applications, so that approved, pending and refused ones
 * are there from the start. Each helper gathers a resident's sample papers and hands in a form
 * through apply; seedProviderApplications then decides some of them. applyAsDriver also serves the
 * vehicle seeds, which need further approved drivers.
 */
import { apply, approve, reject } from '@/sandbox/books/applications';
import { licenceClasses } from '@/sandbox/books/delivery/catalogue';
import { personOf } from '@/sandbox/books/people';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { ids } from '@/sandbox/books/residents';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { newDocumentId } from './applications';

const heldCard = picture('paper-id-held.webp');

function applyAsRider(town: Town, userId: string, identityNumber: string) {
  const { userNickName, phone } = personOf(town, userId);
  return apply(town, userId, 'rider', {
    riderName: userNickName,
    contactPhone: phone,
    identityNumber,
    positivePictureUrl: samplePapers.idFront,
    negativePictureUrl: samplePapers.idBack,
    holdPictureUrl: heldCard,
  });
}

/**
 * A driver's papers are stored in the town under the user's id, and the form carries only the ids
 * of those documents. Both ids are drawn first, so that record and form agree.
 */
export function applyAsDriver(town: Town, userId: string, driverName: string, className = 'C1') {
  const [identityCard, drivingLicense] = [newDocumentId(town), newDocumentId(town)];
  town.identityCards.set(userId, {
    id: identityCard,
    positivePicture: samplePapers.idFront,
    negativePicture: samplePapers.idBack,
    holdPicture: heldCard,
  });
  town.drivingLicences.set(userId, {
    id: drivingLicense,
    positivePagePicture: picture('paper-driving-front.webp'),
    auxiliaryPagePicture: picture('paper-driving-second.webp'),
  });
  // The emergency contact borrows the first character of the driver's name, and the phone is
  // 137000 followed by the user id: 11501 gives 13700011501. className must be a codeValue in
  // licenceClasses, or reading the id of the missing class throws.
  return apply(town, userId, 'driver', {
    driverName,
    contactPhone: personOf(town, userId).phone,
    emergencyContact: `${driverName[0]}秀英`,
    emergencyContactPhone: `137000${userId}`,
    identityCard,
    drivingLicense,
    drivingLicenseName: className,
    drivingLicenseType: licenceClasses.find(({ codeValue }) => codeValue === className)!.id,
  });
}

export function seedProviderApplications(town: Town) {
  approve(town, applyAsDriver(town, ids.driver, '刘长顺', 'B2'));
  approve(town, applyAsDriver(town, ids.secondDriver, '马永强'));
  approve(town, applyAsRider(town, ids.rider, '330106199203150017'));
  // Without approve or reject, both applications of this resident stay undecided.
  applyAsDriver(town, ids.pending, '韩雪');
  applyAsRider(town, ids.pending, '330106199511080026');
  reject(town, applyAsDriver(town, ids.refused, '冯立新', 'B2'), '驾驶证副页反光，请重新拍摄');
  reject(town, applyAsRider(town, ids.refused, '33010619880722003X'), '手持身份证照不清晰');
}
