/*
 * Checks where notifications and share codes lead, with navigation mocked so that calls are
 * recorded and no screen opens. Calls are cleared before each test, as the mocks are shared.
 */
import { isSigningIn, open, push } from '@/core/navigation';
import { navOf } from '@/core/navigation/useNav';
import { offerOf } from './friendsShare';
import { openPushed } from './pushRoutes';

jest.mock('@/core/navigation');
beforeEach(() => jest.clearAllMocks());

const shared = { shareUserId: '10002', shareDesc: '来看看' };

// A row without a route expects no call at all: 0312 opens only when cancelled, 0645 with whatever
// event, and 0145 never.
test.each<[string?, string?, string?, object?]>([
  ['0312', 'DELIVERY_USER_ORDER_CANCELED', 'FastSendOrderMap_c', { orderStatus: 0 }],
  ['0312', 'DELIVERY_ORDER_TAKEN', undefined],
  ['0645', 'ANYTHING', 'ErrandOrderDetails'],
  ['0145', 'DELIVERY_USER_ORDER_CANCELED', undefined],
  [undefined, 'DELIVERY_USER_ORDER_CANCELED', undefined],
])('a notification about order %s, %s opens %s', (orderNum, eventType, route, more = {}) => {
  openPushed({ orderNum, eventType });
  expect(jest.mocked(open).mock.calls).toEqual(route ? [[route, { orderNum, ...more }]] : []);
});

test('no notification covers the sign-in', () => {
  // Holds for one call only, so the sign-in doesn't last into later tests.
  jest.mocked(isSigningIn).mockReturnValueOnce(true);
  openPushed({ orderNum: '0645' });
  expect(open).not.toHaveBeenCalled();
});

test.each([
  [
    { businessCode: 1, followCloudStoreCodeDto: { ...shared, cloudStoreId: '7' } },
    ['MyCloudPage', { userId: '7' }],
  ],
  [
    { businessCode: '1.2', shareCloudStoreNewsCodeDto: { ...shared, newsId: '8' } },
    ['InformationDetailsPage', { newsId: '8' }],
  ],
  [
    { businessCode: 1.1, shareStoreProductCodeDto: { ...shared, productId: '9' } },
    ['ProductDetails', { productId: '9', cloudStoreId: '' }],
  ],
  [{ businessCode: 2 }, undefined],
])('the share code %j opens %j', (content, route) => {
  // An unknown code gives no offer, and the optional call then does nothing.
  offerOf(
    navOf(() => true),
    content,
    (newsId) => open('InformationDetailsPage', { newsId }),
  )?.open();
  // Products are pushed and the others opened, so both mocks are gathered.
  const opened = [...jest.mocked(open).mock.calls, ...jest.mocked(push).mock.calls];
  expect(opened).toEqual(route ? [route] : []);
});
