/*
 * Draws the small pieces under the text of a post: action chips, the faces of mentioned friends
 * and the removable topic chips. None of them holds a selection; they draw what they are given and
 * report taps to the form. The topic chips share their ground colour with the chosen cards of the
 * topic pickers.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Friend } from '@/api/cloud/publishing';
import { useNotedChange } from '@/core/input/taps';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Avatar } from '@/widgets/post/Avatar';
import type { ChosenTopic } from '../params';
import { chosenGround } from './topicChoice';

type ChipProps = { icon?: IconName; label: string; onPress: () => void };

/**
 * The chip is low, so the touch area reaches 10 further above and below it. The handler goes in as
 * Click, the name the debounced button uses.
 */
export function Chip({ icon, label, onPress }: ChipProps) {
  return (
    <DebouncedTouchable hitSlop={{ top: 10, bottom: 10 }} style={styles.chip} Click={onPress}>
      {icon && <IconFont name={icon} size={scaleSize(11)} color={colors.textSoft} />}
      <Text variant="note" color="soft">
        {label}
      </Text>
    </DebouncedTouchable>
  );
}

/**
 * Shows three faces at most, then a disc with dots. For five friends that is three faces and the
 * disc, while the label still tells a screen reader five, as the row is read as one element.
 */
export function MentionedFaces({ friends }: { friends: readonly Friend[] }) {
  if (friends.length === 0) return null;
  return (
    <View accessible accessibilityLabel={`已提醒${friends.length}人`} style={styles.faces}>
      {friends.slice(0, 3).map(({ userId, userAvatarUrl }) => (
        <Avatar key={userId} uri={userAvatarUrl} size={16} style={styles.overlapped} />
      ))}
      {friends.length > 3 && (
        <View style={styles.others}>
          <IconFont name="more_dian2" size={scaleSize(9)} color={colors.textOnAccent} />
        </View>
      )}
    </View>
  );
}

/**
 * onRemove gets the whole topic, so the toggle of a choice can be passed in as it is.
 */
type TopicsProps = { topics: readonly ChosenTopic[]; onRemove: (topic: ChosenTopic) => void };

/**
 * The hook has to stay above the early return: hooks must run in the same order on each render,
 * and this way it is also told when the last topic goes.
 */
export function TopicChips({ topics, onRemove }: TopicsProps) {
  useNotedChange(topics.length);
  if (topics.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.topics}
    >
      {topics.map((topic) => (
        <View key={topic.id} style={[styles.chip, styles.topic]}>
          <IconFont name="huati" size={scaleSize(11)} color={colors.link} />
          <Text variant="small" color="link">
            {topic.topicTittle}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`移除${topic.topicTittle}`}
            style={styles.remove}
            onPress={() => onRemove(topic)}
          >
            <IconFont name="shanchu" size={scaleSize(9)} color={colors.link} />
          </TouchableOpacity>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Half of this is the corner radius, which makes the disc round.
 */
const disc = scaleSize(16);

/**
 * The negative margin draws each following face partly over the one before. A topic chip takes
 * both chip and topic, and the later one wins, so its right padding is 0; the remove button brings
 * its own 10, which extends its touch area to the edge of the chip.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: scaleSize(24),
    paddingHorizontal: 6,
    borderRadius: scaleSize(12),
    backgroundColor: colors.page,
  },
  faces: { flexDirection: 'row' },
  overlapped: { marginRight: -7 },
  others: {
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: colors.disabled,
  },
  topics: { gap: 8 },
  topic: { gap: 4, paddingLeft: 10, paddingRight: 0, backgroundColor: chosenGround },
  remove: { justifyContent: 'center', height: '100%', paddingLeft: 4, paddingRight: 10 },
});
