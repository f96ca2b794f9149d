/*
 * Joins the separate sets of pictures into one table of functions, each giving a list of named
 * pictures that stay undrawn until their `draw` is called. The goods lists feed five of its
 * entries: the category icons, the intros and the three views of the goods.
 */
import type { Drawing } from '../pictures/kit';
import { fruit, meat, pastry, seafood, vegetables } from './fresh';
import { pictures, type Family } from './goods';
import { categoryIcons } from './icons';
import { intros } from './intros';
import { scene } from './light';
import { postPictures } from './posts';
import { rooms } from './rooms';
import { vehicles } from './vehicles';
import { deliveryPapers } from './deliveryPapers';
import { houseThings } from './houseThings';
import { banners } from './banners';
import { cloudBanners } from './cloudBanners';
import { homeBanners } from './homeBanners';
import { issuingBanners } from './issuingBanners';
import { avatars } from './people';
import { fronts, logos } from './fronts';
import { guides } from './guides';
import { baby, beauty, clean, home, kitchen, pets } from './household';
import { dairy, drinks, grain, instant, snacks, tea } from './pantry';
import { appliances, digital, flowers, sport, stationery, tools, wear } from './wares';
import { couriers, papers } from './papers';

/**
 * fronts.ts takes this type from here while its own pictures are taken in above; `import type` is
 * gone at run time, so that loop does no harm.
 */
export interface Picture {
  name: string;
  draw: () => Drawing;
  quality?: number;
  scale?: number;
  /** Keeps what is clear in it clear. */
  alpha?: boolean;
  /** Kept as a document to download. */
  pdf?: boolean;
}

/**
 * Order matters: the goods are flattened in this order for the views, the icons and the intros
 * alike.
 */
export const goodsFamilies: Family[] = [
  fruit,
  vegetables,
  meat,
  seafood,
  grain,
  pastry,
  snacks,
  instant,
  drinks,
  tea,
  dairy,
  kitchen,
  home,
  clean,
  beauty,
  baby,
  wear,
  appliances,
  digital,
  sport,
  stationery,
  pets,
  flowers,
  tools,
];

/**
 * `view` counts from 0 but names count from 1, so `goods(1)` gives 'goods-<slug>-2'. The family is
 * not in the name, so slugs must differ across all families.
 */
const goods = (view: 0 | 1 | 2) => () =>
  goodsFamilies.flatMap((family) =>
    family.goods.map((each): Picture => ({
      name: `goods-${each.slug}-${view + 1}`,
      // `pictures` runs again for each view, and one of its results is kept.
      draw: () => scene(600, 600, pictures(each, family)[view]),
      quality: [72, 62, 64][view],
    })),
  );

/** By family, in the order they are taken; a name here can be asked for alone. */
export const families: Record<string, () => Picture[]> = {
  avatars,
  guides,
  fronts,
  logos,
  papers,
  couriers,
  posts: postPictures,
  rooms,
  vehicles,
  deliveryPapers,
  houseThings,
  banners,
  cloudBanners,
  issuingBanners,
  homeBanners,
  categories: () => categoryIcons(goodsFamilies.flatMap((family) => family.goods)),
  intros: () => intros(goodsFamilies.flatMap((family) => family.goods)),
  goods: goods(0),
  goods2: goods(1),
  goods3: goods(2),
};
