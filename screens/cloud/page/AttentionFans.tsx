/*
 * Lists the users that somebody follows, or that person's fans, under two tabs sharing one paged
 * list. The tab is part of the query, so a change of tab loads the other list from the same path
 * with the other fansOrFollow. Follow states in each reply are noted as it arrives, and a tap on a
 * row's button changes the list only after turn has succeeded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { FoundUser } from '@/api/cloud/cloudFeeds';
import { clip } from '@/core/format/clip';
import { useNewest } from '@/core/hooks/useNewest';
import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { noting, turn } from '@/widgets/post/knownStates';
import { UnderlinedTabs } from '../UnderlinedTabs';
import { followFacts, UserRow, withFollow } from '../UserRow';

const tabs = ['关注', '粉丝'] as const;

export default function AttentionFans({ params }: ScreenProps<'AttentionFans'>) {
  const { push } = useNav();
  // Only a parameter of 1 opens 关注; 0 or a missing value opens 粉丝. The line below turns the tab
  // back into the number the request needs, so 粉丝 sends 0.
  const [tab, setTab] = useState(tabs[params.fansOrFollow === 1 ? 0 : 1]);
  const fansOrFollow = tab === '关注' ? 1 : 0;
  const list = usePagedList({
    query: tab,
    pageSize: 15,
    endLineFrom: 11,
    load: (page) =>
      noting(
        HttpClient.get('cloudStore/fansAndFollow', {
          fansOrFollow,
          ...page,
          userId: params.userId,
        }),
        (data) => followFacts(data.cloudStoreUserFansAndFollowDtoList),
      ),
    rows: (data) => data.cloudStoreUserFansAndFollowDtoList,
    keyOf: ({ userId }) => userId,
    lingers: ({ isFollow }) => tab === '关注' && isFollow !== 1,
  });
  // A user with isFollow 1 gives follows = false: under 关注 that goes on to unfollow, under 粉丝 it
  // returns before anything is sent. Any other value asks to follow, under both tabs.
  const follow = useNewest(async (user: FoundUser) => {
    const follows = user.isFollow !== 1;
    if (!follows && tab === '粉丝') return;
    if (!(await turn('follow', user.userId, follows))) return;
    list.change((users) => withFollow(users, user, follows));
  });

  return (
    <Screen background={colors.surface}>
      <UnderlinedTabs names={tabs} chosen={tab} choose={setTab} style={styles.tabs} />
      <PagedList list={list} firstRows={12} empty={{ img: 'img_no_attention', content: '' }}>
        {(user) => (
          <UserRow
            user={user}
            name={clip(user.userNickName, 6)}
            onOpen={() => push('MyCloudPage', { userId: String(user.userId) })}
            onFollow={() => follow(user)}
          />
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { gap: 72, borderBottomWidth: hairline, borderColor: colors.line },
});
