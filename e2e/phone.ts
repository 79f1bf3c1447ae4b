import { type Browser, chromium, type Page } from 'playwright-core';

const { findChromium } = require('../tools/find-chromium');

let browser: Promise<Browser> | undefined;
const complaints: string[] = [];

/** Opens a phone; the options are those of its page's address, such as { os: 'ios', online: 'false' }. */
export async function openPhone(options: Record<string, string> = {}): Promise<Page> {
  browser ??= chromium.launch({ executablePath: findChromium(), args: ['--font-render-hinting=none'] });
  const context = await (await browser).newContext({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });
  const page = await context.newPage();
  page.on('pageerror', error => complaints.push(String(error)));
  await page.goto(`${process.env.SIMULATOR}phone.html?${new URLSearchParams(options)}`);
  return page;
}

/** For a journey of many steps, walked beside others. A step that hangs still fails after its own 30 seconds. */
export const LONG_JOURNEY = 300_000;

/** The screen that lies on top. */
export const getFront = (phone: Page) => phone.locator('.surface:not([hidden])');

/** A tab of the host; with a badge, only while that is its count, and '' for none. */
export const getTab = (phone: Page, name: string, badge?: number | '') =>
  phone
    .getByRole('navigation')
    .getByRole('button', badge === undefined ? { name } : { name: `${badge} ${name}`, exact: true });

/** The open layer, once it can be pressed: its backdrop darkens last, when everything has slid into place. */
export async function waitForLayer(phone: Page) {
  await phone.waitForFunction(() => {
    const backdrop = document.querySelector('[role=dialog] [data-testid=design-system-layer-backdrop]')?.parentElement;
    return backdrop && getComputedStyle(backdrop).opacity === '1';
  });
  return phone.getByRole('dialog');
}

/** For `afterAll`: a journey that threw somewhere has failed, whatever it showed. */
export async function closePhones() {
  await (await browser)?.close();
  browser = undefined;
  expect(complaints).toEqual([]);
}
