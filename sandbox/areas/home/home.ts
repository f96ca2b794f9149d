/*
 * Answers the home page: lists of posts, popular users, hot search words and the search for
 * stores. Posts come from postsFor, which is given the calling user, and the handlers differ in
 * how they order or narrow them before cutting a page. Stores and stars are put together on each
 * call from sellers, posts and goods, then sorted and paged. Sorting comes before paging, so the
 * order holds across pages.
 */
import type { FoundCloudStore, home } from '@/api/common/home';
import { holds, hotSearchMapOf, isFoundBy } from '@/sandbox/areas/mall/browsing';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { sumOf } from '@/sandbox/books/money';
import { cities, nearest } from '@/sandbox/books/places/places';
import { fanCountOf, hottestFirst, likesOf, postsBy, postsFor } from '@/sandbox/books/social/posts';
import { pageOfPosts } from '@/sandbox/books/social/postViews';
import { starCoverOf } from '@/sandbox/books/social/starCovers';
import type { Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/** The service home offers them too: each finds goods as well as posts. */
const hotWords = ['火锅', '水果', '咖啡', '早餐', '露营', '猫', '花'];

/**
 * Takes the first picture of each post, from the hottest post down. A post without pictures yields
 * an empty list, which flatMap drops.
 */
const picturesBy = (town: Town, userId: string) =>
  hottestFirst(postsBy(town, userId)).flatMap(({ id: newsId, pictures: [pictureUrl] }) =>
    pictureUrl ? { newsId, pictureUrl } : [],
  );

/**
 * Likes are added up over all the posts by this user, while the pictures stop at three, from the
 * hottest posts that have one.
 */
function foundStore(town: Town, userId: string): FoundCloudStore {
  const { name, avatar, star } = sellerOf(town, userId);
  return {
    id: userId,
    userAvatarUrl: avatar,
    userNickName: name,
    score: star,
    fansNum: fanCountOf(town, userId),
    likeCount: sumOf(postsBy(town, userId), likesOf),
    cloudStoreSimpleNewsInfoDtoList: picturesBy(town, userId).slice(0, 3),
  };
}

export const homeHandlers: Handlers<typeof home> = {
  'cloudStoreCommon/getCloudStoreRecommendNews': (town, call) =>
    pageOfPosts(town, call, hottestFirst(postsFor(town, call.user))),

  'cloudStoreCommon/getCloudStoreHotNews': (town, call) =>
    pageOfPosts(
      town,
      call,
      postsFor(town, call.user).sort((a, b) => b.comments.length - a.comments.length),
    ),

  'cloudStoreCommon/getCloudStoreHomeNews'(town, call) {
    const { latitude, longitude } = call.params;
    const city = nearest(cities, { latitude: Number(latitude), longitude: Number(longitude) });
    // A post belongs to the city nearest to it, however far away that is. Both searches use the
    // same list, so the result can be compared by identity. Posts without a position are left out.
    const posts = postsFor(town, call.user).filter(
      ({ position }) => position && nearest(cities, position) === city,
    );
    return pageOfPosts(town, call, posts);
  },

  'cloudStoreCommon/getCloudStoreStarList'(town, { params }) {
    // As a number, 1 or 0, the cover can be subtracted in the sort below. Fans decide only when
    // that difference is 0, so a user with a cover and 3 fans stands before one without a cover
    // and 500. The Set keeps each user once, however many posts they have.
    const hasCover = (userId: string) => Number(!!starCoverOf(town, userId));
    // Those who chose a cover come first; the others are shown with their hottest photo.
    const stars = [...new Set([...town.starCovers, ...town.posts].map(({ userId }) => userId))]
      .flatMap((userId) => {
        const starListPicture =
          starCoverOf(town, userId)?.address ?? picturesBy(town, userId)[0]?.pictureUrl;
        // With neither a cover nor a photo there is nothing to show, so the user is left out.
        if (!starListPicture) return [];
        const userNickName = sellerOf(town, userId).name;
        return { userId, userNickName, starListPicture, fansNum: fanCountOf(town, userId) };
      })
      .sort((a, b) => hasCover(b.userId) - hasCover(a.userId) || b.fansNum - a.fansNum);
    return { cloudStoreStarListDtoList: readPage(stars, params).entries };
  },

  'cloudStoreCommon/cityNews': (town, { user }) => ({
    cityNewsDtoList: postsFor(town, user)
      .slice(0, 6)
      .map(({ id, text }) => ({ newsId: id, newsContent: text })),
  }),

  'cloudStoreCommon/hotSearchInfo': () => hotSearchMapOf(hotWords),

  'cloudStoreCommon/getCloudStoreSearchInfo'(town, { params }) {
    // Only one order applies, even if several flags are set: fans win over likes, and likes over
    // popularity, which is the number of goods sold. With no flag set to "1", the score decides.
    const rank = ({ id, fansNum, likeCount, score }: FoundCloudStore) => {
      if (params.isFansNumSort === '1') return fansNum;
      if (params.isLikeSort === '1') return likeCount;
      if (params.isPopularitySort !== '1') return score;
      return sumOf(goodsOf(town, id), ({ sold }) => sold);
    };
    // A store is found by its seller's name or by at least one matching item on the shelf. All
    // words must match within the name or within a single item, not spread over both. Empty
    // keywords match every name and so find all stores.
    const found = town.cloudStores
      .filter(
        ({ userId }) =>
          holds(sellerOf(town, userId).name, params.keywords) ||
          goodsOf(town, userId).some((each) => each.onShelf && isFoundBy(each, params.keywords)),
      )
      .map(({ userId }) => foundStore(town, userId))
      .sort((a, b) => rank(b) - rank(a));
    const { entries, ...counts } = readPage(found, params);
    return { cloudStoreRecommendFollowUserDtoList: entries, ...counts };
  },
};
