/*
 * Composes the personal page from a profile header, shortcuts, role tiles and a second menu in one
 * scrolling screen. usePersonalCenter supplies the data, and the parts receive it as props. A tap
 * on a role tile goes to enterRole, one on the other tiles to openOther. The sign-in modal reports
 * back through changeContinueSign, which updates the data the whole page is drawn from.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/hooks/useUserInfo';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { callPhone } from '@/platform/callPhone';
import { BadgeGridMenu } from '@/widgets/kit/menus/BadgeGridMenu';
import { Retry } from '@/widgets/kit/page/Retry';
import { Screen } from '@/widgets/kit/page/Screen';
import { Card } from '../Card';
import { SignInModal } from '../member/SignInModal';
import { usePersonalCenter } from '../member/usePersonalCenter';
import { otherData } from './MyMenuData';
import { ProfileHeader } from './ProfileHeader';
import { enterRole } from './roles';
import { Shortcuts } from './Shortcuts';

export default function My() {
  const nav = useNav();
  const { center, member, showSignIn, signIn } = usePersonalCenter();
  useReturned(center.reread);
  // Until there is data, the empty object keeps the destructuring from throwing and leaves these
  // fields undefined.
  const { userRoleDtoList, userUnreadMessageNum, customerServicePhone } = center.data ?? {};
  const userInfo = useUserInfo();

  const openOther = ({ routerPath }: (typeof otherData)[number]) => {
    // The customer service tile has no path, so it calls. Without data the number passed is ''.
    if (routerPath) nav.open(routerPath);
    else void callPhone(customerServicePhone ?? '');
  };
  // Writes the new sign-in count and date into the held data without another request. Both spreads
  // are needed: one keeps the rest of the centre's data, the other the member's remaining fields.
  // With no member, userCenterDto is set to undefined.
  const changeContinueSign = (continueSign: number, lastSignDate: number) =>
    center.setData({
      ...center.data,
      userCenterDto: member && { ...member, continueSign, lastSignDate },
    });

  // In the roles card the spinner, the retry and the grid are independent siblings, so tiles still
  // in center.data stay visible beside either of the others. Pulling down and Retry both run
  // center.reload. The modal is mounted only while signIn is set.
  return (
    <Screen scroll onRefresh={center.reload} statusBar="light" style={styles.page}>
      <ProfileHeader
        userInfo={userInfo}
        member={member}
        openProfile={() => nav.open('MyInformationPage')}
        showSignIn={showSignIn}
      />
      <Shortcuts unread={String(userUnreadMessageNum) === '0'} />
      <Card title="我的角色" hint="加入我们成为合伙人">
        <View style={styles.roles}>
          {center.state === 'loading' && <ActivityIndicator color={colors.textFaint} />}
          {center.state === 'failed' && <Retry onPress={center.reload} />}
          <BadgeGridMenu
            dataArray={userRoleDtoList ?? []}
            num={3}
            click={(tile) => enterRole(nav, tile)}
            iconStyle={styles.roleIcon}
            textStyle={styles.label}
          />
        </View>
      </Card>
      <Card title="其他" style={styles.others}>
        <BadgeGridMenu
          dataArray={otherData}
          num={5}
          click={openOther}
          iconStyle={styles.otherIcon}
          textStyle={styles.label}
        />
      </Card>
      {signIn && <SignInModal {...signIn} changeContinueSign={changeContinueSign} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(20) },
  // As high as its two rows of tiles, so that nothing jumps when they come.
  roles: { justifyContent: 'center', minHeight: scaleSize(184), paddingBottom: scaleSize(16) },
  roleIcon: { width: scaleSize(44), height: scaleSize(44), borderRadius: 0 },
  others: { paddingBottom: scaleSize(16) },
  otherIcon: { width: scaleSize(30), height: scaleSize(30), borderRadius: 0 },
  label: { color: colors.text },
});
