import { execFileSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';

function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      /* the next one */
    }
  }
  throw new Error('No Chromium found: install one, or name its path in the setting CHROMIUM.');
}

let browser: Browser | undefined;
const complaints: string[] = [];

/** Opens a phone; the options are those of its page's address, such as { os: 'ios', online: 'false' }. */
export async function openPhone(options: Record<string, string> = {}): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: findBrowser(), args: ['--font-render-hinting=none'] });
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
