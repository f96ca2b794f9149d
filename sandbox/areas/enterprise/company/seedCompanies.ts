/*
 * Fills the town with enterprise companies: one with twelve staff requests in mixed states, one
 * without a broker, thirteen more customers of the broker, and two applications that never become
 * companies. Each starts as an application filed by applyAs from its owner's record, and found
 * approves it at once, so companies come about through the application books rather than being
 * written directly. The application module is imported for its side effects alone.
 */
import type { CompanyAddress } from '@/api/enterprise/companyApplication';
import { staffStates } from '@/api/enterprise/companyStaff';
import { apply, approve, reject } from '@/sandbox/books/applications';
import { askToJoin } from '@/sandbox/books/companies';
import { personOf } from '@/sandbox/books/people';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { ids, neighbourIds, numbered, settle } from '@/sandbox/books/residents';
import { asOf, day, hour } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import './application';

const inHangzhou = (detailAddress: string): CompanyAddress => ({
  ...{ provinceId: '330000', provinceName: '浙江省', cityId: '330100', cityName: '杭州市' },
  ...{ areaId: '330105', areaName: '拱墅区', townId: '330105003', townName: '小河街道' },
  detailAddress,
});

const inShanghai: CompanyAddress = {
  ...{ provinceId: '310000', provinceName: '上海市', cityId: '', cityName: '' },
  ...{ areaId: '310115', areaName: '浦东新区', townId: '310115125', townName: '张江镇' },
  detailAddress: '祖冲之路887弄72号5楼',
};

/** The broker's other customers, each with its owner. */
const others = `
杭州禾丰粮油食品有限公司 沈德华
杭州青藤家居有限公司 陆婉婷
浙江云帆电子商务有限公司 邵云帆
杭州满园花卉有限公司 顾春梅
杭州博文图文印务有限公司 章博文
杭州鲜达果蔬配送有限公司 金永福
杭州恒泰机电设备有限公司 严国泰
杭州锦程会展服务有限公司 施锦程
杭州米兰服饰有限公司 倪晓兰
杭州清泉桶装水有限公司 潘水根
杭州宏远灯饰有限公司 姚宏远
杭州知味餐饮管理有限公司 傅雅琴
杭州优居装饰工程有限公司 蒋立峰`
  .trim()
  .split('\n')
  .map((row) => row.split(' ') as [company: string, owner: string]);

/**
 * One id for each row above, in the same order, from 13501 to 13513. The ride seeds go through
 * this list to find the companies again, so a row added above gets rides too.
 */
export const otherOwnerIds = others.map((_, index) => String(13_501 + index));

const { asking, accepted, refused, stopped } = staffStates;

/** Name, state, and how many days ago they asked. */
const staff = [
  ['许文静', accepted, 420],
  ['吴国栋', accepted, 415],
  ['林海', stopped, 410],
  ['张慧敏', accepted, 405],
  ['罗志明', accepted, 160],
  ['谢小军', refused, 96],
  ['邓丽华', accepted, 71],
  ['曹阳', stopped, 40],
  ['袁晓东', accepted, 18],
  ['汪洋', refused, 6],
  ['田甜', asking, 1],
  ['杜文博', asking, 0],
] as const;

function applyAs(
  town: Town,
  userId: string,
  enterpriseName: string,
  address: CompanyAddress,
  brokerId?: string,
) {
  // The legal person's name and the phone are read from the applicant's record, which is why an
  // owner who is new to the town goes through settle before applying.
  const { userNickName, phone } = personOf(town, userId);
  return apply(town, userId, 'company', {
    enterpriseName,
    legalPersonName: userNickName,
    contactPhone: phone,
    brokerId,
    deliveryEnterpriseAddressDto: address,
    businessLicenseUrl: samplePapers.licence,
    positivePictureUrl: samplePapers.idFront,
    negativePictureUrl: samplePapers.idBack,
    holdPictureUrl: picture('paper-id-held.webp'),
  });
}

export function seedCompanies(town: Town) {
  const found = (ownerId: string, name: string, street: string, brokerId?: string) =>
    approve(town, applyAs(town, ownerId, name, inHangzhou(street), brokerId));

  found(ids.companyOwner, '杭州建明建材有限公司', '滨河路208号运河产业园3号楼', ids.broker);
  // Relies on the company just founded being the last in the list, so nothing may found another
  // one in between.
  const company = town.companies.at(-1)!;
  for (const [index, [name, state, daysAgo]] of staff.entries()) {
    // The first row is a resident with a fixed id; the other eleven take neighbourIds 28 to 38.
    const userId = index ? neighbourIds[27 + index]! : ids.companyStaff;
    // Between 1 and 3.8 hours are added to the whole days, so even a request from 0 days ago lies
    // in the past. Row 3, for example, asked 405 days and 1 + 3 * 0.7 = 3.1 hours ago.
    asOf(town, town.now() - daysAgo * day - (1 + (index % 5) * 0.7) * hour, () => {
      // The state is set on the returned entry itself, whatever state the request began with.
      askToJoin(town, company, { userId, name, sharerId: company.ownerId }).state = state;
    });
  }
  found(ids.overdueOwner, '杭州志强五金贸易有限公司', '登云路428号五金市场B区12号');
  for (const [index, [name, owner]] of others.entries()) {
    const { userId } = settle(
      town,
      otherOwnerIds[index]!,
      owner,
      numbered('avatar', 21 + index * 3),
    );
    found(userId, name, `小河路${36 + index * 22}号`, ids.broker);
  }

  // Neither approved nor rejected, so this application stays open.
  applyAs(town, ids.pending, '杭州雪域冷链物流有限公司', inHangzhou('湖州街168号美好国际大厦9楼'));
  const unclear = applyAs(town, ids.refused, '上海立新包装材料有限公司', inShanghai, ids.broker);
  reject(town, unclear, '营业执照照片不清晰，请重新上传');
}
