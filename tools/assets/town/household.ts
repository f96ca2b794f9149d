/*
 * Builds six tables of household goods, each pairing shot names and badge texts with rows that
 * describe one product apiece. Every row passes through row, which receives a slug, title,
 * category, unit, price, option list, drawing, short name and, in some rows, an object of extras.
 * The drawings come from house, device and pack, which make things from colours and settings, or
 * from piece, which takes a named picture; a piece can also be handed to the other makers as
 * decoration. Everything here is evaluated when the module loads, so the imported helpers must be
 * ready by then.
 */
import * as device from './devices';
import { row, type Family } from './goods';
import * as house from './house';
import * as pack from './packages';
import { piece } from './things';

/**
 * The makers are read from the namespace once, at load, so packages must have finished loading by
 * this point. tin is not among them, which is why the milk powder and cat cans call pack.tin.
 * Argument order differs between makers: box and softPack take numbers before the colour, bottle
 * takes a shape name and then one settings object, and jar, creamJar, tube and sack start with a
 * colour. Copying a row from one kind of package to another therefore means reordering its
 * arguments, not just changing the function name.
 */
const { bottle, box, jar, creamJar, tube, softPack, sack } = pack;

/**
 * The drawing argument is either one thing or an array, and an array need not match the options in
 * length. The mug has three colours and three mugs in the same order, yellow, blue and dusty red,
 * but the glass jar has two sizes and three drawings that differ in content. Where they do
 * correspond, nothing but position links them, so reorder both together. Rows may carry their own
 * shots, and these can name settings absent from the family's list, such as linen, stoneAlone or
 * kitchenGroup. The two pots share one maker and differ only in colour.
 */
