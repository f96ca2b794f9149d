import { applyStates } from '@/api/common/applications';
import type { ApplicantPage, ShopPage, stationApplication } from '@/api/station/stationApplication';
import {
  applicationOf,
  apply,
  applyStateOf,
  onApproval,
  reject,
} from '@/sandbox/books/applications';
import { personOf } from '@/sandbox/books/people';
import { keepPicture } from '@/sandbox/books/pictures';
import { locate } from '@/sandbox/books/places/landmarks';
import { addressText, addressOf, type Address } from '@/sandbox/books/places/regions';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { foundStation, stationOf } from '@/sandbox/books/places/stations';
import { ids, numbered } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import { notify } from '@/sandbox/books/social/notices';
import { page, picture } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { isPhone } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';
import { contractUsage, stationWelcome } from './texts';

type Applicant = Record<
  'legalName' | 'phone' | 'landline' | 'contract' | 'idFront' | 'idBack',
  string
>;
type Shop = { name: string; licence: string; photo: string; address: Address };

declare module '@/sandbox/books/applications' {
  interface Forms {
    /** Only a draft can be without its shop. */
    station: { applicant: Applicant; shop?: Shop };
  }
}

onApproval('station', (town, { userId, form: { applicant, shop } }) => {
  const { name, licence, photo, address } = shop!;
  const { legalName, phone, landline, contract, idFront, idBack } = applicant;
  const { latitude, longitude } = locate(addressText(address));
  foundStation(town, {
    ...{ name, photo, address, latitude, longitude, phone, landline },
    keeperId: userId,
    certificates: { legalName, idCard: [idFront, idBack], licence, contract },
  });
  notify(town, asUser(userId), {
    kind: 'system',
    title: stationWelcome.title,
    outline: `恭喜，“${name}”已开通。从“我的”进入服务站，就可以开始经营了。`,
    cover: photo,
    detail: page('station-welcome'),
  });
});

function readApplicant(town: Town, sent: ApplicantPage): Applicant {
  if (!sent.legalPersonName?.trim()) refuse(400, '缺少法人姓名');
  if (!isPhone(sent.contactPhone)) refuse(400, '手机号码不正确');
  return {
    legalName: sent.legalPersonName.trim(),
    phone: sent.contactPhone,
    landline: sent.landlineNumber ?? '',
    contract: keepPicture(town, sent.serviceContractCode),
    idFront: keepPicture(town, sent.positivePictureCode),
    idBack: keepPicture(town, sent.negativePictureCode),
  };
}

function readShop(town: Town, sent: ShopPage): Shop {
  const name = sent.shopName?.trim();
  if (!name) refuse(400, '缺少商铺名称');
  if (town.stations.some((station) => station.name === name)) refuse(400, '该商铺名称已被使用');
  const address = addressOf(sent.serviceStationAddressVo);
  if (!address.detailAddress?.trim()) refuse(400, '缺少详细地址');
  return {
    name,
    address,
    licence: keepPicture(town, sent.businessLicenseCode),
    photo: keepPicture(town, sent.shopPhotosCode),
  };
}

export const stationApplicationHandlers: Handlers<typeof stationApplication> = {
  'apply/serviceStationApplyInit'(town, call) {
    const { userId } = signedIn(call);
    const application = applicationOf(town, userId, 'station');
    const { applicant, shop } = application?.form ?? {};
    const applyState = stationOf(town, userId) ? applyStates.approved : applyStateOf(application);
    return {
      id: application?.id,
      applyState,
      continueSubmit: applyState === applyStates.draft ? 1 : 0,
      approvalRecommend: application?.remark,
      legalPersonName: applicant?.legalName,
      contactPhone: applicant?.phone,
      landlineNumber: applicant?.landline,
      positivePictureUrl: applicant?.idFront,
      negativePictureUrl: applicant?.idBack,
      serviceContractUrl: applicant?.contract,
      shopName: shop?.name,
      shopPhotosUrl: shop?.photo,
      businessLicenseUrl: shop?.licence,
      serviceStationAddressDto: shop && { id: application?.id, ...shop.address },
      usageMethod: contractUsage,
      serviceContractTplUrl: picture('contract-blank.pdf'),
      serviceContractTplWithSealUrl: picture('contract-sealed.pdf'),
    };
  },

  'apply/saveOrUpdateServiceStationApply'(town, call) {
    const { userId } = signedIn(call);
    const { params } = call;
    const earlier = applicationOf(town, userId, 'station');
    if (stationOf(town, userId)) refuse(400, '您已是服务站成员，无需申请');
    if (params.id && params.id !== earlier?.id) refuse(400, '申请不存在');
    if (params.page === 1) {
      const form = { ...earlier?.form, applicant: readApplicant(town, params) };
      return { id: apply(town, userId, 'station', form, { draft: true }).id };
    }
    if (!earlier) refuse(400, '请先填写法人信息');
    const form = { ...earlier.form, shop: readShop(town, params) };
    return { id: apply(town, userId, 'station', form).id };
  },
};

export function seedStationApplications(town: Town) {
  const { licence, ...papers } = samplePapers;
  const applicantOf = (userId: string): Applicant => {
    const { userNickName, phone } = personOf(town, userId);
    return { legalName: userNickName, phone, landline: '', ...papers };
  };
  const applyFor = (userId: string, shop: Omit<Shop, 'licence'>) =>
    apply(town, userId, 'station', { applicant: applicantOf(userId), shop: { ...shop, licence } });

  const unfinished = { applicant: applicantOf(ids.secondCustomer) };
  apply(town, ids.secondCustomer, 'station', unfinished, { draft: true });
  applyFor(ids.pending, {
    name: '晚风小卖部',
    photo: numbered('shop-front', 12),
    address: {
      ...town.stations[0]!.address,
      detailAddress: '学院路晚风里小区北门2号',
    },
  });
  const refused = applyFor(ids.refused, {
    name: '老陈鲜果店',
    photo: numbered('shop-front', 1),
    address: {
      provinceId: '310000',
      provinceName: '上海市',
      cityId: '',
      cityName: '',
      areaId: '310104',
      areaName: '徐汇区',
      townId: '310104011',
      townName: '田林街道',
      detailAddress: '田林东路215号',
    },
  });
  reject(town, refused, '营业执照上的名称与商铺名称不一致，请核对后重新上传');
}
