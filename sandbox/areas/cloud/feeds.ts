import type { cloudFeeds } from '@/api/cloud/cloudFeeds';
import { findProduct } from '@/sandbox/books/goods/goods';
import { personOf } from '@/sandbox/books/people';
import {
  findTopic,
  followedBy,
  hottestFirst,
  isFollowing,
  postsAbout,
  postsFor,
  toggleIn,
} from '@/sandbox/books/social/posts';
import {
  goodsOfPost,
  hotTopics,
  pageOfPosts,
  simplePostSeenBy,
  topicSeen,
  userSeenBy,
} from '@/sandbox/books/social/postViews';
import { signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/** The day's news are the posts that recommend goods. */
const dailyPosts = (town: Town, { user }: Call) =>
  postsFor(town, user).filter(({ productIds }) => productIds.length > 0);

export const feedHandlers: Handlers<typeof cloudFeeds> = {
  'cloudStoreCommon/recommendNews': (town, call) =>
    pageOfPosts(town, call, hottestFirst(postsFor(town, call.user))),

  'cloudStoreCommon/latestNews': (town, call) => pageOfPosts(town, call, postsFor(town, call.user)),

  'cloudStore/followUserNews'(town, call) {
    const followed = followedBy(town, signedIn(call).userId);
    const posts = postsFor(town, call.user).filter(({ userId }) => followed.includes(userId));
    return pageOfPosts(town, call, posts);
  },

  'cloudStoreCommon/cloudStoreUser': () => ({}),

  'cloudStoreCommon/dailyNews'(town, call) {
    const newestOfEach = new Map(
      dailyPosts(town, call)
        .reverse()
        .map(({ id, productIds }) => [productIds[0]!, id]),
    );
    return {
      cloudStoreDailyNewsDtoList: [...newestOfEach]
        .slice(-8)
        .reverse()
        .map(([productId, newsId]) => ({
          ...goodsOfPost(town, productId),
          newsId,
          buyNum: findProduct(town, productId).sold,
        })),
    };
  },

  'cloudStoreCommon/allDailyNews': (town, call) => pageOfPosts(town, call, dailyPosts(town, call)),

  'cloudStore/productRelationCloudStoreNews'(town, { user, params }) {
    const { entries, ...counts } = readPage(
      postsAbout(postsFor(town, user), params.productId),
      params,
    );
    return {
      cloudStoreNewsSimpleDtoList: entries.map((post) => simplePostSeenBy(town, user, post)),
      ...counts,
    };
  },

  'cloudStoreCommon/hotTopic'(town, { params }) {
    const { entries, ...counts } = readPage(hotTopics(town), params);
    return { cloudStoreTopicInfoDtoList: entries, ...counts };
  },

  'cloudStoreCommon/detailTopic'(town, call) {
    const topic = findTopic(town, call.params.topicId);
    if (Number(call.params.pageNum) === 1) topic.visits++;
    const posts = postsFor(town, call.user).filter(({ topicIds }) => topicIds.includes(topic.id));
    return {
      ...pageOfPosts(town, call, posts),
      cloudStoreTopicInfoDto: topicSeen(town, topic),
      isFollow: Number(topic.followedBy.has(call.user?.userId ?? '')),
    };
  },

  'cloudStoreCommon/followTopic'(town, call) {
    const { userId } = signedIn(call);
    toggleIn(findTopic(town, call.params.topicId).followedBy, userId);
    return {};
  },

  'cloudStoreCommon/recommendFollowUserGet'(town, { user, params }) {
    const posts = postsFor(town, user);
    const authors = new Set(hottestFirst(posts).map(({ userId }) => userId));
    authors.delete(user?.userId ?? '');
    const { entries, ...counts } = readPage([...authors], params);
    return {
      cloudStoreRecommendFollowUserDtoList: entries.map((id) => ({
        id,
        userAvatarUrl: personOf(town, id).userAvatarUrl,
        userNickName: personOf(town, id).userNickName,
        userIntroduct: town.introductions.get(id),
        isFollow: Number(isFollowing(town, user?.userId, id)),
        cloudStoreSimpleNewsInfoDtoList: posts
          .filter(({ userId }) => userId === id)
          .flatMap(({ id: newsId, pictures: [pictureUrl] }) =>
            pictureUrl ? { newsId, pictureUrl } : [],
          ),
      })),
      ...counts,
    };
  },

  'cloudStoreCommon/searchInfoGet'(town, call) {
    const { user, params } = call;
    const holds = (text: string) =>
      text.toLowerCase().includes(params.keyWord.trim().toLowerCase());
    if (Number(params.searchType) === 0) {
      const posts = postsFor(town, user).filter(
        ({ text, topicIds }) =>
          holds(text) || topicIds.some((id) => holds(findTopic(town, id).title)),
      );
      return pageOfPosts(town, call, posts);
    }
    const people = town.people.filter((each) => each !== user && holds(each.userNickName));
    const { entries, ...counts } = readPage(people, params);
    return {
      cloudStoreUserKeyWordDtoList: entries.map(({ userId }) => userSeenBy(town, user, userId)),
      ...counts,
    };
  },
};
