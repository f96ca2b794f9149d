/*
 * Tests what `useShareCode` tells the user after a copy that worked and one that failed, by
 * pressing a button in a small host component with the clipboard mocked.
 */
import { render, screen } from '@testing-library/react-native';

import { AppFrame } from '@/app/AppFrame';
import { Text } from '@/core/look/Text';
import { writeClipboard } from '@/platform/clipboard';
import { press, see } from '@/tests/person';
import { useShareCode } from './useShareCode';

jest.mock('@/platform/clipboard');

function Post() {
  const { share, dialog } = useShareCode('口令已复制');
  const ask = async () => ({ state: 200, message: '', data: 'hi:/tvq7' }) as const;
  return (
    <>
      <Text onPress={() => share(ask)}>分享</Text>
      {dialog}
    </>
  );
}

test.each([true, false])('a code is called copied only if it was: %s', async (copied) => {
  jest.mocked(writeClipboard).mockResolvedValue(copied);
  render(<Post />, { wrapper: AppFrame });
  await press('分享');
  await see('hi:/tvq7');
  // Whether each text is on screen: the toast first, the dialog's failure title second. Exactly
  // one of them may be there.
  const told = ['口令已复制', /^复制失败/].map((text) => !!screen.queryByText(text));
  expect(told).toEqual([copied, !copied]);
});
