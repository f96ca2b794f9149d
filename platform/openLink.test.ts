/*
 * Checks which addresses reach the system's `openURL`, replaced by a mock here, and what
 * `openLink` answers when that call fails.
 */
import { Linking } from 'react-native';

import { openLink } from './openLink';

test.each([
  ['https://files.example/账单.pdf', true],
  ['javascript:alert(1)', false],
  ['intent://scan#Intent;end', false],
  ['', false],
])('"%s" is opened: %s', async (address, opened) => {
  // Calls from an earlier row are cleared, or the first row's would count in the second.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  expect(await openLink(address)).toBe(opened);
  expect(openURL).toHaveBeenCalledTimes(opened ? 1 : 0);
});

test('an address that nothing on the phone opens is told as such', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  expect(await openLink('https://files.example/')).toBe(false);
});
