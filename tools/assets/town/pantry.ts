/*
 * Builds six product families for the shop at import time, each as shot names, badge texts and a
 * list of goods. Every good goes through row, which takes, in order, a key, a search-style title,
 * a category, a sales unit, one price, the options, the drawing or drawings, a short name and, for
 * some goods, extra settings. The drawings come from the package builders, usually with a small
 * picture from piece as label art. All these calls run while the module loads, so the constants
 * and helpers they use must stand above the family that needs them. No key repeats across the six
 * families.
 */
import { row, type Family } from './goods';
import * as pack from './packages';
import { piece } from './things';

/**
 * Pulls the builders out once so the rows stay short; a builder missing here cannot be called by
 * its bare name below. Their leading arguments differ, which matters when a good changes its
 * package: bottle takes a shape name and then one settings object, box takes three numbers before
 * its colour, jar and gift take two colours, and the others start with a single colour. Apart from
 * bottle, each takes the label settings (word, art, ink and so on) as a separate object after
 * those values.
 */
const { bottle, pouch, sack, box, jar, can, tin, cup, gift, gableCarton } = pack;
const red = '#C9362F';
const cream = '#FFF3D6';

/**
 * Arguments are positional, so shifting one string moves a title into a category or a unit into a
 * key. The extras object at the end holds per-good settings: soy-sauce gives its own shots, and
 * hotpot-base sets optionName to '口味' because its options are levels of spiciness instead of
 * sizes. Such a list may name a shot the family list lacks, as 'boards' does for chili-sauce.
 * Pictures are reused with adjustments: 'bowl-with-spoon' serves millet with hue 190 and oats with
 * hue 30, and 'olive' with hue -95 stands in for red dates.
 */
