import { bar, titled } from './headers';
import type { Routes } from './route';

export const accountsRoutes = {
  LoginPage: { screen: () => import('@/screens/accounts/login/LoginPage'), noWayBack: true },
  PhonePasswordLoginPage: {
    screen: () => import('@/screens/accounts/login/PhonePasswordLoginPage'),
  },
  PhoneRegisterPage: { screen: () => import('@/screens/accounts/login/PhoneRegisterPage') },
  PhoneSetPasswordPage: { screen: () => import('@/screens/accounts/login/PhoneSetPasswordPage') },
  WeChetLoginPage: {
    screen: () => import('@/screens/accounts/login/WeChetLoginPage'),
    header: bar('', 'flat'),
  },
  SettingPage: {
    screen: () => import('@/screens/accounts/settings/SettingPage'),
    header: bar('账户设置', 'flatBold'),
  },
  AccountSecurity: {
    screen: () => import('@/screens/accounts/security/AccountSecurity'),
    header: bar('账户安全', 'flatBold'),
  },
  UnsubscribePage: {
    screen: () => import('@/screens/accounts/closing/UnsubscribePage'),
    header: bar('注销账号', 'hairlineBold'),
  },
  TestAccountPage: {
    screen: () => import('@/screens/accounts/closing/TestAccountPage'),
    header: bar(titled(), 'hairlineBold'),
  },
  AffirmLogoutPage: {
    screen: () => import('@/screens/accounts/closing/AffirmLogoutPage'),
    header: bar('确认注销', 'hairlineBold'),
  },
  EditLoginPwdPage: {
    screen: () => import('@/screens/accounts/security/EditLoginPwdPage'),
    header: bar('修改登录密码', 'hairlineBold'),
  },
  BindAccount: {
    screen: () => import('@/screens/accounts/security/BindAccount'),
    header: bar(({ source }) => (source === 'phone' ? '绑定邮箱' : '绑定手机号'), 'flatBold'),
  },
  SetPayPage: {
    screen: () => import('@/screens/accounts/security/SetPayPage'),
    header: bar('6位数字密码', 'flatBold'),
  },
  SetPayPwdPage: {
    screen: () => import('@/screens/accounts/security/SetPayPwdPage'),
    header: bar(
      ({ source }) => (source === 'set' ? '设置支付密码' : '重置支付密码'),
      'hairlineBold',
    ),
  },
  EditPayPwdPage: {
    screen: () => import('@/screens/accounts/security/EditPayPwdPage'),
    header: bar('修改支付密码', 'hairlineBold'),
  },
  SetMessagePage: {
    screen: () => import('@/screens/accounts/settings/SetMessagePage'),
    header: bar('消息设置', 'flatBold'),
  },
  UserAgreementPage: {
    screen: () => import('@/screens/accounts/settings/UserAgreementPage'),
    header: bar(titled(), 'hairlineBold'),
  },
} satisfies Partial<Routes>;
