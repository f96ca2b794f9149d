/*
 * Takes in the applications of riders and drivers, together with the identity card and driving
 * licence a driver needs first. A driver saves the two documents on their own, and the application
 * then refers to them by id; a rider's pictures lie in the application itself. Documents are kept
 * in the town by user id, applications in the applications book, and an approval there calls back
 * into this code to admit the person.
 */
import type {
  DriverDocuments,
  DriverFields,
  DrivingLicense,
  IdentityCard,
  providerApplications,
  RiderFields,
} from '@/api/delivery/providerApplications';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { applicationOf, apply, applyStateOf, onApproval } from '@/sandbox/books/applications';
import { codeOf, licenceClasses } from '@/sandbox/books/delivery/catalogue';
import { admitDriver, admitRider } from '@/sandbox/books/delivery/providers';
import { nextNumber } from '@/sandbox/books/numbers';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { mobile } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';
import { filled, photoOf } from './fields';

/**
 * Adds two kinds to the form types of the applications book, so that apply and applicationOf know
 * the fields of each. The stored forms hold picture URLs, while the requests send picture codes.
 */
declare module '@/sandbox/books/applications' {
  interface Forms {
    rider: RiderFields &
      Record<'positivePictureUrl' | 'negativePictureUrl' | 'holdPictureUrl', string>;
    driver: DriverFields &
      Required<DriverDocuments> & { drivingLicenseType: string; drivingLicenseName: string };
  }
}

/** One of each a person, by `userId`. */
export const emptyDocuments = () => ({
  identityCards: new Map<string, Required<IdentityCard>>(),
  drivingLicences: new Map<string, Required<DrivingLicense>>(),
});

// Registered when this module is loaded, so it must have been imported before an application is
// approved; otherwise nobody would be admitted.
onApproval('rider', (town, { userId }) => admitRider(town, userId));
onApproval('driver', (town, { userId }) => admitDriver(town, userId));

/**
 * Identity cards and driving licences draw from one sequence, so no card shares its id with a
 * licence.
 */
export const newDocumentId = (town: Town) => String(nextNumber(town, 'driverDocument', 7101));

/** The caller's own record, if there is one; an id that names another is refused. */
function own<Kept extends { id: string }>(kept: Kept | undefined, id: unknown, name: string) {
  // Without an id the caller's record is returned as it is, even if there is none. A given id is
  // compared as text, so 5 matches "5", and it is refused when the caller has no record at all.
  return !id || kept?.id === String(id) ? kept : refuse(400, `${name}不存在`);
}