export const grain: Family = {
  shots: ['kitchen', 'studio', 'shelf', 'kitchenGroup', 'counter', 'papers'],
  badges: ['厨房常备', '家庭装', '囤货优选'],
  goods: [
    row('rice-long', '稻里香 长粒香米 东北大米 新米', 'grain-rice', '袋', 39.9, ['5斤', '10斤', '20斤'], sack('#F7F1E2', { word: '长粒香米', art: piece('sheaf-of-rice') }), '长粒香米'),
    row('rice-pearl', '稻里香 珍珠米 软糯寿司米', 'grain-rice', '袋', 36.8, ['5斤', '10斤'], sack('#E3F0DC', { word: '珍珠米', ink: '#3F7A34', art: piece('cooked-rice') }), '珍珠米'),
    row('flour-wheat', '稻里香 雪花面粉 饺子包子通用', 'grain-rice', '袋', 22.8, ['5斤', '10斤'], sack('#EAF1F8', { word: '雪花面粉', ink: '#2F6FB0', art: piece('bread') }), '雪花面粉'),
    row('millet-yellow', '稻里香 黄小米 熬粥起米油', 'grain-rice', '袋', 19.9, ['2斤', '5斤'], pouch('#E3A53A', { word: '黄小米', art: piece('bowl-with-spoon', { hue: 190 }), ink: '#5A3410' }), '黄小米'),
    row('oats-instant', '早起客 即食燕麦片 无添加蔗糖', 'grain-rice', '盒', 26.9, ['800克', '1500克'], box(150, 190, 70, '#3F9B57', { word: '燕麦片', art: piece('bowl-with-spoon', { hue: 30 }) }), '燕麦片'),
    row('beans-mixed', '稻里香 五谷杂粮 八宝粥米', 'grain-rice', '袋', 18.8, ['2斤', '4斤'], pouch('#A8483E', { word: '八宝粥米', art: piece('beans') }, true, true), '八宝粥米'),
    row('oil-peanut', '榨坊里 压榨花生油 浓香', 'grain-oil', '桶', 79.9, ['1.8升', '5升'], bottle('oil', { colour: '#F2B52E', filled: '#E8A224', cap: red, closure: 'handle', word: '花生油', paper: red, ink: cream, art: piece('peanuts') }), '花生油'),
    row('oil-corn', '榨坊里 玉米胚芽油 清淡少烟', 'grain-oil', '桶', 59.9, ['1.8升', '5升'], bottle('oil', { colour: '#F6D15A', filled: '#F4C63E', cap: '#3F9B57', closure: 'handle', word: '玉米油', paper: '#3F9B57', ink: cream, art: piece('ear-of-corn') }), '玉米油'),
    row('oil-olive', '榨坊里 特级初榨橄榄油', 'grain-oil', '瓶', 69.0, ['500毫升', '750毫升'], bottle('wine', { colour: '#5B6B2A', cap: '#2E3316', word: '橄榄油', paper: cream, ink: '#4C5A20', art: piece('olive') }), '橄榄油', { shots: ['counter', 'kitchen'] }),
    row('soy-sauce', '酱子缸 头道原酿酱油 生抽', 'grain-sauce', '瓶', 15.9, ['500毫升', '1.28升'], bottle('sauce', { colour: '#4A2418', cap: red, word: '生抽', paper: red, ink: cream, serif: true }), '原酿生抽', { shots: ['kitchenGroup', 'studio'] }),
    row('vinegar-aged', '酱子缸 手工老陈醋 三年陈酿', 'grain-sauce', '瓶', 12.9, ['420毫升', '800毫升'], bottle('sauce', { colour: '#2E1A1E', cap: '#2E2633', word: '陈醋', paper: '#E8C46B', ink: '#4A2418', serif: true }), '老陈醋', { shots: ['studioGroup', 'kitchen'] }),
    row('oyster-sauce', '酱子缸 鲜蚝油 提鲜拌馅', 'grain-sauce', '瓶', 9.9, ['510克', '700克'], bottle('soda', { colour: '#5A2E1C', cap: '#F2B52E', word: '蚝油', paper: '#F2B52E', ink: '#5A2E1C' }), '鲜蚝油'),
    row('chili-sauce', '辣得起 香辣牛肉酱 拌面下饭', 'grain-sauce', '瓶', 13.8, ['210克', '210克×3瓶'], jar(red, '#F2F0EC', { word: '牛肉酱', paper: cream, ink: red }, true), '牛肉酱', { shots: ['kitchenGroup', 'boards'] }),
    row('bean-paste', '椒香记 红油豆瓣酱 川菜炒料', 'grain-sauce', '罐', 14.5, ['500克', '1000克'], jar('#9C2F22', '#E8A02E', { word: '豆瓣酱', paper: '#F7E3B0', ink: '#9C2F22', serif: true }), '豆瓣酱'),
    row('hotpot-base', '椒香记 牛油火锅底料 麻辣', 'grain-sauce', '袋', 16.8, ['微辣', '中辣', '特辣'], pouch('#B8281F', { word: '火锅底料', art: piece('pot-of-food'), ink: '#FFE7B0', serif: true }), '火锅底料', { optionName: '口味', shots: ['evening', 'studio'] }),
    row('salt-sea', '酱子缸 深井海盐 未加碘', 'grain-sauce', '袋', 4.9, ['400克×3袋', '400克×7袋'], pouch('#5FB0D8', { word: '海盐', art: piece('salt') }), '深井海盐'),
    row('sugar-brown', '甜一点 古法红糖 姜茶方块', 'grain-sauce', '盒', 21.9, ['300克', '600克'], box(170, 130, 70, '#8C3B2A', { word: '古法红糖', art: piece('ginger-root'), serif: true }), '古法红糖'),
    row('pepper-sichuan', '椒香记 青花椒 麻香干花椒', 'grain-dry', '罐', 17.9, ['60克', '120克'], jar('#5E7A3A', '#3F4352', { word: '青花椒', paper: '#EAF0DC', ink: '#4A5F2A' }), '青花椒'),
    row('fungus-black', '菌山行 秋木耳 肉厚无根', 'grain-dry', '袋', 25.8, ['250克', '500克'], pouch('#4A4038', { word: '秋木耳', art: piece('brown-mushroom', { sat: 0.3, light: -0.2 }), ink: '#F7E3B0' }, true, true), '秋木耳'),
    row('shiitake-dried', '菌山行 干香菇 花菇煲汤', 'grain-dry', '袋', 32.8, ['250克', '500克'], pouch('#A87846', { word: '干香菇', art: piece('brown-mushroom') }, true, true), '干香菇'),
    row('date-red', '枣点吃 若羌红枣 大颗粒零食', 'grain-dry', '袋', 28.8, ['500克', '1000克'], pouch('#B8352F', { word: '大红枣', art: piece('olive', { hue: -95, light: -0.15, only: [50, 170] }) }, true, true), '大红枣'),
    row('lotus-seed', '枣点吃 银耳莲子羹料 冻干速溶', 'grain-dry', '盒', 35.9, ['8包', '16包'], box(180, 130, 60, '#E8B0A0', { word: '银耳羹', ink: '#7A3A2E', art: piece('lotus') }), '银耳莲子羹'),
  ],
};

