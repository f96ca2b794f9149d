import { type None, notLoaded, read } from '../operation';

export type GuidePicture = { guidePictureUrl: string };

export type UserAgreement = { agreementName: string; agreementUrl: string };

export const start = {
  'user/refreshToken': read.post<
    { refreshToken: string },
    { refreshToken?: string; userToken?: string }
  >(),
  'guidePicture/getGuidePicture': read.get<None, { guidePicturesDtoList?: GuidePicture[] }>({
    signed: false,
  }),
  'fs/getUserAgreement': read.get<
    { agreementType: number },
    { getUserAgreementBoArrayList: UserAgreement[] }
  >({ absent: notLoaded }),
};
