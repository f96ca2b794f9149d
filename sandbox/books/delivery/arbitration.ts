import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { refund } from '../payables';
import {
  expectStatus,
  finishFreight,
  freightStatus as is,
  heldFreight,
  moveFreight,
  type FreightOrder,
} from './freightOrders';

/** 0 the driver may answer, 1 customer service has it, 2 decided; nothing without an objection. */
export function arbitrationStepOf({ objections, status }: FreightOrder) {
  if (!objections.length) return undefined;
  return status === is.decided ? 2 : objections.length - 1;
}

/** The owner's objection to a delivered order, or the driver's one answer to it. */
export function raiseObjection(
  town: Town,
  order: FreightOrder,
  userId: string,
  reason: string,
  pictures: string[],
) {
  const byOwner = userId === order.ownerId;
  if (!byOwner) heldFreight(town, userId, order.orderNum);
  if (order.objections.some((each) => each.userId === userId)) refuse(400, '您已提交过异议');
  expectStatus(order, byOwner ? is.delivered : is.disputed);
  if (!reason?.trim()) refuse(400, '异议不能为空');
  if (pictures.length < 1 || pictures.length > 4) refuse(400, '请上传1至4张异议图片');
  order.objections.push({ userId, reason, pictures, at: town.now() });
  moveFreight(town, order, is.disputed, byOwner ? '货主已申请仲裁' : '司机已反馈，等待客服协调');
}

/** Customer service says what the owner pays in the end; the rest goes back. */
export function decide(town: Town, order: FreightOrder, cents: number, note: string) {
  expectStatus(order, is.disputed);
  if (!(cents >= 0 && cents <= order.cents)) refuse(400, '裁定金额须在0与运费之间');
  refund(town, order.orderNum, order.cents - cents);
  Object.assign(order, { cents, verdict: note });
  finishFreight(town, order, is.decided, '仲裁已完成');
}
