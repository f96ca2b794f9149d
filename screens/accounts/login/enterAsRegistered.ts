import type { SignedIn } from '@/api/personal/accounts';
import type { Nav } from '@/core/navigation/useNav';
import { signIn } from '@/core/net/signIn';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** The account exists even where no login came with the reply. */
export function enterAsRegistered(nav: Nav, login: SignedIn | undefined) {
  ToastComponent.show(login ? '注册成功\n正在进入主页' : '注册成功\n请登录');
  if (login) signIn(login);
  else nav.open('LoginPage');
}
