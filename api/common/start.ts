import { get, notLoaded, post, type None } from '../operation';

export type GuidePicture = { guidePictureUrl: string };

export type UserAgreement = { agreementName: string; agreementUrl: string };

export const start = {
  'user/refreshToken': post<
    { refreshToken: string },
    { refreshToken?: string; userToken?: string }
  >(),
  'guidePicture/getGuidePicture': get<None, { guidePicturesDtoList?: GuidePicture[] }>({
    signed: false,
  }),
  'fs/getUserAgreement': get<
    { agreementType: number },
    { getUserAgreementBoArrayList: UserAgreement[] }
  >({ absent: notLoaded }),
};
