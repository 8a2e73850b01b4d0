const { dirname } = require('node:path');

/** The whole app with the code that phones run, once as Android and once as an iPhone. */
const phone = (platform) => {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${platform}/jest-preset`);
  const [code, [babel, options]] = Object.entries(transform).find(([, how]) => Array.isArray(how));
  const plugins = [require.resolve('./phone/importAsRequire.js')];
  return {
    rootDir: dirname(__dirname),
    displayName: platform,
    preset: `jest-expo/${platform}`,
    resolver: 'react-native-reanimated/jest/resolver.js',
    transform: { ...transform, [code]: [babel, { ...options, plugins }] },
    // Phones read the sources of these sheets.
    moduleNameMapper: {
      '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src',
    },
    transformIgnorePatterns: transformIgnorePatterns.map((files) =>
      files.replace('(?!(', '(?!(@gorhom|'),
    ),
    setupFilesAfterEnv: ['<rootDir>/jest.engine.js', '<rootDir>/walks/phone/setup.ts'],
    testMatch: ['<rootDir>/walks/*.test.ts'],
  };
};

module.exports = {
  maxWorkers: 4,
  rootDir: dirname(__dirname),
  testTimeout: 120_000,
  projects: ['android', 'ios'].map(phone),
};
