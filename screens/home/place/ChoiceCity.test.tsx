import { waitFor } from '@testing-library/react-native';

import { readLocation } from '@/core/storage/locationRecords';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { press, see } from '@/tests/person';

test('the city that is tapped becomes that of the home', async () => {
  await openRoute('ChoiceCity', { source: 'home' });
  await press('河北省');
  await press('唐山市');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(await readLocation('adcodeHome')).toMatchObject({
    homeProvinceName: '河北省',
    homeCityName: '唐山市',
  });
});

test("a province whose cities didn't come is asked again by another tap", async () => {
  const { town } = await openRoute('ChoiceCity', { source: 'home' });
  planNext(town, { path: 'area/citySimpleInfo', drop: true });
  await press('河北省');
  await see(/网络连接错误/);
  await press('河北省');
  await see('石家庄市');
});
