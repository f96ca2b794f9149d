/*
 * Puts goods on a shelf or takes them off, and carries the result into rows already loaded. The
 * server's isAdd number is read as a yes or no, with 0 alone meaning not shelved.
 */
import type { Id } from '@/api/cloud/posts';
import type { OfferedGoods, ShelfGoods } from '@/api/cloud/shelf';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { turn, type Fact } from '@/widgets/post/knownStates';
import { sameId } from '@/widgets/post/postRules';
import type { ChoiceRule } from '../useChoice';

type Offer = OfferedGoods & { productId: Id };

export const shelfFacts = (offers: readonly Offer[] = []) =>
  offers.map(({ productId, isAdd }): Fact => ['shelf', productId, isAdd !== 0]);

/** Does what the row's button says, and calls `onShelved` once the server has it so. */
export async function toggleShelved(
  { productId, isAdd }: Offer,
  onShelved: (productId: Id, shelved: boolean) => void,
) {
  const shelved = isAdd === 0;
  // When the turn doesn't succeed, neither the toast nor the callback runs, so the rows keep their
  // old button.
  if (!(await turn('shelf', productId, shelved))) return;
  ToastComponent.show(shelved ? '添加成功' : '取消成功');
  onShelved(productId, shelved);
}

/**
 * Rows with another id are returned as the same objects; the matching one is copied with isAdd 1
 * or 0.
 */
export const withShelved = <Row extends Offer>(rows: readonly Row[], id: Id, shelved: boolean) =>
  rows.map((row) => (sameId(row.productId, id) ? { ...row, isAdd: Number(shelved) } : row));

/** What a post may recommend. */
export const goodsOfPost: ChoiceRule<ShelfGoods> = {
  idOf: ({ productId }) => productId,
  limit: { most: 3, refusal: '只能选择3个以内的商品！' },
};

export const productIdsOf = (goods: readonly ShelfGoods[]) =>
  goods.map(({ productId }) => ({ productId }));
