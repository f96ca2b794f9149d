/*
 * Makes up a believable listing for a numbered house in a community. The number chooses the flat,
 * floor, terms and photos by remainders, and dice named after the number fill in the details. A
 * second set of dice, named after the community, settles what its houses share. The result is a
 * plain Listing with the owner as manager; storing it is left to the caller.
 */
import { dice } from '@/sandbox/books/dice';
import type { Address } from '@/sandbox/books/places/regions';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { numbered } from '@/sandbox/books/residents';
import { picture } from '@/sandbox/server/addresses';
import type { Listing } from './houses';

export const sampleReceipt = picture('paper-rent-receipt.webp');

/** Title, whole or shared, rooms, halls, bathrooms, square metres, rent, decoration. */
const flats = [
  ['南北通透两居室，拎包入住', 1, 2, 1, 1, 68, 3600, 3],
  ['朝南主卧带阳台，室友安静', 2, 3, 1, 2, 18, 1450, 2],
  ['精装一室一厅，适合情侣', 1, 1, 1, 1, 46, 2800, 3],
  ['三室两厅大户型，全屋采光', 1, 3, 2, 1, 112, 5600, 3],
  ['温馨次卧，水电网平摊', 2, 4, 1, 2, 12, 880, 2],
  ['独门单间，独立厨卫', 1, 1, 0, 1, 32, 1900, 2],
  ['两室两厅新装修，首次出租', 1, 2, 2, 1, 86, 4300, 4],
  ['四房平层，带车位和储物间', 1, 4, 2, 3, 148, 8800, 4],
  ['毛坯小三房，可长租自行布置', 1, 3, 2, 1, 78, 2400, 1],
] as const;

const surroundings = [
  '楼下就是菜场和超市，公交站步行三分钟，生活很方便。',
  '小区绿化好，人车分流，晚上很安静，物业随叫随到。',
  '出门有公园和商场，早餐店、药店都在家门口。',
];
const manners = [
  '房东好说话，希望租客爱干净，随时可以看房。',
  '民用水电，钥匙已放在服务站，提前半天预约即可。',
  '上一位租客住了三年，房子保养得很好，可以办居住登记。',
];

const bareManner = '水电已通，可以按自己的喜好装修，长租另有免租期。';

type Setting = {
  /** Which one of the town's listings; no two neighbours are alike. */
  number: number;
  community: string;
  address: Address;
  serviceId: string;
  owner: { name: string; phone: string };
};

export function sampleListing({ number, community, address, serviceId, owner }: Setting): Listing {
  const { below, pick, draw } = dice(`house ${number}`);
  const [houseTittle, rentType, roomNum, parlaurNum, bathroomNum, area, rent, deco] =
    flats[number % flats.length]!;
  // What lies around is the same for all houses of a community.
  const around = dice(community);
  // Whether a throw is skipped, here or for the facilities below, depends on the community alone,
  // so its houses ask these dice the same questions in the same order.
  const totalFloor = community.endsWith('花园') ? 26 : around.pick([6, 11, 18, 26]);
  // The remainder keeps the floor between 1 and totalFloor: number 4 in a building of 26 gives 28
  // % 26 = 2, so floor 3.
  const houseFloor = 1 + ((number * 7) % totalFloor);
  // Picks from count pictures starting at first: number 4 with room(13, 12) gives 13 + 20 % 12 =
  // 21. As 5 shares no factor with the counts used, neighbouring numbers get different pictures.
  const room = (first: number, count: number) => numbered('room', first + ((number * 5) % count));
  const [living, bedroom] = [room(1, 12), room(13, 12)];
  // A bare flat has no rooms to show: its building and its plan stand for it.
  const bare = deco === 1;
  // The first photo leads the listing, so a shared flat or one without a hall opens with the
  // bedroom.
  const rooms = rentType === 2 || !parlaurNum ? [bedroom, living] : [living, bedroom];
  // The term and payment ids stay within 1 to 4, the ids those options have. Facility ids are
  // sorted as numbers, since as text 10 would come before 2.
  return {
    houseTittle,
    houseComment: pick(surroundings) + (bare ? bareManner : pick(manners)),
    housePosition: community,
    houseAddress: `${1 + below(12)}幢${1 + below(3)}单元${houseFloor}0${1 + below(4)}`,
    rentType,
    roomNum,
    parlaurNum,
    bathroomNum,
    houseFloor,
    totalFloor,
    houseArea: area + below(4),
    houseRent: rent + below(3) * 50,
    houseDeco: String(deco),
    renttimeId: String(1 + (number % 4)),
    payId: String(1 + ((number + 1) % 4)),
    serviceId,
    address,
    photos: bare ? [room(43, 12), numbered('room', 57)] : [...rooms, room(25, 8), room(33, 22)],
    deviceIds: [
      ...(bare
        ? ['7']
        : ['1', '2', '3', '4', ...draw(['5', '6', '7', '8', '9', '10'], 2 + below(4))]),
      ...(community === '锦绣花园' || around.below(2) ? ['11'] : []),
      ...(around.below(3) ? [] : ['12']),
    ].sort((a, b) => Number(a) - Number(b)),
    manager: {
      manageType: 0,
      landlordName: owner.name,
      landlordPhone: owner.phone,
      frontIdcardUrl: samplePapers.idFront,
      backIdcardUrl: samplePapers.idBack,
      ownershipProveUrl: picture('paper-deed.webp'),
    },
  };
}
