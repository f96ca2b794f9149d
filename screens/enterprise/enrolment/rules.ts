/*
 * Describes the enrolment and materials forms and finds the message for a form that may not be
 * handed in yet. Each check pairs a condition, true when the field is at fault, with its message,
 * and both functions pass an ordered list to `firstFailure`. The contact checks are shared; the
 * others depend on the partner.
 */
import type { CardCodes, Contact } from '@/api/enterprise/agents';
import { firstFailure, type Check } from '@/core/input/firstFailure';
import type { RegionSelection } from '@/widgets/kit/pickers/region/regions';
import type { Partner } from '../recruitment/progress';

/** One paragraph, with single blanks. */
export const runningText = (typed: string) => typed.replace(/\s+/g, ' ');

export type EnrolmentForm = Contact & {
  experienced: boolean;
  teamSize: string;
  region: RegionSelection;
  personalProfile: string;
  offerProposal: string;
  agreed: boolean;
};

export type MaterialsForm = Contact & {
  isCompany: boolean;
  region: RegionSelection;
  detailAddress: string;
  historicalAchievements: string;
};

/** Data URIs; empty until picked. */
export type Photos = CardCodes & { businessLicenseCode: string; userAvatarCode: string };

const contactChecks = ({ contactUser, contactPhone }: Contact): Check[] => [
  [!contactUser, '请输入您的姓名!'],
  [!contactPhone, '请输入您的联系方式!'],
];

/**
 * Agents need a team size and a region, brokers a profile that is more than blanks. An empty phone
 * fails the length check too, which is why the check for a missing one stands before it.
 */
export function enrolmentFailure(source: Partner, form: EnrolmentForm) {
  const isAgent = source === 'areaAgent';
  return firstFailure([
    ...contactChecks(form),
    [form.contactPhone.length !== 11, '请输入正确的手机号码!'],
    [isAgent && !form.teamSize, '请输入您目前的团队人数!'],
    [isAgent && !form.region.site, '请选择想要加入的地区!'],
    [!isAgent && !form.personalProfile.trim(), '请输入您的个人简介!'],
    [!form.agreed, '请勾选平台协议!'],
  ]);
}

export function materialsFailure(source: Partner, form: MaterialsForm, photos: Photos) {
  // A town is demanded just where the region says it has them; with `isTown` false a missing
  // `townId` passes.
  const lacksTown = form.region.isTown && !form.region.townId;
  // The `Record` type makes the compiler ask for a list for each kind of partner. The identity
  // card photos are common to both and follow below.
  const own: Record<Partner, Check[]> = {
    areaAgent: [
      ...contactChecks(form),
      [lacksTown, '请选择实际办公点所在街道!'],
      [!form.detailAddress, '实际办公点详细地址!'],
      [form.isCompany && !photos.businessLicenseCode, '请上传营业执照!'],
    ],
    logistics: [
      [!photos.userAvatarCode, '请上传您的头像!'],
      ...contactChecks(form),
      [lacksTown, '请选择你的联系地址!'],
      [!form.detailAddress, '请输入详细地址!'],
      [!form.historicalAchievements, '请描述您的历史业绩!'],
    ],
  };
  return firstFailure([
    ...own[source],
    [!photos.positivePictureCode, '请上传身份证正面图片!'],
    [!photos.negativePictureCode, '请上传身份证背面图片!'],
    [!photos.holdPictureCode, '请上传手持身份证正面图片!'],
  ]);
}
