import type { GuidePicture } from '@/api/common/start';
import { HttpClient, keepRenewal } from '@/core/net/HttpClient';
import { readLoginAtStart } from '@/core/net/login';

export type FirstRoute = 'Main' | 'LoginPage';

/** Nobody waits longer than this for an answer before there is anything to see. */
const timeout = 5_000;

/** Renews the stored login; one that can't be renewed now stays for the next start. */
async function renewed(refreshToken: string) {
  for (let attempt = 0; attempt < 2; attempt++) {
    const reply = await HttpClient.post('user/refreshToken', { refreshToken }, { timeout });
    if (reply.state === 4 || reply.state === 5) return false;
    if (reply.state === 200 && reply.data.userToken) return keepRenewal(refreshToken, reply.data);
  }
  return false;
}

/** The first route where a login is stored; nothing for someone who is new. */
export async function firstRouteOfKnownUser(): Promise<FirstRoute | undefined> {
  const { refreshToken } = await readLoginAtStart();
  if (!refreshToken) return undefined;
  return (await renewed(refreshToken)) ? 'Main' : 'LoginPage';
}

export async function loadGuide(): Promise<GuidePicture[]> {
  const reply = await HttpClient.get('guidePicture/getGuidePicture', {}, { timeout });
  return (reply.state === 200 && reply.data.guidePicturesDtoList) || [];
}
