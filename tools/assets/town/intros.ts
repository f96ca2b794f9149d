/** The long pictures under a goods' description: one for each category, and a few about service. */
import { circle, clip, glyph, line, place, plate, rect, text, type Content } from '../pictures/kit';
import { categories } from './categories';
import type { Picture } from './families';
import type { Goods } from './goods';
import { fade, scene, shade } from './light';
import * as sets from './sets';
import { together } from './shots';
import type { Thing } from './things';

/**
 * Copy for one category's 750 by 1200 picture. Nothing in introduction wraps or shrinks the title,
 * the subtitle or the facts, so their length has to suit the fixed positions there; just the last
 * string of a point is broken into lines.
 */
interface Intro {
  /**
   * A hex colour from which the page derives its tints: shade mixes it with white for the ground
   * and the icon discs, and with dark violet for the promise text.
   */
  colour: string;
  title: string;
  under: string;
  /** Icon, title, one line of up to fourteen characters. */
  points: [string, string, string][];
  /**
   * Label and value, one pair per row. The panel is 186 high and a row takes 62, so three pairs
   * fill it exactly; a fourth would have its baseline at 1050, inside the promise plate that
   * starts at 1034.
   */
  facts: [string, string][];
  /**
   * Baselines lie at 1078, 1115 and 1152 on a plate that ends at 1176, so three lines fit. The
   * first is set in bold and should carry the main message.
   */
  promise: string[];
}

/**
 * Shared by reference among the categories that spoil quickly, so a change here shows in each of
 * their pictures. The order counts, because the first line is drawn in bold.
 */
const fresh = [
  '签收时请当面查看包装与鲜度',
  '如有破损，请当天拍照联系店铺客服',
  '核实后为您补发或退款',
];
/**
 * The counterpart for goods that keep. It needs three lines as well, since introduction places
 * both lists on the same plate.
 */
const wares = [
  '签收后七天内，不影响二次销售可退换',
  '质量问题来回运费由店铺承担',
  '有疑问随时联系店铺客服',
];

/**
 * The keys have to equal the slugs in categories: intros looks up copy[slug] with no fallback, and
 * a missing entry would throw when introduction takes it apart. That happens when the picture is
 * drawn, not when the list is built. The icon names are handed to glyph as they stand.
 */
