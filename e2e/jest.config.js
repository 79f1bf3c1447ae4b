// Runs the journeys in Node, around one server started before and stopped after them.
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/*.test.ts'],
  testEnvironment: 'node',
  testTimeout: 60_000,
  maxConcurrency: 4,
  globalSetup: '<rootDir>/e2e/server.js',
  globalTeardown: '<rootDir>/e2e/server-end.js',
};
