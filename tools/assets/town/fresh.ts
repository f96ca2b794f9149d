/*
 * Holds five lists of fresh and baked food as plain data, built once when the module loads. A
 * family pairs its goods with a pool of shot names and badges, and families.ts hands both the
 * goods and their family to `pictures`. What a row shows comes from `piece` by name, from a maker
 * in `house`, or from `tray` around a piece, and a row may hold several in an array. A row's
 * closing options can name its own shots and a ground colour. The key that opens each row must
 * differ from those in every other family, since picture names are built from the slug alone.
 */
import { row, type Family } from './goods';
import * as house from './house';
import { tray } from './shots';
import { piece } from './things';

/**
 * The first three rows carry no options, so they name no shots of their own; every later row names
 * two. Those need not come from the family's pool: 'table', 'stone' and 'darkBowl' appear only on
 * rows. Two rows share the 'grapes' piece, and the second passes hue -175 with the range 220 to
 * 300. On a hue wheel that range runs from blue to violet, and 260 turned by -175 lands on 85, a
 * yellow-green. The golden kiwi does the same in small: 90 less 38 is 52, a yellow. The last row
 * sets a cut melon between two whole ones.
 */
export const fruit: Family = {
  shots: ['crate', 'studio', 'basket', 'linen', 'picnic', 'bowl', 'boards', 'heap', 'papers', 'crateRoom'],
  badges: ['当季鲜果', '现摘现发', '产地直发'],
  goods: [
    row('apple-fuji', '山与集 红富士苹果 脆甜多汁 现摘现发', 'fruit-local', '箱', 39.8, ['5斤装', '8斤装', '10斤装'], piece('red-apple'), '红富士'),
    row('apple-green', '山与集 青苹果 酸甜爽脆 新鲜水果', 'fruit-local', '箱', 32.8, ['3斤装', '5斤装'], piece('green-apple'), '青苹果'),
    row('tangerine-rock', '橘小满 冰糖橘 薄皮无籽 一口爆汁', 'fruit-local', '箱', 29.9, ['5斤装', '9斤装'], piece('tangerine'), '冰糖橘'),
    row('pear-crisp', '梨白里 翠冠梨 清甜无渣 单果250克以上', 'fruit-local', '箱', 36.0, ['5斤装', '9斤装'], piece('pear'), '翠冠梨', { shots: ['linen', 'crateRoom'] }),
    row('peach-honey', '山与集 水蜜桃 软糯多汁 顺丰包装盒装', 'fruit-local', '盒', 58.0, ['6枚装', '9枚装', '12枚装'], piece('peach'), '水蜜桃', { shots: ['picnic', 'crate'] }),
    row('grape-summer', '藤下熟 夏黑葡萄 无籽香甜 新鲜采摘', 'fruit-local', '箱', 42.0, ['2斤装', '4斤装'], piece('grapes'), '夏黑葡萄', { shots: ['table', 'boards'] }),
    row('grape-sunshine', '藤下熟 阳光玫瑰青提 玫瑰香味 晴王', 'fruit-local', '箱', 68.0, ['2斤装', '4斤装'], piece('grapes', { hue: -175, sat: 0.9, light: 0.16, only: [220, 300] }), '阳光玫瑰', { shots: ['studio', 'linen'], ground: '#CFE3B4' }),
    row('watermelon-kylin', '沙田里 麒麟西瓜 沙瓤爆甜 5斤以上', 'fruit-local', '个', 26.8, ['5至6斤', '7至8斤'], piece('watermelon'), '麒麟瓜', { shots: ['papers', 'paleBoards'], ground: '#8FD0B8' }),
    row('melon-honey', '沙田里 羊角蜜甜瓜 脆甜清香', 'fruit-local', '箱', 29.8, ['3斤装', '5斤装'], piece('melon'), '甜瓜', { shots: ['heap', 'crate'] }),
    row('strawberry-cream', '莓日见 奶油草莓 现摘空运 果香浓郁', 'fruit-berry', '盒', 45.0, ['1斤装', '2斤装', '3斤装'], piece('strawberry'), '奶油草莓', { shots: ['bowl', 'boards'] }),
    row('blueberry-large', '莓日见 蓝莓 大果 酸甜可口 盒装鲜果', 'fruit-berry', '盒', 39.9, ['125克×4盒', '125克×6盒'], piece('blueberries'), '鲜蓝莓', { shots: ['boards', 'darkBowl'] }),
    row('cherry-red', '莓日见 大樱桃 果肉紧实 孕妇水果礼盒', 'fruit-berry', '盒', 79.0, ['1斤装', '2斤装', '4斤礼盒'], piece('cherries'), '大樱桃', { shots: ['studio', 'bowl'] }),
    row('mango-big', '南枝记 大青芒 热带水果 应季整箱', 'fruit-import', '箱', 33.8, ['5斤装', '9斤装'], piece('mango'), '大芒果', { shots: ['crate', 'picnic'] }),
    row('pineapple-gold', '南枝记 金钻凤梨 手撕菠萝 免泡盐水', 'fruit-import', '个', 19.9, ['单个装', '2个装'], piece('pineapple'), '金钻凤梨', { shots: ['studioGroup', 'heap'], ground: '#9CD3C6' }),
    row('coconut-milk', '南枝记 椰子 鲜椰青 送开孔器吸管', 'fruit-import', '个', 15.9, ['2个装', '4个装', '9个装'], piece('coconut'), '椰青', { shots: ['linen', 'stone'] }),
    row('kiwi-green', '山与集 绿心猕猴桃 单果90克以上', 'fruit-local', '箱', 28.8, ['12枚装', '24枚装'], piece('kiwi-fruit'), '猕猴桃', { shots: ['spread', 'linen'] }),
    row('kiwi-gold', '山与集 黄心猕猴桃 香甜细腻 即食', 'fruit-local', '箱', 38.8, ['12枚装', '24枚装'], piece('kiwi-fruit', { hue: -38, only: [60, 150] }), '黄心猕猴桃', { shots: ['paleBoards', 'papers'] }),
    row('lemon-yellow', '橘小满 黄柠檬 皮薄多汁 泡水鲜果', 'fruit-local', '袋', 16.8, ['2斤装', '5斤装'], piece('lemon'), '黄柠檬', { shots: ['basket', 'stone'] }),
    row('banana-island', '南枝记 香蕉 自然熟 软糯香甜', 'fruit-import', '把', 13.9, ['3斤装', '5斤装', '9斤装'], piece('banana'), '香蕉', { shots: ['papers', 'table'], ground: '#8ECBE0' }),
    row('avocado-ripe', '南枝记 牛油果 即食辅食 单果150克', 'fruit-import', '盒', 36.9, ['6枚装', '10枚装'], piece('avocado'), '牛油果', { shots: ['stone', 'studio'] }),
    row('dragonfruit-red', '南枝记 白心火龙果 大果清甜', 'fruit-import', '箱', 35.9, ['5斤装', '9斤装'], house.dragonFruit(), '火龙果', { shots: ['studioGroup', 'crate'] }),
    row('litchi-fresh', '南枝记 妃子笑荔枝 现摘冷链', 'fruit-import', '箱', 49.9, ['3斤装', '5斤装'], house.litchi(), '鲜荔枝', { shots: ['bowl', 'basket'], size: 104 }),
    row('watermelon-whole', '沙田里 黑美人西瓜 整个现摘', 'fruit-local', '个', 32.8, ['8至10斤', '10至12斤'], [house.wholeMelon(), piece('watermelon'), house.wholeMelon()], '大西瓜', { shots: ['picnic', 'studio'] }),
  ],
};

