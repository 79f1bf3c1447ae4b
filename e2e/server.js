// Builds the app in its simulated host and serves it for the journeys.
const { execFileSync, spawn } = require('node:child_process');
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');

/**
 * The path of Vite's script, found through its package.json, lets the current Node run it without
 * a shell.
 */
const vite = require.resolve('vite/package.json').replace('package.json', 'bin/vite.js');
const simulator = path.join(__dirname, '../host-simulator');

module.exports = async () => {
  // A fresh folder for each run keeps builds that run side by side apart.
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'qv-journeys-'));
  execFileSync(
    process.execPath,
    [vite, 'build', simulator, '--outDir', folder, '--emptyOutDir', '--logLevel', 'error'],
    { stdio: 'inherit', env: { ...process.env, NODE_ENV: 'production' } },
  );
  const server = spawn(
    process.execPath,
    [vite, 'preview', simulator, '--outDir', folder, '--port', '0', '--bypass-lock'],
    { stdio: ['ignore', 'pipe', 'inherit'], env: { ...process.env, NO_COLOR: '1' } },
  );
  // Port 0 leaves the choice to the system, so the address is read from the server's output.
  // NO_COLOR keeps colour codes out of the match.
  process.env.SIMULATOR = await new Promise((resolve, reject) => {
    server.stdout.on('data', text => {
      const url = /http:\S+/.exec(text);
      if (url) resolve(url[0]);
    });
    // Once the address is known, this changes nothing, so stopping the server later is no error.
    server.on('exit', code => reject(new Error(`The server ended with ${code}.`)));
  });
  globalThis.journeys = { server, folder };
};
