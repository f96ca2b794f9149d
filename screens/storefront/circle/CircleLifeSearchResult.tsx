import { useState } from 'react';

import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { nothingFound } from '@/widgets/search/texts';
import { LifeNewsCard } from './LifeNewsCard';
import { useCirclePosts } from './useCirclePosts';

export default function CircleLifeSearchResult({
  params: { serviceStationId },
  back,
}: ScreenProps<'CircleLifeSearchResult'>) {
  const [text, setText] = useState('');
  const [searches, setSearches] = useState(0);
  const { list, openPost } = useCirclePosts(
    { serviceStationId, browseType: 0, newsContent: text },
    searches,
  );
  return (
    <Screen
      background={colors.surface}
      bar={
        <SearchBar cancel={back}>
          <SearchField
            placeholder="输入关键字搜索相关内容"
            text={text}
            crossStays
            onChangeText={setText}
            onSearch={() => setSearches(searches + 1)}
          />
        </SearchBar>
      }
    >
      <PagedList list={list} empty={nothingFound}>
        {(post) => <LifeNewsCard itemObj={post} toACertainCircleOfLife={openPost} />}
      </PagedList>
    </Screen>
  );
}
