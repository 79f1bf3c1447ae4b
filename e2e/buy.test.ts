import type { Page } from 'playwright-core';
import { getWords } from '../host-simulator/src/backend/search/words';
import type { deDE as cartTexts } from '../packages/cart/src/texts/de-DE';
import type { deDE as controlTexts } from '../packages/design-system/src/texts/de-DE';
import type { deDE as resultTexts } from '../packages/search/src/texts/results/de-DE';
import { closePhones, getFront, getTab, LONG_JOURNEY, openPhone, waitForLayer } from './phone';

afterAll(closePhones);

// What the nail polish costs, what Anna pays with two bottles and with one, and how the last day of 2030 is written.
// biome-ignore format: one shop, one line
const shops = [
  ['de-DE', 'android', '2,95 €', '21,50 €', '18,55 €', '31.12.2030'],
  ['de-DE', 'ios', '2,95 €', '21,50 €', '18,55 €', '31.12.2030'],
  ['de-AT', 'android', '€ 2,95', '€ 15,05', '€ 12,10', '31.12.2030'],
  ['bg-BG', 'ios', '2,95 €', '15,05 €', '12,10 €', '31.12.2030'],
  ['bs-BA', 'android', '5,75 KM', '29,45 KM', '23,70 KM', '31.12.2030'],
  ['cs-CZ', 'ios', '73,50 Kč', '374,90 Kč', '301,40 Kč', '31.12.2030'],
  ['hr-HR', 'android', '2,95 €', '15,05 €', '12,10 €', '31.12.2030'],
  ['hu-HU', 'ios', '1174 Ft', '5990 Ft', '4816 Ft', '2030.12.31'],
  ['it-IT', 'android', '2,95 €', '15,05 €', '12,10 €', '31/12/2030'],
  ['mk-MK', 'ios', '181 MKD', '924 MKD', '743 MKD', '31.12.2030'],
  ['pl-PL', 'android', '12,66 zł', '64,58 zł', '51,92 zł', '31.12.2030'],
  ['ro-RO', 'ios', '14,90 RON', '76,00 RON', '61,10 RON', '31.12.2030'],
  ['sk-SK', 'android', '2,95 €', '15,05 €', '12,10 €', '31.12.2030'],
  ['sl-SI', 'ios', '2,95 €', '15,05 €', '12,10 €', '31.12.2030'],
  ['sr-RS', 'android', '345 RSD', '1.761 RSD', '1.416 RSD', '31.12.2030'],
] as const;

function readTexts(locale: string) {
  const read = <Bundle>(folder: string, from = locale): Bundle =>
    require(`../packages/${folder}/${from}`)[from.replace('-', '')];
  return {
    controls: read<typeof controlTexts>('design-system/src/texts').ds,
    // In North Macedonia the search speaks German.
    filter: read<typeof resultTexts>('search/src/texts/results', locale.replace('mk-MK', 'de-DE')).ruvo.filter,
    cart: read<typeof cartTexts>('cart/src/texts').cart,
  };
}

/** What stands on the screen and on its layer, and what a screen reader says there. */
const readScreen = (phone: Page) =>
  phone.evaluate(() => {
    const readAll = (selector: string, read: (part: HTMLElement) => unknown) =>
      [...document.querySelectorAll<HTMLElement>(selector)].map(read).join('\n');
    const shown = ':is(.toolbar, .toast, .surface:not([hidden]), [role=dialog])';
    return [
      // biome-ignore lint/performance/useDomNodeTextContent: only the drawn text keeps neighbouring words apart
      readAll(shown, part => part.innerText),
      readAll(`${shown} [aria-label]`, part => part.ariaLabel),
      readAll(`${shown} [placeholder]`, part => part.getAttribute('placeholder')),
    ].join('\n');
  });

// A key reads "cart.total.price" or "no-results-title"; the shop's own addresses end in ".example".
const UNFINISHED =
  /[{}]|<\/?\w+>|undefined|NaN|\bnull\b|\b[a-z][\w-]+[.:](?!example)[a-zA-Z][\w-]{2,}|^(?!currency-)[a-z]+([-_][a-z]+)+$/gm;
// Beside an amount. The sample editorial texts are German everywhere, and promise free shipping "ab 49 €".
const CURRENCIES =
  /(?<=\d[ \u00a0])(?<!\b[Aa]b 49.)(?:€|EUR|KM|BAM|Kč|CZK|Ft|HUF|MKD|zł|PLN|RON|lei|RSD)|€(?=[ \u00a0]\d)/g;
const DATES = /\b(?:\d\d?[./]\s?\d\d?[./]\s?\d{4}|\d{4}[.-]\s?\d\d?[.-]\s?\d\d?)\b/g;
const findAll = (pattern: RegExp, text: string) => [...new Set(text.match(pattern))];
// Orders and receipts differ in blanks and leading zeros, but not in order or separator.
const getShape = (date: string) => date.replace(/\s/g, '').replace(/\d\d?/g, '00');

// Jest loads no file while journeys run side by side.
const walks = shops.map(shop => [...shop, readTexts(shop[0])] as const);

