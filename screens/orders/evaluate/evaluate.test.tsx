import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { findProduct } from '@/sandbox/books/goods/goods';
import { ordersOfCustomer, purchasesOf, type OrderLine } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, leadsTo, opened, press, pressUnseen, see, sent, type } from '@/tests/person';
import { followUpGap, untouched } from './evaluations';

const box = '全方位的介绍，可以帮助更多想买的人...';

const reviewOf = (town: Town, { productId, reviewId }: OrderLine) =>
  findProduct(town, productId).reviews.find(({ id }) => id === reviewId);

const rate = (row: string, stars: number) =>
  fireEvent.press(within(screen.getAllByLabelText(row).at(-1)!).getByLabelText(`${stars}星`));

test('each product gets its own review and the order’s scores; a forbidden word loses nothing', async () => {
  const { town } = await openRoute(neutral);
  const order = ordersOfCustomer(town, ids.customer).find(
    ({ status, lines }) => status === 3 && lines[1]?.count === 2,
  )!;
  act(() => push('EvaluatePage', { orderNum: order.orderNum }));
  await type(box, '加微信');
  rate('商品描述', 1);
  rate('商品包装', 3);
  rate('配送评分', 4);
  await press('匿名评价');
  await press('发布评论');
  await see('警告');
  await press('关闭');
  await type(box, '👍'.repeat(16));
  await see('30/30');
  planNext(town, { path: 'order/status/userEvaluateOrder', delay: 500, lose: true });
  await press('发布评论');
  await press('发布评论');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(asked(town, 'order/status/userEvaluateOrder')).toHaveLength(2);
  expect(order.lines.map((line) => reviewOf(town, line))).toMatchObject([
    { level: 10, packagingLevel: 6, deliveryLevel: 8, text: '此用户没有填写评论' },
    {
      level: 2,
      packagingLevel: 6,
      deliveryLevel: 8,
      text: '👍'.repeat(15),
      nickName: '匿名用户',
    },
  ]);
});

test('a review that arrived unanswered holds, though it was changed since', async () => {
  const { town } = await openRoute(neutral);
  const order = ordersOfCustomer(town, ids.customer).find(({ status }) => status === 3)!;
  act(() => push('EvaluatePage', { orderNum: order.orderNum }));
  await see('发布评论');
  const details = 'order/detail/userProductOrderDetail';
  await pressUnseen('发布评论', town, 'order/status/userEvaluateOrder', details);
  rate('商品包装', 1);
  await press('发布评论');
  await see('之前已提交成功，本次修改未生效');
  expect(routeInFront()).not.toBe('EvaluatePage');
  expect(asked(town, 'order/status/userEvaluateOrder')).toHaveLength(1);
});

test('an order is evaluated from its card, and later followed up as that evaluation', async () => {
  const { town } = await openRoute(neutral);
  const all = ordersOfCustomer(town, ids.customer);
  const fresh = all.findLast(({ status }) => status === 3)!;
  const evaluated = all.findLast(({ evaluation }) => evaluation?.followedUp === false)!;
  town.productOrders = [fresh, evaluated];
  act(() => push('OrderListPage'));
  const followUp = {
    orderNum: evaluated.orderNum,
    orderAppend: true,
    commentId: evaluated.evaluation!.id,
  };
  await leadsTo([['追加评价', 'EvaluatePage', followUp]]);
  await press('立即评价');
  expect(await opened('EvaluatePage')).toEqual({ orderNum: fresh.orderNum });
});

test('a keeper follows up on a purchase, without stars', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const order = purchasesOf(town, '7006').find(({ evaluation }) => evaluation)!;
  const { orderNum, evaluation } = order;
  const lines = order.lines.filter(({ gift }) => !gift);
  const commentId = evaluation!.id;
  act(() => push('EvaluatePage', { orderNum, source: 'purchase', orderAppend: true, commentId }));
  await press('发布评论');
  await see('请完善追评内容');
  expect(screen.queryByText(/^(商品描述|商品包装)$/)).toBeNull();
  await type(box, '卖得很快');
  planNext(town, { path: 'order/status/serviceStationEvaluateOrder', lose: true });
  await press('发布评论');
  expect(await sent(town, 'order/status/serviceStationEvaluateOrder')).toMatchObject({
    evaluateOrderVoList: lines.map(({ id }) => ({ id, commentType: 1, commentId })),
  });
  await waitFor(() => expect(routeInFront()).not.toBe('EvaluatePage'));
  expect(reviewOf(town, lines.at(-1)!)?.followUp?.text).toBe('卖得很快');
});

test.each([
  [[{ pictures: ['a'] }, {}], undefined],
  [[{ text: '此用户没有填写评论' }, { text: '好' }], undefined],
  [[{ text: '好' }, { text: '此用户没有填写评论' }, {}], '请输入有效的评论内容'],
])('a follow-up of %j', (drafts, gap) => {
  expect(followUpGap(drafts.map((draft) => ({ ...untouched, ...draft })))).toBe(gap);
});
