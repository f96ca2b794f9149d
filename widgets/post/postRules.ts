/*
 * Small pure rules on posts: matching ids, reading the report flag, wording a like count,
 * collecting pictures, and switching a like on a copy of the post.
 */
import type { CloudStoreNews, Id } from '@/api/cloud/posts';

export const sameId = (a: Id | undefined, b: Id | undefined) =>
  a !== undefined && String(a) === String(b);

export const isReported = ({ operationType }: { operationType?: number | string }) =>
  operationType === 0 || operationType === '0';

export const likesText = (count: number | undefined = 0) => (count > 999 ? '999+' : String(count));

export const picturesOf = (post: Pick<CloudStoreNews, 'cloudStorePictureInfoDtoList'>) =>
  (post.cloudStorePictureInfoDtoList ?? []).map(({ pictureUrl }) => pictureUrl);

export function withLike<Post extends CloudStoreNews>(post: Post, liked: boolean): Post {
  // A post already in the wanted state comes back as the same object, so its count doesn't move
  // twice.
  if ((post.isLike !== 0) === liked) return post;
  const likeCount = Math.max(0, Number(post.likeCount) + (liked ? 1 : -1));
  return { ...post, isLike: liked ? 1 : 0, likeCount };
}