/**
 * Shortens the pouch call for goods that need only a colour, a word and an unmodified picture. For
 * example, nut('#C9823A', '蒜香花生', 'peanuts') becomes pouch('#C9823A', { word: '蒜香花生', art:
 * piece('peanuts') }, true, true). It offers no way to set ink, serif or picture adjustments,
 * which is why the sunflower seeds and the beef jerky call pouch directly, without the two flags.
 * As a const arrow function it must be defined before snacks, whose rows call it during loading;
 * moved below, the import would throw a ReferenceError.
 */
const nut = (colour: string, word: string, art: string) => pouch(colour, { word, art: piece(art) }, true, true);
/**
 * The seventh argument may be one drawing or an array of them. For chips-potato the three pouches
 * follow the three flavours in order: cucumber, tomato, then potato for '原味', so reordering one
 * list means reordering the other. That pairing is not general: jelly-fruit has two pack sizes but
 * three cups, one per fruit, so an array's length says nothing certain about the number of
 * options. Rows whose options are flavours set optionName to '口味'; the remaining rows here list
 * weights or counts and leave it out.
 */
export const snacks: Family = {
  shots: ['studio', 'shelf', 'papers', 'studioGroup', 'picnic', 'counter'],
  badges: ['新品尝鲜', '追剧零食'],
  goods: [
    row('nut-daily', '壳多多 每日坚果 混合果仁 独立小包', 'snack-nut', '盒', 59.9, ['15包', '30包'], box(190, 150, 70, '#3F8F7A', { word: '每日坚果', art: piece('peanuts') }), '每日坚果'),
    row('nut-peanut', '壳多多 蒜香花生 带壳炒货', 'snack-nut', '袋', 16.8, ['500克', '1000克'], nut('#C9823A', '蒜香花生', 'peanuts'), '蒜香花生'),
    row('nut-chestnut', '壳多多 板栗仁 甘栗即食', 'snack-nut', '袋', 19.9, ['100克×5', '100克×10'], nut('#7A4A2E', '甘栗仁', 'chestnut'), '甘栗仁'),
    row('seed-sunflower', '壳多多 焦糖瓜子 粒粒饱满', 'snack-nut', '袋', 12.9, ['500克', '1000克'], pouch('#E8A02E', { word: '焦糖瓜子', art: piece('sunflower'), ink: '#5A3410' }), '焦糖瓜子'),
    row('chips-potato', '脆一夏 原切薯片 黄瓜味', 'snack-biscuit', '袋', 7.9, ['黄瓜味', '番茄味', '原味'], [pouch('#5FB86B', { word: '薯片', art: piece('cucumber') }), pouch('#F2654F', { word: '薯片', art: piece('tomato') }), pouch('#F2B52E', { word: '薯片', art: piece('potato') })], '原切薯片', { optionName: '口味', shots: ['studioGroup', 'studio'] }),
    row('cracker-soda', '酥大叔 苏打饼干 咸香葱味', 'snack-biscuit', '箱', 22.8, ['400克', '800克'], box(190, 120, 60, '#4FA3C8', { word: '苏打饼干', art: piece('cookie') }), '苏打饼干'),
    row('rice-cracker', '酥大叔 雪米饼 儿童膨化零食', 'snack-biscuit', '袋', 14.8, ['258克', '520克'], pouch('#F29BB0', { word: '雪米饼', art: piece('rice-cracker') }), '雪米饼'),
    row('jerky-beef', '牧坡上 风干牛肉干 手撕', 'snack-nut', '袋', 45.0, ['原味', '麻辣', '五香'], pouch('#7A2E22', { word: '牛肉干', art: piece('cow'), ink: '#FFE7B0', serif: true }), '手撕牛肉干', { optionName: '口味' }),
    row('seaweed-crisp', '渔灯下 夹心海苔 芝麻脆', 'snack-biscuit', '罐', 15.9, ['40克', '40克×3罐'], tin('#2F6B4F', { word: '海苔脆' }), '夹心海苔'),
    row('jelly-fruit', '糖不甩 果肉果冻 杂果布丁', 'snack-candy', '杯', 17.8, ['200克×6杯', '200克×12杯'], [cup('#F7A23B', { word: '橘子果冻', art: piece('tangerine') }), cup('#F27A94', { word: '草莓果冻', art: piece('strawberry') }), cup('#8C78D8', { word: '葡萄果冻', art: piece('grapes') })], '果肉果冻', { shots: ['studioGroup', 'picnic'] }),
    row('gift-snack', '糖不甩 零食大礼包 年货送礼', 'snack-candy', '箱', 88.0, ['20包', '36包'], gift('#D9453F', '#F2C14E', { word: '年货', ink: '#FFE7B0' }), '零食礼盒', { shots: ['disc', 'evening'] }),
    row('haw-roll', '枣点吃 山楂卷 果丹皮 酸甜开胃', 'snack-candy', '袋', 11.8, ['300克', '600克'], pouch('#D6484F', { word: '山楂卷', art: piece('cherries') }), '山楂卷'),
  ],
};

