/*
 * Checks the product search texts against the simulated service in each locale, and tests which of
 * the keys a service may name lead to a text.
 */
import { LOCALES, loadJson, startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { hasText, initializeProductSearchTexts, t } from './translations';

beforeAll(() => {
  startCore();
  initializeProductSearchTexts();
});

test.each(LOCALES)('in %s the sample service names sustainable products as the app does', async locale => {
  startHost({ locale });
  // The country is the end of the locale in small letters: 'de-AT' gives 'at'.
  const url = `https://services.qv.example/product-search/${locale.slice(-2).toLowerCase()}/search`;
  const queryParams = { pageSize: '1', popularFacet: t('sustainability.popularFacetValue') };
  expect(await loadJson(url, { authorizationMode: 'none', queryParams })).toMatchObject({ products: [{}] });
});

test('only a key that ends in a text has one', () => {
  // `user.message` ends in a group, and `constructor.name` would reach a string by inheritance,
  // which `hasText` doesn't follow.
  const keys = ['user.message.delisted', 'user.message', 'user.message.new', 'constructor.name'];
  expect(keys.filter(hasText)).toEqual(['user.message.delisted']);
});