/**
 * 'pepper-green' is one row with three bell peppers, the first left as it is and two given other
 * hues within 100 to 200. On a hue wheel a green of 120 turned by -82 gives 38, an orange, and
 * turned by -128 gives -8, which is 352, a red. The aubergine moves by only 14 and is mostly
 * darkened, with light at -0.3. Each row with a `ground` also names 'studio', 'studioGroup' or
 * 'spread', but the carrot names 'studioGroup' without one, so the colour may be left out.
 * Pumpkin, cabbage, radish, lotus root and tofu come from `house`, the rest from `piece`.
 */
export const vegetables: Family = {
  shots: ['basket', 'paleBoards', 'crateRoom', 'linen', 'heap', 'stone', 'boards', 'counter'],
  badges: ['当日采摘', '基地直供'],
  goods: [
    row('tomato-sand', '禾下田 沙瓤西红柿 自然成熟 生吃番茄', 'vegetable-fruit', '箱', 19.9, ['3斤装', '5斤装'], piece('tomato'), '西红柿', { shots: ['crateRoom', 'boards'] }),
    row('broccoli-fresh', '禾下田 西兰花 新鲜蔬菜 轻食健身', 'vegetable-leaf', '棵', 6.9, ['1棵装', '3棵装'], piece('broccoli'), '西兰花', { shots: ['stone', 'heap'] }),
    row('lettuce-oil', '禾下田 奶油生菜 火锅沙拉 水培', 'vegetable-leaf', '份', 5.8, ['250克', '500克'], piece('leafy-green'), '奶油生菜', { shots: ['linen', 'basket'] }),
    row('carrot-mountain', '禾下田 水果胡萝卜 脆甜可生吃', 'vegetable-root', '袋', 8.8, ['3斤装', '5斤装'], piece('carrot', { turn: -45 }), '胡萝卜', { shots: ['paleBoards', 'studioGroup'] }),
    row('potato-yellow', '禾下田 黄心土豆 粉糯 现挖', 'vegetable-root', '箱', 14.8, ['5斤装', '9斤装'], piece('potato'), '黄心土豆', { shots: ['crateRoom', 'basket'] }),
    row('corn-fruit', '禾下田 水果玉米 甜脆爆浆 带叶保鲜', 'vegetable-fruit', '箱', 24.9, ['6根装', '10根装'], piece('ear-of-corn'), '水果玉米', { shots: ['heap', 'boards'] }),
    row('cucumber-fruit', '禾下田 水果黄瓜 清爽脆嫩', 'vegetable-fruit', '袋', 9.9, ['2斤装', '4斤装'], piece('cucumber'), '水果黄瓜', { shots: ['spread', 'linen'], ground: '#BFE3D2' }),
    row('eggplant-long', '禾下田 紫茄子 软糯 红烧烧烤', 'vegetable-fruit', '袋', 7.9, ['2斤装', '4斤装'], piece('eggplant', { hue: 14, sat: 0.55, light: -0.3, only: [220, 300] }), '紫茄子', { shots: ['studio', 'paleBoards'], ground: '#F8D98A' }),
    row('pepper-green', '禾下田 大青椒 肉厚微辣', 'vegetable-fruit', '袋', 7.5, ['1斤装', '3斤装'], [piece('bell-pepper'), piece('bell-pepper', { hue: -82, sat: 2.4, light: 0.25, only: [100, 200] }), piece('bell-pepper', { hue: -128, sat: 2.2, light: 0.1, only: [100, 200] })], '彩椒', { shots: ['studioGroup', 'paleBoards'], ground: '#E9D7BF' }),
    row('chili-red', '辣得起 小米辣 鲜辣椒 提味', 'vegetable-fruit', '袋', 6.5, ['250克', '500克'], piece('hot-pepper'), '小米辣', { shots: ['boards', 'bowl'] }),
    row('onion-purple', '禾下田 黄皮洋葱 个大饱满', 'vegetable-root', '袋', 8.9, ['3斤装', '5斤装'], piece('onion'), '洋葱', { shots: ['basket', 'linen'] }),
    row('garlic-new', '禾下田 新蒜 蒜香浓郁 干蒜头', 'vegetable-root', '袋', 9.9, ['2斤装', '5斤装'], piece('garlic'), '大蒜', { shots: ['paleBoards', 'crateRoom'] }),
    row('ginger-old', '禾下田 小黄姜 泡脚做菜 姜味足', 'vegetable-root', '袋', 10.8, ['1斤装', '3斤装'], piece('ginger-root'), '小黄姜', { shots: ['linen', 'boards'] }),
    row('mushroom-brown', '菌山行 鲜香菇 肉厚煲汤', 'vegetable-leaf', '盒', 12.8, ['500克', '1000克'], piece('brown-mushroom'), '鲜香菇', { shots: ['boards', 'basket'] }),
    row('pea-sweet', '禾下田 甜豌豆 现剥嫩豆荚', 'vegetable-fruit', '袋', 11.8, ['500克', '1000克'], piece('pea-pod'), '甜豌豆', { shots: ['spread', 'bowl'], ground: '#F8D98A' }),
    row('sweet-potato', '禾下田 蜜薯 流油烤红薯 糖心', 'vegetable-root', '箱', 22.8, ['5斤装', '9斤装'], piece('roasted-sweet-potato'), '糖心蜜薯', { shots: ['crate', 'linen'] }),
    row('pumpkin-sweet', '禾下田 贝贝南瓜 板栗味粉糯', 'vegetable-fruit', '箱', 21.8, ['3斤装', '5斤装'], house.pumpkin(), '贝贝南瓜', { shots: ['heap', 'crateRoom'] }),
    row('cabbage-baby', '禾下田 娃娃菜 高山黄心白菜', 'vegetable-leaf', '份', 9.9, ['3棵装', '6棵装'], house.cabbage(), '娃娃菜', { shots: ['counterGroup', 'basket'] }),
    row('radish-white', '禾下田 白萝卜 脆甜水嫩', 'vegetable-root', '袋', 8.9, ['3斤装', '5斤装'], house.radish(), '白萝卜', { shots: ['studioGroup', 'linen'], ground: '#BFE0D2' }),
    row('lotus-root', '禾下田 粉藕 煲汤新鲜莲藕', 'vegetable-root', '节', 16.8, ['3斤装', '5斤装'], house.lotusRoot(), '粉藕', { shots: ['linen', 'studio'], ground: '#B5DDE4' }),
    row('tofu-old', '禾下田 石磨老豆腐 当日现做', 'vegetable-leaf', '块', 4.8, ['400克', '800克'], house.tofu(), '老豆腐', { shots: ['kitchen', 'studio'], ground: '#CFE3B4' }),
  ],
};

