import { cleanupAsync, configure, screen } from '@testing-library/react-native/pure';

import { expectReadable } from './readable';

process.env.EXPO_PUBLIC_API_BASE = 'http://sandbox/v1/';
process.env.EXPO_PUBLIC_SIGNATURE_SALT = 'sandbox0sandbox0sandbox0sandbox0';
process.env.EXPO_PUBLIC_SANDBOX = '1';

// Screen tests open their route above this one, so it shows nothing.
jest.mock('@/app/gallery', () => ({ __esModule: true, default: () => null }));
jest.mock('@/platform/contacts');
jest.mock('@/platform/hotUpdate');
jest.mock('@/platform/keyValueStore');
jest.mock('@/platform/secretStore');
jest.mock('@/platform/watchPosition');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// A busy machine draws slowly, and a screen is compiled while a test waits for it.
configure({ asyncUtilTimeout: 30_000 });

// The library's own hook lets timers and replies land outside `act` before it unmounts. This one
// runs before it, since `pure` registers none.
afterEach(async () => {
  try {
    if (!screen.isDetached && screen.toJSON()) expectReadable();
  } finally {
    await cleanupAsync();
  }
});

// Callbacks travel in route parameters on purpose: the stack is never stored.
const warn = console.warn;
console.warn = (...words) => {
  if (!String(words[0]).startsWith('Non-serializable values')) warn(...words);
};

// Some timers outlive their screens on purpose, like a product's browse record. None outlives its file.
const timers: ReturnType<typeof setTimeout>[] = [];
global.setTimeout = new Proxy(setTimeout, {
  apply(start, self, values) {
    const timer = Reflect.apply(start, self, values) as ReturnType<typeof setTimeout>;
    timers.push(timer);
    return timer;
  },
});
const { clearTimeout: stopTimer } = global;
afterAll(() => timers.forEach((timer) => stopTimer(timer)));
