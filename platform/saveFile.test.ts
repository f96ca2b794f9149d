import { savePicture, saveFile } from './saveFile';

const mockPhone = {
  download: jest.fn<Promise<object>, [from: string, to: object]>(),
  share: jest.fn<Promise<void>, [uri: string]>(async () => undefined),
  granted: true,
  albums: [] as string[],
  added: jest.fn(),
};

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache', document: 'document' },
  File: class {
    static downloadFileAsync(from: string, to: object): Promise<object> {
      return mockPhone.download(from, to);
    }
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
  },
}));
jest.mock('expo-sharing', () => ({
  isAvailableAsync: async () => true,
  shareAsync: (uri: string) => mockPhone.share(uri),
}));
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: async () => ({ granted: mockPhone.granted }),
  Album: {
    get: async (name: string) => (mockPhone.albums.includes(name) ? name : null),
    create: async (name: string, [uri]: string[]) => mockPhone.added(`new ${name}`, uri),
  },
  Asset: { create: async (uri: string, album: string) => mockPhone.added(album, uri) },
}));

beforeEach(() => {
  mockPhone.added.mockReset();
  mockPhone.download.mockReset().mockImplementation(async (_from, to) => to);
});

const address = 'https://example.com/7';

test.each([
  ['the first picture', true, [], 'saved', [['new Tavimo', 'cache/二维码.png']]],
  ['another', true, ['Tavimo'], 'saved', [['Tavimo', 'cache/二维码.png']]],
  ['one that may not be kept', false, [], 'refused', []],
])('%s is kept where the phone allows it', async (_, granted, albums, saving, added) => {
  Object.assign(mockPhone, { granted, albums });
  expect(await savePicture(address, '二维码.png')).toBe(saving);
  expect(mockPhone.added.mock.calls).toEqual(added);
});

test('a document keeps its name and is offered to other apps; what did not come is not', async () => {
  expect(await saveFile(address, '合同/A.pdf')).toBe('saved');
  expect(mockPhone.share.mock.calls).toEqual([['document/合同_A.pdf']]);
  mockPhone.download.mockRejectedValue(new Error('offline'));
  expect(await saveFile(address, 'B.pdf')).toBe('unreachable');
  expect(mockPhone.share).toHaveBeenCalledTimes(1);
});
