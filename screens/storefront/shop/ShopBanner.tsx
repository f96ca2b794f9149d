/*
 * Shows the head of the shop: the station's name, photo, hours and notice, a button that collects
 * it, and an entrance to its life circle. Everything shown comes from `shop`; the banner keeps no
 * copy of the collected state but reports a change through `onCollected` and waits for the new
 * props. The space at its foot is where the tab bar is drawn over it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { Shop } from '@/api/shopping/storefront';
import { now } from '@/core/clock';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { ReportedMark, VeiledPicture, WhiteButton } from '../pictureHead';
import { raisedBar } from '../raisedBar';
import { isOpenAt } from './businessHours';

type Props = {
  shop: Shop;
  back: () => void;
  onMore: () => void;
  onCollected: (collected: boolean) => void;
};

export function ShopBanner({ shop, back, onMore, onCollected }: Props) {
  const { open } = useNav();
  const station = shop.serviceStationSimpleDto;
  const ofStation = { serviceStationId: station.id };
  // `now` is passed uncalled, so useState runs it once, on mount. The badge therefore tells
  // whether the station was open on entering and doesn't change while the page stays up.
  const [enteredAt] = useState(now);
  const isOpen = isOpenAt(shop.businessHours, enteredAt);
  // Anything but 0 counts as collected, also a missing value.
  const collected = shop.focusOn !== 0;
  // The request carries only the station's id, the same for collecting and for undoing it, so it
  // can't say which state is wanted. Sending it twice could undo the first, which is why
  // `makeSure` gets a way to ask whether it has already worked.
  const [collect] = useSubmit(async () => {
    const { state } = await makeSure({
      key: `collected ${station.id}`,
      send: (how) => HttpClient.post('station/serviceStationFocusOrNot', ofStation, how),
      isDone: async () => {
        const { data } = await HttpClient.get('stationProduct/serviceStationShopInit', ofStation);
        // Done means that the server's state differs from the one shown when the button was
        // pressed. If `collected` was false and the server now says 1, true !== false gives true;
        // if it still says 0, the result is false. A reply without data doesn't count as done.
        return data && (data.focusOn !== 0) !== collected;
      },
    });
    // The shop changes only after a 200, so the button never runs ahead of the server.
    if (state === 200) onCollected(!collected);
  });
  // Used for both ends of the gradient, which makes the button one flat colour.
  const face = collected ? colors.page : colors.price;

  // The background picture is passed on only if the station has a photo too. The reported mark and
  // the entrance compare with 0 strictly, so a missing value shows neither.
  return (
    <View style={styles.banner}>
      <VeiledPicture
        uri={station.shopPhotosUrl && station.backgroundMapUrl}
        style={styles.ground}
      />
      <ScreenBar
        back={back}
        tint={colors.textOnAccent}
        style={styles.bar}
        right={<WhiteButton icon="more_dian2" label="更多" onPress={onMore} />}
      />
      <View style={styles.station}>
        <View style={styles.photo}>
          <SquarePicture uri={station.shopPhotosUrl} side={scaleSize(54)} />
          <Text variant="tiny" color="white" style={[styles.badge, !isOpen && styles.closed]}>
            {isOpen ? '营业' : '打烊'}
          </Text>
        </View>
        <View style={styles.texts}>
          <View style={styles.named}>
            <Text variant="header" color="white" bold numberOfLines={1} style={styles.name}>
              {station.shopName}
            </Text>
            {shop.operationType === 0 && <ReportedMark />}
          </View>
          <Text variant="small" color="white">
            营业时间：{shop.businessHours}
          </Text>
        </View>
        <GradientButton
          click={collect}
          gradientColor1={face}
          gradientColor2={face}
          formbtnStyle={styles.collect}
          fontStyle={[styles.collectText, collected && styles.collectedText]}
        >
          {collected ? '已收藏' : '收藏'}
        </GradientButton>
      </View>
      {!!station.serviceStationNotice && (
        <Text variant="small" color="white" numberOfLines={2} style={styles.notice}>
          {station.serviceStationNotice}
        </Text>
      )}
      {shop.enabledState === 0 && (
        <DebouncedTouchable
          accessibilityLabel="进入生活圈"
          style={styles.entrance}
          Click={() => open('ACertainCircleOfLife', ofStation)}
        >
          <Image source={pictures.img_life} style={styles.life} />
        </DebouncedTouchable>
      )}
    </View>
  );
}

const side = 16;
/**
 * The full width less both margins. The entrance picture keeps the ratio 343 to 60 at this width:
 * a screen 375 wide gives 343 and a height of 60, a screen 407 wide gives 375 and about 65.6.
 */
const width = SCREEN_WIDTH - 2 * side;

/**
 * The banner's bottom padding includes `raisedBar.height` because ShopTabs moves up by just that
 * much; change one without the other and the tabs cover the banner's last line or leave a gap.
 */
const styles = StyleSheet.create({
  banner: { paddingBottom: raisedBar.height + space.edge },
  ground: { bottom: 0 },
  bar: { backgroundColor: 'transparent' },
  station: { flexDirection: 'row', alignItems: 'center', gap: space.gap, marginHorizontal: side },
  photo: { borderRadius: 6, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderTopLeftRadius: 6,
    backgroundColor: colors.price,
  },
  closed: { backgroundColor: colors.disabled },
  texts: { flex: 1, gap: 6 },
  named: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  collect: { width: scaleSize(60), height: scaleSize(26) },
  collectText: { fontSize: type.small },
  collectedText: { color: colors.textFaint },
  notice: { marginTop: space.gap, marginHorizontal: side, lineHeight: scaleSize(17) },
  entrance: { marginTop: space.gap, marginHorizontal: side },
  life: { width, height: (width * 60) / 343 },
});
