/** The categories' icons: a few of their goods on a soft round ground. */
import { circle, ellipse } from '../pictures/kit';
import { categories } from './categories';
import type { Picture } from './families';
import type { Goods } from './goods';
import { fade, radial, scene, shade } from './light';
import { sizeOf } from './shots';
import { put, type Thing } from './things';

const grounds = [
  '#F9D3C6',
  '#CFE8DC',
  '#FBE6B0',
  '#D2E2F6',
  '#F7D5DE',
  '#E2D9F5',
  '#DDECC6',
  '#FAD2B2',
  '#CDE8ED',
  '#EFE2CC',
];

/**
 * A lone item is centred: one 108 high gets its foot at 80 + 54 = 134. With two, both boxes
 * shrink, the foot is fixed at 132, and the second is put first so that the front one overlaps it.
 */
const onGround = (items: Thing[], colour: string) => {
  const [first, second] = items;
  const box = { width: 104, height: 108 };
  const behind = second && { width: 74, height: 80 };
  const foot = behind ? 132 : 80 + sizeOf(first, box).height / 2;
  return scene(160, 160, [
    circle(80, 80, 80, fade(60, [0, shade(colour, 0.5)], [1, colour])),
    ellipse(
      84,
      foot,
      52,
      8,
      radial(0.5, 0.5, 0.5, [0, shade(colour, -0.6), 0.4], [1, shade(colour, -0.6), 0]),
    ),
    behind && put(second, 112, 122, behind),
    put(first, behind ? 66 : 80, foot, behind ? { width: 88, height: 98 } : box),
  ]);
};

/**
 * Each category needs at least two children, and every child at least one good, or the [0] lookups
 * throw. Grounds wrap after ten; child 2 of category 3 takes index 6.
 */
export const categoryIcons = (goods: Goods[]): Picture[] =>
  categories.flatMap(({ slug, children = [] }, at) => {
    const inside = children.map((child) => goods.filter(({ category }) => category === child.slug));
    const picture = (name: string, items: Thing[], colour: string): Picture => ({
      name: `category-${name}`,
      alpha: true,
      quality: 84,
      draw: () => onGround(items, colour),
    });
    // The parent shows the first good of its first two children, loose or not. A child prefers the
    // first good whose leading item is loose.
    return [
      picture(slug, [inside[0][0].items[0], inside[1][0].items[0]], grounds[at % grounds.length]),
      ...children.map((child, index) =>
        picture(
          child.slug,
          [(inside[index].find(({ items }) => items[0].loose) ?? inside[index][0]).items[0]],
          grounds[(at + index + 1) % grounds.length],
        ),
      ),
    ];
  });
