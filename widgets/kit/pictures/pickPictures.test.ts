/*
 * Runs `pickPictures` with the Expo modules replaced, to check which data URIs come back, that the
 * keyboard closes first, and what becomes of pictures over the limit. The picker mock decides what
 * was chosen, and each test sets its answer first. The other two mocks give fixed base64 texts, so
 * a result tells whether a file was read as it is (`file`) or rendered anew (`redrawn`).
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Keyboard } from 'react-native';

import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { pickPictures } from './pickPictures';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: class {
    base64 = async () => 'file';
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: () => ({
      renderAsync: async () => ({ saveAsync: async () => ({ base64: 'redrawn' }) }),
    }),
  },
}));

// A picture without a type goes the way of HEIC: it is redrawn as JPEG.
test.each([
  ['image/jpeg', 'data:image/jpeg;base64,file'],
  ['image/gif', 'data:image/gif;base64,file'],
  ['image/heic', 'data:image/jpeg;base64,redrawn'],
  [undefined, 'data:image/jpeg;base64,redrawn'],
])('at full quality a file of type %s travels as %s', async (mimeType, sent) => {
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValue({ canceled: false, assets: [{ uri: 'a', width: 4, height: 3, mimeType }] });
  expect(await pickPictures({ quality: 1 })).toEqual([sent]);
});

test('the keyboard has left before the picker opens', async () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('keyboard'));
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    steps.push('picker');
    return { canceled: true, assets: null };
  });
  await pickPictures();
  expect(steps).toEqual(['keyboard', 'picker']);
});

test.each([
  [false, ['data:image/gif;base64,file']],
  [true, []],
])('one picture that is too large refuses all: %s', async (allOrNone, taken) => {
  const assets = ['image/jpeg', 'image/gif'].map((mimeType) => ({
    ...{ uri: 'a', width: 4, height: 3, mimeType },
  }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  const told = jest.spyOn(ToastComponent, 'show');
  // The GIF's URI has 26 characters, exactly the limit, and passes because the check is `<=`; the
  // JPEG's has 27 and is refused.
  const limit = 'data:image/gif;base64,file'.length / 1024 / 1024;
  expect(await pickPictures({ count: 2, quality: 1, limit, allOrNone })).toEqual(taken);
  expect(told).toHaveBeenCalledWith(expect.stringContaining('图片太大'));
});
