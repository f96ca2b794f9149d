/*
 * Checks the rules behind the after-sale form and its progress view: merging reasons, the first
 * gap, the amount asked for, the selection, the states and the steps. Most cases are tables of
 * plain calls. The refund amount is run as a hook with promises that the test settles by hand, so
 * that answers can arrive late, out of order or after the form has gone.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { RefundCeiling } from '@/api/shopping/afterSale';
import { firstGap, refundAmountOf, withReason } from './formRules';
import { afterSaleSteps } from './progress';
import { areTicked, chosenLines, selectionOf, stepped, toggled, type Selection } from './selection';
import { buyerStateLine, hasEnded } from './states';
import { useRefundAmount } from './useRefundAmount';

// In order: an empty text, a text that names the new reason already, one with the old reason
// twice, of which the first is replaced, and one with neither, where the reason is appended.
test.each([
  ['', '破损', '破损'],
  ['外箱破损了', '破损', '外箱破损了'],
  ['漏发，真的漏发', '破损', '破损，真的漏发'],
  ['很失望', '破损', '很失望，破损'],
])('the explanation "%s" takes the reason %s after 漏发', (explanation, chosen, merged) => {
  expect(withReason(explanation, chosen, '漏发')).toBe(merged);
});

// Each row spoils a form that is otherwise complete. The first two leave two gaps at once, and so
// fix which of them is reported.
test.each([
  [{ anyTicked: false, phone: '' }, '请勾选要换货的商品哦'],
  [{ phone: '', explanation: '' }, '请输入您的联系方式'],
  [{ phone: '138', explanation: '' }, '请输入有效的手机号码'],
  [{ explanation: '' }, '请选择或者输入申请原因'],
  [{}, undefined],
])('the first gap of %j', (fields, gap) => {
  const filled = { kind: 0, anyTicked: true, phone: '13800000001', explanation: '坏了' } as const;
  expect(firstGap({ ...filled, ...fields })).toBe(gap);
});

const ceiling = (yuan: number): RefundCeiling => ({
  maxRefundAmount: yuan,
  maxRefundAmountStr: yuan.toFixed(2),
});

// Kind 0, the exchange, asks for 0 whatever is typed. An empty text asks for the full 20, "5." is
// read as 5, and 99 is cut to 20.
test.each([
  [0, '5', 0],
  [1, '', 20],
  [2, '5.', 5],
  [2, '99', 20],
] as const)('kind %s with "%s" typed asks for %s', (kind, typed, amount) => {
  expect(refundAmountOf(kind, typed, ceiling(20))).toBe(amount);
});

// A gift can be ticked with a count of 0, so the first selection counts as fully ticked and
// toggling it clears everything. After one step down on `a` it is no longer full, so the same
// toggle ticks all lines and gives the gift its piece.
test('a gift starts without pieces and gets them when all is ticked anew', () => {
  const counts = (selection: Selection) => chosenLines(selection).map((one) => one.afterSaleAmount);
  const lines = [
    { id: 'a', most: 1 },
    { id: 'b', most: 3 },
    { id: 'gift', most: 1, gift: true },
  ];
  const all = ['a', 'b', 'gift'];
  expect(counts(selectionOf(lines, 'b'))).toEqual([0, 3, 0]);
  const first = selectionOf(lines);
  expect([counts(first), areTicked(first, all)]).toEqual([[1, 3, 0], true]);
  const fewer = stepped(first, 'a', -1);
  expect([areTicked(fewer, all), areTicked(stepped(fewer, 'a', 1), all)]).toEqual([false, true]);
  expect(counts(toggled(first, all))).toEqual([0, 0, 0]);
  expect(counts(toggled(fewer, all))).toEqual([1, 3, 1]);
});

describe('the refund amount', () => {
  // A promise settled from outside. `arrive` resolves it within an async `act`, so the hook's
  // state updates are applied before the test goes on.
  function later() {
    let arrive: (answer?: RefundCeiling) => void = () => {};
    const answer = new Promise<RefundCeiling | undefined>((resolve) => (arrive = resolve));
    return { answer, arrive: (value?: RefundCeiling) => act(async () => arrive(value)) };
  }
  // Passed as `askAgain` where the pending answer is enough; a needless second request would
  // reject and fail the test.
  const never = () => Promise.reject(new Error('not to be asked'));

  // "999" is cut to 30.00 at once. After `startAnew` the ceiling of 30 belongs to other goods, so
  // "45" stands until 50 arrives. The older answer of 20 comes last and must change nothing.
  test('goes with the goods, and what is typed for others is held against their ceiling', async () => {
    const { result } = renderHook(() => useRefundAmount(ceiling(30)));
    act(() => result.current.type('999'));
    expect(result.current.text).toBe('30.00');
    const [older, newer] = [later(), later()];
    act(() => result.current.startAnew(older.answer));
    act(() => result.current.startAnew(newer.answer));
    expect(result.current.text).toBe('');
    act(() => result.current.type('45'));
    await newer.arrive(ceiling(50));
    await older.arrive(ceiling(20));
    expect(result.current).toMatchObject({ text: '45', ceiling: ceiling(50) });
  });

  // "15" is accepted uncapped while the ceiling is outdated, then cut to 10.00 when the awaited
  // answer arrives.
  test('is kept, within the ceiling, while a submission waits for it', async () => {
    const { result } = renderHook(() => useRefundAmount(ceiling(30)));
    const pending = later();
    act(() => result.current.startAnew(pending.answer));
    act(() => result.current.type('15'));
    const current = result.current.currentCeiling(never);
    await pending.arrive(ceiling(10));
    expect([await current, result.current.text]).toEqual([ceiling(10), '10.00']);
  });

  // The answer does arrive in both cases, but by then either a newer request has replaced it or
  // the hook is unmounted, so `currentCeiling` must give nothing.
  test.each(['changed', 'left'])('has no ceiling to submit once the form was %s', async (what) => {
    const { result, unmount } = renderHook(() => useRefundAmount(ceiling(30)));
    const pending = later();
    act(() => result.current.startAnew(pending.answer));
    const current = result.current.currentCeiling(never);
    if (what === 'left') unmount();
    else act(() => result.current.startAnew(later().answer));
    await pending.arrive(ceiling(10));
    expect(await current).toBeUndefined();
  });
});

// Kind 2 ends with states 1 and 2, the other kinds with 2 and 4. A code without a line of its own
// reads as a refusal even where it isn't an end, as state 4 of kind 2 shows.
test.each([
  [2, 0, '请耐心等候，商家处理中...', false],
  [2, 1, 'success', true],
  [2, 2, '商家已拒绝', true],
  [2, 4, '商家已拒绝', false],
  [1, 1, '商家已同意，请寄回商品', false],
  [0, 2, 'success', true],
  [1, 3, '商家已拒绝', false],
  [0, 4, '商家已拒绝', true],
])('a buyer reads kind %s in state %s', (afterSaleType, state, line, ended) => {
  const field = afterSaleType === 2 ? 'refundApplyState' : 'returnExchangeApplyState';
  const applied = { afterSaleType, [field]: state };
  expect([buyerStateLine(applied, 'success'), hasEnded(applied)]).toEqual([line, ended]);
});

// The refusal record is present but must not show beside the agreement. Only the return, kind 1,
// lists an amount, which makes its agreement and its start one line longer than those of the
// exchange.
test.each([
  [1, ['【退运费】', '【退款金额】￥9.00', '【审核备注】可以', '【收货地址】1号仓'], 4],
  [0, ['【退运费】', '【审核备注】可以', '【收货地址】1号仓'], 3],
])('the steps of kind %s, where an agreement wins over a refusal', (kind, agreed, startLines) => {
  const record = { operateTime: '', refundAmountStr: '9.00' };
  const steps = afterSaleSteps(
    {
      returnExchangeStartStepDto: { ...record, afterSaleType: kind },
      returnExchangeFailStepDto: { ...record, operateMark: '不行' },
      agreeReturnExchangeStepDto: {
        ...record,
        operateMark: '可以',
        freightRefund: 0,
        shippingAddress: '1号仓',
      },
      returnExchangeSuccessStepDto: record,
    },
    kind,
  );
  expect(steps.map(({ title }) => title)).toEqual(['已到账', '审核成功', '发起售后']);
  expect(steps.map(({ lines }) => lines).slice(0, 2)).toEqual([[], agreed]);
  expect(steps[2]!.lines).toHaveLength(startLines);
});
