import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { TabFrame, type Tab } from './TabFrame';

const glyph = (name: IconName, size: number) =>
  function TabGlyph(_focused: boolean, tint: string) {
    return <IconFont name={name} size={scaleSize(size)} color={tint} />;
  };

const tabs: readonly Tab<'HomePage' | 'PurchasePage' | 'PurchaseOrderPage' | 'My'>[] = [
  {
    name: 'HomePage',
    label: '首页',
    icon: glyph('icon_fw_shouye', 18),
    screen: () => import('@/screens/station/dashboard/HomePage'),
  },
  {
    name: 'PurchasePage',
    label: '采购',
    icon: glyph('icon_fw_caigou', 17),
    screen: () => import('@/screens/home/categories/ClassifyPage'),
  },
  {
    name: 'PurchaseOrderPage',
    label: '进货单',
    icon: glyph('dingdan', 21),
    screen: () => import('@/screens/mall/cart/ShoppingCartPage'),
  },
  {
    name: 'My',
    label: '我的',
    icon: glyph('icon_fw_wode', 18),
    screen: () => import('@/screens/station/center/My'),
  },
];

/** A service station's workspace. */
export default function StationTabs() {
  return <TabFrame tabs={tabs} tint="#FE5A56" restingTint="#888888" />;
}
