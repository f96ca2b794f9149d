/*
 * Binds `useGuessedGoods` to one order, passing `enabled` through.
 */
import { useGuessedGoods } from '@/widgets/product/useGuessedGoods';

export const useGoodsLikeOrder = (orderNum: string, enabled = true) =>
  useGuessedGoods({ guessLikeType: 1, orderNum }, enabled);