export const providerApplicationHandlers: Handlers<typeof providerApplications> = {
  'apply/riderApplyInit'(town, call) {
    const application = applicationOf(town, signedIn(call).userId, 'rider');
    if (!application) return {};
    const { id, form, remark } = application;
    return { ...form, id, applyState: applyStateOf(application), approvalRecommend: remark };
  },

  'apply/deliveryApplyInit'(town, call) {
    const application = applicationOf(town, signedIn(call).userId, 'driver');
    // The licence classes are offered even to someone who has not applied yet, because the empty
    // form needs them for its choice.
    const offered = { allCanUseDrivingLicenseType: licenceClasses };
    if (!application) return offered;
    const { id, form, remark } = application;
    return {
      ...offered,
      ...form,
      id,
      recordState: applyStateOf(application),
      approvalRecommend: remark,
    };
  },

  'apply/saveOrUpdateRiderApply'(town, call) {
    const { userId } = signedIn(call);
    const sent = call.params;
    // The earlier form supplies the pictures that are not sent again. On a first application there
    // is nothing to fall back on, so all three must be sent.
    const kept = own(applicationOf(town, userId, 'rider'), sent.id, '申请')?.form;
    refuseSensitive(filled(sent.riderName, '骑手姓名'));
    // The whole form is put together before apply is entered, so a missing field or photo is
    // refused while the earlier application stays unchanged.
    apply(town, userId, 'rider', {
      riderName: sent.riderName,
      contactPhone: mobile(sent.contactPhone),
      identityNumber: filled(sent.identityNumber, '身份证号码'),
      positivePictureUrl: photoOf(town, sent.positivePictureCode, kept?.positivePictureUrl),
      negativePictureUrl: photoOf(town, sent.negativePictureCode, kept?.negativePictureUrl),
      holdPictureUrl: photoOf(town, sent.holdPictureCode, kept?.holdPictureUrl),
    });
    return {};
  },

  'apply/saveOrUpdateDeliveryApply'(town, call) {
    const { userId } = signedIn(call);
    const sent = call.params;
    // Called just for its refusal of a foreign application id; the earlier form is not needed,
    // since the pictures lie in the documents.
    own(applicationOf(town, userId, 'driver'), sent.id, '申请');
    // The documents are looked up by the caller's user id, so naming the card of another driver is
    // refused. If the id is left out, the card on file is used.
    const card = own(town.identityCards.get(userId), sent.identityCard, '身份证信息');
    const licence = own(town.drivingLicences.get(userId), sent.drivingLicense, '驾驶证信息');
    const licenceClass = codeOf(licenceClasses, sent.drivingLicenseType, '驾照类型不存在');
    refuseSensitive(`${filled(sent.driverName, '姓名')} ${sent.emergencyContact}`);
    // An application cannot go in before both documents are saved. It stores their ids, and the id
    // and name of the licence class are copied from the catalogue entry, not from the request.
    apply(town, userId, 'driver', {
      driverName: sent.driverName,
      contactPhone: mobile(sent.contactPhone),
      emergencyContact: sent.emergencyContact ?? '',
      emergencyContactPhone: sent.emergencyContactPhone ? mobile(sent.emergencyContactPhone) : '',
      identityCard: card?.id ?? refuse(400, '缺少身份证照片'),
      drivingLicense: licence?.id ?? refuse(400, '缺少驾驶证照片'),
      drivingLicenseType: licenceClass.id,
      drivingLicenseName: licenceClass.codeValue,
    });
    return {};
  },

  'id/initIdentityCardInfo': (town, call) => town.identityCards.get(signedIn(call).userId) ?? {},

  'id/saveOrUpdateIdCard'(town, call) {
    const { userId } = signedIn(call);
    const sent = call.params;
    const kept = own(town.identityCards.get(userId), sent.id, '身份证信息');
    // A changed card keeps its id, so an application that refers to it still finds it. For a new
    // card the number is drawn last, after all three pictures were accepted, so a refused upload
    // uses none up.
    const card = {
      positivePicture: photoOf(town, sent.positivePictureCode, kept?.positivePicture),
      negativePicture: photoOf(town, sent.negativePictureCode, kept?.negativePicture),
      holdPicture: photoOf(town, sent.holdPictureCode, kept?.holdPicture),
      id: kept?.id ?? newDocumentId(town),
    };
    // Replaces the whole record, which is why the pictures left out had to be carried over above.
    town.identityCards.set(userId, card);
    return { id: card.id };
  },

  'drivingLicense/initDrivingLicenseInfo': (town, call) =>
    town.drivingLicences.get(signedIn(call).userId) ?? {},

  'drivingLicense/saveOrUpdateDrivingLicense'(town, call) {
    const { userId } = signedIn(call);
    const sent = call.params;
    const kept = own(town.drivingLicences.get(userId), sent.id, '驾驶证信息');
    // Follows the same rules as the identity card: pictures left out are carried over, the id
    // stays, and a new number is drawn last.
    const licence = {
      positivePagePicture: photoOf(town, sent.positivePagePictureCode, kept?.positivePagePicture),
      auxiliaryPagePicture: photoOf(
        town,
        sent.auxiliaryPagePictureCode,
        kept?.auxiliaryPagePicture,
      ),
      id: kept?.id ?? newDocumentId(town),
    };
    town.drivingLicences.set(userId, licence);
    return { id: licence.id };
  },
};
