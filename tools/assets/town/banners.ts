/** The campaigns of the mall and of the other businesses. */
import { circle, line, path, rect, text, textWidth, type Content } from '../pictures/kit';
import * as device from './devices';
import type { Picture } from './families';
import * as house from './house';
import { contact, fade, radial, scene, shade } from './light';
import * as pack from './packages';
import { piece, put, type Thing } from './things';

/**
 * The ground path in banner repeats 1035 and 390 as literals and the things stand at fixed x and
 * y, so changing the size here moves the background and nothing else.
 */
const [W, H] = [1035, 390];

/**
 * The words keep to the left and the things to the right, with centres from x 630 on. The two
 * sides are placed by hand: banner does not check whether they meet.
 */
interface Campaign {
  /**
   * Also decides about the moon: a dark campaign whose title begins with 中秋 gets a glowing disc
   * behind its things, so rewording that title can take the moon away.
   */
  title: string;
  /**
   * Set on one line from x 68 at size 32. Thirteen full-width characters take about 416 and end
   * near x 484, still clear of the leftmost things.
   */
  under: string;
  call: string;
  /**
   * The one tone a campaign chooses. Background, ground and contact shadows are shaded from it,
   * and so is the ink when the campaign is not dark.
   */
  colour: string;
  /** Left to right with their heights; the last ones stand in front. */
  things: [thing: Thing, x: number, height: number, y?: number][];
  /**
   * Swaps the dark ink for cream, dims the two circles, shades the ground down instead of up and
   * turns the button pale with red letters. Left out, it counts as light.
   */
  dark?: boolean;
}

/**
 * The position in this list becomes the number in the file name, so a campaign put in the middle
 * renames the ones after it; add new ones at the end to keep the names stable. Within a campaign
 * the things are painted in list order, which is why the small ones at the front come late.
 */
const campaigns: Campaign[] = [
  {
    title: '鲜果上新季',
    under: '清晨采摘，今天就想吃到',
    call: '去尝鲜',
    colour: '#F9B24A',
    things: [
      [piece('pineapple'), 660, 210, 300],
      [house.wholeMelon(), 800, 220, 318],
      [piece('grapes'), 938, 170, 312],
      [piece('red-apple'), 690, 130, 336],
      [piece('tangerine'), 884, 120, 344],
    ],
  },
  {
    title: '家电焕新周',
    under: '把省心的好帮手带回家',
    call: '逛一逛',
    colour: '#7FB2F0',
    things: [
      [device.fridge('#AEB8CA'), 730, 300, 334],
      [device.washer(), 862, 210, 338],
      [device.riceCooker('#F7E3CF'), 640, 112, 346],
      [device.fan('#5FA8E0'), 954, 190, 346],
    ],
  },
  {
    title: '站里自提日',
    under: '下楼取货，顺手带点菜',
    call: '看好物',
    colour: '#FA8072',
    things: [
      [piece('basket'), 700, 200, 322],
      [pack.gableCarton('#2F7FD6', { word: '鲜牛奶', art: piece('cow') }), 840, 220, 326],
      [piece('package'), 940, 150, 336],
      [piece('broccoli'), 780, 110, 346],
      [piece('egg'), 640, 76, 346],
    ],
  },
  {
    title: '开学装备站',
    under: '新书包，新文具，新开始',
    call: '去挑选',
    colour: '#8FCB9B',
    things: [
      [piece('backpack'), 720, 240, 330],
      [piece('books'), 870, 180, 334],
      [piece('pencil'), 960, 130, 344],
      [piece('soccer-ball'), 636, 104, 346],
    ],
  },
  {
    title: '温柔护肤节',
    under: '换季了，给皮肤喝点水',
    call: '宠爱自己',
    colour: '#F3AFC0',
    things: [
      [
        pack.bottle('lotion', {
          colour: '#E8839A',
          cap: '#FFFFFF',
          closure: 'pump',
          word: '润肤乳',
          paper: '#FFFFFF',
          ink: '#B84A68',
        }),
        700,
        240,
        330,
      ],
      [
        pack.bottle('serum', {
          colour: '#B97A3E',
          cap: '#2E2633',
          closure: 'drop',
          word: '精华',
          paper: '#F7EFE0',
          ink: '#7A4A1E',
        }),
        820,
        180,
        336,
      ],
      [piece('lipstick'), 966, 150, 338],
      [pack.creamJar('#FBEAEE', '#E2B7A0', { word: '面霜' }), 890, 84, 350],
    ],
  },
  {
    title: '零食囤起来',
    under: '追剧、加班、发呆都要有',
    call: '开吃',
    colour: '#F6C944',
    things: [
      [pack.pouch('#F2654F', { word: '薯片', art: piece('potato') }), 690, 230, 330],
      [piece('popcorn'), 820, 190, 334],
      [pack.pouch('#3F9B57', { word: '海苔', art: piece('rice-ball') }), 946, 210, 332],
      [piece('doughnut'), 754, 100, 350],
      [piece('candy'), 884, 84, 350],
    ],
  },
  {
    title: '中秋好礼',
    under: '月圆了，给家里寄点甜',
    call: '挑礼盒',
    colour: '#3A3F7C',
    dark: true,
    things: [
      [pack.gift('#B8352F', '#E8C46B', {}), 740, 200, 332],
      [piece('teapot'), 934, 150, 336],
      [piece('moon-cake'), 850, 116, 348],
      [piece('red-paper-lantern'), 640, 150, 190],
    ],
  },
  {
    title: '周末去露营',
    under: '带上帐篷，去草地躺一躺',
    call: '出发',
    colour: '#7CC3A0',
    things: [
      [piece('evergreen-tree'), 960, 250, 322],
      [piece('tent'), 780, 220, 336],
      [piece('flashlight'), 640, 110, 346],
      [house.yogaMat('#F2A65A'), 914, 66, 352],
    ],
  },
  {
    title: '毛孩子专场',
    under: '好好吃饭，天天开心',
    call: '去看看',
    colour: '#9AD0D8',
    things: [
      [
        pack.sack('#F5D7A1', { word: '猫粮', ink: '#D9661E', serif: false, art: piece('cat') }),
        700,
        230,
        330,
      ],
      [piece('dog'), 858, 180, 338],
      [piece('yarn'), 956, 96, 348],
      [piece('bone'), 774, 60, 350],
    ],
  },
  {
    title: '年货大街',
    under: '一桌热闹，从这里开始',
    call: '办年货',
    colour: '#D9382F',
    dark: true,
    things: [
      [piece('red-paper-lantern'), 640, 150, 180],
      [piece('red-paper-lantern'), 970, 130, 160],
      [pack.gift('#F2B53C', '#B8281F', {}), 800, 190, 334],
      [piece('red-envelope'), 660, 120, 344],
      [piece('firecracker'), 940, 140, 340],
      [piece('tangerine'), 880, 90, 350],
    ],
  },
  {
    title: '供应商招募',
    under: '好货源，直供千家服务站',
    call: '去了解',
    colour: '#8FB8F5',
    things: [
      [piece('factory'), 780, 250, 326],
      [piece('package'), 930, 130, 340],
      [piece('handshake'), 640, 100, 346],
    ],
  },
  {
    title: '开家服务站',
    under: '家门口的小店，也能做大生意',
    call: '去申请',
    colour: '#FFA48A',
    things: [
      [piece('convenience-store'), 780, 270, 332],
      [piece('package'), 940, 120, 344],
      [piece('potted-plant'), 630, 120, 344],
    ],
  },
  {
    title: '县级代理招募',
    under: '一个县城，一份长久的事业',
    call: '去报名',
    colour: '#F6C56B',
    things: [
      [piece('office-building'), 770, 270, 330],
      [piece('briefcase'), 925, 140, 344],
      [piece('trophy'), 635, 125, 346],
    ],
  },
];

