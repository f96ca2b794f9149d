import type { Code } from '@/api/delivery/delivery';
import type { EarlierErrand } from '@/api/delivery/deliveryIssuing';
import { format } from '@/core/format/dates';
import { firstFailure } from '@/core/input/firstFailure';
import type { TypeChip } from '../freight/drafts';
import { isAmount, isSame, wireTime } from '../issuing/issuingRules';

type Goods = {
  /** What the goods row shows; empty until a type is chosen. */
  type: string;
  itemType: string;
  itemTypeId: string;
  index?: number;
  /** Kilograms. */
  num: number;
  img: string | null;
  remark: string;
};

/** Stored as `GoodsType`. */
export type GoodsDraft = Goods & { dataArray: TypeChip[] };

export const goodsText = (itemType: string, kilograms: number) => `${itemType} ${kilograms}kg`;

/** The goods before any are saved: those of the errand that is ordered again, if its type is left. */
export function firstGoods(earlier: EarlierErrand | undefined, types: readonly Code[]): Goods {
  const { itemTypeId, estimatedWeight: num = 1 } = earlier?.errandOrderGoodsInfoSimpleDto ?? {};
  const index = types.findIndex(({ id }) => String(id) === String(itemTypeId));
  const found = types[index];
  const rest = { num, img: null, remark: earlier?.orderRemark ?? '' };
  if (!found) return { ...rest, type: '', itemType: '', itemTypeId: '' };
  const { id, codeValue } = found;
  return { ...rest, type: goodsText(codeValue, num), itemType: codeValue, itemTypeId: id, index };
}

/** Without `at`, the goods are fetched whenever the order is sent. */
type Pickup = { at?: number; text: string };

export function pickupOf(at: number | undefined, now: number): Pickup {
  if (at === undefined || isSame('yyyyMMddhhmm', at, now)) return { at, text: '立即取件' };
  return { at, text: format(at, isSame('yyyyMMdd', at, now) ? 'hh:mm' : 'M月d日hh:mm') };
}

export const pickupTimeOf = ({ at }: Pickup, now: number) =>
  at === undefined ? wireTime(now) : format(at, 'yyyy-M-d hh:mm:ss');

/** The goods' declared value, and the premium for it. */
export type Insurance = { value: string; fee: string };

export const insuranceOf = (earlier?: EarlierErrand): Insurance => ({
  value: earlier?.insuredPriceStr ?? '',
  fee: earlier?.errandPremiumFeeStr ?? '',
});

export const valueFailure = (value: string) =>
  firstFailure([
    [!isAmount(value), '请输入有效的物品价格'],
    [Number(value) === 0, '请输入大于0的物品价格'],
  ]);
