/*
 * Draws the bar at the top of an author's page, with a back button, a share button and, further
 * down the page, the author's name and actions. It listens to no scrolling itself: the page passes
 * an animated offset that drives two fades, and a flag that decides whether the name is mounted at
 * all. What it shows and does for the author comes from the user object, which it shares with the
 * page's header.
 */
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { fading } from '@/core/hooks/useScrolled';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import { HttpClient } from '@/core/net/HttpClient';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Avatar } from '@/widgets/post/Avatar';
import { FollowButton } from '@/widgets/post/FollowButton';
import { useShareCode } from '@/widgets/post/sharing/useShareCode';
import { bannerHeight, bareBanner } from './PageHead';
import type { CloudUser } from './useCloudUser';

/** From this offset on the bar tells whose page it is. */
export const compactFrom = scaleSize(100);

/**
 * offset and compact belong together: the page sets compact past compactFrom, the very offset
 * where the fade of the name begins. If scaleSize(100) gives 100, that fade runs from 100 to 140.
 */
type Props = { user: CloudUser; offset: Animated.Value; compact: boolean; back: () => void };

/** Lies over the page, and takes the banner's place as that scrolls away. */
export function PageBar({ user, offset, compact, back }: Props) {
  // Until record is there, the bar has its plain ground, the back button and the share button. own
  // is compared with false further down because undefined means not yet known; testing for a falsy
  // value would offer owners to follow and chat with themselves for a moment.
  const { record, own, userId: cloudStoreId } = user;
  // share is handed a function and not a running request, and that function is built in the press
  // handler, so the code is fetched on a tap and not while drawing.
  const { share, dialog } = useShareCode();

  // The first fade ends at bannerHeight - headerHeight, where just a strip as high as the bar is
  // left of the banner. With a banner of 200 and a bar of 88 that is an offset of 112.
  return (
    <View style={styles.top}>
      <Animated.View
        style={[styles.ground, { opacity: fading(offset, 1, bannerHeight - headerHeight) }]}
      >
        {!!record?.backgroudPictureUrl && (
          <Picture uri={record.backgroudPictureUrl} style={styles.banner} />
        )}
        <View style={styles.veil} />
      </Animated.View>
      <ScreenBar
        back={back}
        tint={colors.textOnAccent}
        style={styles.clear}
        right={
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="分享"
            hitSlop={10}
            onPress={() =>
              share(() => HttpClient.get('cloudStore/shareCloudStore', { cloudStoreId }))
            }
          >
            <IconFont name="fenxiang" size={scaleSize(18)} color={colors.textOnAccent} />
          </TouchableOpacity>
        }
      >
        {compact && record && (
          <Animated.View
            style={[styles.row, { opacity: fading(offset, compactFrom, compactFrom + 40) }]}
          >
            <Avatar uri={record.userAvatarUrl} size={20} />
            <Text variant="label" color="white" bold numberOfLines={1} style={styles.name}>
              {clip(record.userNickName, 6)}
            </Text>
            {own === false && (
              <>
                <FollowButton followed={record.isFollow !== 0} onPress={user.follow} />
                <TouchableOpacity
                  accessibilityRole="button"
                  style={styles.chat}
                  onPress={user.chat}
                >
                  <Text variant="small">私信</Text>
                </TouchableOpacity>
              </>
            )}
          </Animated.View>
        )}
      </ScreenBar>
      {dialog}
    </View>
  );
}

/**
 * The ground is lower than the banner, so flex-end and the hidden overflow leave only the banner's
 * lowest part in view, the part that the page's own banner shows last. The banner keeps its full
 * height for that, and bareBanner is the ground's colour when there is no picture. In the row, the
 * name takes the spare width and so pushes the buttons to the right.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight },
  ground: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: bareBanner,
    overflow: 'hidden',
  },
  banner: { flexShrink: 0, width: SCREEN_WIDTH, height: bannerHeight },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.35)' },
  clear: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  chat: {
    justifyContent: 'center',
    height: scaleSize(24),
    paddingHorizontal: 12,
    borderRadius: scaleSize(12),
    backgroundColor: colors.page,
  },
});
