import { loadSettings } from './project';

test('a build for the sandbox never takes the settings of the real server', () => {
  const real = {
    EXPO_PUBLIC_API_BASE: 'https://real.example/v1/',
    EXPO_PUBLIC_SIGNATURE_SALT: 'real',
    EXPO_PUBLIC_MAP_TILES: 'https://real.example/{z}/{x}/{y}',
  };
  const settings = jest.replaceProperty(process, 'env', { ...process.env, ...real });
  loadSettings();
  const taken = Object.keys(real).map((name) => process.env[name]);
  settings.restore();
  expect(taken).toEqual([
    '/v1/',
    expect.stringMatching(/^sandbox/),
    expect.stringMatching(/^\/sandbox\//),
  ]);
});
