/*
 * Lays five entries side by side in a card that overlaps the header above it. Each opens its
 * screen directly except the address book, which goes through openAddressBook because stored
 * choices have to be dropped first.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { dropAddressChoices } from '@/core/storage/addressRecords';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Card } from '../Card';

async function openAddressBook(nav: Nav) {
  // Awaited so that the drop is finished before the screen opens; if it fails, the screen is not
  // opened.
  await dropAddressChoices();
  nav.open('AddressAdministrationPage', { source: 2, source3: 'my' });
}

export function Shortcuts({ unread }: { unread: boolean }) {
  const nav = useNav();
  // The source 'my' is the value that sideOf in sides.ts maps to the customer's side; another
  // value gives the station's roles and categories.
  return (
    <Card style={styles.bar}>
      <Shortcut name="我的钱包" glyph="icon_wo_money" onPress={() => nav.open('MyWalletPage')} />
      <Shortcut
        name="购物车"
        glyph="gouwuchesed"
        onPress={() => nav.open('ShoppingCartPage', { source: 'shoppingMall' })}
      />
      <Shortcut name="地址管理" glyph="icon_wo_add" onPress={() => openAddressBook(nav)} />
      <Shortcut
        name="退换/售后"
        glyph="icon_wo_shouhou"
        onPress={() => nav.open('AfterSaleOrderList')}
      />
      <Shortcut
        name="我的消息"
        glyph="icon_wo_news"
        dot={unread}
        onPress={() => nav.open('MyMsgHomePage', { source: 'my' })}
      />
    </Card>
  );
}

type Props = { name: string; glyph: IconName; dot?: boolean; onPress: () => void };

function Shortcut({ name, glyph, dot, onPress }: Props) {
  // The inner View is only as large as the icon, so the dot's absolute offsets count from the icon
  // and not from the whole entry.
  return (
    <DebouncedTouchable style={styles.shortcut} Click={onPress}>
      <View>
        <IconFont name={glyph} size={scaleSize(23)} color={colors.price} />
        {dot && <View aria-label="有未读消息" style={styles.dot} />}
      </View>
      <Text variant="small" color="text">
        {name}
      </Text>
    </DebouncedTouchable>
  );
}

/**
 * The negative margin lifts the bar into the header's bottom padding. flex on shortcut gives the
 * entries equal widths whatever their labels. The dot has fixed sizes, while the icon beside it is
 * scaled.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: scaleSize(-42) },
  shortcut: { flex: 1, alignItems: 'center', gap: scaleSize(7), paddingVertical: scaleSize(16) },
  dot: {
    position: 'absolute',
    top: -4,
    right: -6,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: colors.surface,
    backgroundColor: colors.price,
  },
});
