/*
 * Sets out the five tabs of the customer's home and hands them to `TabFrame`, which draws them and
 * loads their screens. Each tab carries its own loader, icon and label. When the frame calls
 * `onComplete`, the code of the app's other routes is fetched ahead, so that it doesn't compete
 * with the tabs.
 */
import { Image, StyleSheet } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSecondBackLeaves } from '@/core/navigation/useSecondBackLeaves';
import { fetchAhead } from '@/platform/fetchAhead';
// The first frame is Home, so its code comes with the first script.
import '@/screens/home/Home';
import { routes } from './routes/all';
import { TabFrame, type Tab } from './TabFrame';

type MainTab = 'Home' | 'ShoppingMall' | 'CloudPage' | 'OrderList' | 'My';

/**
 * Makes a tab's icon from two glyphs. The frame calls the result with the tab's state and the tint
 * to use.
 */
const glyphs = (resting: IconName, focused: IconName) =>
  function TabGlyph(isFocused: boolean, tint: string) {
    return <IconFont name={isFocused ? focused : resting} size={scaleSize(20)} color={tint} />;
  };

const tabs: readonly Tab<MainTab>[] = [
  {
    name: 'Home',
    label: '首页',
    icon: glyphs('shouye', 'shouyesed'),
    // The import above has already brought this code, so the loader has nothing left to fetch.
    screen: () => import('@/screens/home/Home'),
  },
  {
    name: 'ShoppingMall',
    label: '商城',
    icon: glyphs('icon_mall_01', 'icon_mall_02'),
    screen: () => import('@/screens/mall/browsing/ShoppingMall'),
  },
  {
    name: 'CloudPage',
    label: '云秀',
    // Ignores state and tint: the picture looks the same whether its tab is chosen or not.
    icon: () => <Image source={pictures.icon_my_star2} style={styles.raised} />,
    screen: () => import('@/screens/cloud/feed/CloudPage'),
  },
  {
    name: 'OrderList',
    label: '订单',
    icon: glyphs('icon_dingdan', 'icon_order_02'),
    screen: () => import('@/screens/orders/order/OrderList'),
  },
  {
    name: 'My',
    label: '我的',
    icon: glyphs('user', 'usersed'),
    screen: () => import('@/screens/personal/my/My'),
  },
];

/**
 * Passes the loaders on without calling them here, and drops the result because the frame's
 * callback needs none.
 */
const fetchScreens = () => void fetchAhead(Object.values(routes).map(({ screen }) => screen));

/** The customer's home. */
export default function MainTabs({ params }: ScreenProps<'Main'>) {
  // Set on the frame and not on a tab, so it holds whichever tab is chosen.
  useSecondBackLeaves();
  return (
    <TabFrame
      tabs={tabs}
      opened={params}
      tint={accents.customer.main}
      restingTint={colors.text}
      onComplete={fetchScreens}
    />
  );
}

const styles = StyleSheet.create({
  raised: { width: scaleSize(75), height: scaleSize(49) },
});
