/*
 * Compares the plural forms of the replacement with those of the engine running the test, for each
 * supported locale.
 */
import { LOCALES } from './locales';
import { initIntlPolyfill } from './plural-rules';

test('the phone chooses the same plural forms as engines that know them', () => {
  const Known = Intl.PluralRules;
  // Looks up `Intl.PluralRules` anew on each call, so the same function measures the engine first
  // and the replacement later.
  const forms = () =>
    LOCALES.map(locale => [
      locale,
      ...[0, 1, 2, 4, 5, 11, 21, 22, 101, 1.5].map(count => new Intl.PluralRules(locale).select(count)),
    ]);
  const expected = forms();
  // The replacement installs itself only where the class is undefined.
  Object.assign(Intl, { PluralRules: undefined });
  initIntlPolyfill();
  expect(Intl.PluralRules).not.toBe(Known);
  expect(forms()).toEqual(expected);
  expect(new Intl.PluralRules('pl-PL').resolvedOptions().pluralCategories.sort()).toEqual([
    'few',
    'many',
    'one',
    'other',
  ]);
});
