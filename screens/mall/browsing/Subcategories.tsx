/*
 * Shows the categories below the chosen one as a carousel of icon grids. The screen supplies them,
 * and what a press does, through a context, so the component can be given to the list as a header
 * without props. The list is cut into pages, and the first page sets the height for them all.
 */
import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Category } from '@/api/shopping/mall';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { IconNavGrid } from '@/widgets/kit/menus/IconNavGrid';
import { Carousel } from '@/widgets/kit/pictures/Carousel';

type Shown = { categories: readonly Category[]; open: (category: Category) => void };

/** By context, so that another choice draws them anew and not the whole list below them. */
export const ShownCategories = createContext<Shown>({ categories: [], open: () => {} });

/**
 * Two rows of perRow. The cell width of 20% belongs to these numbers as well: five cells fill a
 * row.
 */
const perPage = 10;
const perRow = 5;
const rowHeight = scaleSize(72);
const dots = 18;

/** What lies below the chosen category, in pages of two rows. */
export function Subcategories() {
  const { categories, open } = use(ShownCategories);
  // Besides leaving out the empty box, this makes sure that pages[0] and categories[0] exist
  // further down.
  if (categories.length === 0) return null;
  // Thirteen categories make a page of ten and a page of three.
  const pages = Array.from({ length: Math.ceil(categories.length / perPage) }, (_, page) =>
    categories.slice(page * perPage, (page + 1) * perPage),
  );
  // No later page is fuller than the first, so its rows are enough: four categories take one row,
  // thirteen take two, and the second page then has room to spare.
  const rows = Math.ceil(pages[0]!.length / perRow);
  return (
    <View style={styles.box}>
      <Carousel
        // A new choice begins with its first page.
        key={categories[0]!.id}
        width={SCREEN_WIDTH - 24}
        height={rows * rowHeight + (pages.length > 1 ? dots : 0)}
        dotsBottom={6}
        dotTint={colors.price}
        pages={pages.map((page, index) => (
          <IconNavGrid
            key={index}
            dataArray={page}
            click={open}
            navBarInner={styles.grid}
            innerViewStyle={styles.cell}
            iconStyle={styles.icon}
          />
        ))}
      />
    </View>
  );
}

/**
 * Grows with the screen: 44 on a width of 375, 88 on 750.
 */
const icon = (SCREEN_WIDTH * 44) / 375;

const styles = StyleSheet.create({
  box: {
    marginTop: 10,
    marginHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  icon: { width: icon, height: icon },
});
