import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { roles } from '@/api/common/roles';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { BuyButtons } from '@/widgets/product/BuyButtons';
import type { Goods } from './goods';
import type { Buying } from './useBuying';

type Props = { goods: Goods; collect: () => void; buying: Buying };

export function BottomBar({ goods, collect, buying }: Props) {
  const nav = useNav();
  const insets = useSafeAreaInsets();
  const [contact] = useSubmit(() => contactSeller(nav, goods));
  const { purchase } = goods;
  const chat = <BarIcon icon="icon_kefu_03" label={purchase ? '咨询' : '客服'} press={contact} />;
  const collected = goods.focusState !== 0;
  return (
    <View style={[styles.bar, { paddingBottom: 6 + insets.bottom }]}>
      <View style={styles.icons}>
        {purchase ? <BarIcon icon="icon_dingdan1" label="进货单" press={buying.openCart} /> : chat}
        <BarIcon
          icon={collected ? 'icon_shoucang' : 'shoucang1'}
          label="收藏"
          color={collected ? colors.price : undefined}
          press={collect}
        />
        {purchase ? chat : <BarIcon icon="gouwuche" label="购物车" press={buying.openCart} />}
      </View>
      <BuyButtons buttons={buying.buttons} soldOut={buying.soldOut} style={styles.buttons} />
    </View>
  );
}

async function contactSeller(nav: Nav, goods: Goods) {
  const { productId, cloudStoreId } = goods.asked;
  const userRole = goods.purchase ? roles.station : roles.customer;
  const user = await DeviceStorage.get<{ userId: string }>('userInfo');
  const reply = await HttpClient.post('chatMessage/contactProductSeller', {
    cloudStoreId,
    productId,
    userRole,
    userSubjectId: goods.purchase ? goods.serviceStationId : (user?.userId ?? ''),
  });
  if (reply.state !== 200) return;
  nav.push('ChatPage', { item: reply.data, productId, cloudStoreId, userRole });
}

type IconProps = { icon: IconName; label: string; color?: string; press: () => void };

function BarIcon({ icon, label, color = colors.textSoft, press }: IconProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      style={styles.icon}
      onPress={press}
    >
      <IconFont name={icon} size={scaleSize(18)} color={color} />
      <Text style={[styles.iconLabel, { color }]}>{label}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingTop: 6,
    paddingRight: 12,
    backgroundColor: colors.surface,
    boxShadow: '0 -1px 6px rgba(0,0,0,0.08)',
  },
  icons: { flex: 1, flexDirection: 'row' },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  iconLabel: { marginTop: 3, fontSize: type.tiny },
  buttons: { flex: 1 },
});
