/** Writes what the seeds of the mall build on. */
import { writeFile } from 'node:fs/promises';
import prettier from 'prettier';
import { categories } from './categories';
import { goodsFamilies } from './families';
import { introOf } from './intros';

/**
 * Checks all goods before it writes, so a duplicate slug or an unknown category throws and leaves
 * the previous file as it was.
 */
export async function writeCatalogue(file: string) {
  const goods = goodsFamilies.flatMap((family) => family.goods);
  const slugs = new Set<string>();
  // Holds second-level slugs alone: goods may name fruit-local, but fruit by itself is refused.
  const known = new Set(
    categories.flatMap(({ children = [] }) => children.map(({ slug }) => slug)),
  );
  for (const { slug, category } of goods) {
    if (slugs.has(slug)) throw new Error(`Two goods are called ${slug}`);
    if (!known.has(category)) throw new Error(`${slug}: there is no category ${category}`);
    slugs.add(slug);
  }
  // The data goes in as JSON, which is valid TypeScript, and the types above it make the compiler
  // check it. Prices are rounded because the product can fall just short: 19.9 * 100 gives
  // 1989.9999999999998 and must become 1990. The brand is whatever stands before the first space
  // of the name.
  const source = `// Written by tools/assets: npm run town.

export type GoodsCategory = { slug: string; name: string; picture: string };

export type CatalogueGoods = {
  slug: string;
  name: string;
  /** Slug of a category of the second level. */
  category: string;
  brand: string;
  unit: string;
  priceCents: number;
  options: { name: string; values: string[] }[];
  /** File names in \`pictures/\`: the main picture first. */
  pictures: string[];
  /** Long pictures for the page's lower part, from top to bottom. */
  intro: string[];
};

export const goodsCategories: (GoodsCategory & { children: GoodsCategory[] })[] = ${JSON.stringify(
    categories.map(({ slug, name, children = [] }) => ({
      slug,
      name,
      picture: `category-${slug}.webp`,
      children: children.map((each) => ({ ...each, picture: `category-${each.slug}.webp` })),
    })),
  )};

export const goodsCatalogue: CatalogueGoods[] = ${JSON.stringify(
    goods.map(({ slug, name, category, unit, price, optionName, options, also }) => ({
      slug,
      name,
      category,
      brand: name.split(' ')[0],
      unit,
      priceCents: Math.round(price * 100),
      options: [
        { name: optionName, values: options },
        ...(also ? [{ name: also[0], values: also[1] }] : []),
      ],
      pictures: [1, 2, 3].map((view) => `goods-${slug}-${view}.webp`),
      intro: introOf(category),
    })),
  )};
`;
  const config = await prettier.resolveConfig(file);
  // The path tells prettier which parser to use; without it the source could not be formatted.
  await writeFile(file, await prettier.format(source, { ...config, filepath: file }));
}