/**
 * The category, not the key, tells where a good belongs: 'rice-selfheat' is filed under
 * instant-meal, although grain also has keys starting with 'rice-'. Nor does the key fix the
 * package: 'can-peach' is drawn with jar, while 'can-luncheon' uses tin. The noodle cups and the
 * sour vermicelli pass true after the label settings, which the jelly, yogurt and ice cream cups
 * do not. These flags are positional, so dumpling-pork passes only the first of the pouch flags,
 * whereas nut passes both.
 */
export const instant: Family = {
  shots: ['kitchen', 'studio', 'evening', 'studioGroup', 'shelf'],
  badges: ['懒人速食', '五分钟上桌'],
  goods: [
    row('noodle-cup', '面小馆 番茄牛腩杯面 非油炸', 'instant-noodle', '杯', 8.9, ['1杯', '6杯装', '12杯装'], cup('#E2553F', { word: '番茄牛腩', art: piece('steaming-bowl') }, true), '番茄杯面'),
    row('noodle-hot', '面小馆 重庆小面 麻辣速食', 'instant-noodle', '盒', 9.8, ['3盒装', '6盒装'], cup('#7A1F1A', { word: '重庆小面', art: piece('hot-pepper'), ink: '#FFE7B0' }, true), '重庆小面'),
    row('noodle-dry', '面小馆 手工挂面 细圆面 儿童老人', 'instant-noodle', '箱', 16.9, ['2斤', '5斤'], box(200, 110, 60, '#F2E3C0', { word: '手工挂面', ink: '#8A4A1E', serif: true }), '手工挂面'),
    row('vermicelli-sour', '辣得起 酸辣粉 红薯粉丝 桶装', 'instant-noodle', '桶', 7.9, ['1桶', '6桶装'], cup('#F07D2C', { word: '酸辣粉', art: piece('spaghetti') }, true), '酸辣粉'),
    row('dumpling-pork', '芳芳厨房 手工水饺 猪肉白菜', 'instant-frozen', '袋', 24.8, ['500克', '1000克'], pouch('#5F9FD8', { word: '手工水饺', art: piece('dumpling') }, true), '手工水饺', { shots: ['kitchen', 'ice'] }),
    row('dumpling-shrimp', '芳芳厨房 鲜虾云吞 早餐馄饨', 'instant-frozen', '盒', 29.9, ['3盒', '6盒'], box(180, 120, 70, '#F2876B', { word: '鲜虾云吞', art: piece('shrimp') }), '鲜虾云吞'),
    row('bun-steamed', '芳芳厨房 奶黄包 儿童早餐速冻包点', 'instant-frozen', '袋', 18.8, ['10个', '20个'], pouch('#F2C14E', { word: '奶黄包', art: piece('dumpling', { hue: 10, light: 0.3 }), ink: '#7A4A1E' }), '奶黄包'),
    row('rice-selfheat', '面小馆 自热米饭 土豆牛肉', 'instant-meal', '盒', 16.9, ['1盒', '4盒装'], box(190, 110, 90, '#3F4A5C', { word: '自热米饭', art: piece('curry-rice') }), '自热米饭'),
    row('can-luncheon', '牧坡上 午餐肉罐头 火锅搭档', 'instant-meal', '罐', 15.8, ['198克', '340克'], tin('#C9362F', { word: '午餐肉' }), '午餐肉'),
    row('can-peach', '甜一点 黄桃罐头 糖水水果', 'instant-meal', '罐', 12.9, ['425克', '425克×4罐'], jar('#F5A93C', '#F2F0EC', { word: '黄桃', art: piece('peach'), ink: '#C4601E' }), '黄桃罐头'),
    row('hotpot-selfheat', '椒香记 自热小火锅 麻辣荤菜', 'instant-meal', '盒', 26.8, ['1盒', '3盒装'], box(170, 120, 100, '#A8281F', { word: '自热火锅', art: piece('pot-of-food'), ink: '#FFE7B0' }), '自热火锅'),
  ],
};

