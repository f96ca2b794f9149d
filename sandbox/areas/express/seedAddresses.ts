/*
 * Gives the town's residents their address books. Each row names an owner and a region key;
 * placeOf expands the region's text into names and codes, and the owner's own name and phone fill
 * in where the row has no other contact. Rows are kept in their listed order, which decides the
 * default address.
 */
import { keepAddress } from '@/sandbox/books/addresses';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';

// Province, city, area, town, and the code of the last; a dash where a level is missing.
const regions = {
  翠苑: '浙江省 杭州市 西湖区 翠苑街道 330106005',
  文新: '浙江省 杭州市 西湖区 文新街道 330106013',
  西溪: '浙江省 杭州市 西湖区 西溪街道 330106004',
  湖墅: '浙江省 杭州市 拱墅区 湖墅街道 330105002',
  小河: '浙江省 杭州市 拱墅区 小河街道 330105003',
  望江: '浙江省 杭州市 上城区 望江街道 330102010',
  玉林: '四川省 成都市 武侯区 玉林街道 510107005',
  望京: '北京市 - 朝阳区 望京街道 110105026',
  湾仔: '香港特别行政区 - 湾仔区 - 810002',
};

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler doesn't notice when
 * they are swapped, while a misspelt region key doesn't compile.
 */
type Row = [
  owner: string,
  region: keyof typeof regions,
  detailAddress: string,
  latitude: number,
  longitude: number,
  /** Where it isn't the owner. */
  contact?: [name: string, phone: string],
];

// The first address of each owner is the default.
const rows: Row[] = [
  [ids.customer, '翠苑', '翠苑一区18幢2单元301室', 30.2791, 120.1528],
  [ids.customer, '玉林', '玉林西路88号3栋602室', 30.5931, 104.0562, ['陈建国', '13800000002']],
  [ids.customer, '望江', '钱江路58号太和广场B座12层', 30.2352, 120.1904],
  [ids.customer, '望京', '望京西园四区410号楼1503', 39.9986, 116.4741, ['林致远', '13911062758']],
  [ids.customer, '湾仔', '轩尼诗道188号16楼B室', 22.2776, 114.1751, ['黄嘉欣', '14714350921']],
  [ids.secondCustomer, '湖墅', '湖墅南路186号美达公寓5幢802室', 30.2881, 120.1556],
  [
    ids.secondCustomer,
    '文新',
    '文二西路桂花园9幢1单元402室',
    30.2845,
    120.1081,
    ['陈秀英', '13757120486'],
  ],
  [ids.cloudStore, '西溪', '文三路梧桐里7幢101室', 30.2712, 120.1449],
  [ids.keeper, '翠苑', '文一路锦绣花园东门12号', 30.2772, 120.1513],
  [ids.clerk, '翠苑', '翠苑三区6幢3单元502室', 30.2803, 120.1492],
  [ids.secondKeeper, '西溪', '文三路梧桐里3幢底商', 30.2705, 120.1462],
  [ids.landlord, '文新', '文二西路桂花园2幢2单元601室', 30.2831, 120.1102],
  [ids.companyOwner, '小河', '滨河路208号运河产业园3号楼', 30.3121, 120.1362],
  [
    ids.companyOwner,
    '望江',
    '秋涛路326号建材市场C区17号',
    30.2298,
    120.1889,
    ['方志强', '13588041972'],
  ],
  [ids.companyStaff, '小河', '滨河路208号运河产业园1号仓', 30.3126, 120.1355],
  [
    ids.companyStaff,
    '湖墅',
    '莫干山路102号立新大厦一层门店',
    30.2852,
    120.1508,
    ['徐丹', '13666615308'],
  ],
  [ids.overdueOwner, '望江', '望江东路299号冠盛大厦806室', 30.2319, 120.1913],
  [
    ids.overdueOwner,
    '西溪',
    '天目山路160号国际花园西楼',
    30.2689,
    120.1398,
    ['吕建平', '13777482065'],
  ],
];

/**
 * Derives the higher codes from the last one: 330106005 gives province 330000, city 330100 and
 * area 330106. Removing a dash leaves two spaces side by side, so the split yields an empty name
 * and the other levels keep their positions. An empty city or town name also empties its id;
 * 810002 thus serves as an area code with no town.
 */
function placeOf(region: string) {
  const [provinceName = '', cityName = '', areaName = '', townName = '', code = ''] = region
    .replaceAll('-', '')
    .split(' ');
  return {
    provinceId: `${code.slice(0, 2)}0000`,
    provinceName,
    cityId: cityName && `${code.slice(0, 4)}00`,
    cityName,
    areaId: code.slice(0, 6),
    areaName,
    townId: townName && code,
    townName,
  };
}

export function seedAddressBook(town: Town) {
  for (const [owner, region, detailAddress, latitude, longitude, contact] of rows) {
    const { userNickName, phone } = personOf(town, owner);
    // A row's contact replaces name and phone together, never just one of them.
    const [contactUser, contactPhone] = contact ?? [userNickName, phone];
    // The arguments are evaluated before the address is kept, so the owner's first row finds no
    // entry in the book and gets 1; later rows get 0.
    keepAddress(town, owner, {
      ...placeOf(regions[region]),
      detailAddress,
      latitude,
      longitude,
      contactUser,
      contactPhone,
      defaultAddress: town.addressBook.has(owner) ? 0 : 1,
    });
  }
}
