/*
 * Checks the station's dashboard and its income page against the sandbox town, and the town's own
 * income sums as well. The screen tests open a route as a certain user, press what a person would
 * press, and compare the screen or the recorded requests with the town's books. Expected numbers
 * are mostly worked out from those books, so they hold when the seeded data changes. Failures are
 * planned on the town's server before the request that is to meet them.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { daysOfPeriod, incomeOn } from '@/sandbox/areas/station/income';
import { yuan } from '@/sandbox/books/money';
import { refundOrder } from '@/sandbox/books/orders/moves';
import { dueCentsOf, salesOf } from '@/sandbox/books/orders/order';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { asOf, day, dayOf, momentOf, monthOf } from '@/sandbox/books/time';
import { act as tell, planNext } from '@/sandbox/server/door';
import { createTown } from '@/sandbox/town';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, press, reads, see, sent } from '@/tests/person';

const figures = 'order/status/getStationAppInformation';
const prompt = 'commonMessage/serviceStationMessagePrompt';
const analysis = 'order/status/serviceStationAppDataAnalysis';
const paramsInFront = () => navigationRef.getCurrentRoute()?.params;
const goBack = () => act(async () => navigationRef.goBack());

test('a counter opens its list, and follows what happened there', async () => {
  const { town } = await openRouteAs('13800000004', 'ServiceStationEnter');
  const paid = salesOf(town, '7006').filter(({ status }) => status === 1);
  // Looks inside the one counter, as the same number may well stand in another one too.
  const counted = async (number: number) =>
    within(await screen.findByTestId('consignment')).findByText(String(number));
  // The counter for orders to be sent must equal the station's sales with status 1 in the books.
  await counted(paid.length);
  await press(/^已完成/);
  expect(routeInFront()).toBe('SaleOrderListPage');
  expect(paramsInFront()).toMatchObject({ index: 4, orderStatus: 4 });
  await see('交易成功');
  await goBack();

  await press(/^待发货/);
  await press('自己配送');
  await press('确定');
  await see('已开始配送');
  await goBack();
  // One order has gone out for delivery, so going back must show one less, without any pull to
  // refresh.
  await counted(paid.length - 1);

  // Asks the same endpoint directly, after the delivery, so the card is compared with what the
  // server says now.
  const { data } = await HttpClient.get(figures, {});
  await reads({
    '上月销售额（元）': data!.salesOfLastMonth!,
    销售额环比: data!.monthOnMonthSales!,
    本月订单量: String(data!.orderQuantityOfThisMonth),
  });
  // The ids come from the loaded figures, so this also shows that the entries pass them on. The
  // after-sale counter has params of its own, hence the loose match at the end.
  const own = { serviceStationId: '7006', lifeCircleId: '9006', source: 'ServiceStation' };
  await leadsTo([
    ['快递服务', 'ExpressPage', own],
    ['租房服务', 'HouseServiceStationPage', own],
    ['店铺管理', 'StoreManagementPage', own],
    ['商品管理', 'GoodsAdministrationPage', own],
    ['盘库管理', 'StocktakingListPage', own],
    ['数据分析', 'DataHomePage', own],
    ['合作快递', 'CourierHomePage', own],
    ['生活圈管理', 'LifeCircleHomePage', own],
    ['短信充值', 'SmsUpPage', own],
    ['员工管理', 'StaffHomePage', own],
    [/^退换\/售后/, 'AfterSaleOrderListPage', expect.anything()],
  ]);
});

test('the dot goes once the messages are read', async () => {
  const { town } = await openRouteAs('13800000004', 'ServiceStationEnter');
  await screen.findByTestId('unread');
  // The request holds the four message types as one string in ascending order, not as a list.
  expect(await sent(town, prompt)).toMatchObject({ messageTypeSet: '0,3,4,5', chatRoleList: '5' });
  await press('消息中心');
  await press('已读');
  await sent(town, 'commonMessage/readMessage');
  await goBack();
  await gone(() => screen.queryByTestId('unread'));
});

test('without its figures the dashboard still leads on, and shows the dot', async () => {
  // Starts on another screen, so that the message and the failure are in place before the
  // dashboard sends its first requests.
  const { town } = await openRouteAs('13800000009', 'SettingPage');
  tell(town, { do: 'announce' });
  planNext(town, { path: figures, state: 500, delay: 50 });
  await act(async () => open('ServiceStationEnter'));
  await screen.findByTestId('unread');
  await see('未营业');
  // This entry is missing without figures, whereas the one for the analysis must be there and
  // work.
  expect(screen.queryByText('生活圈管理')).toBeNull();
  await press('数据分析');
  expect(routeInFront()).toBe('DataHomePage');
});

test('a period is asked for once, and a chosen month travels on with the others', async () => {
  const { town } = await openRouteAs('13800000004', 'DataHomePage');
  await see('商品销售');
  // Period 0 needs no month, hence the empty string; the page's first load is compared with the
  // same sum made from the books.
  const week = incomeOn(town, findStation(town, '7006'), daysOfPeriod(town, 0, ''));
  await see(`￥${week.incomeStatisticsList![0]!.amountOfMoney}`);
  // Looks for the label of the last day in the line chart: a date such as 03-09, then the income
  // as a bare number, since Number turns 12.50 into 12.5.
  await screen.findByLabelText(
    new RegExp(`\\d\\d-\\d\\d ${Number(week.dailyIncomeDtoList!.at(-1))}$`),
  );
  await press('近7日');
  await press('自定义');
  await press('取消');
  expect(screen.getByRole('tab', { name: '自定义' })).toBeSelected();
  // Neither the press on the tab already marked nor the cancelled picker may cause a request, so
  // the first load is still the only one.
  expect(asked(town, analysis).map(({ params }) => params)).toMatchObject([
    { collation: '0', moth: '', year: '' },
  ]);

  // Waits until the picker has closed, or the next press could find the old button.
  await gone('确定');
  await press('自定义');
  await press('确定');
  const [year, moth] = monthOf(town.now()).split('-');
  await see(`${year}年${Number(moth)}月`);
  await press('近30日');
  // Three requests in all: the week on opening, the chosen month, and now the 30 days. The last
  // one still carries the month's year and moth.
  await waitFor(() => expect(asked(town, analysis)).toHaveLength(3));
  expect(await sent(town, analysis)).toMatchObject({ collation: '1', moth, year });
});

test('income is what a sale brought in on its day, less what was refunded later', () => {
  const town = createTown();
  const station = findStation(town, '7006');
  // The sale is placed on a leap day, which also tests the length of that February. The refund
  // comes after asOf has ended, so it belongs to a later time than the sale.
  const sold = asOf(town, momentOf('2020-02-29 12:00'), () =>
    seedOrder(town, { buyer: ids.customer, sellerId: station.id, daysAgo: 0, status: 3 }),
  );
  refundOrder(town, sold, 100);
  const february = incomeOn(town, station, daysOfPeriod(town, 2, '2020-02'));
  // Amounts are counted in cents, so 100 stands for one yuan less.
  const kept = yuan(dueCentsOf(sold) - 100);
  // 28 days without income and the 29th with the rest: the refund lowers the day of the sale and
  // not the day it was made.
  expect(february.dailyIncomeDtoList).toEqual([...Array(28).fill('0.00'), kept]);
  expect(february.incomeStatisticsList?.[0]).toMatchObject({ percent: '100.00%' });
  // The 30 days include today, so the first of them lies 29 days back.
  expect(daysOfPeriod(town, 1, '')[0]).toBe(dayOf(town.now() - 29 * day));
});
