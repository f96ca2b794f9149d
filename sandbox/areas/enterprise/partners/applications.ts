/*
 * Takes agents and logistics brokers through an application in two rounds: enrolment first, then,
 * once that is approved, the full materials. No progress number is stored; progressOf works it out
 * from the state and the round, and the guards decide by it who may go on. Enrolling needs no
 * earlier application, handing in materials needs progress 2, and reading the final details needs
 * progress 5. An approved broker is also entered in the brokers' book through onApproval.
 */
import {
  applyProgresses,
  type agents,
  type ApplyProgress,
  type CardCodes,
  type CardUrls,
  type Contact,
  type EnrolledRegion,
  type Enrolment,
  type WorkAddress,
} from '@/api/enterprise/agents';
import { applicationOf, apply, onApproval, type Application } from '@/sandbox/books/applications';
import { admitBroker, brokerOf } from '@/sandbox/books/brokers';
import { keepPicture } from '@/sandbox/books/pictures';
import { addressOf, china, type Address } from '@/sandbox/books/places/regions';
import { day, dayOf } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { mobile } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';

type Materials = Contact & { address: Address; card: CardUrls };

/**
 * Merges the two forms into the shared Forms interface, so that the application books know the
 * type of a form by its kind. The materials are optional because a first round has none.
 */
declare module '@/sandbox/books/applications' {
  interface Forms {
    agent: {
      enrolment: Enrolment & { teamSize: string; region: EnrolledRegion };
      /** With a licence for a company. */
      materials?: Materials & { licence?: string };
    };
    broker: {
      enrolment: Enrolment & { personalProfile: string };
      materials?: Materials & { avatar: string; achievements: string };
    };
  }
}

type Partner = 'agent' | 'broker';

/**
 * Counted as 1095 days from the last change of the application, so a term with a leap day in it
 * ends one calendar day earlier.
 */
const agencyTerm = 3 * 365 * day;

/**
 * A draft in the last round still counts as approved in the first, since its materials have yet to
 * be handed in.
 */
const progress = {
  first: {
    draft: applyProgresses.notEnrolled,
    pending: applyProgresses.firstPending,
    approved: applyProgresses.firstApproved,
    refused: applyProgresses.firstRefused,
  },
  last: {
    draft: applyProgresses.firstApproved,
    pending: applyProgresses.lastPending,
    approved: applyProgresses.lastApproved,
    refused: applyProgresses.lastRefused,
  },
} as const;

/**
 * The same state means different things by round: approved gives firstApproved in round 1 and
 * lastApproved in round 2. Without an application the answer is notEnrolled.
 */
export const progressOf = (application?: Pick<Application, 'state' | 'round'>): ApplyProgress =>
  application
    ? progress[application.round > 1 ? 'last' : 'first'][application.state]
    : applyProgresses.notEnrolled;

// Runs on the approval of either round. After the first there are no materials yet, and returning
// here keeps someone who has merely enrolled from becoming a broker.
onApproval('broker', (town, { userId, form: { materials } }) => {
  if (!materials) return;
  const { contactUser: name, contactPhone: phone, avatar, achievements } = materials;
  admitBroker(town, { userId, name, phone, avatar, achievements });
});

/** The caller's application, once it has passed both reviews. */
export function approvedAs<Kind extends Partner>(town: Town, call: Call, kind: Kind) {
  const application = applicationOf(town, signedIn(call).userId, kind);
  // The state alone would not do, since it is approved after the first review as well.
  if (application && progressOf(application) === 5) return application;
  return refuse(400, kind === 'agent' ? '您还不是县级代理' : '您还不是物流经纪人');
}

function awaitingMaterials<Kind extends Partner>(town: Town, call: Call, kind: Kind) {
  const application = applicationOf(town, signedIn(call).userId, kind);
  const reached = progressOf(application);
  if (application && reached === 2) return application;
  // Below 4 the first review is not passed, or there is no application at all; from 4 on the
  // materials have already been handed in.
  return refuse(400, reached < 4 ? '初审通过后才能完善资料' : '资料已提交，请勿重复提交');
}

/**
 * An empty text is refused just like a missing one.
 */
const filled = (text: string | undefined, message: string) => text || refuse(400, message);

/**
 * Picks out the two contact fields alone, so that callers can spread the result without carrying
 * over the other parameters or stored materials.
 */
const contactOf = ({ contactUser, contactPhone }: Contact): Contact => ({
  contactUser: filled(contactUser, '请填写姓名'),
  contactPhone: mobile(contactPhone, '手机号码格式不正确'),
});

/**
 * One application for each person and kind, whatever its state; the same person may still enrol as
 * both agent and broker.
 */
function enrolmentOf(town: Town, call: Call<Enrolment>, kind: Partner): Enrolment {
  if (applicationOf(town, signedIn(call).userId, kind)) refuse(400, '您已报名，请勿重复提交');
  const { haveExperience, offerProposal } = call.params;
  return { ...contactOf(call.params), haveExperience, offerProposal };
}

/**
 * Searches all cities of the province for the area, without looking at cityId. The province has to
 * be a known one, so the address should come from addressOf, as it does in workAddressOf.
 */
const hasTowns = ({ provinceId, areaId }: Address) =>
  china()
    .find(({ code }) => code === provinceId)!
    .children.flatMap((city) => city.children)
    .some((area) => area.code === areaId && area.children.length > 0);

