/*
 * Fills the cloud stores with shelves, recommending posts, likes, follows and shelf applications
 * in different states. It builds on the posts and introductions already in the town, so it has to
 * run after they are seeded. Shelves are stocked first for the existing posts, then each store
 * gets its own goods and some new posts, and the extra activity around the main store comes last.
 * Variety comes from arithmetic on running numbers rather than chance, so the same input gives the
 * same choices.
 */
import { apply, approve, reject } from '@/sandbox/books/applications';
import { goodsOf, type Product } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { setShelved, shelfStatusOf } from '@/sandbox/books/goods/shelves';
import { personOf } from '@/sandbox/books/people';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { ids, neighbourIds, numbered } from '@/sandbox/books/residents';
import { postsBy, publishPost, setFollow, setLike } from '@/sandbox/books/social/posts';
import { keepStarCover } from '@/sandbox/books/social/starCovers';
import { asOf, day } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';

/**
 * `recommend` goes through these in rotation, so place 7 uses the first again.
 */
const praises: ((name: string) => string)[] = [
  (name) => `${name}到货了，这一批我自己先试过才上架。`,
  (name) => `好几位老顾客来问${name}，今天补上了。`,
  (name) => `店里回购最多的还是${name}，没试过的可以看看。`,
  (name) => `比了五六家，最后留下这款${name}。`,
  (name) => `今天打包最多的是${name}，谢谢大家照顾生意。`,
  (name) => `给家里人也留了一份${name}，都说不错。`,
  (name) => `${name}的实拍，没有加滤镜，有问题随时私信我。`,
];

const signatures = [
  '只卖自己用过的',
  '当天下单，当天打包',
  '小店不大，件件用心',
  '有问题请私信，看到就回',
];

/**
 * Returns the application so that the caller can approve it, reject it or leave it open.
 */
function applyForShelf(town: Town, userId: string) {
  return apply(town, userId, 'shelf', {
    name: personOf(town, userId).userNickName,
    papers: [samplePapers.idFront, samplePapers.idBack],
  });
}

/**
 * May run more than once for the same person. The application is made just for status 0, and
 * products are set to shelved rather than toggled, so a second run takes nothing down.
 */
function stock(town: Town, userId: string, productIds: readonly string[]) {
  if (shelfStatusOf(town, userId) === 0) approve(town, applyForShelf(town, userId));
  for (const id of productIds) setShelved(town, userId, id, true);
}

function recommend(town: Town, { id, sellerId, title, pictures }: Product, place: number) {
  // Without the brand and the selling points.
  const [brand = '', name = brand] = title.split(' ');
  const { latitude, longitude } = sellerOf(town, sellerId).city;
  // Dates the post 20 to 319 days back: place 1 gives 20 + 37 = 57 days, place 9 gives 20 + 33 =
  // 53. `slice` makes a copy, so reversing the first two pictures leaves the product's own list
  // alone.
  const post = asOf(town, town.now() - (20 + ((place * 37) % 300)) * day, () =>
    publishPost(town, sellerId, {
      text: praises[place % praises.length]!(name),
      pictures: pictures.slice(0, 2).reverse(),
      productIds: [id],
      position: { latitude, longitude },
    }),
  );
  // Written directly as a number from 0 to 29, without likers behind it: place 5 gives 35 % 30 =
  // 5.
  post.likes = (place * 7) % 30;
}

/** Three pages in each tab and in both lists of the page of the printed cloud store. */
function seedKitchen(town: Town) {
  const ofNeighbours = town.posts.filter(({ userId }) => neighbourIds.includes(userId)).slice(4);
  // The first four neighbours' posts were skipped above, so the store's likes start with the
  // fifth. Each like is dated to the moment of its post.
  for (const post of ofNeighbours.slice(0, 23)) {
    asOf(town, post.at, () => setLike(town, post, ids.cloudStore, true));
  }
  // Taken from the other end of the list, so the collected posts differ from the liked ones as far
  // as the number of posts allows.
  for (const post of ofNeighbours.slice(-22)) post.collectedBy.add(ids.cloudStore);
  for (const [place, userId] of neighbourIds.entries()) {
    // `seedPosts` makes the neighbours at places 0 to 23 follow this store; this adds the rest.
    if (place >= 24) setFollow(town, userId, ids.cloudStore, true);
    // Leaves out places 0, 5, 10 and so on, so some followers are not followed back.
    if (place % 5 !== 0) setFollow(town, ids.cloudStore, userId, true);
  }
}

export function seedCloudStores(town: Town) {
  // What a post recommends stands on its author's shelf.
  for (const { userId, productIds } of town.posts) {
    if (productIds.length > 0) stock(town, userId, productIds);
  }

  // Counts on across the stores instead of restarting, so neighbouring stores get different texts
  // and dates.
  let place = 0;
  for (const [index, { userId }] of town.cloudStores.entries()) {
    const goods = goodsOf(town, userId).filter(({ onShelf }) => onShelf);
    stock(town, userId, goods.map(({ id }) => id).reverse());
    // The main store gets ten posts, a store with more than ten goods on sale two, and the others
    // one. The slice takes them from the end of the list, and a store with nothing on sale gets
    // none.
    const posts = userId === ids.cloudStore ? 10 : goods.length > 10 ? 2 : 1;
    for (const product of goods.slice(-posts)) recommend(town, product, place++);
    // An introduction given by earlier seeding stays; the signatures just fill the gaps.
    if (!town.introductions.has(userId)) {
      town.introductions.set(userId, signatures[index % signatures.length]!);
    }
  }
  seedKitchen(town);

  // This application is left undecided, while the next one is rejected with a reason, so both
  // states can be seen.
  applyForShelf(town, ids.pending);
  reject(town, applyForShelf(town, ids.refused), '手持身份证照片不清晰，请重新上传');

  keepStarCover(town, ids.cloudStore, numbered('post', 4));
  for (const userId of neighbourIds.slice(1, 9)) {
    // A neighbour without posts, or whose first listed post has no picture, yields no photo and is
    // skipped.
    const [photo] = postsBy(town, userId)[0]?.pictures ?? [];
    if (photo) keepStarCover(town, userId, photo);
  }
}
