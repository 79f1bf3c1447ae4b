/*
 * Follows the service address and the lent review section through a chain of locale changes. Each
 * step builds on the state left by the one before, so their order matters.
 */
import { startCore, UrlProvider } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { getDetailEmbedding } from '@qv/integration';
import { startReviews } from './start';

test('the address follows the country; the review section is lent once, when the host first reports Germany', () => {
  const read = () => [UrlProvider.readUrl('stars_bff').split('/ratings')[1], getDetailEmbedding('review').length];
  startCore();
  startReviews();
  expect(read()).toEqual(['/api/DE', 0]);

  const host = startHost({ locale: 'de-AT' });
  expect(read()).toEqual(['/api/AT', 0]);
  host.setLocale('de-DE');
  expect(read()).toEqual(['/api/DE', 1]);
  host.setLocale('sr-Latn-RS');
  expect(read()).toEqual(['/api/RS', 1]);
  // Coming back to Germany must leave the count at 1.
  host.setLocale('de-DE');
  expect(read()).toEqual(['/api/DE', 1]);
});
