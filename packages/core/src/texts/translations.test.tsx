import { i18n } from './runtime';
import { addTexts, getTranslation, startTranslations } from './translations';

test('a text follows the language, falls back to German, and has the right plural form', async () => {
  startTranslations();
  addTexts('basket', {
    'de-DE': () => ({ title: 'Korb', item_one: '{{count}} Stück', item_other: '{{count}} Stücke' }),
    'cs-CZ': () => ({ item_one: '{{count}} položka', item_few: '{{count}} položky', item_other: '{{count}} položek' }),
  });
  expect(getTranslation('title', 'basket')).toBe('Korb');
  await i18n.changeLanguage('cs-CZ');
  expect([1, 2, 5].map(count => getTranslation('item', 'basket', { count }))).toEqual(['1 položka', '2 položky', '5 položek']);
  expect(getTranslation('title', 'basket')).toBe('Korb');
  expect(getTranslation('group.missing', 'basket')).toBe('group.missing');
});
