import { get, notLoaded, post, type None } from '../operation';

/**
 * 0 not enrolled; of the first review 1 waiting, 2 passed, 3 failed; of the last 4 waiting, 5 passed,
 * 6 failed.
 */
export type ApplyProgress = 0 | 1 | 2 | 3 | 4 | 5 | 6;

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
  'apply/areaAgentApplyProgress': get<None, { applyProgress: ApplyProgress }>({
    signed: 'either',
    absent: notLoaded,
  }),
  'apply/areaAgentEnroll': post<
    Enrolment & { teamSize: string; areaAgentEnrollAddressVo: AreaIds },
    None
  >(),
  'apply/areaAgentPerfectInformationInit': get<
    None,
    Partial<Contact> & { areaAgentEnrollAddressDto?: EnrolledRegion }
  >(),
  'apply/areaAgentPerfectInformation': post<
    Contact &
      CardCodes & {
        applyType: 0 | 1;
        areaAgentAddressVo: Partial<EnrolledRegion> & WorkAddress;
        businessLicenseCode?: string;
      },
    None
  >({ pictures: true }),
  'apply/areaAgentApplyInfo': get<None, Partial<AgentMaterials>>(),

  'apply/logisticsBrokerApplyProgress': get<None, { applyProgress: ApplyProgress }>({
    signed: 'either',
    absent: notLoaded,
  }),
  'apply/logisticsBrokerEnroll': post<Enrolment & { personalProfile: string }, None>(),
  'apply/logisticsBrokerPerfectInformationInit': get<None, Partial<Contact>>(),
  'apply/logisticsBrokerPerfectInformation': post<
    Contact &
      CardCodes & {
        userAvatarCode: string;
        logisticsBrokerAddressVo: WorkAddress;
        historicalAchievements: string;
      },
    None
  >({ pictures: true }),
  'apply/logisticsBrokerApplyInfo': get<None, Partial<BrokerMaterials>>(),
};
