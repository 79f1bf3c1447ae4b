/*
 * Drives the whole payback screen against a simulated host and checks both what is drawn and which
 * calls reach the host. A test opens the screen with `open`, acts through the helpers, and lets
 * fake time pass with `settle` before it looks at the result. The recorded requests, opened pages
 * and tracking events are compared as lists, so a surplus call fails a test just as a missing one
 * does. The core and the module have to be started before any screen is shown.
 */
import { startCore } from '@qv/core';
import { customers, passTime, refuse, type SimulatedHost, slowly, startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { aurelleCard, aurelleCardBa, paybackCard } from '../drawings/card-pictures';
import { localCardImageSource } from '../help/card-number-help-view';
import { initPaybackModule } from '../start';

// Delays are passed by hand through `passTime`, so an answer that takes 1000 ms costs no real
// waiting.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  initPaybackModule();
});
// Also puts back `Platform.OS` where a test has replaced it, so that the platform does not leak
// into the next test.
afterEach(() => jest.restoreAllMocks());

const { anna, bela } = customers;
/**
 * Route keys for `routes` and `host.answer`. The parts with a colon are placeholders, so one key
 * covers any tenant, customer or card number.
 */
const BINDING = 'GET /loyalty-card/tenants/:tenant/customers/:customer/accountbinding';
const EXISTS = 'GET /loyalty-card/cache/tenants/:tenant/cardnumbers/:number/accountbindingexistsrequest';

/** The address, the binding and the points load one after the other, with a drawing between them. */
async function settle(millis = 10) {
  // By default this passes 1 + 10 + 1 + 1 = 13 ms; `settle(2000)` passes 2003 ms, enough for an
  // answer delayed by 1000.
  for (const step of [1, millis, 1, 1]) await passTime(step);
}

/**
 * `prepare` runs before the screen is shown, so that the very first load already meets the changed
 * account.
 */
async function open(options: Parameters<typeof startHost>[0], prepare?: (host: SimulatedHost) => void) {
  const host = startHost(options);
  prepare?.(host);
  host.show('PaybackScreen');
  await settle();
  return host;
}

/**
 * Keeps only what follows `/loyalty-card`, which leaves the expectations independent of the
 * service's base address.
 */
const requests = (host: SimulatedHost) =>
  host.calls('Network', 'GET').map(([url]) => String(url).split('/loyalty-card')[1]);
/**
 * Only the first two arguments are compared, the address and the title; later ones are cut off.
 */
const pages = (host: SimulatedHost) => host.calls('RaZavoDuridid', 'openAuthenticated').map(call => call.slice(0, 2));
const tracked = (host: SimulatedHost) => host.calls('EventTracker', 'trackUserAction').map(([type]) => type);
const field = () => screen.getByTestId('payback-accountbinding-input');

/**
 * Finding the element by role and name also checks that it has an accessible label. The wait
 * afterwards lets the requests started by the press be answered.
 */
async function press(name: string, role: 'button' | 'link' = 'button') {
  await userEvent.press(screen.getByRole(role, { name }));
  await settle();
}
async function submit(number: string) {
  fireEvent.changeText(field(), number);
  await press('Konten verknüpfen');
}
/**
 * Closes what lies in front of the screen, then waits, because the return may start a new load.
 */
async function closePage(host: SimulatedHost) {
  act(() => host.close());
  await settle();
}

// Nothing is sent even though the screen was fully opened, as the login hint is chosen before the
// component that loads the binding is mounted.
test('a guest is asked to log in, and the service is not asked', async () => {
  const host = await open({});
  await press('Jetzt anmelden');
  expect(host.calls('Login', 'startLogin')).toEqual([[]]);
  expect(requests(host)).toHaveLength(0);
});

