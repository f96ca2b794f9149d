/*
 * Checks what enterRole does for each role tile: which requests it makes, which screen it opens
 * with which params, and what it leaves in storage. answer queues the server's replies, the fake
 * open records the navigation, and DeviceStorage is used through its own calls. The tests share
 * these mocks and the storage, so both are cleared before each one.
 */
import { navOf } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { registerPush } from '@/platform/push';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { enterRole } from './roles';

// The factory stands in for the whole module, so no real registration runs and the id is known.
jest.mock('@/platform/push', () => ({ registerPush: jest.fn(async () => 'phone-7') }));

const open = jest.fn();
/**
 * open comes after the spread and so replaces the real one; calls are recorded and no screen
 * opens.
 */
const nav = { ...navOf(() => true), open };

/** The server's next replies: data, or the state of a refusal. */
function answer(...replies: (object | number)[]) {
  // Replies are used up in the order given. An object becomes the data of a state 200 reply, while
  // a number such as 500 becomes a reply with that state and no data.
  const get = jest.spyOn(HttpClient, 'get');
  for (const reply of replies) {
    const whole = typeof reply === 'number' ? { state: reply } : { state: 200, data: reply };
    get.mockResolvedValueOnce(whole as never);
  }
  return get;
}

beforeEach(async () => {
  // This forgets recorded calls but keeps implementations, so registerPush still gives 'phone-7'.
  // Emptying the storage below also removes a deviceId saved by an earlier test.
  jest.clearAllMocks();
  await DeviceStorage.deleteAlls();
});

const [station, errand, freight] = ['申请使用服务站', '申请使用跑腿', '申请使用同城快送'];
const unfinished = { applyState: 0, continueSubmit: 1 };
const refused = { applyState: 4, approvalRecommend: '照片模糊' };
const summary = { workStatus: 0 };
/**
 * Shared by the refusal rows; the row for recordState 4 overrides approvalRecommend with '', as
 * its reply holds none.
 */
const failed = { status: '审核失败', approvalRecommend: '照片模糊' };

test.each<[id: string | number, replies: (object | number)[], opened?: unknown[]]>([
  ['1', [unfinished], ['ApplyServiceStationPage', { title: station, serviceStationData: unfinished }]],
  [1, [{ applyState: 1, continueSubmit: 0 }], ['AuditingPage', { title: station, status: '审核中' }]],
  ['1', [{ applyState: '3' }], ['ServiceStationEnter']],
  ['1', [refused], ['AuditingPage', { title: station, ...failed, serviceStationData: refused }]],
  ['1', [{ applyState: 2 }]],
  ['2', [], ['HousingResourcePage']],
  ['3', [{ riderName: '周' }], ['ApplyErrandPage', { data: { riderName: '周' } }]],
  ['3', [{ applyState: 0 }], ['AuditingPage', { title: errand, status: '审核中' }]],
  ['3', [{ applyState: '3' }, summary], ['FastSendOrderList', { data: summary, source: 'e_d' }]],
  ['3', [refused], ['AuditingPage', { title: errand, ...failed, data: refused }]],
  ['3', [{ applyState: 2 }]],
  ['3', [500]],
  ['4', [{ recordState: null }], ['ApplyFastSend', { data: { recordState: null } }]],
  ['4', [{ recordState: 1 }], ['AuditingPage', { title: freight, status: '审核中' }]],
  ['4', [{ recordState: 3 }, summary], ['FastSendOrderList', { data: summary, source: 'f_d' }]],
  ['4', [{ recordState: 3 }, 500]],
  ['4', [{ recordState: 4 }], ['AuditingPage', { title: freight, ...failed, approvalRecommend: '', data: { recordState: 4 } }]],
  ['5', [{ applyProgress: 5 }], ['IncomeInformationPage']],
  ['5', [{ applyProgress: 0 }], ['RecruitmentOperationsPage', { applyProgress: 0 }]],
  ['6', [{ applyProgress: 5 }], ['LogisticsIncomePage']],
  ['6', [{ applyProgress: 6 }], ['LogisticsBrokerHome', { applyProgress: 6 }]],
])('tile %p, answered %j', async (id, replies, opened = undefined) => {
  // The default on opened keeps it out of the function's length, which jest compares with the row
  // to decide whether to pass a done callback. Without it, a row that expects no screen would get
  // that callback as opened.
  const get = answer(...replies);
  await enterRole(nav, { id });
  // Also proves that the queued replies were used up, so none is left for the next row.
  expect(get).toHaveBeenCalledTimes(replies.length);
  // Compares the full list of calls, so a second screen fails the row, and a row without opened
  // demands that none was opened.
  expect(jest.mocked(open).mock.calls).toEqual(opened ? [opened] : []);
}); // prettier-ignore

test('a station of one’s own opens unasked, and an unknown role says so', async () => {
  // Nothing is queued, since neither tile may send a request: the first is the user's own station,
  // the second an id without a role.
  const get = answer();
  const toast = jest.spyOn(ToastComponent, 'show').mockReturnValue();
  await enterRole(nav, { id: '1', isOwn: 1 });
  await enterRole(nav, { id: '7' });
  expect(get).not.toHaveBeenCalled();
  expect(jest.mocked(open).mock.calls).toEqual([['ServiceStationEnter']]);
  expect(toast).toHaveBeenCalledWith('此功能暂未开放，敬请期待哦～');
});

test.each([
  ['1', 500, ['addHouse1', 'userInfo']],
  ['1', 4, []],
  ['2', 0, ['serviceStationData', 'userInfo']],
])('tile %s with state %i leaves %j stored', async (id, state, kept) => {
  // All three keys are seeded, so the rows show what a tile removes. Tile 1 drops
  // serviceStationData even on state 500 and drops userInfo and addHouse1 too on state 4; tile 2
  // drops only addHouse1.
  for (const key of ['addHouse1', 'serviceStationData', 'userInfo'])
    await DeviceStorage.save(key, {});
  // A lasting reply, not a queued one, so it doesn't matter here how many requests a tile makes.
  jest.spyOn(HttpClient, 'get').mockResolvedValue({ state } as never);
  await enterRole(nav, { id });
  // Sorted because the order in which storage lists its keys is not what is tested.
  expect((await DeviceStorage.getAllKeys()).sort()).toEqual(kept);
});

test('a rider’s phone is registered for push once, before the hall opens', async () => {
  // One empty reply for each of the two tiles entered below.
  answer({}, {});
  await enterRole(nav, { id: '3' });
  expect(await DeviceStorage.get('deviceId')).toBe('phone-7');
  // The deviceId saved by the first tile is still stored, so entering a second role must not
  // register the phone again.
  await enterRole(nav, { id: '4' });
  expect(registerPush).toHaveBeenCalledTimes(1);
});
