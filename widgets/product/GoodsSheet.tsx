/*
 * Lays out a bottom sheet in three parts: a head with picture, title and facts, a scrolling
 * middle, and a foot. The caller supplies the facts, the middle and the foot as nodes, so choices
 * and amounts are kept outside. Closing is handed to `BottomSheet` through `onClose`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = {
  picture: string;
  title: string;
  /** Under the title. */
  facts: ReactNode;
  /** Scrolls. */
  children: ReactNode;
  /**
   * Outside the scroll view, so it stays in sight however long the content is.
   */
  foot: ReactNode;
  onClose: () => void;
};

/** The frame of the sheets in which one says which specification of a product, and how many. */
export function GoodsSheet({ picture, title, facts, children, foot, onClose }: Props) {
  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.sheet}>
        <View style={styles.head}>
          <Picture uri={picture} style={styles.picture} />
          <View style={styles.facts}>
            <Text variant="label" bold numberOfLines={1}>
              {title}
            </Text>
            {facts}
          </View>
        </View>
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        <View style={styles.foot}>{foot}</View>
      </View>
    </BottomSheet>
  );
}

/**
 * One side margin for head, content and foot, so that their edges line up.
 */
const edge = space.edge + 4;

/**
 * The sheet's height follows the screen's width: 404 on a screen 375 wide, about 431 on one of
 * 400. `flexShrink` lets it give way where there is less room, and the middle then scrolls more.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, height: (SCREEN_WIDTH * 404) / 375 },
  head: {
    flexDirection: 'row',
    gap: space.edge,
    marginHorizontal: edge,
    paddingVertical: edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  picture: {
    width: scaleSize(80),
    height: scaleSize(80),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  facts: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  content: { paddingHorizontal: edge, paddingBottom: space.gap },
  foot: { gap: space.gap, paddingHorizontal: edge, paddingVertical: 8 },
});
