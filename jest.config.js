module.exports = {
  preset: '@react-native/jest-preset',
  setupFilesAfterEnv: ['./jest.setup.js'],
  testMatch: ['<rootDir>/{app,host-simulator,packages/*}/src/**/*.test.ts?(x)'],
  // A busy machine is no fault of the app's.
  testTimeout: 30_000,
  // There a worker that is done can need more than half a second to end, which would be reported as a leak.
  workerGracefulExitTimeout: 10_000,
  // Many libraries are published as ES modules under the `react-native` condition: compile them all.
  transformIgnorePatterns: [],
};
