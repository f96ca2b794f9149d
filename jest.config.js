module.exports = {
  preset: 'jest-expo',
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
  // The first test of a file also compiles what it needs.
  testTimeout: 30_000,
  restoreMocks: true,
  setupFilesAfterEnv: ['<rootDir>/tests/jest.setup.ts'],
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true } },
    ],
  },
};
