/*
 * Provides the parts that fill the side next to the category menu: the scrolling pane, its
 * headings and the grids of categories. The pane shows a spinner, a failure with a retry, or its
 * children, depending on the loading state it is given. The grids drop out by themselves when they
 * have nothing to show.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import type { Category } from '@/api/shopping/mall';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { BadgeGridMenu } from '@/widgets/kit/menus/BadgeGridMenu';
import { LoadFailed } from '@/widgets/kit/page/LoadFailed';
import type { Loaded } from '@/widgets/kit/page/useLoaded';
import { categoryMenuWidth } from '@/widgets/product/PurchaseCategoryGrid';

/**
 * What the menu leaves of the screen's width. It is exported because product cards in the pane
 * must be laid out to the same width.
 */
export const paneWidth = SCREEN_WIDTH - categoryMenuWidth;

type PaneProps = {
  /**
   * Left out where the contents are already at hand; the children are then shown at once.
   */
  loaded?: Pick<Loaded<unknown>, 'state' | 'refusal' | 'reload'>;
  children: ReactNode;
};

/** The side that follows the menu. */
export function Pane({ loaded, children }: PaneProps) {
  return (
    <View style={styles.pane}>
      {loaded?.state === 'loading' ? (
        <ActivityIndicator color={colors.textFaint} style={styles.fill} />
      ) : loaded?.state === 'failed' ? (
        <LoadFailed refusal={loaded.refusal} retry={loaded.reload} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      )}
    </View>
  );
}

export const Heading = ({ children }: { children: string }) => (
  <Text variant="label" bold style={styles.heading}>
    {children}
  </Text>
);

type GridProps = {
  title?: string;
  /**
   * May be undefined, so that a field of a reply can be passed on without a check.
   */
  categories: readonly Category[] | undefined;
  click: (category: Category) => void;
};

export function CategoryGrid({ title, categories, click }: GridProps) {
  // Returns before the heading is drawn, so a title never stands above an empty grid.
  if (!categories?.length) return null;
  return (
    <View style={styles.grid}>
      {!!title && <Heading>{title}</Heading>}
      <BadgeGridMenu
        dataArray={categories}
        num={3}
        width={paneWidth - 1}
        click={click}
        iconStyle={styles.icon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { width: paneWidth, overflow: 'hidden' },
  fill: { flex: 1 },
  content: { paddingBottom: space.edge },
  heading: { marginTop: space.edge, marginLeft: space.edge },
  grid: { marginBottom: space.gap },
  icon: { width: scaleSize(68), height: scaleSize(68), borderRadius: 6 },
});
