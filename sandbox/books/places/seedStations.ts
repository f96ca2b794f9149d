/*
 * Fills a town with fifteen stations from a plain text table, splitting each row at its spaces and
 * handing the fields to `foundStation`. The position of a row matters as much as its text: it
 * picks the keeper, notice, background, stars and fans. The first two rows belong to people whom
 * `seedResidents` has already added, so that must run first; the other keepers are settled here.
 */
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { personOf } from '../people';
import { ids, numbered, settle } from '../residents';
import { foundStation } from './stations';

// Name, the photo that shows it, keeper, area, town and its code, street, position, hours, couriers.
const rows = `
锦绣花园服务站 1 赵磊 西湖区 翠苑街道 330106005 文一路锦绣花园东门12号 30.2772 120.1513 08:30-21:30 12
梧桐里服务站 2 郑海涛 西湖区 西溪街道 330106004 文三路梧桐里3幢底商 30.2705 120.1462 09:00-20:00 0
望江小区服务站 3 沈国平 上城区 望江街道 330102010 望江东路望江小区南门 30.2331 120.1868 07:30-22:00 6
南门口便民站 4 蒋丽华 上城区 清波街道 330102001 河坊街南门口58号 30.2402 120.1621 08:00-20:30 4
青石巷服务站 5 潘永康 拱墅区 湖墅街道 330105002 湖墅南路青石巷9号 30.2869 120.1572 08:00-21:00 5
滨河路服务站 6 陆晓燕 拱墅区 小河街道 330105003 滨河路126号 30.3098 120.1375 08:30-21:00 8
大学城服务站 7 姚一鸣 西湖区 三墩镇 330106109 余杭塘路大学城商业街21号 30.3012 120.0889 09:00-23:00 10
老街口服务站 8 施根发 拱墅区 拱宸桥街道 330105005 桥西老街口3号 30.3191 120.1402 07:00-19:30 3
云栖苑服务站 9 范静怡 西湖区 转塘街道 330106010 云栖苑小区东门旁 30.1596 120.0831 08:30-20:30 5
火车站前服务站 10 金德胜 上城区 小营街道 330102004 城站路站前广场6号 30.2449 120.1812 06:00-23:30 9
桂花园服务站 11 叶秀兰 西湖区 文新街道 330106013 文二西路桂花园15幢 30.2838 120.1093 08:00-21:30 6
湖心岛服务站 12 戴俊 西湖区 北山街道 330106002 曙光路湖心岛公寓1层 30.2612 120.1431 18:00-06:00 4
锦江南门口便民站 4 罗成刚 锦江区 春熙路街道 510104022 东大街南门口17号 30.5761 104.0712 08:00-22:00 6
少城青石巷服务站 5 廖小琴 青羊区 少城街道 510105005 长顺街青石巷22号 30.6112 104.0521 08:00-21:00 5
玉林滨河路服务站 6 曾德贵 武侯区 玉林街道 510107005 玉林滨河路40号 30.5902 104.0589 08:30-22:30 7`;

/**
 * Dealt out in turn by row index, so adding or removing an entry moves the notices of later
 * stations. With five entries, index 6 gets the second one.
 */
const notices = [
  '每天上午十点鲜果蔬菜到店，下单两小时内送上门。取件请带好取件码。',
  '快递免费保管三天，大件可以预约送上楼。',
  '本周六上午社区义务磨刀、量血压，欢迎街坊们来坐坐。',
  '雨天配送稍有延迟，着急的邻居可以到店自提。',
  '',
];

/** Photos calm enough to lie behind a shop's name. */
const landscapes = [34, 9, 2, 24, 14];

/**
 * Whatever doesn't start with 33 counts as Chengdu, so a row from a third province needs a case
 * here and in the choice of the landline's area code.
 */
const cityOf = (townId: string) =>
  townId.startsWith('33')
    ? { provinceId: '330000', provinceName: '浙江省', cityId: '330100', cityName: '杭州市' }
    : { provinceId: '510000', provinceName: '四川省', cityId: '510100', cityName: '成都市' };

/** Stand in for the papers of anyone who has handed some in. */
export const samplePapers = {
  idFront: picture('paper-id-front.webp'),
  idBack: picture('paper-id-back.webp'),
  licence: picture('paper-licence.webp'),
  contract: picture('paper-contract.webp'),
};

export function seedStations(town: Town) {
  for (const [index, row] of rows.trim().split('\n').entries()) {
    // No field may contain a space, or all fields after it shift by one.
    const [name = '', sign, legalName = '', areaName = '', townName = '', townId = '', ...rest] =
      row.split(' ');
    const [detailAddress = '', latitude, longitude, hours = '', courierCount] = rest;
    // `??` keeps `settle` from running for the first two rows, as it would add a second person for
    // them. Index 2 settles "11003" with avatar-24; the ids end at "11015", below the neighbours,
    // who start at 12001.
    const keeperId =
      [ids.keeper, ids.secondKeeper][index] ??
      settle(town, String(11_001 + index), legalName, numbered('avatar', 20 + index * 2)).userId;
    const photo = numbered('station', Number(sign));
    // The second keeper's station shows a shop just begun: no notice, pictures, fans or, by its
    // row, couriers.
    const isNew = keeperId === ids.secondKeeper;
    // Stars run from 7 to 10 and fans from 86 to 1585. Index 2 gives 10 - 6 % 4 = 8 stars and 86 +
    // 1585 % 1500 = 171 fans.
    foundStation(town, {
      name,
      keeperId,
      staff: index === 0 ? [{ userId: ids.clerk, name: '钱小敏', idNumber: '' }] : [],
      address: {
        ...cityOf(townId),
        areaId: townId.slice(0, 6),
        areaName,
        townId,
        townName,
        detailAddress,
      },
      latitude: Number(latitude),
      longitude: Number(longitude),
      phone: personOf(town, keeperId).phone,
      landline: index % 2 ? '' : `${townId.startsWith('33') ? '0571' : '028'}-8801${7006 + index}`,
      hours,
      notice: isNew ? '' : notices[index % notices.length],
      photo,
      pictures: isNew
        ? { background: '', front: '', expressArea: '' }
        : {
            background: numbered('post', landscapes[index % landscapes.length]!),
            front: photo,
            expressArea: picture('paper-express-area.webp'),
          },
      certificates: {
        legalName,
        idCard: [samplePapers.idFront, samplePapers.idBack],
        licence: samplePapers.licence,
        contract: samplePapers.contract,
      },
      courierIds: Array.from({ length: Number(courierCount) }, (_, at) => String(at + 1)),
      star: 10 - ((index * 3) % 4),
      fans: isNew ? 0 : 86 + (((index + 3) * 317) % 1500),
    });
  }
}