/**
 * Steak and chicken leg each appear twice, once as the bare piece and once inside `tray` with a
 * label and a colour, so changing the name given to `piece` in one row leaves the other as it was.
 * The duck egg is the plain egg with hue, saturation and light changed and no `only` range, unlike
 * the grapes and peppers above. The rooster and the duck name 'lawn' and 'evergreen', which are
 * not in the family's pool, so adding a shot to the pool does not change what those rows ask for.
 * Rows mix cuts, poultry and eggs, told apart by the third argument.
 */
export const meat: Family = {
  shots: ['kitchen', 'boards', 'stone', 'linen', 'table'],
  badges: ['冷链配送', '产地直供'],
  goods: [
    row('beef-steak', '牧坡上 原切牛排 儿童牛扒 含酱包', 'meat-cut', '盒', 99.0, ['5片装', '10片装'], piece('cut-of-meat'), '原切牛排', { shots: ['boards', 'kitchen'] }),
    row('pork-belly', '牧坡上 五花肉 农家土猪 肥瘦相间', 'meat-cut', '份', 32.8, ['500克', '1000克'], piece('bacon'), '五花肉', { shots: ['stone', 'linen'] }),
    row('lamb-leg', '牧坡上 羊腿 草原散养 烧烤炖汤', 'meat-cut', '条', 128.0, ['3斤装', '5斤装'], piece('meat-on-bone'), '羊腿', { shots: ['eveningAlone', 'boards'] }),
    row('chicken-leg', '凤归山 琵琶腿 散养土鸡 大鸡腿', 'meat-poultry', '袋', 25.9, ['2斤装', '4斤装'], piece('poultry-leg'), '大鸡腿', { shots: ['paleBoards', 'table'] }),
    row('egg-farm', '凤归山 农家土鸡蛋 散养谷物蛋', 'meat-egg', '盒', 29.9, ['20枚装', '30枚装', '40枚装'], piece('egg'), '土鸡蛋', { shots: ['basket', 'bowl'] }),
    row('egg-duck', '凤归山 海鸭蛋 烤制流油 咸鸭蛋', 'meat-egg', '盒', 26.8, ['10枚装', '20枚装'], piece('egg', { hue: 150, sat: 0.3, light: 0.4 }), '海鸭蛋', { shots: ['heap', 'crate'] }),
    row('beef-tray', '牧坡上 雪花牛排 冷鲜盒装', 'meat-cut', '盒', 69.0, ['300克', '600克'], tray(piece('cut-of-meat'), '雪花牛排', '#C9362F'), '雪花牛排', { shots: ['kitchen', 'studio'] }),
    row('chicken-tray', '凤归山 鸡翅根 冷鲜分割', 'meat-poultry', '盒', 22.8, ['500克', '1000克'], tray(piece('poultry-leg'), '鲜鸡腿', '#E8A02E'), '鲜鸡腿', { shots: ['kitchen', 'counter'] }),
    row('chicken-whole', '凤归山 散养老母鸡 炖汤', 'meat-poultry', '只', 58.0, ['2斤', '3斤'], piece('rooster'), '散养土鸡', { shots: ['lawn', 'evergreen'] }),
    row('duck-farm', '凤归山 麻鸭 农家散养现杀', 'meat-poultry', '只', 55.0, ['3斤', '4斤'], piece('duck'), '农家麻鸭', { shots: ['lawn', 'evergreen'] }),
  ],
};

