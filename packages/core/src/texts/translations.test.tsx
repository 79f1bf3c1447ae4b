/*
 * Checks the shared translations in two stages: plain look-ups with fallback and plural forms,
 * then texts with markup drawn through `TransComponent`. The tests share one i18n instance, so
 * each registers its texts under a namespace of its own.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { i18n } from './runtime';
import { addResourceBundle, addTexts, getTranslation, startTranslations, TransComponent } from './translations';

test('a text follows the language, falls back to German, and has the right plural form', async () => {
  startTranslations();
  addTexts('basket', () => ({
    'de-DE': () => ({ title: 'Korb', item_one: '{{count}} Stück', item_other: '{{count}} Stücke' }),
    'cs-CZ': () => ({ item_one: '{{count}} položka', item_few: '{{count}} položky', item_other: '{{count}} položek' }),
  }));
  expect(getTranslation('title', 'basket')).toBe('Korb');
  await i18n.changeLanguage('cs-CZ');
  // Czech has three forms here: 1 takes `item_one`, 2 takes `item_few` and 5 takes `item_other`.
  expect([1, 2, 5].map(count => getTranslation('item', 'basket', { count }))).toEqual([
    '1 položka',
    '2 položky',
    '5 položek',
  ]);
  // The Czech bundle has no title, so the German one answers even though Czech is current.
  expect(getTranslation('title', 'basket')).toBe('Korb');
  expect(getTranslation('group.missing', 'basket')).toBe('group.missing');
});

test('names are shown as they are, also those that look like markup', () => {
  // No test here sets the language back from Czech; these German texts are reached through the
  // fallback.
  addTexts('offer', () => ({
    'de-DE': () => ({
      bold: '{{ name }} für <0>{{price}}</0>',
      plain_one: '{{name}}: {{count}}',
      plain_other: '{{name}}: {{count}} Stück',
    }),
  }));
  // The name holds a tag, a lone "<" and a placeholder, and the price looks like a replacement
  // pattern of `String.replace`. All must come out literally: `{{price}}` inside the name must not
  // turn into "$1".
  const values = { name: 'Bio <0>A</0> & B < {{price}}', price: '$1' };
  render(
    <>
      <Text>
        <TransComponent module="offer" i18nKey="bold" values={values} components={[<Text key="price" />]} />
      </Text>
      <Text>
        <TransComponent module="offer" i18nKey="bold" values={values}>
          <Text />
        </TransComponent>
      </Text>
      <Text>
        <TransComponent module="offer" i18nKey="plain" values={values} count={2} />
      </Text>
    </>,
  );
  // Two matches, because the tag `<0>` may be filled from the `components` list or from the first
  // child, with the same result.
  expect(screen.getAllByText(`${values.name} für $1`)).toHaveLength(2);
  expect(screen.getByText(`${values.name}: 2 Stück`)).toBeOnTheScreen();
});

// A missing key shows without its "parcel:" prefix, as the bare key is the default value. In
// "limit", neither "< 5" nor "<3" opens a tag, so both survive as text, and the "&lt;" in the
// value is not decoded.
test.each([
  ['group.missing', {}, 'group.missing'],
  ['days', { tOptions: { count: 1 } }, 'noch 1 Tag'],
  ['days', { tOptions: { count: 3 } }, 'noch 3 Tage'],
  ['limit', { values: { name: 'A &lt; B' } }, '< 5 kg, <3 A &lt; B'],
])('the marked-up text "%s" with %j reads "%s"', (i18nKey, properties, text) => {
  const limit = '< 5 kg, <0><3 {{name}}</0>';
  // Runs again for each row under the same namespace; this passes only because the content is
  // equal, as a differing bundle would throw.
  addResourceBundle(
    'de-DE',
    { days_one: 'noch <0>{{count}}</0> Tag', days_other: 'noch <0>{{count}}</0> Tage', limit },
    'parcel',
  );
  render(
    <TransComponent
      module="parcel"
      i18nKey={i18nKey}
      parent={Text}
      components={[<Text key="bold" />]}
      {...properties}
    />,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
