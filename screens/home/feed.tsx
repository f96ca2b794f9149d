/*
 * Supplies the posts of the home tab and the row of options above them. The chosen option is held
 * by the caller, which passes it to both `useHomeFeed` and `FeedOptions`. Each option has its own
 * request, and posts pass through `notingPosts` on loading, so that `asKnown` can later bring the
 * rows up to date.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useUserInfo } from '@/core/hooks/useUserInfo';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useFresh } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { asKnown, notingPosts } from '@/widgets/post/knownStates';

const options = ['热门', '热议', '家乡'] as const;
export type HomeFeedOption = (typeof options)[number];

/**
 * 家乡 is missing because its request needs the coordinates as well. The check in `load` rules it
 * out before this table is read, which the types confirm.
 */
const paths = {
  热门: 'cloudStoreCommon/getCloudStoreRecommendNews',
  热议: 'cloudStoreCommon/getCloudStoreHotNews',
} as const;

export function useHomeFeed(option: HomeFeedOption, { latitude, longitude }: Position) {
  // The position is part of the query for 家乡 only, so a change of place doesn't disturb the other
  // two lists.
  const list = usePagedList({
    query: option === '家乡' ? [latitude, longitude] : option,
    pageSize: 5,
    // Without rows the page would shrink, and the options slide away under the finger.
    keepRows: true,
    shuffled: option !== '家乡',
    load: (page) =>
      notingPosts(
        option === '家乡'
          ? HttpClient.get('cloudStoreCommon/getCloudStoreHomeNews', {
              ...page,
              latitude,
              longitude,
            })
          : HttpClient.get(paths[option], page),
      ),
    rows: ({ cloudStoreNewsInfoDtoList }) => cloudStoreNewsInfoDtoList,
    // Posts are told apart by `id` across pages.
    keyOf: ({ id }) => id,
  });
  const { userId } = useUserInfo();
  // Brings the rows already loaded in line with the known states of their posts, for the current
  // user, without asking the server again. The order and number of the rows stay the same.
  useFresh(list.reading, () => list.change((posts) => posts.map((post) => asKnown(post, userId))));
  return list;
}

type Props = { chosen: HomeFeedOption; choose: (option: HomeFeedOption) => void };

/**
 * Holds no state: the chosen option is shown larger and darker, and a press only reports the
 * option through `choose`, even if it is the chosen one.
 */
export function FeedOptions({ chosen, choose }: Props) {
  return (
    <View style={styles.bar}>
      {options.map((option) => (
        <TouchableOpacity
          key={option}
          accessibilityRole="button"
          aria-selected={option === chosen}
          activeOpacity={0.7}
          style={styles.option}
          onPress={() => choose(option)}
        >
          <Text
            bold
            variant={option === chosen ? 'header' : 'label'}
            color={option === chosen ? 'text' : 'faint'}
          >
            {option}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: scaleSize(44), backgroundColor: colors.page },
  option: { justifyContent: 'center', paddingHorizontal: space.edge },
});