export const kitchen: Family = {
  shots: ['kitchen', 'counter', 'studio', 'shelf', 'papers'],
  badges: ['厨房好帮手', '好用耐用'],
  goods: [
    row('wok-iron', '灶台边 精铁炒锅 少油烟不易粘', 'kitchen-pot', '口', 129.0, ['30厘米', '32厘米', '34厘米'], house.wok('#4A4E5C'), '精铁炒锅'),
    row('pot-soup', '灶台边 珐琅炖锅 焖煮煲汤', 'kitchen-pot', '口', 189.0, ['20厘米', '24厘米'], house.soupPot('#E8836B'), '珐琅炖锅'),
    row('pot-milk', '灶台边 宝宝辅食奶锅 雪平锅', 'kitchen-pot', '口', 59.9, ['16厘米', '18厘米'], house.soupPot('#A9C7B8'), '奶锅'),
    row('pan-fry', '灶台边 麦饭石煎锅 早餐平底', 'kitchen-pot', '口', 69.9, ['24厘米', '28厘米'], piece('cooking'), '平底煎锅', { shots: ['kitchen', 'stoneAlone'] }),
    row('bowl-set', '瓷见 青花釉下彩饭碗 家用套装', 'kitchen-ware', '套', 39.9, ['4只', '6只', '10只'], house.bowls('#3F6FB6'), '青花饭碗'),
    row('bowl-pink', '瓷见 樱花陶瓷碗 日式餐具', 'kitchen-ware', '套', 45.9, ['4只', '6只'], house.bowls('#E28AA0'), '樱花碗'),
    row('plate-blue', '瓷见 手绘餐盘 早餐菜盘', 'kitchen-ware', '只', 16.9, ['7寸', '8寸', '10寸'], house.plates('#3F6FB6'), '手绘餐盘', { shots: ['linen', 'stoneAlone'] }),
    row('mug-morning', '瓷见 早安马克杯 办公室水杯', 'kitchen-ware', '只', 25.9, ['奶黄', '雾蓝', '豆沙'], [house.mug('#F2C14E', '早安'), house.mug('#7FA8D8', '早安'), house.mug('#C98A8A', '早安')], '马克杯', { optionName: '颜色', shots: ['shelf', 'studioGroup'] }),
    row('flask-steel', '灶台边 316不锈钢保温杯 便携', 'kitchen-ware', '只', 69.0, ['墨绿', '奶白', '樱粉'], [house.flask('#3F7A6B'), house.flask('#E9E2D5'), house.flask('#F0B3BF')], '保温杯', { optionName: '颜色', shots: ['studioGroup', 'counter'] }),
    row('chopsticks-wood', '灶台边 鸡翅木筷子 防滑无漆', 'kitchen-ware', '套', 19.9, ['5双', '10双'], piece('chopsticks'), '鸡翅木筷', { shots: ['linen', 'papers'] }),
    row('cutlery-set', '灶台边 西餐刀叉 牛排餐具', 'kitchen-ware', '套', 29.9, ['2件套', '4件套'], piece('fork-and-knife'), '西餐刀叉', { shots: ['linen', 'papers'] }),
    row('knife-chef', '灶台边 锻打切菜刀 家用厨刀', 'kitchen-tool', '把', 79.0, ['切片刀', '斩切刀'], piece('kitchen-knife'), '锻打厨刀', { optionName: '款式', shots: ['linen', 'stoneAlone'] }),
    row('board-wood', '灶台边 整竹菜板 防霉加厚', 'kitchen-tool', '块', 45.0, ['36×24厘米', '40×28厘米'], house.cuttingBoard(), '整竹菜板'),
    row('scissors-kitchen', '灶台边 厨房剪刀 鸡骨剪', 'kitchen-tool', '把', 18.9, ['单把', '两把装'], piece('scissors'), '厨房剪刀', { shots: ['papers', 'linen'] }),
    row('box-fresh', '收好啦 保鲜盒 冰箱收纳 可微波', 'kitchen-box', '套', 35.9, ['3件套', '6件套'], house.foodBoxes('#5FB6A8'), '保鲜盒'),
    row('jar-glass', '收好啦 玻璃密封罐 五谷杂粮', 'kitchen-box', '只', 12.9, ['600毫升', '1000毫升'], [jar('#E8C98A', '#8A5A3A', { word: '杂粮' }), jar('#B8653A', '#8A5A3A', { word: '红豆' }), jar('#7A9A4A', '#8A5A3A', { word: '绿豆' })], '密封罐', { shots: ['kitchenGroup', 'counterGroup'] }),
    row('bento-lunch', '收好啦 分格饭盒 上班族便当', 'kitchen-box', '只', 49.9, ['两格', '三格'], piece('bento-box'), '分格饭盒', { shots: ['linen', 'kitchen'] }),
  ],
};

/**
 * Rows of one category need not be adjacent: the mirror closes the list but belongs to home-store,
 * whose other rows come before the lamps. categoryIcons filters on the category, so such a gap
 * does no harm, yet the order within a category still counts because it looks for the first match.
 * optionName is given where the choices are colours, scents or certain sizes; the bedding rows
 * list bed sizes without it. The slippers offer four sizes with two drawings, and the lamp two
 * colours with one. Sofa, cabinet and chair also pass a ground colour, while the bookshelf does
 * not.
 */
