import { getPaymentBrands } from './brands';

const all = ['Credit card', 'Wallet', 'Paypal', 'PayU', 'PaybackPay', 'Prepayment', 'Cash on Delivery', 'constructor'];

test.each([
  ['DE', ['VISA', 'Credit card'], 'Visa, American Express, Mastercard'],
  ['BA', ['Wallet', 'Paypal'], 'PayPal'],
  ['MK', all, 'PayPal, PAYBACK Pay, Vorkasse, Apple Pay, Google Pay, Visa, American Express, Mastercard'],
  ['AT', all, 'PayPal, PayU, Apple Pay, Google Pay, Visa, American Express, Mastercard'],
  ['PL', all, 'PayPal, PayU, Pobranie, Apple Pay, Google Pay, Visa, Mastercard'],
  ['SI', all, 'PayPal, Predračun, Po povzetju, Apple Pay, Visa, Mastercard'],
])('%s shows its own brands for %j', (country, modes, labels) => {
  expect(
    getPaymentBrands(modes, country)
      .map(({ label }) => label)
      .join(', '),
  ).toBe(labels);
});
