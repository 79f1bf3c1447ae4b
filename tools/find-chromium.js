/**
 * Finds a Chromium's path, from the environment first, then from the command search path.
 */
const { execFileSync } = require('node:child_process');

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    try {
      // `which` fails for an unknown name, and execFileSync then throws.
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      /* the next one */
    }
  }
  throw new Error('No Chromium found: install one, or name its path in the setting CHROMIUM.');
}

module.exports = { findChromium };