describe('binding a card', () => {
  // The typed blank is dropped: `12345 67891` goes out as `1234567891`. The list of requests shows
  // the order: no binding at first, the check of the number, then after the page closes the
  // binding again, followed by the points.
  test('leads over the account page to the points', async () => {
    const host = await open({ customer: bela });
    await submit('12345 67891');
    expect(tracked(host)).toEqual(['payback_account_binding']);
    expect(pages(host)).toEqual([['https://loyalty.qv.example/redirect?cardNumber=1234567891', 'PAYBACK']]);

    host.account.bindCard('1234567891');
    await closePage(host);
    expect(screen.getByText('1.234 °P')).toBeVisible();
    expect(requests(host)).toEqual([
      '/tenants/100/customers/100002/accountbinding',
      '/cache/tenants/100/cardnumbers/1234567891/accountbindingexistsrequest',
      '/tenants/100/customers/100002/accountbinding',
      '/tenants/100/customers/100002/accountbinding/paybackpoints',
    ]);
  });

  // The field shows the prefix `904019 - `, yet the address ends in the ten digits alone. The `$`
  // in the pattern makes sure that nothing follows them.
  test('abroad the field begins with the prefix, which is not sent', async () => {
    const host = await open({ customer: bela, locale: 'de-AT' });
    expect(field()).toHaveDisplayValue('904019 - ');
    await submit('904019 - 1234567899');
    expect(pages(host)[0]?.[0]).toMatch(/cardNumber=1234567899$/);
  });

  // The last column is the number of requests. Nine digits and an invalid number are turned down
  // on the device, hence 0; `2345678908` is well formed, so only the service can tell that it is
  // taken, hence 1.
  test.each([
    ['123456789', /muss aus 10 Ziffern bestehen/, 0],
    ['1234567897', /ist ungültig/, 0],
    ['2345678908', /bereits mit einem anderen qv-Konto verknüpft/, 1],
  ])('%s is turned down', async (number, message, checks) => {
    const host = await open({ customer: bela });
    // Clears the calls recorded while opening; otherwise the first load of the binding would be
    // counted as well.
    host.forget();
    await submit(number);
    expect(screen.getByText(message)).toBeVisible();
    expect(requests(host)).toHaveLength(checks);
    expect(pages(host)).toHaveLength(0);
  });

  // The second press must both remove the old message and open the page, so a failed check may not
  // leave the form blocked.
  test('a check that fails says so, and can be tried again', async () => {
    const host = await open({ customer: bela, routes: { [EXISTS]: refuse(500) } });
    await submit('1234567891');
    expect(screen.getByText(/Es ist ein Fehler aufgetreten/)).toBeVisible();
    host.answerAsUsual();
    await press('Konten verknüpfen');
    expect(screen.queryByText(/Es ist ein Fehler aufgetreten/)).toBeNull();
    expect(pages(host)).toHaveLength(1);
  });

  // The 404 means that the card is free, but it arrives only after 1000 ms. In between another
  // number is typed and submitted; still a single page opens, for the number that was checked.
  test('while the number is checked, neither typing nor the keyboard changes what opens', async () => {
    const host = await open({ customer: bela, routes: { [EXISTS]: slowly(1000, refuse(404)) } });
    await submit('1234567891');
    fireEvent.changeText(field(), '2345678908');
    fireEvent(field(), 'submitEditing');
    await settle(2000);
    expect(pages(host)).toEqual([[expect.stringMatching(/=1234567891$/), 'PAYBACK']]);
  });

  // `submit` passes only 13 ms, so the check is still pending when `leave` runs. Its favourable
  // answer arrives during the 2003 ms that follow and must then have no effect.
  test.each([
    ['somebody else has logged in', (host: SimulatedHost) => host.logIn(anna)],
    ['the screen was closed', () => screen.unmount()],
    ['the customer has gone on', (host: SimulatedHost) => host.open('Search')],
  ])('no page opens once %s', async (_, leave) => {
    const host = await open({ customer: bela, routes: { [EXISTS]: slowly(1000, refuse(404)) } });
    await submit('1234567891');
    leave(host);
    await settle(2000);
    expect(pages(host)).toHaveLength(0);
  });

  // The binding is held back for 100 ms, so `open` returns before the form is drawn and the spy is
  // in place by then. With the country config rejected, neither the link nor the submitted number
  // may open a page.
  test('no page opens without its address', async () => {
    const host = await open({ customer: bela, routes: { [BINDING]: slowly(100, refuse(404)) } });
    jest.spyOn(host.modules.Environment, 'currentCountryConfig').mockRejectedValue(new Error('gone'));
    await settle(200);
    await press('Jetzt online anmelden', 'link');
    await submit('1234567891');
    expect(screen.getByText(/Es ist ein Fehler aufgetreten/)).toBeVisible();
    expect(pages(host)).toHaveLength(0);
  });

  test('a customer without a card registers, and finds it bound', async () => {
    const host = await open({ customer: bela });
    const register = screen.getByRole('link', { name: 'Jetzt online anmelden' });
    // Both presses come without a wait between them, as in a double tap; one tracking event and
    // one page are expected.
    for (const _ of ['press', 'press']) fireEvent.press(register);
    expect(tracked(host)).toEqual(['payback_registration']);
    expect(pages(host)).toEqual([['https://loyalty.qv.example?target=registration', 'PAYBACK']]);
    host.account.bindCard();
    await closePage(host);
    expect(screen.getByText('1.234 °P')).toBeVisible();
  });

  // The login happens while the account page is still open. Closing it afterwards must still load
  // the binding again, or the points would not appear.
  test('on iOS, a login on the account page does not keep its closing from being heard', async () => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const host = await open({ customer: bela });
    await submit('1234567891');
    host.logIn(bela);
    await settle();
    host.account.bindCard('1234567891');
    await closePage(host);
    expect(screen.getByText('1.234 °P')).toBeVisible();
  });

  // Two presses in a row must lead to one navigation and one tracking event.
  test('the help opens once', async () => {
    const host = await open({ customer: bela });
    const help = screen.getByRole('button', { name: 'Wo finde ich meine PAYBACK Kundennummer?' });
    for (const _ of ['press', 'press']) fireEvent.press(help);
    expect(tracked(host)).toEqual(['payback_card_help']);
    expect(host.calls('Navigation', 'start')).toHaveLength(1);
    expect(host.front).toMatchObject({ key: 'PaybackCardHelpView', title: 'Kundennummer' });
  });
});

