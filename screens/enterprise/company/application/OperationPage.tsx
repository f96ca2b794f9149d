/*
 * Offers the two ways into a company account on top of a tall poster. Certifying asks the server
 * how the person stands, stores the role it reports, and lets entryFor choose between the form, a
 * page about the audit, and a toast after going back. The other way opens the scanner, which gets
 * this page's back as its refresh. Sizes in the layout derive from one unit, so picture, card and
 * button scale together.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import { consumerRoles } from '@/api/delivery/deliveryIssuing';
import { parcelRoles } from '@/api/station/parcels';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { showSystemToast } from '@/core/systemToast';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { blue } from '../look';
import { auditTitle } from './companyForm';
import { entryFor } from './entry';

/**
 * The role outlives this page in device storage. The certify action may write it twice, and the
 * later write counts.
 */
const keepRole = (role: number) => DeviceStorage.save('deliveryConsumerRole', role);

/** The two ways to a company's account: certify one's own, or join one by its code. */
export default function OperationPage({ back }: ScreenProps<'OperationPage'>) {
  const { isInFront, open } = useNav();
  const [certify] = useSubmit(async () => {
    const { data } = await HttpClient.get('delivery/common/deliveryConsumerInit', {
      deliveryConsumerRole: consumerRoles.personal,
    });
    // The reply can arrive after the person has moved on. Stopping here keeps a late answer from
    // storing a role or opening a page over another screen.
    if (!data || !isInFront()) return;
    // This is awaited before the switch, so that the accepted staff case below can overwrite the
    // stored value without the two writes racing.
    await keepRole(data.deliveryConsumerRole);
    const { approvalRecommend } = data;
    // A standing without an entry gives undefined, which matches no case: an applyState of 0, for
    // one, stores the role and then ends with no page and no toast. The two staff cases go back
    // first and toast afterwards, so the message shows over the page returned to.
    switch (entryFor(data)) {
      case 'form':
        return open('ApplyCompanyPage');
      case 'underReview':
        return open('AuditingPage', { title: auditTitle, status: '审核中' });
      case 'refused':
        return open('AuditingPage', { title: auditTitle, status: '审核失败', approvalRecommend });
      case 'acceptedStaff':
        await keepRole(2);
        back();
        return showSystemToast('你的申请已通过，请刷新后重新切换到企业版');
      case 'waitingStaff':
        back();
        return showSystemToast('你的申请已提交，正在审核中');
    }
  });

  return (
    <>
      <Screen scroll statusBar="light" background={posterFoot}>
        <View>
          <Image source={pictures.img_yunyin_kuaisong_01} style={styles.poster} />
          <ImageBackground
            source={pictures.img_yunyin_kuaisong_02}
            style={styles.card}
            imageStyle={styles.cardSize}
          >
            <DebouncedTouchable Click={certify}>
              <ImageBackground
                source={pictures.icon_anniu}
                style={styles.button}
                imageStyle={styles.buttonSize}
              >
                <Text variant="large" color="white" bold>
                  认证企业
                </Text>
              </ImageBackground>
            </DebouncedTouchable>
            <DebouncedTouchable
              style={styles.scan}
              Click={() =>
                open('ScanScreen', { userRole: parcelRoles.station, source: 'f_b', refresh: back })
              }
            >
              <Text variant="label" color={blue}>
                验证企业编码
              </Text>
            </DebouncedTouchable>
          </ImageBackground>
        </View>
      </Screen>
      <ScreenBar back={back} tint={colors.textOnAccent} style={styles.bar} />
    </>
  );
}

const posterFoot = '#EAF6FF';
/**
 * Lengths are written for a screen 375 wide and multiplied by this. On a screen 390 wide the unit
 * is 1.04, so the card becomes 368.16 wide and the poster 1020.24 high.
 */
const unit = SCREEN_WIDTH / 375;
/**
 * These two sizes are shared because an ImageBackground needs them twice, once for the box and
 * once for the image within it.
 */
const cardSize = { width: 354 * unit, height: 366 * unit };
const buttonSize = { width: 270 * unit, height: 50 * unit };

/**
 * The card is positioned from the bottom of the view that the poster stretches, so it stays at the
 * same spot of the picture on any width. The bar lies over the page as a sibling of the screen,
 * not as part of its scrolled content.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, backgroundColor: 'transparent' },
  poster: { width: SCREEN_WIDTH, height: 981 * unit },
  cardSize,
  buttonSize,
  card: {
    ...cardSize,
    position: 'absolute',
    bottom: 55 * unit,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 12 * unit,
  },
  button: { ...buttonSize, alignItems: 'center', justifyContent: 'center', paddingBottom: 4 },
  scan: { paddingHorizontal: 24, paddingVertical: 12 * unit },
});
