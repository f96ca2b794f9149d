import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { format } from '@/core/format/dates';
import { open } from '@/core/navigation';
import type { Position } from '@/core/position';
import { findPosition } from '@/platform/position';
import type { Errand } from '@/sandbox/books/delivery/errands';
import type { FreightOrder } from '@/sandbox/books/delivery/freightOrders';
import { distanceText, roadKm } from '@/sandbox/books/delivery/pricing';
import { yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { press, says, shows } from '@/tests/person';
import { MapAppLinking } from '@/widgets/map/MapAppLinking';

jest.mock('@/platform/position');

const square = { latitude: 30.2741, longitude: 120.1551 };
const accounts = { owner: '13800000001', driver: '13800000005', rider: '13800000007' };

beforeEach(() => void jest.mocked(findPosition).mockResolvedValue(square));

const freightAt = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status && order.ownerId === ids.customer)!;

const errandAt = (town: Town, status: number) =>
  town.errands.find((errand) => errand.status === status && errand.customerId === ids.customer)!;

type OrderPictures = (order: FreightOrder, town: Town) => string[];
type Distance = (place: Position) => string;
type ErrandLines = (errand: Errand, toRider: Distance) => string[];

const wayOf = ({ start, end }: FreightOrder | Errand, distance?: Distance) =>
  [start, end]
    .flatMap((stop) => [stop.detailAddress, ...(distance ? [distance(stop)] : [])])
    .join(' ');

const cargoOf = ({ end, cargo }: FreightOrder) => [
  `收货人姓名 ${end.contactUser} 联系方式 ${end.contactPhone}`,
  `体积 ${cargo.length}*${cargo.width}*${cargo.height}m 预估重量 ${cargo.weightMin}—${cargo.weightMax}kg`,
];

test.each([
  [
    'owner',
    'FastSendOrderDetails',
    11,
    (order) => [
      ...cargoOf(order),
      wayOf(order),
      `司机姓名 刘师傅货运 车牌号码 ${order.carrier!.plate} 完成时间 ${timeText(order.endedAt!)}`,
    ],
  ],
  [
    'driver',
    'FastSendOrderDetails',
    7,
    (order) => [
      ...cargoOf(order),
      `${order.end.detailAddress} ${distanceText(roadKm(order.start, order.end))}`,
      `接单时间 ${timeText(order.carrier!.takenAt)} 接单车辆 ${order.carrier!.plate}`,
    ],
  ],
  ['owner', 'FastSendOrderMap_c', 1, (order) => ['请在 01 : 11 : 59', wayOf(order)]],
  [
    'owner',
    'FastSendOrderMap_c',
    7,
    ({ carrier, cents }) => [`${carrier!.plate} 中货车 ￥${yuan(cents)}`],
  ],
  [
    'driver',
    'FastSendOrderMap_d',
    6,
    ({ start, startsAt }) => [
      `${format(startsAt, 'hh:mm')} 去${start.detailAddress}`,
      '联系货主 发送消息 取消订单',
    ],
  ],
  [
    'driver',
    'FastSendOrderMap_d',
    8,
    ({ start, end }) => [`去${end.detailAddress} ，全程${distanceText(roadKm(start, end))}`],
  ],
  ['driver', 'OrderCloseAccountPage', 9, ({ cents }) => [`￥${yuan(cents)} 订单金额`]],
  ['owner', 'ConfirmReceiptPage', 10, ({ cents }) => [`中货车 ￥${yuan(cents)}`]],
  [
    'owner',
    'BargainListPage',
    4,
    ({ offers }) => offers.map(({ at, cents }) => `${timeText(at)} ￥${yuan(cents)} 确认订单`),
  ],
  [
    'driver',
    'BargainPage',
    4,
    ({ offers }) => [`￥${yuan(offers.at(-1)!.cents)} 备注：${offers.at(-1)!.note}`],
  ],
  [
    'owner',
    'ArbitrationDetailsPage',
    14,
    (order) => [
      wayOf(order),
      `货主支付${yuan(order.cents)}元货运费`,
      `刘师傅货运 ${timeText(order.endedAt!)} 备注：装车前包装已有破损，回单上有注明`,
    ],
  ],
] as [keyof typeof accounts, 'FastSendOrderDetails', number, (order: FreightOrder) => string[]][])(
  'what the %s reads in %s at %i',
  async (who, route, status, lines) => {
    const { town } = await openRouteAs(accounts[who], neutral);
    const order = freightAt(town, status);
    const userRole = who === 'owner' ? 0 : 1;
    await act(async () => open(route, { orderNum: order.orderNum, userRole }));
    await says(...lines(order));
  },
);

