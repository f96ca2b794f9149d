/*
 * Words the confirmation dialogs for receiving, cancelling and deleting an order; for the last
 * two, the order's status picks between two texts.
 */
import { orderStates } from '@/api/shopping/orders';

type Question = { title: string; content: string; content2?: string; rightBtnText?: string };

/** `word` is what this buyer calls receiving. */
export const receiptQuestion = (word: string): Question => ({
  title: `确认${word}`,
  content: '为保证您的售后权益',
  content2: `请收到商品检查无误后，\n再确认${word}`,
  rightBtnText: `确定${word}`,
});

/**
 * Only the unpaid status gets the text without a refund; any other promises the money back in 3 to
 * 5 working days.
 */
export const cancelQuestion = (orderStatus: number): Question =>
  orderStatus === orderStates.unpaid
    ? { title: '取消订单', content: '订单一旦取消，将无法恢复' }
    : { title: '取消订单', content: '取消订单后', content2: '货款3-5个工作日原路退回' };

export const deleteQuestion = (orderStatus: number): Question =>
  orderStatus === orderStates.done
    ? {
        title: '删除订单',
        content: '订单删除后，无法恢复',
        content2: '无法处理您的售后问题\n请谨慎操作',
      }
    : { title: '删除订单', content: '订单删除后', content2: '订单无法恢复，请谨慎操作' };
