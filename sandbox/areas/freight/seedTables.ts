import type { OrderAddress } from '@/api/delivery/delivery';
import { picture } from '@/sandbox/server/addresses';

const places = `
330106 文三路259号昌地火炬大厦 30.2768 120.1358
330105 湖墅南路186号美达丽阳国际 30.2858 120.1562
330102 庆春路118号嘉德广场 30.2592 120.1718
330106 翠苑一区18幢2单元 30.2866 120.1226
330105 体育场路229号浙江粮油大厦 30.2706 120.1702
330106 曙光路122号世贸中心 30.2654 120.1402
330105 大关路179号远洋国际中心 30.3098 120.1441
330102 新业路228号来福士中心 30.2502 120.2122
330106 古墩路701号紫金广场 30.3052 120.0964
330105 绍兴路161号野风现代中心 30.2932 120.1688
330108 江南大道228号星光大厦 30.2012 120.2108
330102 秋涛北路72号第六空间家居 30.2621 120.1966
330105 莫干山路972号北部软件园 30.3188 120.1262
330106 天目山路217号江南电子大厦 30.2712 120.1186
330102 望江东路332号中豪望江国际 30.2322 120.1878
330105 朝晖路203号深蓝广场 30.2792 120.1668
330106 教工路88号立元大厦 30.2806 120.1372`
  .trim()
  .split('\n')
  .map((row) => row.split(' '));

/** Who hands the goods over where their owner isn't at hand. */
const senders = ['前台小周', '仓库老马', '物业唐师傅', '店长阿杰', '保安冯叔'];
const receivers = ['王先生', '李女士', '张经理', '陈阿姨', '沈师傅', '徐小姐', '朱老板'];

export const pick = <Entry>(table: readonly Entry[], number: number) =>
  table[number % table.length]!;

function addressAt(number: number, contactUser: string, contactPhone: string): OrderAddress {
  const [areaId = '', detailAddress = '', latitude, longitude] = pick(places, number);
  const region = { provinceId: '330000', cityId: '330100', areaId, townId: '' };
  const position = { latitude: Number(latitude), longitude: Number(longitude) };
  return { ...region, ...position, detailAddress, contactUser, contactPhone };
}

/** A way through 杭州, another for each number. */
export function wayOf(number: number, owner: { userNickName: string; phone: string }) {
  const phone = (first: number) => `13${first}0571${String(1000 + number * 37).slice(-4)}`;
  const [sender, senderPhone] =
    number % 4 ? [pick(senders, number), phone(6)] : [owner.userNickName, owner.phone];
  const end = number * 3 + 1 + ((number * 7) % 16);
  return {
    start: addressAt(number * 3, sender, senderPhone),
    end: addressAt(end, pick(receivers, number), phone(7)),
  };
}

const photos = (...slugs: string[]) => slugs.map((slug) => picture(`goods-${slug}-1.webp`));

/** Vehicle type, item type, metres, kilograms, extra services, photos, remark. */
export const cargoes = [
  ['3', '9', [3, 1, 2], [60, 80], ['1', '4'], photos('sofa-double', 'chair-dining'), '沙发一张餐椅四把，有电梯'],
  ['2', '10', [1, 2, 3], [80, 99], ['1', '2'], photos('fridge-double'), '冰箱请直立运输'],
  ['1', '6', [1, 1, 1], [20, 40], ['3'], photos('apple-fuji'), ''],
  ['4', '11', [3, 1, 1], [99, 0], ['1', '3'], photos('paint-wall', 'ladder-fold'), '走工地东门，到了打电话'],
  ['1', '1', [1, 1, 1], [10, 20], [], photos('box-storage', 'luggage-trolley'), '搬家行李，一人跟车'],
  ['2', '5', [1, 1, 1], [40, 60], ['2', '3'], photos('desktop-office', 'printer-home'), '办公设备，轻拿轻放'],
  ['3', '2', [2, 1, 1], [99, 0], ['2'], photos('rice-pearl'), ''],
] as const; // prettier-ignore

/** Item type, kilograms, value in cents, photos, remark. */
export const parcels = [
  ['8', 1, 0, photos('rose-red'), '生日花束，请别压到'],
  ['3', 1, 0, [], '合同原件，须本人签收'],
  ['2', 2, 20_000, photos('cake-birthday'), '蛋糕请平放'],
  ['6', 6, 0, photos('crab-lake'), ''],
  ['5', 2, 300_000, photos('laptop-thin'), '到楼下打电话'],
  ['4', 3, 0, photos('coat-camel'), ''],
  ['1', 12, 0, photos('cat-litter'), '放门口即可'],
] as const;
