/*
 * Turns the records of an application into the steps of a timeline. `afterSaleSteps` picks the
 * records that suit the kind, pairs each with a look, drops those that are absent and has
 * `linesOf` word the rest. It works from oldest to newest and reverses at the end.
 */
import {
  afterSaleKinds,
  type AfterSaleStepRecord,
  type AfterSaleSteps,
} from '@/api/shopping/afterSale';
import type { StepMark } from '../Timeline';
import { afterSaleKind } from './states';

type AfterSaleStep = StepMark & { title: string; lines: string[]; time: string };

const looks = {
  started: { title: '发起售后', glyph: 'icon_order_02' },
  underReview: { title: '审核中', glyph: 'icon_tongji' },
  agreed: { title: '审核成功', glyph: 'icon_order_s' },
  refused: { title: '审核失败', glyph: 'icon_order_f' },
  paidBack: { title: '已到账', character: '￥' },
} as const;

/**
 * Entries may be undefined, false or empty; `afterSaleSteps` filters them out. A record with
 * `operateMark` is worded as a decision, even if it is the oldest. Without one, the oldest gives
 * the details of the application and later ones just their tips.
 */
function linesOf(record: AfterSaleStepRecord, kind: number, isOldest: boolean) {
  const { operateMark, stepTips, refundAmountStr, freightRefund, shippingAddress } = record;
  const amount = refundAmountStr && `【退款金额】￥${refundAmountStr}`;
  const note = `【审核备注】${operateMark}`;
  if (operateMark && kind === afterSaleKinds.refund) return [amount, note, stepTips];
  if (operateMark) {
    // `freightRefund` is tested by type because 0 is meaningful: it reads 退运费, while 1 reads 不退运费.
    // A missing value gives no line.
    return [
      typeof freightRefund === 'number' && `【${freightRefund === 1 ? '不退运费' : '退运费'}】`,
      kind === afterSaleKinds.return && amount,
      note,
      shippingAddress && `【收货地址】${shippingAddress}`,
      stepTips,
    ];
  }
  if (!isOldest) return [stepTips];
  return [
    `【服务单号】${record.applyNumber ?? ''}`,
    `【申请类型】${afterSaleKind(record.afterSaleType)}`,
    `【申请原因】${record.applyReason ?? ''}`,
    record.afterSaleType !== afterSaleKinds.exchange && amount,
  ];
}

/** Newest first. An agreement wins over a refusal. */
export function afterSaleSteps(records: AfterSaleSteps, kind: number): AfterSaleStep[] {
  const isRefund = kind === afterSaleKinds.refund;
  const [start, agreement, refusal] = isRefund
    ? [records.refundStartStepDto, records.refundSuccessProgressDto, records.refundFailStepDto]
    : [
        records.returnExchangeStartStepDto,
        records.agreeReturnExchangeStepDto,
        records.returnExchangeFailStepDto,
      ];
  // Listed oldest first, since index 0 after the filtering marks the oldest record. Reversing any
  // earlier would give the application's details to the newest step. If there is no start record,
  // the next one present counts as the oldest.
  return [
    { look: looks.started, record: start },
    { look: looks.underReview, record: records.onAfterSaleDto },
    { look: agreement ? looks.agreed : looks.refused, record: agreement ?? refusal },
    { look: looks.paidBack, record: !isRefund && records.returnExchangeSuccessStepDto },
  ]
    .flatMap(({ look, record }) => (record ? [{ look, record }] : []))
    .map(({ look, record }, index) => ({
      ...look,
      lines: linesOf(record, kind, index === 0).flatMap((line) => line || []),
      time: record.operateTime,
    }))
    .reverse();
}