/**
 * The unit and the drawing are independent: water-spring is sold by the '箱' but drawn as a single
 * bottle, and cola-zero as a single can. The bottle shape is also chosen apart from the category,
 * so wine-plum sits in drink-wine with the 'beer' shape, and wine-yellow sits in drink-spirit with
 * the 'spirit' shape despite its key. Only the red and white wines set closure to 'cork'. Prices
 * are plain numbers, so 128.0 equals 128 and the trailing zero is lost; code that shows a price
 * must add its own decimals.
 */
export const drinks: Family = {
  shots: ['studioGroup', 'counter', 'studio', 'picnic', 'papers', 'disc'],
  badges: ['冰镇更爽', '整箱更划算'],
  goods: [
    row('water-spring', '云涧 天然山泉水 整箱', 'drink-soft', '箱', 24.9, ['550毫升×12', '550毫升×24'], bottle('water', { colour: '#BFE3F5', filled: '#D5EFFB', cap: '#2F7FD6', word: '山泉', paper: '#2F7FD6', ink: '#FFFFFF' }), '山泉水'),
    row('juice-orange', '果然汁 鲜橙汁 非浓缩还原', 'drink-soft', '瓶', 12.8, ['300毫升', '1升'], bottle('soda', { colour: '#F59A23', cap: '#FFFFFF', word: '橙汁', paper: '#FFF0C4', ink: '#D9661E', art: piece('tangerine') }), '鲜橙汁'),
    row('juice-grape', '果然汁 葡萄汁 儿童饮料', 'drink-soft', '瓶', 12.8, ['300毫升', '1升'], bottle('soda', { colour: '#6B3F9C', cap: '#FFFFFF', word: '葡萄汁', paper: '#F0E6FA', ink: '#5A2E8C', art: piece('grapes') }), '葡萄汁'),
    row('cola-zero', '嘭嘭 无糖可乐味汽水', 'drink-soft', '箱', 32.8, ['330毫升×6', '330毫升×24'], can('#2B2430', { word: '可乐味', ink: '#FF8A6B' }), '无糖汽水'),
    row('soda-peach', '嘭嘭 白桃气泡水 0糖0脂', 'drink-soft', '箱', 45.0, ['480毫升×6', '480毫升×15'], [can('#F9B5A8', { word: '白桃', art: piece('peach'), ink: '#A8413E' }), can('#CFE08A', { word: '青柠', art: piece('lime'), ink: '#4A6B1E' }), can('#B7A6E8', { word: '葡萄', art: piece('grapes'), ink: '#4A2E8C' })], '气泡水', { optionName: '规格' }),
    row('tea-iced', '茶山眠 柠檬冰红茶 瓶装', 'drink-soft', '箱', 36.9, ['500毫升×6', '500毫升×15'], bottle('water', { colour: '#C9722E', cap: '#F2C14E', word: '冰红茶', paper: '#F2C14E', ink: '#7A3410', art: piece('lemon') }), '冰红茶'),
    row('milk-coconut', '南枝记 生榨椰子汁 植物蛋白', 'drink-soft', '箱', 49.9, ['245毫升×12', '1升×4'], gableCarton('#2F8F7A', { word: '椰子汁', art: piece('coconut') }), '椰子汁'),
    row('liquor-sorghum', '老巷深 高粱白酒 纯粮酿造 52度', 'drink-spirit', '瓶', 128.0, ['500毫升', '500毫升×6'], bottle('spirit', { colour: '#F5F2EE', cap: red, word: '高粱', paper: red, ink: '#FFE7B0', serif: true }), '高粱白酒', { shots: ['evening', 'disc'] }),
    row('liquor-blue', '老巷深 青花瓷瓶白酒 送礼盒装', 'drink-spirit', '盒', 268.0, ['单瓶礼盒', '双瓶礼盒'], bottle('spirit', { colour: '#E9F1F8', cap: '#2F5FA8', word: '青花', paper: '#2F5FA8', ink: '#FFFFFF', serif: true }), '青花白酒', { shots: ['disc', 'evening'] }),
    row('wine-yellow', '老巷深 八年陈黄酒 花雕', 'drink-spirit', '坛', 58.0, ['500毫升', '2.5升'], bottle('spirit', { colour: '#7A3A1E', cap: red, word: '花雕', paper: '#F2C14E', ink: '#7A2E1A', serif: true }), '花雕黄酒', { shots: ['eveningAlone', 'shelf'] }),
    row('wine-red', '微醺巷 干红葡萄酒 赤霞珠', 'drink-wine', '瓶', 89.0, ['单支', '双支礼盒', '整箱6支'], bottle('wine', { colour: '#3A1F2E', cap: '#8C2F3C', closure: 'cork', word: '干红', paper: '#F7EFE0', ink: '#6B2233', serif: true, art: piece('grapes') }), '干红葡萄酒', { shots: ['evening', 'shelf'] }),
    row('wine-white', '微醺巷 半甜白葡萄酒 冷藏更佳', 'drink-wine', '瓶', 79.0, ['单支', '双支礼盒'], bottle('wine', { colour: '#C9CF7A', cap: '#E8C46B', closure: 'cork', word: '甜白', paper: '#FFFDF0', ink: '#6B7A2E', serif: true }), '甜白葡萄酒', { shots: ['counter', 'disc'] }),
    row('beer-wheat', '微醺巷 精酿小麦啤酒 整箱', 'drink-wine', '箱', 69.0, ['330毫升×6', '330毫升×24'], bottle('beer', { colour: '#8A4A1E', cap: '#E8C46B', word: '小麦', paper: '#F2B52E', ink: '#5A2E10', art: piece('sheaf-of-rice') }), '小麦啤酒', { shots: ['evening', 'picnic'] }),
    row('beer-can', '微醺巷 清爽拉罐啤酒 聚会', 'drink-wine', '箱', 45.9, ['500毫升×12', '500毫升×24'], can('#2F8F4A', { word: '清爽', art: piece('beer-mug') }), '清爽啤酒'),
    row('wine-plum', '微醺巷 青梅酒 低度微醺果酒', 'drink-wine', '瓶', 49.0, ['330毫升', '750毫升'], bottle('beer', { colour: '#A9B84A', cap: '#F2F0EC', word: '青梅', paper: '#FFFDF0', ink: '#5E6B1E', serif: true }), '青梅酒', { shots: ['counter', 'studioGroup'] }),
  ],
};

