const preset = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/tests/jest.environment.js',
  testPathIgnorePatterns: [
    '/node_modules/',
    '/dist',
    '<rootDir>/tests/',
    '<rootDir>/tools/assets/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.cache', '<rootDir>/tools/assets/'],
  // Pictures exist at three times their size alone.
  moduleNameMapper: {
    '^.+/(assets/pictures/[^.@]+)\\.(png|webp)$': '<rootDir>/$1@3x.$2',
  },
  testMatch: ['**/*.test.ts?(x)'],
  // The first test of a file also compiles what it needs: a minute and more on a busy machine.
  testTimeout: 180_000,
  restoreMocks: true,
  setupFilesAfterEnv: ['<rootDir>/tests/jest.setup.ts'],
  // These packages come as ES modules alone.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(d3-|uqr|'),
  ),
  transform: {
    '\\.m?[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true } },
    ],
  },
};
