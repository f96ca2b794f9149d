import type { Dice } from '@/sandbox/books/dice';
import type { Product, Reply, Review } from '@/sandbox/books/goods/goods';
import type { Seller } from '@/sandbox/books/goods/sellers';
import { personOf } from '@/sandbox/books/people';
import { neighbourIds, numbered } from '@/sandbox/books/residents';
import { day } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { buyerReplies, followUps, foodReviews, goodsReviews, storeReplies } from './reviewTexts';

export const isFood = (parentCategory: string) =>
  /^(fruit|vegetable|meat|seafood|grain|snack|instant|drink|tea|dairy)$/.test(parentCategory);

/** Which of the town's snapshots shows goods with this word in their name. */
const snapshots = Object.entries({
  水饺: 1, 奶茶: 7, 红富士: 13, 生日蛋糕: 15, 宠物窝: 18, 月饼: 23, 牛油果: 25, 花束: 27, 大闸蟹: 31, 牛角包: 33,
  扫地机器人: 35, 自行车: 42, 郁金香: 43, 干红: 44, 帐篷: 45, 颜料: 47, 火锅: 48, 毛绒小熊: 50, 风筝: 51, 小面: 53,
  水蜜桃: 54, 吸尘器: 57, 冰淇淋: 58, 圣诞树: 60, 羽毛球: 61, 煎锅: 63, 奶油草莓: 68, 轻薄笔记本: 69, 书架: 70,
  炖锅: 75, 猫爬架: 77, 西瓜: 78,
}); // prettier-ignore

const parcels = [39, 79];

const photosOf = ({ title, pictures }: Product) => [
  ...snapshots.filter(([word]) => title.includes(word)).map(([, at]) => numbered('post', at)),
  pictures[1]!,
  ...parcels.map((at) => numbered('post', at)),
];

const levels = { good: [10, 10, 10, 10, 9, 9, 8], fair: [7, 6, 5], bad: [4, 3] };
const moods = ['good', 'fair', 'bad'] as const;

export function reviewsOf(
  town: Town,
  product: Product,
  seller: Seller,
  count: number,
  chance: Dice,
) {
  const texts = isFood(product.parentCategory) ? foodReviews : goodsReviews;
  const said = moods.flatMap((mood) => texts[mood].map((text) => ({ mood, text })));
  const buyers = chance.draw(neighbourIds, count);
  const photos = photosOf(product);
  const signed = (userId: string) => {
    const { userNickName, userAvatarUrl } = personOf(town, userId);
    return { userId, nickName: userNickName, avatar: userAvatarUrl };
  };

  return chance.draw(said, count).map(({ mood, text }, index): Review => {
    const at = town.now() - (index * 3 + chance.below(3)) * day - day / 2 - chance.below(day / 2);
    const id = `${product.id}${String(index + 1).padStart(3, '0')}`;
    const conversation = (): Reply[] => [
      {
        id: `${id}1`,
        userId: seller.userId,
        nickName: seller.name,
        avatar: seller.avatar,
        text: storeReplies[mood === 'good' ? chance.below(2) : 2]!,
        at: at + day / 4,
        fromStore: true,
      },
      ...chance.draw(buyerReplies, chance.below(3)).map((reply, place) => ({
        id: `${id}${place + 2}`,
        ...signed(chance.pick(neighbourIds)),
        text: reply,
        at: at + day / 3,
        fromStore: false,
      })),
    ];
    const level = chance.pick(levels[mood]);
    return {
      id,
      ...signed(buyers[index]!),
      level,
      packagingLevel: Math.min(10, level + (index % 2)),
      deliveryLevel: Math.min(10, level + (index % 4)),
      text,
      pictures: chance.below(3) === 0 ? chance.draw(photos, 1 + chance.below(3)) : [],
      options: chance.pick(product.stocks).values.join(' '),
      at,
      likes: chance.below(4) === 0 ? chance.below(60) : 0,
      likedBy: new Set(),
      replies: chance.below(3) === 0 ? conversation() : [],
      followUp:
        chance.below(8) === 0 && at + 8 * day < town.now()
          ? { text: chance.pick(followUps[mood]), at: at + 8 * day, pictures: [] }
          : undefined,
    };
  });
}
