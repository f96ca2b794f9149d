import type { SignedIn } from '@/api/personal/accounts';
import { open } from '@/core/navigation';
import { signIn } from '@/core/net/signIn';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** The account exists even where no login came with the reply. */
export function enterAsRegistered(login: SignedIn | undefined) {
  ToastComponent.show(login ? '注册成功\n正在进入主页' : '注册成功\n请登录');
  if (login) signIn(login);
  else open('LoginPage');
}