const copy: Record<string, Intro> = {
  fruit: {
    colour: '#EE6A4C',
    title: '从枝头到你家',
    under: '清晨采摘，当天打包发出',
    points: [
      ['tree', '树上自然熟', '日照充足，甜度刚刚好'],
      ['hand-heart', '人工挑选', '个头匀称，去掉磕碰果'],
      ['truck', '当天发货', '防震包装，减少磕碰'],
    ],
    facts: [
      ['产地', '合作果园，按季节更换'],
      ['保存', '阴凉通风处，切开后冷藏'],
      ['口感', '放两三天回软更香甜'],
    ],
    promise: fresh,
  },
  vegetable: {
    colour: '#4C9F50',
    title: '地里刚摘的菜',
    under: '不隔夜，带着露水来',
    points: [
      ['plant', '本地菜园', '就近种植，少走弯路'],
      ['drop', '清水冲洗', '去黄叶去泥土，省事'],
      ['clock', '当日配送', '上午下单，傍晚到站'],
    ],
    facts: [
      ['产地', '城郊合作菜园'],
      ['保存', '冷藏三至五天，尽早食用'],
      ['吃法', '清炒、凉拌、煲汤都合适'],
    ],
    promise: fresh,
  },
  meat: {
    colour: '#C9443F',
    title: '好肉看得见',
    under: '牧场散养，新鲜分割',
    points: [
      ['barn', '放心源头', '每批都有检疫证明'],
      ['knife', '现切现装', '按部位分割，好做菜'],
      ['thermometer-cold', '全程低温', '保温箱加冰袋配送'],
    ],
    facts: [
      ['保存', '冷藏三天，冷冻三个月'],
      ['解冻', '提前一晚放入冷藏室'],
      ['做法', '煎、炒、炖、烤都合适'],
    ],
    promise: fresh,
  },
  seafood: {
    colour: '#2383BE',
    title: '今天的海味',
    under: '靠岸就打包，鲜活到家',
    points: [
      ['boat', '当日靠岸', '渔船直收，少经人手'],
      ['fish', '活力筛选', '逐只挑选，肥满有劲'],
      ['snowflake', '加冰加氧', '保温泡沫箱，路上不怕热'],
    ],
    facts: [
      ['保存', '鲜活类请当天食用'],
      ['冷冻', '零下十八度可存半年'],
      ['做法', '清蒸最鲜，蘸姜醋更好'],
    ],
    promise: fresh,
  },
  grain: {
    colour: '#C98A2B',
    title: '一日三餐的底气',
    under: '好粮好油，家常味道',
    points: [
      ['grains', '新粮新榨', '当季原料，香味足'],
      ['shield-check', '层层检验', '每批留样，来源可查'],
      ['package', '加厚包装', '防潮防漏，放心囤'],
    ],
    facts: [
      ['保存', '阴凉干燥处，避免日晒'],
      ['保质期', '以包装标注为准'],
      ['开封后', '请密封保存，尽快用完'],
    ],
    promise: wares,
  },
  snack: {
    colour: '#E7793A',
    title: '嘴馋的时候',
    under: '一口酥脆，一口满足',
    points: [
      ['cookie', '用料扎实', '看得见的果仁和馅料'],
      ['fire', '小批烘烤', '做得少，才新鲜'],
      ['gift', '独立小包', '分享、出门都方便'],
    ],
    facts: [
      ['保存', '阴凉干燥处，避免受潮'],
      ['保质期', '以包装标注为准'],
      ['提示', '含坚果或乳制品，过敏者慎食'],
    ],
    promise: wares,
  },
  instant: {
    colour: '#D4513B',
    title: '忙也要好好吃饭',
    under: '几分钟，一碗热腾腾',
    points: [
      ['timer', '省时省力', '烧水的工夫就做好'],
      ['bowl-food', '料足味正', '大块配料，汤汁浓'],
      ['house', '宿舍办公室', '没有厨房也能吃上'],
    ],
    facts: [
      ['保存', '速冻类请零下十八度冷冻'],
      ['做法', '详见包装背面'],
      ['提示', '自热食品请远离明火'],
    ],
    promise: wares,
  },
  drink: {
    colour: '#2F8FC4',
    title: '畅快一口',
    under: '冰一冰更好喝',
    points: [
      ['drop', '好水好料', '口感干净不腻'],
      ['wine', '聚会必备', '整箱更省心'],
      ['package', '防撞包装', '气柱加厚纸箱'],
    ],
    facts: [
      ['保存', '阴凉避光，冷藏口感更佳'],
      ['提示', '过量饮酒有害健康'],
      ['适龄', '酒类不向未成年人出售'],
    ],
    promise: wares,
  },
  tea: {
    colour: '#4F8058',
    title: '坐下来喝杯茶',
    under: '山里的香气，慢慢泡开',
    points: [
      ['mountains', '高山茶园', '云雾里长出的嫩芽'],
      ['hand', '传统手艺', '看天做茶，火候恰好'],
      ['coffee', '耐泡回甘', '多次冲泡仍有余香'],
    ],
    facts: [
      ['水温', '绿茶八十度，红茶九十五度'],
      ['用量', '三至五克，冲水一百五十毫升'],
      ['保存', '密封避光，远离异味'],
    ],
    promise: wares,
  },
  dairy: {
    colour: '#3D8FD9',
    title: '每天一杯奶',
    under: '牧场鲜奶，冷链直达',
    points: [
      ['cow', '自有牧场', '好草好水养好牛'],
      ['thermometer-cold', '低温保鲜', '留住更多原味'],
      ['baby', '全家都爱', '早餐睡前来一杯'],
    ],
    facts: [
      ['保存', '二至六度冷藏'],
      ['开封后', '请在四十八小时内喝完'],
      ['提示', '乳糖不耐者请酌量饮用'],
    ],
    promise: fresh,
  },
  kitchen: {
    colour: '#4A8C84',
    title: '好锅好灶好心情',
    under: '让做饭变成享受',
    points: [
      ['cooking-pot', '受热均匀', '煎炒炖煮都顺手'],
      ['hand-soap', '一冲就净', '表面光滑不藏垢'],
      ['ruler', '尺寸齐全', '小家大家都合适'],
    ],
    facts: [
      ['初次使用', '清水洗净，擦干即可'],
      ['清洁', '请用软布，避免钢丝球'],
      ['适用', '燃气灶、电磁炉，见型号说明'],
    ],
    promise: wares,
  },
  home: {
    colour: '#C58A5A',
    title: '把家住成喜欢的样子',
    under: '柔软、耐用、好打理',
    points: [
      ['couch', '自然配色', '怎么搭都好看'],
      ['leaf', '亲肤面料', '贴身用着也安心'],
      ['ruler', '小户型友好', '不占地方，收纳有序'],
    ],
    facts: [
      ['清洗', '冷水轻柔洗，阴干'],
      ['尺寸', '手工测量，误差两厘米内'],
      ['色差', '拍摄光线不同，以实物为准'],
    ],
    promise: wares,
  },
  clean: {
    colour: '#3C97D3',
    title: '干干净净每一天',
    under: '少用力，多清爽',
    points: [
      ['sparkle', '去污有力', '油渍污渍轻松带走'],
      ['hand-heart', '温和配方', '不刺鼻，护双手'],
      ['flower', '留香清淡', '像刚晒过的阳光'],
    ],
    facts: [
      ['用法', '取适量，按包装说明稀释'],
      ['存放', '置于儿童接触不到处'],
      ['提示', '请勿与其他清洁剂混用'],
    ],
    promise: wares,
  },
  beauty: {
    colour: '#D56C86',
    title: '皮肤喜欢的温柔',
    under: '清爽好吸收，早晚都能用',
    points: [
      ['drop-half', '长效保湿', '一整天不紧绷'],
      ['flower-lotus', '植物萃取', '质地轻薄，不黏腻'],
      ['heart', '日常好搭', '和常用护肤品不冲突'],
    ],
    facts: [
      ['用法', '洁面后取适量，轻拍吸收'],
      ['试用', '首次使用请先在耳后测试'],
      ['保存', '避光，开封后一年内用完'],
    ],
    promise: wares,
  },
  baby: {
    colour: '#F0A03C',
    title: '陪宝宝慢慢长大',
    under: '圆润边角，安心材质',
    points: [
      ['baby', '贴合小手', '好抓握，不硌手'],
      ['shield-check', '材质安心', '无异味，可清洗'],
      ['puzzle-piece', '边玩边学', '认颜色认形状'],
    ],
    facts: [
      ['适龄', '以包装标注为准'],
      ['清洁', '温水擦洗，自然晾干'],
      ['提示', '请在大人看护下使用'],
    ],
    promise: wares,
  },
  wear: {
    colour: '#7C6FC0',
    title: '舒服，才会常穿',
    under: '简单好搭，久穿不变形',
    points: [
      ['t-shirt', '透气面料', '春夏不闷，秋冬好叠穿'],
      ['scissors', '立体剪裁', '合身，不挑身材'],
      ['washing-machine', '好打理', '机洗不易变形'],
    ],
    facts: [
      ['选码', '身高体重对照下方尺码表'],
      ['洗涤', '深浅分开，三十度以下水洗'],
      ['色差', '显示器不同，以实物为准'],
    ],
    promise: wares,
  },
  appliance: {
    colour: '#4A72C9',
    title: '省心的好帮手',
    under: '简单操作，一学就会',
    points: [
      ['power', '一键启动', '爸妈也能轻松用'],
      ['speaker-slash', '运行安静', '不打扰午睡和作业'],
      ['plug', '多重保护', '过热自动断电'],
    ],
    facts: [
      ['电压', '220伏，50赫兹'],
      ['保修', '整机一年，凭订单联系客服'],
      ['安装', '大件可预约师傅上门'],
    ],
    promise: wares,
  },
  digital: {
    colour: '#5B62D6',
    title: '随身的小聪明',
    under: '快一点，久一点，轻一点',
    points: [
      ['battery-full', '续航持久', '出门一天不焦虑'],
      ['lightning', '反应迅速', '学习娱乐都流畅'],
      ['hand-palm', '手感轻巧', '圆润边框不硌手'],
    ],
    facts: [
      ['清单', '主机、数据线、说明书'],
      ['保修', '主机一年，配件三个月'],
      ['提示', '请使用合格的充电器'],
    ],
    promise: wares,
  },
  sport: {
    colour: '#2F9A67',
    title: '走，出门动一动',
    under: '周末约上家人朋友',
    points: [
      ['barbell', '结实耐用', '反复使用不变形'],
      ['backpack', '轻便好带', '一个背包装得下'],
      ['sun', '四季可用', '室内户外都合适'],
    ],
    facts: [
      ['适用', '日常锻炼、周末郊游'],
      ['保养', '用后擦干，避免暴晒'],
      ['提示', '运动前请充分热身'],
    ],
    promise: wares,
  },
  stationery: {
    colour: '#4484C8',
    title: '好好写，慢慢读',
    under: '让学习多一点乐趣',
    points: [
      ['pencil-simple', '书写顺滑', '不断墨，不洇纸'],
      ['book-open', '纸张护眼', '米色内页更柔和'],
      ['student', '师生都爱', '上课、考试、手账'],
    ],
    facts: [
      ['适用', '小学至办公'],
      ['数量', '以所选规格为准'],
      ['提示', '小零件请远离幼儿'],
    ],
    promise: wares,
  },
  pet: {
    colour: '#35A096',
    title: '毛孩子的小日子',
    under: '吃得香，玩得欢',
    points: [
      ['paw-print', '适口性好', '挑嘴的也愿意尝'],
      ['bone', '营养均衡', '毛发亮，精神足'],
      ['house', '安心陪伴', '主人上班也不无聊'],
    ],
    facts: [
      ['换粮', '七天内逐步更换'],
      ['存放', '密封防潮，避免日晒'],
      ['提示', '请随时备好清水'],
    ],
    promise: wares,
  },
  flower: {
    colour: '#DB6F93',
    title: '给生活留点花香',
    under: '清晨剪枝，当天送达',
    points: [
      ['flower-tulip', '花苞发出', '到家慢慢开，看得更久'],
      ['drop', '保水包装', '根部带水，路上不渴'],
      ['sun-horizon', '好养易活', '照着说明浇水就行'],
    ],
    facts: [
      ['醒花', '斜剪花茎，深水静置两小时'],
      ['换水', '隔天一换，避免暴晒'],
      ['绿植', '见干见湿，宁干勿涝'],
    ],
    promise: fresh,
  },
  tool: {
    colour: '#D98A26',
    title: '自己动手，省心省钱',
    under: '结实趁手，一套管用多年',
    points: [
      ['wrench', '加硬钢材', '不打滑，不崩口'],
      ['hand-grabbing', '防滑手柄', '久握不累手'],
      ['toolbox', '一套搞定', '家里小修不求人'],
    ],
    facts: [
      ['适用', '居家维修、安装、园艺'],
      ['保养', '用后擦干，涂少许油防锈'],
      ['提示', '使用时请佩戴手套'],
    ],
    promise: wares,
  },
};

