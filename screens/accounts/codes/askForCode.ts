import type { CodeBusiness } from '@/api/personal/accounts';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** What each screen's code is for, in the server's numbers. */
export const codeFor = {
  /** A new account, also one that is bound to WeChat. */
  registration: 0,
  signIn: 1,
  changedPassword: 2,
  forgottenPassword: 3,
  boundAccount: 6,
  cancellation: 9,
  payPassword: 10,
} as const satisfies Record<string, CodeBusiness>;

/** Has a code sent; where that fails the user has been told why. */
export async function askForCode(userAccount: string, businessType: CodeBusiness) {
  const reply = await HttpClient.get('user/checkCode', { userAccount, businessType });
  if (reply.state !== 200) return false;
  const { isSuccess, tips } = reply.data;
  if (!isSuccess) ToastComponent.show(tips || '发送失败,请稍后重试');
  return isSuccess;
}
