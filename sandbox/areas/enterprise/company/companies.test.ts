import type { DataOf, Path } from '@/api';
import { seedFreightOrder } from '@/sandbox/areas/freight/seeds';
import { companyOf } from '@/sandbox/books/companies';
import { decide } from '@/sandbox/books/delivery/arbitration';
import { billsOf, isOverdue, unpaidBillsOf } from '@/sandbox/books/delivery/bills';
import { cancelFreight, freightStatus as is } from '@/sandbox/books/delivery/freightOrders';
import { payingCompanyOf, repaymentOf } from '@/sandbox/books/delivery/rides';
import { balanceOf } from '@/sandbox/books/money';
import { dueUnder, pay, payMethods } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import { asOf, momentOf } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import { act } from '@/sandbox/server/door';
import { createTown, type Town } from '@/sandbox/town';

const owner = ids.companyOwner;
const firstPage = { pageNum: 1, pageSize: 10 };

let town: Town;
beforeEach(() => {
  town = createTown();
  // Clear of a month's end, and of the seeded bills.
  town.moveClock(momentOf('2041-12-10 09:00') - town.now());
  for (const { num } of unpaidBillsOf(town, company())) pay(town, owner, num, payMethods.weChat);
});

function as<P extends Path>(userId: string, path: P, params: object = {}) {
  const handler = handlers[path] as (town: Town, call: object) => DataOf<P>;
  return handler(town, { params, user: personOf(town, userId) });
}

const company = () => companyOf(town, owner)!;
const ride = (status: number, ownerId = owner) =>
  seedFreightOrder(town, { companyId: company().id, ownerId, status, ago: 0 });
const due = (num = '') => dueUnder(town, owner, num).cents;

test('a bill follows its rides until it is paid; the next ride opens another', () => {
  const [first, second] = [ride(is.done), ride(is.open, ids.companyStaff)];
  const num = first.billNum!;
  expect([num.slice(0, 2), second.billNum]).toEqual(['09', num]);
  expect(due(num)).toBe(first.cents + second.cents);
  cancelFreight(town, second, ids.companyStaff, '不用了');
  expect(due(num)).toBe(first.cents);

  pay(town, owner, num, payMethods.weChat);
  expect(() => due(num)).toThrow('订单已支付');
  const third = ride(is.open);
  expect(billsOf(town, company()).slice(0, 2)).toMatchObject([
    { num: third.billNum, paid: false, cents: third.cents },
    { num, paid: true, cents: first.cents },
  ]);
  cancelFreight(town, third, owner, '不用了');
  expect(() => due(third.billNum)).toThrow('订单已关闭');
});

test('what a paid bill loses by a cancellation or a verdict goes back to the owner', () => {
  const [open, disputed] = [ride(is.open, ids.companyStaff), ride(is.disputed)];
  pay(town, owner, open.billNum!, payMethods.weChat);
  cancelFreight(town, open, ids.companyStaff, '不用了');
  decide(town, disputed, disputed.cents - 700, '减免');
  expect([owner, ids.companyStaff].map((id) => balanceOf(town, id))).toEqual([open.cents + 700, 0]);
});

test.each([
  ['2042-01-13 12:00', false, 2],
  ['2042-01-15 23:59', false, 0],
  ['2042-01-16 00:00', true, 1],
  ['2042-01-25 12:00', true, 10],
])("December's bill on %s: overdue %s, %i days", (time, settlementLate, days) => {
  ride(is.done);
  asOf(town, momentOf(time), () => {
    expect(isOverdue(town, company())).toBe(settlementLate);
    expect(repaymentOf(town, company(), '2041-12')).toEqual({
      settlementComplete: false,
      settlementLate,
      days,
    });
    expect(repaymentOf(town, company(), '2041-11').settlementComplete).toBe(true);
  });
});

