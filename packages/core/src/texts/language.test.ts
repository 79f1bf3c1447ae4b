import { changeLanguage } from './language';

// The other tests load the runtime up front; the phone makes it with the first text.
test('a runtime that is made after the locale has come speaks its language at once, and follows the next', () => {
  changeLanguage('de-AT');
  changeLanguage('hu-HU');
  const { i18n }: typeof import('./runtime') = require('./runtime');
  expect(i18n.language).toBe('hu-HU');
  changeLanguage('cs-CZ');
  expect(i18n.language).toBe('cs-CZ');
});
