/*
 * Collects link targets from the serialised pages and checks that each has an entry under its key;
 * surplus pages do not fail it.
 */
import { CONTENT_IDENTIFIERS } from '@qv/integration';
import { campaigns } from './campaigns';
import { guides, servicePages } from './service-pages';

const containers = { ...campaigns, ...servicePages };

test('no info button of the app and no link between the sample pages leads to a page that is missing', () => {
  const everything = JSON.stringify([containers, guides]);
  // The pattern needs the g flag, or matchAll throws. Its first group holds the key.
  const linked = (pattern: RegExp) => [...everything.matchAll(pattern)].map(([, target = '']) => target);
  const identifiers = [...Object.values(CONTENT_IDENTIFIERS), ...linked(/"qvLink:\/\/content\/([^"]+)"/g)];
  expect(Object.keys(containers)).toEqual(expect.arrayContaining(identifiers));
  expect(Object.keys(guides)).toEqual(expect.arrayContaining(linked(/"\/((?:ratgeber|service)\/[^"]+)"/g)));
});
