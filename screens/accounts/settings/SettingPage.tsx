/*
 * Leads to the settings pages, clears the cache and signs out. The rows for pages only open
 * routes; clearing waits for its result to choose the toast, while signing out removes the stored
 * login and moves on to the login page without a request of its own.
 */
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { clearCache } from '@/platform/clearCache';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';

export default function SettingPage() {
  const { open, push } = useNav();
  // The second handler takes the rejection, so a failed clearing ends in a toast and not in an
  // error passed on to useSubmit.
  const [clearAllStorage] = useSubmit(() =>
    clearCache().then(
      () => ToastComponent.show('清除成功'),
      () => ToastComponent.show('请稍后重试'),
    ),
  );
  const toLoginPage = () => {
    // Just these two keys go, so that others such as deviceId outlive a sign-out. Neither deletion
    // is awaited, and the login page can come up before they're finished.
    void DeviceStorage.delete('token');
    void DeviceStorage.delete('userInfo');
    push('LoginPage');
  };
  const signOut = (
    <GradientButton
      click={toLoginPage}
      gradientColor1={colors.surface}
      gradientColor2={colors.surface}
      radius={0}
      formbtnStyle={styles.signOut}
      fontStyle={styles.signOutLabel}
    >
      退出登录
    </GradientButton>
  );
  return (
    <Screen background={colors.surface} style={styles.page} foot={signOut}>
      <RowGroup>
        <MenuRow textTitle="账户与安全" click={() => open('AccountSecurity')} />
        <MenuRow textTitle="支付设置" click={() => open('SetPayPage')} />
        <MenuRow textTitle="消息通知设置" click={() => open('SetMessagePage')} />
        <MenuRow textTitle="帮助与客服" click={() => open('HelpAndCustomerService')} />
      </RowGroup>
      <RowGroup>
        <MenuRow textTitle="清除缓存" isRightIcon={false} click={clearAllStorage} />
      </RowGroup>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  signOut: { width: SCREEN_WIDTH, height: scaleSize(48), borderRadius: 0 },
  signOutLabel: { fontSize: type.title, fontWeight: 'bold', color: colors.textSoft },
});
