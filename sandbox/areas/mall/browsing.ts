/*
 * Holds what browsing and searching goods share: the categories worth showing, the matching of
 * typed words and the filter for a search. The category lists are worked out once, when the module
 * loads, from the kinds that occur in the catalogue. wanted turns the fields of a query into a
 * test for one product, and leaves the keywords to isFoundBy and holds.
 */
import { parentOf, priceOf, type Product } from '@/sandbox/books/goods/goods';
import { goodsCatalogue, goodsCategories } from '@/sandbox/books/goods/goodsCatalogue';
import { picture } from '@/sandbox/server/addresses';

export const categoryOf = (category: { slug: string; name: string; picture: string }) => ({
  id: category.slug,
  categoryName: category.name,
  categoryIcon: picture(category.picture),
});

const sold = new Set(goodsCatalogue.map(({ category }) => category));

/**
 * A parent stays if at least one of its children has goods, so no shown category is empty.
 */
export const firstLevel = goodsCategories.filter(({ children }) =>
  children.some(({ slug }) => sold.has(slug)),
);

export const secondLevel = goodsCategories.flatMap(({ children }) =>
  children.filter(({ slug }) => sold.has(slug)),
);

/** Two of each kind of goods until there are enough. */
export const hotCategories = secondLevel.filter(({ slug }, index) => {
  const parent = parentOf.get(slug);
  // Compares a category's place with that of its first sibling: if the siblings start at 5, then 5
  // and 6 pass and 7 does not. This needs siblings to stand side by side, as flatMap leaves them.
  return secondLevel.findIndex((each) => parentOf.get(each.slug) === parent) + 2 > index;
});

const categoryNames = new Map(
  [...firstLevel, ...secondLevel].map(({ slug, name }) => [slug, name]),
);

/** Whether a text holds each word of what was typed. */
export const holds = (text: string, keywords = '') =>
  keywords
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.toLowerCase().includes(word));

/** Goods are found by their title and by their kind. */
export const isFoundBy = ({ title, category, parentCategory }: Product, keywords?: string) =>
  holds(`${title} ${categoryNames.get(category)} ${categoryNames.get(parentCategory)}`, keywords);

type Wishes = Partial<
  Record<
    'keywords' | 'categoryId' | 'brandIds' | 'guaranteeIds' | 'lowestPrice' | 'highestPrice',
    string
  >
>;

/**
 * Splitting an empty string would give a list with one empty id that no product matches, so it
 * becomes an empty list.
 */
const chosen = (list: string | undefined) => (list ? list.split(',') : []);

/** The test of a search's fields, as they stand in its query. */
export function wanted({ keywords, categoryId, lowestPrice, highestPrice, ...lists }: Wishes) {
  const [brandIds, guaranteeIds] = [chosen(lists.brandIds), chosen(lists.guaranteeIds)];
  // A field left empty lets every product pass. One of the chosen brands is enough, but all chosen
  // guarantees are needed. Prices are typed in yuan and compared in cents, limits included: "20"
  // lets 2000 cents pass either way.
  return (product: Product) =>
    (!categoryId || [product.category, product.parentCategory].includes(categoryId)) &&
    (!brandIds.length || brandIds.includes(product.brandId)) &&
    guaranteeIds.every((id) => product.guaranteeIds.includes(id)) &&
    (!lowestPrice || priceOf(product) >= Number(lowestPrice) * 100) &&
    (!highestPrice || priceOf(product) <= Number(highestPrice) * 100) &&
    isFoundBy(product, keywords);
}

/**
 * Keys are the places from 0, and the heat falls by 70 with each: 900, 830, and 480 for the
 * seventh word. It stays above zero for up to 13 words.
 */
export const hotSearchMapOf = (words: string[]) => ({
  hotSearchMap: Object.fromEntries(
    words.map((word, place) => [place, { [word]: 900 - place * 70 }]),
  ),
});
