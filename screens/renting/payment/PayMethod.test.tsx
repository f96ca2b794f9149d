import { openRoute } from '@/tests/openRoute';
import { press, sent } from '@/tests/person';

test.each([
  ['微信支付', 1],
  ['支付宝', 2],
])('the rent is paid by %s, as it was chosen last', async (method, payMethod) => {
  const { town } = await openRoute('PayMethod', { orderNum: '07' });
  for (const label of ['支付宝', '微信支付', method, '确认支付']) await press(label);
  expect(await sent(town, 'pay/prePay')).toMatchObject({ orderNum: '07', payMethod });
});
