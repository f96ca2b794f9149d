import { noComment, type Evaluation } from '@/api/shopping/evaluation';

export const longestText = 30;

/** What the buyer has given one product so far. */
export type Draft = { stars: number; text: string; pictures: string[]; anonymous: boolean };

export const untouched: Draft = { stars: 5, text: '', pictures: [], anonymous: false };

/** Given once for the whole order. */
type OrderStars = { packaging: number; delivery: number };

export const phraseOf = (stars: number) =>
  ['多有不爽！', '也就一般！', '凑凑活活！', '一个好字！'][stars - 1] ?? '深得朕心！';

export const recordOf = (id: string, draft: Draft, order: OrderStars): Evaluation => ({
  anonymousEvaluation: draft.anonymous ? 1 : 0,
  commentDetail: draft.text,
  deliveryScore: 2 * order.delivery,
  productCommentPictureCodeList: draft.pictures,
  productDescriptionScore: 2 * draft.stars,
  productPackagingScore: 2 * order.packaging,
  remarkLength: `${draft.text.length}/${longestText}`,
  tips: phraseOf(draft.stars),
  id,
});

/** A follow-up stands or falls with the last product that has a text or a picture. */
export function followUpGap(drafts: readonly Draft[]) {
  const last = drafts.filter(({ text, pictures }) => text || pictures.length > 0).at(-1);
  if (!last) return '请完善追评内容';
  return last.text === noComment ? '请输入有效的评论内容' : undefined;
}
