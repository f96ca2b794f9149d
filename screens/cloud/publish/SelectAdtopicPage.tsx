/*
 * Lets the author pick a topic from the hot ones or from a search, and leaves on the first tap.
 * The field's text and the words last asked for are separate states: the text follows typing,
 * while the words decide which request the list makes. On leaving, the selection is handed to the
 * opener through returnArr, whether or not a topic was tapped.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useChoice } from '../useChoice';
import { TopicChoiceCard, topicIdsOf, topicsOfPost } from './topicChoice';

export default function SelectAdtopicPage({ params, back }: ScreenProps<'SelectAdtopicPage'>) {
  const [text, setText] = useState('');
  // Without words the hot topics are listed. Counted, so that the same words are asked for again.
  const [{ words, count }, setAsked] = useState({ words: '', count: 0 });
  // The count is the list's query, so raising it starts a new load even if the words are
  // unchanged.
  const ask = (wanted: string) => setAsked({ words: wanted, count: count + 1 });
  const list = usePagedList({
    query: count,
    // A search goes page by page. The hot topics are one fixed request for 30 that ignores the
    // page, which is why onePage is set while there are no words.
    load: (page) =>
      words
        ? HttpClient.get('cloudStoreCommon/searchTopic', { ...page, searchCont: words })
        : HttpClient.get('cloudStoreCommon/hotTopic', { pageNum: 1, pageSize: 30 }),
    rows: (data) => data.cloudStoreTopicInfoDtoList,
    onePage: !words,
    keyOf: ({ id }) => id,
    keepRows: true,
  });
  // Blank input gets a hint and leaves the list as it is. Other input is sent as typed, without
  // trimming.
  const search = (typed: string) => {
    if (typed.trim()) ask(typed);
    else ToastComponent.show('请输入关键字搜索');
  };

  const { chosen, has, toggled } = useChoice(topicsOfPost, params.checkTopicArr);
  // A tap leaves before the screen is drawn again.
  const handed = useRef(chosen);
  // Reads the ref at the moment of leaving. It starts with the topics passed in, so leaving
  // without a tap returns them unchanged.
  useLeave(() => params.returnArr?.(topicIdsOf(handed.current), handed.current));
  // The ref must be set before back(), since leaving reads it. With 402 already chosen, a tap on
  // 402 hands back two empty lists.
  const choose = (topic: CloudTopic) => {
    handed.current = toggled(topic);
    back();
  };

  return (
    <Screen background={colors.surface}>
      <SearchField
        placeholder="输入关键字搜索相关内容"
        maxLength={20}
        searchOn="key"
        text={text}
        onChangeText={(typed) => {
          setText(typed);
          search(typed);
        }}
        onSearch={search}
        onClear={() => {
          // Asks directly, because search('') would only show the hint and not bring the hot
          // topics back.
          setText('');
          ask('');
        }}
        style={styles.field}
      />
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={10}
        nextPageAt={0.1}
        empty={false}
        canRefresh={text === ''}
        onRefresh={words ? async () => ask('') : undefined}
      >
        {(topic) => (
          <TopicChoiceCard marked topic={topic} chosen={has(topic)} onPress={() => choose(topic)} />
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: space.gap, marginBottom: 2, marginHorizontal: space.edge },
});