/**
 * No row here passes extra settings, so the family's shots list is the only one given for these
 * goods. The word on the package and the short name after the drawing are separate strings:
 * tea-oolong prints '茶礼' on its gift box but is named '铁观音', so renaming a good can mean editing
 * both, and the title as well. The tins and the gift box carry only lettering and get no art. The
 * flat shape of the white tea cake comes from box(170, 170, 36), whose third number is far below
 * the 60 used for the coffee and milk tea boxes.
 */
export const tea: Family = {
  shots: ['shelf', 'disc', 'counter', 'linen', 'studio', 'evening'],
  badges: ['好喝不贵', '送礼自饮'],
  goods: [
    row('tea-green', '茶山眠 明前龙井 绿茶 罐装', 'tea-leaf', '罐', 98.0, ['100克', '250克礼盒'], tin('#3F7A4A', { word: '龙井', serif: true }), '明前龙井'),
    row('tea-black', '茶山眠 金骏眉红茶 蜜香', 'tea-leaf', '罐', 88.0, ['125克', '250克礼盒'], tin('#8C2F22', { word: '金骏眉', serif: true }), '金骏眉'),
    row('tea-white', '茶山眠 老白茶饼 福鼎白牡丹', 'tea-leaf', '饼', 128.0, ['350克', '350克×2'], box(170, 170, 36, '#EDE3CF', { word: '白牡丹', ink: '#5A4A2E', serif: true, art: piece('cherry-blossom') }), '白茶饼'),
    row('tea-jasmine', '茶山眠 茉莉花茶 浓香耐泡', 'tea-leaf', '罐', 45.0, ['125克', '250克'], tin('#E8E3C4', { word: '茉莉', paper: '#FFFFFF', ink: '#4A7A4A', serif: true }), '茉莉花茶'),
    row('tea-oolong', '茶山眠 铁观音 清香型 小泡装', 'tea-leaf', '盒', 68.0, ['32泡', '64泡'], gift('#2F5F4A', '#E8C46B', { word: '茶礼', serif: true }), '铁观音'),
    row('tea-chrysanthemum', '茶山眠 胎菊 枸杞菊花茶', 'tea-leaf', '罐', 32.8, ['50克', '100克'], jar('#F2C14E', '#8A5A3A', { word: '胎菊', art: piece('blossom'), ink: '#A8641E' }), '胎菊茶'),
    row('coffee-instant', '早八点 冻干黑咖啡 速溶', 'tea-coffee', '盒', 39.9, ['12颗', '24颗'], box(160, 140, 60, '#4A2E22', { word: '黑咖啡', art: piece('hot-beverage') }), '冻干咖啡'),
    row('coffee-bean', '早八点 意式拼配咖啡豆 中深烘', 'tea-coffee', '袋', 58.0, ['250克', '500克'], pouch('#2E2633', { word: '咖啡豆', art: piece('hot-beverage'), ink: '#F2C99A' }), '咖啡豆'),
    row('honey-acacia', '蜂小忙 洋槐蜂蜜 纯净结晶', 'tea-honey', '瓶', 49.9, ['500克', '1000克'], jar('#E8A02E', '#D9A441', { word: '槐花蜜', art: piece('honeybee'), ink: '#A8641E' }), '洋槐蜂蜜'),
    row('honey-grapefruit', '蜂小忙 蜂蜜柚子茶 冲饮果酱', 'tea-honey', '瓶', 29.9, ['500克', '1000克'], jar('#F5BE4A', '#F2654F', { word: '柚子茶', art: piece('lemon'), ink: '#C4601E' }), '柚子茶'),
    row('powder-lotus', '甜一点 桂花坚果藕粉羹 早餐代餐', 'tea-honey', '罐', 35.8, ['500克', '500克×2'], tin('#E8A6B0', { word: '藕粉' }), '桂花藕粉'),
    row('milk-tea', '早八点 阿萨姆奶茶粉 条装', 'tea-coffee', '盒', 24.8, ['10条', '30条'], box(160, 150, 60, '#C98A5C', { word: '奶茶', art: piece('bubble-tea') }), '条装奶茶'),
  ],
};

