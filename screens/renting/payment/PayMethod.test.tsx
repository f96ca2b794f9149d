/*
 * Drives the payment screen as a person would: one test checks which method reaches the server,
 * the other how the dates and the term affect each other.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { fieldsOf, timeOf } from '@/core/format/dates';
import { dayOf } from '@/sandbox/books/time';
import { openRoute } from '@/tests/openRoute';
import { press, see, sent, turnTo } from '@/tests/person';

test.each([
  ['微信支付', 1],
  ['支付宝', 2],
])('the rent is paid by %s, as it was chosen last', async (method, payMethod) => {
  const { town } = await openRoute('PayMethod', { orderNum: '07' });
  // Both methods are pressed before the wanted one, so only the last press may count.
  for (const label of ['支付宝', '微信支付', method, '确认支付']) await press(label);
  expect(await sent(town, 'pay/prePay')).toMatchObject({ orderNum: '07', payMethod });
});

test('a term says when it ends, and another end is a term of its own', async () => {
  const { town } = await openRoute('PayMethod', { orderNum: '07' });
  await press('年租');
  const { year: thisYear, month, day } = fieldsOf(town.now());
  await press(dayOf(town.now()));
  // If today is 2027-03-05, the start moves to 2028-03-05 and the year's term puts the end at
  // 2029-03-05. Turning the end to 2030 no longer fits that term, so "其他" gets checked.
  const year = thisYear + 1;
  await turnTo(`${year}年`);
  await press('确定');
  const end = dayOf(timeOf(year + 1, month, day));
  await press(end);
  await turnTo(`${year + 2}年`);
  await press('确定');
  await see(end.replace(`${year + 1}`, `${year + 2}`));
  await waitFor(() => expect(screen.getByRole('radio', { name: '其他' })).toBeChecked());
});