export const home: Family = {
  shots: ['room', 'shelf', 'studio', 'counter'],
  badges: ['温暖上新', '小户型适用'],
  goods: [
    row('bedding-set', '暖屋里 纯棉四件套 小清新被套', 'home-bed', '套', 199.0, ['1.5米床', '1.8米床'], house.bedding('#A9C7E2', '#F3D9C4'), '纯棉四件套'),
    row('bedding-pink', '暖屋里 水洗棉三件套 宿舍单人', 'home-bed', '套', 129.0, ['0.9米床', '1.2米床'], house.bedding('#F0B9C0', '#FBEFE4'), '水洗棉套件'),
    row('pillow-soft', '暖屋里 护颈枕 羽丝绒枕芯', 'home-bed', '只', 49.9, ['单只', '一对'], house.pillow('#E6EEF6'), '护颈枕'),
    row('cushion-cat', '暖屋里 猫咪抱枕 沙发靠垫', 'home-bed', '只', 35.9, ['45厘米', '50厘米'], house.pillow('#F5D7A1', piece('cat')), '猫咪抱枕'),
    row('towel-cotton', '暖屋里 纯棉毛巾 加厚吸水', 'home-bed', '组', 29.9, ['2条', '3条', '5条'], house.towels('#F7C6D0', '#BFE0D2', '#F8D98A'), '纯棉毛巾', { shots: ['shelf', 'counter'] }),
    row('rug-warm', '暖屋里 客厅地毯 手工流苏', 'home-bed', '张', 159.0, ['120×160', '160×230'], house.rug('#D9785C', '#FBEFD9'), '流苏地毯', { optionName: '尺寸' }),
    row('box-storage', '收好啦 衣物收纳箱 加厚带盖', 'home-store', '只', 39.9, ['30升', '55升', '75升'], house.storageBox('#7FA8D8'), '收纳箱'),
    row('hanger-color', '收好啦 无痕衣架 防滑宽肩', 'home-store', '组', 15.9, ['10只', '20只'], house.hangers(), '无痕衣架', { shots: ['studio', 'papers'] }),
    row('basket-woven', '收好啦 藤编收纳篮 桌面零食筐', 'home-store', '只', 22.9, ['小号', '中号', '大号'], piece('basket'), '藤编篮', { shots: ['shelf', 'studio'] }),
    row('slippers-eva', '暖屋里 软弹厚底拖鞋 浴室防滑', 'home-store', '双', 19.9, ['36-37', '38-39', '40-41', '42-43'], [house.slippers('#E8A06B'), house.slippers('#7FA8C8')], '软底拖鞋', { optionName: '尺码', shots: ['studio', 'steps'] }),
    row('umbrella-auto', '暖屋里 全自动晴雨伞 防晒', 'home-store', '把', 39.9, ['藏青', '紫色'], piece('umbrella'), '晴雨伞', { optionName: '颜色', shots: ['studio', 'papers'] }),
    row('lamp-desk', '暖屋里 护眼台灯 学生宿舍 充电款', 'home-light', '台', 89.0, ['珊瑚红', '薄荷绿'], device.deskLamp('#F2654F'), '护眼台灯', { optionName: '颜色', shots: ['shelf', 'studio'] }),
    row('clock-alarm', '暖屋里 复古闹钟 静音夜光', 'home-light', '只', 29.9, ['红色', '白色'], piece('alarm-clock'), '复古闹钟', { optionName: '颜色', shots: ['shelf', 'studio'] }),
    row('candle-scent', '暖屋里 香薰蜡烛 助眠无烟', 'home-light', '只', 35.0, ['白茶', '橙花', '雪松'], jar('#F3D9C4', '#C9A27C', { word: '白茶', ink: '#8A5A3A', serif: true }, true), '香薰蜡烛', { optionName: '香味', shots: ['evening', 'disc'] }),
    row('sofa-double', '暖屋里 布艺双人沙发 小户型', 'home-furniture', '张', 899.0, ['双人位', '三人位'], house.sofa('#7FA88B'), '布艺沙发', { shots: ['room', 'studio'], ground: '#F3E3CE' }),
    row('cabinet-three', '暖屋里 三斗柜 实木床头收纳', 'home-furniture', '个', 369.0, ['60厘米', '80厘米'], house.cabinet('#E3C39A'), '三斗柜', { shots: ['room', 'studio'], ground: '#CFE0DC' }),
    row('bookshelf-oak', '暖屋里 落地书架 儿童置物架', 'home-furniture', '个', 259.0, ['三层', '五层'], house.bookshelf('#C69A6B'), '落地书架', { shots: ['room', 'studio'] }),
    row('chair-dining', '暖屋里 实木餐椅 靠背椅', 'home-furniture', '把', 169.0, ['单把', '两把装'], piece('chair'), '实木餐椅', { shots: ['room', 'studioGroup'], ground: '#DDE7D4' }),
    row('mirror-vintage', '暖屋里 复古花边化妆镜 桌面梳妆', 'home-store', '面', 45.9, ['小号', '大号'], piece('mirror'), '化妆镜', { shots: ['arch', 'studio'] }),
  ],
};

