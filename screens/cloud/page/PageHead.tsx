/*
 * Draws the top of a user's cloud page from one `CloudUser`: banner, avatar, buttons, name,
 * signature and counts. It keeps no copy of the record. Edits made below it, in the signature or
 * on the star cover page, come back through `amend`, and the head redraws from the changed record.
 * `own` then decides between the owner's controls and a visitor's, so everything that depends on
 * it waits until both the record and the viewer are known.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudUserCenter } from '@/api/cloud/cloudPage';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Avatar } from '@/widgets/post/Avatar';
import { OwnSignature, Signature } from './Signature';
import type { CloudUser } from './useCloudUser';

/**
 * Keeps the proportion 160 to 375 at any screen width, in whole units: a screen 390 wide gives
 * 166.4, rounded to 166.
 */
export const bannerHeight = Math.round((SCREEN_WIDTH * 160) / 375);
export const bareBanner = '#A9ADB5';

/** The top of a cloud page. It is as high before its record has come as after. */
export function PageHead({ user }: { user: CloudUser }) {
  const { open } = useNav();
  const { record, own, amend } = user;
  // The record and the viewer's id are read separately and may arrive in either order. `own` is
  // tested against undefined because false is a valid answer; treating undefined as false would
  // briefly offer owners a follow button for themselves.
  const known = record && own !== undefined;
  const signature = record?.userIntroduct ?? '';
  // 1 opens the list of those whom the user follows, 0 the list of fans. Both counts below use it,
  // and both pass undefined instead for a visitor.
  const openList = (fansOrFollow: 0 | 1) =>
    open('AttentionFans', { userId: user.userId, fansOrFollow });

  return (
    <View style={styles.head}>
      <View style={styles.banner}>
        {!!record?.backgroudPictureUrl && (
          <Picture uri={record.backgroudPictureUrl} style={styles.banner} />
        )}
        <LinearGradient colors={['rgba(0,0,0,0.35)', 'rgba(0,0,0,0)']} style={styles.shade} />
      </View>
      <View style={styles.row}>
        <Avatar uri={record?.userAvatarUrl} size={60} style={styles.avatar} />
        {known && <Buttons user={user} record={record} />}
      </View>
      <View style={styles.texts}>
        {known && (
          <>
            <Text variant="header" bold>
              {record.userNickName}
            </Text>
            {own ? (
              <OwnSignature
                saved={signature}
                onSaved={(userIntroduct) => amend({ userIntroduct })}
              />
            ) : (
              <Signature saved={signature} />
            )}
            <View style={styles.counts}>
              <Count
                count={record.followNum}
                of="关注"
                onPress={own ? () => openList(1) : undefined}
              />
              <Count
                count={record.fansNum}
                of="粉丝"
                onPress={own ? () => openList(0) : undefined}
              />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Takes the record as its own prop because `PageHead` has already checked that it exists;
 * `user.record` may still be undefined by its type.
 */
function Buttons({ user, record }: { user: CloudUser; record: CloudUserCenter }) {
  const { open } = useNav();
  // `own` can't be undefined here, since `PageHead` waits for it. False therefore really means a
  // visitor.
  if (user.own) {
    return (
      <View>
        <GradientButton
          formbtnStyle={styles.face}
          fontStyle={styles.label}
          click={() =>
            open('StarCoverPage', {
              starListPicture: record.starListPicture,
              // Runs when the cover page is left, even with an unchanged key, and once more if a
              // save ends after that. With the key in the record, the next opening starts from the
              // new cover.
              returnStarPictureId: (starListPicture) => user.amend({ starListPicture }),
            })
          }
        >
          星光榜封面
        </GradientButton>
      </View>
    );
  }
  // Any `isFollow` other than 0 counts as followed. The grey face is a plain view, so nobody can
  // unfollow here; it replaces the button once `user.follow` has succeeded and amended the record
  // to 1.
  return (
    <View style={styles.buttons}>
      {record.isFollow === 0 ? (
        <GradientButton formbtnStyle={styles.face} fontStyle={styles.label} click={user.follow}>
          + 关注
        </GradientButton>
      ) : (
        <View style={[styles.face, styles.grey]}>
          <Text variant="body" color="faint">
            已关注
          </Text>
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="发私信"
        style={[styles.face, styles.grey, styles.chat]}
        onPress={user.chat}
      >
        <IconFont name="liuyan-active" size={scaleSize(15)} color={colors.textSoft} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Without `onPress` the count is bare text and has no button role, which is how a visitor gets it.
 * Screen readers then announce nothing that can't be pressed.
 */
function Count({ count, of, onPress }: { count: number; of: string; onPress?: () => void }) {
  const text = (
    <Text variant="small" color="faint">
      <Text variant="large" bold>
        {count}
      </Text>{' '}
      {of}
    </Text>
  );
  if (!onPress) return text;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress}>
      {text}
    </TouchableOpacity>
  );
}

/**
 * The negative margin of `row` pulls the avatar up over the banner's lower edge. `texts` has a
 * minimum height so that the content below doesn't jump when the name, signature and counts
 * appear. `chat` has to come after `face` in a style array, because it overrides the width of 96
 * with 46.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: colors.surface },
  banner: { width: SCREEN_WIDTH, height: bannerHeight, backgroundColor: bareBanner },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: bannerHeight / 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: -scaleSize(18),
    paddingHorizontal: space.edge,
  },
  avatar: { padding: 2, borderRadius: scaleSize(32), backgroundColor: colors.surface },
  buttons: { flexDirection: 'row', gap: 8 },
  face: { width: scaleSize(96), height: scaleSize(30), borderRadius: scaleSize(15) },
  label: { fontSize: type.body },
  grey: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.page },
  chat: { width: scaleSize(46) },
  texts: { gap: 8, minHeight: scaleSize(102), padding: space.edge, paddingBottom: 4 },
  counts: { flexDirection: 'row', gap: 24 },
});
