/*
 * Checks that a change whose reply is lost is still shown as done, without being sent twice. Each
 * enter function brings a page to the point just before the deciding press and returns the town;
 * the test then plans the loss and presses the button itself. The plan has to come between the
 * two, so that it meets the request that the press sends.
 */
import { act } from '@testing-library/react-native';

import { orderStates } from '@/api/shopping/orders';
import { navigationRef, push } from '@/core/navigation';
import { ordersOfCustomer } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs } from '@/tests/openRoute';
import { asked, press, pressUnseen, see, type } from '@/tests/person';

async function enterAddress() {
  const { town } = await openRoute('AddressAdministrationPage', { source: 2, source3: 'my' });
  await press('新建地址');
  await type('请输入收货人姓名', '李四');
  await type('请输入联系方式', '13900002222');
  for (const name of ['请选择所在地区', '上海市', '黄浦区', '外滩街道']) await press(name);
  await type(/请输入详细地址信息/, '中山东一路12号');
  return town;
}

async function editAddress() {
  const { town } = await openRoute('AddressAdministrationPage', { source: 2, source3: 'my' });
  await press('编辑');
  await type('请输入联系方式', '13900002222');
  return town;
}

/**
 * Stops in the address book, opened from an unpaid order. The tests then pick the new address
 * there by its street.
 */
async function changeOrder() {
  const { town } = await openRoute(neutral);
  const { orderNum } = ordersOfCustomer(town, ids.customer).find(
    ({ status }) => status === orderStates.unpaid,
  )!;
  await act(async () => push('OrderDetailsPage', { orderNum }));
  await press('修改地址');
  return town;
}

async function enterHandOver() {
  const { town } = await openRouteAs('13800000004', 'SearchResultPage', {
    expressOrderType: 1,
    checkHistory: 0,
  });
  // Takes the last parcel with status 12, since 一键揽件 has to be on offer for the one that is found.
  await type('请输入寄件码', town.parcels.findLast(({ status }) => status === 12)!.markingCode);
  await press('一键揽件');
  await type('请输入快递单号', 'SF1');
  await type('请输入揽件员姓名', '吴俊杰');
  await type('请输入揽件员联系方式', '15868120300');
  return town;
}

async function enterDeposit() {
  const { town } = await openRouteAs('13800000004', 'DepositPage', { title: '快递存放' });
  await type('请输入快递单号', 'SF1');
  await type('请输入收件人手机号码', '15868120300');
  await type('请输入收件人姓名', '吴俊杰');
  for (const row of ['请选择快递公司', '顺丰速运', '保存', '请选择物品类型', '文件', '保存'])
    await press(row);
  await press('请选择放置区域');
  await press('确定');
  // The chosen area has to show before typing goes on, which proves that the picker's choice was
  // taken over.
  await see('C区');
  await type('请输入指示夹编号', '12345678');
  return town;
}

const saveAddress = 'user/address/saveOrUpdateUserAddress';

// Each row gives a name, the steps before the press, the path whose reply is lost, the button, and
// the text that proves the change was found.
test.each([
  ['a new address', enterAddress, saveAddress, '保存', '收货人：李四'],
  ['an edited address', editAddress, saveAddress, '保存', '13900002222'],
  [
    "an order's new address",
    changeOrder,
    'order/address/userOrderAddressUpdate',
    /玉林西路/,
    '陈建国 13800000002',
  ],
  ['a deposit', enterDeposit, 'order/create/express/collection', '保存', '存放成功'],
  ['a hand-over', enterHandOver, 'order/status/stationPackagePieces', '确定', '揽件成功'],
])('%s is found done when its reply is lost', async (_, enter, path, button, shows) => {
  const town = await enter();
  planNext(town, { path, lose: true });
  await press(button);
  await see(shows);
  // One request in all: the loss is made good by looking, not by sending again.
  expect(asked(town, path)).toHaveLength(1);
});

test('an order whose new address can be seen nowhere is loaded when the book is left', async () => {
  const town = await changeOrder();
  const details = 'order/detail/userProductOrderDetail';
  // The details are named too, as they are where the new address would otherwise have been seen.
  await pressUnseen(/玉林西路/, town, 'order/address/userOrderAddressUpdate', details);
  await act(async () => navigationRef.goBack());
  await see('陈建国 13800000002');
});

test('a hand-over that arrived unseen holds, and who corrects it is told so', async () => {
  const town = await enterHandOver();
  const details = 'order/detail/substituteExpressOrderDetail';
  await pressUnseen('确定', town, 'order/status/stationPackagePieces', details);
  // The town already holds SF1 from the unseen request, so YT2000 is a correction that comes too
  // late and mustn't pass for saved.
  await type('请输入快递单号', 'YT2000');
  await press('确定');
  await see('之前已提交成功，本次修改未生效');
});
