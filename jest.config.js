module.exports = {
  // The first test of a file waits for its code, which takes a while on a busy machine.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/ios',
      resolver: 'react-native-reanimated/jest/resolver.js',
      // Without a phone, its services are those of the browser.
      moduleNameMapper: { '^(.*/platform/\\w+)$': ['$1.web', '$1'] },
      setupFilesAfterEnv: ['<rootDir>/jest.engine.js', '<rootDir>/jest.setup.js'],
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
    },
    {
      displayName: 'tools',
      testEnvironment: 'node',
      transform: {
        '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'], caller: { isServer: true } }],
      },
      testMatch: ['<rootDir>/(backend|scripts)/**/*.test.ts'],
    },
  ],
};
