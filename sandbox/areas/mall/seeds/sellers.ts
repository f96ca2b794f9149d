import { parentOf } from '@/sandbox/books/goods/goods';
import type { CatalogueGoods } from '@/sandbox/books/goods/goodsCatalogue';
import { cityNamed } from '@/sandbox/books/goods/sellers';
import { ids, numbered, settle } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';

const table = (rows: string) =>
  rows
    .trim()
    .split('\n')
    .map((row) => row.split(' '));

// Name, the logo that shows it, what it sells. Twelve in 杭州, then twelve in 成都.
const cloudStores = table(`
一湖秋 24 seafood
山与集 14 fruit vegetable grain-dry
小满茶铺 6 tea
暖屋里 15 home kitchen
老陈鲜果 1 fruit
叮咚电器 19 appliance digital
颜知 17 beauty
步步鞋铺 18 步步 拎着走
书与猫 9 stationery pet
半亩花店 4 flower
云朵童装 8 baby
阿勇五金 5 tool
椒香记 23 grain-sauce instant
禾下田 13 vegetable grain-rice
晚风 12 drink tea
野行 20 sport
藤下熟 22 fruit
芳芳小厨 2 instant kitchen
麦来了 3 snack-cake snack-biscuit
渔灯下 7 seafood
牧坡上 10 meat dairy
毛球宠物 11 pet
净小白 16 clean
糖不甩 21 snack-candy snack-nut`).map(([name = '', logo, ...sells], index) => ({
  userId: String(5001 + index),
  name,
  logo: Number(logo),
  sells,
  city: index < 12 ? '杭州市' : '成都市',
}));

const kitchenStore = {
  userId: ids.cloudStore,
  sells: ['meat', 'instant', 'grain', 'snack-cake', 'kitchen'],
  city: '杭州市',
};

// Name, logo, trade, city, what it supplies. The first that fits gets the goods.
const suppliers = table(`
微醺巷酒业 25 葡萄酒、啤酒 青岛市 微醺巷
麦来了烘焙工坊 3 面包、蛋糕 杭州市 麦来了
山与集果品基地 14 产地鲜果 西安市 fruit
禾下田蔬菜合作社 13 时令蔬菜 济南市 vegetable
牧坡上肉业 10 肉禽蛋品 呼和浩特市 meat
渔灯下水产 7 海鲜水产 宁波市 seafood
椒香记粮油调味 23 粮油、调味品 成都市 grain
糖不甩食品厂 21 休闲零食 厦门市 snack
芳芳速食 2 方便速食 郑州市 instant
云涧饮品 26 酒水饮料 贵阳市 drink
小满茶业 6 茶叶、冲饮 福州市 tea
牧坡上乳业 10 乳品、冷饮 哈尔滨市 dairy
灶台边厨具 27 厨房用品 广州市 kitchen
暖屋里家纺 15 家居日用 苏州市 home
净小白日化 16 清洁洗护 南京市 clean
颜知美妆 17 美妆个护 广州市 beauty
云朵母婴 8 母婴玩具 武汉市 baby
步步服饰 18 服饰鞋包 福州市 wear
叮咚电器供应链 19 家用电器 合肥市 appliance
亮格数码 28 手机数码 深圳市 digital
野行户外 20 运动户外 宁波市 sport
书与猫文化 9 文具图书 长沙市 stationery
毛球宠物用品 11 宠物用品 石家庄市 pet
半亩花田 4 鲜花绿植 昆明市 flower
阿勇五金批发 5 五金工具 杭州市 tool
一湖秋蟹庄 24 大闸蟹，秋季开捕 苏州市`).map(
  ([name = '', logo, trade = '', city = '', ...sells], index) => ({
    id: String(8001 + index),
    name,
    logo: Number(logo),
    trade,
    city,
    sells,
  }),
);

const fits = ({ category, brand }: CatalogueGoods, sells: string[]) =>
  sells.some((each) => [category, parentOf.get(category), brand].includes(each));

export const cloudStoresFor = (goods: CatalogueGoods, city: string) =>
  [...cloudStores, kitchenStore]
    .filter((store) => store.city === city && fits(goods, store.sells))
    .map(({ userId }) => userId);

export const supplierFor = (goods: CatalogueGoods) =>
  suppliers.find(({ sells }) => fits(goods, sells))!.id;

export function seedSellers(town: Town) {
  for (const { userId, name, logo } of cloudStores) {
    settle(town, userId, name, numbered('shop-logo', logo));
  }
  town.cloudStores = [...cloudStores, kitchenStore].map(({ userId, city }, index) => ({
    userId,
    city: cityNamed(city),
    star: 7 + ((index * 3) % 4),
    // Whoever signs in as the printed one counts the fans in their list.
    fans: userId === ids.cloudStore ? 0 : 86 + ((index * 317) % 1900),
  }));
  town.suppliers = suppliers.map(({ id, name, logo, trade, city }, index) => ({
    id,
    name,
    icon: numbered('shop-logo', logo),
    trade,
    phone: `1390000${id}`,
    city: cityNamed(city),
    star: 8 + (index % 3),
    returnRate: 24 + ((index * 13) % 40),
  }));
}
