/*
 * Fills the customer's messages by acting in the town at moments set back from its present time.
 * Comments, a review's answer and like, and a deleted order go through the ordinary book
 * functions, while the mention and the removed post are sent directly with `notify`. It builds on
 * posts, reviews and goods already stored in the town, so it has to run after those are seeded.
 * The last step marks personal notices older than three days as read.
 */
import { orderStates } from '@/api/shopping/orders';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { goodsOf, type Product } from '@/sandbox/books/goods/goods';
import { warnOfGoods } from '@/sandbox/books/goods/goodsWarnings';
import { answerReview, toggleReviewLike } from '@/sandbox/books/goods/reviews';
import { sumOf } from '@/sandbox/books/money';
import { deleteOrder } from '@/sandbox/books/orders/moves';
import { personOf } from '@/sandbox/books/people';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import {
  goodsWarnings,
  interactionTypes,
  markRead,
  notify,
  replyTypes,
} from '@/sandbox/books/social/notices';
import { addComment, summaryOf } from '@/sandbox/books/social/posts';
import { asOf, day, hour } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';

/** The kinds of notice that the other areas' seeds don't leave by themselves; old ones are read. */
export function seedNotices(town: Town) {
  // Hands back what `run` returns, because the reply below needs the id of the comment made before
  // it.
  const hoursAgo = <Result>(hours: number, run: () => Result) =>
    asOf(town, town.now() - hours * hour, run);
  const customer = asUser(ids.customer);

  // The `!` relies on at least one post by somebody other than the customer; without one, reading
  // `post.userId` throws.
  const post = town.posts.findLast(({ userId }) => userId !== ids.customer)!;
  const comment = hoursAgo(9, () => addComment(town, post, ids.customer, '翻到这条，还是很喜欢'));
  hoursAgo(2, () => addComment(town, post, post.userId, '谢谢你还记得', comment.id));
  asOf(town, post.at, () =>
    notify(town, customer, {
      kind: 'interaction',
      interactionType: interactionTypes.mention,
      fromUserId: post.userId,
      post: summaryOf(town, post),
    }),
  );

  const review = town.products
    .flatMap(({ reviews }) => reviews)
    .find(({ userId }) => userId === ids.customer);
  if (review) {
    hoursAgo(3, () => answerReview(town, review, neighbourIds[7]!, '看了你的评价，我也下单了'));
    hoursAgo(3, () => toggleReviewLike(town, review, neighbourIds[7]!));
  }

  hoursAgo(30, () =>
    notify(town, customer, {
      kind: 'reply',
      replyType: replyTypes.postDeleted,
      text: '您的动态与之前发布的内容重复，已被生活圈管理员删除',
      post: {
        newsUserNickName: personOf(town, ids.customer).userNickName,
        newsContent: '有没有邻居周末一起拼车去郊区采草莓？还差两个人。',
      },
    }),
  );

  const status = orderStates.cancelledBySeller;
  deleteOrder(
    town,
    seedOrder(town, { buyer: ids.customer, sellerId: '5008', daysAgo: 0.1, status }),
  );

  const goods = goodsOf(town, '7006');
  // The first of the goods off the shelf gets the off-shelf warning, the second the closed one.
  // With fewer than two, the missing one is undefined and its `&&` below skips the warning.
  const [takenOff, closed] = goods.filter(({ onShelf }) => !onShelf);
  const left = ({ stocks }: Product) => sumOf(stocks, ({ number }) => number);
  // Goods with nothing left are dropped first: with 0, 3 and 12 left, the one with 3 is picked.
  // `filter` makes a new array, so sorting leaves `goods` in its order.
  const [scarce] = goods
    .filter((each) => each.onShelf && left(each) > 0)
    .sort((a, b) => left(a) - left(b));
  hoursAgo(50, () => closed && warnOfGoods(town, closed, goodsWarnings.closed));
  hoursAgo(26, () => takenOff && warnOfGoods(town, takenOff, goodsWarnings.offShelf));
  hoursAgo(4, () => scarce && warnOfGoods(town, scarce, goodsWarnings.lowStock));

  // Comes last so that it also sees the notices left above. Those of 50 hours ago are within the
  // three days and stay as they are. A notice to everyone has no single subject to be marked for.
  for (const notice of town.notices) {
    if (notice.to !== 'everyone' && notice.at < town.now() - 3 * day)
      markRead([notice], notice.to.subjectId);
  }
}
