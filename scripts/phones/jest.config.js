const path = require('node:path');

/** Packages whose code Node can't read as it is published. */
const TRANSFORMED =
  'react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|@sentry|@stripe|@stomp|@hookform|@reduxjs|immer|redux|reselect|react-redux|react-i18next|i18next|valibot|date-fns|use-latest-callback|nanoid|uuid';

/** The app as each system runs it, with the phones' own files of `src/platform`. */
const onSystem = (system) => ({
  preset: `jest-expo/${system}`,
  rootDir: path.join(__dirname, '../..'),
  resolver: 'react-native-reanimated/jest/resolver',
  setupFilesAfterEnv: ['<rootDir>/scripts/phones/nativeHalf.js'],
  testMatch: [`<rootDir>/src/**/*.phone.{tsx,${system}.tsx}`],
  transformIgnorePatterns: [
    `/node_modules/(?!(${TRANSFORMED}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    // As a phone's bundle has it; Node's own version speaks through Node's sockets.
    '^sockjs-client$': '<rootDir>/node_modules/sockjs-client/dist/sockjs.js',
  },
});

module.exports = { testTimeout: 30_000, projects: ['android', 'ios'].map(onSystem) };
