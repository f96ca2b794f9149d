import type { IdCardPictures } from '@/api/delivery/providerApplications';
import type { Check } from '@/core/input/firstFailure';

export const idCardChecks = (held: Partial<IdCardPictures>): Check[] => [
  [!held.positivePictureCode, '请上传身份证正面照'],
  [!held.negativePictureCode, '请上传身份证反面照'],
  [!held.holdPictureCode, '请上传手持身份证照'],
];

export const idCardSamples = {
  positivePictureCode: 'img_shfz_zheng',
  negativePictureCode: 'img_shfz_fan',
  holdPictureCode: 'img_shouchi',
} as const;
