/*
 * Lists shop goods in seven families as plain data, worked out once when the module loads. A
 * family pairs its own `shots` and `badges` with `goods`, which holds one `row` call per article.
 * A row keeps a fixed order: key, title, section, unit, price, choices, picture or pictures, short
 * name, and last some optional settings. The pictures come from the drawing helpers `device`,
 * `house`, `box` and `piece`, called right inside the row. The shared size settings stand above
 * the families because the rows read them while the module is still loading.
 */
import * as device from './devices';
import { row, type Family } from './goods';
import * as house from './house';
import { box } from './packages';
import { piece } from './things';

/**
 * Clothing sizes, smallest first, in a single array that reaches eleven rows of `wear` through
 * `inColours`. The spreads there copy only the reference, so treat the array as read-only and
 * change it just here. A shirt in three colours now has 3 × 5 = 15 pairs of colour and size; a
 * sixth size would make that 18.
 */
const sizes = ['S', 'M', 'L', 'XL', '2XL'];
/**
 * Shoe sizes are text, not numbers, because `also` is typed as a name with a list of strings. The
 * five `wear-shoes` rows share the list through `inShoes`: running shoes in three colours have 3 ×
 * 7 = 21 pairs of colour and size, flats in two colours have 14.
 */
const shoes = ['36', '37', '38', '39', '40', '41', '42'];
/**
 * Settings for clothes that are chosen by colour and then by size: `optionName` names the row's
 * own list of choices, and `also` brings a second choice as a heading with its values. The cast is
 * needed, since TypeScript would otherwise widen the literal to an array of `string | string[]`,
 * which does not fit a pair. Rows spread this and add their own part, so `{ ...inColours, shots:
 * ['studio', 'spread'] }` is a new object with three fields, and the `shots` of one row do not
 * leak into another.
 */
const inColours = { optionName: '颜色', also: ['尺码', sizes] as [string, string[]] };
/**
 * The same shape for footwear. Its heading 尺码 is also that of the clothes, so only the list of
 * values tells the two apart, and a row must spread the right one. Articles with colours but no
 * sizes, such as the scarf and the handbag, pass a bare `optionName` instead; spreading this there
 * would give them shoe sizes.
 */
const inShoes = { optionName: '颜色', also: ['尺码', shoes] as [string, string[]] };

/**
 * Clothes, shoes and bags, kept together by section. Where a row has as many pictures as colours,
 * both lists run in the same order: the linen shirt's 雾蓝 goes with #A9C7E2, 米白 with #EDE6DA and 卡其
 * with #C9AE84, so a colour that moves must take its picture along. The counts may differ, though:
 * the jeans have two colours and one picture, the socks three pack sizes and two pictures.
 * Variants of one `piece` differ just in `hue`, `sat` or `light`. The suitcase names its choice
 * 尺寸, since it is sold by size and not by colour.
 */