/**
 * Copy for one 750 by 940 picture about service. Unlike an Intro it shows no goods, so explanation
 * can draw it from these strings alone.
 */
interface Service {
  title: string;
  under: string;
  colour: string;
  /**
   * Icon, heading and one line of detail, which is not wrapped here. Cards start at 222 and follow
   * every 174, so the fourth ends at 890 of 940; a fifth would start at 918 and run off the
   * picture.
   */
  steps: [string, string, string][];
}

/**
 * The position in this list is the picture's number, counted from 1: the third entry becomes
 * intro-service-3. The numbers in following and the default in introOf point at these positions,
 * so add new entries at the end, or renumber both when the order changes.
 */
const service: Service[] = [
  {
    title: '到站自提',
    under: '下单后送到您选的服务站',
    colour: '#F2564F',
    steps: [
      ['shopping-cart', '下单选站点', '结算时选离家近的服务站'],
      ['truck', '统一配送', '到站后会有消息提醒'],
      ['qr-code', '凭码取货', '出示取货码，当面核对'],
      ['smiley', '满意带走', '有问题当场告诉站长'],
    ],
  },
  {
    title: '发货与配送',
    under: '看一看什么时候能收到',
    colour: '#2D8FD8',
    steps: [
      ['clock', '付款后打包', '下午四点前的订单当天发出'],
      ['package', '仔细包装', '易碎品加气柱和护角'],
      ['map-pin', '途中可查', '在订单里看物流进度'],
      ['phone', '收货留意电话', '派件前会联系您'],
    ],
  },
  {
    title: '冷链说明',
    under: '生鲜怕热，我们怕您等',
    colour: '#2AA3B8',
    steps: [
      ['snowflake', '预冷装箱', '商品先降温再打包'],
      ['thermometer-cold', '冰袋保温', '泡沫箱加足量冰袋'],
      ['truck', '优先派送', '到城后优先安排'],
      ['house', '到家冷藏', '收到后请尽快放入冰箱'],
    ],
  },
  {
    title: '大件安装',
    under: '送到家，还帮您装好',
    colour: '#5468D0',
    steps: [
      ['calendar', '预约时间', '发货后联系您约时间'],
      ['truck', '送货上楼', '按楼层提前确认费用'],
      ['wrench', '师傅安装', '现场试机，讲解用法'],
      ['check-circle', '确认签收', '检查无误再签字'],
    ],
  },
  {
    title: '尺码怎么选',
    under: '平铺测量，误差两厘米内',
    colour: '#8A6CC8',
    steps: [
      ['ruler', 'S码', '身高150至160，体重45公斤内'],
      ['ruler', 'M码', '身高158至165，体重45至55公斤'],
      ['ruler', 'L码', '身高163至172，体重55至65公斤'],
      ['ruler', 'XL码', '身高170至180，体重65至78公斤'],
    ],
  },
  {
    title: '送礼贴心包装',
    under: '心意要装得漂亮',
    colour: '#D9546A',
    steps: [
      ['gift', '礼盒装好', '备注送礼，不放价格单'],
      ['pencil-simple', '代写贺卡', '把祝福写在订单备注里'],
      ['calendar', '指定日期', '生日节日提前三天下单'],
      ['heart', '直接送达', '填写收礼人的地址即可'],
    ],
  },
  {
    title: '售后怎么办',
    under: '有问题，先找店铺客服',
    colour: '#3C9C6C',
    steps: [
      ['chat-circle', '联系客服', '在订单里点联系商家'],
      ['camera', '拍照说明', '商品、包装、面单各一张'],
      ['arrow-u-up-left', '退换处理', '核实后安排退换或退款'],
      ['wallet', '款项原路退回', '到账时间以支付方式为准'],
    ],
  },
];

