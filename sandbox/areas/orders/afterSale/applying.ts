import { afterSaleKinds, type AfterSaleApplication } from '@/api/shopping/afterSale';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { centsOf, yuan } from '@/sandbox/books/money';
import {
  applyForAfterSale,
  ceilingOf,
  expectApplicable,
  piecesLeft,
  type Pieces,
} from '@/sandbox/books/orders/afterSales';
import type { ProductOrder } from '@/sandbox/books/orders/order';
import { takePicture } from '@/sandbox/books/pictures';
import { refuse } from '@/sandbox/server/call';
import { isPhone } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';

const reasonsByKind = [
  ['规格选错了', '商品有瑕疵', '商家发错货', '运输中破损', '其他原因'],
  ['商品质量问题', '与描述不符', '商家发错货', '运输中破损', '不想要了', '其他原因'],
  ['少件或漏发', '未收到商品', '商品变质或过期', '已与商家协商一致', '其他原因'],
];

export const reasonsFor = (kind: number | string) =>
  reasonsByKind[Number(kind)]?.map((codeValue) => ({ codeValue }));

type Sent = readonly { afterSaleAmount: number | string; id: string }[];

/** The lines of a request that have pieces chosen; refuses what the order can't give. */
export function chosenPieces(town: Town, order: ProductOrder, sent: Sent = []): Pieces[] {
  expectApplicable(town, order);
  if (new Set(sent.map(({ id }) => id)).size < sent.length) refuse(400, '售后商品重复');
  return sent.flatMap(({ id, afterSaleAmount }) => {
    const line = order.lines.find((each) => each.id === id) ?? refuse(400, '订单中没有该商品');
    const count = Number(afterSaleAmount);
    if (!Number.isInteger(count) || count < 0) refuse(400, '售后数量不正确');
    if (count > piecesLeft(order, line)) refuse(400, `“${line.title}”超出可售后数量`);
    return count ? [{ line, count }] : [];
  });
}

export function ceilingView(town: Town, order: ProductOrder, pieces: Pieces[]) {
  const cents = ceilingOf(town, order, pieces);
  return { maxRefundAmountStr: yuan(cents), maxRefundAmount: cents / 100 };
}

export function takeApplication(town: Town, order: ProductOrder, form: AfterSaleApplication) {
  const { afterSaleType: kind, applyReason: reason, contactPhone: phone, voucherCodeList } = form;
  const pieces = chosenPieces(town, order, form.productOrderAfterSaleProductVoList);
  if (!Object.values(afterSaleKinds).includes(kind)) refuse(400, '申请类型不正确');
  if (!isPhone(phone)) refuse(400, '手机号码不正确');
  if (!reason.trim()) refuse(400, '请填写申请原因');
  refuseSensitive(reason);
  if (voucherCodeList.length < 1 || voucherCodeList.length > 5) refuse(400, '请上传1到5张凭证');
  const pictures = voucherCodeList.map((each) => takePicture(town, each));
  const cents = centsOf(form.refundAmount);
  applyForAfterSale(town, order, { kind, pieces, cents, reason, phone, pictures });
  return {};
}
