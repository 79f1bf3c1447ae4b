import type { Page } from 'playwright-core';
import { closePhones, getFront, getTab, LONG_JOURNEY, openPhone, waitForLayer } from './phone';

afterAll(closePhones);

interface Place {
  /** The name of a tab, or the key of a screen. */
  at: string;
  payload?: object;
  /** What Anna finds there, and Béla nowhere. */
  hers: string[];
  /** What she does there, and what shows of it. */
  use?: { act: (phone: Page) => Promise<void>; shows: string[] };
  /** What Béla finds there. Without it, the screen is hers alone, and closes. */
  his?: string;
  /** What he finds there offline, where that isn't the usual hint. */
  offline?: string;
  /** What everybody finds there offline, as long as the app runs that once loaded it. */
  kept?: string;
}

const FAILED = 'Leider ist ein Fehler aufgetreten';

const tabs: Place[] = [
  { at: 'Warenkorb', hers: ['15,60 €', 'morgen, 17:00 - 20:00 Uhr', '3 Warenkorb'], his: 'Herstellerrabatte' },
  { at: 'Coupons', hers: ['Haarpflege von lindhag', 'Windeln von murmelo'], his: 'Futter von rudelmoor' },
  {
    at: 'Einkaufsliste',
    hers: ['120 Produkte', 'Vitamin C 500 Brausetabletten'],
    use: { act: tickOffFirstItem, shows: ['Erledigt (5)'] },
    his: 'Haferdrink Natur',
  },
  {
    at: 'Start',
    hers: ['order-tile-41873307', 'Dein nächster Einkauf', 'Deine Coupons gelten noch', 'Du hast 2.860 Punkte'],
    his: 'Nachschub für den Napf',
  },
];

async function tickOffFirstItem(phone: Page) {
  await getFront(phone).getByRole('switch').click();
  await getFront(phone).getByText('Erledigt (4)').waitFor();
  await getFront(phone).getByTestId('checkable-list-radio-button').first().click();
}

async function filterByExpressDelivery(phone: Page) {
  await getFront(phone).getByText('Lieferart oder qv-Markt ändern').click();
  const options = await waitForLayer(phone);
  await options.getByRole('button', { name: 'Express-Lieferung' }).click();
  await options.getByRole('button', { name: /^\d+ Ergebnisse anzeigen/ }).click();
  await options.waitFor({ state: 'detached' });
}

const chooseInterest = (phone: Page) => getFront(phone).getByRole('checkbox', { name: 'Make-up' }).click();

// They lie one above the other, on the start page.
const stack: Place[] = [
  { at: 'StoreMode', hers: ['Hallo Anna'], his: 'Hallo Béla', offline: 'Hallo Béla' },
  { at: 'PaybackScreen', hers: ['2.860 °P', '******8908'], his: 'Noch kein PAYBACK Kunde?' },
  { at: 'InterestsScreen', hers: [], use: { act: chooseInterest, shows: ['✓ Make-up'] }, his: '✓ Haustiere' },
  { at: 'ProductRecommendations', hers: ['Filterkaffee Mild'], his: 'Feuchttücher Kamille' },
  {
    at: 'PredictiveShoppingScreen',
    hers: ['Inspiration für Dich'],
    his: 'Keine Vorschläge für Dich gefunden',
  },
  { at: 'PurchaseScreen', hers: ['40,00 €', '16,40 €'], his: '34,75 €' },
  { at: 'OrderHistoryDetails', payload: { orderId: 41859116 }, hers: ['Gartenweg 12', '41859116'] },
  { at: 'EbonDetails', payload: { ebonId: '73019538' }, hers: ['16,40 €', 'Badeöl Hafermilch'] },
  {
    at: 'VevoVadEdCouponCenterScreen',
    hers: ['Tee von morgenau'],
    his: 'Futter von rudelmoor',
  },
  {
    at: 'ProductDetailLauncher',
    payload: { product: { wob: 649007 } },
    hers: ['Haarpflege von lindhag', 'Express-Lieferung möglich'],
    his: 'Express-Lieferung bereits ausgebucht',
    offline: FAILED,
    kept: 'Pflegeshampoo Hafermilch',
  },
  {
    at: 'ProductSearchResultLauncher',
    payload: { query: 'shampoo' },
    hers: ['Express-Lieferung möglich', 'Coupon für Dich: Haarpflege von lindhag'],
    use: { act: filterByExpressDelivery, shows: ['✓ Aktiviere den Filter'] },
    his: 'Express-Lieferung bereits ausgebucht',
    offline: FAILED,
  },
];

