/*
 * Checks the cart's wording in several languages after one shared start of the core and the cart
 * texts. Each test starts a host with a locale before asking for a text, since the locale decides
 * both the bundle and the plural form. The first table and the Polish case call the translator
 * directly, while the last table renders pieces through TransComponent and compares the text as a
 * reader sees it.
 */
import { startCore, TransComponent } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { initializeCartTexts, t, translationModuleKey } from './translations';

startCore();
initializeCartTexts();

// The counts sit where plural rules change. Slovenian has separate forms for 1, 2, 3 and 5,
// Romanian needs "de" from 20 on, and Serbian 21 takes the singular again because it ends in 1 but
// not in 11.
test.each([
  ['de-DE', 2, '2 Artikel zum Warenkorb hinzugefügt.'],
  ['cs-CZ', 3, '3 produkty byly přidány do nákupního košíku.'],
  ['cs-CZ', 5, '5 produktů bylo přidáno do nákupního košíku.'],
  ['sl-SI', 1, '1 izdelek je bil dodan v košarico.'],
  ['sl-SI', 2, '2 izdelka sta bila dodana v košarico.'],
  ['sl-SI', 3, '3 izdelki so bili dodani v košarico.'],
  ['sl-SI', 5, '5 izdelkov je bilo dodanih v košarico.'],
  ['ro-RO', 20, '20 de produse au fost adăugate în coș.'],
  ['sr-Latn-RS', 21, '21 proizvod je dodat u korpu.'],
] as const)('%s says in a whole sentence that %i were added', (locale, count, sentence) => {
  startHost({ locale });
  expect(t('cart.modifyproduct.products.added', { count })).toBe(sentence);
});

test('no points at all take the form that the language has for zero', () => {
  startHost({ locale: 'pl-PL' });
  expect(t('cart.payback.missedpoints', { count: 0 })).toContain('0 °punktów');
});

test.each([
  [
    'de-DE',
    'Für diesen Einkauf erhältst Du 5 PAYBACK °Punkte von qv-tolvane, davon sind 3 °P Basis°Punkte und 2 °P Extra°Punkte auf Basis °punktefähiger Artikel, die Dir nach dem Versand gutgeschrieben werden.',
  ],
  ['sk-SK', 'Za tento nákup získate 5 aurelle bodov od qv, z toho 3 štandardné body a 2 extra body.'],
] as const)('in %s the three pieces about points join into one sentence', (locale, sentence) => {
  startHost({ locale });
  // Shared by all three pieces, while count differs and picks the plural form of one piece at a
  // time. In Slovak the 5 gives "bodov", but 3 and 2 give "body". The unit is itself a translated
  // text, so it has to be read after the host has its locale.
  const values = { points: 5, basisPoints: 3, extraPoints: 2, unit: t('cart.payback.points.preview.unit') };
  render(
    <Text>
      {Object.entries({ extraOne: 5, extraTwo: 3, extraThree: 2 }).map(([piece, count]) => (
        <TransComponent
          key={piece}
          module={translationModuleKey}
          i18nKey={`cart.payback.points.preview.basis.${piece}`}
          count={count}
          values={values}
          components={[<Text key="bold" />]}
        />
      ))}
    </Text>,
  );
  expect(screen.getByText(sentence)).toBeVisible();
});
