/*
 * Translates a company application between the server's record, the state of the form and the body
 * that is sent. A record enters through formOf, is judged by checksOf and leaves through bodyOf.
 * Field names differ on each side, so a new field has to be carried through each of these steps.
 */
import type { IdCardPictures, IdentityCard } from '@/api/delivery/providerApplications';
import type { CompanyApplication, NewCompany } from '@/api/enterprise/companyApplication';
import { noBroker } from '@/api/enterprise/companyBrokers';
import type { Check } from '@/core/input/firstFailure';
import { isPhone } from '@/core/input/inputRules';
import { regionFromServer, regionToServer } from '@/widgets/kit/pickers/region/regions';

export const auditTitle = '申请企业认证';

/** Each an address, a data URI, or empty. */
export type Papers = IdCardPictures & { businessLicenseCode: string };

/**
 * A missing record gives a blank form. The default steps in for undefined, not for null.
 */
export function formOf(record: CompanyApplication = {}) {
  const papers: Papers = {
    businessLicenseCode: record.businessLicenseUrl ?? '',
    positivePictureCode: record.positivePictureUrl ?? '',
    negativePictureCode: record.negativePictureUrl ?? '',
    holdPictureCode: record.holdPictureUrl ?? '',
  };
  // Consent starts as false even for a stored application, so someone who applies again has to
  // agree again.
  return {
    id: record.id ?? '',
    enterpriseName: record.enterpriseName ?? '',
    legalPersonName: record.legalPersonName ?? '',
    contactPhone: record.contactPhone ?? '',
    brokerId: record.logisticsBrokerId ?? '',
    brokerName: record.logisticsBrokerName ?? '',
    region: regionFromServer(record.deliveryEnterpriseAddressDto),
    detailAddress: record.deliveryEnterpriseAddressDto?.detailAddress ?? '',
    papers,
    agreed: false,
  };
}

/**
 * Derived from formOf, so a field added there reaches the checks and the body by type.
 */
type CompanyForm = ReturnType<typeof formOf>;

export const identityCardOf = (papers: Papers): IdentityCard => ({
  positivePicture: papers.positivePictureCode,
  negativePicture: papers.negativePictureCode,
  holdPicture: papers.holdPictureCode,
});

/**
 * The order is that of the messages a person meets. An empty phone number is listed before an
 * invalid one, so each gets its own text: '1380000000' is not empty but has ten digits, and so
 * falls to the second of the two.
 */
export const checksOf = (form: CompanyForm): Check[] => [
  [!form.enterpriseName, '请输入企业名称'],
  [!form.legalPersonName, '请输入您的姓名'],
  [!form.contactPhone, '请输入您的联系方式'],
  [!isPhone(form.contactPhone), '请输入有效的手机号码'],
  [!form.region.site, '请选择实际办公点所在地区'],
  [!form.detailAddress, '请输入实际办公点详细地址'],
  [!form.papers.businessLicenseCode, '请上传营业执照图片'],
  [!form.papers.positivePictureCode, '请上传身份证照片'],
  [!form.agreed, '请阅读并同意协议'],
];

/**
 * The pictures come as an argument of their own and form.papers is not read, so a caller can send
 * other contents than the form holds. An empty broker id is replaced by noBroker.
 */
export const bodyOf = (form: CompanyForm, papers: Papers): NewCompany => ({
  ...papers,
  id: form.id,
  enterpriseName: form.enterpriseName,
  legalPersonName: form.legalPersonName,
  contactPhone: form.contactPhone,
  logisticsBrokerId: form.brokerId || noBroker,
  deliveryEnterpriseAddressVo: {
    ...regionToServer(form.region),
    detailAddress: form.detailAddress,
    contactPhone: '',
    contactUser: '',
  },
});
