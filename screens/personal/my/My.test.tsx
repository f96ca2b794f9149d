/*
 * Walks from the personal pages to the screens behind their entries, then checks the one entry
 * that calls a number instead. Each row holds a label, a route and, where they are checked, its
 * params.
 */
import { callPhone } from '@/platform/callPhone';
import { servicePhone } from '@/sandbox/areas/personal/help/texts';
import { openRoute } from '@/tests/openRoute';
import { press, see, leadsTo } from '@/tests/person';

// Replaces callPhone with an empty mock, so that no call is made and the number can be inspected.
jest.mock('@/platform/callPhone');

test.each([
  [
    'Main',
    { tab: 'My' },
    [
      ['设置', 'SettingPage'],
      ['我的钱包', 'MyWalletPage'],
      ['购物车', 'ShoppingCartPage', { source: 'shoppingMall' }],
      ['地址管理', 'AddressAdministrationPage', { source: 2, source3: 'my' }],
      ['退换/售后', 'AfterSaleOrderList'],
      [/^我的消息/, 'MyMsgHomePage', { source: 'my' }],
      ['积分明细', 'IntegralDetails'],
      ['我的收藏', 'MyCollectPage'],
      ['关于我们', 'AboutUsPage'],
      ['Tavi租房', 'HousingResourcePage'],
    ],
  ],
  ['GradeCentre', undefined, [['补全信息', 'MyInformationPage']]],
  [
    'AboutUsPage',
    undefined,
    [
      ['公司介绍', 'CompanyIntroduction'],
      ['意见反馈', 'FeedbackPage'],
    ],
  ],
] as const)('what %s shows leads to its own page', async (from, params, rows) => {
  await openRoute(from, params as never);
  await leadsTo(rows);
});

test('the customer service is called', async () => {
  await openRoute('Main', { tab: 'My' });
  // The level name comes from the same data as the phone number, so the press waits until that has
  // arrived; before then My would call ''.
  await see('V3 白银会员');
  await press('我的客服');
  expect(callPhone).toHaveBeenCalledWith(servicePhone);
});
