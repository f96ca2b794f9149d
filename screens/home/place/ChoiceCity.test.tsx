import { planNext } from '@/sandbox/server/door';
import { openRoute } from '@/tests/openRoute';
import { press, see } from '@/tests/person';

test("a province whose cities didn't come is asked again by another tap", async () => {
  const { town } = await openRoute('ChoiceCity', { source: 'home' });
  planNext(town, { path: 'area/citySimpleInfo', drop: true });
  await press('河北省');
  await see(/网络连接错误/);
  await press('河北省');
  await see('石家庄市');
});