/**
 * Shared width of both kinds of picture. Many positions below are plain numbers worked out for
 * 750, such as cards ending at 718 to leave 32 at each side, so changing this value alone does not
 * rescale the layout.
 */
const W = 750;
/**
 * The coloured band at the top of both kinds of picture. The two white circles share a centre near
 * the upper right corner, so the picture's edge cuts them, and where they overlap their tints add
 * up to a brighter core. The text baselines are fixed at 94 and 146 and do not follow a different
 * height.
 */
const head = (title: string, under: string, colour: string, high = 190) => [
  rect(0, 0, W, high, fade(20, [0, shade(colour, 0.22)], [1, colour])),
  circle(690, 10, 130, '#FFFFFF', { 'fill-opacity': '.1' }),
  circle(690, 10, 80, '#FFFFFF', { 'fill-opacity': '.1' }),
  text(title, W / 2, 94, {
    size: 56,
    fill: '#FFFFFF',
    weight: 'heavy',
    anchor: 'middle',
    spacing: 4,
  }),
  text(under, W / 2, 146, { size: 28, fill: '#FFFFFF', anchor: 'middle', spacing: 2 }),
];

/**
 * Parts are painted in list order, later ones on top. The photo's clip starts at 130 and is moved
 * down by 60, so it shows from 190, where the heading ends, to 590. The white cards start at 556
 * and deliberately cover its last 34 units. Three cards at 32, 264 and 496, each 222 wide, end at
 * 718, flush with the panels below; a fourth would leave the picture.
 */
