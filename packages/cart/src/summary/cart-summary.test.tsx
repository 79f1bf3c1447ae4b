/*
 * Renders the summary, the loyalty card and the amount to pay from one cart, and checks the text a
 * customer reads, the folding rows and the pages that open. `showAmounts` starts a host, puts the
 * cart into the store and renders; `read` then flattens the screen to a string without blanks. The
 * store outlives a test, so each one dispatches its own cart before it renders.
 */
import { startCore } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { AmountToPay } from '../checkout/amount-to-pay';
import { CartStoreProvider, cartStore, registerCartScreen, type ServerCart } from '../index';
import { Payback } from '../loyalty-card/payback';
import { calculatedCartMessageAction } from '../store/actions';
import { CartSummary } from './cart-summary';

// `passTime` in `showAmounts` moves the clock on, so no test waits in real time.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  registerCartScreen();
});

/**
 * The sums fit together: 22.70 - 2.00 + 0.25 + 3.95 = 24.90 for the invoice, and less the
 * manufacturers' 0.50 it is 24.40 to pay. Change one and the expected texts below change too.
 */
const calculated: ServerCart = {
  calculationState: 'CALCULATED',
  cartValue: 22.7,
  formattedCartValue: '22,70 €',
  shippingCost: 3.95,
  formattedShippingCost: '3,95 €',
  freeShippingThreshold: 49,
  totals: {
    invoiceTotal: 24.9,
    formattedInvoiceTotal: '24,90 €',
    total: 24.4,
    formattedTotal: '24,40 €',
    depositTotal: 0.25,
    formattedDepositTotal: '0,25 €',
    discounts: {
      qvDiscountValue: 2,
      formattedQvDiscountValue: '2,00 €',
      manufacturerDiscountValue: 0.5,
      formattedManufacturerDiscountValue: '0,50 €',
    },
    scores: { normalScore: 11, specialScore: 60, sumScore: 71, virtualScore: 11 },
  },
  coupons: [
    { name: 'Windeln', promotionType: 'GELD', value: 2, formattedValue: '2,00 €' },
    { name: 'Tee', promotionType: 'GELD', value: 0.5, formattedValue: '0,50 €', carriedByManufacturer: true },
    { name: 'Seife', promotionType: 'PUNKTE', value: 60 },
  ],
};
/**
 * Doubles every amount: 3.95 € is shown as 7,90 лв.
 */
const secondaryCurrency = {
  exchangeRate: '2.0',
  operator: '*',
  currencySymbol: 'лв.',
  displayedFromCurrencySymbol: '€',
  displayedToCurrencySymbol: 'лв.',
};
/**
 * Only the last four digits are expected on the screen, as ******7890.
 */
const withCard = (linked = false) => ({ customerInfo: { loyaltyCard: { cardId: '1234567890', valid: true, linked } } });

/**
 * `group` and `locale` configure the host; all other fields replace those of `calculated`. An
 * explicit `totals: undefined` therefore takes the totals away.
 */
async function showAmounts({
  group = '',
  locale = 'de-DE',
  ...fields
}: ServerCart & { group?: string; locale?: string }) {
  const host = startHost({ locale, abTestGroups: { ab_test_VOSK_6606: group } });
  const cart = { ...calculated, ...fields };
  // Comes before the render, so the first picture already has the amounts. `Payback` gets the same
  // cart as a prop, while the summary reads it from the store.
  cartStore.dispatch(calculatedCartMessageAction(cart));
  render(
    <CartStoreProvider>
      <CartSummary />
      <Payback cart={cart} />
      <AmountToPay />
    </CartStoreProvider>,
  );
  await passTime(10);
  return host;
}

/** All that a customer reads, without the blanks. */
function read(node: unknown = screen.toJSON()): string {
  // Pieces are joined without a separator, so an expected text can run across several rows and
  // thereby checks their order too.
  if (Array.isArray(node)) return node.map(child => read(child)).join('');
  // An element without children has null there; the empty list turns it into an empty string. `\s`
  // also covers the no-break spaces in amounts.
  return typeof node === 'string' ? node.replace(/\s/g, '') : read((node as { children: unknown }).children ?? []);
}