/**
 * Every row names 'ice' or 'iceAlone' among its two shots, though the pool also has 'stone' and
 * 'counter'. The same 'fish' piece serves two rows: one passes hue -168, which on a hue wheel
 * takes a blue of 210 to 42, a golden yellow, and the other leaves the hue alone and sets only
 * saturation and light. Shrimp too is used twice, bare and in a tray. The three rows with a `size`
 * all put 'ice' first, yet the squid names 'ice' first without one, so the size is a choice for
 * each row and not a demand of the shot.
 */
export const seafood: Family = {
  shots: ['ice', 'iceAlone', 'stone', 'counter'],
  badges: ['鲜活到家', '冷链直达'],
  goods: [
    row('crab-lake', '一湖秋 大闸蟹 鲜活现捞 公母对装', 'seafood-shrimp', '盒', 168.0, ['3两×8只', '4两×8只', '5两×6只'], piece('crab', { hue: 25, sat: 0.9 }), '大闸蟹', { shots: ['iceAlone', 'bowl'] }),
    row('lobster-live', '渔灯下 波龙 鲜活大龙虾', 'seafood-shrimp', '只', 139.0, ['450克', '550克', '650克'], piece('lobster'), '大龙虾', { shots: ['iceAlone', 'stoneAlone'] }),
    row('shrimp-white', '渔灯下 青虾 海捕大虾 急冻锁鲜', 'seafood-shrimp', '盒', 69.0, ['净重3斤', '净重4斤'], piece('shrimp'), '大虾', { shots: ['ice', 'darkBowl'], size: 5 }),
    row('squid-fresh', '渔灯下 鲜鱿鱼 铁板烧烤', 'seafood-shell', '袋', 42.0, ['2斤装', '4斤装'], piece('squid', { hue: 30, sat: 0.8, light: 0.3 }), '鲜鱿鱼', { shots: ['ice', 'iceAlone'] }),
    row('oyster-fresh', '渔灯下 生蚝 鲜活带壳 现捞现发', 'seafood-shell', '箱', 49.9, ['3斤装', '5斤装', '8斤装'], piece('oyster'), '鲜生蚝', { shots: ['ice', 'boards'], size: 5 }),
    row('fish-sea', '渔灯下 小黄鱼 深海捕捞 去脏', 'seafood-fish', '袋', 35.9, ['2斤装', '4斤装'], piece('fish', { hue: -168, sat: 1.1, light: 0.1 }), '小黄鱼', { shots: ['ice', 'stone'], size: 5 }),
    row('octopus-small', '渔灯下 八爪鱼 迷你章鱼 火锅', 'seafood-shell', '袋', 38.8, ['1斤装', '2斤装'], piece('octopus'), '小章鱼', { shots: ['iceAlone', 'ice'] }),
    row('shrimp-tray', '渔灯下 虾仁 去壳去线冷冻', 'seafood-shrimp', '盒', 39.9, ['250克', '500克'], tray(piece('shrimp'), '青虾仁', '#2F7FD6'), '青虾仁', { shots: ['counter', 'iceAlone'] }),
    row('fish-fresh', '渔灯下 海鲈鱼 去鳞去脏 冷鲜', 'seafood-fish', '条', 32.9, ['400克', '600克'], piece('fish', { sat: 0.4, light: 0.1 }), '海鲈鱼', { shots: ['iceAlone', 'stoneAlone'] }),
  ],
};