test.concurrent.each(walks)(
  '%s, %s: a guest finds a product, logs in on the way, and orders it',
  async (locale, os, price, totalForTwo, totalForOne, date, { controls, filter, cart }) => {
    const phone = await openPhone({ locale, os });
    const words = getWords(locale.slice(-2).toLowerCase());
    const front = getFront(phone);
    const button = (name: string) => front.getByRole('button', { name, exact: true });
    const hostButton = (name: string) => phone.locator('.host-page').getByRole('button', { name });
    const total = (amount: string) => front.getByTestId('totalPrice-value').getByText(amount, { exact: true });
    const hasStartPage = locale !== 'mk-MK';
    // Anna's cart isn't empty.
    const inCart = locale === 'de-DE' ? 3 : 2;

    async function check(step: string, badge: number | '', money: string = price) {
      await getTab(phone, 'Warenkorb', badge).waitFor();
      const text = await readScreen(phone);
      const found = {
        unfinished: findAll(UNFINISHED, text),
        otherMoney: findAll(CURRENCIES, text).filter(currency => !money.includes(currency)),
        otherDates: findAll(DATES, text).filter(other => getShape(other) !== getShape(date)),
      };
      expect({ step, ...found }).toEqual({ step, unfinished: [], otherMoney: [], otherDates: [] });
    }

    if (hasStartPage) {
      await front.getByText('Warm durch die').waitFor();
      await check('start page', '');
      await front.getByText(controls.searchForm.placeholder).click();
    } else await phone.evaluate(`host.open('ProductSearchLauncher')`);
    await front.getByPlaceholder(controls.searchForm.placeholder).fill('nagellack');
    await check('search', '');
    await phone.keyboard.press('Enter');

    const tiles = front.getByRole('button', { name: /^Nagellack / });
    await tiles.nth(2).getByText(price, { exact: true }).waitFor();
    await check('results', '');
    await button(filter['filter-bar-state']['not-active']).click();
    const filters = await waitForLayer(phone);
    await filters.getByRole('button', { name: words.sorts[1] }).click();
    await filters.getByRole('button', { name: `${words.sorts[1]}, ${filter.selected}` }).waitFor();
    await filters.getByRole('button', { name: /^Fliederblau/ }).click();
    const apply = filters.getByTestId('apply-filter').filter({ hasText: '1' });
    await apply.waitFor();
    await check('filters', '');
    await apply.click();
    await tiles.nth(1).waitFor({ state: 'detached' });
    await tiles.getByTestId('availability-OK').waitFor();
    await check('filtered results', '');
    await tiles.getByText(/^Nagellack Fliederblau/).click();

    // The stars come last, and push the rest down.
    const waitForProduct = async (colour: string) => {
      await front.getByRole('heading').getByText(`Nagellack ${colour}`).waitFor();
      await front
        .getByText(/^\d\.\d \(\d+ /)
        .first()
        .waitFor();
      await front.getByTestId('buy-box').getByTestId('availability-OK').waitFor();
      await front.getByTestId('buy-box').getByText(price, { exact: true }).waitFor();
    };
    await waitForProduct('Fliederblau');
    await check('product', '');
    await button('Farbe').click();
    const colours = await waitForLayer(phone);
    await check('colours', '');
    await colours.getByText('Pfirsich').click();
    await waitForProduct('Pfirsich');
    await button(controls.numberStepper.plusButton).click();
    const add = front.getByTestId('buy-box').getByRole('button', { name: cart.modifyproduct.addToCart });
    await add.click();

    await hostButton('Als Anna Lindner anmelden').click();
    await waitForProduct('Pfirsich');
    // It is the start page that fetches the cart at a login.
    await check('logged in', hasStartPage ? inCart : '');
    await add.click();
    await phone.getByRole('status').filter({ hasText: '2' }).waitFor();
    await check('added', inCart + 2);

    await getTab(phone, 'Warenkorb').click();
    const line = front.getByTestId('cart-tile-testid').filter({ hasText: 'Nagellack Pfirsich' });
    await total(totalForTwo).waitFor();
    await line.getByTestId('availability-OK').first().waitFor();
    await check('cart', inCart + 2);
    await line.getByRole('button', { name: cart.quantity, exact: true }).click();
    const one = phone.getByRole('dialog').getByRole('radio', { name: '1', exact: true });
    await one.waitFor();
    await check('quantities', inCart + 2);
    await one.click();
    await total(totalForOne).waitFor();
    await check('changed cart', inCart + 1);

    await button(cart.checkout.button).click();
    await hostButton('Zahlungspflichtig bestellen').waitFor();
    await check('checkout', inCart + 1);
    await hostButton('Zahlungspflichtig bestellen').click();
    await front.getByText(cart.noArticles).waitFor();
    await check('ordered', '');

    // The way to the checkout shows no date; her purchases do. The list is drawn in steps: wait until it is long.
    await phone.evaluate(`host.open('PurchaseScreen')`);
    await front
      .getByTestId('purchase-list')
      .getByText(/20\d\d/)
      .nth(9)
      .waitFor();
    // One of her receipts is from abroad, in euros, and Romanian orders are in "lei".
    await check('purchases', '', `${price} € EUR lei`);
    await phone.close();
  },
  LONG_JOURNEY,
);