test.each([
  ['owner', 'ErrandOrderMap_c', 1, ({ cents }) => [`${yuan(cents)} 元 请在 01 : 11 : 59`]],
  ['owner', 'ErrandOrderMap_c', 2, () => ['接单中... 01 : 11 : 59']],
  ['owner', 'ErrandOrderMap_c', 6, () => ['已完成 订单已完成 感谢使用Tavi跑腿']],
  ['owner', 'ErrandOrderMap_c', 7, () => ['已取消 订单已取消 感谢使用Tavi跑腿']],
  ['owner', 'ErrandOrderMap_c', 4, (errand) => [`周大勇 4.5 ${wayOf(errand)}`]],
  [
    'owner',
    'ErrandOrderDetails_c',
    5,
    ({ start, end, weight, remark, cents }) => [
      `${start.detailAddress} ${start.contactUser} ${start.contactPhone} ${end.detailAddress} ${end.contactUser}`,
      `预估重量 ${weight}kg 订单备注 ${remark}`,
      `订单合计 ${yuan(cents)}元`,
    ],
  ],
  [
    'rider',
    'ErrandOrderDetails',
    3,
    (errand, toRider) => [
      `距离我${toRider(errand.start)}`,
      `本单收入:${yuan(errand.cents)}`,
      wayOf(errand, toRider),
      `订单备注 ${errand.remark}`,
    ],
  ],
  ['rider', 'ErrandOrderDetails', 4, ({ end }, toRider) => [`距离我${toRider(end)}`]],
] as [keyof typeof accounts, 'ErrandOrderDetails', number, ErrandLines][])(
  'what the %s of an errand reads in %s at %i',
  async (who, route, status, lines) => {
    const { town } = await openRouteAs(accounts[who], neutral);
    const errand = errandAt(town, status);
    await act(async () => open(route, { orderNum: errand.orderNum }));
    const { position } = town.riders.get(ids.rider)!;
    await says(...lines(errand, (place) => distanceText(roadKm(position!, place))));
  },
);

test.each([
  ['driver', 'f_d'],
  ['rider', 'e_d'],
] as const)('what the %s reads of a way that lies behind', async (who, source) => {
  const { town } = await openRouteAs(accounts[who], 'HistoryOrdersPage', { source });
  const { start, end, cents } = who === 'driver' ? freightAt(town, 12) : errandAt(town, 5);
  const stops = [start, end].flatMap((stop) => [
    stop.detailAddress,
    stop.contactUser,
    stop.contactPhone,
  ]);
  await says([`￥${yuan(cents)}`, ...stops].join(' '));
});

const payCodesIn = (town: Town) => Object.values(town.drivers.get(ids.driver)!.payCodes);

test.each([
  ['driver', 'OrderCloseAccountPage', 9, undefined, (_, town) => payCodesIn(town)],
  ['owner', 'ConfirmReceiptPage', 10, '收款码', (_, town) => payCodesIn(town)],
  ['owner', 'ConfirmReceiptPage', 10, '电子回单', ({ receipts }) => receipts],
  [
    'owner',
    'FastSendOrderDetails',
    14,
    '已上传',
    ({ receipts, cargo }) => [...receipts, ...cargo.pictures],
  ],
  ['driver', 'ArbitrationDetailsPage', 12, undefined, ({ objections }) => objections[0]!.pictures],
] as [keyof typeof accounts, 'FastSendOrderDetails', number, string | undefined, OrderPictures][])(
  'the pictures that the %s sees in %s at %i under %s',
  async (who, route, status, button, picturesOf) => {
    const { town } = await openRouteAs(accounts[who], neutral);
    const order = freightAt(town, status);
    const pictures = picturesOf(order, town);
    expect(pictures.length).toBeGreaterThan(0);
    await act(async () =>
      open(route, { orderNum: order.orderNum, userRole: who === 'owner' ? 0 : 1 }),
    );
    if (button) await press(button);
    await shows(...pictures);
  },
);

test.each([
  ['driver', 'FastSendOrderMap_d', 6, 'start'],
  ['driver', 'FastSendOrderMap_d', 8, 'end'],
  ['rider', 'ErrandOrderDetails', 3, 'start'],
  ['rider', 'ErrandOrderDetails', 4, 'end'],
] as const)('the %s is led by %s at %i to the %s', async (who, route, status, goal) => {
  const drive = jest.spyOn(MapAppLinking, 'driveTo').mockResolvedValue(undefined);
  const { town } = await openRouteAs(accounts[who], neutral);
  const order = who === 'driver' ? freightAt(town, status) : errandAt(town, status);
  await act(async () => open(route, { orderNum: order.orderNum }));
  await press('导航');
  expect(drive.mock.calls).toEqual([[square, order[goal]]]);
});

test.each([
  ['owner', 'FastSendOrderList_c', 'f_c', '进行中', [4, 5, 6, 7, 8, 9, 10, 12]],
  ['owner', 'FastSendOrderList_c', 'f_c', '已完成', [11, 13, 14]],
  ['owner', 'FastSendOrderList_c', 'e_c', '进行中', [2, 3, 4]],
  ['owner', 'FastSendOrderList_c', 'e_c', '已完成', [5, 6, 7]],
  ['driver', 'FastSendOrderList', 'f_d', '待取货', [6, 7]],
  ['driver', 'FastSendOrderList', 'f_d', '配送中', [8, 9]],
  ['rider', 'FastSendOrderList', 'e_d', '待取货', [3]],
  ['rider', 'FastSendOrderList', 'e_d', '配送中', [4]],
] as const)('the %s finds in %s of %s under %s the orders at %j', async (...row) => {
  const [who, route, source, tab, statuses] = row;
  const { town } = await openRouteAs(accounts[who], neutral);
  const data = { workStatus: 1, userNickName: '', userAvatarUrl: '', startLevel: 9 };
  await act(async () => open(route, { source, data } as never));
  fireEvent.press(await screen.findByRole('tab', { name: tab }));
  const statusOf = new Map(
    [...town.freightOrders, ...town.errands].map(({ orderNum, status }) => [orderNum, status]),
  );
  await waitFor(() => {
    const listed = screen
      .queryAllByTestId(/^0[36]\d+$/)
      .map(({ props }) => statusOf.get(props.testID));
    expect([...new Set(listed)].sort((a, b) => a! - b!)).toEqual(statuses);
  });
});
