import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { FoundUser } from '@/api/cloud/cloudFeeds';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { Avatar } from '@/widgets/post/Avatar';
import { FollowButton } from '@/widgets/post/FollowButton';
import type { Fact } from '@/widgets/post/knownStates';

export const followFacts = (users: readonly FoundUser[] = []) =>
  users.map(({ userId, isFollow }): Fact => ['follow', userId, isFollow === 1]);

export const withFollow = (users: readonly FoundUser[], { userId }: FoundUser, followed: boolean) =>
  users.map((user) => (user.userId === userId ? { ...user, isFollow: Number(followed) } : user));

type Props = { user: FoundUser; name: string; onOpen: () => void; onFollow: () => void };

export function UserRow({ user, name, onOpen, onFollow }: Props) {
  return (
    <View testID="user" style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.user}
        onPress={onOpen}
      >
        <Avatar uri={user.userAvatarUrl} size={40} />
        <View style={styles.texts}>
          <Text variant="label" numberOfLines={1}>
            {name}
          </Text>
          <Text variant="note">
            作品 {user.totalNewsNum} | 粉丝 {user.fansNum}
          </Text>
        </View>
      </TouchableOpacity>
      <FollowButton followed={user.isFollow === 1} onPress={onFollow} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: space.edge },
  user: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
});