const ofAnna = [...tabs, ...stack].flatMap(({ hers, use }) => [...hers, ...(use?.shows ?? [])]);

const HER_IDS = [
  // Her customer number is part of her tokens, her card's account and her list's id.
  /(?<!\d)(3083400000)?100001(?!\d)/,
  // Orders, receipts, the items of her list.
  /\b41[78]\d{5}\b|\b730195\d\d\b|items?\/7(0\d\d|1[01]\d|120)\b/,
  // Her address, and the store that delivers there.
  /Lindner|Gartenweg|["=]76135\b|=1204\b/,
];
const holdsHerId = (text: string) => HER_IDS.some(id => id.test(text));

/** What may stay after a logout. Whatever else a feature stores fails this journey. */
const DEVICES_OWN = [
  /^phone\//,
  // Says whose data the device holds: a guest's from then on.
  /^memory\/device-owner$/,
  /^memory\/de-search-history$/,
  /^memory\/STORAGE_DELIVERY_OPTION_KEY$/,
  /^memory\/(feedback|reported)-/,
  /^memory\/(feedbackBox-v1|InfantNotificationApproved)$/,
  /^disk\/couponStoererExplanationLayerAlreadyShown$/,
  // A guest's random token; and when a message was last reported, which outlives a login on purpose.
  /^memory\/bq_userToken_phone$/,
  /^memory\/cmsgStartpageMessagesTrackingHistory_/,
];

/** Runs in the phone: the words of a part, covered or not, with what a screen reader says and what is ticked. */
function read(part: Element) {
  const names = [...part.querySelectorAll<HTMLElement>('[aria-label], [aria-checked], [data-testid]')].map(
    named => `${named.ariaChecked === 'true' ? '✓' : ''} ${named.ariaLabel ?? ''} ${named.dataset.testid ?? ''}`,
  );
  const badge = document.querySelector('.tabs b')?.textContent;
  return [part.textContent, ...names, `${badge} Warenkorb`].join('\n').replace(/\u00a0/g, ' ');
}
const FRONT = `(${read})(document.querySelector('.surface:not([hidden])') ?? document.head)`;
const ANYWHERE = `(${read})(document.body)`;
const findIn = (where: string, texts: string[]) =>
  `(words => ${JSON.stringify(texts)}.filter(text => words.includes(text)))(${where})`;

/** Waits until the phone finds just these, and names the difference if it never does. */
async function expectSoon(phone: Page, search: string, found: string[]) {
  await phone
    .waitForFunction(`JSON.stringify(${search}) === ${JSON.stringify(JSON.stringify(found))}`, null, { polling: 100 })
    .catch(async () => expect(await phone.evaluate(search)).toEqual(found));
}
const expectInFront = (phone: Page, texts: string[]) => expectSoon(phone, findIn(FRONT, texts), texts);

async function goTo(phone: Page, place: Place) {
  if (tabs.includes(place)) await getTab(phone, place.at).click();
  else await phone.evaluate(`host.open('${place.at}', '', '${JSON.stringify(place.payload ?? {})}')`);
}

// The simulated phone keeps its memory and its disk there.
const CUSTOMERS_KEYS = `Object.keys(localStorage).filter(key => ![${DEVICES_OWN}].some(own => own.test(key))).sort()`;

async function useEverything(phone: Page) {
  for (const place of [...tabs, ...stack]) {
    await goTo(phone, place);
    await expectInFront(phone, place.hers);
    if (!place.use) continue;
    await place.use.act(phone);
    await expectInFront(phone, place.use.shows);
  }
  expect(await phone.evaluate(CUSTOMERS_KEYS)).toEqual(
    expect.arrayContaining(['disk/coupons', 'disk/order-history-details-list', 'disk/order-history-info-list']),
  );
}

/** This tick waits for the network, which comes back only for the next customer. */
async function tickOffWithoutNetwork(phone: Page) {
  await phone.evaluate('host.setOnline(false)');
  await getTab(phone, 'Einkaufsliste').click();
  await getFront(phone).getByTestId('checkable-list-radio-button').first().click();
  await expectInFront(phone, ['Erledigt (6)']);
  await getTab(phone, 'Start').click();
}

async function logOut(phone: Page) {
  await phone.evaluate(`host.open('Account')`);
  await phone.getByRole('button', { name: 'Abmelden' }).click();
  await expectSoon(phone, findIn(ANYWHERE, ofAnna), []);
  await expectSoon(phone, CUSTOMERS_KEYS, []);
  await getTab(phone, 'Warenkorb', '').waitFor();
}

/** From now on not for a moment, and not on a covered screen either. */
const WATCH_FOR_ANNA = `
  window.glimpsed = new Set();
  new MutationObserver(changes => {
    for (const part of new Set(changes.map(({ target }) => target.parentElement)))
      if (part) for (const text of ${findIn(`(${read})(part)`, [...ofAnna, '73019538'])}) glimpsed.add(text);
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: ['aria-label', 'aria-checked'] });
`;

/** Opened anew, a screen turns to what the app and the device have kept. */
async function findNothingOffline(phone: Page, { isNewStart = false } = {}) {
  for (const place of [...tabs, ...stack]) {
    await goTo(phone, place);
    await expectInFront(phone, [(!isNewStart && place.kept) || (place.offline ?? 'Keine Internetverbindung')]);
    if (stack.includes(place)) await phone.evaluate('host.close()');
  }
  await phone.evaluate('host.setOnline(true)');
}

async function expectNothingOfAnna(phone: Page) {
  for (const place of tabs) {
    await goTo(phone, place);
    await expectInFront(phone, [place.his ?? '']);
  }
  await getTab(phone, 'Warenkorb', 7).waitFor();

  const calls = await phone.evaluate<string[]>('host.received.map(call => JSON.stringify(call))');
  const stored = await phone.evaluate<string[]>(`Object.entries(localStorage).map(entry => entry.join(': '))`);
  expect({
    onScreens: await phone.evaluate('[...glimpsed]'),
    inCalls: calls.filter(holdsHerId),
    inStorage: stored.filter(holdsHerId),
  }).toEqual({ onScreens: [], inCalls: [], inStorage: [] });
  await phone.close();
}

// In group a the cart follows the login itself; in group b it is loaded only when it opens.
test.concurrent.each([
  ['online', 'android', 'a'],
  ['offline', 'ios', 'b'],
])(
  'Anna opens everything personal and logs out; Béla logs in %s and finds nothing of her (%s, cart %s)',
  async (network, os, cartGroup) => {
    const phone = await openPhone({ os, customer: 'anna', store: '0842', ab: `KELT-2579:b,VOSK-8003:${cartGroup}` });
    await useEverything(phone);
    if (network === 'offline') await tickOffWithoutNetwork(phone);
    await logOut(phone);
    await phone.evaluate(`${WATCH_FOR_ANNA} host.forget(); host.modules.Login.startLogin();`);
    await phone.getByRole('button', { name: 'Als Béla Moritz anmelden' }).click();

    // Back through what she has left open.
    for (const { at, his } of [...stack].reverse()) {
      if (!his) continue;
      await phone.locator(`.phone[data-screen=${at}]`).waitFor();
      if (network === 'online') await expectInFront(phone, [his]);
      await phone.locator('.toolbar').getByRole('button', { name: 'Zurück' }).click();
    }
    if (network === 'offline') await findNothingOffline(phone);
    await expectNothingOfAnna(phone);
  },
  LONG_JOURNEY,
);

test.concurrent(
  'Anna opens everything personal; the app is closed, and starts offline for Béla, who finds nothing of her',
  async () => {
    const phone = await openPhone({ customer: 'anna', store: '0842', ab: 'KELT-2579:b,VOSK-8003:a' });
    await useEverything(phone);
    await tickOffWithoutNetwork(phone);
    await phone.addInitScript(WATCH_FOR_ANNA);
    await phone.goto(phone.url().replace('customer=anna', 'customer=bela'));
    await findNothingOffline(phone, { isNewStart: true });
    await expectNothingOfAnna(phone);
  },
  LONG_JOURNEY,
);
