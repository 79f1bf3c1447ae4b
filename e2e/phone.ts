import { type Browser, chromium, type Page } from 'playwright-core';

const { findChromium } = require('../tools/find-chromium');

let browser: Browser | undefined;
const complaints: string[] = [];

/** Opens a phone; the options are those of its page's address, such as { os: 'ios', online: 'false' }. */
export async function openPhone(options: Record<string, string> = {}): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: findChromium(), args: ['--font-render-hinting=none'] });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });
  const page = await context.newPage();
  page.on('pageerror', error => complaints.push(String(error)));
  await page.goto(`${process.env.SIMULATOR}phone.html?${new URLSearchParams(options)}`);
  return page;
}

/** For `afterAll`: a journey that threw somewhere has failed, whatever it showed. */
export async function closePhones() {
  await browser?.close();
  browser = undefined;
  expect(complaints).toEqual([]);
}