/**
 * The first argument of bottle selects an outline and says nothing about the contents: the laundry
 * liquid uses oil and the toilet cleaner uses soda. The closure is set separately, so the dish
 * soap and the kitchen cleaner share the wash outline but differ by pump and spray, and the toilet
 * cleaner names no closure at all. The label needs its own paper and ink colours beside the body
 * colour, or the word could end up unreadable on it. Multipacks such as 3公斤×2 exist only as option
 * text; row gets no separate count, and no row in this family passes an optionName.
 */
export const clean: Family = {
  shots: ['studio', 'counter', 'studioGroup', 'shelf', 'papers'],
  badges: ['家庭量贩', '居家常备'],
  goods: [
    row('laundry-liquid', '净小白 薰衣草洗衣液 持久留香', 'clean-laundry', '瓶', 29.9, ['2公斤', '3公斤×2'], bottle('oil', { colour: '#9C86D8', cap: '#FFFFFF', closure: 'handle', word: '洗衣液', paper: '#FFFFFF', ink: '#6A4FB8', art: piece('hyacinth') }), '洗衣液'),
    row('laundry-beads', '净小白 洗衣凝珠 浓缩留香珠', 'clean-laundry', '盒', 35.9, ['30颗', '60颗'], box(170, 130, 80, '#4FB3C8', { word: '洗衣凝珠', art: piece('bubbles') }), '洗衣凝珠'),
    row('soap-laundry', '净小白 内衣皂 温和除菌', 'clean-laundry', '组', 12.9, ['2块', '4块'], piece('soap'), '内衣皂', { shots: ['papers', 'counter'] }),
    row('dish-soap', '净小白 柠檬洗洁精 去油不伤手', 'clean-laundry', '瓶', 13.9, ['1公斤', '1公斤×2'], bottle('wash', { colour: '#F5D13C', cap: '#FFFFFF', closure: 'pump', word: '洗洁精', paper: '#FFFFFF', ink: '#C4861E' }), '洗洁精'),
    row('cleaner-kitchen', '净小白 油污净 厨房重油污清洁', 'clean-laundry', '瓶', 16.9, ['500毫升', '500毫升×3'], bottle('wash', { colour: '#F28A3C', cap: '#3F4352', closure: 'spray', word: '油污净', paper: '#FFFFFF', ink: '#D9561E' }), '油污净'),
    row('cleaner-toilet', '净小白 洁厕液 除垢去味', 'clean-laundry', '瓶', 11.9, ['500克', '500克×4'], bottle('soda', { colour: '#3F7FD6', cap: '#FFFFFF', word: '洁厕液', paper: '#FFFFFF', ink: '#2F5FB0' }), '洁厕液'),
    row('tissue-soft', '云絮 抽纸 四层加厚 整箱', 'clean-paper', '箱', 32.9, ['10包', '24包'], softPack(230, 150, '#6FB7E8', { word: '抽纸', art: piece('panda') }), '加厚抽纸'),
    row('tissue-roll', '云絮 卷纸 无芯卫生纸', 'clean-paper', '提', 25.9, ['12卷', '24卷'], piece('roll-of-paper'), '无芯卷纸', { shots: ['counterGroup', 'studio'] }),
    row('wipes-baby', '云絮 婴儿湿巾 手口专用 带盖', 'clean-paper', '包', 19.9, ['80抽×3', '80抽×6'], softPack(230, 110, '#7FD2AB', { word: '湿巾', art: piece('baby-chick') }), '手口湿巾'),
    row('towel-kitchen', '云絮 厨房纸巾 吸油吸水', 'clean-paper', '提', 18.9, ['4卷', '8卷'], softPack(170, 190, '#F2A65A', { word: '厨房纸', art: piece('roll-of-paper') }), '厨房纸巾'),
    row('mop-flat', '净小白 平板拖把 免手洗干湿两用', 'clean-tool', '把', 49.9, ['标准款', '加大款'], house.mop('#5FB6E8'), '平板拖把', { shots: ['room', 'studio'] }),
    row('broom-set', '净小白 软毛扫把 家用不沾发', 'clean-tool', '把', 22.9, ['单扫把', '扫把簸箕套装'], piece('broom'), '软毛扫把', { shots: ['room', 'papers'] }),
    row('bucket-blue', '净小白 加厚水桶 手提洗车钓鱼', 'clean-tool', '只', 15.9, ['10升', '16升'], piece('bucket'), '加厚水桶', { shots: ['studio', 'counter'] }),
    row('basin-pink', '净小白 加厚洗脸盆 洗衣盆', 'clean-tool', '只', 12.9, ['小号', '大号'], house.basin('#F29BB0'), '洗脸盆'),
    row('bin-pedal', '净小白 脚踏垃圾桶 客厅卫生间', 'clean-tool', '只', 35.9, ['8升', '12升'], house.bin('#8FB0A4'), '脚踏垃圾桶', { shots: ['room', 'studio'] }),
    row('sponge-dish', '净小白 洗碗海绵 双面百洁', 'clean-tool', '组', 7.9, ['5块', '10块'], piece('sponge'), '洗碗海绵', { shots: ['spread', 'kitchen'] }),
  ],
};

