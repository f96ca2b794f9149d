/*
 * Publishes a cloud store post and supplies the lists its form offers: people to mention and
 * topics to attach. A release is cleaned up and checked in full before anything is published, and
 * the ids it names are resolved to existing records on the way. The two searches filter first and
 * page afterwards, so their counts cover the matches alone.
 */
import type { publishing } from '@/api/cloud/publishing';
import { holds } from '@/sandbox/areas/mall/browsing';
import { shelfOf } from '@/sandbox/books/goods/shelves';
import { personOf } from '@/sandbox/books/people';
import { ownPicture } from '@/sandbox/books/pictures';
import { findTopic, followedBy, publishPost } from '@/sandbox/books/social/posts';
import { hotTopics } from '@/sandbox/books/social/postViews';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';

/**
 * Converts before removing duplicates, so 7 and '7' count as one id. The first occurrence keeps
 * its place: [7, '7', 3] becomes ['7', '3'].
 */
const distinct = (ids: readonly (string | number)[]) => [...new Set(ids.map(String))];

export const publishingHandlers: Handlers<typeof publishing> = {
  'cloudStore/releaseNews'(town, call) {
    const { userId } = signedIn(call);
    const { newsContent, cloudNewsPictureList: pictures, latitude, longitude } = call.params;
    // Trimmed before the length check, so spaces at the ends cannot make up the minimum; the
    // trimmed text is also what gets published.
    const text = newsContent.trim();
    // Repeats are dropped before the limit is applied: four entries of which two are the same
    // product count as three and pass.
    const productIds = distinct(
      call.params.coludStoreNewsProductVoList.map(({ productId }) => productId),
    );
    const mentionedIds = distinct(call.params.aiteUserIdList);
    if (pictures.length < 1 || pictures.length > 5) refuse(400, '请上传1至5张图片');
    // `length` counts UTF-16 units, so many emoji count as two or more towards both bounds.
    if (text.length < 10 || text.length > 1024) refuse(400, '动态内容须为10至1024字');
    if (productIds.length > 3) refuse(400, '最多推荐3件商品');
    if (mentionedIds.length > 10) refuse(400, '最多提醒10位好友');
    // One product missing from the author's shelf refuses the whole post; a post without products
    // passes.
    if (productIds.some((id) => !shelfOf(town, userId).includes(id))) {
      refuse(400, '只能推荐自己货架上的商品');
    }
    // The arguments are worked out before `publishPost` runs, so a lookup that throws leaves no
    // half-made post. Topics and people are stored under the ids of the records found, not the ids
    // sent. If either coordinate is empty, the post gets no position at all.
    return publishPost(town, userId, {
      text,
      pictures: pictures.map((address) => ownPicture(town, address)),
      topicIds: distinct(call.params.cloudNewsTopicIdList).map((id) => findTopic(town, id).id),
      productIds,
      mentionedIds: mentionedIds.map((id) => personOf(town, id).userId),
      simpleAddress: call.params.simpleAddress,
      position: latitude === '' || longitude === '' ? undefined : { latitude, longitude },
    }).id;
  },

  'cloudStore/getUserFollowInfo'(town, call) {
    // The reversal puts the last entry of `followedBy` at the top of the list.
    const friends = followedBy(town, signedIn(call).userId)
      .reverse()
      .map((userId) => personOf(town, userId))
      .filter(({ userNickName }) => holds(userNickName, call.params.keyWord));
    const { entries, ...counts } = readPage(friends, call.params);
    return {
      cloudStoreUserFansAndFollowDtoList: entries.map(
        ({ userId, userAvatarUrl, userNickName }) => ({
          userId,
          userAvatarUrl,
          userNickName,
          content: town.introductions.get(userId),
        }),
      ),
      ...counts,
    };
  },

  'cloudStoreCommon/searchTopic'(town, { params }) {
    // Title and description are searched as one joined text. A topic without a description counts
    // as having an empty one; otherwise the word "undefined" would become searchable.
    const found = hotTopics(town).filter(({ topicTittle, topicContent = '' }) =>
      holds(topicTittle + topicContent, params.searchCont),
    );
    const { entries, ...counts } = readPage(found, params);
    return { cloudStoreTopicInfoDtoList: entries, ...counts };
  },

  'cloudStoreCommon/releaseNewsTopic': hotTopics,
};
