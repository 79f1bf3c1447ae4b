/*
 * Sends mode names through getPaymentNames and getPayment, as the payment list does, and compares
 * the spoken labels in order for several locales.
 */
import { startCore } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { getPayment, getPaymentNames } from './brands';

jest.useFakeTimers();
beforeAll(() => startCore());

/**
 * 'constructor' is a key that plain objects inherit; it must not be taken for a brand.
 */
const all = ['Credit card', 'Wallet', 'Paypal', 'PayU', 'PaybackPay', 'Prepayment', 'Cash on Delivery', 'constructor'];

test.each([
  ['de-DE', ['VISA', 'Credit card'], 'Visa, American Express, Mastercard'],
  ['bs-BA', ['Wallet', 'Paypal'], 'PayPal'],
  ['mk-MK', all, 'PayPal, PAYBACK Pay, Vorkasse, Apple Pay, Google Pay, Visa, American Express, Mastercard'],
  ['de-AT', all, 'PayPal, PayU, Apple Pay, Google Pay, Visa, American Express, Mastercard'],
  ['pl-PL', all, 'PayPal, PayU, Pobranie, Apple Pay, Google Pay, Visa, Mastercard'],
  ['sl-SI', all, 'PayPal, Predračun, Po povzetju, Apple Pay, Visa, Mastercard'],
])('%s shows its own brands for %j', async (locale, modes, labels) => {
  startHost({ locale });
  await passTime(10);
  // A name without a picture gives undefined, which becomes [] and so leaves no gap in the list.
  const icons = getPaymentNames(modes).flatMap(name => getPayment(name) ?? []);
  expect(icons.map(({ props }) => props.accessibilityLabel).join(', ')).toBe(labels);
});
