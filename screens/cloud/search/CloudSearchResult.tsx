/*
 * Searches posts or users by the words typed in the bar, one kind per tab. The page keeps the text
 * in the field apart from the search under way, which is a pair of words and count. That count is
 * the key of the result list, so a new search mounts a fresh list with no rows or page number left
 * over. Both lists fetch through the same function and differ there by searchType, and a
 * successful follow changes the user's row in place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { DataOf, Reply } from '@/api';
import type { FoundUser } from '@/api/cloud/cloudFeeds';
import type { Paging } from '@/api/paging';
import { useNewest } from '@/core/hooks/useNewest';
import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { openCloudPage } from '@/widgets/post/cards/postParts';
import { noting, turn } from '@/widgets/post/knownStates';
import { NewsWaterfallList } from '@/widgets/post/waterfall/NewsWaterfallList';
import { useWaterfall } from '@/widgets/post/waterfall/useWaterfall';
import { noKeyword, nothingFound } from '@/widgets/search/texts';
import { UnderlinedTabs } from '../UnderlinedTabs';
import { followFacts, UserRow, withFollow } from '../UserRow';

const tabs = ['动态', '用户'] as const;
const askForWords = () => ToastComponent.show(noKeyword);

type Found = Reply<DataOf<'cloudStoreCommon/searchInfoGet'>>;

/**
 * A searchType of 0 fills the list of posts and 1 the list of users; each list then reads its own
 * field of the reply.
 */
async function find(
  keyWord: string,
  searchType: 0 | 1,
  { pageSize, pageNum }: Paging,
): Promise<Found> {
  if (keyWord) {
    return HttpClient.get('cloudStoreCommon/searchInfoGet', {
      keyWord,
      pageSize,
      searchType,
      pageNum,
    });
  }
  // Blank words never reach the server. The user is asked to type some, and a successful reply
  // with empty data leaves the rows of either list undefined.
  askForWords();
  return { state: 200, message: '', data: {} };
}

export default function CloudSearchResult({ params, back }: ScreenProps<'CloudSearchResult'>) {
  const [text, setText] = useState(params.keyWords ?? '');
  const [tab, setTab] = useState<(typeof tabs)[number]>('动态');
  // Counted, so that the same words are searched for again.
  const [search, setSearch] = useState({ words: text.trim(), count: 0 });
  // Searching for the same word twice gives counts 1 and 2, hence two keys. With the words alone
  // as key, the second search would change nothing.
  const searchFor = (words: string) => setSearch({ words, count: search.count + 1 });

  return (
    <Screen
      background={tab === '动态' ? colors.page : colors.surface}
      bar={
        <SearchBar cancel={back}>
          <SearchField
            text={text}
            onChangeText={setText}
            maxLength={20}
            placeholder="请输入动态或者用户进行搜索"
            onSearch={(typed) => {
              // The field takes over the trimmed words too. Blank input keeps the current results
              // and asks for words instead.
              const words = typed.trim();
              setText(words);
              if (words) searchFor(words);
              else askForWords();
            }}
          />
        </SearchBar>
      }
    >
      <UnderlinedTabs
        names={tabs}
        chosen={tab}
        choose={(chosen) => {
          // A switch searches for what stands in the field now, even if it was typed but not
          // submitted. Tapping the tab already chosen starts no search.
          if (chosen !== tab) searchFor(text.trim());
          setTab(chosen);
        }}
        style={styles.tabs}
      />
      {tab === '动态' ? (
        <FoundPosts key={search.count} words={search.words} />
      ) : (
        <FoundUsers key={search.count} words={search.words} />
      )}
    </Screen>
  );
}

function FoundPosts({ words }: { words: string }) {
  const list = useWaterfall({
    load: (page) => find(words, 0, page),
    rows: (data) => data.cloudStoreNewsInfoDtoList,
  });
  return <NewsWaterfallList list={list} empty={nothingFound} footer={false} />;
}

function FoundUsers({ words }: { words: string }) {
  const nav = useNav();
  const list = usePagedList({
    // The page's users are also read for their follow facts, which are given to noting along with
    // the request.
    load: (page) =>
      noting(find(words, 1, page), (data) => followFacts(data.cloudStoreUserKeyWordDtoList)),
    rows: (data) => data.cloudStoreUserKeyWordDtoList,
    keyOf: ({ userId }) => userId,
  });
  const follow = useNewest(async (user: FoundUser) => {
    // Nothing is sent for a user whose isFollow is 1 already, and the row stays as it is when turn
    // comes back falsy.
    if (user.isFollow === 1 || !(await turn('follow', user.userId, true))) return;
    // The row changes after turn has succeeded, through a function of the rows and not from a copy
    // taken before the wait.
    list.change((users) => withFollow(users, user, true));
  });
  return (
    <PagedList list={list} nextPageAt="rest" firstRows={10} empty={nothingFound} footer={false}>
      {(user) => (
        <UserRow
          user={user}
          name={user.userNickName}
          onOpen={() => openCloudPage(nav, user.userId)}
          onFollow={() => follow(user)}
        />
      )}
    </PagedList>
  );
}

const styles = StyleSheet.create({
  tabs: {
    gap: 72,
    borderBottomWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
});