test('the share goes to whoever is the broker when the ride ends', () => {
  const other = town.brokers.find(({ userId }) => userId !== ids.broker)!.userId;
  const balances = () => [ids.broker, other].map((id) => balanceOf(town, id));
  const [former, next] = balances() as [number, number];
  const { orderNum, cents } = ride(is.delivered);
  const update = 'delivery/enterprise/logisticsBroker/updateLogisticsBroker';
  expect(() => as(owner, update, { updateLogisticsBrokerId: ids.pending })).toThrow('不存在');
  as(owner, update, { updateLogisticsBrokerId: other });
  act(town, { do: 'advanceDelivery', orderNum });
  expect(balances()).toEqual([former, next + Math.round(cents / 20)]);
});

test('staff move only along the allowed ways, and stopped staff cannot order', () => {
  const path = 'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff';
  const member = company().staff[0]!;
  const moves = [0, 1, 2, 3].flatMap((state) =>
    [0, 1, 2, 3, 4].flatMap((manageType) => {
      Object.assign(member, { state });
      try {
        as(owner, path, { id: member.id, manageType });
        return `${state}>${member.state} ${!!payingCompanyOf(town, member.userId)}`;
      } catch {
        return [];
      }
    }),
  );
  expect(moves).toEqual(['0>1 true', '0>2 false', '1>3 false', '3>1 true']);
});

test("only the owner reads and changes, and only the own company's", () => {
  const params = {
    ...firstPage,
    id: company().staff[0]!.id,
    manageType: 3,
    enterpriseBillNum: billsOf(town, company())[0]!.num,
    updateLogisticsBrokerId: '0',
  };
  const ofOneRecord = [
    'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff',
    'order/status/deliveryEnterpriseStaffUseCarDetail',
    'order/status/deliveryEnterpriseBillDetail',
    'order/status/deliveryEnterpriseBillDownLoad',
  ] as const;
  for (const path of ofOneRecord)
    expect(() => as(ids.overdueOwner, path, params)).toThrow('不存在');
  for (const path of [
    ...ofOneRecord,
    'delivery/common/deliveryEnterpriseManageInit',
    'order/status/deliveryEnterpriseUseCarAnalysis',
    'order/detail/deliveryEnterpriseBill',
    'delivery/enterprise/staff/enterpriseStaffSearch',
    'delivery/enterprise/logisticsBroker/updateLogisticsBroker',
  ] as const) {
    expect(() => as(ids.companyStaff, path, params)).toThrow('您不是企业管理员');
  }
});

test("a bill's document shows a name as text, whatever it holds", () => {
  company().staff[0]!.name = '<script>x';
  const enterpriseBillNum = ride(is.done, ids.companyStaff).billNum;
  const address = as(owner, 'order/status/deliveryEnterpriseBillDownLoad', { enterpriseBillNum });
  expect(String(findPicture(town, address)!.body)).toContain('<td>&lt;script>x</td>');
});

test('someone who was stopped as staff certifies an own company', () => {
  const record = as(ids.refused, 'apply/deliveryEnterpriseApplyInit');
  const picture = record.businessLicenseUrl;
  const save = (fields: object) => () =>
    as(ids.companyStaff, 'apply/saveOrUpdateDeliveryEnterpriseApply', {
      ...record,
      ...{ id: '', deliveryEnterpriseAddressVo: record.deliveryEnterpriseAddressDto },
      ...{ businessLicenseCode: picture, holdPictureCode: picture },
      ...{ positivePictureCode: picture, negativePictureCode: picture },
      ...fields,
    });
  const standing = () =>
    as(ids.companyStaff, 'delivery/common/deliveryConsumerInit', { deliveryConsumerRole: '2' });
  company().staff[0]!.state = 3;

  expect(save({ id: record.id })).toThrow('申请不存在');
  expect(save({ holdPictureCode: 'img_shouchi' })).toThrow('图片不存在');
  expect(save({ enterpriseName: company().name })).toThrow('已被认证');
  save({})();
  expect(save({})).toThrow('审核中');
  expect(standing()).toMatchObject({ userRealRole: 1, applyState: 1, deliveryConsumerRole: 0 });
  act(town, { do: 'review', account: '13800000012', kind: 'company' });
  expect(standing()).toMatchObject({ applyState: 3, staffState: 1, deliveryConsumerRole: 1 });
  expect(companyOf(town, ids.companyStaff)).toMatchObject({
    name: record.enterpriseName,
    brokerId: ids.broker,
  });
});
