/*
 * Reads one post from either of two endpoints and hands both back as a FullPost, so that the same
 * card can draw them.
 */
import type { Reply } from '@/api';
import type { LifeCircleNews } from '@/api/cloud/posts';
import { HttpClient } from '@/core/net/HttpClient';
import { noting, postFacts } from '@/widgets/post/knownStates';
import type { FullPost } from './NewsCard';

/**
 * A countNum of 0 or none falls back to commentCount, then to 0. Following and collecting are
 * always marked as off.
 */
const asPost = (post: LifeCircleNews): FullPost => ({
  ...post,
  newsUserNickName: post.userNickName,
  newsUserAvatarUrl: post.userAvatarUrl,
  likeCount: post.likes,
  commentCount: post.countNum || post.commentCount || 0,
  isFollow: 0,
  isCollect: 0,
});

/** A cloud post, or a life circle's in the same shape. */
export async function loadPost(newsId: string, life: boolean): Promise<Reply<FullPost>> {
  if (!life) {
    const asking: Promise<Reply<FullPost>> = HttpClient.get('cloudStore/newsDetailOne', { newsId });
    return noting(asking, postFacts);
  }
  const reply = await HttpClient.get('station/browseLifeCircleNewsDetail', {
    lifeCircleId: newsId,
  });
  // Only a 200 is reshaped; other replies pass through unchanged, for the caller to handle.
  return reply.state === 200 ? { ...reply, data: asPost(reply.data) } : reply;
}
