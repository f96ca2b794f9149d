/*
 * Draws the coloured top of the personal page: a bar with the settings button, then avatar, name,
 * level and sign-in button in one row. The data and the profile and sign-in actions come from My
 * as props; only the settings button navigates by itself. No state is kept, and the layout has to
 * hold while member is still undefined.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import type { Member } from '@/api/personal/personalCenter';
import { clip } from '@/core/format/clip';
import type { UserInfo } from '@/core/hooks/useUserInfo';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { pictureSource } from '@/widgets/kit/pictures/pictureSource';
import { Avatar } from '@/widgets/post/Avatar';

type Props = {
  userInfo: UserInfo;
  /**
   * While this is undefined the level line shows the default picture, no name and no dark backing.
   */
  member?: Member;
  openProfile: () => void;
  showSignIn: () => void;
};

export function ProfileHeader({ userInfo, member, openProfile, showSignIn }: Props) {
  const { open } = useNav();
  // Built ahead of the layout because ScreenBar takes it as a prop.
  const settings = (
    <DebouncedTouchable aria-label="设置" hitSlop={12} Click={() => open('SettingPage')}>
      <IconFont name="shezhi" size={scaleSize(20)} color={colors.textOnAccent} />
    </DebouncedTouchable>
  );
  // The avatar and the name both open the profile. The level picture falls back with || and not
  // ??, so an empty string gives the default one too.
  return (
    <ImageBackground source={pictures.img_my_bg} imageStyle={styles.picture} style={styles.ground}>
      <ScreenBar right={settings} style={styles.bar} />
      <View style={styles.row}>
        <Avatar
          uri={userInfo.userAvatarUrl}
          size={60}
          label="头像"
          onPress={openProfile}
          style={styles.avatar}
        />
        <View style={styles.names}>
          <DebouncedTouchable style={styles.name} Click={openProfile}>
            <Text variant="header" color="white" bold numberOfLines={1}>
              {clip(userInfo.userNickName, 8)}
            </Text>
            <IconFont name="right_icon" size={scaleSize(8)} color={colors.textOnAccent} />
          </DebouncedTouchable>
          <View style={[styles.level, !member && styles.unknown]}>
            <Image
              source={pictureSource(member?.levelPicture || 'img_my_level_default')}
              style={styles.mark}
            />
            <Text variant="note" color="white">
              {member?.levelName}
            </Text>
          </View>
        </View>
        <DebouncedTouchable hitSlop={8} style={styles.signIn} Click={showSignIn}>
          <Image source={pictures.my_icon_jibi} style={styles.coin} />
          <Text variant="body" color="price" bold>
            签到
          </Text>
        </DebouncedTouchable>
      </View>
    </ImageBackground>
  );
}

/**
 * Spread into the styles that lie in a row, so it has to stand before them. as const keeps 'row'
 * and 'center' literal; widened to string they would not fit the style types.
 */
const line = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The bottom padding of 62 makes room for the Shortcuts card, whose top margin is -42: 62 - 42 =
 * 20 scaled units stay free below the row, so change the two together. signIn is rounded on the
 * left only, by half its height of 30, and touches the right edge because row has no right
 * padding. maxWidth holds a long name within names, which doesn't stretch its children.
 */
const styles = StyleSheet.create({
  ground: { paddingBottom: scaleSize(62), backgroundColor: colors.price },
  // Not 100%, which on phones leaves out the padding.
  picture: { width: 'auto', height: 'auto' },
  bar: { backgroundColor: 'transparent' },
  row: { ...line, gap: scaleSize(12), paddingLeft: scaleSize(18) },
  avatar: { borderRadius: scaleSize(34), borderWidth: 2, borderColor: 'rgba(255,255,255,0.7)' },
  names: { flex: 1, alignItems: 'flex-start', gap: scaleSize(6) },
  name: { ...line, gap: 6, maxWidth: '100%' },
  level: {
    ...line,
    gap: 4,
    height: scaleSize(20),
    paddingLeft: 4,
    paddingRight: 9,
    borderRadius: scaleSize(10),
    backgroundColor: 'rgba(0,0,0,0.16)',
  },
  unknown: { backgroundColor: 'transparent' },
  mark: { width: scaleSize(15), height: scaleSize(15) },
  signIn: {
    ...line,
    gap: 5,
    height: scaleSize(30),
    paddingLeft: 7,
    paddingRight: scaleSize(14),
    borderTopLeftRadius: scaleSize(15),
    borderBottomLeftRadius: scaleSize(15),
    backgroundColor: colors.surface,
  },
  coin: { width: scaleSize(19), height: scaleSize(19) },
});
