import type { companyApplication, CompanyRecord } from '@/api/enterprise/companyApplication';
import { noBroker } from '@/api/enterprise/companyBrokers';
import { filled, photoOf } from '@/sandbox/areas/freight_driver/fields';
import { applicationOf, apply, applyStateOf, onApproval } from '@/sandbox/books/applications';
import { brokerOf } from '@/sandbox/books/brokers';
import { foundCompany } from '@/sandbox/books/companies';
import { addressOf } from '@/sandbox/books/places/regions';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { mobile } from '@/sandbox/server/fields';
import { chosenBrokerId } from './brokers';

type CompanyForm = Omit<CompanyRecord, 'logisticsBrokerId'> & { brokerId?: string };

declare module '@/sandbox/books/applications' {
  interface Forms {
    company: CompanyForm;
  }
}

onApproval('company', (town, { userId, form }) => {
  foundCompany(town, userId, form.enterpriseName).brokerId = form.brokerId;
});

export const companyApplicationHandlers: Handlers<typeof companyApplication> = {
  'apply/deliveryEnterpriseApplyInit'(town, call) {
    const { userId } = signedIn(call);
    const application = applicationOf(town, userId, 'company');
    if (!application) return {};
    const { brokerId: applied, ...record } = application.form;
    const company = town.companies.find(({ ownerId }) => ownerId === userId);
    const broker = brokerOf(town, company ? company.brokerId : applied);
    return {
      ...record,
      id: application.id,
      applyState: applyStateOf(application),
      approvalRecommend: application.remark,
      logisticsBrokerId: broker?.userId ?? noBroker,
      logisticsBrokerName: broker?.name,
    };
  },

  'apply/saveOrUpdateDeliveryEnterpriseApply'(town, call) {
    const { userId } = signedIn(call);
    const { id, deliveryEnterpriseAddressVo: place, ...sent } = call.params;
    if (id && id !== applicationOf(town, userId, 'company')?.id) refuse(400, '申请不存在');
    const enterpriseName = filled(sent.enterpriseName, '企业名称');
    if (town.companies.some(({ name, ownerId }) => name === enterpriseName && ownerId !== userId)) {
      refuse(400, '该企业已被认证');
    }
    const detailAddress = filled(place?.detailAddress, '详细地址');
    const photo = (picture: string) => photoOf(town, picture, undefined);
    apply(town, userId, 'company', {
      enterpriseName,
      legalPersonName: filled(sent.legalPersonName, '法人姓名'),
      contactPhone: mobile(sent.contactPhone),
      brokerId: chosenBrokerId(town, sent.logisticsBrokerId),
      deliveryEnterpriseAddressDto: addressOf({ ...place, detailAddress }),
      businessLicenseUrl: photo(sent.businessLicenseCode),
      positivePictureUrl: photo(sent.positivePictureCode),
      negativePictureUrl: photo(sent.negativePictureCode),
      holdPictureUrl: photo(sent.holdPictureCode),
    });
    return {};
  },
};