/**
 * Variants of one picture are made by passing piece an adjustment. The first lipstick is left as
 * drawn, the second uses hue 14 with sat 0.7 and the third hue 22, in the same order as the three
 * shades offered. The comb also passes a negative light. The nail polish has three bottles for two
 * colour series, so its drawings cannot be read as one per option, and those bottles carry no
 * word, unlike the serum and perfume that share their outline. The hand creams repeat one word but
 * change body and ink together, which keeps each label in its tube's own tone.
 */
export const beauty: Family = {
  shots: ['arch', 'disc', 'studio', 'steps', 'counter', 'papers'],
  badges: ['人气好物', '换季上新'],
  goods: [
    row('cream-face', '颜知 保湿面霜 滋润不油腻', 'beauty-skin', '瓶', 89.0, ['50克', '50克×2'], creamJar('#F6E3E6', '#E2B7A0', { word: '保湿霜' }), '保湿面霜'),
    row('serum-vitamin', '颜知 烟酰胺精华液 提亮肤色', 'beauty-skin', '瓶', 118.0, ['30毫升', '50毫升'], bottle('serum', { colour: '#B97A3E', cap: '#2E2633', closure: 'drop', word: '精华', paper: '#F7EFE0', ink: '#7A4A1E' }), '精华液'),
    row('toner-rose', '颜知 玫瑰保湿水 补水爽肤', 'beauty-skin', '瓶', 69.0, ['120毫升', '300毫升'], bottle('lotion', { colour: '#F3B6C0', cap: '#E2B7A0', word: '玫瑰水', paper: '#FFFFFF', ink: '#B84A68', art: piece('rose') }), '玫瑰水'),
    row('cleanser-amino', '颜知 氨基酸洗面奶 温和洁净', 'beauty-skin', '支', 49.9, ['100克', '100克×2'], tube('#4FB3C8', '#FFFFFF', { word: '洗面奶' }), '洗面奶'),
    row('sunscreen-spf', '颜知 清爽防晒乳 SPF50 户外通勤', 'beauty-skin', '支', 65.0, ['50毫升', '50毫升×2'], tube('#F5B93C', '#FFFFFF', { word: '防晒乳', art: piece('sun') }), '防晒乳'),
    row('mask-sheet', '颜知 补水面膜 玻尿酸', 'beauty-skin', '盒', 59.0, ['10片', '20片'], box(140, 180, 40, '#9CC9E8', { word: '补水面膜', ink: '#2F5F8C', art: piece('droplet') }), '补水面膜'),
    row('handcream-milk', '颜知 牛奶护手霜 秋冬保湿', 'beauty-skin', '支', 19.9, ['30克', '30克×3'], [tube('#F7D6DC', '#FFFFFF', { word: '护手霜', ink: '#B84A68' }), tube('#D5E8C4', '#FFFFFF', { word: '护手霜', ink: '#4A7A3A' }), tube('#D6DCF5', '#FFFFFF', { word: '护手霜', ink: '#4A5AA8' })], '护手霜', { shots: ['steps', 'studioGroup'] }),
    row('lipstick-red', '眉间雀 丝绒口红 显白不拔干', 'beauty-makeup', '支', 79.0, ['正红', '豆沙', '枫叶'], [piece('lipstick'), piece('lipstick', { hue: 14, sat: 0.7 }), piece('lipstick', { hue: 22 })], '丝绒口红', { optionName: '色号', shots: ['arch', 'steps'] }),
    row('nail-polish', '眉间雀 可剥指甲油 持久无味', 'beauty-makeup', '套', 25.9, ['裸色系', '红色系'], [bottle('serum', { colour: '#C9364F', cap: '#2E2633', closure: 'tall' }), bottle('serum', { colour: '#E8A6B0', cap: '#2E2633', closure: 'tall' }), bottle('serum', { colour: '#8C6FC0', cap: '#2E2633', closure: 'tall' })], '指甲油', { optionName: '色系', shots: ['steps', 'studioGroup'] }),
    row('powder-cushion', '眉间雀 气垫粉底 遮瑕控油', 'beauty-makeup', '盒', 99.0, ['象牙白', '自然色'], creamJar('#F2D9C4', '#3F3640', { word: '气垫', ink: '#7A5A4A' }), '气垫粉底', { optionName: '色号' }),
    row('perfume-light', '眉间雀 清新淡香水 学生', 'beauty-makeup', '瓶', 88.0, ['30毫升', '50毫升'], bottle('serum', { colour: '#F5C9D3', cap: '#E8C46B', word: '花园', paper: '#FFFFFF', ink: '#B84A68', serif: true }), '淡香水', { shots: ['disc', 'arch'] }),
    row('shampoo-ginger', '发间 生姜洗发水 控油蓬松', 'beauty-hair', '瓶', 45.9, ['400毫升', '750毫升'], bottle('wash', { colour: '#D99A3C', cap: '#FFFFFF', closure: 'pump', word: '洗发水', paper: '#FFF3D6', ink: '#8A4A1E' }), '生姜洗发水'),
    row('conditioner-silk', '发间 柔顺护发素 修护干枯', 'beauty-hair', '瓶', 42.9, ['400毫升', '750毫升'], bottle('wash', { colour: '#C98BB0', cap: '#FFFFFF', closure: 'pump', word: '护发素', paper: '#FBEAF2', ink: '#8C3F6B' }), '护发素'),
    row('bodywash-sea', '发间 海盐沐浴露 清爽留香', 'beauty-hair', '瓶', 39.9, ['500毫升', '1升'], bottle('wash', { colour: '#5FB0D8', cap: '#FFFFFF', closure: 'pump', word: '沐浴露', paper: '#FFFFFF', ink: '#2F6FA8' }), '沐浴露'),
    row('lotion-body', '发间 身体乳 全身滋润保湿', 'beauty-hair', '瓶', 36.9, ['250毫升', '400毫升'], piece('lotion-bottle'), '身体乳', { shots: ['arch', 'counter'] }),
    row('comb-wood', '发间 檀木梳 防静电按摩', 'beauty-hair', '把', 28.9, ['大号', '便携'], piece('hair-pick', { hue: 108, sat: 0.7, light: -0.1 }), '檀木梳', { shots: ['linen', 'papers'] }),
    row('toothpaste-mint', '牙小乐 薄荷牙膏 清新口气', 'beauty-oral', '支', 15.9, ['120克', '120克×3'], tube('#3FA88C', '#FFFFFF', { word: '牙膏', art: piece('tooth') }), '薄荷牙膏'),
    row('toothbrush-soft', '牙小乐 软毛牙刷 家庭装', 'beauty-oral', '组', 19.9, ['4支', '10支'], [piece('toothbrush'), piece('toothbrush', { hue: 200 }), piece('toothbrush', { hue: 130 })], '软毛牙刷', { shots: ['spread', 'papers'] }),
    row('mouthwash-tea', '牙小乐 茶香漱口水 便携', 'beauty-oral', '瓶', 22.9, ['250毫升', '500毫升'], bottle('lotion', { colour: '#8CCFB8', filled: '#6FC2A6', cap: '#FFFFFF', word: '漱口水', paper: '#FFFFFF', ink: '#2F7A5E' }), '漱口水'),
    row('razor-hand', '牙小乐 手动剃须刀 三层刀头', 'beauty-oral', '把', 29.9, ['1刀架2刀头', '1刀架6刀头'], piece('razor'), '剃须刀', { shots: ['papers', 'studio'] }),
  ],
};

