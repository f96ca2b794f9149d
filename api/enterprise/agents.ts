import { change, type None, notLoaded, read } from '../operation';

/** An agent's or a broker's application is reviewed twice. */
export const applyProgresses = {
  notEnrolled: 0,
  firstPending: 1,
  firstApproved: 2,
  firstRefused: 3,
  lastPending: 4,
  lastApproved: 5,
  lastRefused: 6,
} as const;
export type ApplyProgress = (typeof applyProgresses)[keyof typeof applyProgresses];

export type Contact = { contactUser: string; contactPhone: string };

export type Enrolment = Contact & { haveExperience: 0 | 1; offerProposal: string };

/** A municipality is a province with an empty city. */
type AreaIds = Record<'provinceId' | 'cityId' | 'areaId', string>;

export type EnrolledRegion = AreaIds & Record<'provinceName' | 'cityName' | 'areaName', string>;

/** `townId` is empty in an area without towns. */
export type WorkAddress = AreaIds & { townId: string; detailAddress: string };

type CardSide = 'positive' | 'negative' | 'hold';

/** Data URIs. */
export type CardCodes = Record<`${CardSide}PictureCode`, string>;
export type CardUrls = Record<`${CardSide}PictureUrl`, string>;

type AgentMaterials = Contact &
  CardUrls & {
    /** 1 a company, 0 a person. */
    applyType: number | string;
    areaName: string;
    detailAddress: string;
    businessLicenseUrl?: string;
    endTimeStr: string;
  };

type BrokerMaterials = Contact &
  CardUrls & {
    userAvatarUrl: string;
    brokerNumber: string;
    logisticsBrokerAddressDto?: { detailAddress: string };
    historicalAchievements: string;
  };

export const agents = {
  'apply/areaAgentApplyProgress': read.get<None, { applyProgress: ApplyProgress }>({
    signed: 'either',
    absent: notLoaded,
  }),
  'apply/areaAgentEnroll': change.post<
    Enrolment & { teamSize: string; areaAgentEnrollAddressVo: AreaIds },
    None
  >(),
  'apply/areaAgentPerfectInformationInit': read.get<
    None,
    Partial<Contact> & { areaAgentEnrollAddressDto?: EnrolledRegion }
  >(),
  'apply/areaAgentPerfectInformation': change.post<
    Contact &
      CardCodes & {
        applyType: 0 | 1;
        areaAgentAddressVo: Partial<EnrolledRegion> & WorkAddress;
        businessLicenseCode?: string;
      },
    None
  >({ pictures: true }),
  'apply/areaAgentApplyInfo': read.get<None, Partial<AgentMaterials>>(),

  'apply/logisticsBrokerApplyProgress': read.get<None, { applyProgress: ApplyProgress }>({
    signed: 'either',
    absent: notLoaded,
  }),
  'apply/logisticsBrokerEnroll': change.post<Enrolment & { personalProfile: string }, None>(),
  'apply/logisticsBrokerPerfectInformationInit': read.get<None, Partial<Contact>>(),
  'apply/logisticsBrokerPerfectInformation': change.post<
    Contact &
      CardCodes & {
        userAvatarCode: string;
        logisticsBrokerAddressVo: WorkAddress;
        historicalAchievements: string;
      },
    None
  >({ pictures: true }),
  'apply/logisticsBrokerApplyInfo': read.get<None, Partial<BrokerMaterials>>(),
};
