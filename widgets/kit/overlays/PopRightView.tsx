import { useContext, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { consumerRoles } from '@/api/delivery/deliveryIssuing';
import { clip } from '@/core/format/clip';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Beside } from './Beside';
import { Overlay, useOverlayProgress } from './Overlay';

export type DrawerHandle = { show: () => void; hide: () => void };

type Props = {
  ref?: Ref<DrawerHandle>;
  /**
   * "e_s": only the children; "e_d": the income beside the first entry; "f_c": a button that changes
   * the edition; any other: the plain drawer.
   */
  source?: string;
  userInfo?: { userNickName?: string; userAvatarUrl?: string };
  listData?: readonly { name: string; icon: IconName }[];
  onClickListNav?: (index: number) => void;
  todayIncoming?: string;
  /** 0: the personal edition. */
  deliveryConsumerRole?: number;
  switch?: () => void;
  /** Whether a press beside the drawer closes it. */
  transparentIsClick?: boolean;
  /** The user closed the drawer without a choice. */
  hide?: () => void;
  modalBoxBg?: string;
  /** Between the name and the menu, or the whole content for "e_s". */
  children?: ReactNode;
};

const customerMenu = [
  { name: '我的订单', icon: 'icon_dingdan1' },
  { name: '收费标准', icon: 'icon_shoufei' },
  { name: '个人合作协议', icon: 'icon_shouce' },
] as const;

/** A drawer that slides in from the right. It stays open when an entry is pressed. */
export function PopRightView({ ref, ...drawer }: Props) {
  const [shown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);
  if (!shown) return null;
  const close = () => {
    drawer.hide?.();
    setShown(false);
  };
  return (
    <Overlay duration={300} onBack={close}>
      <Drawer {...drawer} onClose={close} />
    </Overlay>
  );
}

function Drawer({
  source = 'f_c',
  userInfo,
  listData = customerMenu,
  onClickListNav,
  todayIncoming,
  deliveryConsumerRole,
  switch: onSwitch,
  transparentIsClick = true,
  modalBoxBg = colors.surface,
  children,
  onClose,
}: Omit<Props, 'ref'> & { onClose: () => void }) {
  const width = (SCREEN_WIDTH * (source === 'e_s' ? 304 : 260)) / 375;
  const lowerInset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const translateX = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [width, 0],
  });
  return (
    <View style={styles.screen}>
      <Beside disabled={!transparentIsClick} style={styles.beside} onPress={onClose} />
      <Animated.View
        style={[
          { width, paddingBottom: lowerInset, backgroundColor: modalBoxBg },
          { transform: [{ translateX }] },
        ]}
      >
        {source === 'e_s' ? (
          children
        ) : (
          <View style={styles.content}>
            <Image source={{ uri: userInfo?.userAvatarUrl }} style={styles.avatar} />
            <Text style={styles.name}>{clip(userInfo?.userNickName ?? '', 10)}</Text>
            {children}
            {listData.map(({ name, icon }, index) => (
              <DebouncedTouchable
                key={name}
                Click={() => onClickListNav?.(index)}
                style={styles.entry}
              >
                <IconFont
                  name={icon}
                  size={scaleSize(icon === 'ditie' ? 12 : 18)}
                  color={colors.textFaint}
                  style={styles.entryIcon}
                />
                <Text style={styles.entryName}>{name}</Text>
                {source === 'e_d' && index === 0 && (
                  <Text style={styles.income}>￥{todayIncoming}</Text>
                )}
              </DebouncedTouchable>
            ))}
          </View>
        )}
        {source === 'f_c' && (
          <View style={[styles.foot, { marginBottom: lowerInset }]}>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.85}
              style={styles.switch}
              onPress={onSwitch}
            >
              <Text style={styles.switchLabel}>
                {deliveryConsumerRole === consumerRoles.personal ? '切换至企业版' : '切换至个人版'}
              </Text>
            </TouchableOpacity>
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: 'rgba(0,0,0,0.6)' },
  beside: { flex: 1 },
  content: { alignItems: 'center', backgroundColor: colors.surface },
  avatar: {
    width: scaleSize(64),
    height: scaleSize(64),
    marginTop: scaleSize(60) + (SCREEN_HEIGHT / SCREEN_WIDTH > 1.8 ? statusBarHeight : 0),
    borderRadius: scaleSize(32),
    backgroundColor: colors.page,
  },
  name: {
    marginTop: 10,
    marginBottom: scaleSize(52),
    fontSize: type.header,
    color: colors.text,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    width: (SCREEN_WIDTH * 260) / 375 - 32,
    marginBottom: scaleSize(24),
  },
  entryIcon: { width: scaleSize(18), textAlign: 'center' },
  entryName: { flex: 1, marginLeft: scaleSize(7), fontSize: type.body, color: colors.text },
  income: { fontSize: type.body, color: colors.textFaint },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 38, alignItems: 'center' },
  switch: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(140),
    height: scaleSize(36),
    borderRadius: 18,
    backgroundColor: colors.link,
  },
  switchLabel: { fontSize: type.title, color: colors.textOnAccent },
});
