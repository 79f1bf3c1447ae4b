/**
 * Stops the preview server and deletes the build, both handed over through globalThis.
 */
const fs = require('node:fs');

module.exports = () => {
  globalThis.journeys.server.kill();
  fs.rmSync(globalThis.journeys.folder, { recursive: true, force: true });
};
