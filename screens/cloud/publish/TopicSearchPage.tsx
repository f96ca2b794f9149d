/*
 * Lets several topics be ticked before going back. The topics are loaded in one request and
 * filtered on the device while typing, so a search sends nothing. The ticks are held apart from
 * the filtered list and are handed to the opener on leaving.
 */
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useChoice } from '../useChoice';
import { TopicChoiceCard, topicIdsOf, topicsOfPost } from './topicChoice';

const page = { gap: space.gap, padding: space.edge };

/** Several topics are ticked in one visit. */
export default function TopicSearchPage({ params, back }: ScreenProps<'TopicSearchPage'>) {
  const topics = useLoaded(() => HttpClient.get('cloudStoreCommon/releaseNewsTopic', {}));
  const [text, setText] = useState('');
  // Newly ticked topics go to the end: starting with 402 and ticking 426 and 403 gives 402, 426,
  // 403.
  const { chosen, has, toggle } = useChoice(topicsOfPost, params.checkTopicArr);
  // Ticking does not leave the screen, so a new render has taken in the last tick before this
  // runs, and no ref is needed.
  useLeave(() => params.returnArr?.(topicIdsOf(chosen), chosen));
  // Titles are lowered in the same way, so case does not matter. With no words every title
  // matches, because each string includes the empty one.
  const words = text.trim().toLowerCase();

  // A ticked topic that the filter hides is still chosen and is still returned.
  return (
    <Screen
      scroll
      loaded={topics}
      background={colors.surface}
      style={page}
      bar={
        <ScreenBar
          right={
            <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={back}>
              <Text variant="label">返回</Text>
            </TouchableOpacity>
          }
        >
          <SearchField
            autoFocus
            placeholder="输入关键字搜索相关内容"
            maxLength={20}
            text={text}
            onChangeText={setText}
          />
        </ScreenBar>
      }
    >
      {(all) =>
        all
          .filter(({ topicTittle }) => topicTittle.toLowerCase().includes(words))
          .map((topic) => (
            <TopicChoiceCard
              key={topic.id}
              topic={topic}
              chosen={has(topic)}
              onPress={() => toggle(topic)}
            />
          ))
      }
    </Screen>
  );
}