describe('an expired binding', () => {
  // The customer types nothing here: the number in the address comes from the cached binding. Once
  // the card is bound again and the page closed, the points are shown.
  test('is confirmed for the cached card', async () => {
    const host = await open({ customer: anna }, ({ account }) => account.setBindingState('expired'));
    await press('Jetzt Konto bestätigen');
    expect(tracked(host)).toEqual(['payback_account_binding_expired']);
    expect(pages(host)).toEqual([['https://loyalty.qv.example/redirect?cardNumber=2345678908', 'PAYBACK']]);
    host.account.bindCard('2345678908');
    await closePage(host);
    expect(screen.getByText('2.860 °P')).toBeVisible();
  });

  // In `40-40` the first number is the error group of the binding and the second the cause. After
  // `forget`, the list holds only what the retry sends: the cache is asked, the binding itself is
  // not.
  test('without a cached card is an error, whose button asks only the cache again', async () => {
    const host = await open({ customer: anna }, ({ account }) => account.setBindingState('forgotten'));
    expect(screen.getByText(/\(40-40\)$/)).toBeVisible();
    host.forget();
    await press('Erneut versuchen');
    expect(requests(host)).toEqual(['/cache/tenants/100/customers/100001/accountbinding']);
  });
});

// Being offline wins over the failing route, so at first no request goes out. Going online starts
// a load without any press, which then meets the 500 and shows `40-50`.
test('offline nothing is sent; a failing service shows its code; the button loads again', async () => {
  const host = await open({ customer: anna, isOnline: false, routes: { [BINDING]: refuse(500) } });
  expect(screen.getByText('Keine Internetverbindung')).toBeVisible();
  expect(requests(host)).toHaveLength(0);
  host.setOnline(true);
  await settle();
  expect(screen.getByText(/\(40-50\)$/)).toBeVisible();
  host.answerAsUsual();
  await press('Erneut versuchen');
  expect(screen.getByText('2.860 °P')).toBeVisible();
});

// The first customer's answer is still under way when the second logs in, and it arrives within
// the time passed. The second has no card, so the binding page must remain.
test("a former customer's late binding is not shown to the next", async () => {
  const late = slowly(1000, { paybackCard: '3083422345678908' });
  const host = await open({ customer: anna, routes: { [BINDING]: late } });
  host.answerAsUsual();
  host.logIn(bela);
  await settle(2000);
  expect(screen.getByText('Noch kein PAYBACK Kunde?')).toBeVisible();
});

// The check after `change` comes before any `settle`: the old data has to vanish at once, not when
// the next load ends. The two matches beforehand are the points and the end of the card number.
test.each([
  ['the next customer logs in', (host: SimulatedHost) => host.logIn(bela)],
  ['she logs out', (host: SimulatedHost) => host.logOut()],
  [
    'the host tells of a logout, but leaves the properties',
    () => act(() => void DeviceEventEmitter.emit('EventLogout')),
  ],
  ['only the properties change', (host: SimulatedHost) => host.changeCustomer({ id: bela.id })],
  ['the country changes', (host: SimulatedHost) => host.setLocale('de-AT')],
])("a customer's card and points go at once when %s", async (_, change) => {
  const host = await open({ customer: anna });
  expect(screen.getAllByText(/2\.860|8908/)).toHaveLength(2);
  change(host);
  expect(screen.queryAllByText(/2\.860|8908/)).toHaveLength(0);
  await settle();
});

// This customer has no card, so no request for points blurs the count. Android loads at the
// opening and on the return, iOS only at the opening.
test.each([
  ['android', 2],
  ['ios', 1],
] as const)('on %s, opening and coming back load the binding %i times', async (os, loads) => {
  jest.replaceProperty(Platform, 'OS', os);
  const host = await open({ customer: bela });
  host.open('PaybackCardHelpView');
  await closePage(host);
  expect(requests(host)).toHaveLength(loads);
});

// Four requests are the binding and the points, each at the opening and on the return. The second
// pair fails, and what was loaded before must stay on view.
test('on Android, coming back while the service fails takes neither the card nor the points away', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const host = await open({ customer: anna });
  host.open('Search');
  host.answer({ [BINDING]: refuse(500), [`${BINDING}/paybackpoints`]: refuse(500) });
  await closePage(host);
  expect(requests(host)).toHaveLength(4);
  expect(screen.getAllByText(/2\.860|8908/)).toHaveLength(2);
});

// The sign stays in the visible text, while no accessibility label may contain it.
test('the points help is spoken without the degree sign', () => {
  startHost().show('PaybackPointsHelpView');
  expect(screen.getByText('Vorgemerkte °Punkte')).toHaveAccessibleName('Vorgemerkte Punkte');
  expect(screen.queryAllByLabelText(/°/)).toHaveLength(0);
});

// The second expectation guards the first: if both pictures compared as equal, a mix-up between
// the two countries would go unnoticed.
test("the card help shows the country's card", () => {
  expect(['PL', 'BA', 'HU'].map(localCardImageSource)).toEqual([paybackCard, aurelleCardBa, aurelleCard]);
  expect(aurelleCardBa).not.toEqual(aurelleCard);
});
