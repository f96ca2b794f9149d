/*
 * Works the review page through its labels, as a customer, against a sandbox server whose records
 * the tests read directly. `openReviews` picks a product whose numbers of reviews and replies the
 * later checks rely on. The tests then look at the screen, at the requests that were sent, or at
 * the sandbox's own data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { ratings } from '@/sandbox/books/goods/reviews';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { asked, gone, opened, press, pressRefused, see } from '@/tests/person';

async function openReviews() {
  const { town } = await openRoute(neutral);
  // More than one review, because some tests act on the second; exactly one reply on the first,
  // because the reply counts expected below start from it.
  const { id, reviews } = town.products.find(
    (product) => product.reviews.length > 1 && product.reviews[0]!.replies.length === 1,
  )!;
  act(() => push('AllEvaluatePage', { productId: id }));
  // Once the first text is there the list has loaded, and the tests may press its buttons.
  await see(reviews[0]!.text);
  return { town, productId: id, reviews };
}

test('the bad ones alone are asked for, and shown', async () => {
  const { town, productId, reviews } = await openReviews();
  const bad = reviews.filter(ratings.bad);
  // The pattern ends in the count, so with three bad reviews the label must end in 3.
  await press(new RegExp(`^差评.*${bad.length}$`));
  await waitFor(() =>
    expect(asked(town, 'order/comment/productCommentSearch').at(-1)?.params).toMatchObject({
      productId,
      searchConditionId: '4',
    }),
  );
  // Needs at least one review that is not bad; otherwise there is no text to wait for.
  const good = reviews.find((each) => !bad.includes(each))!;
  await gone(good.text);
});

test('a second review is liked while the first like is on its way', async () => {
  const { town, reviews } = await openReviews();
  // Holds the first like back for 200 ms, so that the presses below fall while it is pending.
  planNext(town, { path: 'order/comment/productCommentAgreeOrCancel', delay: 200 });
  const [first, second] = screen.getAllByLabelText(/^点赞/);
  // The first mark is pressed twice on purpose: if the repeat were sent as well, it could take the
  // like back, and two liked reviews would not be reached.
  for (const mark of [first, first, second]) fireEvent.press(mark!);
  await waitFor(() => expect(screen.getAllByLabelText(/^取消点赞/)).toHaveLength(2));
  expect(reviews.slice(0, 2).map(({ likedBy }) => likedBy.has(ids.customer))).toEqual([true, true]);
});

test('a reply whose own reply is lost is found, and stands there once', async () => {
  const { town, reviews } = await openReviews();
  fireEvent.press(screen.getAllByLabelText(/^回复 /)[0]!);
  await press('壮士请留言');
  const field = screen.getAllByPlaceholderText('壮士请留言').at(-1)!;
  await act(async () => fireEvent.changeText(field, '很新鲜'));
  // The answer is lost, not the post: the text must still be in the records, and the count must go
  // from 1 to 2, not to 3.
  planNext(town, { path: 'order/comment/reply/userReplyProductComment', lose: true });
  await press('发布');
  await see('评论（2）');
  expect(reviews[0]!.replies.map(({ text }) => text)).toContain('很新鲜');
});

test('a reported reply is marked when it is read again, and its review is not', async () => {
  const { reviews } = await openReviews();
  const openReplies = () => fireEvent.press(screen.getAllByLabelText(/^回复 /)[0]!);
  openReplies();
  await press(`更多：${reviews[0]!.replies[0]!.nickName}`);
  await press('举报');
  await see(/的评论$/);
  await press('垃圾广告');
  await press('提交举报');
  await waitFor(() => expect(routeInFront()).toBe('AllEvaluatePage'));
  // The replies are closed by now, so opening them below has to show them afresh.
  expect(screen.queryByText('评论（1）')).toBeNull();
  await act(async () => fireEvent(screen.getByText(reviews[0]!.text), 'refresh'));
  openReplies();
  await see('评论（1）');
  // Exactly one mark, on the reply; a second would mean that the review was marked too.
  expect(screen.getAllByLabelText('已举报')).toHaveLength(1);
});

test('the menu of a review likes it, and reports it to the station that sells', async () => {
  const { town, reviews } = await openReviews();
  const { id, userId, nickName, text, likedBy } = reviews[1]!;
  const openMenu = () => fireEvent.press(screen.getAllByLabelText('更多')[1]!);
  openMenu();
  // After the refusal the like is pressed again without reopening the menu, so the menu must have
  // stayed up.
  await pressRefused('点赞', town, 'order/comment/productCommentAgreeOrCancel');
  await press('点赞');
  await gone('举报');
  expect(likedBy.has(ids.customer)).toBe(true);
  openMenu();
  await press('举报');
  // `toEqual` compares the whole set of parameters, so an extra one fails as well as a missing
  // one.
  expect(await opened('ReportPostPage')).toEqual({
    ...{ newsId: id, newsUserNickName: nickName, newsContent: text },
    ...{ receiverId: userId, receiverRole: 5, senderRole: 0, reportModule: 1 },
    ...{ title: '举报评论', source: 'evaluate' },
  });
});
