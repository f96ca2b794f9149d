import type { cloudPage } from '@/api/cloud/cloudPage';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { shareCode } from '@/sandbox/areas/common/sharing';
import { personOf } from '@/sandbox/books/people';
import { keepPicture } from '@/sandbox/books/pictures';
import { numbered } from '@/sandbox/books/residents';
import {
  fanCountOf,
  fansOf,
  followedBy,
  isFollowing,
  postsBy,
  postsFor,
  type Post,
} from '@/sandbox/books/social/posts';
import { pageOfPosts, userSeenBy } from '@/sandbox/books/social/postViews';
import { keepStarCover, starCoverOf } from '@/sandbox/books/social/starCovers';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

const landscapes = [2, 9, 24, 34, 38, 40];

/** Someone who has never posted has none. */
const bannerOf = (town: Town, userId: string) =>
  postsBy(town, userId).length > 0
    ? numbered('post', landscapes[Number(userId) % landscapes.length]!)
    : undefined;

const tabOf =
  (belongs: (post: Post, userId: string) => boolean) =>
  (town: Town, call: Call<{ userId: string; pageNum: string; pageSize: string }>) => {
    const { userId } = personOf(town, call.params.userId);
    const posts = postsFor(town, call.user).filter((post) => belongs(post, userId));
    return pageOfPosts(town, call, posts);
  };

export const cloudPageHandlers: Handlers<typeof cloudPage> = {
  'cloudStore/getCloudStoreUserCenterInit'(town, { user, params }) {
    const { userId, userNickName, userAvatarUrl } = personOf(town, String(params.userId));
    return {
      userNickName,
      userAvatarUrl,
      backgroudPictureUrl: bannerOf(town, userId),
      userIntroduct: town.introductions.get(userId),
      followNum: followedBy(town, userId).length,
      fansNum: fanCountOf(town, userId),
      isFollow: Number(isFollowing(town, user?.userId, userId)),
      starListPicture: starCoverOf(town, userId)?.key,
    };
  },

  'cloudStore/userIntroduct'(town, call) {
    const { userId } = signedIn(call);
    const signature = call.params.userIntroduct.trim();
    refuseSensitive(signature);
    town.introductions.set(userId, signature);
    return signature;
  },

  'cloudStore/shareCloudStore'(town, call) {
    const { userId } = signedIn(call);
    const shared = personOf(town, call.params.cloudStoreId);
    return `快来看看「${shared.userNickName}」的云店，复制这段话，打开Tavimo查看 ${shareCode(1, userId, shared.userId)}`;
  },

  'cloudStore/othersCenter': tabOf((post, userId) => post.userId === userId),
  'cloudStore/likeCloudStoreNewsGet': tabOf(({ likedBy }, userId) => likedBy.has(userId)),
  'cloudStore/collectCloudStoreNewsGet': tabOf(({ collectedBy }, userId) =>
    collectedBy.has(userId),
  ),

  'cloudStore/fansAndFollow'(town, { user, params }) {
    const listed = params.fansOrFollow === '1' ? followedBy : fansOf;
    const { entries, ...counts } = readPage(listed(town, params.userId).reverse(), params);
    return {
      cloudStoreUserFansAndFollowDtoList: entries.map((userId) => userSeenBy(town, user, userId)),
      ...counts,
    };
  },

  'cloudStore/getUserStarListPicture/:key': (town, { params }) =>
    town.starCovers.find(({ key }) => key === params.key)?.address ?? refuse(400, '封面不存在'),

  'cloudStore/updateUserStarListPicture': (town, call) =>
    keepStarCover(town, signedIn(call).userId, keepPicture(town, call.params.userStarListPicture)),
};
