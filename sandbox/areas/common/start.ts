import type { start } from '@/api/common/start';
import { agreements } from '@/sandbox/areas/accounts/agreements';
import { personIfAny, signIn } from '@/sandbox/books/people';
import { page, picture } from '@/sandbox/server/addresses';
import { refuse, type Handlers } from '@/sandbox/server/call';

export const startHandlers: Handlers<typeof start> = {
  'user/refreshToken'(town, { params }) {
    const login = town.logins.find(({ refreshToken }) => refreshToken === params.refreshToken);
    const person = personIfAny(town, login?.userId);
    if (!login || !person || login.refreshTokenExpired) refuse(4, '登录已失效，请重新登录');
    // The refresh token stays good: the app may be closed before this answer is stored.
    login.userTokenExpired = true;
    return signIn(town, person);
  },

  'guidePicture/getGuidePicture': () => ({
    guidePicturesDtoList: [1, 2, 3, 4].map((number) => ({
      guidePictureUrl: picture(`guide-${number}.webp`),
    })),
  }),

  'fs/getUserAgreement': (_town, { params }) => ({
    getUserAgreementBoArrayList: agreements
      .filter(({ type }) => type === Number(params.agreementType))
      .map(({ name, title }) => ({ agreementName: title, agreementUrl: page(name) })),
  }),
};
