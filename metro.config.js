const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code, so code built with others can't be used again.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

/** Matches the paths that begin so, with either system's separators. */
const beginning = (...names) =>
  new RegExp(`^${path.join(__dirname, ...names).replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}`);

config.resolver.blockList = [
  ...[config.resolver.blockList ?? []].flat(),
  ...['dist/', '.cache/', 'tools/assets/'].map((folder) => beginning(folder)),
  // The development server would put the file's settings above those that it was started with.
  ...(process.env.EXPO_NO_DOTENV ? [beginning('.env')] : []),
];

// The browser's decoder of QR and bar codes.
config.resolver.assetExts.push('wasm');

// A module runs when it is first used. One that must run anyway is imported bare: `import './x'`.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
