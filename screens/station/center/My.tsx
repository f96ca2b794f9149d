/*
 * Shows a station its own buying side: name and opening hours, purchase orders by stage, further
 * entries, and the products it looked at. One request supplies the data, and the render falls back
 * to empty values where something is missing. Collecting a footprint goes to the server first; the
 * answer is then written into the loaded data, from which the strip is drawn again, so the page
 * needs no second request.
 */
import { StyleSheet, View } from 'react-native';

import type { StationPersonalCenter } from '@/api/station/buyerCenter';
import { useNewest } from '@/core/hooks/useNewest';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Avatar } from '@/widgets/post/Avatar';
import { BusinessPill } from '../BusinessPill';
import { toggleCollected } from '../buyer/supplies';
import { EntryGrid } from '../EntryGrid';
import { Heading } from '../Heading';
import { FootprintStrip } from './FootprintStrip';

/**
 * The four stage tiles pass 1 to 4 here, and the heading above them passes an empty string instead
 * of a stage.
 */
const openPurchases = (nav: Nav, userProductOrderSearchType: number | '') =>
  nav.open('PurchaseOrderListPage', { userProductOrderSearchType });

/**
 * Made once, outside the component, so the navigation has to be handed to go as an argument. The
 * other tiles are built during render, because one of them needs the loaded data, and their go
 * closes over nav instead.
 */
const purchaseTiles = [
  { title: '待付款', img: 'icon_fw_wo_dai_fu', go: (nav: Nav) => openPurchases(nav, 1) },
  { title: '待发货', img: 'icon_fw_wo_dai_fa', go: (nav: Nav) => openPurchases(nav, 2) },
  { title: '待收货', img: 'icon_fw_wo_dai_shou', go: (nav: Nav) => openPurchases(nav, 3) },
  { title: '待评价', img: 'icon_fw_wo_dai_ping', go: (nav: Nav) => openPurchases(nav, 4) },
  {
    title: '退换/售后',
    img: 'icon_fw_wo_dai_shouhou',
    go: (nav: Nav) => nav.open('PurchaseAfterSaleOrderList'),
  },
];

/** The station as a buyer. */
export default function My() {
  const nav = useNav();
  const loaded = useLoaded<StationPersonalCenter>(
    () => HttpClient.get('serviceStationPersonalCenter/getPersonalCenter', {}),
    {},
  );
  // Both fallbacks keep the render going while there is no data: the texts stay blank, and an
  // empty list leaves out the strip under its heading.
  const center = loaded.data ?? {};
  const footprints = center.footprintProductSimpleDtoList ?? [];

  // Copies the data, the list and the matching entry instead of changing them in place. A product
  // that is listed twice is changed in both places. The callback reads center and footprints, and
  // a reply can arrive some renders after the press; written from an outdated copy, it would undo
  // another product's toggle that finished in between.
  const mark = useNewest((productId: string, isCollect: number) =>
    loaded.setData({
      ...center,
      footprintProductSimpleDtoList: footprints.map((each) =>
        each.id === productId ? { ...each, isCollect } : each,
      ),
    }),
  );
  // The state on show is looked up before the request, since toggleCollected needs it to work out
  // the new one when the reply names none.
  const collect = async (productId: string) => {
    const shown = footprints.find(({ id }) => id === productId);
    const isCollect = await toggleCollected(productId, shown?.isCollect);
    // The test is against undefined because 0 is a proper result: a product just given up yields 0
    // and must still be marked. After a failure nothing changes on the page.
    if (isCollect !== undefined) mark(productId, isCollect);
  };

  // Rebuilt on each render, so that the invitation tile follows isPendingInvite once the data has
  // come or been reloaded.
  const otherTiles = [
    { title: '收藏夹', img: 'icon_fw_wo_qitai_shou', go: () => nav.open('MyCollectServicesPage') },
    {
      title: '待处理邀约',
      img: 'icon_fw_wo_qitai_dai',
      isPendingInvite: center.isPendingInvite,
      go: () => nav.open('InvitationPage'),
    },
    { title: '我的供应商', img: 'icon_fw_wo_qitai_shang', go: () => nav.open('MySupplierPage') },
    { title: '优惠券', img: 'icon_fw_wo_qitai_quan', go: () => nav.open('DiscountsPage') },
  ];

  return (
    <Screen
      scroll
      fills={loaded}
      bar={<ScreenBar bold title="个人中心" />}
      onRefresh={loaded.reload}
    >
      <View style={styles.shop}>
        <Avatar uri={center.serviceStationUrl} size={48} />
        <View style={styles.facts}>
          <View style={styles.name}>
            <Text variant="large" bold numberOfLines={1} style={styles.shrinks}>
              {center.serviceStationName}
            </Text>
            <BusinessPill open={center.businessStatus !== 1} />
          </View>
          <Text variant="small" color="faint">
            营业时间：{center.businessTime}
          </Text>
        </View>
      </View>
      <View style={styles.cards}>
        <Heading title="采购订单" onMore={() => openPurchases(nav, '')} />
        <EntryGrid columns={5} entries={purchaseTiles} onPress={({ go }) => go(nav)} />
        <Heading title="其他" />
        <EntryGrid columns={4} entries={otherTiles} onPress={({ go }) => go()} />
        <Heading title="我的足迹" onMore={() => nav.open('MyFootPrintPage')} />
        {footprints.length > 0 && (
          <FootprintStrip products={footprints} onCollect={(id) => collect(id)} />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: scaleSize(80),
    paddingHorizontal: 16,
    backgroundColor: colors.surface,
  },
  facts: { flex: 1, gap: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  cards: { paddingHorizontal: space.edge, paddingBottom: space.edge },
});
