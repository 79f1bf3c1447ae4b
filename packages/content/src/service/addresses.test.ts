/*
 * Checks how identifiers become addresses: dot segments and fragments go, queries and existing
 * escapes stay. The addresses must be registered before one is built, and the script in the locale
 * leaves no trace in "-sr-rs".
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { getContentUrlByIdentifier, registerContentUrls } from './addresses';

const base = 'https://services.qv.example/content/api/module/by-identifier/rootpage-qv-app';

test.each([
  ['campaign_0', 'campaign_0'],
  ['service/faq?utm_source=app&id=7', 'service/faq?utm_source=app&id=7'],
  ['schöner Tag', 'sch%C3%B6ner%20Tag'],
  ['sch%C3%B6n', 'sch%C3%B6n'],
  ['../../by-id/7', 'by-id/7'],
  ['a/%2E%2e/.%2e/./b#top', 'a/b'],
  ['a\\..\\b', 'a%5C..%5Cb'],
])('the identifier %s can only name content', (identifier, expected) => {
  startCore();
  registerContentUrls();
  startHost({ locale: 'sr-Latn-RS' });
  expect(getContentUrlByIdentifier(identifier)).toBe(`${base}-sr-rs/${expected}`);
  // `URL` resolves dot segments itself, so an unchanged address proves that none was left.
  expect(new URL(getContentUrlByIdentifier(identifier)).href).toBe(getContentUrlByIdentifier(identifier));
});