export const wear: Family = {
  shots: ['studio', 'papers', 'disc', 'shelf'],
  badges: ['春夏新款', '百搭基础款'],
  goods: [
    row('shirt-linen', '衣分钟 棉麻短袖衬衫 宽松透气', 'wear-men', '件', 89.0, ['雾蓝', '米白', '卡其'], [house.shirt('#A9C7E2'), house.shirt('#EDE6DA'), house.shirt('#C9AE84')], '棉麻衬衫', { ...inColours, shots: ['studio', 'spread'] }),
    row('tee-basic', '衣分钟 纯棉圆领T恤 男女同款', 'wear-men', '件', 49.9, ['草绿', '天蓝', '橘粉'], [piece('t-shirt'), piece('t-shirt', { hue: 90 }), piece('t-shirt', { hue: -110 })], '纯棉T恤', { ...inColours, shots: ['papers', 'spread'] }),
    row('hoodie-plain', '衣分钟 连帽卫衣 加绒保暖', 'wear-men', '件', 119.0, ['珊瑚', '雾灰', '墨绿'], [house.shirt('#E8836B', 'hoodie'), house.shirt('#A9B0BE', 'hoodie'), house.shirt('#3F6B5A', 'hoodie')], '连帽卫衣', { ...inColours, shots: ['studio', 'papers'] }),
    row('jacket-down', '衣分钟 轻薄羽绒服 90白鸭绒', 'wear-men', '件', 299.0, ['藏青', '砖红'], [house.shirt('#3F5B82', 'down'), house.shirt('#B8503F', 'down')], '轻薄羽绒服', { ...inColours, shots: ['disc', 'studio'] }),
    row('jeans-straight', '衣分钟 直筒牛仔裤 弹力耐磨', 'wear-men', '条', 129.0, ['深蓝', '浅蓝'], house.trousers('#4A6A9C'), '直筒牛仔裤', { ...inColours, shots: ['papers', 'studio'] }),
    row('shorts-sport', '衣分钟 速干运动短裤 跑步健身', 'wear-men', '条', 59.0, ['草绿', '宝蓝'], [piece('shorts'), piece('shorts', { hue: 100 })], '运动短裤', { ...inColours, shots: ['studio', 'papers'] }),
    row('tie-formal', '衣分钟 商务衬衫领带套装', 'wear-men', '套', 159.0, ['蓝条纹'], piece('necktie'), '衬衫领带', { ...inColours, shots: ['papers', 'studio'] }),
    row('dress-blue', '裙角 收腰连衣裙 法式气质', 'wear-women', '条', 159.0, ['海蓝', '酒红', '墨绿'], [piece('dress'), piece('dress', { hue: 140 }), piece('dress', { hue: -60 })], '连衣裙', { ...inColours, shots: ['arch', 'studioGroup'] }),
    row('skirt-pleated', '裙角 高腰百褶裙 显瘦半身裙', 'wear-women', '条', 79.0, ['藕粉', '烟灰'], [house.skirt('#C98BA8'), house.skirt('#8A90A0')], '百褶裙', { ...inColours, shots: ['arch', 'studio'] }),
    row('blouse-pink', '裙角 泡泡袖上衣 雪纺衫', 'wear-women', '件', 69.0, ['粉色', '浅紫'], piece('womans-clothes'), '雪纺上衣', { ...inColours, shots: ['papers', 'arch'] }),
    row('coat-camel', '裙角 双排扣大衣 秋冬中长款', 'wear-women', '件', 399.0, ['驼色', '灰蓝'], [piece('coat'), piece('coat', { hue: 170, sat: 0.5 })], '双排扣大衣', { ...inColours, shots: ['disc', 'studio'] }),
    row('scarf-wool', '裙角 羊毛围巾 冬季保暖', 'wear-women', '条', 89.0, ['正红', '驼色'], [piece('scarf'), piece('scarf', { hue: 35, sat: 0.6 })], '羊毛围巾', { optionName: '颜色', shots: ['studio', 'papers'] }),
    row('socks-cotton', '衣分钟 中筒棉袜 吸汗防臭', 'wear-women', '组', 19.9, ['3双', '5双', '10双'], [piece('socks'), piece('socks', { hue: 130 })], '中筒棉袜', { shots: ['spread', 'papers'] }),
    row('gloves-warm', '衣分钟 触屏手套 加绒骑行', 'wear-women', '双', 25.9, ['紫色', '灰色'], piece('gloves'), '触屏手套', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('sneaker-run', '步步 轻便跑步鞋 透气减震', 'wear-shoes', '双', 169.0, ['薰衣草', '薄荷', '暖沙'], [piece('running-shoe'), piece('running-shoe', { hue: -110 }), piece('running-shoe', { hue: 130 })], '跑步鞋', { ...inShoes, shots: ['disc', 'studio'] }),
    row('heels-red', '步步 尖头高跟鞋 通勤单鞋', 'wear-shoes', '双', 199.0, ['正红', '黑色'], piece('high-heeled-shoe'), '高跟鞋', { ...inShoes, shots: ['arch', 'studio'] }),
    row('boots-hiking', '步步 防滑登山靴 防水耐磨', 'wear-shoes', '双', 259.0, ['麦黄', '深棕'], [piece('hiking-boot'), piece('hiking-boot', { hue: -20, light: -0.2 })], '登山靴', { ...inShoes, shots: ['lawn', 'studio'] }),
    row('sandals-summer', '步步 人字拖 海边度假', 'wear-shoes', '双', 29.9, ['海蓝', '柠黄'], [piece('thong-sandal'), piece('thong-sandal', { hue: 190 })], '人字拖', { ...inShoes, shots: ['spread', 'papers'] }),
    row('flats-soft', '步步 软底豆豆鞋 平底单鞋', 'wear-shoes', '双', 79.0, ['蓝色', '杏色'], piece('flat-shoe'), '平底单鞋', { ...inShoes, shots: ['studio', 'disc'] }),
    row('bag-hand', '拎着走 手提包 通勤大容量', 'wear-bag', '只', 189.0, ['驼棕', '酒红'], [piece('handbag'), piece('handbag', { hue: -25, sat: 1.8 })], '手提包', { optionName: '颜色', shots: ['disc', 'shelf'] }),
    row('backpack-school', '拎着走 双肩书包 轻便护脊', 'wear-bag', '只', 129.0, ['玫红', '天蓝', '草绿'], [piece('backpack'), piece('backpack', { hue: -130 }), piece('backpack', { hue: 140 })], '双肩书包', { optionName: '颜色', shots: ['studio', 'studioGroup'] }),
    row('luggage-trolley', '拎着走 拉杆箱 静音万向轮', 'wear-bag', '只', 229.0, ['20寸', '24寸', '28寸'], [piece('luggage'), piece('luggage', { hue: 150 })], '拉杆箱', { optionName: '尺寸', shots: ['room', 'studioGroup'] }),
    row('hat-straw', '拎着走 蝴蝶结草帽 防晒遮阳', 'wear-bag', '顶', 39.9, ['米黄'], piece('womans-hat'), '遮阳草帽', { optionName: '颜色', shots: ['lawn', 'papers'] }),
    row('cap-baseball', '拎着走 棒球帽 软顶显脸小', 'wear-bag', '顶', 35.9, ['天蓝', '砖红'], [piece('billed-cap'), piece('billed-cap', { hue: 150 })], '棒球帽', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('sunglasses-dark', '拎着走 偏光太阳镜 开车防紫外线', 'wear-bag', '副', 69.0, ['茶色', '黑灰'], piece('sunglasses'), '太阳镜', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('watch-classic', '拎着走 石英手表 防水夜光', 'wear-bag', '只', 199.0, ['蓝色', '黑色'], [piece('watch'), piece('watch', { sat: 0.2, light: -0.2 })], '石英手表', { optionName: '颜色', shots: ['arch', 'papers'] }),
  ],
};

/**
 * Home appliances, each with one picture from `device`, some given a main colour, as in
 * `riceCooker('#F2E9DC')`, and some none, as in `washer()`. The seven `appliance-kitchen` rows and
 * the steam iron end at the short name, so the family's five `shots` are the only ones given for
 * them; `kitchen` and `counter` appear in no row's own list here. The hair dryer and the
 * humidifier name their choice 颜色, while litres, kilos and versions go without a name. The air
 * conditioner adds a `ground` colour of its own.
 */
export const appliances: Family = {
  shots: ['studio', 'kitchen', 'counter', 'shelf', 'disc'],
  badges: ['省心好用', '居家优选'],
  goods: [
    row('cooker-rice', '叮咚家 智能电饭煲 柴火饭预约', 'appliance-kitchen', '台', 199.0, ['3升', '4升', '5升'], device.riceCooker('#F2E9DC'), '电饭煲'),
    row('kettle-electric', '叮咚家 电热水壶 自动断电', 'appliance-kitchen', '只', 79.0, ['1.5升', '1.8升'], device.kettle('#8FC7B5'), '电热水壶'),
    row('fryer-air', '叮咚家 空气炸锅 无油大容量', 'appliance-kitchen', '台', 239.0, ['4升', '6升'], device.airFryer('#5C8A7A'), '空气炸锅'),
    row('microwave-flat', '叮咚家 平板微波炉 一键解冻', 'appliance-kitchen', '台', 329.0, ['20升', '23升'], device.microwave('#F2F0EC'), '微波炉'),
    row('oven-bake', '叮咚家 家用烤箱 上下独立控温', 'appliance-kitchen', '台', 299.0, ['25升', '40升'], device.oven('#E9E2D5'), '家用烤箱'),
    row('blender-juice', '叮咚家 榨汁机 奶昔料理杯', 'appliance-kitchen', '台', 129.0, ['单杯', '双杯'], device.blender('#F2C14E'), '榨汁机'),
    row('cooktop-induction', '叮咚家 电磁炉 大火力爆炒', 'appliance-kitchen', '台', 179.0, ['单炉', '含汤锅'], device.induction(), '电磁炉'),
    row('fan-floor', '叮咚家 落地扇 轻音摇头', 'appliance-life', '台', 119.0, ['机械款', '遥控款'], device.fan('#6FB7E8'), '落地扇', { shots: ['room', 'studio'] }),
    row('dryer-hair', '叮咚家 负离子吹风机 大风力', 'appliance-life', '只', 99.0, ['玫粉', '雾白'], device.hairDryer('#E27E98'), '吹风机', { optionName: '颜色', shots: ['studio', 'papers'] }),
    row('iron-steam', '叮咚家 蒸汽电熨斗 平烫挂烫', 'appliance-life', '只', 109.0, ['标准款', '大水箱'], device.iron('#5FB6E8'), '电熨斗'),
    row('humidifier-mist', '叮咚家 卧室加湿器 静音大雾量', 'appliance-life', '台', 89.0, ['樱粉', '云白'], device.humidifier('#F2B9C4'), '加湿器', { optionName: '颜色', shots: ['shelf', 'evening'] }),
    row('vacuum-stick', '叮咚家 无线吸尘器 除螨大吸力', 'appliance-life', '台', 499.0, ['标准版', '除螨版'], device.vacuum('#7A66B8'), '无线吸尘器', { shots: ['room', 'studio'] }),
    row('vacuum-robot', '叮咚家 扫地机器人 扫拖一体', 'appliance-life', '台', 899.0, ['标准版', '集尘版'], device.robotVacuum(), '扫地机器人', { shots: ['room', 'studio'] }),
    row('purifier-air', '叮咚家 空气净化器 除甲醛除味', 'appliance-life', '台', 599.0, ['30平方米', '50平方米'], device.airPurifier(), '空气净化器', { shots: ['room', 'studio'] }),
    row('washer-drum', '叮咚家 滚筒洗衣机 除菌全自动', 'appliance-large', '台', 1599.0, ['8公斤', '10公斤'], device.washer(), '滚筒洗衣机', { shots: ['room', 'studio'] }),
    row('fridge-double', '叮咚家 对开门冰箱 风冷无霜', 'appliance-large', '台', 2699.0, ['452升', '520升'], device.fridge('#8A97AC'), '对开门冰箱', { shots: ['room', 'studio'] }),
    row('aircon-wall', '叮咚家 壁挂空调 冷暖变频', 'appliance-large', '台', 2199.0, ['1匹', '1.5匹'], device.airCon(), '变频空调', { shots: ['wall', 'studio'], ground: '#CFE3EE' }),
    row('tv-smart', '叮咚家 智能电视 4K超清 语音', 'appliance-large', '台', 1899.0, ['43英寸', '55英寸', '65英寸'], device.television(), '智能电视', { shots: ['room', 'studio'] }),
  ],
};

/**
 * Phones, sound and accessories. The first phone has two choices, like the clothes, but writes its
 * `also` in place: two colours and three memory sizes make 2 × 3 = 6 pairs. A row holds one price,
 * so 8+128G and 12+256G both stand at 1599. The learning tablet is the one row here without
 * settings, which leaves it with the family's `shots`. The phone cases nest one helper in another,
 * `phoneCase` taking a `piece` as its print, and their pictures follow the order of the choices,
 * panda before rabbit. The near-white earbuds, #F4F4F8, come with a darker `ground`, #BFD6F0.
 */
export const digital: Family = {
  shots: ['studio', 'papers', 'disc', 'shelf', 'steps'],
  badges: ['学生优选', '新品首发'],
  goods: [
    row('phone-star', '亮格 星云手机 大电池护眼屏', 'digital-phone', '台', 1599.0, ['星河蓝', '晨雾紫'], device.phone('#7FA8D8', ['#6FB7E8', '#8A6CF0']), '星云手机', { optionName: '颜色', also: ['内存', ['8+128G', '8+256G', '12+256G']], shots: ['disc', 'studio'] }),
    row('phone-senior', '亮格 老人手机 大字大音量', 'digital-phone', '台', 199.0, ['中国红', '曜石黑'], piece('mobile-phone'), '老人手机', { optionName: '颜色', shots: ['studio', 'shelf'] }),
    row('tablet-learn', '亮格 学习平板 护眼网课', 'digital-phone', '台', 1099.0, ['64G', '128G'], device.tablet(['#F7B0C4', '#8A6CF0']), '学习平板'),
    row('laptop-thin', '亮格 轻薄笔记本 办公学生', 'digital-phone', '台', 3299.0, ['16+512G', '32+1T'], piece('laptop'), '轻薄笔记本', { optionName: '配置', shots: ['shelf', 'studio'] }),
    row('desktop-office', '亮格 办公台式机 全套主机显示器', 'digital-phone', '套', 2599.0, ['标准版', '高配版'], piece('desktop-computer'), '台式电脑', { optionName: '配置', shots: ['shelf', 'studio'] }),
    row('headphone-over', '亮格 头戴式降噪耳机', 'digital-audio', '副', 269.0, ['月光白', '夜幕灰'], piece('headphone'), '降噪耳机', { optionName: '颜色', shots: ['papers', 'disc'] }),
    row('earbuds-mini', '亮格 真无线蓝牙耳机 长续航', 'digital-audio', '副', 139.0, ['白色', '粉色'], device.earbuds('#F4F4F8'), '蓝牙耳机', { optionName: '颜色', shots: ['studio', 'disc'], ground: '#BFD6F0' }),
    row('speaker-blue', '亮格 蓝牙音箱 户外防水低音', 'digital-audio', '只', 159.0, ['珊瑚橘', '深海蓝'], [device.speaker('#E8836B'), device.speaker('#4A7FB0')], '蓝牙音箱', { optionName: '颜色', shots: ['shelf', 'steps'] }),
    row('camera-retro', '亮格 复古数码相机 学生入门', 'digital-audio', '台', 899.0, ['套机', '含存储卡'], piece('camera'), '复古相机', { shots: ['papers', 'shelf'] }),
    row('radio-old', '亮格 复古收音机 老人便携', 'digital-audio', '台', 89.0, ['充电款', '插卡款'], piece('radio'), '收音机', { shots: ['shelf', 'studio'] }),
    row('bank-power', '亮格 充电宝 20000毫安快充', 'digital-part', '只', 99.0, ['深空灰', '雪域白'], device.powerBank('#4A5068'), '充电宝', { optionName: '颜色', shots: ['studio', 'disc'] }),
    row('charger-fast', '亮格 快充充电器 套装含线', 'digital-part', '套', 49.9, ['33瓦', '67瓦'], device.charger(), '快充套装', { shots: ['studio', 'papers'], ground: '#F8D98A' }),
    row('case-panda', '亮格 熊猫手机壳 防摔软壳', 'digital-part', '只', 19.9, ['熊猫款', '兔子款'], [device.phoneCase('#F7C6D0', piece('panda')), device.phoneCase('#CFE3C0', piece('rabbit-face'))], '熊猫手机壳', { optionName: '图案', shots: ['papers', 'steps'] }),
    row('mouse-silent', '亮格 无线静音鼠标', 'digital-part', '只', 39.9, ['灰白', '黑色'], piece('computer-mouse'), '静音鼠标', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('keyboard-office', '亮格 机械手感键盘 办公打字', 'digital-part', '把', 79.0, ['白色', '黑色'], piece('keyboard'), '办公键盘', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('usb-drive', '亮格 金属优盘 高速传输', 'digital-part', '只', 45.0, ['64G', '128G', '256G'], device.usbStick('#D9453F'), '金属优盘', { shots: ['studio', 'papers'] }),
    row('router-wifi', '亮格 双频路由器 穿墙千兆', 'digital-part', '台', 139.0, ['四天线', '六天线'], device.router(), '双频路由器', { shots: ['shelf', 'studio'] }),
    row('printer-home', '亮格 家用打印机 学生作业彩打', 'digital-part', '台', 569.0, ['标准版', '含墨水套装'], piece('printer'), '家用打印机', { shots: ['shelf', 'studio'] }),
  ],
};

/**
 * Balls, camping gear and things to ride or train with. Each row names two `shots` of its own, and
 * these need not come from the family's three: the tent asks for `night`, the torch for `boards`
 * and the bicycle for `room`. Choices are free text, so sizes, weights and lengths carry their
 * units inside the string. A lone choice is still an array, as with the volleyball's ['5号']. Each
 * row has a single picture, even the skateboard with its two finishes.
 */
export const sport: Family = {
  shots: ['lawn', 'studio', 'papers'],
  badges: ['周末去野', '运动打卡'],
  goods: [
    row('ball-basket', '跳跳蛙 7号篮球 室内外耐磨', 'sport-ball', '只', 89.0, ['5号', '7号'], piece('basketball'), '耐磨篮球', { shots: ['studio', 'lawn'] }),
    row('ball-soccer', '跳跳蛙 训练足球 少儿成人', 'sport-ball', '只', 69.0, ['4号', '5号'], piece('soccer-ball'), '训练足球', { shots: ['lawn', 'studio'] }),
    row('ball-volley', '跳跳蛙 中考专用排球 软式', 'sport-ball', '只', 49.0, ['5号'], piece('volleyball'), '软式排球', { shots: ['papers', 'lawn'] }),
    row('badminton-pair', '跳跳蛙 羽毛球拍 双拍超轻', 'sport-ball', '副', 79.0, ['双拍', '双拍含球'], piece('badminton'), '羽毛球拍', { shots: ['lawn', 'papers'] }),
    row('pingpong-set', '跳跳蛙 乒乓球拍 初学横拍', 'sport-ball', '副', 45.0, ['横拍', '直拍'], piece('ping-pong'), '乒乓球拍', { optionName: '款式', shots: ['studio', 'papers'] }),
    row('tennis-racket', '跳跳蛙 网球拍 单人回弹', 'sport-ball', '副', 129.0, ['单拍', '含底座'], piece('tennis'), '网球拍', { shots: ['papers', 'lawn'] }),
    row('tent-camp', '野行 速开帐篷 防雨3至4人', 'sport-camp', '顶', 259.0, ['2至3人', '3至4人'], piece('tent'), '速开帐篷', { shots: ['night', 'studio'] }),
    row('sleeping-bag', '野行 成人睡袋 四季加厚', 'sport-camp', '条', 129.0, ['1.3公斤', '1.8公斤'], house.sleepingBag('#3F8FB6'), '四季睡袋', { shots: ['lawn', 'studio'] }),
    row('rod-fishing', '野行 手竿鱼竿 超轻超硬', 'sport-camp', '根', 99.0, ['3.6米', '4.5米', '5.4米'], piece('fishing-pole'), '手竿鱼竿', { shots: ['papers', 'lawn'] }),
    row('torch-bright', '野行 强光手电筒 可充电远射', 'sport-camp', '支', 39.9, ['标准款', '变焦款'], piece('flashlight'), '强光手电', { shots: ['papers', 'boards'] }),
    row('bike-city', '野行 城市自行车 通勤变速', 'sport-ride', '辆', 599.0, ['24寸', '26寸'], piece('bicycle'), '城市自行车', { shots: ['lawn', 'room'] }),
    row('skateboard-pro', '野行 双翘滑板 初学者专业', 'sport-ride', '块', 139.0, ['黑色', '彩绘'], piece('skateboard'), '双翘滑板', { optionName: '颜色', shots: ['papers', 'studio'] }),
    row('dumbbell-pair', '野行 包胶哑铃 家用一对', 'sport-ride', '对', 89.0, ['2.5公斤', '5公斤', '10公斤'], house.dumbbells('#4A5068'), '包胶哑铃', { shots: ['studio', 'papers'] }),
    row('mat-yoga', '野行 加厚瑜伽垫 防滑初学', 'sport-ride', '张', 59.0, ['10毫米', '15毫米'], house.yogaMat('#B08BE0'), '瑜伽垫', { shots: ['studio', 'room'] }),
    row('gloves-boxing', '野行 拳击手套 散打训练', 'sport-ride', '副', 99.0, ['8盎司', '10盎司'], piece('boxing-glove'), '拳击手套', { shots: ['studio', 'papers'] }),
    row('goggles-swim', '野行 高清防雾泳镜 大框', 'sport-ride', '副', 45.0, ['平光', '近视'], piece('goggles'), '防雾泳镜', { shots: ['papers', 'studio'] }),
  ],
};

/**
 * Short for a `piece` in another hue: `book('notebook', 120)` is `piece('notebook', { hue: 120
 * })`. The stationery rows call it while the module loads, and a `const` cannot be read before its
 * line has run, so it has to stay above them or the import fails with a ReferenceError.
 */
const book = (name: string, hue: number) => piece(name, { hue });
/**
 * Pens, books and office things. Here a list of pictures is a small collection and not one picture
 * per choice: the pencils have two packs and three pictures, the crayons three packs and four, and
 * the ruler set a single choice with two different rulers. The paper clips even include a
 * `pushpin`. Two books are drawn with `box`, which prints a `word` on them; the novel's 江南旧事 also
 * stands in its title and as its short name, so a new name has to go into all three places. The
 * cookbook's box carries a `piece` as its `art`.
 */
export const stationery: Family = {
  shots: ['papers', 'studio', 'shelf', 'linen'],
  badges: ['开学季', '好写不累'],
  goods: [
    row('pencil-hb', '墨点 洞洞铅笔 小学生矫正握姿', 'stationery-pen', '盒', 12.9, ['12支', '30支'], [piece('pencil'), piece('pencil', { hue: 90 }), piece('pencil', { hue: 190 })], '洞洞铅笔', { shots: ['spread', 'papers'] }),
    row('pen-gel', '墨点 按动中性笔 刷题黑笔', 'stationery-pen', '盒', 15.9, ['10支', '20支'], [piece('pen'), piece('pen', { hue: 140 })], '中性笔', { shots: ['papers', 'spread'] }),
    row('pen-fountain', '墨点 练字钢笔 可换墨囊', 'stationery-pen', '支', 25.9, ['明尖', '暗尖'], piece('fountain-pen'), '练字钢笔', { shots: ['linen', 'papers'] }),
    row('crayon-24', '墨点 水溶蜡笔 儿童可水洗', 'stationery-pen', '盒', 22.9, ['12色', '24色', '36色'], [piece('crayon'), piece('crayon', { hue: 110 }), piece('crayon', { hue: 210 }), piece('crayon', { hue: 290 })], '水溶蜡笔', { shots: ['spread', 'papers'] }),
    row('book-novel', '翻翻书局 江南旧事 长篇小说', 'stationery-book', '本', 39.8, ['平装', '精装'], box(150, 210, 40, '#3F6B5A', { word: '江南旧事', ink: '#F7E3B0', serif: true }), '江南旧事', { optionName: '装帧', shots: ['shelf', 'linen'] }),
    row('book-cook', '翻翻书局 家常菜一千例 新手菜谱', 'stationery-book', '本', 29.8, ['单本', '两册'], box(160, 200, 34, '#E8836B', { word: '家常菜', art: piece('pot-of-food') }), '家常菜谱', { shots: ['kitchen', 'studio'] }),
    row('book-kids', '翻翻书局 动物睡前故事 注音绘本', 'stationery-book', '套', 45.0, ['5册', '10册'], piece('books'), '睡前故事', { shots: ['shelf', 'papers'] }),
    row('notebook-black', '墨点 硬壳笔记本 商务记事', 'stationery-book', '本', 18.9, ['A5', 'B5'], [piece('notebook'), book('notebook', 120)], '硬壳笔记本', { shots: ['linen', 'papers'] }),
    row('notebook-dots', '墨点 彩色手账本 少女心日记', 'stationery-book', '本', 25.9, ['方格', '空白'], piece('notebook-with-decorative-cover'), '手账本', { optionName: '内页', shots: ['papers', 'studio'] }),
    row('palette-water', '墨点 水彩颜料 固体便携', 'stationery-office', '盒', 39.9, ['24色', '36色'], piece('artist-palette'), '固体水彩', { shots: ['linen', 'papers'] }),
    row('brush-paint', '墨点 水粉画笔 美术生套装', 'stationery-office', '套', 19.9, ['6支', '12支'], piece('paintbrush'), '水粉画笔', { shots: ['papers', 'boards'] }),
    row('ruler-set', '墨点 直尺三角尺 学生套尺', 'stationery-office', '套', 6.9, ['四件套'], [piece('straight-ruler'), piece('triangular-ruler')], '学生套尺', { shots: ['spread', 'papers'] }),
    row('clip-paper', '墨点 回形针 彩色办公收纳', 'stationery-office', '盒', 5.9, ['100枚', '300枚'], [piece('paperclip'), piece('paperclip', { hue: 100, sat: 3 }), piece('pushpin')], '回形针', { shots: ['spread', 'papers'] }),
    row('abacus-wood', '墨点 木质算盘 儿童珠心算', 'stationery-office', '把', 29.9, ['7档', '13档'], piece('abacus'), '木质算盘', { shots: ['linen', 'shelf'] }),
  ],
};

/**
 * Cut flowers first, then pots and seeds, all drawn with `piece`. The section keys begin with
 * `flower-`, without the s of this constant, so they cannot be made from its name. Only the tulip
 * has several pictures: the plain one, one with hue 40, and one with hue 90 that also passes
 * `only: [290, 350]`; these three stand beside two bunch sizes. The price is one number here too,
 * so 10, 20 and 99 roses are all listed at 49.
 */
export const flowers: Family = {
  shots: ['evergreen', 'studio', 'shelf', 'disc'],
  badges: ['新鲜直达', '好养不娇气'],
  goods: [
    row('rose-red', '半亩 红玫瑰鲜花 云南直发', 'flower-cut', '束', 49.0, ['10枝', '20枝', '99枝'], piece('rose'), '红玫瑰', { shots: ['studioGroup', 'arch'] }),
    row('tulip-pink', '半亩 郁金香鲜切花 家用插花', 'flower-cut', '束', 45.0, ['10枝', '20枝'], [piece('tulip'), piece('tulip', { hue: 40 }), piece('tulip', { hue: 90, only: [290, 350] })], '郁金香', { shots: ['studioGroup', 'disc'] }),
    row('sunflower-cut', '半亩 向日葵鲜花 毕业开业', 'flower-cut', '束', 39.0, ['5枝', '10枝'], piece('sunflower'), '向日葵', { shots: ['evergreen', 'studioGroup'] }),
    row('bouquet-mixed', '半亩 混搭花束 生日同城配送', 'flower-cut', '束', 128.0, ['小束', '中束', '大束'], piece('bouquet'), '混搭花束', { shots: ['arch', 'shelf'] }),
    row('lotus-water', '半亩 睡莲鲜切花 水养开花', 'flower-cut', '束', 29.9, ['5枝', '10枝'], piece('lotus'), '睡莲', { shots: ['papers', 'studio'] }),
    row('hyacinth-bulb', '半亩 风信子种球 水培套装', 'flower-pot', '盆', 19.9, ['单球', '三球'], piece('hyacinth'), '风信子', { shots: ['shelf', 'studio'] }),
    row('plant-money', '半亩 发财树盆栽 客厅绿植', 'flower-pot', '盆', 59.0, ['桌面款', '落地款'], piece('potted-plant'), '发财树', { shots: ['evergreen', 'room'] }),
    row('cactus-small', '半亩 仙人掌 懒人多肉植物', 'flower-pot', '盆', 12.9, ['单盆', '三盆组合'], piece('cactus'), '仙人掌', { shots: ['shelf', 'studioGroup'] }),
    row('pine-mini', '半亩 迷你圣诞树 真松盆栽', 'flower-pot', '盆', 45.0, ['30厘米', '60厘米'], piece('evergreen-tree'), '迷你松树', { shots: ['evergreen', 'studioGroup'] }),
    row('seeds-herb', '半亩 阳台蔬菜种子 四季易种', 'flower-pot', '包', 6.9, ['5种', '10种'], piece('seedling'), '蔬菜种子', { shots: ['evergreen', 'boards'] }),
  ],
};

/**
 * Hand tools, electrical goods and car supplies, with pictures from `piece`, `device` and `house`
 * alike. Each row brings its own two `shots`, among them `stoneAlone` and `paleBoards`, which no
 * other family here uses, while the family's `counter` is named by none of its rows. The wall
 * paint shows three bucket colours, though its choices are two weights, so those lists must not be
 * matched by position. The safety vest is the only row that names its choice, as its two are
 * colours. The bulb sets its own `ground`.
 */
export const tools: Family = {
  shots: ['boards', 'studio', 'papers', 'counter'],
  badges: ['师傅同款', '家用必备'],
  goods: [
    row('hammer-claw', '阿勇 羊角锤 一体防滑', 'tool-hand', '把', 29.9, ['0.5公斤', '0.75公斤'], piece('hammer'), '羊角锤', { shots: ['stoneAlone', 'papers'] }),
    row('wrench-open', '阿勇 呆扳手 双开口镜面', 'tool-hand', '套', 35.9, ['6件套', '10件套'], piece('wrench'), '双头扳手', { shots: ['papers', 'spread'] }),
    row('screwdriver-red', '阿勇 螺丝刀 强磁十字一字', 'tool-hand', '套', 19.9, ['2支', '6支'], piece('screwdriver'), '强磁螺丝刀', { shots: ['boards', 'papers'] }),
    row('toolbox-red', '阿勇 家用工具箱 维修套装', 'tool-hand', '套', 129.0, ['12件', '46件'], piece('toolbox'), '家用工具箱', { shots: ['studio', 'shelf'] }),
    row('saw-wood', '阿勇 手锯 木工锯园林', 'tool-hand', '把', 32.9, ['350毫米', '450毫米'], piece('carpentry-saw'), '木工手锯', { shots: ['papers', 'paleBoards'] }),
    row('tape-steel', '阿勇 钢卷尺 加厚耐摔', 'tool-hand', '把', 12.9, ['3米', '5米', '7.5米'], device.tapeMeasure('#F07D2C'), '钢卷尺', { shots: ['studio', 'papers'] }),
    row('ladder-fold', '阿勇 人字梯 加厚折叠', 'tool-hand', '架', 119.0, ['三步', '四步'], piece('ladder'), '折叠梯', { shots: ['room', 'studio'] }),
    row('paint-wall', '阿勇 内墙乳胶漆 净味环保', 'tool-hand', '桶', 89.0, ['5公斤', '18公斤'], [house.paintBucket('#5FB6E8'), house.paintBucket('#F2A65A'), house.paintBucket('#7FC28A')], '内墙漆', { shots: ['studioGroup', 'room'] }),
    row('drill-cordless', '稳当 锂电钻 充电手电钻', 'tool-electric', '台', 169.0, ['单电', '双电'], device.drill('#F2B52E'), '锂电钻', { shots: ['studio', 'papers'] }),
    row('bulb-led', '稳当 LED灯泡 节能护眼螺口', 'tool-electric', '只', 6.9, ['5瓦', '9瓦', '15瓦'], piece('light-bulb'), 'LED灯泡', { shots: ['studio', 'papers'], ground: '#8FA6C8' }),
    row('socket-strip', '稳当 插线板 多孔带开关', 'tool-electric', '只', 35.9, ['1.8米', '3米', '5米'], device.socket(), '插线板', { shots: ['studio', 'papers'] }),
    row('battery-aa', '稳当 5号碱性电池 玩具遥控', 'tool-electric', '组', 15.9, ['8粒', '20粒'], piece('battery'), '碱性电池', { shots: ['studioGroup', 'spread'] }),
    row('tyre-car', '路上 汽车轮胎 静音耐磨', 'tool-car', '条', 329.0, ['205/55R16', '215/60R17'], house.tyre(), '静音轮胎', { shots: ['studio', 'room'] }),
    row('extinguisher-car', '路上 车载灭火器 干粉便携', 'tool-car', '只', 45.0, ['1公斤', '2公斤'], piece('fire-extinguisher'), '车载灭火器', { shots: ['studio', 'room'] }),
    row('vest-safety', '路上 反光背心 夜间骑行安全', 'tool-car', '件', 15.9, ['荧光黄', '荧光橙'], piece('safety-vest'), '反光背心', { optionName: '颜色', shots: ['papers', 'studio'] }),
  ],
};
