/*
 * Confirms a finished payment and offers two ways on: the list where the paid order can be found,
 * and a start page. The order number's first two digits and source2 together pick the list; with a
 * source2 the digits no longer matter. Below the red band comes a paged list of similar goods,
 * whose title appears only once there are rows. The band is the list's header, so it scrolls along
 * with the goods.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { RedBand, RedBar } from '@/widgets/kit/page/RedTop';
import { Screen } from '@/widgets/kit/page/Screen';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import { useGuessedGoods } from '@/widgets/product/useGuessedGoods';

type Props = ScreenProps<'PaySuccessPage'>;

/** A house deposit and an SMS top-up have no order to look at. */
const hasOrderList = (orderNum: string) => !/^0[78]/.test(orderNum);

/**
 * Takes the first rule that fits: source2, then the prefixes 03, 06 and 09. An order 0612 without
 * source2 opens the list with source e_c, while the same number with serviceStation opens
 * PurchaseOrderListPage.
 */
async function openOrderList(nav: Nav, { orderNum, source2 }: Props['params'], leave: () => void) {
  if (source2) {
    const route = source2 === 'serviceStation' ? 'PurchaseOrderListPage' : 'OrderListPage';
    nav.push(route, { userProductOrderSearchType: '', source: route });
  } else if (orderNum.startsWith('03')) {
    // The role is read from the device's storage, so this branch navigates only after that read; a
    // role that was never stored counts as 0.
    const deliveryConsumerRole = (await DeviceStorage.get<number>('deliveryConsumerRole')) ?? 0;
    // The list receives this page's own back as its refresh.
    nav.open('FastSendOrderList_c', { source: 'f_c', deliveryConsumerRole, refresh: leave });
  } else if (orderNum.startsWith('06')) nav.push('FastSendOrderList_c', { source: 'e_c' });
  else if (orderNum.startsWith('09')) nav.push('CompanyOrderList');
}

export default function PaySuccessPage({ params, back }: Props) {
  const nav = useNav();
  const { orderNum, source2 } = params;
  useLeave(params.refresh);
  const similar = useGuessedGoods({ guessLikeType: 1, orderNum }, !!source2);
  // False for an empty list, which hides the title and puts a bare View where the list would
  // otherwise show its own content for having nothing.
  const hasSimilar = useListed(similar, ({ rows }) => rows.length > 0);
  const band = (
    <RedBand style={styles.band}>
      <Image source={pictures.img_zhifu_success} style={styles.picture} />
      <Text variant="header" color="white" bold>
        支付成功
      </Text>
      <View style={styles.buttons}>
        {hasOrderList(orderNum) && (
          <PillButton
            look="filled"
            style={styles.button}
            onPress={() => openOrderList(nav, params, back)}
          >
            查看订单
          </PillButton>
        )}
        <PillButton
          look="filled"
          style={styles.button}
          onPress={() => nav.open(source2 === 'serviceStation' ? 'ServiceStationEnter' : 'Main')}
        >
          随便逛逛
        </PillButton>
      </View>
    </RedBand>
  );
  return (
    <Screen statusBar="light" bar={<RedBar title="收银台" back={back} />}>
      <PagedList
        list={similar}
        canRefresh={false}
        instead={hasSimilar ? undefined : <View />}
        header={
          <>
            {band}
            {hasSimilar && <SimilarTitle />}
          </>
        }
      >
        {(item, index) => <SimilarRow item={item} first={index === 0} />}
      </PagedList>
    </Screen>
  );
}

/**
 * Heights follow the screen's width, to keep the proportions of a 375 wide layout: on a 390 wide
 * screen the band is 390 * 250 / 375 = 260 high.
 */
const styles = StyleSheet.create({
  band: { height: (SCREEN_WIDTH * 250) / 375, paddingTop: scaleSize(6) },
  picture: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 130) / 375 },
  buttons: { flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(28) },
  button: {
    width: scaleSize(100),
    borderColor: colors.textOnAccent,
    backgroundColor: 'transparent',
  },
});
