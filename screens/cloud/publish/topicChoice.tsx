/*
 * Holds what the topic pickers and the publishing form share: the rule for choosing topics, the
 * list of their ids and the card that shows a topic. The card keeps no state; the screen tells it
 * whether it is chosen and decides what a tap does.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { TopicCounts } from '@/widgets/post/TopicCounts';
import type { ChosenTopic } from '../params';
import type { ChoiceRule } from '../useChoice';

/**
 * Topics are matched by id, so one from a search equals the one passed in by the opener even
 * though they are different objects.
 */
export const topicsOfPost: ChoiceRule<ChosenTopic> = { idOf: ({ id }) => id };
/**
 * Keeps the order of the topics, so the ids line up with the list they came from.
 */
export const topicIdsOf = (topics: readonly ChosenTopic[]) => topics.map(({ id }) => id);
/**
 * Also the ground of the topic chips in the form.
 */
export const chosenGround = '#DAF1FF';

/**
 * marked adds the topic icon and limits the title to one line; without it the title may wrap.
 */
type Props = { topic: CloudTopic; chosen: boolean; marked?: boolean; onPress: () => void };

export function TopicChoiceCard({ topic, chosen, marked, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={chosen}
      activeOpacity={0.8}
      style={[styles.card, chosen && styles.chosen]}
      onPress={onPress}
    >
      <View style={styles.head}>
        {marked && (
          <IconFont
            name="huati"
            size={scaleSize(14)}
            color={chosen ? colors.link : colors.textFaint}
          />
        )}
        <Text
          variant="label"
          color={chosen ? 'link' : 'text'}
          bold
          numberOfLines={marked ? 1 : undefined}
          style={styles.title}
        >
          {topic.topicTittle}
        </Text>
      </View>
      <TopicCounts topic={topic} color={chosen ? 'link' : 'faint'} />
    </TouchableOpacity>
  );
}

/**
 * chosen is applied after card, so its background wins.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 6, backgroundColor: colors.page },
  chosen: { backgroundColor: chosenGround },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
});