/**
 * Each row holds a single price for its whole option list: the milk powder passes 218.0 for both
 * the 400 and 800 gram tins, and no difference between them is recorded here. The trailing .0 is
 * only notation, as 218.0 and 218 are the same number in JavaScript. The puzzle and balloon rows
 * start with an unadjusted piece and follow it with two hue variants. Since categoryIcons draws
 * only a product's first item, the plain one is the candidate for an icon. The diapers, milk
 * powder and lotion give no shots of their own, unlike the other rows.
 */
export const baby: Family = {
  shots: ['studio', 'arch', 'shelf', 'papers', 'picnic'],
  badges: ['宝宝最爱', '亲子时光'],
  goods: [
    row('bottle-baby', '团团仔 宽口径奶瓶 防胀气', 'baby-care', '只', 69.0, ['160毫升', '240毫升'], piece('baby-bottle'), '宽口奶瓶', { shots: ['arch', 'studio'] }),
    row('diaper-soft', '团团仔 超薄纸尿裤 干爽透气', 'baby-care', '包', 89.0, ['M码', 'L码', 'XL码'], softPack(210, 190, '#7FB8E8', { word: '纸尿裤', art: piece('teddy-bear') }), '纸尿裤', { optionName: '尺码' }),
    row('powder-milk', '团团仔 婴幼儿配方奶粉 3段', 'baby-care', '罐', 218.0, ['400克', '800克'], pack.tin('#E8B84A', { word: '3段奶粉', ink: '#8A5A1E' }), '配方奶粉'),
    row('lotion-baby', '团团仔 宝宝润肤乳 面霜四季', 'baby-care', '瓶', 45.9, ['200毫升', '400毫升'], bottle('lotion', { colour: '#FBE3A6', cap: '#FFFFFF', closure: 'pump', word: '宝宝霜', paper: '#FFFFFF', ink: '#C4861E' }), '宝宝润肤乳'),
    row('bear-plush', '木头村 毛绒小熊 安抚玩偶', 'baby-toy', '只', 49.9, ['30厘米', '50厘米', '80厘米'], piece('teddy-bear'), '毛绒小熊', { shots: ['shelf', 'studio'] }),
    row('blocks-wood', '木头村 汉字积木 益智早教', 'baby-toy', '盒', 59.9, ['50粒', '100粒'], house.blocks(), '汉字积木', { shots: ['studio', 'shelf'] }),
    row('puzzle-kids', '木头村 儿童拼图 纸质动物款', 'baby-toy', '盒', 25.9, ['60片', '200片'], [piece('puzzle-piece'), piece('puzzle-piece', { hue: 120 }), piece('puzzle-piece', { hue: 220 })], '儿童拼图', { shots: ['spread', 'papers'] }),
    row('kite-swallow', '木头村 卡通风筝 微风易飞', 'baby-toy', '只', 29.9, ['含100米线', '含300米线'], piece('kite'), '卡通风筝', { shots: ['lawn', 'papers'] }),
    row('yoyo-metal', '木头村 悠悠球 回旋花式', 'baby-toy', '只', 25.9, ['紫色', '蓝色'], piece('yo-yo'), '悠悠球', { optionName: '颜色', shots: ['studio', 'papers'] }),
    row('drum-toy', '木头村 儿童小鼓 早教乐器', 'baby-toy', '只', 39.9, ['小号', '大号'], piece('drum'), '儿童小鼓', { shots: ['shelf', 'studio'] }),
    row('scooter-kids', '木头村 儿童滑板车 可折叠', 'baby-toy', '辆', 159.0, ['蓝色', '粉色'], piece('kick-scooter'), '滑板车', { optionName: '颜色', shots: ['lawn', 'studio'] }),
    row('balloon-party', '木头村 生日气球套装 派对布置', 'baby-toy', '套', 19.9, ['基础款', '豪华款'], [piece('balloon'), piece('balloon', { hue: 50 }), piece('balloon', { hue: 200 })], '生日气球', { shots: ['studioGroup', 'lawnGroup'] }),
  ],
};