/**
 * Lists the layers from back to front, since later ones cover earlier ones: background, circles,
 * moon, ground, things, words, button. The y of a thing also says how it is held. Above 250 it
 * stands and gets a contact shadow nine tenths as wide as itself; otherwise it hangs on a cord
 * from the top edge. A lantern 150 high with its foot at 190 begins at 40, and its cord runs to 44
 * so that no gap shows.
 */
const banner = ({ title, under, call, colour, things, dark }: Campaign): Content => {
  const ink = dark ? '#FFF1CF' : shade(colour, -0.72);
  // The button grows with its label; the 84 holds the round ends and the arrow. A label that
  // measures 81 makes it 165 wide, from x 66 to 231, with the words centred at 135.5 and the arrow
  // starting at 195. The 26 taken off in the centring shifts the words left to make room for that
  // arrow.
  const wide = textWidth(call, 27) + 84;
  return [
    rect(0, 0, W, H, fade(12, [0, shade(colour, dark ? 0.04 : 0.4)], [1, colour])),
    circle(800, 196, 236, '#FFFFFF', { 'fill-opacity': dark ? '.07' : '.2' }),
    circle(800, 196, 164, '#FFFFFF', { 'fill-opacity': dark ? '.07' : '.2' }),
    dark &&
      title.startsWith('中秋') &&
      circle(800, 130, 90, radial(0.4, 0.4, 0.7, [0, '#FFF9E0'], [1, '#FFE39A'])),
    path('M540 330Q800 296 1035 326V390H470Z', shade(colour, dark ? -0.16 : 0.52), {
      'fill-opacity': '.85',
    }),
    things.map(([thing, x, height, y = 340]) => [
      y > 250
        ? contact(x, y, (thing.width / thing.height) * height * 0.9, shade(colour, -0.7), 0.9)
        : line(`M${x} 0V${y - height + 4}`, '#E8C46B', 3),
      put(thing, x, y, height),
    ]),
    text(title, 64, 158, { size: 78, fill: ink, weight: 'heavy', spacing: 3 }),
    text(under, 68, 218, { size: 32, fill: ink, more: { 'fill-opacity': '.86' } }),
    rect(66, 258, wide, 62, dark ? '#FFE3A0' : ink, 31),
    text(call, 66 + (wide - 26) / 2, 299, {
      size: 29,
      fill: dark ? '#A8281F' : '#FFFFFF',
      weight: 'bold',
      anchor: 'middle',
    }),
    path(`M${66 + wide - 36} 280l9 9-9 9`, 'none', {
      stroke: dark ? '#A8281F' : '#FFFFFF',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }),
  ];
};

/**
 * Pads the number to two digits, so the first is banner-01 and the names sort in list order.
 */
export const banners = (): Picture[] =>
  campaigns.map((each, at) => ({
    name: `banner-${String(at + 1).padStart(2, '0')}`,
    quality: 78,
    // The layout is put together when draw is called, but the things in campaigns are already made
    // when this module loads.
    draw: () => scene(W, H, banner(each)),
  }));
