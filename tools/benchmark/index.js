// Measures the app in the browser's simulated host, and prints each figure beside its limit.
// It fails when it couldn't measure, never for a figure. After `npm run benchmark --`, names such as `paging` choose
// measures, and `--short` takes each at a small size: enough to know that it still works.
const path = require('node:path');
const { parseArgs } = require('node:util');
const { chromium } = require('playwright-core');
const startServer = require('../../e2e/server');
const endServer = require('../../e2e/server-end');
const { findChromium } = require('../find-chromium');

const measures = {
  paging: require('./paging'),
  tiles: require('./tiles'),
  requests: require('./requests'),
  memory: require('./memory'),
};

// As on the phone. Machine code that piles up would pass for a leak, and bytecode that is dropped would hide one.
const INTERPRET_ONLY = '--js-flags=--max-opt=0 --no-flush-bytecode';

/** Lends `use` a phone, and a function that starts the app on it afresh, with the options of the page's address. */
const lendPhones = browser => async use => {
  const phone = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });
  const thrown = [];
  phone.on('pageerror', error => thrown.push(error));
  phone.setDefaultTimeout(120_000);
  await phone.addInitScript({ path: path.join(__dirname, 'in-page.js') });
  const result = await use(phone, async ({ payload, ...options }) => {
    const address = new URLSearchParams({ ...options, ...(payload && { payload: JSON.stringify(payload) }) });
    await phone.goto(`${process.env.SIMULATOR}phone.html?${address}`);
    await phone.waitForFunction('probe.isStarted');
  });
  await phone.close();
  if (thrown.length > 0) throw thrown[0];
  return result;
};

function print({ what, figure, limit, isMet, details }) {
  console.log(`${isMet ? 'ok  ' : 'OVER'} ${what}: ${figure} (at most ${limit})`);
  for (const detail of details) console.log(`       ${detail}`);
}

(async () => {
  const { values, positionals } = parseArgs({ options: { short: { type: 'boolean' } }, allowPositionals: true });
  const names = positionals.length > 0 ? positionals : Object.keys(measures);
  if (names.some(name => !measures[name])) throw new Error(`The measures are ${Object.keys(measures).join(', ')}`);
  if (values.short) console.log('A short run; `npm run benchmark` takes the real figures.');

  await startServer();
  let browser;
  try {
    browser = await chromium.launch({ executablePath: findChromium(), args: [INTERPRET_ONLY] });
    for (const name of names) (await measures[name](lendPhones(browser), values.short)).forEach(print);
  } finally {
    await browser?.close();
    await endServer();
  }
})().catch(error => {
  console.error(error);
  process.exit(1);
});
