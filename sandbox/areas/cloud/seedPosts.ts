/*
 * Fills the town with topics, posts, comments, likes and follows. The topics come first because
 * posts refer to their ids; each post is then published at a past moment, answered by neighbours
 * and given its final like count. Follows between the main characters and the neighbours are added
 * at the end. The place of an entry in the text list drives its age, position, commenters and
 * numbers, so reordering that list changes them all.
 */
import { productsAround } from '@/sandbox/books/goods/goods';
import { findStation } from '@/sandbox/books/places/stations';
import { ids, neighbourIds, numbered } from '@/sandbox/books/residents';
import {
  addComment,
  publishPost,
  setFollow,
  setLike,
  type Written,
} from '@/sandbox/books/social/posts';
import { asOf, day, minute } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { commentTexts, introductionTexts, placeNames, postTexts, topicTexts } from './postTexts';

/**
 * Wraps round at the end of the list, so callers may add offsets to a place freely.
 */
const neighbour = (place: number) => neighbourIds[place % neighbourIds.length]!;
const photos = (numbers: number[]) => numbers.map((number) => numbered('post', number));

/** Places in `postTexts`. */
const mostLiked = 1;
/**
 * This post gets 25 comments and 420 likes, set further down.
 */
const mostCommented = 0;
/**
 * The post at this place gets the picture 'lost.webp' instead of its numbered photos.
 */
const withBrokenPicture = 59;

export function seedPosts(town: Town) {
  const now = town.now();
  // The centre of the seeded area: products are looked up around this station and posts are
  // scattered near it.
  const home = findStation(town, '7006');
  const onSale = productsAround(town, home.latitude, home.longitude);
  // Finds a product whose title contains the word, preferring one of the main store's over the
  // first match. Returns a list so that a word without a match simply disappears in `flatMap`.
  const productOf = (word: string) => {
    const found = onSale.filter(({ title }) => title.includes(word));
    const own = found.find(({ sellerId }) => sellerId === ids.cloudStore) ?? found[0];
    return own ? [own.id] : [];
  };

  // Earlier topics are the more popular. The third has 3200 + 74 = 3274 visits, and its followers
  // leave out the first two neighbours.
  town.topics = topicTexts.map(([title, photo, content], index) => ({
    id: String(401 + index),
    title,
    content,
    picture: numbered('post', photo),
    visits: Math.round(9600 / (index + 1)) + ((index * 37) % 90),
    followedBy: new Set(neighbourIds.slice(index)),
  }));
  const [everyday] = town.topics;

  for (const [place, [author, shown, text, topic, goods = []]] of postTexts.entries()) {
    // From five minutes to more than a year.
    const age = Math.round(
      5 * minute * ((400 * day) / (5 * minute)) ** ((place / (postTexts.length - 1)) ** 0.6),
    );
    const userId = typeof author === 'number' ? neighbour(author) : ids[author];
    // Besides its own topic, a post at a place ending in 0, 1, 5 or 6 gets the first one.
    // Filtering the topics, rather than adding to a list, keeps a topic from appearing twice.
    const topics = town.topics.filter(
      (each) => each.title === topic || (each === everyday && place % 5 < 2),
    );
    // Coordinates move by at most 10 / 400 = 0.025 degrees from the station: place 1 lies 0.0075
    // south and 0.0025 east. `asOf` gives the post its past moment.
    const post = asOf(town, now - age, () =>
      publishPost(town, userId, {
        text,
        pictures: place === withBrokenPicture ? [picture('lost.webp')] : photos(shown),
        topicIds: topics.map(({ id }) => id),
        productIds: goods.flatMap(productOf),
        simpleAddress: placeNames[place % placeNames.length],
        position: {
          latitude: home.latitude + (((place * 7) % 21) - 10) / 400,
          longitude: home.longitude + (((place * 11) % 21) - 10) / 400,
        },
      }),
    );
    // Apart from the most commented post, the number runs from 0 to 4: place 2 gets 6 % 5 = 1.
    answer(town, post, place, place === mostCommented ? 25 : (place * 3) % 5);
    // The customer likes the posts at places 4, 9, 14 and so on, but not their own.
    if (userId !== ids.customer && place % 5 === 4)
      asOf(town, post.at, () => setLike(town, post, ids.customer, true));
    if (userId !== ids.customer && place % 9 === 5) post.collectedBy.add(ids.customer);
    // Must come after the likes above, because the first case subtracts the likers already
    // recorded: the number and the named likers together make exactly 1000.
    post.likes =
      place === mostLiked
        ? 1000 - post.likedBy.size
        : place === mostCommented
          ? 420
          : (place * 53) % 240;
    // An author with several posts ends up with the text of the last one. The main store's is
    // replaced after the loop for the same reason.
    town.introductions.set(userId, introductionTexts[place % introductionTexts.length]!);
  }
  town.introductions.set(ids.cloudStore, '家常菜和当季好食材，每天更新');

  for (const followed of [ids.cloudStore, ...[1, 2, 3, 4, 5, 6, 15].map(neighbour)]) {
    setFollow(town, ids.customer, followed, true);
  }
  setFollow(town, ids.secondCustomer, ids.customer, true);
  setFollow(town, ids.cloudStore, ids.customer, true);
  for (const [place, fan] of neighbourIds.entries()) {
    if (place < 24) setFollow(town, fan, ids.cloudStore, true);
    if (place % 8 === 1) setFollow(town, fan, ids.customer, true);
    // The offset runs from 1 to 7: the neighbour at place 10 follows the one at 10 + 1 + 3 = 14.
    setFollow(town, fan, neighbour(place + 1 + (place % 7)), true);
  }
}

/** Neighbours like and comment between the post's moment and now; its author answers the first. */
function answer(town: Town, post: Written, place: number, comments: number) {
  // Activity spreads over two days at most, or over the post's whole age if it is younger, so
  // nothing is dated in the future.
  const span = Math.min(town.now() - post.at, 2 * day);
  // Dividing by two more than the number of comments keeps the last one before the end of the
  // span. With two comments they fall at one quarter and one half.
  const at = (step: number) => post.at + Math.round((span * (step + 1)) / (comments + 2));
  asOf(town, at(0), () => setLike(town, post, neighbour(place + 20), true));
  for (let step = 0; step < comments; step++) {
    // Just the second comment is a reply, written by the post's author to the first. A post with
    // fewer than two comments gets none.
    const parent = step === 1 ? post.comments[0] : undefined;
    const userId = parent ? post.userId : neighbour(place * 3 + step + 7);
    const text = parent ? '谢谢捧场～' : commentTexts[(place * 4 + step) % commentTexts.length]!;
    asOf(town, at(step), () => addComment(town, post, userId, text, parent?.id));
  }
}