const introduction = (
  { colour, title, under, points, facts, promise }: Intro,
  items: Thing[],
): Content => {
  // The promise text, 35 percent of the way to dark violet, so that it reads on a pale tint of the
  // same colour. For fruit, #EE6A4C becomes #AA4C48.
  const deep = shade(colour, -0.35);
  return [
    rect(0, 0, W, 1200, shade(colour, 0.9)),
    place(
      0,
      60,
      clip(
        rect(0, 130, W, 400, '#000'),
        place(0, -140, together(sets.studio(shade(colour, 0.55)), items, 0.74), 1.25),
      ),
    ),
    head(title, under, colour),
    points.map(([icon, name, say], at) =>
      place(32 + at * 232, 556, [
        rect(0, 0, 222, 244, '#FFFFFF', 20),
        circle(111, 66, 42, shade(colour, 0.82)),
        glyph(icon, 111, 66, 50, colour),
        text(name, 111, 150, { size: 29, fill: '#262626', weight: 'bold', anchor: 'middle' }),
        lines(say, 7).map((part, row) =>
          text(part, 111, 188 + row * 30, { size: 22, fill: '#777777', anchor: 'middle' }),
        ),
      ]),
    ),
    rect(32, 824, 686, 186, '#FFFFFF', 20),
    facts.map(([name, say], at) => [
      at > 0 && line(`M60 ${824 + at * 62}H690`, '#EEEEEE', 2),
      text(name, 62, 864 + at * 62, { size: 25, fill: colour, weight: 'bold' }),
      text(say, 208, 864 + at * 62, { size: 25, fill: '#444444' }),
    ]),
    plate(32, 1034, 686, 142, [20, 20, 20, 20], shade(colour, 0.78)),
    glyph('shield-check', 86, 1105, 64, colour),
    promise.map((say, at) =>
      text(say, 140, 1078 + at * 37, { size: 24, fill: deep, weight: at ? 'plain' : 'bold' }),
    ),
  ];
};

