import type { ApplicantPage, ShopPage } from '@/api/station/stationApplication';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone } from '@/core/input/inputRules';
import type { RegionSelection } from '@/widgets/kit/pickers/region/regions';
import { isDataUri } from '@/widgets/kit/pictures/useStoredPictures';

export const isLandline = (text: string) => /^0[1-9]\d{1,2}-\d{5,10}$/.test(text);

export const addressInput = (typed: string) => typed.replace(/\s+/g, ' ');

export const applicantFailure = (page: ApplicantPage) =>
  firstFailure([
    [!page.legalPersonName, '请输入法人姓名'],
    [!isPhone(page.contactPhone), '请输入有效的手机号码'],
    [page.landlineNumber !== '' && !isLandline(page.landlineNumber), '请输入正确的座机号码'],
    [!isDataUri(page.serviceContractCode), '请上传服务合同'],
    [!isDataUri(page.positivePictureCode), '请上传身份证正面'],
    [!isDataUri(page.negativePictureCode), '请上传身份证反面'],
  ]);

export const shopFailure = (page: ShopPage, region: RegionSelection, agreed: boolean) =>
  firstFailure([
    [!page.shopName.trim(), '请输入商铺名称'],
    [!region.site, '请选择所在地区'],
    [!region.areaId, '请选择所在区域'],
    [!page.serviceStationAddressVo.detailAddress, '请输入详细地址'],
    [!isDataUri(page.businessLicenseCode), '请上传营业执照'],
    [!isDataUri(page.shopPhotosCode), '请上传店铺照片'],
    [!agreed, '请阅读并同意平台协议'],
  ]);
