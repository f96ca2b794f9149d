import { act } from '@testing-library/react-native';

import { fullAddress } from '@/core/format/fullAddress';
import { open } from '@/core/navigation';
import { findPosition } from '@/platform/position';
import { customerOf, type Parcel } from '@/sandbox/areas/express/parcels/parcels';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { press, rings, says } from '@/tests/person';
import { MapAppLinking } from '@/widgets/map/MapAppLinking';

jest.mock('@/platform/position');

type Kept = Extract<Parcel, { kind: 'kept' }>;
type Sent = Extract<Parcel, { kind: 'sent' }>;

const newestAt = (town: Town, status: number) =>
  town.parcels.findLast(
    (parcel) => parcel.status === status && customerOf(town, parcel) === ids.customer,
  )!;

async function openParcel(account: string, status: number) {
  const { town } = await openRouteAs(account, neutral);
  const parcel = newestAt(town, status);
  await act(async () =>
    open('ExpressDetails2', {
      title: '快递详情',
      orderNum: parcel.orderNum,
      userRole: account === keeper ? 1 : 0,
      index: parcel.kind === 'sent' ? 1 : 0,
    }),
  );
  return { town, parcel };
}

const [customer, keeper] = ['13800000001', '13800000004'];

const partiesOf = ({ from, to }: Sent) =>
  [from, to]
    .map(({ contactUser, contactPhone, ...address }, at) =>
      ['寄收'[at], contactUser, contactPhone, fullAddress(address)].join(' '),
    )
    .join(' ');

test.each([
  [
    customer,
    1,
    ({ markingCode, expressNumber, createdAt }: Kept) => [
      `${markingCode.slice(0, 3)} ${markingCode.slice(3)} 请向服务站展示该二维码或取件码`,
      `快递单号：${expressNumber}`,
      `存放时间：${timeText(createdAt)}`,
    ],
  ],
  [customer, 2, ({ endedAt }: Kept) => [`签收时间：${timeText(endedAt!)}`]],
  [customer, 12, ({ createdAt }: Sent) => ['寄件码', `下单时间：${timeText(createdAt)}`]],
  [
    customer,
    13,
    (parcel: Sent) => [
      partiesOf(parcel),
      `快递单号：${parcel.expressNumber}`,
      `物品重量：${parcel.kilograms}kg`,
    ],
  ],
  [
    keeper,
    1,
    ({ markingCode, shelfNumber, contactUser, contactPhone }: Kept) => [
      `收件姓名：${contactUser} 手机号码：${contactPhone}`,
      `取货码：${markingCode} 货架号：${shelfNumber}`,
    ],
  ],
  [
    keeper,
    13,
    (parcel: Sent) => [
      partiesOf(parcel),
      `揽件时间：${timeText(parcel.endedAt!)}`,
      `揽件员：${parcel.handOver!.name} 联系方式：${parcel.handOver!.phone}`,
    ],
  ],
] as [string, number, (parcel: Parcel) => string[]][])(
  'what %s reads of a parcel at %i',
  async (account, status, lines) => {
    const { parcel } = await openParcel(account, status);
    await says(...lines(parcel));
  },
);

test.each([
  [
    customer,
    'ExpressagePage',
    '我寄的',
    12,
    ({ from, to }: Sent) => [
      from.cityName,
      from.contactUser,
      '待揽件',
      to.cityName,
      to.contactUser,
    ],
  ],
  [
    keeper,
    'ExpressPage',
    '今日录入',
    1,
    ({ contactUser, courier, shelfNumber }: Kept) => [
      contactUser,
      '138****0001',
      '快递公司',
      courier.name,
      '货架号',
      shelfNumber,
    ],
  ],
] as [string, 'ExpressPage', string, number, (parcel: Parcel) => string[]][])(
  'what %s reads of a parcel in %s under %s',
  async (account, route, tab, status, words) => {
    const { town } = await openRouteAs(account, route);
    await press(tab);
    await says(words(newestAt(town, status)).join(' '));
  },
);

test('a parcel leads its customer to the station, and calls it', async () => {
  const here = { latitude: 30.2741, longitude: 120.1551 };
  jest.mocked(findPosition).mockResolvedValue(here);
  const drive = jest.spyOn(MapAppLinking, 'driveTo').mockResolvedValue(undefined);
  const { town, parcel } = await openParcel(customer, 1);
  const { address, latitude, longitude, phone } = findStation(town, parcel.stationId);
  await press('导航服务站');
  const { detailAddress } = address;
  expect(drive.mock.calls).toMatchObject([[here, { detailAddress, latitude, longitude }]]);
  await rings('拨打服务站电话', phone);
});