/**
 * The three sacks share one maker and set serif to false, with the body colour, word, ink and
 * picture telling them apart. The cat picture is requested by name twice here, for the food sack
 * and the bed, and once more for the cushion in home, so renaming it means changing all three
 * calls. Slugs are distinct across the six tables, and a new row should keep them so. Both
 * categories hold four rows, with food listed before use; when categoryIcons finds no loose item
 * in a category it falls back to that category's first row.
 */
export const pets: Family = {
  shots: ['studio', 'shelf', 'papers', 'room'],
  badges: ['毛孩子喜欢', '养宠必备'],
  goods: [
    row('cat-food', '毛球 全价猫粮 鸡肉冻干双拼', 'pet-food', '袋', 89.0, ['1.5公斤', '5公斤'], sack('#F5D7A1', { word: '猫粮', ink: '#D9661E', serif: false, art: piece('cat') }), '冻干猫粮'),
    row('dog-food', '毛球 通用型狗粮 牛肉味', 'pet-food', '袋', 99.0, ['2.5公斤', '10公斤'], sack('#CFE0EE', { word: '狗粮', ink: '#2F6FB0', serif: false, art: piece('dog') }), '牛肉狗粮'),
    row('cat-can', '毛球 猫罐头 金枪鱼主食罐', 'pet-food', '罐', 9.9, ['85克×6', '85克×24'], pack.tin('#4FA3C8', { word: '猫罐头' }), '猫罐头', { shots: ['studioGroup', 'shelf'] }),
    row('dog-bone', '毛球 磨牙骨头 狗狗零食', 'pet-food', '袋', 19.9, ['200克', '500克'], piece('bone'), '磨牙骨头', { shots: ['spread', 'linen'] }),
    row('cat-litter', '毛球 豆腐猫砂 除臭结团', 'pet-use', '袋', 25.9, ['2.5公斤', '2.5公斤×4'], sack('#D5E8C4', { word: '猫砂', ink: '#3F7A34', serif: false, art: piece('paw-prints') }), '豆腐猫砂'),
    row('pet-bed', '毛球 宠物窝 冬季保暖', 'pet-use', '个', 59.9, ['S码', 'M码', 'L码'], house.petBed('#D9A06B', piece('cat')), '宠物窝', { optionName: '尺码', shots: ['room', 'shelf'] }),
    row('cat-tree', '毛球 猫爬架 剑麻猫窝一体', 'pet-use', '个', 168.0, ['基础款', '豪华款'], house.catTree(), '猫爬架', { shots: ['room', 'studio'] }),
    row('yarn-toy', '毛球 逗猫毛线球 耐抓耐咬', 'pet-use', '组', 12.9, ['3只', '6只'], [piece('yarn'), piece('yarn', { hue: 140 }), piece('yarn', { hue: 200 })], '毛线球', { shots: ['papers', 'spread'] }),
  ],
};
