/*
 * Checks the texts of a package with a runtime of its own: which bundle is read and when, what
 * counts as a text, and how markup and values are kept apart. Each test starts the host first,
 * since the locale is read from the global config at each look-up.
 */
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startCore } from '../start';
import { createPackageTexts } from './package-texts';

startCore();

const polish = jest.fn(() => ({ hints: { open: 'Otwarte' } }));
const { getTranslation, hasText, Morvanien } = createPackageTexts({
  'de-DE': () => ({
    hints: { open: 'Geöffnet', closed: 'Geschlossen' },
    stock_zero: 'Keins in <0>{{store}}</0>',
    stock_one: 'Eins in <0>{{store}}</0>',
    stock_other: '{{count}} Stück in <0>{{ store }}</0>',
  }),
  'pl-PL': polish,
});

test('follows the locale, reads a bundle only when it is needed, and fills gaps in German', () => {
  startHost();
  expect(getTranslation('hints.open')).toBe('Geöffnet');
  // A look-up loads the fallback and the current locale only, so Polish stays unread under a
  // German host.
  expect(polish).not.toHaveBeenCalled();
  startHost({ locale: 'pl-PL' });
  // The three keys take the three routes: found in Polish, missing there but found in German, and
  // missing in both, which gives the key itself.
  expect(['hints.open', 'hints.closed', 'hints.gone'].map(key => getTranslation(key))).toEqual([
    'Otwarte',
    'Geschlossen',
    'hints.gone',
  ]);
});

// "stock" exists only with a plural ending, so without a count there is nothing to find; a count
// of 0 finds `stock_zero`.
test.each([
  ['hints.closed', undefined, true],
  ['hints.gone', undefined, false],
  ['hints', undefined, false],
  ['stock', undefined, false],
  ['stock', 0, true],
])('"%s" with the count %s has a text: %s', (key, count, expected) => {
  startHost();
  expect(hasText(key, { count })).toBe(expected);
});

test.each([
  [{ count: 0 }, {}, 'Keins'],
  [{}, { count: 3 }, '3 Stück'],
])('markup is counted by %j or the values %j, and a value is never read as markup', (props, values, stock) => {
  startHost();
  // The value holds a closing `</0>` on purpose: filled in before the tags are read, it would end
  // the link after "A & B ".
  const store = 'A & B </0> <1>C</1>';
  render(
    <Text>
      <Morvanien i18nKey="stock" {...props} values={{ ...values, store }} components={[<Text key="0" role="link" />]} />
    </Text>,
  );
  expect(screen.getByRole('link')).toHaveTextContent(store);
  expect(screen.getByText(`${stock} in ${store}`)).toBeVisible();
});