// Groups b and c leave the delivery cost out: 24.90 - 3.95 = 20.95, and 20.45 after the
// manufacturers' discount. For group c, 48.99 lies 0.01 below the threshold of 49, and 49 itself
// already ships free. 'abatte' matches both 'Rabatte' and 'Herstellerrabatte'.
test.each<[string, Parameters<typeof showAmounts>[0], shown: string[], hidden: string[]]>([
  [
    'no group',
    {},
    [
      'Summe Artikel 22,70 € Rabatte -2,00 € Pfand 0,25 € Versandkosten 3,95 € Rechnungsbetrag 24,90 € Herstellerrabatte -0,50 € qv-Geschenkkarten',
      'Pfand & Versandkosten 24,40 €',
      'würdest Du 11 PAYBACK',
    ],
    ['Windeln', '308342'],
  ],
  ['group b', { group: 'b' }, ['Auswahl an der Kasse Rechnungsbetrag 20,95 €', 'ggf. zzgl. Versand 20,45 €'], ['Noch']],
  [
    'group c below the threshold',
    { group: 'c', cartValue: 48.99 },
    ['Noch 0,01 € bis zum', 'Rechnungsbetrag 20,95 €'],
    [],
  ],
  ['group c at the threshold', { group: 'c', cartValue: 49 }, ['Kostenloser Versand'], ['Noch']],
  [
    'group c before the first load',
    { group: 'c', calculationState: 'INITIAL', freeShippingThreshold: 0 },
    [],
    ['Kostenlos'],
  ],
  [
    'a second currency',
    { secondaryCurrency, group: 'b' },
    ['-2,00 € -4,00 лв.', 'Kasse 7,90 лв.', '20,95 € 41,90 лв.', ': 1 € = 2,0 лв.', '20,45 € 40,90 лв.'],
    [],
  ],
  [
    'prices being worked out',
    { calculationState: 'PENDING', secondaryCurrency },
    ['Rabatte --- --- Pfand --- ---'],
    [',70', ',90', ',40'],
  ],
  ['no totals', { totals: undefined, group: 'b', secondaryCurrency }, ['22,70 €'], ['Pfand', 'abatte', '---']],
  ['an empty list of coupons', { coupons: [] }, ['Pfand'], ['abatte']],
  [
    'a card',
    withCard(),
    ['******7890 Entfernen', 'Extra°Punkte 60 °P', 'Du 71 PAYBACK', 'sind 11 °P Basis°Punkte und 60 °P'],
    [],
  ],
  ['a linked card', withCard(true), ['******7890'], ['Entfernen']],
  ['Austria', { locale: 'de-AT' }, ['904019'], []],
  ['Bulgaria', { locale: 'bg-BG' }, ['Разходи за доставка'], ['PAYBACK', 'aurelle']],
])('with %s', async (_, fields, shown, hidden) => {
  await showAmounts(fields);
  // The expected text goes through `read` as well, so blanks in the table are there for legibility
  // alone.
  for (const text of shown) expect(read()).toContain(read(text));
  for (const text of hidden) expect(read()).not.toContain(read(text));
});

// Each row holds coupons of its own kind, told apart by promotion type and by who carries them.
test.each([
  [/^Rabatte/, 'Windeln'],
  [/^Herstellerrabatte/, 'Tee'],
  [/^PAYBACK Extra/, 'Seife'],
])('%s opens to its own coupons', async (name, coupon) => {
  await showAmounts(withCard());
  await userEvent.press(screen.getByRole('button', { name }));
  // `getByText` throws on more than one match, so this also proves that the other rows have stayed
  // closed.
  expect(screen.getByText(/Windeln|Tee|Seife/)).toHaveTextContent(coupon);
});

test.each([
  [/^Versandkosten/, 'openDeliveryCostLayer', 'v3_5_0_shippingCosts_container'],
  ['showPaybackHelp', 'openPaybackLayer', 'v3_5_0_payback_container'],
])('%s opens its page', async (name, action, contentID) => {
  const host = await showAmounts({});
  await userEvent.press(screen.getByRole('button', { name }));
  // The whole list is compared: a second tracked action would fail the test.
  expect(host.calls('EventTracker', 'trackUserAction').map(([type]) => type)).toEqual([action]);
  expect(host.front).toMatchObject({ key: 'ContentContainer', launchParameters: expect.stringContaining(contentID) });
});
