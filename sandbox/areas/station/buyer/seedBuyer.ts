import { dice } from '@/sandbox/books/dice';
import { collect } from '@/sandbox/books/goods/collections';
import { leaveFootprint } from '@/sandbox/books/goods/footprints';
import { asOf, day, dayOf, hour, momentOf } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { cheaperThan } from './cheaper';
import { invite, tieOf } from './suppliers';

const stationId = '7006';

function seedGoods(town: Town) {
  // The first ones are left to be collected.
  const goods = town.supplies
    .slice(20)
    .filter((supply) => supply.onShelf && cheaperThan(town, supply).length > 0);
  const withdrawn = town.supplies.findLast(({ onShelf }) => !onShelf)!;
  const drawn = dice('buyer').draw(goods, 40);

  for (const [at, supply] of drawn.slice(0, 22).toSpliced(3, 0, withdrawn).entries()) {
    asOf(town, town.now() - (at + 1) * 41 * hour, () => collect(town, supply, stationId));
  }

  // The third day lies across the first page's end, and one product stands under two days.
  const seen = [drawn[22]!, drawn[1]!, drawn[23]!, drawn[22]!, withdrawn, ...drawn.slice(24)];
  seen.push(...drawn.slice(5, 8));
  const today = momentOf(dayOf(town.now()));
  for (const [before, count] of [3, 4, 6, 2, 5, 4].entries()) {
    for (const [at, { id }] of seen.splice(0, count).entries()) {
      const time = today - (before + 1) * day + (18 - at) * hour;
      asOf(town, time, () => leaveFootprint(town, stationId, id));
    }
  }
}

type Row = [supplierId: string, daysAgo: number, products: number, off: number, guide: string];

const pending: Row[] = [
  ['8003', 0.2, 8, 20, '当季鲜果刚下树，产地直发，老客户先挑'],
  ['8008', 1, 5, 0, '零食上新，整箱拿货更划算'],
  ['8007', 2, 6, 30, '粮油调味备货季，送您一张进货券'],
  ['8012', 3, 0, 10, '冷链已开通杭州次日达，下单可用券'],
  ['8004', 4, 3, 0, '基地蔬菜每天清晨采摘，欢迎补货'],
  ['8010', 6, 3, 15, '饮品组合装到仓，小店也能一箱起批'],
  ['8005', 8, 3, 0, '冷鲜肉和土鸡蛋本周降价'],
  ['8006', 9, 2, 50, '新一批海鲜到港，全程冰鲜配送'],
  ['8009', 11, 3, 0, '速食补货啦，都是社区店走得快的'],
  ['8014', 13, 3, 0, '家纺换季清仓，数量不多'],
  ['8016', 15, 3, 25, '个护美妆新品试销，滞销可退'],
  ['8013', 17, 3, 0, '厨具小件利润高，适合放在收银台旁'],
];

const handled: Row[] = [
  ['8008', 22, 3, 10, '感谢一直以来的支持，送您一张回头券'],
  ['8004', 26, 2, 0, '叶菜到货，今天下单明早送到'],
  ['8003', 38, 3, 40, '水果礼盒开始预订'],
  ['8007', 47, 3, 5, '新米上市，先给老客户留了一批'],
  ['8009', 65, 3, 20, '首单合作愉快，再进货可用券'],
];

function seedInvitations(town: Town) {
  for (const [at, row] of [...pending, ...handled].entries()) {
    const [supplierId, daysAgo, products, off, guide] = row;
    const offer = { guide, products, off, received: at !== 0 && at !== 7 };
    const invitation = asOf(town, town.now() - daysAgo * day - at * 0.37 * hour, () =>
      invite(town, { stationId, supplierId }, offer),
    );
    invitation.handled = handled.includes(row);
  }
  tieOf(town, { stationId, supplierId: '8022' }).blocked = true;
}

export function seedBuyerCenter(town: Town) {
  seedGoods(town);
  seedInvitations(town);
}
