/*
 * Lays finished PNGs out on one sheet, writes sample words over them and saves the sheet as a
 * single image. It works from the exported files, not from the drawings in the sibling modules, so
 * a changed drawing shows here only after its PNG has been written again. Everything runs at load:
 * the list `c` reads the files, then the last statement renders and saves.
 */
import { draw, group, place, rect, render, save, text, tones, type Content } from './kit';
import { members } from './members';
import { parcels } from './parcels';
import { payment } from './payment';
import { shop } from './shop';
import { posters } from './posters';
import { readFileSync } from 'node:fs';
/**
 * Puts the PNG into the markup as base64, so the sheet needs no outside file when it is rendered.
 * The path counts from the directory the process runs in, not from this module, and a missing file
 * throws at once. An SVG image keeps its proportions by default, so `w` and `h` should match the
 * picture: 357 × 239 is placed as 375 × 251, both about 1.49.
 */
const pic = (n: string, x: number, y: number, w: number, h: number) =>
  `<image x="${x}" y="${y}" width="${w}" height="${h}" href="data:image/png;base64,${readFileSync('../../assets/pictures/' + n + '@3x.png').toString('base64')}"/>`;
/**
 * The arguments are positional: to set the weight, a caller must also give size, fill and anchor,
 * as the lines with 'plain' do.
 */
const w = (
  s: string,
  x: number,
  y: number,
  size = 14,
  fill = '#fff',
  anchor: any = 'start',
  weight: any = 'bold',
) => text(s, x, y, { size, fill, anchor, weight });
/**
 * Later entries cover earlier ones, so words follow the picture they belong to. The `kuaisong`
 * pictures are placed at 0.75 of their size: 375 × 981 becomes 281 × 735, and the card, which
 * belongs at 560 on the poster, lands at about 250 + 420 = 670.
 */
const c: Content = [
  rect(0, 0, 1180, 1000, '#f5f5f5'),
  pic('denglu_img_bg', 0, 0, 375, 251),
  w('您好，', 38, 90, 20),
  w('欢迎登录Tavimo', 38, 126, 20),
  pic('bg_dingdanliu', 0, 270, 375, 180),
  w('待收货', 187, 350, 24, '#fff', 'middle'),
  w('商品已发出，正在赶往您的地址', 187, 380, 13, '#fff', 'middle', 'plain'),
  pic('bg_price', 0, 470, 375, 60),
  w('¥ 39.90', 14, 510, 24),
  w('距活动结束', 320, 492, 11, '#fff', 'middle', 'plain'),
  w('05:12:33', 320, 514, 13, '#fff', 'middle'),
  pic('icon_fw_sp_bg', 0, 540, 375, 60),
  w('¥ 39.90', 14, 580, 24),
  pic('icon_fw_sp_act', 130, 560, 64, 22),
  w('距活动结束', 320, 562, 11, '#fff', 'middle', 'plain'),
  pic('img_coupon', 12, 620, 351, 100),
  w('¥50', 56, 682, 30, '#FA4B4B', 'middle'),
  w('满减优惠券', 120, 650, 15, '#262626'),
  w('规则：满300元可用', 120, 674, 12, '#888'),
  w('2026-12-31前有效', 120, 696, 11, '#888'),
  w('去', 316, 652, 14, '#FA4B4B', 'middle'),
  w('使', 316, 676, 14, '#FA4B4B', 'middle'),
  w('用', 316, 700, 14, '#FA4B4B', 'middle'),
  pic('bg_shouhou', 16, 740, 343, 110),
  w('我要退换货', 187, 790, 16, '#262626', 'middle'),
  w('已收到商品，需要退还收到的商品', 187, 814, 12, '#888', 'middle'),
  pic('bg_gengxin', 400, 0, 280, 380),
  w('发现新版本', 424, 60, 20),
  w('V 1.2.0', 424, 160, 14, '#262626'),
  w('1. 首页更快了', 424, 190, 13, '#666'),
  pic('bg_share_02', 400, 400, 287, 273),
  w('打开好友分享', 543, 452, 17, '#262626', 'middle'),
  w('来自小林的好物分享', 543, 500, 13, '#FA4B4B', 'middle'),
  pic('share_anniu', 459, 612, 168, 44),
  pic('img_qiandao_chuan', 420, 690, 240, 56),
  w('签到有礼', 540, 720, 18, '#fff', 'middle'),
  pic('img_lvru', 400, 760, 300, 76),
  w('物流信息录入', 424, 806, 18),
  pic('img_hot', 400, 850, 343, 48),
  w('热门话题', 416, 880, 16, '#262626'),
  w('更多热搜', 725, 880, 12, '#888', 'end'),
  pic('bg_dengji_1', 720, 0, 375, 70),
  pic('bg_dengji_2', 720, 70, 375, 160),
  w('收银台', 907, 50, 17, '#fff', 'middle'),
  w('订单编号：0420261226001', 907, 110, 12, '#fff', 'middle'),
  w('￥128.00', 907, 150, 32, '#fff', 'middle'),
  w('支付剩余时间 14:32', 907, 180, 12, '#fff', 'middle'),
  pic('img_yunyin_kuaisong_01', 760, 250, 281, 735),
  pic('img_yunyin_kuaisong_02', 768, 669, 265, 274),
  pic('icon_anniu', 796, 861, 210, 39),
  w('认证企业', 901, 884, 13, '#fff', 'middle'),
  w('验证企业编码', 901, 920, 11, '#0091EE', 'middle'),
];
// Awaiting at the top level needs an ES module. The PNGs were already read while `c` was built, so
// a missing one stops the run before this line.
await save('/tmp/x/mock.png', await render(draw(1100, 1000, c), 1.4));
