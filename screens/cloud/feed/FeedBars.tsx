/*
 * Holds the two rows of tabs that steer the feed: the upper one picks a side, between a search
 * icon and the viewer's avatar, and the lower one picks the order of posts. Neither keeps what is
 * chosen; each draws the value it is given and reports a tap through choose, so the owner of that
 * state decides what is loaded.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { UserInfo } from '@/core/hooks/useUserInfo';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { Avatar } from '@/widgets/post/Avatar';
import { openCloudPage } from '@/widgets/post/cards/postParts';
import { UnderlinedTabs } from '../UnderlinedTabs';
import { orders, sides, type Order, type Side } from './useFeed';

/**
 * Shared with the search box above the posts, so that both ways in open the page with the same
 * source.
 */
export const openSearch = (nav: Nav) => nav.open('SearchPage', { source: 'cloud' });

type TopProps = {
  side: Side;
  choose: (side: Side) => void;
  showSearchIcon: boolean;
  viewer: UserInfo;
};

/**
 * The slot on the left keeps its width when the icon is hidden. Without it, space-between would
 * push the tabs to the left edge each time the icon goes.
 */
export function TopBar({ side, choose, showSearchIcon, viewer }: TopProps) {
  const nav = useNav();
  return (
    <View style={styles.top}>
      <View style={styles.slot}>
        {showSearchIcon && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="搜索"
            hitSlop={12}
            onPress={() => openSearch(nav)}
          >
            <IconFont name="search" size={scaleSize(18)} />
          </TouchableOpacity>
        )}
      </View>
      <UnderlinedTabs
        names={sides}
        chosen={side}
        choose={choose}
        variant="large"
        chosenVariant="header"
      />
      <Avatar
        uri={viewer.userAvatarUrl}
        size={28}
        label="我的云秀"
        onPress={() => openCloudPage(nav, viewer.userId)}
      />
    </View>
  );
}

export function OrderBar({ order, choose }: { order: Order; choose: (order: Order) => void }) {
  return (
    <UnderlinedTabs
      names={orders}
      chosen={order}
      choose={choose}
      variant="label"
      chosenVariant="large"
      style={styles.orders}
    />
  );
}

/**
 * The padding counts towards the height, so the row itself gets headerHeight less statusBarHeight.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: headerHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: space.edge,
    backgroundColor: colors.surface,
  },
  slot: { width: scaleSize(28) },
  orders: { justifyContent: 'flex-start', backgroundColor: colors.surface },
});
