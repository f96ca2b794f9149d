/*
 * Lists users recommended for following, each on a card with a follow button and up to three of
 * their posts. Every page that arrives passes through noting, which is told who is followed
 * already, and then fills the list. A tap on the button goes to turn first, and the row is
 * rewritten only once that has succeeded.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { RecommendedUser } from '@/api/cloud/cloudFeeds';
import { useNewest } from '@/core/hooks/useNewest';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { Avatar } from '@/widgets/post/Avatar';
import { Cover } from '@/widgets/post/cards/Cover';
import { FollowButton } from '@/widgets/post/FollowButton';
import { noting, turn } from '@/widgets/post/knownStates';

/**
 * Three pictures share what is left of the width: 12 on both sides of the list, 12 of padding on
 * both sides of the card and two gaps of 12 make 72. On a screen 375 wide each is (375 - 72) / 3 =
 * 101. A change to any of those spacings has to be made here too.
 */
const side = (SCREEN_WIDTH - 72) / 3;

export default function RecommendAttention() {
  const { open } = useNav();
  const list = usePagedList({
    load: (page) =>
      noting(HttpClient.get('cloudStoreCommon/recommendFollowUserGet', page), (data) =>
        (data.cloudStoreRecommendFollowUserDtoList ?? []).map(({ id, isFollow }) => [
          'follow',
          id,
          isFollow !== 0,
        ]),
      ),
    rows: (data) => data.cloudStoreRecommendFollowUserDtoList,
    keyOf: ({ id }) => id,
  });
  // Works in one direction: a user whose isFollow isn't 0 returns before turn is called, so a tap
  // here can't unfollow. If turn gives false the list stays as it was. Otherwise just the matching
  // user is copied with isFollow 1, and the other rows keep their identity.
  const follow = useNewest(async ({ id, isFollow }: RecommendedUser) => {
    if (isFollow !== 0 || !(await turn('follow', id, true))) return;
    list.change((users) => users.map((user) => (user.id === id ? { ...user, isFollow: 1 } : user)));
  });
  // The length is turned into a boolean before it decides on the row of posts, because a bare 0
  // would be rendered as text outside a Text, which React Native doesn't allow.
  return (
    <Screen>
      <PagedList list={list} gap={10} edge={12} firstRows={5} empty={false} onRefresh={list.start}>
        {(user) => (
          <View style={styles.card}>
            <View style={styles.row}>
              <Avatar uri={user.userAvatarUrl} size={24} />
              <View style={styles.texts}>
                <Text variant="body" bold numberOfLines={1}>
                  {user.userNickName}
                </Text>
                <Text variant="note" numberOfLines={1}>
                  {user.userIntroduct}
                </Text>
              </View>
              <FollowButton followed={user.isFollow !== 0} onPress={() => follow(user)} />
            </View>
            {!!user.cloudStoreSimpleNewsInfoDtoList?.length && (
              <View style={styles.posts}>
                {user.cloudStoreSimpleNewsInfoDtoList.slice(0, 3).map(({ newsId, pictureUrl }) => (
                  <TouchableOpacity
                    key={newsId}
                    accessibilityRole="button"
                    accessibilityLabel={`${user.userNickName}的动态`}
                    activeOpacity={0.9}
                    onPress={() => open('InformationDetailsPage', { newsId: String(newsId) })}
                  >
                    <Cover uri={pictureUrl} width={side} height={side} radius={4} />
                  </TouchableOpacity>
                ))}
              </View>
            )}
          </View>
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderRadius: 8, backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 1 },
  posts: { flexDirection: 'row', gap: 12 },
});
