/*
 * Lays a small menu over the shop with three ways on: a chat with the seller, a report on the
 * station, and the cart. Whether it is open is the caller's state, so both the backdrop and each
 * entry work by calling `close`. The chat needs a goods item and a stored user, which are looked
 * up only when its entry is pressed.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

import { roles } from '@/api/common/roles';
import type { Shop, StationGoods } from '@/api/shopping/storefront';
import type { UserInfo } from '@/core/hooks/useUserInfo';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { reportStation } from '../reportStation';

type Props = {
  shop: Shop;
  /** The server finds the station's chat by one of its goods. */
  firstGoods: () => StationGoods | undefined;
  close: () => void;
};

async function contact(nav: Nav, goods: StationGoods | undefined) {
  const user = await DeviceStorage.get<UserInfo>('userInfo');
  // Without a listed goods item, or without a stored user id, it ends here: no request is sent and
  // no message shown. An empty shop is such a case, as `firstGoods` then gives undefined.
  if (!goods || !user?.userId) return;
  const reply = await HttpClient.post('chatMessage/contactProductSeller', {
    productId: goods.productId,
    userRole: roles.customer,
    userSubjectId: user.userId,
  });
  // The chat page opens with the conversation from the reply, so any state other than 200 leaves
  // the user in the shop.
  if (reply.state === 200) nav.push('ChatPage', { item: reply.data });
}

export function MoreMenu({ shop, firstGoods, close }: Props) {
  const nav = useNav();
  // `as const` keeps the icon names as literal types instead of widening them to string. The
  // labels double as React keys and so must differ from each other.
  const entries = [
    { icon: 'liuyan2', label: '联系客服', run: () => contact(nav, firstGoods()) },
    {
      icon: 'icon_tousu',
      label: '举报商家',
      run: () => reportStation(nav, 'service', shop.serviceStationSimpleDto.id, shop.receiverId),
    },
    {
      icon: 'gouwuche',
      label: '购物车',
      run: () => nav.open('ShoppingCartPage', { source: 'service' }),
    },
  ] as const;
  return (
    <Overlay onBack={close} duration={120}>
      <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={close} />
      <View role="menu" style={styles.menu}>
        {entries.map(({ icon, label, run }) => (
          <TouchableOpacity
            key={label}
            accessibilityRole="button"
            style={styles.entry}
            onPress={() => {
              // The menu is asked to close before the action starts, so it doesn't stay up while
              // `contact` waits for its reply. `run` belongs to this render and keeps its `nav`
              // and `shop` even when the menu is gone.
              close();
              void run();
            }}
          >
            <IconFont name={icon} size={scaleSize(16)} color={colors.textOnAccent} />
            <Text variant="label" color="white">
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: headerHeight - 10,
    right: space.edge,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(42),
    paddingHorizontal: 16,
  },
});
