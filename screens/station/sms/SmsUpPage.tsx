/*
 * Shows how many text messages a station has left and creates orders for more. The loaded info
 * fills the page, a tap on a package stores its id, and the foot button turns that id into an
 * order whose number goes to the checkout page. Nothing is paid here, so an order made on this
 * page adds no messages by itself.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { SmsPackage } from '@/api/station/stationAdmin';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize, SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, tint } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** The station's balance of text messages, and the packages that top it up. */
export default function SmsUpPage({ params }: ScreenProps<'SmsUpPage'>) {
  const { isInFront, open } = useNav();
  // One value feeds the info request, the order and the records page, so the three can't differ in
  // the station they mean.
  const serviceStationId = params.serviceStationId ?? '';
  const info = useLoaded(() =>
    HttpClient.get('station/shortMessageInfo/:id', { id: serviceStationId }),
  );
  // Undefined until a package is tapped, and `topUp` relies on that to notice a missing choice.
  // Since the id is kept and not the offer, the highlight still fits after the list has been
  // loaded again.
  const [messageId, setMessageId] = useState<string>();
  useHeaderActions({ switchRight: () => open('UpCecordsPage', { serviceStationId }) });

  const [topUp] = useSubmit(async () => {
    // Stops before any request, so pressing the button without a choice creates no order.
    if (messageId === undefined) {
      ToastComponent.show('请选择套餐！');
      return;
    }
    // Only the station and the package are named. Neither the price nor the number of messages is
    // sent, so the figures on the card are for display.
    const reply = await HttpClient.post('order/create/serviceStationMessageOrderCreateInfo', {
      serviceStationId,
      messageId,
    });
    // The choice isn't cleared on a refusal, so the button can be pressed again for the same
    // package.
    if (reply.state !== 200) return;
    // The number is checked even after a 200, as the reply may lack it. `isInFront` is asked only
    // now because the user may have left the page while the request ran, and the checkout must not
    // open over another page.
    const { orderNum } = reply.data;
    // No list holds an unpaid top-up, so it can't be paid later.
    if (!orderNum || !isInFront()) return ToastComponent.show('短信充值未完成，请重新充值');
    open('CheckstandPage', { orderNum });
  });

  return (
    <Screen
      scroll
      loaded={info}
      foot={
        <FootButton color={accents.station.main} onPress={topUp}>
          确认充值
        </FootButton>
      }
    >
      {(shop) => (
        <>
          <View style={styles.top}>
            <View style={styles.shop}>
              {!!shop.serviceStationUrl && (
                <Image source={{ uri: shop.serviceStationUrl }} style={styles.avatar} />
              )}
              <Text variant="large" bold style={styles.fills}>
                {shop.serviceStationName}
              </Text>
            </View>
            <View style={styles.balance}>
              <Text variant="body" style={styles.fills}>
                短信余额
              </Text>
              <Text bold color={accents.station.main} style={styles.figure}>
                {shop.shortMessageNum}
              </Text>
              <Text variant="small">条</Text>
            </View>
          </View>
          <Text variant="title" bold accessibilityRole="header" style={styles.heading}>
            短信充值
          </Text>
          <View style={styles.packages}>
            {shop.serviceStationShortMessageLadderList?.map((offer) => (
              <Package
                key={offer.id}
                offer={offer}
                chosen={offer.id === messageId}
                onPress={() => setMessageId(offer.id)}
              />
            ))}
          </View>
        </>
      )}
    </Screen>
  );
}

type PackageProps = { offer: SmsPackage; chosen: boolean; onPress: () => void };

/**
 * Keeps no state of its own: the page compares ids and passes `chosen`, so tapping another package
 * also clears the earlier highlight. The role and `aria-checked` tell a screen reader what is
 * otherwise shown by colour alone.
 */
const Package = ({ offer, chosen, onPress }: PackageProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={chosen}
    style={[styles.package, chosen && styles.chosen]}
    onPress={onPress}
  >
    <Text variant="header" bold color={chosen ? 'white' : 'text'}>
      {offer.shortMessageNum}条
    </Text>
    <Text variant="note" color={chosen ? 'white' : 'soft'}>
      售价：{offer.shortMessagePrice}元
    </Text>
  </Pressable>
);

/**
 * Three packages share a row: the width is the screen less both edges and the two gaps, divided by
 * 3. It is rounded down because a total wider than the row would wrap the third card. With a
 * screen of 375, edges of 12 and gaps of 10 it would be 331 / 3 = 110.33, so 110.
 */
const styles = StyleSheet.create({
  top: { gap: space.edge, padding: space.edge, backgroundColor: colors.surface },
  shop: { flexDirection: 'row', alignItems: 'center', gap: space.gap },
  avatar: { width: scaleSize(44), height: scaleSize(44), borderRadius: scaleSize(22) },
  fills: { flex: 1 },
  balance: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 4,
    padding: space.edge,
    borderRadius: 8,
    backgroundColor: tint(accents.station.main),
  },
  figure: { fontSize: setSpText(24) },
  heading: { padding: space.edge, paddingTop: scaleSize(18) },
  packages: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.gap,
    paddingHorizontal: space.edge,
  },
  package: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: Math.floor((SCREEN_WIDTH - 2 * space.edge - 2 * space.gap) / 3),
    height: scaleSize(72),
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  chosen: { backgroundColor: accents.station.main },
});
