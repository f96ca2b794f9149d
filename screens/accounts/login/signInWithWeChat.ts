import { getRandomBytes } from 'expo-crypto';

import { HttpClient } from '@/core/net/HttpClient';
import { NotInBuild } from '@/platform/notInBuild';
import { weChat } from '@/platform/wechat';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** The code by which the server learns who the user is in WeChat; nothing if they refuse. */
async function authorise() {
  const state = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
  try {
    const answer = await weChat.authorise('snsapi_userinfo', state);
    // An answer that this request didn't ask for would sign in someone else.
    return answer.state === state ? answer.code : undefined;
  } catch {
    return undefined;
  }
}

async function whatIsMissing() {
  try {
    if (await weChat.isInstalled()) return undefined;
  } catch (error) {
    if (error instanceof NotInBuild) return error.message;
  }
  return '找不到微信应用，请安装微信再进行登录';
}

/** Asks WeChat who the user is; where that fails the user has been told why. */
export async function signInWithWeChat() {
  const check = await HttpClient.post('wx/wxLoginCheck', {});
  if (check.state !== 200) return undefined;
  await weChat.registerApp(check.data.appId);
  const missing = await whatIsMissing();
  if (missing) {
    ToastComponent.show(missing);
    return undefined;
  }
  const code = await authorise();
  if (!code) {
    ToastComponent.show('登录授权发生错误');
    return undefined;
  }
  const reply = await HttpClient.post('wx/wxLogin', { code, platform: 0 });
  return reply.data;
}
