/*
 * Draws the pieces that topic screens share: a darkened picture, a tile that stands on it and
 * opens the topic, and the row of participants. The tile passes its size on to the ground and lays
 * its children out over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Avatar } from '@/widgets/post/Avatar';

/**
 * Removes each '#', so '#tea#' becomes 'tea'. A topic that hasn't loaded gives an empty string.
 */
export const bareTitle = (topic?: CloudTopic) => (topic?.topicTittle ?? '').replaceAll('#', '');

type GroundProps = { topic?: CloudTopic; width: number; height: number };

/** The topic's picture, darkened so that white texts stand on it. */
export function TopicGround({ topic, width, height }: GroundProps) {
  // The veil comes after the picture, and so lies over it. Without a picture the veil darkens the
  // plain grey, and white text still stands out.
  return (
    <View style={styles.ground}>
      {!!topic?.topicPictureUrl && (
        <Picture uri={topic.topicPictureUrl} style={{ width, height }} />
      )}
      <View style={styles.veil} />
    </View>
  );
}

/**
 * The ground can do without a topic, but a tile needs one for the id it opens.
 */
type TileProps = GroundProps & { topic: CloudTopic; children: ReactNode };

export function TopicTile({ topic, width, height, children }: TileProps) {
  const { open } = useNav();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      style={[styles.tile, { width, height }]}
      onPress={() => open('TopicDetailsPage', { topicId: topic.id })}
    >
      <TopicGround topic={topic} width={width} height={height} />
      {children}
    </TouchableOpacity>
  );
}

export function Participants({ topic }: { topic: CloudTopic }) {
  // A topic without a list of people gets an empty row that keeps its height. From five people on,
  // a mark for more follows the avatars.
  const people = topic.userSimpleInfoDtoList ?? [];
  return (
    <View style={styles.people}>
      {people.map(({ userAvatarUrl }, index) => (
        <Avatar key={index} uri={userAvatarUrl} size={16} style={styles.overlapped} />
      ))}
      {people.length >= 5 && (
        <View accessible accessibilityLabel="还有更多人" style={styles.more}>
          <IconFont name="more_dian2" size={scaleSize(9)} color={colors.textOnAccent} />
        </View>
      )}
    </View>
  );
}

/**
 * One measure for the row's height and the round mark, whose radius is half of it.
 */
const disc = scaleSize(16);

/**
 * The ground fills its parent without taking part in the layout, so a tile's children are spaced
 * as if it weren't there. The tile hides its overflow to cut the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#bbb' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.4)' },
  tile: {
    justifyContent: 'space-between',
    gap: 5,
    padding: 10,
    borderRadius: 6,
    overflow: 'hidden',
  },
  people: { flexDirection: 'row', height: disc },
  overlapped: { marginRight: -4 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: colors.backdrop,
  },
});