/**
 * Three rows hold several pieces: three doughnuts, three cupcakes and four sweets, each a single
 * drawing repeated under other hues. The first of each set is left unchanged, so a new colour is
 * best added after it. No `only` range is given, and hues are turns round a wheel, so 310 is the
 * same turn as -50. These three rows are the ones that name both 'spread' and 'counterGroup', and
 * neither is in the family's pool. The third arguments here all begin with 'snack-', not
 * 'pastry-', so the family a row stands in and the category it carries are separate matters;
 * change one without expecting the other to follow.
 */
export const pastry: Family = {
  shots: ['linen', 'counter', 'disc', 'evening', 'picnic', 'papers', 'kitchen'],
  badges: ['人气甜点', '下午茶搭档'],
  goods: [
    row('mooncake-lotus', '月下酥 广式莲蓉月饼 中秋礼盒', 'snack-cake', '盒', 88.0, ['6枚装', '8枚装'], piece('moon-cake'), '莲蓉月饼', { shots: ['evening', 'boards'] }),
    row('croissant-butter', '麦来了 黄油牛角包 早餐面包', 'snack-cake', '袋', 22.8, ['6个装', '10个装'], piece('croissant'), '牛角包', { shots: ['linen', 'counterGroup'] }),
    row('toast-milk', '麦来了 北海道吐司 手撕面包 整箱', 'snack-cake', '箱', 25.9, ['500克', '1000克'], piece('bread'), '牛乳吐司', { shots: ['kitchen', 'linen'] }),
    row('doughnut-choc', '麦来了 巧克力甜甜圈 下午茶', 'snack-cake', '盒', 28.0, ['4枚装', '6枚装'], [piece('doughnut'), piece('doughnut', { hue: 310 }), piece('doughnut', { hue: 60, light: 0.2 })], '甜甜圈', { shots: ['spread', 'counterGroup'] }),
    row('cake-birthday', '麦来了 生日蛋糕 动物奶油 同城现做', 'snack-cake', '个', 138.0, ['6寸', '8寸', '10寸'], piece('birthday-cake'), '生日蛋糕', { shots: ['disc', 'evening'] }),
    row('cake-strawberry', '麦来了 草莓千层切件 冷藏甜品', 'snack-cake', '份', 19.8, ['1块装', '4块装'], piece('shortcake'), '草莓蛋糕', { shots: ['arch', 'linen'] }),
    row('cupcake-cream', '麦来了 奶油杯子蛋糕 派对甜点', 'snack-cake', '盒', 39.0, ['4枚装', '9枚装'], [piece('cupcake'), piece('cupcake', { hue: 60 }), piece('cupcake', { hue: 190 })], '杯子蛋糕', { shots: ['counterGroup', 'spread'] }),
    row('cookie-choc', '酥大叔 巧克力豆曲奇 手工饼干', 'snack-biscuit', '盒', 24.8, ['200克', '400克'], piece('cookie'), '曲奇', { shots: ['boards', 'papers'] }),
    row('pretzel-salt', '酥大叔 碱水结 德式面包 低脂', 'snack-cake', '袋', 23.9, ['5个装', '10个装'], piece('pretzel'), '碱水结', { shots: ['linen', 'boards'] }),
    row('waffle-egg', '酥大叔 鸡蛋华夫饼 早餐夹心', 'snack-cake', '箱', 19.9, ['500克', '1000克'], piece('waffle'), '华夫饼', { shots: ['counter', 'spread'] }),
    row('pudding-caramel', '麦来了 焦糖布丁 鸡蛋布丁 冷藏', 'snack-cake', '盒', 16.8, ['4杯装', '8杯装'], piece('custard'), '焦糖布丁', { shots: ['disc', 'table'] }),
    row('candy-fruit', '糖不甩 水果硬糖 喜糖混合口味', 'snack-candy', '袋', 15.8, ['500克', '1000克'], [piece('candy'), piece('candy', { hue: 100 }), piece('candy', { hue: 210 }), piece('candy', { hue: 280 })], '水果糖', { shots: ['spread', 'counterGroup'] }),
    row('lollipop-rainbow', '糖不甩 彩虹棒棒糖 儿童零食', 'snack-candy', '桶', 18.8, ['30支', '60支'], piece('lollipop'), '彩虹糖', { shots: ['papers', 'spread'] }),
    row('chocolate-dark', '糖不甩 黑巧克力 醇香丝滑 排块', 'snack-candy', '盒', 32.8, ['120克', '240克'], piece('chocolate-bar'), '黑巧克力', { shots: ['boards', 'papers'] }),
    row('popcorn-butter', '爆一爆 奶油爆米花 电影院同款口味', 'snack-biscuit', '桶', 13.8, ['100克', '250克'], piece('popcorn'), '爆米花', { shots: ['studio', 'evening'] }),
  ],
};