/**
 * Breaks a point's text into one or two centred rows for its narrow card. A full-width comma
 * decides the break wherever there is one, and the parts are then not measured against the limit;
 * a long part stays long.
 */
const lines = (say: string, most: number) => {
  // One character over the limit is tolerated, to avoid a break for its sake. With a limit of 7, a
  // text of 8 characters stays whole, while 看得见的果仁和馅料 with 9 is cut after the fifth, the longer
  // half first. At size 22, eight characters take about 176 of the card's 222.
  const cut = say.includes('，')
    ? say.indexOf('，') + 1
    : say.length > most + 1
      ? Math.ceil(say.length / 2)
      : say.length;
  // The line break replaces the comma, so 日照充足，甜度刚刚好 gives 日照充足 and 甜度刚刚好. A further comma would
  // stay in the second row. The filter removes the empty rest that remains when the cut falls at
  // the end of the text.
  return [say.slice(0, cut).replace('，', ''), say.slice(cut)].filter(Boolean);
};

const explanation = ({ title, under, colour, steps }: Service): Content => [
  rect(0, 0, W, 940, shade(colour, 0.9)),
  head(title, under, colour),
  line('M102 290V830', shade(colour, 0.6), 5, { 'stroke-dasharray': '4 14' }),
  steps.map(([icon, name, say], at) =>
    place(0, 222 + at * 174, [
      rect(160, 0, 558, 146, '#FFFFFF', 20),
      circle(102, 73, 46, colour),
      glyph(icon, 102, 73, 50, '#FFFFFF'),
      text(name, 192, 64, { size: 33, fill: '#262626', weight: 'bold' }),
      text(say, 192, 108, { size: 25, fill: '#777777' }),
    ]),
  ),
];

/** Which of the service pictures follow a category's own. */
const following: Record<string, number[]> = {
  fruit: [3, 1],
  vegetable: [1],
  meat: [3],
  seafood: [3, 7],
  dairy: [3],
  flower: [6],
  wear: [5, 7],
  appliance: [4, 7],
  tea: [6],
  digital: [2, 7],
  home: [2, 7],
};
/**
 * Gives the file names in the order of display, the category's own picture first. A category such
 * as fruit-x yields intro-fruit.webp, intro-service-3.webp and intro-service-1.webp; one without
 * an entry in following gets 2 and 7. The names must agree with those made by intros, and since
 * the text is cut at the first hyphen, a slug may not contain one.
 */
export const introOf = (category: string) => {
  const [top] = category.split('-');
  return [
    `intro-${top}.webp`,
    ...(following[top] ?? [2, 7]).map((at) => `intro-service-${at}.webp`),
  ];
};

/**
 * Lists the pictures without drawing them: each draw is a closure that builds its content when
 * called. The goods to be shown are picked at once, however, so the goods list has to be complete
 * before this call.
 */
export const intros = (goods: Goods[]): Picture[] => [
  ...categories.map(({ slug }) => {
    // The hyphen belongs to the test, so that a slug which is merely the beginning of another slug
    // does not collect the other's goods.
    const own = goods.filter(({ category }) => category.startsWith(`${slug}-`));
    // Takes goods from the start, from 40 and from 75 percent of the list, for variety that is the
    // same in each run. Of 20 goods these are 0, 8 and 15; a very short list repeats some, as 2
    // goods give 0, 0 and 1. Each category needs at least one, because an empty list has no
    // element to read items from.
    const items = [0, 0.4, 0.75].map((share) => own[Math.floor(own.length * share)].items[0]);
    return { name: `intro-${slug}`, draw: () => scene(W, 1200, introduction(copy[slug], items)) };
  }),
  ...service.map((each, at) => ({
    name: `intro-service-${at + 1}`,
    // The height has to match the ground rectangle in explanation. The content is evaluated before
    // scene runs, which matters because building it registers the gradients that scene then looks
    // up by id.
    draw: () => scene(W, 940, explanation(each)),
  })),
];