function workAddressOf(sent: WorkAddress) {
  const address = addressOf(sent);
  // A town is demanded only where the area has any, or applicants from an area without towns could
  // never finish.
  if (!address.townId && hasTowns(address)) refuse(400, '请选择所在街道');
  filled(address.detailAddress, '请填写详细地址');
  return address;
}

const keepCard = (town: Town, sent: CardCodes): CardUrls => ({
  positivePictureUrl: keepPicture(town, sent.positivePictureCode),
  negativePictureUrl: keepPicture(town, sent.negativePictureCode),
  holdPictureUrl: keepPicture(town, sent.holdPictureCode),
});

export const agentHandlers: Handlers<typeof agents> = {
  'apply/areaAgentApplyProgress': (town, call) => ({
    applyProgress: progressOf(applicationOf(town, signedIn(call).userId, 'agent')),
  }),

  'apply/areaAgentEnroll'(town, call) {
    const enrolment = enrolmentOf(town, call, 'agent');
    const { teamSize, areaAgentEnrollAddressVo } = call.params;
    // The size arrives as text and must consist of digits alone: 12 passes, while -3 and 1.5 are
    // refused.
    if (!/^\d+$/.test(teamSize)) refuse(400, '团队人数不正确');
    // The enrolment form asks only for a region, so an empty detail completes the address for
    // addressOf, and just the six region fields are kept.
    const { provinceId, provinceName, cityId, cityName, areaId, areaName } = addressOf({
      ...areaAgentEnrollAddressVo,
      detailAddress: '',
    });
    const region = { provinceId, provinceName, cityId, cityName, areaId, areaName };
    apply(town, signedIn(call).userId, 'agent', { enrolment: { ...enrolment, teamSize, region } });
    call.say('报名成功');
    return {};
  },

  'apply/areaAgentPerfectInformationInit'(town, call) {
    const { enrolment } = awaitingMaterials(town, call, 'agent').form;
    return { ...contactOf(enrolment), areaAgentEnrollAddressDto: enrolment.region };
  },

  'apply/areaAgentPerfectInformation'(town, call) {
    const { userId, form } = awaitingMaterials(town, call, 'agent');
    const { applyType, areaAgentAddressVo, businessLicenseCode } = call.params;
    // A licence is required and kept for applyType 1 only; otherwise it is undefined even if a
    // code was sent. areaAgentApplyInfo later tells the two types apart by whether there is a
    // licence.
    const materials = {
      ...contactOf(call.params),
      address: workAddressOf(areaAgentAddressVo),
      licence:
        applyType === 1
          ? keepPicture(town, filled(businessLicenseCode, '请上传营业执照'))
          : undefined,
      card: keepCard(town, call.params),
    };
    // The first round's form is spread in so that the enrolment stays beside the materials, and
    // round 2 is what moves the progress on to the last review.
    apply(town, userId, 'agent', { ...form, materials }, { round: 2 });
    call.say('资料提交成功');
    return {};
  },

  'apply/areaAgentApplyInfo'(town, call) {
    const { form, changedAt } = approvedAs(town, call, 'agent');
    // Present because approvedAs lets through only applications past round 1, and those are handed
    // in with materials.
    const materials = form.materials!;
    return {
      ...contactOf(materials),
      ...materials.card,
      applyType: materials.licence ? 1 : 0,
      areaName: materials.address.areaName,
      detailAddress: materials.address.detailAddress,
      businessLicenseUrl: materials.licence,
      endTimeStr: dayOf(changedAt + agencyTerm),
    };
  },

  'apply/logisticsBrokerApplyProgress': (town, call) => ({
    applyProgress: progressOf(applicationOf(town, signedIn(call).userId, 'broker')),
  }),

  'apply/logisticsBrokerEnroll'(town, call) {
    const enrolment = {
      ...enrolmentOf(town, call, 'broker'),
      personalProfile: filled(call.params.personalProfile, '请填写个人简介'),
    };
    apply(town, signedIn(call).userId, 'broker', { enrolment });
    call.say('报名成功');
    return {};
  },

  'apply/logisticsBrokerPerfectInformationInit': (town, call) =>
    contactOf(awaitingMaterials(town, call, 'broker').form.enrolment),

  'apply/logisticsBrokerPerfectInformation'(town, call) {
    const { userId, form } = awaitingMaterials(town, call, 'broker');
    const { userAvatarCode, logisticsBrokerAddressVo, historicalAchievements } = call.params;
    // The properties are evaluated from top to bottom, so a missing or malformed text refuses the
    // call before keepPicture is reached.
    const materials = {
      ...contactOf(call.params),
      address: workAddressOf(logisticsBrokerAddressVo),
      achievements: filled(historicalAchievements, '请填写历史业绩'),
      avatar: keepPicture(town, userAvatarCode),
      card: keepCard(town, call.params),
    };
    apply(town, userId, 'broker', { ...form, materials }, { round: 2 });
    call.say('资料提交成功');
    return {};
  },

  'apply/logisticsBrokerApplyInfo'(town, call) {
    const { userId, form } = approvedAs(town, call, 'broker');
    const materials = form.materials!;
    // The broker number comes from the brokers' book, where approval entered it, and not from the
    // application.
    return {
      ...contactOf(materials),
      ...materials.card,
      userAvatarUrl: materials.avatar,
      brokerNumber: brokerOf(town, userId)?.number,
      logisticsBrokerAddressDto: materials.address,
      historicalAchievements: materials.achievements,
    };
  },
};
