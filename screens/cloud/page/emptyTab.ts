/*
 * Picks the picture, text and optional button for a tab without content, from the tab, whose page
 * it is and, for the owner's shop, the shelf status.
 */
import { shelfStatuses } from '@/api/cloud/shelf';
import type { PictureName } from '@/core/look/pictures';

export const tabs = ['作品', '喜欢', '收藏', '云店'] as const;
export type Tab = (typeof tabs)[number];

type Empty = { img: PictureName; content: string; btnText?: string };

const ofPosts = {
  作品: { img: 'img_no_content', content: '分享生活点滴...', btnText: '去发布' },
  喜欢: { img: 'img_no_content', content: '喜欢空空如也...', btnText: '去逛逛' },
  收藏: { img: 'img_no_collect', content: '收藏空空如也...', btnText: '去逛逛' },
} as const;

const ofShelf: Record<number, Omit<Empty, 'img'>> = {
  [shelfStatuses.none]: { content: '经过认证，便可以使用货架功能', btnText: '去认证' },
  [shelfStatuses.pending]: { content: '待审核' },
  [shelfStatuses.refused]: { content: '审核失败', btnText: '重新提交' },
};

/** What a tab says that has nothing to list. */
export function emptyTab(tab: Tab, own: boolean, shelfStatus = -1): Empty {
  if (!own) return { img: 'img_no_content', content: '这个家伙很神秘' };
  if (tab !== '云店') return ofPosts[tab];
  // The status entry is spread last so that its text replaces 暂无商品. A status without an entry
  // spreads undefined, which adds nothing, and the default text stays without a button.
  return { img: 'img_approve', content: '暂无商品', ...ofShelf[shelfStatus] };
}
