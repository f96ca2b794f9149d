import type { Path } from '@/api';
import { roles } from '@/api/common/roles';
import { deliveryRoles } from '@/api/delivery/delivery';
import { ErrandOrderStatus as errandIs } from '@/api/delivery/errands';
import { FastSendOrderStatus as freightIs } from '@/api/delivery/freightOrders';
import { orderStates } from '@/api/shopping/orders';
import { errand, freight, last, order, waitingParcel } from '@/tools/sheet/finds';
import { seededHouses } from './areas/renting/seedHouses';
import { addressesOf } from './books/addresses';
import { billsOf } from './books/delivery/bills';
import { personOf } from './books/people';
import { ids, type Resident } from './books/residents';
import { asUser, sameSubject } from './books/roles';
import { otherSide } from './books/social/chats';
import { handlers } from './handlers';
import { Refusal } from './server/call';
import { createTown, type Town } from './town';

function ask(town: Town, who: Resident | undefined, path: Path, params: object) {
  const handler = handlers[path] as (town: Town, call: object) => unknown;
  return handler(town, { params, user: who && personOf(town, ids[who]), say: () => undefined });
}

const firstPage = { pageNum: '1', pageSize: '50' };

const unpaid = (town: Town) => order(town, 'customer', orderStates.unpaid);
const address = (town: Town) => ({ id: addressesOf(town, ids.customer)[0]!.id });
const parcel = (town: Town) => ({ orderNum: waitingParcel(town).orderNum, userRole: '0' });
const house = () => ({ id: seededHouses.onOffer });
const sale = (town: Town) => order(town, 'sale', orderStates.paid);
const trip = (town: Town) => freight(town, freightIs.taken);
const driversTrip = (town: Town) => ({ ...trip(town), userRole: deliveryRoles.provider });
const vehicle = (town: Town) => ({
  id: last(town.vehicles, ({ ownerId }) => ownerId === ids.driver).id,
});

function bill(town: Town) {
  const company = last(town.companies, ({ ownerId }) => ownerId === ids.companyOwner);
  return { ...firstPage, enterpriseBillNum: billsOf(town, company)[0]!.num };
}

function talk(town: Town) {
  const me = asUser(ids.customer, roles.customer);
  const chat = last(town.chats, ({ sides }) => sides.some((side) => sameSubject(side, me)));
  const { role, subjectId } = otherSide(chat, me);
  const other = { otherPartyUserRole: role, otherPartySubjectId: subjectId };
  return { ...firstPage, ...other, userRole: me.role, userSubjectId: me.subjectId };
}

type Case = [Path, owner: Resident, stranger: Resident, (town: Town) => object];

// The stranger has the owner's role where there is one, so that it is the record that is refused.
test.each<Case>([
  ['order/detail/userProductOrderDetail', 'customer', 'secondCustomer', unpaid],
  ['pay/cashierInit', 'customer', 'secondCustomer', unpaid],
  ['user/address/delUserAddress/:id', 'customer', 'secondCustomer', address],
  ['order/detail/collectionExpressOrderDetail', 'customer', 'secondCustomer', parcel],
  ['chatMessage/userConversation', 'customer', 'secondCustomer', talk],
  ['order/detail/deliveryOrderDetailInfo', 'customer', 'secondCustomer', trip],
  ['order/status/reachStartPoint', 'driver', 'secondDriver', trip],
  ['vehicle/info/editVehicleInfoInit', 'driver', 'secondDriver', vehicle],
  ['houseLandlord/getHouseServiceStationInfo/:id', 'landlord', 'pending', house],
  ['order/status/deliveryEnterpriseBillDetail', 'companyOwner', 'overdueOwner', bill],
  ['order/detail/serviceStationOrderDetail', 'keeper', 'secondKeeper', sale],
  ['station/shortMessageInfo/:id', 'keeper', 'secondKeeper', () => ({ id: '7006' })],
])('%s answers the %s, but neither the %s nor a visitor', (path, owner, stranger, paramsIn) => {
  const town = createTown();
  const params = paramsIn(town);
  expect(() => ask(town, stranger, path, params)).toThrow(Refusal);
  expect(() => ask(town, undefined, path, params)).toThrow(Refusal);
  expect(() => ask(town, owner, path, params)).not.toThrow();
});

const reachable = /"1[3-9]\d{9}"|driverAddress/;

test.each<[Path, Resident, (town: Town) => object]>([
  ['order/grab/newDeliveryOrderList', 'secondDriver', () => firstPage],
  ['order/detail/deliveryOrderDetailInfo', 'secondDriver', driversTrip],
  ['order/detail/deliveryOrderDetailSimpleInfo', 'secondDriver', driversTrip],
  [
    'order/bargain/deliveryOrderBargainInit',
    'secondDriver',
    (town) => freight(town, freightIs.bargaining),
  ],
  ['order/grab/newErrandOrderList', 'rider', () => firstPage],
  ['order/detail/riderErrandOrderDetail', 'rider', (town) => errand(town, errandIs.open)],
])('%s shows the %s an order, but no way to reach its people', (path, who, paramsIn) => {
  const town = createTown();
  const reply = JSON.stringify(ask(town, who, path, paramsIn(town)));
  expect(reply).toContain('detailAddress');
  expect(reply).not.toMatch(reachable);
});

test('the driver who took an order can call its owner and its receiver', () => {
  const town = createTown();
  expect(
    ask(town, 'driver', 'order/detail/deliveryOrderDetailInfo', driversTrip(town)),
  ).toMatchObject({
    deliveryOrderUserDto: { phoneNumber: '13800000001' },
    receiverPhoneNumber: expect.stringMatching(/^1\d{10}$/),
  });
});