/**
 * A drawing need not be a package: butter-baking and ice-cone pass the result of piece directly,
 * so no word, ink or paper can be set for them. The two cones share one picture, the second
 * shifted with hue -30 and sat 1.6, and they do not stand for the two options, which are pack
 * counts. Those two goods are also the only ones here with their own shots, and 'linen' for the
 * butter is not in the family list.
 */
export const dairy: Family = {
  shots: ['studioGroup', 'counter', 'studio', 'kitchen', 'picnic'],
  badges: ['低温冷藏', '早餐搭档'],
  goods: [
    row('milk-fresh', '牧坡上 鲜牛奶 巴氏杀菌 低温奶', 'dairy-milk', '盒', 16.8, ['950毫升', '950毫升×2'], gableCarton('#2F7FD6', { word: '鲜牛奶', art: piece('cow') }), '鲜牛奶'),
    row('milk-pure', '牧坡上 纯牛奶 早餐整箱', 'dairy-milk', '箱', 49.9, ['200毫升×10', '250毫升×24'], box(200, 150, 90, '#4FA3E0', { word: '纯牛奶', art: piece('glass-of-milk') }), '纯牛奶'),
    row('milk-kids', '牧坡上 儿童高钙奶 学生早餐奶', 'dairy-milk', '箱', 56.0, ['190毫升×12', '190毫升×24'], gableCarton('#F29B38', { word: '高钙奶', art: piece('panda') }), '儿童高钙奶'),
    row('yogurt-strawberry', '牧坡上 草莓果粒酸奶 风味发酵乳', 'dairy-yogurt', '杯', 29.8, ['6杯', '12杯'], cup('#F29BB0', { word: '草莓酸奶', art: piece('strawberry') }), '草莓酸奶'),
    row('yogurt-plain', '牧坡上 无糖老酸奶 生牛乳发酵', 'dairy-yogurt', '杯', 32.8, ['6杯', '12杯'], cup('#DCE9F2', { word: '老酸奶', art: piece('glass-of-milk'), ink: '#3F6FB0' }), '老酸奶'),
    row('yogurt-blueberry', '牧坡上 蓝莓希腊酸奶 高蛋白', 'dairy-yogurt', '杯', 36.8, ['6杯', '12杯'], cup('#8C8FD8', { word: '蓝莓酸奶', art: piece('blueberries') }), '蓝莓酸奶'),
    row('cheese-stick', '牧坡上 儿童奶酪棒 高钙零食', 'dairy-yogurt', '袋', 32.9, ['20支', '40支'], pouch('#F5C23C', { word: '奶酪棒', art: piece('cheese-wedge'), ink: '#A8541E' }), '奶酪棒'),
    row('butter-baking', '牧坡上 动物黄油 烘焙煎牛排', 'dairy-yogurt', '块', 22.8, ['200克', '454克'], piece('butter'), '动物黄油', { shots: ['linen', 'kitchen'] }),
    row('ice-cone', '冰塔塔 香草脆筒冰淇淋', 'dairy-ice', '盒', 35.8, ['6支', '12支'], [piece('soft-ice-cream'), piece('soft-ice-cream', { hue: -30, sat: 1.6 })], '脆筒冰淇淋', { shots: ['papers', 'studioGroup'] }),
    row('ice-cup', '冰塔塔 抹茶杯装冰淇淋', 'dairy-ice', '杯', 12.8, ['100克', '100克×6'], cup('#8CB86B', { word: '抹茶冰淇淋', art: piece('ice-cream') }), '抹茶冰淇淋'),
  ],
};
